namespace Platform;

/// <summary>Makes the widget on its node as wide as a label's text needs: a title plate, a badge, a glass behind a name.</summary>
public sealed class Hug : Component
{
    public Label Label = null!;
    /// <summary>Both ends together.</summary>
    public float Padding;
    public float Least, Most = float.MaxValue;

    Widget widget = null!;

    protected internal override void OnCreated() => widget = Node.Get<Widget>();

    protected internal override void OnLate() => widget.Width = Math.Clamp(MathF.Ceiling(Label.TextSize.X + Padding), Least, Most);
}
