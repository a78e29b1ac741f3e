// The shape and the look of the line. It tells the tension: it sags when there is little, and hums and reddens before it snaps.
public sealed partial class LineCtrl
{
    const float Width = 2.5f, GuideWidth = 1.2f;
    /// <summary>A line is white with a hint of its item's colour.</summary>
    const float Tint = 0.12f;
    /// <summary>Below this tension it sags, at most by so much.</summary>
    const float SagsBelow = 0.55f, DeepestSag = 0.6f;
    const float StrainsFrom = 0.78f, Hum = 0.018f, HumRate = 70;

    static readonly Colour Strained = Colour.Hex(0xFF4A32);

    public Colour colour { get; private set; } = Colour.White;

    static bool IsFighting => InGameStateCtrl.GETCurrent is STATE_INGAME.Braking or STATE_INGAME.Fighting or STATE_INGAME.LineBreakingNoti;
    static float Strain => IsFighting ? Maths.Share(StrainsFrom, 1, EquipInfo.m_fCurTensRate) : 0;

    /// <param name="custom">False: back to the colour of the item.</param>
    public void ChangeLineColor(bool custom, Colour given)
    {
        if (custom)
            colour = given;
        else
            TakeItemColour();
    }

    protected override void OnAfterRender()
    {
        if (!HasEnds)
            return;
        var shown = Colour.Lerp(colour, Strained, Strain);
        if (m_bRenderLine)
            DrawAboveWater(shown);
        if (!m_bRenderGuideLine)
            return;
        Span<Vector3> guides = stackalloc Vector3[m_tmRodDependPoint.Length];
        for (int i = 0; i < guides.Length; i++)
            guides[i] = m_tmRodDependPoint[i].WorldPosition;
        Lines.Draw(guides, shown with { A = 0.7f }, GuideWidth, smooth: false);
    }

    void DrawAboveWater(Colour shown)
    {
        // Lure and fish may have moved since the line did.
        Shape();
        int under = FirstUnderWater();
        Span<Vector3> points = stackalloc Vector3[Math.Min(under + 1, PointCount)];
        _posLine.AsSpan(0, points.Length).CopyTo(points);
        points[^1] = GetEndLinePos();
        Lines.Draw(points, shown, Width + Strain);
    }

    void TakeItemColour()
    {
        int number = EquipInfo.GetCurProp(PropType.PT_Line) is PropData_Line line ? line.m_nLineColor : 1;
        if (number >= 1 && number <= SpecialData.colorLine.Length)
            colour = Colour.Lerp(Colour.White, SpecialData.colorLine[number - 1], Tint);
    }

    void Shape()
    {
        Vector3 start = Start, end = End;
        float sag = IsFighting ? DeepestBelly(start, end) * Maths.Share(SagsBelow, 0, EquipInfo.m_fCurTensRate) : 0;
        var belly = new Vector3(Strain * Hum * (float)Math.Sin(Clock.Time * HumRate), -sag, 0);
        for (int i = 0; i < PointCount; i++)
        {
            float along = i / (PointCount - 1f);
            _posLine[i] = Vector3.Lerp(Vector3.Lerp(start, end, along) + belly * (4 * along * (1 - along)), rope.Points[i], looseness);
        }
        _posLine[0] = start;
        if (m_eLineState != LINE_STATE.PostLineBreaking)
            _posLine[^1] = end;
    }

    /// <summary>The camera looks down at the line: a deeper belly would hang below its end and look like a hook.</summary>
    float DeepestBelly(Vector3 start, Vector3 end)
    {
        var eye = Node.WorldPosition;
        float sightOfEnd = float.Lerp(eye.Y, end.Y, (start.Z - eye.Z) / (end.Z - eye.Z));
        return Math.Clamp((start.Y - sightOfEnd) / 4, 0, DeepestSag);
    }

    /// <summary>The number of points when none is.</summary>
    int FirstUnderWater()
    {
        int i = 1;
        while (i < PointCount && _posLine[i].Y >= -Surface)
            i++;
        return i;
    }

    Vector3 Crossing(int under) =>
        Vector3.Lerp(_posLine[under - 1], _posLine[under], Maths.Share(_posLine[under - 1].Y, _posLine[under].Y, 0)) with { Y = Surface };
}
