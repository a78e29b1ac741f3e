namespace Workshop;

/// <summary>Content that breaks a rule. It fails the build with file, line and reason; line 0 means the whole file.</summary>
public sealed class ContentError(string file, int line, string reason)
    : Exception($"{House.Short(file)}{(line > 0 ? $":{line}" : "")}: {reason}");
