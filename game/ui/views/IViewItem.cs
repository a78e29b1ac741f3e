/// <summary>One row or cell of a list.</summary>
public abstract class IViewItem : Component
{
    public void SetParent(Node? parent)
    {
        if (parent == null)
        {
            Journal.Write("ViewItem.Init->SetParent. Can't be Nil Parent.");
            return;
        }
        VemuUtil.SetParent(Node, parent);
        Node.Active = true;
    }

    /// <summary>The component of the node of that name, wherever it stands; null when either is missing.</summary>
    public static T GiveValue<T>(string name) where T : Component => Stage.Find(name) is var node && node != null ? node.Get<T>() : null!;
}
