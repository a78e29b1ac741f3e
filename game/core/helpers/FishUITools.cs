/// <summary>
/// Passes calls on to a widget's opacity and a node's children.
/// </summary>
public static class FishUITools
{
    public static void SetUIAlpha(Widget graphic, float alpha) => graphic.Alpha = alpha;
    public static void DestroyChildren(Node node) => node.DestroyChildrenNow();
}
