/// <summary>Shows pop-ups that must not appear together, one at a time, the most important kind first.</summary>
public class ViewQueue : Component
{
    public static ViewQueue Instance;

    static readonly string[] _strArrTypeAt =
        [nameof(Viewtiny_CallBoard), nameof(ViewTiny_ShopBuy), nameof(ViewTiny_LevelUp), nameof(ViewTiny_FishBookCompleted), nameof(ViewTiny_Quest)];

    /// <summary>In the order of their release.</summary>
    readonly List<QueueTiny> waiting = [];
    QueueTiny? _currUI;

    protected override void OnCreated() => Instance = this;

    public static void Add(QueueTiny tiny)
    {
        int rank = RankOf(tiny);
        if (rank < 0)
        {
            Journal.Write($"{tiny.GetType().Name} has no place in the queue and will not show", Severity.Error);
            return;
        }
        var waiting = Instance.waiting;
        waiting.Insert(waiting.FindLastIndex(other => RankOf(other) <= rank) + 1, tiny);
    }

    /// <summary>Releases the next pop-up when none is showing. True while one shows.</summary>
    public static bool BiliBili() => Instance.UpdateIt();

    public void ToNext() => _currUI = null;

    static int RankOf(QueueTiny tiny) => Array.IndexOf(_strArrTypeAt, tiny.GetType().Name);

    bool UpdateIt()
    {
        // A destroyed pop-up will never report its end, and nobody could cast again. None comes between aim and throw.
        while (!_currUI.Alive && waiting.Count > 0 && !ViewInner_InGameAction.IsCasting)
        {
            var next = waiting[0];
            waiting.RemoveAt(0);
            if (!next.Alive)
                continue;
            _currUI = next;
            next.Act_QueueOut = ToNext;
            StartRoutine(next.Act_QueueIn());
            return true;
        }
        if (_currUI.Alive)
            return true;
        if (!TUI_WorldSphere.sm_bChallenge && !TUI_WorldSphere.sm_bChristmasActivities && View_Loading.QuestTryShow)
            QuestUICtrl.TryShow();
        return false;
    }
}
