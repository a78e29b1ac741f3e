namespace Partner;

/// <summary>One server, or one part of the pretend phone. Every class that derives from it is found and opened by itself.</summary>
public abstract class Party
{
    public Partners Partners { get; internal set; } = null!;

    /// <summary>The game's date and time, which is also every partner's.</summary>
    protected static DateTime Now => Clock.Now;

    /// <summary>Adds what it needs to the edition, where that leaves it empty. Addresses and keys are filled already.</summary>
    protected internal virtual Edition Fill(Edition edition) => edition;

    /// <summary>Says which calls it answers.</summary>
    protected internal abstract void Open();

    /// <summary>A game is about to boot: the first time, and after each restart.</summary>
    protected internal virtual void OnGameStart() { }

    /// <summary>For what the real partner would refuse: it fails the test.</summary>
    protected static void Require([System.Diagnostics.CodeAnalysis.DoesNotReturnIf(false)] bool holds,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(holds))] string what = "")
    {
        if (!holds)
            throw new InvalidDataException($"expected {what}");
    }
}
