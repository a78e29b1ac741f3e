using Raylib_cs;

namespace Platform;

/// <summary>The sound card and the voices that sound on it. Without one it does nothing.</summary>
[OutsideSnapshots]
public static class Speaker
{
    const int MostVoices = 40;
    /// <summary>A stream must outlast the longest halt of the main loop, such as the upload of a backdrop.</summary>
    const int StreamFrames = 16384;

    static readonly List<Voice> voices = [];
    static bool open;

    readonly record struct Voice(SoundSource Source, bool Streamed, Sound Sound, Music Stream);

    /// <summary>How many sound on the card now.</summary>
    public static int Voices => voices.Count;

    internal static void Open()
    {
        Raylib.InitAudioDevice();
        Raylib.SetAudioStreamBufferSizeDefault(StreamFrames);
        open = Raylib.IsAudioDeviceReady();
    }

    internal static void Close()
    {
        while (voices.Count > 0)
            End(0);
        if (open)
            Raylib.CloseAudioDevice();
        open = false;
    }

    internal static void Play(SoundSource source, SoundClip clip, bool loop)
    {
        if (!open || !MakeRoom(source.Priority))
            return;
        var voice = loop || clip.Streamed
            ? new Voice(source, true, default, Raylib.LoadMusicStream(clip.Source) with { Looping = loop })
            : new Voice(source, false, Raylib.LoadSoundAlias(clip.Decoded), default);
        voices.Add(voice);
        if (voice.Streamed)
            Raylib.PlayMusicStream(voice.Stream);
        Follow(voice);
        if (!voice.Streamed)
            Raylib.PlaySound(voice.Sound);
    }

    internal static void Stop(SoundSource source)
    {
        for (int i = voices.Count - 1; i >= 0; i--)
            if (ReferenceEquals(voices[i].Source, source))
                End(i);
    }

    /// <summary>Once a picture: fills the streams and lets go of what has ended.</summary>
    internal static void Feed(bool silent)
    {
        if (!open)
            return;
        Raylib.SetMasterVolume(silent ? 0 : 1);
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            if (voices[i].Streamed ? Raylib.IsMusicStreamPlaying(voices[i].Stream) : Raylib.IsSoundPlaying(voices[i].Sound))
                Follow(voices[i]);
            else
                End(i);
        }
    }

    static void Follow(Voice voice)
    {
        var stream = voice.Streamed ? voice.Stream.Stream : voice.Sound.Stream;
        Raylib.SetAudioStreamVolume(stream, Maths.Clamp01(voice.Source.Volume));
        Raylib.SetAudioStreamPitch(stream, voice.Source.Pitch);
        if (voice.Streamed)
            Raylib.UpdateMusicStream(voice.Stream);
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
        if (voices[index].Streamed)
            Raylib.UnloadMusicStream(voices[index].Stream);
        else
            Raylib.UnloadSoundAlias(voices[index].Sound);
        voices.RemoveAt(index);
    }
}
