using System.Text.Json;

namespace Workshop;

static class LookFile
{
    /// <summary>Reads or builds from a look; a misspelt word or a missing number fails with the name of the file.</summary>
    public static T Use<T>(string file, Func<T> make)
    {
        try
        {
            return make();
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidDataException or IndexOutOfRangeException or OverflowException)
        {
            throw new ContentError(file, (int)((error as JsonException)?.LineNumber ?? -1) + 1, error.Message);
        }
    }
}
