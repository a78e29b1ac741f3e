/*
 * Plays the server's end of the socket, with one Talk for each line. A line first sends a binding
 * with its device and key, then logs in, and may then send other messages; Receive sorts the
 * frames by their first byte, and Answer deciphers the text and lets Reply choose the response.
 * The gifts and the list of keys belong to the GameSocket and are shared by its lines, while key,
 * device and login state belong to one Talk. Redeemed codes are kept in Partners' memory, where
 * LookUp finds them.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Partner;

/// <summary>The game server's socket: a line is bound under the server's key, logs in, and may then look gift codes up and redeem them.</summary>
public sealed class GameSocket : Party
{
    /// <summary>
    /// Too large for an int, so it has to be handled as a long.
    /// </summary>
    public const long UserId = 5_000_000_001;
    /// <summary>The states of an error about a gift code.</summary>
    public const int NotBegun = 2, Over = 3, Used = 4, Unknown = 5, Broken = 6;
    /// <summary>
    /// The first byte of a frame is its type, Data or Binding, the second tells whether the rest is
    /// enciphered.
    /// </summary>
    const byte Data = (byte)'1', Binding = (byte)'2', Enciphered = (byte)'1', Plain = (byte)'0';

    /// <param name="State">1, or the error that it is met with.</param>
    public sealed record Gift(int Id, int State, params (string Id, int Total)[] Items);

    public sealed class Redeemed
    {
        public List<string> Codes = [];
    }

    /// <summary>By their codes in capitals. A test may add its own.</summary>
    public Dictionary<string, Gift> Gifts { get; } = new()
    {
        ["LAKE2026"] = new(71, 1, ("Ie_gold_01", 5000), ("Ie_jewel_01", 20), ("Bait_0011_01", 3)),
        ["TOOEARLY"] = new(72, NotBegun),
        ["TOOLATE"] = new(73, Over),
        ["BROKEN"] = new(74, Broken),
    };

    /// <summary>The key of each line that was bound, in order.</summary>
    public List<string> Keys { get; } = [];

    /// <summary>A message that nobody has asked for, on the line that was bound last.</summary>
    public void Push(string message) => Partners.Unasked(() => Partners.Line!.Push(Frame(Data, Keys[^1], message)));

    protected internal override void Open() => Partners.OnSocket(line => new Talk(this, line).Receive);

    /// <summary>
    /// Two header bytes, then the enciphered text. Padding fills it up to a multiple of 8 bytes, so
    /// even an empty message has 8 behind the header.
    /// </summary>
    static byte[] Frame(byte type, string key, string message)
    {
        using var cipher = Cipher(key);
        return [type, Enciphered, .. cipher.EncryptEcb(Encoding.UTF8.GetBytes(message), PaddingMode.PKCS7)];
    }

    /// <summary>
    /// Needs a key of 24 ASCII characters, which Bind checks before it keeps one. The caller
    /// disposes the cipher.
    /// </summary>
    static TripleDES Cipher(string key)
    {
        var cipher = TripleDES.Create();
        cipher.Key = Encoding.ASCII.GetBytes(key);
        return cipher;
    }

    string LookUp(string typed, bool refuses)
    {
        string code = typed.ToUpperInvariant();
        var gift = Gifts.GetValueOrDefault(code);
        // The order matters: a refusal counts before anything else, and a code already redeemed is
        // Used whatever the gift's own state. A code not in Gifts is Unknown.
        int state = refuses ? Broken : Partners.Memory<Redeemed>().Codes.Contains(code) ? Used : gift?.State ?? Unknown;
        if (state != 1)
            return "ERROR&&" + JsonSerializer.Serialize(new { message = "no gift", state, transcode = "CEP0001" });
        // State 1 can only have come from the gift itself, so it is not null here.
        var itemList = gift!.Items.Select(item => new { id = item.Id, isDoubleFirst = false, total = item.Total });
        return "CEP0001&&" + JsonSerializer.Serialize(new { gift = code, giftid = gift.Id, itemList, state });
    }

    void Redeem(JsonElement request)
    {
        string code = request.GetProperty("exchangeCode").GetString()!;
        // The code is compared as sent, so it must be in capitals, as LookUp returns it, and the
        // id must be the one given with it.
        Require(Gifts.TryGetValue(code, out var gift) && gift.Id == request.GetProperty("giftId").GetInt32());
        Partners.Memory<Redeemed>().Codes.Add(code);
    }

    /// <summary>One connection.</summary>
    sealed class Talk(GameSocket server, Line line)
    {
        /// <summary>
        /// Both are null until Bind has run; a data frame that arrives before then is dropped.
        /// </summary>
        string? key, device;
        bool loggedIn;

        public void Receive(byte[] frame)
        {
            // Two header bytes and at least one of payload; an unenciphered frame is not accepted
            // from the other side.
            Require(frame is [Data or Binding, Enciphered, _, ..]);
            if (frame[0] == Binding)
                Bind(frame[2..]);
            // What waited from the last line comes before the binding, and nobody here can read it.
            else if (key != null)
                Answer(frame[2..]);
        }

        void Bind(byte[] payload)
        {
            // The payload is "device~key" under the public key that belongs to KeyPair. A "~" in
            // the device would give three parts and fail the check.
            string[] parts = Encoding.UTF8.GetString(Partners.KeyPair.Decrypt(payload, RSAEncryptionPadding.Pkcs1)).Split('~');
            Require(parts is [not "", { Length: 24 }] && parts[1].All(letter => char.IsAsciiDigit(letter) || char.IsAsciiLetterUpper(letter)));
            (device, key) = (parts[0], parts[1]);
            server.Keys.Add(key);
            // The "Ok" or "No" is already enciphered with the key just received, so reading it
            // takes the same key.
            line.Answer("bind", "", fault => Frame(Binding, key, fault == Fault.Refuse ? "No" : "Ok"), text => [Binding, Plain, .. Encoding.UTF8.GetBytes(text)]);
        }

        void Answer(byte[] payload)
        {
            using var cipher = Cipher(key!);
            string[] parts = Encoding.UTF8.GetString(cipher.DecryptEcb(payload, PaddingMode.PKCS7)).Split('&');
            // A message is code, empty middle and JSON, as in "PU0001&&{...}". An "&" inside the
            // JSON would make a fourth part and fail. Before the login only PU0001 is let through.
            Require(parts is [_, "", _] && (loggedIn || parts[0] == "PU0001"));
            line.Answer(parts[0], parts[2], fault => Reply(parts[0], parts[2], fault == Fault.Refuse) is { } reply ? Wrap(reply) : null, Wrap);

            byte[] Wrap(string message) => Frame(Data, key!, message);
        }

        /// <summary>
        /// Null means that the message gets no answer; Answer then wraps nothing.
        /// </summary>
        string? Reply(string code, string json, bool refuses)
        {
            switch (code)
            {
                case "PU0001":
                    // The login must name the device that the binding named.
                    Require(Shape.Of(json, "channel:0 imei:text").GetProperty("imei").GetString() == device);
                    // A refused login also ends an earlier one on this line, so the next message
                    // must be PU0001 again.
                    loggedIn = !refuses;
                    return $"UP0001&{Partners.FreshWord()}&" + JsonSerializer.Serialize(new { state = loggedIn ? 1 : 0, userId = UserId, userName = "angler" });
                case "PS0002":
                    Require(Shape.Of(json, "channelId:0").GetProperty("channelId").GetInt32() > 0);
                    return null;
                case "PEC0001":
                    return server.LookUp(Shape.Of(json, "exchangeCode:text").GetProperty("exchangeCode").GetString()!, refuses);
                case "PEC0002":
                    // Nothing is sent back; the effect shows when the code is looked up again and
                    // comes out as Used.
                    server.Redeem(Shape.Of(json, "exchangeCode:text giftId:0"));
                    return null;
                case "PU0013" or "PA0001":
                    // Called only for its check of the JSON; the result is not needed.
                    Shape.Of(json, "");
                    return null;
                default:
                    throw new InvalidDataException($"nobody knows the message \"{code}\"");
            }
        }
    }
}
