using System.Diagnostics;
using Raylib_cs;

namespace Platform;

/// <summary>The sound card and the voices that sound on it. Without one it does nothing.</summary>
[OutsideSnapshots]
public static class Speaker
{
    const int MostVoices = 40;
    /// <summary>A stream holds twice this, some 90 ms each.</summary>
    const int StreamFrames = 4096;
    /// <summary>So short that nobody hears the steps of a fade.</summary>
    static readonly TimeSpan betweenFeeds = TimeSpan.FromMilliseconds(10);
    static readonly TimeSpan patienceWithCard = TimeSpan.FromSeconds(1);

    /// <summary>Only the main thread changes it, under its lock; the feeder reads it.</summary>
    static readonly List<Voice> voices = [];
    static volatile bool open;

    readonly record struct Voice(SoundSource Source, SoundClip Clip, bool Streamed, Sound Sound, Music Stream)
    {
        public double Began { get; } = Now;
        /// <summary>When it was told to stop.</summary>
        public double Leaves { get; init; } = double.PositiveInfinity;

        public bool HasLeft => Leaves + Source.Fade < Now;
        /// <summary>Of the source's volume, while it swells or dies away.</summary>
        public float Share => Source.Fade == 0 ? 1
            : Maths.Clamp01((float)Math.Min(Now - Began, Leaves + Source.Fade - Now) / Source.Fade);
    }

    /// <summary>In seconds. Unlike the game's time it goes on while the main loop stands still.</summary>
    static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>How many sound on the card now.</summary>
    public static int Voices => voices.Count;
    internal static bool IsOpen => open;

    /// <summary>A loop that begins before the card is open stays silent, so it is waited for, but not for a sound server that hangs.</summary>
    internal static void Open() => Task.Run(() =>
    {
        Raylib.InitAudioDevice();
        Raylib.SetAudioStreamBufferSizeDefault(StreamFrames);
        open = Raylib.IsAudioDeviceReady();
        if (open)
            new Thread(KeepPlaying) { IsBackground = true, Name = "Sound" }.Start();
    }).Wait(patienceWithCard);

    /// <summary>A sound server that has gone never answers, and nobody waits for it.</summary>
    internal static void Close()
    {
        if (!open)
            return;
        open = false;
        Task.Run(() =>
        {
            while (voices.Count > 0)
                End(0);
            Raylib.CloseAudioDevice();
        }).Wait(patienceWithCard);
    }

    internal static void Play(SoundSource source, SoundClip clip, bool loop)
    {
        if (!open || !MakeRoom(source.Priority))
            return;
        Voice voice;
        try
        {
            voice = loop || clip.Streamed
                ? new(source, clip, true, default, clip.OpenStream() with { Looping = loop })
                : new(source, clip, false, Raylib.LoadSoundAlias(clip.Decoded), default);
        }
        // Something else may hold the file just now. A fight goes on without its tune.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"The sound {clip.Name} cannot be read: {error.Message}", Severity.Warning);
            return;
        }
        Follow(voice);
        if (voice.Streamed)
            Begin(voice.Stream, loop ? source.Entrance : 0);
        else
            Raylib.PlaySound(voice.Sound);
        lock (voices)
            voices.Add(voice);
    }

    internal static void Stop(SoundSource source)
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(voices[i].Source, source) || voices[i].Leaves < double.PositiveInfinity)
                continue;
            if (source.Fade == 0)
                End(i);
            else
                lock (voices)
                    voices[i] = voices[i] with { Leaves = Now };
        }
    }

    /// <summary>Once a picture: what has ended goes.</summary>
    internal static void Tidy(bool silent)
    {
        if (!open)
            return;
        Raylib.SetMasterVolume(silent ? 0 : 1);
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            bool plays = voices[i].Streamed ? Raylib.IsMusicStreamPlaying(voices[i].Stream) : Raylib.IsSoundPlaying(voices[i].Sound);
            if (!plays || voices[i].HasLeft)
                End(i);
        }
    }

    /// <summary>Tunes go on, and swell and die away, while the main loop stands still.</summary>
    static void KeepPlaying()
    {
        for (; open; Thread.Sleep(betweenFeeds))
            lock (voices)
                foreach (var voice in voices)
                {
                    Follow(voice);
                    if (voice.Streamed)
                        Raylib.UpdateMusicStream(voice.Stream);
                }
    }

    static void Begin(Music stream, float entrance)
    {
        Raylib.PlayMusicStream(stream);
        if (entrance > 0)
            Raylib.SeekMusicStream(stream, entrance);
        lock (voices)
            Raylib.UpdateMusicStream(stream);
    }

    static void Follow(Voice voice)
    {
        var stream = voice.Streamed ? voice.Stream.Stream : voice.Sound.Stream;
        Raylib.SetAudioStreamVolume(stream, Maths.Clamp01(voice.Source.Volume * voice.Share));
        Raylib.SetAudioStreamPitch(stream, voice.Source.Pitch);
    }

    static bool MakeRoom(int priority)
    {
        if (voices.Count < MostVoices)
            return true;
        var least = voices.MaxBy(voice => voice.Source.Priority);
        if (least.Source.Priority < priority)
            return false;
        End(voices.FindIndex(voice => voice.Source.Priority == least.Source.Priority));
        return true;
    }

    static void End(int index)
    {
        var voice = voices[index];
        lock (voices)
            voices.RemoveAt(index);
        if (voice.Streamed)
            Raylib.UnloadMusicStream(voice.Stream);
        else
            Raylib.UnloadSoundAlias(voice.Sound);
    }
}
