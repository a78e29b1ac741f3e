/// <summary>Covers all but the reel during a lesson.</summary>
public sealed class VeMu_GameMaskSprite : Component
{
    const float LampsWider = 1.55f, WidenSeconds = 0.2f;

    /// <summary>Unseen: in a fight the player needs the whole picture, so it only catches his touches.</summary>
    public enum Look { Away, Unseen, AroundReel, AroundLamps }

    public Node m_dim, m_cover;
    public HitBox[] m_sides = [];
    public GameMask m_spotlight;

    public void Wear(Look look)
    {
        m_cover.Active = look != Look.Away;
        m_dim.Active = look >= Look.AroundReel;
        if (look == Look.AroundLamps)
            m_dim.ScaleTo(LampsWider, WidenSeconds);
    }

    protected override void OnCreated()
    {
        m_cover.Position = new(UiRoot.ToUi(UI_InGame.Instance.m_tmReelCtrl.WorldPosition), 0);
        foreach (var side in m_sides)
            side.Clicked += VeMu_ClickGameMaskSprite;
    }

    void VeMu_ClickGameMaskSprite()
    {
        m_spotlight.AimAtReel();
        m_spotlight.ClickGameMaskSprite();
    }
}
