/// <summary>The spotlight: darkness closes in from the edges of the screen on one thing, and is gone when it arrives.</summary>
public sealed class GameMask : Component
{
    const float VeMu_HoldTime = 0.8f, FirstStep = 0.02f;
    /// <summary>Each step is shorter than the last by one part in so many; over the last tenth of the way it brakes.</summary>
    const float Cruising = 300, Braking = 5, BrakesFrom = 0.9f;
    const float ReelSide = 270;
    /// <summary>The round light of the view is so wide, and covers a rectangle when it is so much wider.</summary>
    const float LightWidth = 200, RoundTheCorners = 1.42f;

    /// <summary>The dark, with the light in its middle.</summary>
    public Node m_dark;

    float VeMu_SustainUpTime, VeMu_TimeController = FirstStep;
    Vector2 place, size;

    public bool VeMu_Draw_Begin { get; private set; }

    public static GameMask Make(Node parent) => Resources.Make("VeMu_Tutorial/GameMask", parent).Get<GameMask>();

    /// <summary>The size is in UI units.</summary>
    public void InitMainSprite(Vector2 size, Vector3 worldPosition) => (this.size, place) = (size, UiRoot.ToUi(worldPosition));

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
        m_dark.Active = true;
        m_dark.WorldPosition = UiRoot.FromUi(place * share);
        m_dark.Scale = new(Vector2.Lerp(UiRoot.Size, size, share) * RoundTheCorners / LightWidth, 1);
    }
}
