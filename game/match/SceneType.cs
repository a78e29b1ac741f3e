/// <summary>Tells everybody which scene is up: "Main", "InGame" or "Aqua", and "wait" between two.</summary>
public sealed class SceneType : Component
{
    public static string SceneName = "";

    public string m_sceneName = "";

    protected override void OnCreated() => SceneName = m_sceneName;
    protected override void OnDestroyed() => SceneName = "wait";
}
