/// <summary>A file beside the save, which the game can do without.</summary>
public static class SideFile
{
    public static void Write(string name, string text)
    {
        try
        {
            Directory.CreateDirectory(UserInfo.SaveRootPath());
            SafeFile.Write(UserInfo.SaveRootPath() + name, text);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"{name} is not kept: {error.Message}", Severity.Warning);
        }
    }
}
