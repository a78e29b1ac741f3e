/// <summary>The rod of the player's band of levels among the widgets.</summary>
public class RodOnShow : Component
{
    /// <summary>A model cannot fade, so it is there while its panel is at least this opaque.</summary>
    const float SeenFrom = 0.45f;

    /// <summary>Holds a rod that is one unit long and stands on its butt.</summary>
    public Node m_tmRod;

    Panel panel;

    public void Show()
    {
        if (panel != null)
            return;
        panel = Node.GetAbove<Panel>();
        var model = Resources.Make("Item/Rod/Model/" + Packs.ByLevel("Rod_0006_01", "Rod_0010_01", "Rod_0023_01"), m_tmRod);
        model.SetLayerBelow(Layers.UI);
        model.GetBelow<MeshRenderer>().Material.Set("outdoors", 0);
        VemuUtil.RenderUpTo(Node, panel.Queue + 1);
    }

    protected override void OnLate()
    {
        if (panel != null)
            m_tmRod.Active = panel.Alpha >= SeenFrom;
    }
}
