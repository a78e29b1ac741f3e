/// <summary>The lamps that chase each other round the list of boxes.</summary>
public sealed class BillLampManager : Component
{
    /// <summary>Steps in a second.</summary>
    const float Slow = 1, Fast = 10;

    public BillLamp[] lamps = [];
    /// <summary>A draw is possible, and they hurry.</summary>
    public bool isShow;

    int index;
    float timer;

    protected override void OnEnabled() => (timer, index) = (0, 0);

    protected override void OnFrame()
    {
        timer += Clock.Delta * (isShow ? Fast : Slow);
        if (timer <= 0)
            return;
        timer--;
        for (int i = 0; i < lamps.Length; i++)
            lamps[i].index = (i + index) % BillLamp.States;
        index++;
    }
}
