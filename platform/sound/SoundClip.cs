using System.Buffers.Binary;
using Raylib_cs;

namespace Platform;

/// <summary>An Ogg Vorbis file. Short clips are decoded once; long and looping ones are streamed.</summary>
public sealed class SoundClip(string file, float seconds) : Asset
{
    const float LongestDecoded = 2;
    const string Format = ".ogg";

    byte[]? packed;
    Sound? decoded;

    public float Seconds => seconds;
    internal bool Streamed => seconds > LongestDecoded;
    internal Sound Decoded => decoded ??= Decode();

    protected internal override void Prepare()
    {
        if (Speaker.IsOpen && !Streamed)
            decoded ??= Decode();
    }

    /// <summary>A stream goes on reading from the file's bytes: they never move, and last as long as their clip.</summary>
    internal Music OpenStream() => Raylib.LoadMusicStreamFromMemory(Format, packed ??= ReadInPlace());

    // The sound library opens no path that the system's code page lacks, so the file is read here.
    Sound Decode()
    {
        var wave = Raylib.LoadWaveFromMemory(Format, File.ReadAllBytes(file));
        var sound = Raylib.LoadSoundFromWave(wave);
        Raylib.UnloadWave(wave);
        return sound;
    }

    byte[] ReadInPlace()
    {
        using var stream = File.OpenRead(file);
        byte[] bytes = GC.AllocateUninitializedArray<byte>((int)stream.Length, pinned: true);
        stream.ReadExactly(bytes);
        return bytes;
    }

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
