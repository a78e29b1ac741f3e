/// <summary>The gate between loading and playing. There is no publisher to send a notice, so it opens when the wait for one is over.</summary>
public sealed class GameStartNotice : SingletonComponent<GameStartNotice>
{
    const float WaitForNotice = 2;

    public void SetLoadEnd(ActionDefault open) => StartRoutine(PreStart.WaitNet(open, WaitForNotice));
}
