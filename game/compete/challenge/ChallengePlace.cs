/// <summary>One place of the chapter screen: its last fish leaves the photograph, or is a dark shape behind a lock.</summary>
public class ChallengePlace : Component
{
    static readonly Colour LockedTint = new(0.55f, 0.55f, 0.55f), Unknown = Colour.Hex(0x14181C);

    /// <summary>What fades in; the button within it is what pulses.</summary>
    public Widget body;
    public OnclickOriginal button;
    public Sprite photo, boss, title;
    public Label sign;
    public Node select, padlock, done;

    public void Show(ChallengeStage stage, bool isCurrent)
    {
        // Locked means only the state NullFish. A place that the player's level has not opened
        // keeps its button and its colours, and just the sign tells the level it needs.
        bool locked = stage.IsLocked;
        button.isEnabled = !locked;
        photo.SpriteName = MapInfo.PictureOf(stage.Place);
        photo.Grey = locked;
        photo.Colour = locked ? LockedTint : Colour.White;
        boss.SpriteName = "specimen/" + stage.Place.m_strBossFishID;
        boss.Silhouette = locked;
        boss.Colour = locked ? Unknown : Colour.White;
        // Index 0 gives "tiaozhan_biaoti01" and index 9 gives "tiaozhan_biaoti10".
        title.SpriteName = locked ? "questionMark" : $"tiaozhan_biaoti{stage.Index + 1:00}";
        sign.Text = SignOf(stage);
        select.Active = isCurrent;
        padlock.Active = locked;
        // Complete does not count yet: the mark comes on once Collect has set Reset.
        done.Active = stage.State == FiveFishState.Reset;
    }

    /// <summary>
    /// The order matters: the level is looked at only after the three states above it, so a waiting
    /// prize is announced whatever the level. An open place with two fish landed reads "2 / 5".
    /// </summary>
    static string SignOf(ChallengeStage stage) => stage.State switch
    {
        FiveFishState.NullFish => LocalizationFish.Get("_GoingUnLock"),
        FiveFishState.Complete => LocalizationFish.Get("_AbleGet"),
        FiveFishState.Reset => LocalizationFish.Get(UserInfo.ResetTimeAll == AllResetTime.NotTime ? "_NotAbleReset" : "_AbleReset"),
        _ when !TUI_WorldSphere.IsOpen(stage.Place) => LocalizationFish.Get("_LvShow", stage.Place.m_iRequireLv),
        _ => $"{stage.Landed} / {ChallengeStage.FishCount}",
    };
}
