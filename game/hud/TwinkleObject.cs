// SOON
public class TwinkleObject : Component
{
    public void UpdateAfterLine() { }
}
