/// <summary>The marquee: plays the server's lines once through, and the player's own before them. A line that does not fit slides sideways.</summary>
public sealed class ViewTiny_ScrollNotice : Component
{
    /// <summary>
    /// One line's turn takes 8 seconds: 1 to fade the old one out, 1.65 to fade in and 5.35 on
    /// show.
    /// </summary>
    const float Prelude = 3, OutSeconds = 1, InSeconds = 1.65f, ShownSeconds = 5.35f;
    const float StartX = 147, SlideFromX = 140;
    /// <summary>In Chinese characters, by whose width the narrower letters are counted too.</summary>
    const int Fitting = 20, CharacterWidth = 20;
    const int LongestLine = 120;

    /// <summary>The playing routine runs.</summary>
    public static bool m_PlayAnim;
    /// <summary>
    /// The place in OwnLines of the next one to show. It must go back to 0 whenever that list is
    /// cleared.
    /// </summary>
    static int m_iInsertIndex;

    public Label m_lblMain;
    public Widget m_sprMain;
    public Panel m_panelMain;
    /// <summary>Seconds for each character that does not fit.</summary>
    public float m_fScrollSpeed = 0.5f;
    /// <summary>The next turn begins with the first line again.</summary>
    public bool m_RefreshNotice;

    Routine? playing;

    static List<string> Lines => User.m_strScrollNoticeList;
    static List<string> OwnLines => User.m_strScrollNoticeList_Local;

    public void TweenIn() => Fade(m_panelMain, 1, OutSeconds);

    public void TweenOut()
    {
        Fade(m_panelMain, 0, OutSeconds);
        FadeLine(0, OutSeconds);
    }

    public void PlayOwn(string line)
    {
        // The copy in Lines gives the loop a turn even when the server has sent nothing; the one
        // in OwnLines claims the next turn that is due.
        Lines.Add(line);
        OwnLines.Add(line);
        TweenIn();
        if (!m_PlayAnim)
            Play();
    }

    public void Play()
    {
        // The flag must be set before the routine starts, for its loop runs only while it is on.
        // Ending the earlier routine keeps two from writing to one label.
        User.m_bGetNoticeList = m_PlayAnim = true;
        PreStart.EndCoroutine(playing);
        playing = PreStart.GoCoroutine(PlayUILable());
    }

    /// <summary>
    /// Does not end the routine, which leaves its loop when it next finds the flag off or the lines
    /// gone. Own lines still waiting to be shown are kept.
    /// </summary>
    public void Stop()
    {
        if (!User.m_bGetNoticeList)
            return;
        User.m_bGetNoticeList = m_PlayAnim = false;
        Lines.Clear();
        ForgetShownOwnLines();
        TweenOut();
        m_lblMain.Text = "";
    }

    static void Fade<T>(T what, float alpha, float seconds) where T : Component, IFading
    {
        // A fade still under way would pull against the new one.
        Tween.KillAll(what);
        what.FadeTo(alpha, seconds);
    }

    static void ForgetShownOwnLines()
    {
        if (m_iInsertIndex < OwnLines.Count)
            return;
        OwnLines.Clear();
        m_iInsertIndex = 0;
    }

    /// <summary>One of the player's own takes the place of the line that is due.</summary>
    static string? NextLine(int due)
    {
        // Clears the list once all are shown, so if any remain the index below is within range.
        // Null means that the due line no longer exists.
        ForgetShownOwnLines();
        return OwnLines.Count > 0 ? OwnLines[m_iInsertIndex++] : Lines.ElementAtOrDefault(due);
    }

    Steps PlayUILable()
    {
        yield return Seconds(Prelude);
        while (User.m_bGetNoticeList)
        {
            for (int i = 0; i < Lines.Count; i++)
            {
                // Looked at only between lines, so the one on show finishes before the new list
                // starts from its top.
                if (m_RefreshNotice)
                    (m_RefreshNotice, i) = (false, 0);
                m_lblMain.Node.ScaleTo(new Vector3(1, 0, 1), OutSeconds);
                FadeLine(0, OutSeconds);
                yield return Seconds(OutSeconds);
                // The marquee may have been stopped, or the list shortened, during the wait.
                if (!User.m_bGetNoticeList || NextLine(i) is not { } line)
                    break;
                Show(line);
                yield return Seconds(InSeconds);
                Slide();
                yield return Seconds(ShownSeconds);
                // The count is read after the waits, so lines added meanwhile still get their
                // turns before the marquee stops.
                if (i == Lines.Count - 1)
                    Stop();
            }
            // Without this wait an empty list would keep the loop spinning within one frame.
            yield return NextFrame;
        }
    }

    void Show(string line)
    {
        // Ends the flattening and any slide of the previous line, which would otherwise go on
        // changing the scale and position set here.
        Tween.KillAll(m_lblMain.Node);
        m_lblMain.Node.Scale = Vector3.One;
        m_lblMain.Node.Position = new(StartX, 0, 0);
        m_lblMain.Text = OutsideText.Cut(line.ReplaceLineEndings(" "), LongestLine);
        FadeLine(1, InSeconds);
    }

    void Slide()
    {
        // A text 600 wide counts as 30 characters, 10 too many, so it slides to 140 - 200 = -60 in
        // 5 seconds. At 400 or less it stands still.
        int iMoreCodeCount = (int)MathF.Round(m_lblMain.TextSize.X / CharacterWidth) - Fitting;
        if (iMoreCodeCount > 0)
            m_lblMain.Node.MoveXTo(SlideFromX - CharacterWidth * iMoreCodeCount, iMoreCodeCount * m_fScrollSpeed).With(Ease.Linear);
    }

    void FadeLine(float alpha, float seconds)
    {
        Fade(m_lblMain, alpha, seconds);
        Fade(m_sprMain, alpha, seconds);
    }
}
