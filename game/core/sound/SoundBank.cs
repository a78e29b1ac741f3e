/// <summary>The clips of one sound bundle, by number. One that is missing, or has not arrived, is null and plays as silence.</summary>
public sealed class SoundBank(string[] names)
{
    SoundClip?[] clips = [];

    public SoundClip? this[int number] => number >= 0 && number < clips.Length ? clips[number] : null;

    /// <summary>Answers once, in a later frame, whether or not the bundle is there.</summary>
    public void Load(string bundleName, ActionDefault onLoaded) => Bundle.Load(PathTools.CombinePath("Sound", bundleName), bundle =>
    {
        clips = Array.ConvertAll(names, name => bundle?.Get<SoundClip>(name));
        onLoaded();
    });
}
