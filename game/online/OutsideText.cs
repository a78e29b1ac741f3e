using System.Globalization;
using System.Text;

/// <summary>For words that others have written.</summary>
public static class OutsideText
{
    /// <summary>No character takes more, unless somebody piles marks on it.</summary>
    const int LongestCharacter = 16;

    /// <summary>At most so many whole characters, of those that the game has letters for.</summary>
    public static string Cut(string text, int characters)
    {
        text = Shown(text);
        int length = 0;
        for (int i = 0; i < characters && StringInfo.GetNextTextElementLength(text, length) is > 0 and <= LongestCharacter and var next; i++)
            length += next;
        return text[..length];
    }

    static string Shown(string text)
    {
        var font = Font.Named(Font.Usual);
        return string.Concat(text.EnumerateRunes().Where(letter => Rune.IsControl(letter) || font.Has(letter.Value)));
    }
}
