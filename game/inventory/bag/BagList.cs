/// <summary>The list of one tab: rows from a pool that only grows, and the room that an open row makes below itself.</summary>
public class BagList : Component
{
    const float RowStep = 100;
    const float _fContentHight = 400, _fTweenDuration = 0.35f;
    const float TopAlignSeconds = 0.2f;
    const float ContentBelowRow = 58;
    /// <summary>The next row begins so close below the content that its edge would peep out.</summary>
    const float Spare = 8;
    static readonly Vector3 Folded = new(1, 0, 1);

    public ScrollView m_scrollView;
    public ViewItem_Store m_itemBase;
    /// <summary>The parent of the rows. It moves to keep an open row in sight.</summary>
    public Node m_grid;

    readonly List<ViewItem_Store> pool = [];
    int used;
    /// <summary>How far the rows were lifted to show the foot of the detail area.</summary>
    float _fBottomPosMark;

    public IEnumerable<ViewItem_Store> Cells => pool.Take(used);

    Area Window => m_scrollView.Panel.ClipArea;

    /// <summary>Shows the entries from the start, every row in its place.</summary>
    public void RefreshItemList(List<StoreBaseItem> entries, ActionGeneric<ViewItem_Store> clicked, ActionGeneric<ViewItem_Store> drawn)
    {
        while (pool.Count < entries.Count)
            pool.Add(m_itemBase.Node.Copy(m_grid).Get<ViewItem_Store>());
        used = entries.Count;
        for (int i = 0; i < pool.Count; i++)
        {
            var cell = pool[i];
            Tween.KillAll(cell.Node);
            cell.Node.Active = i < used;
            if (i >= used)
                continue;
            cell.Node.Position = new(0, -RowStep * i, 0);
            (cell.m_data, cell.ActJudge, cell.ActMark, cell.IsOpen) = (entries[i], clicked, drawn, false);
            cell.UpdateOnce();
        }
        Tween.KillAll(m_grid);
        Tween.KillAll(m_scrollView);
        m_grid.Position = Vector3.Zero;
        m_scrollView.ResetPosition();
    }

    /// <summary>Brings a row to the top, or as near as the list's end allows.</summary>
    public void ScrollTo(int row, float seconds = 0)
    {
        float way = Window.Size.Y * (1 / m_scrollView.BarSize - 1);
        if (way <= 0)
            return;
        float share = Math.Clamp(row * RowStep / way, 0, 1);
        if (seconds == 0)
            m_scrollView.Value = share;
        else
            Tween.Float(m_scrollView, () => m_scrollView.Value, value => m_scrollView.Value = value, share, seconds);
    }

    /// <summary>Lowers the rows when this one begins above the window.</summary>
    public Wait _AlignItemTop(ViewItem_Store cell)
    {
        // From here on only the rows move.
        Tween.KillAll(m_scrollView);
        return Lift(MathF.Min(Window.High.Y - (HeightOf(cell) + RowStep / 2), 0), TopAlignSeconds);
    }

    /// <summary>The rows below give way while the content unfolds.</summary>
    public Wait _Expand(ViewItem_Store cell, Node content)
    {
        content.Parent = m_grid;
        content.Position = cell.Node.Position - new Vector3(0, ContentBelowRow, 0);
        content.Scale = Folded;
        _MoveItems_ExpandOrShrink(cell, isExpand: true);
        return content.ScaleTo(Vector3.One, _fTweenDuration);
    }

    public Wait _MoveContentBack(ViewItem_Store cell, Node content)
    {
        _MoveItems_ExpandOrShrink(cell, isExpand: false);
        return content.ScaleTo(Folded, _fTweenDuration);
    }

    /// <summary>Lifts the rows until the foot of the open one is in sight.</summary>
    public Wait _AlignItemBottomExpand(ViewItem_Store cell)
    {
        _fBottomPosMark = MathF.Max(Window.Low.Y - (HeightOf(cell) - ContentBelowRow - _fContentHight + Spare), 0);
        return Lift(_fBottomPosMark, _fTweenDuration);
    }

    public Wait _AlignItemBottomShrink() => Lift(-_fBottomPosMark, _fTweenDuration);

    Wait Lift(float by, float seconds) => by == 0 ? NextFrame : MoveBy(m_grid, by, seconds);

    float HeightOf(ViewItem_Store cell) => m_grid.Position.Y + cell.Node.Position.Y;

    void _MoveItems_ExpandOrShrink(ViewItem_Store cell, bool isExpand)
    {
        for (int i = pool.IndexOf(cell) + 1; i < used; i++)
            MoveBy(pool[i].Node, isExpand ? -_fContentHight : _fContentHight, _fTweenDuration);
    }

    static Tween MoveBy(Node node, float by, float seconds) => node.MoveYTo(node.Position.Y + by, seconds);
}
