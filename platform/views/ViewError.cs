namespace Platform;

/// <summary>Something in a view file that cannot be built, and where it stands.</summary>
public sealed class ViewError(string file, int line, string reason) : Exception($"{file}({line}): {reason}")
{
    public string File => file;
    public int Line => line;
    public string Reason => reason;
}
