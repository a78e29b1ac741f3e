/// <summary>The steps in which a theme dresses the scene.</summary>
public abstract class SceneThemeTools : Component
{
    protected static void BackGround(Node Parent, ThemeModel m_CTModel)
    {
        // Build skips a plane without a texture, so the pictures must be loaded before; Dress
        // waits for that of BG_1.
        m_CTModel.BG_1.Build(Parent);
        m_CTModel.BG_2.Build(Parent);
    }

    protected static void CloudsAndMove(Node Parent, ThemeModel m_CTModel) => m_CTModel.Clouds.Build(Parent);
    protected static void SnowAndMove(Node Parent, ThemeModel m_CTModel) => m_CTModel.Snow.Build(Parent);
    /// <summary>
    /// The maker alone decides which plane or node of the model is filled.
    /// </summary>
    protected static void Trinket(TrinketCreator_Factory Maker, Node Parent, ThemeModel m_CTModel) => TrinketFactoryTools.main(Maker, Parent, m_CTModel);
}
