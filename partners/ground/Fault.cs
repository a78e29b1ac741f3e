using System.Globalization;

/// <summary>How a partner misbehaves at one call.</summary>
public sealed record Fault(Fault.Kinds Kind, float Seconds = 0, int Code = 0, string Text = "")
{
    public enum Kinds { Well, Cut, Late, Silent, Says, Status, Refuse, Cancel, Twice, AfterRestart }

    public static readonly Fault Well = new(Kinds.Well);
    /// <summary>Done, but the line breaks in the middle of the answer. A phone call throws instead.</summary>
    public static readonly Fault Cut = new(Kinds.Cut);
    /// <summary>Done, but never told.</summary>
    public static readonly Fault Silent = new(Kinds.Silent);
    /// <summary>The partner says no, in its own words.</summary>
    public static readonly Fault Refuse = new(Kinds.Refuse);
    /// <summary>The player backs out of the phone's dialog.</summary>
    public static readonly Fault Cancel = new(Kinds.Cancel);
    /// <summary>The answer comes twice: on the web as one doubled text.</summary>
    public static readonly Fault Twice = new(Kinds.Twice);
    /// <summary>Done, but told only to the next start of the game.</summary>
    public static readonly Fault AfterRestart = new(Kinds.AfterRestart);

    /// <param name="seconds">On the game's clock.</param>
    public static Fault Late(float seconds) => new(Kinds.Late, Seconds: seconds);

    /// <summary>This text comes in place of the answer. A server has done nothing.</summary>
    public static Fault Says(string text) => new(Kinds.Says, Text: text);

    /// <summary>Nothing is done.</summary>
    public static Fault Status(int code) => new(Kinds.Status, Code: code);

    /// <summary>As a person types it: "twice", "late 4", "status 500", "says {}". Null for anything else.</summary>
    public static Fault? Read(string words) => words.Split(' ', 2) switch
    {
        ["late", var number] when float.TryParse(number, CultureInfo.InvariantCulture, out float seconds) => Late(seconds),
        ["status", var number] when int.TryParse(number, out int code) => Status(code),
        ["says", var text] => Says(text),
        [var word] => new[] { Well, Cut, Silent, Refuse, Cancel, Twice, AfterRestart }
            .FirstOrDefault(fault => word.Equals($"{fault.Kind}", StringComparison.OrdinalIgnoreCase)),
        _ => null,
    };
}
