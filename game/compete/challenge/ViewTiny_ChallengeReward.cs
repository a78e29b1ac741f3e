/// <summary>What the draw has brought, line by line. Taking it pays the jewels, and the gold when its coins have flown.</summary>
public class ViewTiny_ChallengeReward : IView_Tiny
{
    const float LineGap = 0.2f, GoldDelay = 1.5f;

    public OnclickEnhance m_btnSure;
    public ChallengeRewardShow[] m_goRewardItemArr = [];
    public Node m_gLingjiang;

    bool closing;

    /// <summary>A new one for every draw.</summary>
    public static ViewTiny_ChallengeReward Instance => SingleView<ViewTiny_ChallengeReward>.New;

    /// <summary>
    /// Set by Init before the animation starts, since both _Init and GiveGiftAnimation read it.
    /// </summary>
    public List<GeneralProp> proplist { get; private set; } = [];

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => OnJudge();
    }

    public void Init(List<GeneralProp> lines)
    {
        proplist = lines;
        ViewTiny_Challenge.Instance.m_tranHand.Active = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        ViewEffectCtrl.Show_TinyA1(this, () => StartRoutine(_Init()));
    }

    public void OnJudge()
    {
        // The button and Escape both end here, and the flag lets only the first of them pay and
        // start the gift animations.
        if (closing)
            return;
        closing = true;
        var chapters = ViewTiny_Challenge.Instance;
        chapters._InitAllBtnState();
        // Both indices count from 0, so the hand shows only when the selected place is the last
        // one on the first page. With six places to a page that would be place 5 on page 0.
        chapters.m_PageTurnHand.Node.Active = chapters.m_iChanllengPlace == ViewTiny_Challenge.PlacesOnPage - 1 && chapters.m_pages.Page == 0;
        FadeAway();
        ChallengeDebt.Jewels.Pay();
        GiveGiftAnimation();
        // Runs on PreStart and not on this view, which is already fading and is destroyed on
        // close, so the gold does not depend on the view living for another 1.5 seconds.
        PreStart.GoCoroutine(PayGoldLater());
    }

    public override void OnTinyEscape() => OnJudge();

    static Steps PayGoldLater()
    {
        yield return Seconds(GoldDelay);
        ChallengeDebt.Gold.Pay();
    }

    Steps _Init()
    {
        m_gLingjiang.Active = true;
        // Zip stops at the shorter side: three lines in five slots light three slots and leave two
        // as they were.
        foreach (var (slot, line) in m_goRewardItemArr.Zip(proplist))
        {
            slot.Node.Active = true;
            slot.GetNewItem(line);
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.CreateItem);
            yield return Seconds(LineGap);
        }
    }

    /// <summary>
    /// Only shows the gifts. Things went into the bag at the draw, and gold and jewels are paid
    /// through ChallengeDebt.
    /// </summary>
    void GiveGiftAnimation()
    {
        foreach (var line in proplist)
        {
            string id = line.m_strPropID;
            var kind = GameData.IsCash(id) ? RewardType_.Jewel : GameData.IsGold(id) ? RewardType_.Gold : RewardType_.Bag;
            GetRewardAnimation.ShowRewardAnitmation(line.m_nCount, kind, RewardSource.FirstPayGift, id, null);
        }
    }
}
