/*
 * Writes the tree back as text and escapes plain strings for storing. Print chooses by type and
 * calls itself through PrintElements and PrintMembers, all of them appending to one StringBuilder.
 * Strings and names go out as stored, because they are held in escaped form; EncodeJsonEscape does
 * that work earlier, when MakeString builds a node.
 */
using System.Text;

public sealed partial class JSONObject
{
    /// <summary>The compact form, as the save files hold it.</summary>
    public override string ToString() => Print(new StringBuilder(), 0, readable: false).ToString();

    /// <summary>With line breaks and indents, for the log.</summary>
    public string ToStringFormat() => Print(new StringBuilder(), 0, readable: true).ToString();

    /// <summary>
    /// An EMPTY node has no m_val, so it adds nothing to the text.
    /// </summary>
    StringBuilder Print(StringBuilder text, int depth, bool readable) => type switch
    {
        Type.ARRAY => PrintElements(text.Append('['), depth, readable).Append(']'),
        Type.OBJECT => PrintMembers(text.Append('{'), depth, readable).Append('}'),
        Type.STRING => text.Append('"').Append(m_val).Append('"'),
        _ => text.Append(m_val),
    };

    StringBuilder PrintElements(StringBuilder text, int depth, bool readable)
    {
        for (int at = 0; at < m_arr!.Count; at++)
        {
            // A repeat count of 0 appends nothing, so the comma stands only between elements.
            NewLine(text.Append(',', at > 0 ? 1 : 0), depth + 2, readable);
            m_arr[at].Print(text, depth + 1, readable);
        }
        return NewLine(text, depth + 1, readable);
    }

    StringBuilder PrintMembers(StringBuilder text, int depth, bool readable)
    {
        for (int at = 0; at < m_dic!.Count; at++)
        {
            var (key, member) = m_dic.GetAt(at);
            NewLine(text.Append(',', at > 0 ? 1 : 0), depth + 1, readable);
            // The name is not escaped here, so a key given to SetField must already be in stored
            // form.
            text.Append('"').Append(key).Append(readable ? "\": " : "\":");
            member.Print(text, depth + 1, readable);
        }
        return NewLine(text, depth + 1, readable);
    }

    /// <summary>
    /// Two blanks for each step of indent; the compact form passes through unchanged.
    /// </summary>
    static StringBuilder NewLine(StringBuilder text, int indent, bool readable) => readable ? text.Append('\n').Append(' ', 2 * indent) : text;

    public static string EncodeJsonEscape(string? plain)
    {
        // Null becomes "". Text that needs no escape is returned without building a copy.
        if (plain == null || Ascii.IsValid(plain) && !plain.AsSpan().ContainsAny('"', '\\'))
            return plain ?? "";
        var stored = new StringBuilder();
        foreach (char letter in plain)
        {
            if (!char.IsAscii(letter))
                stored.Append($"\\u{(int)letter:x4}");
            else if (letter is '"' or '\\')
                stored.Append('\\').Append(letter);
            else
                stored.Append(letter);
        }
        return stored.ToString();
    }
}
