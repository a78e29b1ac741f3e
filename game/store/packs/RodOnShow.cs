/// <summary>The rod of the player's band of levels among the widgets, over its shadow.</summary>
public class RodOnShow : Component
{
    /// <summary>A model cannot fade, so it is there while its panel is at least this opaque.</summary>
    const float SeenFrom = 0.45f;

    /// <summary>Both hold a rod that is one unit long and stands on its butt.</summary>
    public Node m_tmRod, m_Shadow;
    public Colour shadowColour;

    Panel panel = null!;

    public void Show()
    {
        if (panel != null)
            return;
        panel = Node.GetAbove<Panel>();
        string id = Packs.ByLevel("Rod_0006_01", "Rod_0010_01", "Rod_0023_01");
        Place(id, m_Shadow, shadowColour);
        Place(id, m_tmRod, Colour.White);
    }

    protected override void OnLate()
    {
        if (panel != null)
            m_tmRod.Active = m_Shadow.Active = panel.Alpha >= SeenFrom;
    }

    void Place(string id, Node holder, Colour tint)
    {
        var model = Resources.Make("Item/Rod/Model/" + id, holder);
        model.SetLayerBelow(Layers.UI);
        VemuUtil.RenderUpTo(Node, panel.Queue + 1);
        var paint = model.GetBelow<MeshRenderer>().Material;
        paint.Colour = tint;
        paint.Set("outdoors", 0);
    }
}
