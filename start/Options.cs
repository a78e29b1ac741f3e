/// <summary>Reads a command line of the form "--name value".</summary>
public static class Options
{
    public const string Language = "--language", Edition = "--edition";

    /// <summary>Null when an option or its value is unknown. An option that is followed by no value has the empty one.</summary>
    /// <param name="alsoKnown">Judges the options that the player's program does not have.</param>
    public static Dictionary<string, string>? Read(string[] args, Func<string, string, bool>? alsoKnown = null)
    {
        Dictionary<string, string> options = [];
        for (int i = 0; i < args.Length; i++)
        {
            string name = args[i], value = i + 1 < args.Length && !args[i + 1].StartsWith("--") ? args[++i] : "";
            bool known = name switch
            {
                Language => Lang.FromTag(value) != null,
                Edition => value != "",
                _ => alsoKnown?.Invoke(name, value) == true,
            };
            if (!known)
                return null;
            options[name] = value;
        }
        return options;
    }
}
