/// <summary>One row or cell of a list.</summary>
public abstract class IViewItem : Component
{
    public Node mGo => Node;
    public Node mTm => Node;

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
}
