/// <summary>The rod of a pack among the widgets.</summary>
public class RodOnShow : Component
{
    /// <summary>A model cannot fade, so it is there while its panel is at least this opaque.</summary>
    const float SeenFrom = 0.45f;

    /// <summary>Parts of a rod. The grip that leads out of the angler's picture would also lead out of the box: there, the butt is seen.</summary>
    public const string LongerGrip = "Longer grip", Butt = "Butt";

    /// <summary>Holds a rod that is one unit long and stands on its butt.</summary>
    public Node m_tmRod;

    Panel panel;

    /// <param name="goods">What the pack holds.</param>
    public void Show(List<StoreBaseItem> goods)
    {
        if (panel != null || goods.Find(item => item.m_viewItemType == BagViewItemType.Rod) is not { } rod)
            return;
        panel = Node.GetAbove<Panel>();
        var model = Resources.Make("Item/Rod/Model/" + rod.m_strModelPath, m_tmRod);
        model.FindBelow(LongerGrip).Active = false;
        var butt = model.FindBelow(Butt);
        if (butt != null)
            butt.Active = true;
        model.SetLayerBelow(Layers.UI);
        foreach (var part in model.AllBelow<MeshRenderer>())
            part.Material.Set("outdoors", 0);
        VemuUtil.RenderUpTo(Node, panel.Queue + 1);
    }

    protected override void OnLate()
    {
        if (panel != null)
            m_tmRod.Active = panel.Alpha >= SeenFrom;
    }
}
