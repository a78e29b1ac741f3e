using System.Buffers.Binary;
using Raylib_cs;

namespace Platform;

/// <summary>An Ogg Vorbis file. Short clips are decoded once; long and looping ones are streamed.</summary>
public sealed class SoundClip(string file, float seconds) : Asset
{
    const float LongestDecoded = 2;

    Sound? decoded;

    public float Seconds => seconds;
    internal string Source => file;
    internal bool Streamed => seconds > LongestDecoded;
    internal Sound Decoded => decoded ??= Raylib.LoadSound(file);

    /// <summary>The first page of the file names the sample rate, the last one the number of samples.</summary>
    public static SoundClip Read(string file)
    {
        const int rateAt = 40, samplesAt = 6, longestPage = 65307;
        using var stream = File.OpenRead(file);
        byte[] head = new byte[rateAt + 4], tail = new byte[Math.Min(stream.Length, longestPage)];
        stream.ReadExactly(head);
        stream.Seek(-tail.Length, SeekOrigin.End);
        stream.ReadExactly(tail);
        int page = tail.AsSpan().LastIndexOf("OggS\0"u8);
        if (page < 0)
            throw new InvalidDataException("it is no Ogg file");
        long samples = BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(page + samplesAt));
        return new(file, samples / (float)BinaryPrimitives.ReadInt32LittleEndian(head.AsSpan(rateAt)));
    }
}
