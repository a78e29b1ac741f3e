/// <summary>Lets a toast grow, stay and fade, and then removes it.</summary>
public class VeMu_Destroy : Component
{
    public Panel panel;
    public Sprite band;
    public Label label;

    public void Init(ActionDefault? act)
    {
        panel.Node.Scale = new(0.01f, 0.01f, 0.1f);
        panel.Alpha = 0;
        // UI_Root runs the routine, so act still comes when the toast is destroyed early; hence
        // the null checks in Live.
        UI_Root.Run(Live(act));
    }

    Steps Live(ActionDefault? act)
    {
        yield return Seconds(0.2f);
        if (panel != null)
        {
            panel.Node.ScaleTo(1, 0.5f);
            panel.FadeTo(1, 0.5f);
        }
        yield return Seconds(1.3f);
        if (panel != null)
        {
            panel.FadeTo(0, 0.3f);
            // Removal waits 0.1 seconds beyond the fade, while act runs as the fade starts, 1.5
            // seconds after Init.
            Node.Destroy(0.4f);
        }
        act?.Invoke();
    }
}
