// How the loading comes by a theme. There is one; it serves Christmas and the New Year.

public interface ThemeCreator_Factory
{
    /// <summary>The theme of this scene, which is made when there is none.</summary>
    ThemeProduct_Factory Factory();
}

public interface ThemeProduct_Factory;

public sealed class ChristmasCreator : ThemeCreator_Factory
{
    public ThemeProduct_Factory Factory() => InGameCoreCtrl.Instance.m_SceneObject.Node.GetOrAdd<ChristmasThemeCtrl>();
}

public sealed class ThemeManagerModel
{
    public ThemeCreator_Factory? themeCreator;
}

public abstract class ThemeManagerTools : Component
{
    protected static void main(ThemeCreator_Factory? maker) => MakeChoice(maker)?.Factory();

    static ThemeCreator_Factory? MakeChoice(ThemeCreator_Factory? maker)
    {
        if (maker is not ChristmasCreator)
            Journal.Write("错误的主题类型", Severity.Error);
        return maker as ChristmasCreator;
    }
}

public sealed class ThemeManagerCtrl : ThemeManagerTools
{
    public readonly ThemeManagerModel m_themeManagerModel = new();

    /// <summary>A second call in the same scene builds nothing.</summary>
    public void Initialize() => main(m_themeManagerModel.themeCreator);
}
