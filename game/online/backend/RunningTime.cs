/// <summary>A date as a text, which runs on from the moment it was stored, whatever is done to the device's clock.</summary>
public sealed class RunningTime
{
    double storedAt;

    /// <summary>As it was stored; empty before that.</summary>
    public string Text
    {
        get;
        set => (field, storedAt) = (value, Clock.RealTime);
    } = "";

    public string Now => Text == "" ? "" : VemuUtil.DateToStr(VemuUtil.StringToDate(Text).AddSeconds(Clock.RealTime - storedAt));
}
