/// <summary>One day of the sign-in.</summary>
public sealed class SignCell : Component
{
    const float SignedAlpha = 0.55f;

    public OnclickEnhance m_btn;
    public Node cur, signed;
    public Sprite Icon;
    public Label title, Count;
    /// <summary>Only the last day has room for it.</summary>
    public Label? m_lblName;
    public NuTweenScale m_goCompleteTween;
    public Colour colCurDay, colOtherDay;

    /// <summary>
    /// The day counts from 1. An empty day has no icon, and then the sprite name stays empty too
    /// instead of being the bare folder.
    /// </summary>
    public void SetDaily(int day, DailySignData data)
    {
        title.Text = LocalizationFish.Get($"Day_{day:00}");
        Icon.SpriteName = data.icon == "" ? "" : "item/" + data.icon;
        Count.Text = VemuUtil.Times(data.count);
        if (m_lblName != null)
            m_lblName.Text = LocalizationFish.Get(data.icon);
    }

    /// <summary>Phone credit in place of the day's gift.</summary>
    public void SetCredit(float yuan) => (Icon.SpriteName, Count.Text) = ("icons/vibration", FishBillManager.Yuan(yuan));

    public void Mark(bool complete, bool isToday)
    {
        signed.Active = m_goCompleteTween.Node.Active = complete;
        Icon.Alpha = complete ? SignedAlpha : 1;
        cur.Active = isToday;
        title.Colour = isToday ? colCurDay : colOtherDay;
    }

    /// <summary>
    /// Mark activates the tween's node before the tween is rewound and played. The sheet redraws
    /// all cells only after the stamp has been seen: on the seventh day the count is back at 0 by
    /// then, and the marks of the whole week disappear.
    /// </summary>
    public void Stamp()
    {
        Mark(complete: true, isToday: false);
        m_goCompleteTween.ResetToBegin();
        m_goCompleteTween.PlayForward();
    }
}
