using System.Diagnostics;
using System.Globalization;

/// <summary>Every word that the player reads, by key, in the current language.</summary>
public static partial class LocalizationFish
{
    static TextTable loaded = TextTable.None;

    /// <summary>1.283.022 and 19,46. Only for what the player reads: what is stored, sent or read back is written the same in every language.</summary>
    static readonly CultureInfo indonesian = new("") { NumberFormat = { NumberGroupSeparator = ".", NumberDecimalSeparator = "," } };

    public static Language ELan => Lang.eLan;
    public static bool IsChinese => ELan is Language.Lan_Chinese or Language.Lan_ChineseTrandition;

    public static void LoadFont(string strJson)
    {
        var watch = Stopwatch.StartNew();
        loaded = new TextTable(strJson);
        ChangeLocalization();
        NoteLoadTime(watch.Elapsed.TotalSeconds);
    }

    /// <summary>Only a note: a busy machine is no fault of the game.</summary>
    public static void NoteLoadTime(double seconds)
    {
        if (seconds >= 0.5)
            Journal.Write($"{(seconds < 1 ? "[Slow] " : "[Very.Slow]")} LoadFontFromJson: elapse={seconds:0.##}");
    }

    public static void SetLabel(Node tm, string key, params object?[] args) => tm.Get<Label>().Text = Get(key, args);

    /// <summary>Changes nothing; it only confirms the language that is in use.</summary>
    public static void SetLocale(Language lan, bool forced, ActionGeneric<bool>? func)
    {
        if (!forced && lan == ELan)
            func?.Invoke(true);
    }

    public static void SetLocale(Language lan, ActionGeneric<bool>? func) => SetLocale(lan, false, func);

    /// <summary>Texts asked for from now on come in <see cref="ELan"/>.</summary>
    public static void ChangeLocalization()
    {
        LocalizationInEditorMode.SetDictionary(loaded, ELan);
        CultureInfo.CurrentCulture = ELan == Language.Lan_Indonesia ? indonesian : CultureInfo.InvariantCulture;
        Views.Language = Lang.Code;
        Views.Translate = key => Get(key);
    }

    public static bool IsExists(string? key) => key != "" && LocalizationInEditorMode.Find(key) != null;

    /// <summary>
    /// The text of a key with its tokens filled in: {0:0.0} by an argument, {_Name} by the text of that key.
    /// What is no key stands for itself. A token that cannot be filled never throws: texts may come from outside.
    /// A brace that is never closed ends the text. Before the texts have loaded, every key stays as it is.
    /// </summary>
    public static string Get(string? key, params object?[]? args) => LocalizationInEditorMode.Get(key, args);
}
