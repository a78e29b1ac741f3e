// SOON
public class UI_InGame_SomeEffectCtrl : Component
{
    public void Action_E_TwinkleWhiteScreen() { }
}
