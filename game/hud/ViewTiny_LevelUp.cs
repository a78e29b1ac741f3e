/// <summary>Tells of all levels gained since it was queued, and then of a place that they have opened.</summary>
public class ViewTiny_LevelUp : IView_Tiny, QueueTiny
{
    const float CloseLock = 0.25f;

    /// <summary>While one waits, shows or closes.</summary>
    public static ViewTiny_LevelUp Instance;

    public OnclickEnhance m_btnYes;
    public Label m_lblMedal, m_oldLevelNum, m_textLevelNum, m_lblAddEnergy;
    public Label PullNum, pullAddNum, LineLengthNum, LineLengthAddNum;

    int m_oldLevel, m_level;
    bool closing;

    public ActionDefault? Act_QueueOut { get; set; }

    /// <summary>
    /// ShowGains reads the two fields, so they are set first. A further call before the view is
    /// shown simply replaces the levels and rewrites all labels.
    /// </summary>
    public void Init(int oldLevel, int level)
    {
        (m_oldLevel, m_level) = (oldLevel, level);
        ShowGains();
        GoUtil.LevelUp();
    }

    public void specialIn()
    {
        // Stays hidden while it waits in the queue; Act_QueueIn shows it when its turn comes.
        Node.Active = false;
        ViewQueue.Add(this);
    }

    public Steps Act_QueueIn()
    {
        // A tap on the reel in between would begin a cast below it.
        using (ViewMask.Hold())
            yield return NextFrame;
        ViewEffectCtrl.Show_TinyA1(this);
    }

    public void CloseIt()
    {
        // The button and the escape key both lead here, and a second call during the closing would
        // start it again.
        if (closing)
            return;
        closing = true;
        ViewEffectCtrl.Close_TinyA1(this);
        // Until it has gone, for the news of a place may follow.
        ViewMask.LockSecond(CloseLock);
    }

    public override void In()
    {
        base.In();
        // The firework is silent because the level-up sound plays in its place.
        RoleValueCtrl.PlayFireWork(true, playSound: false);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.LevelUp);
        FishAdHelper.instance.ShowBanner();
    }

    /// <summary>
    /// The queue is told before a new place is announced, so this view has given up its turn by the
    /// time ViewTiny_StageUp is set up.
    /// </summary>
    public override void Out()
    {
        base.Out();
        RoleValueCtrl.Instance.ZZa();
        FishAdHelper.instance.HideBanner();
        Act_QueueOut?.Invoke();
        JudgeOpenNewStage();
    }

    public override void OnTinyEscape() => CloseIt();

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnYes.onClick = _ => CloseIt();
    }

    /// <summary>The farthest new place is announced, once.</summary>
    static void JudgeOpenNewStage()
    {
        // Read before the marking, which is what keeps a place from being announced a second time.
        // The marking happens even when the conditions below suppress the announcement.
        var next = MapInfo.NextOpenPlace;
        User.MarkOpenPlaces();
        // A player who already stands in the new place needs no news of it; outside the game scene
        // the same place is still announced.
        bool isHere = next == MapInfo.CurPlace && UISceneManager.IsInGame;
        if (next != null && !isHere && !DebugSwitch.bGameEntryTest)
            ViewTiny_StageUp.Instance.Init(MapInfo.CurPlace, next);
    }

    void ShowGains()
    {
        m_lblMedal.SetNumber(m_level);
        string form = SinglePay.Instance.bShowCheseSprite ? "等级{0}" : "lv{0}";
        m_oldLevelNum.Text = LocalizationFish.Get(form, m_oldLevel);
        m_textLevelNum.Text = LocalizationFish.Get(form, m_level);
        // Sums the gift of each level from the old one up to, but not including, the new one: from
        // 3 to 5 it adds Energy(3) and Energy(4). Equal levels give +0, and a new level below the
        // old one makes Range throw.
        m_lblAddEnergy.Text = $"+{Enumerable.Range(m_oldLevel, m_level - m_oldLevel).Sum(LevelGift.Energy)}";

        // Shows the old bonus and beside it the gain: 12.5 rising to 14 reads "12.5" and "(+1.5)".
        // Both are rounded to one decimal, and a whole number is shown without any.
        float damage = GameData.GetLevelBonusDamage(m_oldLevel);
        PullNum.Text = $"{damage:0.#}";
        pullAddNum.Text = $"(+{GameData.GetLevelBonusDamage(m_level) - damage:0.#})";

        float length = GameData.GetLevelBonusLength(m_oldLevel);
        LineLengthNum.Text = $"{LocalizationFish.ShownDistance(length):0.#} {LocalizationFish.DistanceUnit}";
        LineLengthAddNum.Text = $"(+{LocalizationFish.ShownDistance(GameData.GetLevelBonusLength(m_level) - length):0.#})";
    }
}
