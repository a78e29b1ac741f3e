using System.Security.Cryptography;
using System.Text;

/// <summary>
/// The text form of a save file: digest, two digits of offset, mixed bytes in Base64.
/// It keeps casual editors away and shows damage; it is no secret.
/// </summary>
public static class DataProtect
{
    const int DigestLength = 32, HeadLength = DigestLength + 2;
    const int WriteOffset = 37;

    // Every save ever written depends on these values.
    static ReadOnlySpan<byte> EncryptTable =>
    [
        151, 252, 104, 223, 128, 253, 53, 35, 113, 228, 84, 94, 203, 198, 170, 148, 212, 47, 103, 227,
        79, 121, 247, 25, 211, 236, 215, 172, 204, 109, 140, 195, 72, 242, 43, 98, 144, 58, 124, 36,
        77, 216, 11, 3, 16, 17, 138, 190, 85, 163, 55, 38, 254, 235, 91, 114, 33, 189, 100, 251,
        76, 234, 217, 63, 186, 167, 201, 127, 78, 52, 243, 161, 129, 46, 123, 146, 59, 244, 131, 183,
        18, 116, 245, 97, 149, 154, 106, 61, 240, 51, 213, 110, 29, 112, 105, 67, 122, 89, 136, 222,
    ];

    public static string EncryptTextStr(string text)
    {
        if (!AOA.DataProtect)
            return text;
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        string digest = MakeMD5(bytes);
        Mix(bytes, WriteOffset);
        return $"{digest}{WriteOffset:00}{Convert.ToBase64String(bytes)}";
    }

    /// <summary>None when the text is damaged. Plain JSON passes as it is.</summary>
    public static string? DecryptTextStr(string text)
    {
        if (text.StartsWith('{'))
            return text;
        if (text.Length < HeadLength)
            return Refuse($"DecryptFail:short,text.Length{text.Length}");
        if (!uint.TryParse(text[DigestLength..HeadLength], out uint offset))
            return Refuse("DecryptFail:dec fail");
        byte[] bytes = Convert.FromBase64String(text[HeadLength..]);
        Mix(bytes, (int)offset);
        string expected = text[..DigestLength], found = MakeMD5(bytes);
        return found == expected ? Encoding.UTF8.GetString(bytes) : Refuse($"DecryptTextFail:md5 fail:recv={expected} make={found}");
    }

    public static string MakeMD5(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    static void Mix(byte[] bytes, int offset)
    {
        int position = 0;
        for (int i = 0; i < bytes.Length; i++)
        {
            position = (position + i + offset) % EncryptTable.Length;
            bytes[i] ^= EncryptTable[position];
        }
    }

    // Only a warning: the save's copy usually stands in.
    static string? Refuse(string reason)
    {
        Journal.Write(reason, Severity.Warning);
        return null;
    }
}
