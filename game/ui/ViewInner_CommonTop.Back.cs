// Which full screen is current, and where the back button and the Back key lead from it.
public partial class ViewInner_CommonTop
{
    const float BackLock = 0.2f;

    /// <summary>A line for each screen. From one that is not listed, back does nothing.</summary>
    static readonly Dictionary<CurrUIView, Action> exits = new()
    {
        [CurrUIView.Main] = LeaveSpot,
        [CurrUIView.Aqua] = () => Manager_AquaUI.Instance.Back(),
        [CurrUIView.InGame] = () => InGameUICtrl.InGameAction.Exit(),
        [CurrUIView.FishBook] = () => UI_FishBook.Instance.Exit(),
        [CurrUIView.Chest] = () => ViewTiny_Chest.Instance.Exit(),
        [CurrUIView.Achv] = () => ViewTiny_Achievement.Instance.Exit(),
        [CurrUIView.DailyQuest] = () => ViewTiny_DailyQuest.Instance.Exit(),
        [CurrUIView.Bag] = () => ViewTiny_Bag.Instance.Back(),
        [CurrUIView.Map] = () => ViewTiny_Map.Instance.Exit(),
        [CurrUIView.Challenge] = () => ViewTiny_Challenge.Instance.Exit(),
        [CurrUIView.Championshapes] = () => ViewTiny_Championshapes.Instance.Exit(),
        [CurrUIView.Chip] = () => ViewTiny_Chip.Instance.Exit(),
        [CurrUIView.Contests] = () => ViewTiny_Contests.Instance.Exit(),
    };

    public CurrUIView m_eCurrUI { get; private set; }

    public static bool IsInGame() => _instance != null && _instance.m_eCurrUI == CurrUIView.InGame;

    /// <summary>On the way into a screen: nothing can be touched until that screen calls SetCurrUI.</summary>
    public static void SetCurrToLock()
    {
        if (_instance == null)
            return;
        ViewMask.Lock(true);
        _instance.m_eCurrUI = CurrUIView.Transition;
    }

    /// <summary>Ends a transition and releases its lock; any other lock is somebody else's, who will release it.</summary>
    public static void SetCurrUI(CurrUIView eUi)
    {
        if (_instance == null)
        {
            Journal.Write("CommonTop 未初始化,却调用了SetCurrUI.", Severity.Error);
            return;
        }
        if (_instance.m_eCurrUI == CurrUIView.Transition)
            ViewMask.Lock(false);
        _instance.m_eCurrUI = eUi;
    }

    public static void TryExit()
    {
        if (_instance != null)
            _instance._Exit();
    }

    /// <summary>False while input is locked.</summary>
    public bool _Exit()
    {
        if (ViewMask.IsLock)
            return false;
        ViewMask.LockSecond(BackLock);
        var screen = m_tmWithHead.Active ? CurrUIView.Main : m_eCurrUI;
        Journal.Write("cur ui: " + screen);
        exits.GetValueOrDefault(screen)?.Invoke();
        return true;
    }

    /// <summary>Only from an ordinary place does back lead out of the game.</summary>
    static void LeaveSpot()
    {
        if (TUI_WorldSphere.InOtherMode)
            InGameUICtrl.InGameAction.LeaveMode();
        else
            SingleAndroidPluginSdk.Instance.Exit();
    }
}
