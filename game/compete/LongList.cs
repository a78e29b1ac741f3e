/// <summary>A scrolling list of any length. Only the rows in sight exist: one that leaves at the top comes back at the bottom.</summary>
public sealed class LongList : Component
{
    /// <summary>By this much the bar shrinks before a pull counts.</summary>
    const float Pull = 0.02f, AtEnd = 0.001f;

    public ScrollView scroll;
    /// <summary>Unseen, and as long as all rows together.</summary>
    public Widget extent;
    public Node template;
    public float rowHeight = 100;
    /// <summary>It is pulled, or wheeled, past its bottom (true) or its top (false).</summary>
    public Action<bool>? Pulled;

    readonly List<(Node Node, int Index)> rows = [];
    Action<Node, int> fill = null!;
    float restedAt;

    public int Count { get; private set; }

    /// <summary>0 at the top, 1 at the bottom.</summary>
    public float Value
    {
        get => scroll.Value;
        set
        {
            scroll.Value = restedAt = Math.Clamp(value, 0, 1);
            Arrange();
        }
    }

    float Window => scroll.Panel.ClipSize.Y;
    float Length => Count * rowHeight;
    int First => Math.Clamp((int)(-scroll.Panel.ClipOffset.Y / rowHeight) - 1, 0, Math.Max(Count - rows.Count, 0));

    /// <summary>Fills every row anew, and stays where it is scrolled to.</summary>
    public void Show<TRow>(int count, Action<TRow, int> fillRow) where TRow : Component
    {
        (Count, fill) = (count, (row, index) => fillRow(row.Get<TRow>(), index));
        // Whoever shows rows has found the depth at which he lies.
        scroll.Panel.Depth = Node.Parent!.GetAbove<Panel>().Depth + 1;
        extent.Size = new(1, Math.Max(Length, 1));
        extent.Node.Position = new(0, (Window - Length) / 2 - scroll.Padding, 0);
        while (rows.Count < Math.Min(count, Window / rowHeight + 3))
            rows.Add((template.Copy(Node), -1));
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i] = (rows[i].Node, -1);
            rows[i].Node.Active = false;
        }
        Arrange();
        scroll.ReturnInside();
    }

    /// <summary>The value at which this row stands in the middle.</summary>
    public float ValueOf(int index) => Math.Clamp(((index + 0.5f) * rowHeight - Window / 2) / Math.Max(Length - Window, 1), 0, 1);

    /// <summary>Scrolls to the row.</summary>
    public TRow Reveal<TRow>(int index) where TRow : Component
    {
        Value = ValueOf(index);
        return rows[index % rows.Count].Node.Get<TRow>();
    }

    protected override void OnCreated() => scroll.Stopped += OnStopped;

    protected override void OnLate()
    {
        Arrange();
        if (Pulled != null && scroll.Dragging && scroll.BarSize < Window / Math.Max(Length + 2 * scroll.Padding, Window) - Pull)
            Pulled(Value > 0.5f);
    }

    /// <summary>A wheel cannot pull: one more turn at the end stands for it.</summary>
    void OnStopped()
    {
        float value = Value;
        if (value is < AtEnd or > 1 - AtEnd && MathF.Abs(value - restedAt) < AtEnd)
            Pulled?.Invoke(value > 0.5f);
        restedAt = value;
    }

    void Arrange()
    {
        for (int index = First, end = Math.Min(index + rows.Count, Count); index < end; index++)
        {
            var (row, shown) = rows[index % rows.Count];
            if (shown == index)
                continue;
            rows[index % rows.Count] = (row, index);
            row.Position = new(0, Window / 2 - scroll.Padding - (index + 0.5f) * rowHeight, 0);
            row.Active = true;
            fill(row, index);
        }
    }
}
