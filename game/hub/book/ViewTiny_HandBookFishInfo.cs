/// <summary>One fish of the book close up, with the player's best catch of it.</summary>
public class ViewTiny_HandBookFishInfo : IView_Tiny
{
    const float UsualFishSize = 175;
    const string NoValue = "---";

    public FishOnShow m_tmFishModParent;
    public ItemStar fishStart;
    public Label m_lblTitle, m_lblFishDesc, m_lblMyGotFishDate, m_lblweight;
    public Sprite m_sprStamp;
    public OnclickEnhance m_btnYes;
    public Node m_tmRankContainer;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The view goes when it closes, so each opening sets everything up afresh and nothing here
        // is reset.
        bDestroyOnClose = true;
        m_btnYes.onClick = _ => Hide();
    }

    /// <param name="bGotFish">False: a dark shape without a name.</param>
    public void Show(string fishId, bool bGotFish)
    {
        EventManager.Notify("bookfishopen", fishId, m_tmRankContainer);
        var best = User.GetMyBestRecord(fishId);
        m_lblTitle.Text = bGotFish ? LocalizationFish.Get(fishId) : "???";
        // The colour comes from the grade of the best record, but whether it is used depends on
        // bGotFish alone. An unknown fish stays white, so its colour gives nothing away.
        m_lblTitle.Colour = bGotFish ? TargetFishInfo.FishNameColor(GameData.GetFishGrade(best)) : Colour.White;
        fishStart.Star(GameData.GetFish(fishId).m_iRareRate);
        // A record without a weight above 0 counts as no catch. The stamp, text, date and weight
        // then follow the null, while title and model still go by bGotFish.
        ShowCatch(fishId, best is { m_fFishWeight: > 0 } ? best : null);
        CreateBossFish(fishId, bGotFish);
        PopUp();
    }

    public void Hide()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        Out();
    }

    public override void OnTinyEscape() => Hide();

    /// <summary>Fills an item's pop-up, for the caller to open.</summary>
    public static ViewTiny_ItemShow ShowItemDetail(string strId)
    {
        var view = SingleView<ViewTiny_ItemShow>.New;
        view.ShowN1(strId);
        return view;
    }

    /// <summary>Sets Chinese words as an indented paragraph.</summary>
    public static string AddLine(string value)
    {
        const int FirstBreak = 13, BreakEvery = 16;
        // The length is read anew each round, as each break adds one character. With 40
        // characters, breaks go in at 13 and 29, and 45 lies past the new length of 42: lines of
        // 13, 15 and 12. The first is shorter because of the indent. Exactly 13 characters get no
        // break.
        for (int at = FirstBreak; at < value.Length; at += BreakEvery)
            value = value.Insert(at, "\n");
        return "      " + value;
    }

    void CreateBossFish(string fishId, bool bGotFish)
    {
        // A size of 0 in the fish data means that none is set, and UsualFishSize takes its place.
        float fFishScale = GameData.GetFish(fishId).m_fFishBookFishSize;
        m_tmFishModParent.Show(fishId, fFishScale == 0 ? UsualFishSize : fFishScale, bGotFish);
    }

    void ShowCatch(string fishId, FishingRecord? best)
    {
        // The grade is asked for even without a catch, so GetFishGrade has to accept null.
        m_sprStamp.SpriteName = TargetFishInfo.GradeMedal(GameData.GetFishGrade(best));
        m_lblFishDesc.Text = LocalizationFish.Get(best == null ? "_Book_Stranger" : fishId + "_BookDesc");
        m_lblMyGotFishDate.Text = best == null ? NoValue : LocalizationFish.GetShortDate(best.m_strDate);
        m_lblweight.Text = best == null ? NoValue : LocalizationFish.GetFishWeight(best.m_fFishWeight);
    }
}
