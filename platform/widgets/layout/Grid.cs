namespace Platform;

/// <summary>Cells of one size, to the right and then down. The first stands at the node's own position.</summary>
public sealed class Grid : Arrangement
{
    /// <summary>From one cell's centre to the next.</summary>
    public Vector2 CellSize = new(100);
    /// <summary>Each row is centred on the node, a short last one too.</summary>
    public bool Centred;

    private protected override void Place(List<Node> children, int columns)
    {
        for (int i = 0; i < children.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            float first = Centred ? (Math.Min(columns, children.Count - row * columns) - 1) / 2f : 0;
            children[i].Position = new((column - first) * CellSize.X, -row * CellSize.Y, children[i].Position.Z);
        }
    }
}
