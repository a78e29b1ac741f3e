/// <summary>
/// The gate between loading and playing. It counts the end of loading, the publisher's reply and the reading of his notice,
/// and opens by itself when no notice is on screen soon after the loading.
/// </summary>
public sealed class GameStartNotice : SingletonComponent<GameStartNotice>
{
    const float WaitForNotice = 2;
    const int Open = 3;
    const string Title = "_Start_Notice";

    public OnclickEnhance btnSure;
    public Node bg;
    public Label m_lblTitle;
    public ScrollingText text;

    ActionDefault? allRight;
    bool isShow, isOpen;

    int index
    {
        get;
        set
        {
            field = value;
            if (value < Open)
                return;
            isOpen |= allRight != null;
            (var open, allRight, isShow) = (allRight, null, false);
            open?.Invoke();
        }
    }

    /// <param name="open">Runs once, whatever comes when.</param>
    public void SetLoadEnd(ActionDefault open)
    {
        index++;
        allRight = open;
        StartRoutine(PreStart.WaitNet(DontShowIfNoRecieve, WaitForNotice));
    }

    /// <summary>A reply without a notice counts for the reading too.</summary>
    public void RequestNotice(bool isSuccess) => index = (isSuccess ? 1 : 2) + (index == 0 ? 0 : 1);

    public void ShowNotice()
    {
        isShow = true;
        StartRoutine(Present());
    }

    /// <summary>What the player must know before he plays. It ends when he has read it.</summary>
    public Routine Tell(string words) => StartRoutine(Show(words));

    public void ReadNotice()
    {
        if (!bg.Active)
            return;
        bg.Active = false;
        index++;
    }

    protected override void OnFirstFrame() => btnSure.onClick = _ => ReadNotice();

    void DontShowIfNoRecieve()
    {
        if (!isShow)
            index = Open;
    }

    Steps Present()
    {
        // A quick server is faster than the table of texts.
        yield return Until(() => LocalizationFish.IsExists(Title));
        // A slow one must not break into a cast.
        yield return Until(() => !isOpen || UISceneManager.IsInGame && ViewInner_InGameAction.Instance.IsAtRest && !ViewInner_InGameAction.IsCasting);
        yield return Tell(HttpNoticeVok._instance.noticeContent);
    }

    Steps Show(string words)
    {
        m_lblTitle.Text = LocalizationFish.Get(Title);
        btnSure.SetText("_Guide_04");
        bg.Active = true;
        text.Show(words);
        // It lies above the input mask, and so has the keys to itself.
        using (ViewMask.Hold())
        {
            yield return Until(() => !bg.Active || Keys.Pressed(Key.Enter) || Keys.Pressed(Key.Escape));
            ReadNotice();
            yield return NextFrame;
        }
    }
}
