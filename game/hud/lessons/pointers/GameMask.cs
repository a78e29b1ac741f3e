/// <summary>The spotlight: darkness closes in from the edges of the screen on one rectangle, and is gone when it arrives.</summary>
public sealed class GameMask : Component
{
    const float VeMu_HoldTime = 0.8f, FirstStep = 0.02f;
    /// <summary>Each step is shorter than the last by one part in so many; over the last tenth of the way it brakes.</summary>
    const float Cruising = 300, Braking = 5, BrakesFrom = 0.9f;
    const float ReelSide = 270;

    public Node m_dark;
    public Widget m_down, m_left, m_right, m_up;

    float VeMu_SustainUpTime, VeMu_TimeController = FirstStep;
    Vector2 VeMu_MainSprite_LeftDown, VeMu_MainSprite_RightUp;

    public bool VeMu_Draw_Begin { get; private set; }

    public static GameMask Make(Node parent) => Resources.Make("VeMu_Tutorial/GameMask", parent).Get<GameMask>();

    /// <summary>The size is in UI units.</summary>
    public void InitMainSprite(Vector2 size, Vector3 worldPosition)
    {
        var centre = UiRoot.ToUi(worldPosition);
        (VeMu_MainSprite_LeftDown, VeMu_MainSprite_RightUp) = (centre - size / 2, centre + size / 2);
    }

    public void AimAtReel() => InitMainSprite(new(ReelSide), UI_InGame.Instance.m_tmReelCtrl.WorldPosition);

    /// <summary>While it runs, another tap changes nothing.</summary>
    public void ClickGameMaskSprite() => VeMu_Draw_Begin = true;

    public void Rest() => (VeMu_Draw_Begin, m_dark.Active, VeMu_SustainUpTime, VeMu_TimeController) = (false, false, 0, FirstStep);

    protected override void OnLate()
    {
        if (!VeMu_Draw_Begin)
            return;
        VeMu_TimeController -= VeMu_TimeController / (VeMu_SustainUpTime <= BrakesFrom * VeMu_HoldTime ? Cruising : Braking);
        VeMu_SustainUpTime += VeMu_TimeController;
        if (VeMu_SustainUpTime < VeMu_HoldTime)
            Draw(VeMu_SustainUpTime / VeMu_HoldTime);
        else
            Rest();
    }

    void Draw(float share)
    {
        var corner = UiRoot.Size / 2;
        var low = Vector2.Lerp(-corner, VeMu_MainSprite_LeftDown, share);
        var high = Vector2.Lerp(corner, VeMu_MainSprite_RightUp, share);
        m_dark.Active = true;
        m_dark.WorldPosition = UiRoot.Centre;
        Span(m_down, -corner, new(corner.X, low.Y));
        Span(m_up, new(-corner.X, high.Y), corner);
        Span(m_left, new(-corner.X, low.Y), new(low.X, high.Y));
        Span(m_right, new(high.X, low.Y), new(corner.X, high.Y));
    }

    static void Span(Widget side, Vector2 from, Vector2 to) => (side.Node.Position, side.Size) = (new((from + to) / 2, 0), to - from);
}
