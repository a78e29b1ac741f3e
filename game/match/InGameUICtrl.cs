// SOON
public class InGameUICtrl
{
    public static SubCtrl_CastPower GetCtrl_CastPower { get; } = new();
}
