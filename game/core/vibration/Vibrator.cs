/// <summary>The motor of an Android phone. Anywhere else, iOS included, it ignores every request.</summary>
public sealed class Vibrator
{
    readonly bool _bInit = Phone.IsThere && BuildManager.OnPlatform() == PlayPlatform.Android;

    public void Vibrate(long milliseconds)
    {
        if (_bInit)
            Helper1.Vibrate1(milliseconds);
    }

    public void VibratePattern(long[] pattern, int repeat)
    {
        if (_bInit)
            Helper1.VibratePattern(pattern, repeat);
    }

    public void Cancel()
    {
        if (_bInit)
            Helper1.vibrateCancel();
    }
}
