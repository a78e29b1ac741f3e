/// <summary>The hand with which the small guides outside the match point at a button.</summary>
public class VeMu_LeadTutorial : VeMu_SingletonVT<VeMu_LeadTutorial>
{
    const float AquariumScale = 0.8f;

    /// <summary>Null while it points at nothing.</summary>
    public Node VeMu_BlueHand { get; private set; } = null!;

    /// <param name="angle">0 points down.</param>
    /// <param name="position">Of the fingertip, from the parent.</param>
    public void VeMu_InitBlueHand(float angle, Vector3 position, Node? parent, int depth)
    {
        if (VeMu_BlueHand == null)
            VeMu_BlueHand = Resources.Make("UI/Common/BlueHand", UI_Root.IViewTiny);
        if (parent != null)
            VeMu_BlueHand.Parent = parent;
        VeMu_BlueHand.Get<Panel>().Depth = depth;
        VeMu_BlueHand.Scale = new(UserInfo.VeMu_AquaTutOn || UserInfo.VeMu_AquaTutBuyOn ? AquariumScale : 1);
        VeMu_BlueHand.WorldAngles = new(0, 0, angle);
        VeMu_BlueHand.Position = position;
    }

    public void VeMu_OriginalSimple()
    {
        if (VeMu_BlueHand != null)
            VeMu_BlueHand.Destroy();
        VeMu_BlueHand = null!;
    }
}
