/// <summary>Lists what the player has received. It gives nothing: its callers do, beforehand or in the action for its close.</summary>
public class ViewTiny_CDKShow : IView_Tiny
{
    const int Depth = 120;
    const int HighestUpgrade = 30;
    /// <summary>More lines than these scroll.</summary>
    const int LinesInSight = 6;
    const float LineHeight = 92, WellMargin = 28, PaperMargin = 244;

    public Grid m_grid;
    public ViewItem_CDKItem m_itemcontainer;
    public OnclickEnhance m_sure;
    public Widget m_paper, m_well;
    public ScrollView m_list;
    public Node m_head, m_foot;
    /// <summary>Runs when the shop below has closed as well.</summary>
    public ActionDefault? Act_Click;

    bool m_bIsGetReward = true, closing;
    ActionDefault? _actGet;

    public static ViewTiny_CDKShow Instance => SingleView<ViewTiny_CDKShow>.Instance;

    public int m_count { get; private set; }

    protected override bool ComesInFront => true;

    /// <param name="act">Runs exactly once: at the close, or before that when another list or the end of the game takes its place.</param>
    /// <param name="strProductid">Of a paid delivery.</param>
    public void Show(List<exchangeitem> itemList, ActionDefault? act = null, string strProductid = "")
    {
        while (_actGet != null)
            Deliver();
        (_actGet, m_count, closing) = (act, itemList.Count, false);
        mPanel.Depth = Depth;
        Fill(itemList);
        if (!string.IsNullOrEmpty(strProductid) && m_count == 1)
            Act_Click = () => { };
        ShowIt();
    }

    /// <summary>False for a preview, which leaves the jewel shop open.</summary>
    public void IsGetReward(bool flag) => m_bIsGetReward = flag;

    public void ShowIt() => ViewEffectCtrl.Show_TinyA1(this);

    public override void In()
    {
        base.In();
        AdjustChildPanelDepth();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    public override void Out()
    {
        base.Out();
        // At once, for the action may ask for the next list.
        Node.DestroyNow();
        Deliver();
    }

    /// <summary>Only its button closes it.</summary>
    public override void OnTinyEscape() { }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_sure.onClick = _ => Confirm();
    }

    protected override void OnQuit()
    {
        if (_actGet == null)
            return;
        Deliver();
        UserInfo.SaveNow("Rewards");
    }

    /// <summary>The count of a rod or reel is its upgrade, from 1.</summary>
    static string Words(exchangeitem line) => PropCommon.IsExistProp(PropType.PT_Rod, line.id) || PropCommon.IsExistProp(PropType.PT_Reel, line.id)
        ? $"{LocalizationFish.Get(line.id)}: {LocalizationFish.Get("_Shop_Upgrade")} +{Math.Min(line.total - 1, HighestUpgrade)}"
        : $"{LocalizationFish.Get(line.id)} {VemuUtil.Times(line.total)}";

    void Deliver()
    {
        var act = _actGet;
        _actGet = null;
        act?.Invoke();
    }

    void Fill(List<exchangeitem> lines)
    {
        m_grid.Node.DestroyChildrenNow();
        foreach (var line in lines)
        {
            var cell = m_itemcontainer.Node.Copy(m_grid.Node);
            cell.Active = true;
            cell.Get<ViewItem_CDKItem>().Init(line.id, Words(line));
        }
        FitPaper(Math.Clamp(lines.Count, 1, LinesInSight) * LineHeight);
        m_grid.Arrange();
        m_list.ResetPosition();
    }

    void FitPaper(float height)
    {
        m_list.Panel.ClipSize = m_list.Panel.ClipSize with { Y = height };
        m_well.Height = height + WellMargin;
        m_paper.Height = height + PaperMargin;
        m_head.Position = new(0, height / 2, 0);
        m_foot.Position = -m_head.Position;
        m_grid.Node.Position = new(0, (height - LineHeight) / 2, 0);
    }

    void Confirm()
    {
        if (closing)
            return;
        closing = true;
        FadeAway();
        CloseJewelShop(ViewTiny_BuyJewel.Instance);
        CloseShortage(ViewTiny_NotEnoughJewel.Instance);
    }

    void CloseJewelShop(ViewTiny_BuyJewel shop)
    {
        if (shop == null)
            return;
        shop.CtrlEffObj(false);
        shop.bShowDailyGift = false;
        if (m_bIsGetReward)
            shop._Close(Act_Click);
    }

    void CloseShortage(ViewTiny_NotEnoughJewel prompt)
    {
        if (prompt == null)
            return;
        prompt.m_actCloseDef = UISceneManager.IsInGame && UI_InGame.Instance.m_fail.Node.Active ? null : Act_Click;
        prompt.Close();
    }
}
