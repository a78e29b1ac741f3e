/*
 * Reads JSON text into the tree and later turns stored strings back into plain ones. A constructor
 * hands Parsing the text and a position; each nested value is a new node that moves the same
 * position past itself, so its container carries on where it stopped. ReadMembers and ReadElements
 * share NextEntry, which steps over an opening bracket or a comma, and IsLastEntry, which has to
 * leave the comma in place for it. Escapes stay undecoded while parsing; DecodeJsonEscape resolves
 * them when str is read.
 */
using System.Buffers;
using System.Globalization;
using System.Text;

// A malformed member ends its container silently. Only a text that ends too early is an error: that is how a cut file shows.
public sealed partial class JSONObject
{
    /// <summary>
    /// Holds the same codes up to the space that EatSpace skips, plus comma and brackets. A colon
    /// or a quote does not end a literal.
    /// </summary>
    static readonly SearchValues<char> literalEnds = SearchValues.Create([.. ",[]{}", .. Enumerable.Range(0, ' ' + 1).Select(code => (char)code)]);

    void Parsing(string text, ref int position)
    {
        EatSpace(text, ref position);
        switch (Peek(text, position))
        {
            case '}' or ']':
                position++;
                return;
            case '{':
                // After a name without a colon the node keeps the members read so far, and its
                // container goes on from that spot.
                if (!ReadMembers(text, ref position))
                    return;
                break;
            case '[':
                ReadElements(text, ref position);
                break;
            case '"':
                position++;
                type = Type.STRING;
                m_val = ReadStringValue(text, ref position);
                break;
            default:
                type = Type.VALUE;
                m_val = ReadNotStringValue(text, ref position);
                break;
        }
        EatSpace(text, ref position);
    }

    /// <summary>False when a name had no colon behind it.</summary>
    bool ReadMembers(string text, ref int position)
    {
        UseObject();
        while (NextEntry(text, ref position, '}'))
        {
            if (!ReadMember(text, ref position))
                return false;
            if (IsLastEntry(text, ref position, '}'))
                break;
        }
        return true;
    }

    bool ReadMember(string text, ref int position)
    {
        try
        {
            string name = ReadName(text, ref position);
            EatSpace(text, ref position);
            if (Peek(text, position++) != ':')
                return false;
            // A repeated name replaces the earlier value but keeps the earlier place in the order.
            m_dic![name] = new JSONObject(text, ref position);
            EatSpace(text, ref position);
            return true;
        }
        catch (FormatException error)
        {
            // Each enclosing object puts the prefix on again: a text cut right after {"a":{"b":
            // reports it twice.
            throw new FormatException("ParseJsonErr:" + error.Message);
        }
    }

    void ReadElements(string text, ref int position)
    {
        UseArray();
        while (NextEntry(text, ref position, ']'))
        {
            m_arr!.Add(new JSONObject(text, ref position));
            if (IsLastEntry(text, ref position, ']'))
                break;
        }
    }

    /// <summary>Steps past an opening bracket or a comma; false when the container closes there.</summary>
    static bool NextEntry(string text, ref int position, char closing)
    {
        position++;
        EatSpace(text, ref position);
        if (Peek(text, position) != closing)
            return true;
        position++;
        return false;
    }

    /// <summary>
    /// A closing bracket is stepped over, a comma is not. In [1,2] the position stays on the comma
    /// at 2, and NextEntry then moves it to 3. Any other character ends the container and is left
    /// unread.
    /// </summary>
    static bool IsLastEntry(string text, ref int position, char closing)
    {
        char next = Peek(text, position);
        if (next == closing)
            position++;
        return next != ',';
    }

    /// <summary>
    /// Loops that wait for a comma, a quote or a closing bracket end here when the text is cut,
    /// instead of running past its end.
    /// </summary>
    static char Peek(string text, int position) =>
        position < text.Length ? text[position] : throw new FormatException("the text ends before its value does");

    static void EatSpace(string text, ref int position)
    {
        while (position < text.Length && text[position] <= ' ')
            position++;
    }

    /// <summary>
    /// Whatever stands before the opening quote is skipped. The name keeps its escapes, so look-ups
    /// compare with the escaped form.
    /// </summary>
    static string ReadName(string text, ref int position)
    {
        while (Peek(text, position) != '"')
            position++;
        position++;
        return ReadStringValue(text, ref position);
    }

    /// <summary>
    /// Starts behind the opening quote and ends behind the closing one. A backslash takes the next
    /// character along, so the quote in a\"b does not end the string.
    /// </summary>
    static string ReadStringValue(string text, ref int position)
    {
        for (int start = position; position < text.Length; position += text[position] == '\\' ? 2 : 1)
            if (text[position] == '"')
                return text[start..position++];
        // A backslash at the very end has carried the position one too far, so it is set back. The
        // unclosed string gives "", and in a container the next Peek throws.
        position = text.Length;
        return "";
    }

    static string ReadNotStringValue(string text, ref int position)
    {
        int start = position;
        int length = text.AsSpan(start).IndexOfAny(literalEnds);
        // A literal that runs to the end of the text may be cut, so it gives "" rather than half a
        // number.
        position = length < 0 ? text.Length : start + length;
        return length < 0 ? "" : text[start..position];
    }

    /// <exception cref="FormatException">A \u is not followed by four hexadecimal digits.</exception>
    static string DecodeJsonEscape(string stored)
    {
        if (!stored.Contains('\\'))
            return stored;
        var plain = new StringBuilder(stored.Length);
        // DecodeOne counts only what follows the backslash; the loop's own step covers the
        // backslash itself. One that ends the text is dropped.
        for (int at = 0; at < stored.Length; at++)
        {
            if (stored[at] != '\\')
                plain.Append(stored[at]);
            else if (at + 1 < stored.Length)
                at += DecodeOne(stored.AsSpan(at + 1), plain);
        }
        return plain.ToString();
    }

    /// <summary>Answers how many characters behind the backslash belong to the escape.</summary>
    static int DecodeOne(ReadOnlySpan<char> escape, StringBuilder plain)
    {
        switch (escape[0])
        {
            case '"' or '\\' or '/':
                plain.Append(escape[0]);
                return 1;
            case 'n' or 't':
                plain.Append(escape[0] == 'n' ? '\n' : '\t');
                return 1;
            // Consumed without output, so an escaped \r\n becomes a single line break.
            case 'r':
                return 1;
            case 'u' when escape.Length >= 5:
                plain.Append((char)ushort.Parse(escape[1..5], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
                return 5;
            // An unknown or too short escape stays as it is: 0 makes the caller read the next
            // letter as an ordinary one.
            default:
                plain.Append('\\');
                return 0;
        }
    }
}
