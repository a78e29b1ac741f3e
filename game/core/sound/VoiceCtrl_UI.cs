// SOON
public class VoiceCtrl_UI : Component
{
    public static VoiceCtrl_UI Instance { get; } = new();

    public void PlayUISound(UI_SOUND sound) { }
}
