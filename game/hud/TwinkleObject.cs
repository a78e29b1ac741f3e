// SOON
public class TwinkleObject : Component
{
    public void UpdateAfterLine() { }
    public void Init() { }
    public void DisableTwinkleEffectAll() { }
}
