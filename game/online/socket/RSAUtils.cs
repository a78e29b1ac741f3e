using System.Security.Cryptography;
using System.Text;

/// <summary>The socket's two ciphers. They are weak by today's measure, but they are what the server speaks.</summary>
public static class RSAUtils
{
    public const int KeyLength = 24;

    /// <summary>One block under the server's public key; null when there is no such key, or the text is too long for it.</summary>
    public static byte[]? Encryption(byte[] raw)
    {
        try
        {
            using var rsa = RSA.Create();
            rsa.FromXmlString(EventManagerNet.Instance.GetRsaXMLString);
            return rsa.Encrypt(raw, RSAEncryptionPadding.Pkcs1);
        }
        catch (Exception error) when (error is CryptographicException or FormatException)
        {
            Journal.Write($"ex Encryption:{error.Message}", Severity.Warning);
            return null;
        }
    }

    public static byte[] DesEncryption(byte[] input, string key)
    {
        using var des = CreateDES(key);
        return des.EncryptEcb(input, PaddingMode.PKCS7);
    }

    /// <summary>Null for what was not enciphered with this key.</summary>
    public static byte[]? DesDecryption(byte[] b, string key)
    {
        try
        {
            using var des = CreateDES(key);
            return des.DecryptEcb(b, PaddingMode.PKCS7);
        }
        catch (CryptographicException error)
        {
            Journal.Write($"ex DesDecryption:{error.Message}", Severity.Warning);
            return null;
        }
    }

    /// <summary>Cut, or filled with zeros.</summary>
    public static byte[] desKey(string keyStr)
    {
        byte[] key = Encoding.UTF8.GetBytes(keyStr);
        Array.Resize(ref key, KeyLength);
        return key;
    }

    static TripleDES CreateDES(string key)
    {
        var des = TripleDES.Create();
        des.Key = desKey(key);
        return des;
    }
}
