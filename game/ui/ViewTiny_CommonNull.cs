/// <summary>The bag's notice that there is nothing to sell. A tap anywhere closes it.</summary>
public class ViewTiny_CommonNull : IView_Tiny
{
    public OnclickEnhance m_btnAll;

    public override ClickDad EnterButton => m_btnAll;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnAll.onClick = _ => Out();
    }
}
