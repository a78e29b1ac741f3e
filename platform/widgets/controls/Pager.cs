namespace Platform;

/// <summary>A scroll view that comes to rest on whole pages. The first is shown at clip offset 0, the others follow to the right.</summary>
public sealed class Pager : ScrollView
{
    const float TurnStrength = 8;
    /// <summary>A drag turns the page once it has gone this share of it, counting a moment of rolling on.</summary>
    const float TurningShare = 0.25f, RollSeconds = 0.15f;

    public int Pages = 2;
    /// <summary>From one page to the next. 0: the width of the clip rectangle.</summary>
    public float PageLength;

    public Pager() => Sideways = true;

    /// <summary>The user has turned to another page.</summary>
    public event Action? Turned;

    /// <summary>The page on which it rests or is about to, from 0.</summary>
    public int Page { get; private set; }

    float Step => PageLength > 0 ? PageLength : WindowLength;

    public void TurnTo(int page, bool atOnce = false)
    {
        Page = Math.Clamp(page, 0, Math.Max(Pages - 1, 0));
        Halt();
        if (atOnce)
            Place = Page * Step;
        else
            SpringToPlace(Page * Step, TurnStrength);
    }

    internal override void TurnWheel(float notches)
    {
        // A wheel sends many notches at once; they count as one until the page is mostly there.
        if (MathF.Abs(Aim - Place) < Step * TurningShare)
            TurnBy(-Math.Sign(notches));
    }

    private protected override (float Start, float End) FindRange() => (0, Math.Max(Pages - 1, 0) * Step);

    private protected override void LetGo()
    {
        float gone = (Place + Speed * RollSeconds) / Step - Page;
        TurnBy(MathF.Abs(gone) < TurningShare ? 0 : Math.Sign(gone));
    }

    void TurnBy(int pages)
    {
        int before = Page;
        TurnTo(Page + pages);
        if (Page != before)
            Journal.Guard(Turned);
    }
}
