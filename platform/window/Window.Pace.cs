using Raylib_cs;

namespace Platform;

// How long each turn of the main loop took, and whether it is worth a picture.
public static partial class Window
{
    /// <summary>When nobody looks closely, one turn in so many draws. The loop itself must not slow down: a turn makes three steps at most.</summary>
    const int TurnsToPictureAtRest = 4;
    static readonly TimeSpan longestTurn = TimeSpan.FromSeconds(2), restsAfter = TimeSpan.FromSeconds(1);

    /// <summary>By the computer's date: other clocks stand still while it sleeps.</summary>
    static DateTime lastTurn = DateTime.MaxValue, lastStir;
    static int turns;

    /// <summary>Answers the seconds since the last turn. After a halt, nobody has had an eye on the game.</summary>
    static double MeasureTurn(bool timePasses)
    {
        var now = DateTime.UtcNow;
        var passed = timePasses && now > lastTurn ? now - lastTurn : TimeSpan.Zero;
        lastTurn = timePasses ? now : DateTime.MaxValue;
        if (passed > longestTurn)
        {
            WindowInput.Cancel();
            Stage.Focus(false);
        }
        return passed.TotalSeconds;
    }

    /// <summary>Behind other windows, and in a pause in which nothing stirs, few pictures do.</summary>
    static bool IsPictureDue()
    {
        if (Clock.Scale > 0 || Pointer.IsStirring || Keys.IsChanging)
            lastStir = lastTurn;
        bool rests = !IsFocused || lastTurn - lastStir > restsAfter;
        return !rests || ++turns % TurnsToPictureAtRest == 0;
    }

    /// <summary>In place of the library, which waits after a picture and then asks the system for news.</summary>
    static void AwaitNextTurn()
    {
        double turn = 1.0 / PicturesPerSecond, used = (DateTime.UtcNow - lastTurn).TotalSeconds;
        // The date may have been set back meanwhile.
        Thread.Sleep(TimeSpan.FromSeconds(Math.Clamp(turn - used, 0, turn)));
        Raylib.PollInputEvents();
    }
}
