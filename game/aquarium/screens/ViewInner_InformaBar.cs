/// <summary>The facts of the fish that is shown large, and what can be done with it.</summary>
public sealed class ViewInner_InformaBar : GrowthDisplay
{
    public Label nameLabel, placeLabel, dateLabel, weightLabel, m_lblPercent;
    /// <summary>The currency on the button shows what a sale brings.</summary>
    public Sprite m_sprGrade, m_sprSell;
    public ItemStar m_stars;
    /// <summary>The words before the time that is left.</summary>
    public Node m_goTimeTitle;
    public OnclickEnhance SaleClick, MoveToClick;

    protected override string GrownKey => "_HaveGrowUp";

    public void SetInformation(string AquaId, int nID)
    {
        var fish = UserInfo.AquaData.GetAquaData(AquaId)![nID];
        View_InAquaItem.ShowName(fish, nameLabel, m_sprGrade, m_stars);
        placeLabel.Text = GameData.IsPlace(fish.m_strWordMapID) ? LocalizationFish.Get(fish.m_strWordMapID + "_Name") : "";
        dateLabel.Text = VemuUtil.SafeDate8Seprate(fish.KeptSince);
        weightLabel.Text = LocalizationFish.GetFishWeight(fish.m_fFishWeight);
        SetMaxGrowthData(AquaId, nID);
    }

    /// <summary>From one fish to the next it stays.</summary>
    public void Show()
    {
        if (!Running)
            ViewEffectCtrl.Show_TinyA2(this);
    }

    public void GoOut() => ViewEffectCtrl.Close_TinyA2(this);

    protected override void OnCreated()
    {
        base.OnCreated();
        SaleClick.onClick = _ => Ask(SingleView<ViewTiny_SaleFish>.Instance);
        MoveToClick.onClick = _ => Ask(SingleView<ViewTiny_MoveToOther>.Instance);
    }

    protected override void ShowPercent(int percent)
    {
        m_lblPercent.Write($"{percent}%");
        m_sprSell.SpriteName = iconSp.SpriteName;
        m_goTimeTitle.Active = percent < UserAquaData.FullyGrown;
    }

    void Ask(FishQuestion question)
    {
        question.Init(m_nId);
        question.Show();
        ViewInner_InAqua.Instance.CloseButtonClick();
    }
}
