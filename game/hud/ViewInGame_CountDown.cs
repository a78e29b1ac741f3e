/// <summary>Three, two, one: before a lost fish bites again, and at every cast of a challenge.</summary>
public sealed class ViewInGame_CountDown : Component
{
    const float DropHeight = 50, DropRate = 10.5f;
    /// <summary>In the rest of its second a digit swells and fades.</summary>
    const float StandSeconds = 0.75f, FadeRate = 3.9f, SwellRate = 9;

    /// <summary>
    /// In order of appearance; the length of this array decides how many digits are counted.
    /// </summary>
    static readonly string[] digits = ["diaoyu_daojishi03", "diaoyu_daojishi02", "diaoyu_daojishi01"];

    public enum CountDown_STATE { Idle, Counting, EndCounting }

    public Sprite m_SprCountDown;
    public CountDown_STATE m_eCountingState;

    /// <summary>
    /// Seconds since the present digit appeared, or since the start while there is none.
    /// </summary>
    float m_fTimer;
    /// <summary>
    /// Index of the next digit to show, so it equals the length once all have been shown.
    /// </summary>
    int m_iCount;

    Node m_tmCounting => m_SprCountDown.Node;

    protected override void OnFrame()
    {
        if (m_eCountingState == CountDown_STATE.Counting)
            Counting();
        else if (m_eCountingState == CountDown_STATE.EndCounting)
            EndCounting();
    }

    /// <summary>
    /// May be called in the middle of a count, which then begins anew. The first digit appears
    /// after one empty second, the others about a second apart, and the end comes roughly four
    /// seconds after the start.
    /// </summary>
    public void StartCounting()
    {
        ResetIt();
        m_fTimer = 0;
        m_iCount = 0;
        m_eCountingState = CountDown_STATE.Counting;
    }

    public void ResetIt()
    {
        m_tmCounting.Active = false;
        m_eCountingState = CountDown_STATE.Idle;
    }

    void Counting()
    {
        m_fTimer += Clock.Delta;
        if (m_fTimer > 1)
            NextDigit();
        if (m_tmCounting.Active)
            MoveDigit();
    }

    void NextDigit()
    {
        // After the third digit m_iCount is 3, so the fourth call hides the sprite and hands over
        // to EndCounting, which runs in the next frame.
        m_tmCounting.Active = m_iCount < digits.Length;
        if (m_iCount == digits.Length)
        {
            m_eCountingState = CountDown_STATE.EndCounting;
            return;
        }
        // The digit before left the sprite lowered, swollen and faded, so all three are put back
        // first.
        m_tmCounting.Position = new(0, DropHeight, 0);
        m_tmCounting.Scale = Vector3.One;
        m_SprCountDown.Colour = Colour.White;
        m_SprCountDown.SpriteName = digits[m_iCount++];
        m_fTimer = 0;
        InGameCoreCtrl.Instance.PlayEffectSound(INGAME_EFFECT_SOUND.Counting);
    }

    void MoveDigit()
    {
        UpdateTranslate();
        if (m_fTimer <= StandSeconds)
            return;
        UpdateAlphaDown();
        UpdateScale();
    }

    void UpdateTranslate() => m_tmCounting.Position = new(0, MathUtil.FloatNearTo(m_tmCounting.Position.Y, 0, Clock.Delta, DropRate), 0);

    /// <summary>
    /// In the last quarter second a digit loses about 0.25 × 3.9 = 0.98 of its alpha, so it is all
    /// but gone when the next one comes.
    /// </summary>
    void UpdateAlphaDown() => m_SprCountDown.Alpha = Math.Max(m_SprCountDown.Alpha - FadeRate * Clock.Delta, 0);

    void UpdateScale()
    {
        float scale = MathUtil.FloatNearTo(m_tmCounting.Scale.X, 2, Clock.Delta, SwellRate);
        m_tmCounting.Scale = new(scale, scale, 1);
    }

    void EndCounting()
    {
        ResetIt();
        // Only a retry goes on to Hooking from here; after any other count the state of the match
        // is left alone.
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Retry)
            InGameStateCtrl.SETCurrent = STATE_INGAME.Hooking;
    }
}
