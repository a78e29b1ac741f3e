namespace Platform;

/// <summary>A file is there, but another program holds it, the user may not open it, or the disk fails.</summary>
public sealed class UnreadableException(string path, Exception reason) : IOException($"{path} cannot be read: {reason.Message}", reason)
{
    public string Path => path;
}
