namespace Platform;

/// <summary>Cells as large as their widgets, to the right and then down. Those of a row are centred on its middle line.</summary>
public sealed class Table : Arrangement
{
    public Vector2 Gap;
    /// <summary>The point of the whole table that stands at its node's position. Rows keep to the same side.</summary>
    public Pivot Pivot = Pivot.Top;

    readonly List<(Node Node, Area Box)> measured = [];

    private protected override void Place(List<Node> children, int columns)
    {
        measured.Clear();
        foreach (var child in children)
            if (Extent.InParent(child) is { IsNothing: false } box)
                measured.Add((child, box));
        float height = -Gap.Y;
        for (int first = 0; first < measured.Count; first += columns)
            height += RowSize(first, columns).Y + Gap.Y;

        var share = Pivot.Share;
        float top = height * (1 - share.Y);
        for (int first = 0; first < measured.Count; first += columns)
        {
            var row = RowSize(first, columns);
            PlaceRow(first, columns, new(-row.X * share.X, top - row.Y / 2));
            top -= row.Y + Gap.Y;
        }
    }

    Vector2 RowSize(int first, int columns)
    {
        var size = new Vector2(-Gap.X, 0);
        for (int i = first; i < Math.Min(first + columns, measured.Count); i++)
            size = new(size.X + measured[i].Box.Size.X + Gap.X, MathF.Max(size.Y, measured[i].Box.Size.Y));
        return size;
    }

    void PlaceRow(int first, int columns, Vector2 left)
    {
        const float noticeable = 0.01f;
        for (int i = first; i < Math.Min(first + columns, measured.Count); i++)
        {
            var (node, box) = measured[i];
            var way = left - new Vector2(box.Low.X, box.Centre.Y);
            if (way.Length() > noticeable)
                node.Position += new Vector3(way, 0);
            left.X += box.Size.X + Gap.X;
        }
    }
}
