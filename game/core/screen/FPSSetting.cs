/// <summary>How many pictures a second are drawn. The game makes its sixty steps however few they are.</summary>
public sealed class FPSSetting : Component
{
    public int targetFrameRate = 60;

    protected override void OnCreated() => Window.PicturesPerSecond = targetFrameRate;
}
