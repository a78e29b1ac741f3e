// SOON
public class ViewMask : Component
{
    public static void LockSecond(float seconds) { }
}
