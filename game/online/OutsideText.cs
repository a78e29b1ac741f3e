using System.Globalization;

/// <summary>For words that others have written.</summary>
public static class OutsideText
{
    /// <summary>No character takes more, unless somebody piles marks on it.</summary>
    const int LongestCharacter = 16;

    /// <summary>At most so many whole characters.</summary>
    public static string Cut(string text, int characters)
    {
        int length = 0;
        for (int i = 0; i < characters && StringInfo.GetNextTextElementLength(text, length) is > 0 and <= LongestCharacter and var next; i++)
            length += next;
        return text[..length];
    }
}
