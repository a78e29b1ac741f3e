/// <summary>The question before a trade. It decides nothing: it reports the button, and the opener trades and closes it.</summary>
public abstract class TradeQuestion : BagDialog, QueueTiny
{
    /// <summary>It comes from the queue, which shows the quests' own pop-ups when it is empty.</summary>
    bool _bNotQuest;

    public ActionDefault? Act_QueueOut { get; set; }

    public override void Show()
    {
        if (!_bNotQuest)
            SetOnceAct_BringIn(() => RenwuSystemManager.Instance.Refresh_ItemBuy(""));
        _bNotQuest = false;
        base.Show();
    }

    /// <summary>Opens it when its turn in the queue of pop-ups comes.</summary>
    public void specialIn()
    {
        _bNotQuest = true;
        ViewQueue.Add(this);
    }

    public Steps Act_QueueIn()
    {
        yield return NextFrame;
        Show();
    }

    protected override void OnClosing() => Act_QueueOut?.Invoke();
}
