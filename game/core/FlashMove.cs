/// <summary>Slides its object from right to left and starts over: a gleam that crosses a card.</summary>
public sealed class FlashMove : Component
{
    public float speed = 400;
    public Vector3 fromPos = new(420, 0, 0);
    public Vector3 toPos = new(-1450, 0, 0);

    Vector3 tmpPos;

    protected override void OnEnabled() => tmpPos = fromPos;

    protected override void OnFrame()
    {
        tmpPos.X -= Clock.Delta * speed;
        Node.Position = tmpPos;
        if (tmpPos.X < toPos.X)
            tmpPos = fromPos;
    }
}
