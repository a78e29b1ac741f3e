/// <summary>Plays its node's clip each time it is switched on.</summary>
public class AutoPlayAnimation : Component
{
    protected override void OnEnabled() => Node.Get<ClipPlayer>().Play();
}
