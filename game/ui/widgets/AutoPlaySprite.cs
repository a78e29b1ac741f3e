/// <summary>Blinks between the pictures NAME_1 and NAME_2 of the sprite that it finds.</summary>
public class AutoPlaySprite : Component
{
    /// <summary>Changes a second.</summary>
    public int frameCount = 2;
    public Sprite m_spPlay;

    string[] m_sPlayNameArr = [];

    protected override void OnFirstFrame()
    {
        string name = m_spPlay.SpriteName.Split('_')[0];
        m_sPlayNameArr = [name + "_1", name + "_2"];
    }

    protected override void OnFrame() => m_spPlay.SpriteName = m_sPlayNameArr[(int)(Clock.Time * frameCount) % 2];
}
