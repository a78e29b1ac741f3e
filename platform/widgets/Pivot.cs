namespace Platform;

/// <summary>The point of a widget's box that stands at its node's position. Three rows of three.</summary>
public enum Pivot { TopLeft, Top, TopRight, Left, Centre, Right, BottomLeft, Bottom, BottomRight }

static class Pivots
{
    extension(Pivot pivot)
    {
        /// <summary>From (0, 0) at the lower left to (1, 1).</summary>
        public Vector2 Share => new((int)pivot % 3 / 2f, 1 - (int)pivot / 3 / 2f);
    }
}
