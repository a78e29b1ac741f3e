/// <summary>A chest on the bar of the daily quests.</summary>
public class DailyChest : Component
{
    const float ClaimedAlpha = 0.45f;

    public OnclickEnhance m_btn;
    public Sprite icon, star;
    public Node glow, claimed, doubled;

    public void Show(int tier)
    {
        // Must be set first, because the doubled mark and the icon's alpha read it back. A claimed
        // chest loses the mark and pales, even while the factor is above 1.
        claimed.Active = DailyTiers.IsClaimed(tier);
        glow.Active = DailyTiers.Waits(tier);
        doubled.Active = DailyTiers.Factor > 1 && !claimed.Active;
        icon.Alpha = claimed.Active ? ClaimedAlpha : 1;
        star.SpriteName = DailyTiers.IsReached(tier) ? "parts/star-on" : "parts/star-off";
    }
}
