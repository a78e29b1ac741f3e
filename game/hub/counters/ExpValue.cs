/// <summary>The experience bar. It is also where the player's level rises: one level each time the bar has run full.</summary>
public class ExpValue : RoleValue
{
    const float FillTime = 0.15f;
    const float PassTime = 0.2f;
    /// <summary>Even an empty bar shows a drop.</summary>
    const float LeastFill = 0.05f;

    /// <summary>The level at which the level-up pop-up's series began.</summary>
    static int m_nOldLevel;

    public Label m_lblLevel, m_lblLevelPercent;
    public Sprite m_sprTrack, m_sprLevelPercent;
    /// <summary>Carries what stands at the bar's left end.</summary>
    public Node m_tmLeftEnd;

    /// <summary>What the bar shows.</summary>
    int m_CurrExp = -1;
    float fullWidth;
    bool passing;

    static bool LevelIsDue => GameData.GetLevelByExp(Player.m_iExp) > Player.m_nLevel;
    static float Progress => GameData.GetExpPercent(Player.m_nLevel, Player.m_iExp);

    public float LevelPercentFillAmount
    {
        get => (m_sprLevelPercent.FillAmount - LeastFill) / (1 - LeastFill);
        set => Player.m_fExpPercent = m_sprLevelPercent.FillAmount = float.Lerp(LeastFill, 1, value);
    }

    protected override void OnEnabled()
    {
        UpdateExpForReshow();
        base.OnEnabled();
    }

    public override Vector3 GetParticlePoint() => m_lblLevel.Node.WorldPosition;

    public override void ChangeValue()
    {
        if (!passing && (m_CurrExp != Player.m_iExp || LevelIsDue))
            UI_Root.Run(SetExpAfter());
    }

    /// <summary>Shows the player's state at once.</summary>
    public void UpdateExpForReshow()
    {
        m_CurrExp = Player.m_iExp;
        LevelPercentFillAmount = Progress;
        ShowTexts(Progress);
    }

    /// <summary>The bar keeps its right end, and gives way to what reaches up to x on its left.</summary>
    public void MakeRoom(float x)
    {
        if (fullWidth == 0)
            fullWidth = m_sprTrack.Width;
        float right = m_sprTrack.Node.Position.X;
        float width = Math.Min(fullWidth, right - x);
        m_sprLevelPercent.Width += width - m_sprTrack.Width;
        m_sprTrack.Width = width;
        m_tmLeftEnd.Position = m_tmLeftEnd.Position with { X = right - width };
    }

    /// <summary>The levels that the end of the last game cut short were given at the start, before anything could be shown.</summary>
    public static void AnnounceMadeUp()
    {
        if (User.m_iMadeUpFrom is { } before)
            Announce(before);
        User.m_iMadeUpFrom = null;
    }

    static void Shake(Label label)
    {
        label.Node.Scale = new(1.5f);
        label.Node.ScaleTo(1, PassTime).With(Ease.OutBack);
    }

    static void RaiseLevel()
    {
        int before = Player.m_nLevel;
        using (UserInfo.OneTrade())
        {
            LevelGift.Give(before);
            MsgManager.Instance.SetLevel(before + 1);
            UserInfo.SaveNow("LevelUp");
        }
        EquipInfo.RefreshUserDamage();
        QihooSDK.GetUserInfo("levelUp");
        Announce(before);
    }

    /// <summary>One pop-up tells of all levels gained until it is closed.</summary>
    static void Announce(int before)
    {
        bool first = ViewTiny_LevelUp.Instance == null;
        if (first)
            m_nOldLevel = before;
        var popup = SingleView<ViewTiny_LevelUp>.Instance;
        popup.Init(m_nOldLevel, Player.m_nLevel);
        if (first)
            popup.specialIn();
    }

    // One routine takes all changes in turn, so that quick gains can neither skip a level nor pay one twice.
    Steps SetExpAfter()
    {
        passing = true;
        try
        {
            for (bool again = true; again && this != null;)
            {
                if (LevelIsDue)
                    ViewMask.LockSecond(FillTime);
                yield return NextFrame;
                bool levelup = LevelIsDue;
                ExpValueTo(Progress);
                yield return Seconds(PassTime);
                if (levelup && LevelIsDue)
                    StartNextLevel();
                again = levelup || m_CurrExp != Player.m_iExp;
            }
        }
        finally
        {
            passing = false;
        }
    }

    /// <summary>Over a catch the back button stands in its place. Then it grows once it is seen again.</summary>
    void ExpValueTo(float nextPercent)
    {
        if (!ViewInner_CommonTop.Instance.ShowsPlayer)
            return;
        if (Player.m_iExp > m_CurrExp)
            RoleValueCtrl.Restart(RoleValueCtrl.Instance.m_goExpGet, this);
        m_CurrExp = Player.m_iExp;
        Tween.Float(this, () => LevelPercentFillAmount, value => LevelPercentFillAmount = value, nextPercent, FillTime);
        ShowTexts(nextPercent);
        Shake(m_lblLevelPercent);
    }

    void StartNextLevel()
    {
        RaiseLevel();
        m_CurrExp = (int)GameData.GetMinExp(Player.m_nLevel);
        LevelPercentFillAmount = 0;
        ShowTexts(0);
        Shake(m_lblLevel);
    }

    void ShowTexts(float progress)
    {
        m_lblLevel.Text = LocalizationFish.Get(SinglePay.Instance.bShowCheseSprite ? "等级:{0}" : "LV.{0}", Player.m_nLevel);
        m_lblLevelPercent.Text = $"{(int)(progress * 100)}%";
    }
}
