/// <summary>A fish of the book: a dark shape until it is caught. A tap claims its reward while that waits, else shows the fish close up.</summary>
public class ViewItem_BookSub : IViewItem
{
    const float RevealSeconds = 0.3f, DimAlpha = 0.5f, DimSeconds = 0.2f;
    static readonly Colour NamelessColour = Colour.Hex(0xBFE3F0);

    public HitBox m_box;
    public Sprite m_sprBlackFishIcon, m_sprWriteFishIcon, m_sprGrade, m_texRewardIcon;
    public Label m_lblFishName, m_lblRewardNum;
    public ItemStar m_stars;
    public ClipPlayer m_starFlash;
    public Node m_goLight, m_tmFishIcon;
    public Widget m_widgetReward, m_veil;
    /// <summary>The fish, and whether it is caught.</summary>
    public ActionGeneric<string, bool>? m_delRequestFishInfo;
    public ActionDefault? Claimed;

    HandBookSubData _data = null!;
    /// <summary>
    /// Null until the fish is caught. Through _bGotFish and Waits it gives three states: not
    /// caught, caught with the reward waiting, and settled.
    /// </summary>
    FishingRecord? record;
    bool claiming;

    public string FishId => _data.m_strSubBookFishID;
    public bool Waits => record is { m_bRewardDone: false };

    bool _bGotFish => record != null;

    protected override void OnCreated() => m_box.Clicked += _TransBtnEvent;

    /// <summary>A fish whose reward waits stays out of sight until the book presents it.</summary>
    public void Init(HandBookSubData data)
    {
        // FishId reads _data, and the steps below read record through _bGotFish and Waits, so
        // these two are set first.
        _data = data;
        record = User.GetMyBestRecord(FishId);
        int grade = GameData.GetFishGrade(record);
        AddFishIcon();
        m_sprGrade.SpriteName = TargetFishInfo.GradeMedal(grade);
        m_lblFishName.Text = LocalizationFish.Get(_bGotFish ? FishId : "？？？");
        m_lblFishName.Colour = _bGotFish ? TargetFishInfo.FishNameColor(grade) : NamelessColour;
        SetStars(GameData.GetFish(FishId).m_iRareRate);
        m_texRewardIcon.SpriteName = data.m_strRewardID;
        m_lblRewardNum.Text = VemuUtil.Times(data.m_iRewardCount);
        // Hidden even when the reward waits; PlayRewardAnima brings it in.
        _ShowReward(false);
        // The cell is reused, and a dimming still under way from the last fish would go on
        // changing the veil after the reset.
        Tween.KillAll(m_veil);
        m_veil.Alpha = 0;
    }

    public void PlayFishAnima()
    {
        var fish = m_sprWriteFishIcon.Node;
        fish.Active = true;
        fish.Scale = Vector3.Zero;
        fish.ScaleTo(1, RevealSeconds).With(Ease.OutBack);
    }

    public void PlayStarAnima()
    {
        m_stars.Node.Active = true;
        m_starFlash.Play("BookFishStar");
    }

    public void PlayRewardAnima()
    {
        _ShowReward(true);
        m_widgetReward.Alpha = 0;
        m_widgetReward.FadeTo(1, RevealSeconds);
    }

    public void Dim(bool dim) => m_veil.FadeTo(dim ? DimAlpha : 0, DimSeconds);

    void AddFishIcon()
    {
        m_goLight.Active = _bGotFish;
        m_sprBlackFishIcon.SpriteName = m_sprWriteFishIcon.SpriteName = "specimen/" + FishId;
        m_sprBlackFishIcon.Node.Active = !_bGotFish;
        // A waiting fish shows neither picture: the dark one is off because it is caught, and this
        // one stays off until PlayFishAnima.
        m_sprWriteFishIcon.Node.Active = _bGotFish && !Waits;
    }

    void SetStars(int star)
    {
        m_stars.Star(star);
        m_stars.Node.Active = !Waits;
    }

    void _ShowReward(bool show) => m_widgetReward.Node.Active = show;

    void _TransBtnEvent()
    {
        // Asked at the tap, so the same cell first claims and later, once the reward is done,
        // shows the close-up.
        if (Waits)
            _OnReward();
        else
            _OnFishInfo();
    }

    void _OnFishInfo()
    {
        record?.m_bRead = true;
        m_delRequestFishInfo?.Invoke(FishId, _bGotFish);
    }

    void _OnReward()
    {
        // The answer takes a frame, and the service would pay twice.
        if (claiming)
            return;
        // Set before the request: an answer given within the call would otherwise clear it first
        // and leave the cell locked.
        claiming = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookGetItem);
        RequestHandBookComplete();
    }

    void RequestHandBookComplete() =>
        StandardTrade.Instance.Judge_HandBookComplete(new() { m_strSubBookFishID = FishId }, OnAnswer, BookRewardType.RT1_SubFish);

    void OnAnswer(ResData_HandBookReward res)
    {
        // Cleared before the result is looked at, so that after a failure the next tap can try
        // again.
        claiming = false;
        if (res.IsCodeFail)
        {
            Journal.Write("第一次领取失败的异步加载", Severity.Error);
            return;
        }
        // The marks and the gold achievement concern the player, not the cell, so they are
        // refreshed even when the book was closed before the answer came.
        MarkMgr.Instance.RefreshMarkNew();
        if (res.m_nAddGold > 0)
            AchievementInfo.RefreshAchvGold(Player.m_nGold);
        // True when the cell was destroyed during the wait; its nodes must not be touched then.
        if (this == null)
            return;
        // Only one piece flies; cash goes first when both are paid.
        if (res.m_nAddCash > 0)
            UpCashPartical();
        else if (res.m_nAddGold > 0)
            UpGoldPartical();
        _ShowReward(false);
        // The book then sets the veils again: while another reward waits this settled cell dims,
        // and after the last one they all clear.
        Claimed?.Invoke();
    }

    // A piece that flies from the fish to its counter.
    void UpCashPartical() => Resources.Make("GoldJewel/Cash", m_tmFishIcon);
    void UpGoldPartical() => Resources.Make("GoldJewel/Gold", m_tmFishIcon);
}
