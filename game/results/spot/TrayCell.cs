/// <summary>A cell of the tray at the fishing spot: an item on the colour of its grade, with a count.</summary>
public abstract class TrayCell : Component
{
    const string GreyFrame = "com_neirongkuang_hui";

    public OnclickEnhance m_btn;
    public Sprite m_icon, m_star;
    public Label m_duration;

    /// <param name="icon">Null leaves the cell empty.</param>
    /// <param name="idle">It has no effect in the present mode.</param>
    protected void SetEquipIt(string? icon, int grade, bool idle)
    {
        m_icon.SpriteName = icon == null ? "" : "item/" + icon;
        m_icon.Grey = idle;
        m_star.SpriteName = icon == null || idle ? GreyFrame : StoreInfo.GradeSprite(grade);
    }
}
