// SOON
public class InGameStateCtrl
{
    public static STATE_INGAME GETCurrent { get; private set; } = STATE_INGAME.Nil;
    public static STATE_INGAME SETCurrent { set => GETCurrent = value; }
}
