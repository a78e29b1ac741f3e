/// <summary>How loud music and effects are while they are switched on, in percent.</summary>
public static class OptionInfo
{
    public static int nVolumeBGM => 100;
    public static int nVolumeSFX => 100;
}
