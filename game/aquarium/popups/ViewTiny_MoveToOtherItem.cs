/// <summary>One tank that a fish could move to.</summary>
public sealed class ViewTiny_MoveToOtherItem : IViewItem
{
    public OnclickEnhance buy, expand, move;
    /// <summary>The buttons of an owned tank.</summary>
    public Node obj;
    public Sprite iconSprite;
    public Label nameLabel, m_lblFill;

    public string m_strAquaID { get; private set; } = "";

    public void Init(string strAquaId, ViewTiny_MoveToOther popup)
    {
        (m_strAquaID, Node.Name, Node.Active) = (strAquaId, TankId.CellName(strAquaId), true);
        (iconSprite.SpriteName, nameLabel.Text, m_lblFill.Text) = (TankId.Icon(strAquaId), TankId.Name(strAquaId), TankId.Fill(strAquaId));
        // Ownership counts in any size, and decides between the buttons of an owned tank and the
        // buy button.
        obj.Active = UserInfo.AquaData.IsUserInclude(strAquaId);
        buy.Node.Active = !obj.Active;
        expand.isEnabled = TankId.CanGrow(strAquaId);
        // Both buttons can share one call, because RoomOffer finds out from the id whether it is a
        // new tank or the next size of an owned one.
        buy.onClick = expand.onClick = _ => popup.Offer(strAquaId);
        move.onClick = _ => popup.MoveToOther(strAquaId);
    }
}
