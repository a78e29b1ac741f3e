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
    FishingRecord? record;
    bool claiming;

    public string FishId => _data.m_strSubBookFishID;
    public bool Waits => record is { m_bRewardDone: false };

    protected override void OnCreated() => m_box.Clicked += _TransBtnEvent;

    /// <summary>A fish whose reward waits stays out of sight until the book presents it.</summary>
    public void Init(HandBookSubData data)
    {
        _data = data;
        record = UserInfo.Instance.GetMyBestRecord(FishId);
        bool caught = record != null;
        int grade = GameData.GetFishGrade(record);
        m_goLight.Active = caught;
        m_sprBlackFishIcon.SpriteName = m_sprWriteFishIcon.SpriteName = "specimen/" + FishId;
        m_sprBlackFishIcon.Node.Active = !caught;
        m_sprWriteFishIcon.Node.Active = caught && !Waits;
        m_sprGrade.SpriteName = TargetFishInfo.GradeMedal(grade);
        m_lblFishName.Text = LocalizationFish.Get(caught ? FishId : "？？？");
        m_lblFishName.Colour = caught ? TargetFishInfo.FishNameColor(grade) : NamelessColour;
        m_stars.Star(GameData.GetFish(FishId).m_iRareRate);
        m_stars.Node.Active = !Waits;
        m_texRewardIcon.SpriteName = data.m_strRewardID;
        m_lblRewardNum.Text = "x" + data.m_iRewardCount;
        m_widgetReward.Node.Active = false;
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
        m_widgetReward.Node.Active = true;
        m_widgetReward.Alpha = 0;
        m_widgetReward.FadeTo(1, RevealSeconds);
    }

    public void Dim(bool dim) => m_veil.FadeTo(dim ? DimAlpha : 0, DimSeconds);

    void _TransBtnEvent()
    {
        if (Waits)
            RequestHandBookComplete();
        else
            _OnFishInfo();
    }

    void _OnFishInfo()
    {
        record?.m_bRead = true;
        m_delRequestFishInfo?.Invoke(FishId, record != null);
    }

    void RequestHandBookComplete()
    {
        // The answer takes a frame, and the service would pay twice.
        if (claiming)
            return;
        claiming = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookGetItem);
        StandardTrade.Instance.Judge_HandBookComplete(new() { m_strSubBookFishID = FishId }, OnAnswer, BookRewardType.RT1_SubFish);
    }

    void OnAnswer(ResData_HandBookReward res)
    {
        claiming = false;
        if (res.IsCodeFail)
        {
            Journal.Write("第一次领取失败的异步加载", Severity.Error);
            return;
        }
        MarkMgr.Instance.RefreshMarkNew();
        if (res.m_nAddGold > 0)
            AchievementInfo.RefreshAchvGold(UserInfo.UserData.m_nGold);
        if (this == null)
            return;
        if (res.m_nAddCash > 0 || res.m_nAddGold > 0)
            Resources.Make(res.m_nAddCash > 0 ? "GoldJewel/Cash" : "GoldJewel/Gold", m_tmFishIcon);
        m_widgetReward.Node.Active = false;
        Claimed?.Invoke();
    }
}
