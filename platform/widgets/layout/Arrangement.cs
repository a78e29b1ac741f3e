namespace Platform;

/// <summary>Places its node's children: once by itself when it first runs, then on request. Inactive ones and those about to be destroyed take no part.</summary>
public abstract class Arrangement : Component
{
    /// <summary>How many stand side by side before the next row begins.</summary>
    public int Columns = 1;
    /// <summary>All in one row, whatever Columns says.</summary>
    public bool Sideways;
    /// <summary>By name, in plain character order. Without it and without a comparison they keep the order of the tree.</summary>
    public bool SortByName;
    public Comparison<Node>? Comparison;
    /// <summary>Arranges in every step: for a few widgets round a text that changes.</summary>
    public bool KeepArranged;

    readonly List<Node> cells = [];
    bool due = true;

    public void Arrange()
    {
        due = false;
        cells.Clear();
        for (int i = 0; i < Node.Count; i++)
            if (Node[i].Active && !Node[i].Doomed)
                Insert(Node[i]);
        Place(cells, Math.Max(Sideways ? cells.Count : Columns, 1));
    }

    private protected abstract void Place(List<Node> children, int columns);

    protected internal override void OnLate()
    {
        if (due || KeepArranged)
            Arrange();
    }

    /// <summary>Equals keep their order.</summary>
    void Insert(Node cell)
    {
        int at = cells.Count;
        while (at > 0 && Compare(cells[at - 1], cell) > 0)
            at--;
        cells.Insert(at, cell);
    }

    int Compare(Node a, Node b) => Comparison?.Invoke(a, b) ?? (SortByName ? string.CompareOrdinal(a.Name, b.Name) : 0);
}
