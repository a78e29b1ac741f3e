// Who else hears of a catch: the contest's judge, and the leaderboards.
public partial class ViewInGame_Success
{
    public Node m_tmRankParent;

    /// <summary>Listens while the boards of this catch are awaited.</summary>
    ISubscriber? rankListener;
    Go.Rank.ResRankData? boards;

    void UploadToContest()
    {
        if (!Contest.IsPlayed || !IsFish)
            return;
        var panel = ViewInner_GameEntryInGame.Instance;
        panel.SetTimeObjState(true);
        Contest.Upload(_fFishWeight, panel.bShowAll);
    }

    void _TryRank()
    {
        if (RankCtrl.Instance == null || !GoUtil.REGOK || InStagedPlay || !IsFish)
            return;
        // Drops the earlier catch's listener and boards first; assigning a new listener over a
        // live one would leave the old subscription with nothing to end it.
        ClearRank();
        // Subscribes before the upload starts, so an answer raised at once still finds its
        // listener. The first event ends the wait whatever it carries: null or another type leaves
        // boards null, and ShowBoards then shows nothing.
        rankListener = U.L(RankCtrl.CatchEvent, args =>
        {
            boards = args?[0] as Go.Rank.ResRankData;
            StopListening();
        });
        var entry = new Go.Rank { PlayerInfo = GoUtil.Get_PlayerInfo(), Weight = _fFishWeight };
        RankCtrl.GoGoGo(new(_fFishWeight > User.GetFishMaxWeight(_strFishID), _strFishID, entry, GoUtil.UID));
    }

    Steps ShowBoards()
    {
        // A listener still held means that no event has come. Giving up at the spinner drops it as
        // well, which ends this wait with boards still null.
        if (rankListener != null)
        {
            var spinner = new Spinner(giveUp: StopListening);
            yield return Until(() => rankListener == null);
            spinner.End();
        }
        if (boards is not { WTop.Count: > 0 })
            yield break;
        // A new level or the wheel has its turn first.
        yield return Until(() => OpenPopups.Top == null && !ViewMask.IsLock);
        // Clears both flags. While m_bUnLock is false, OnFrame opens no queued pop-ups over the
        // boards.
        bool shown = m_bUnLock = false;
        RankCtrl.Instance.Load(boards, m_tmRankParent, _ => shown = true);
        yield return Until(() => shown && OpenPopups.Top is not ViewTiny_Rank);
        m_bUnLock = !m_bBtnEventLimit;
    }

    void StopListening()
    {
        rankListener?.Unsubscribe();
        rankListener = null;
    }

    void ClearRank()
    {
        StopListening();
        boards = null;
        if (RankCtrl.Instance != null)
            RankCtrl.Instance.Clear();
    }
}
