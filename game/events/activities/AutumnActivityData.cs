/// <summary>The server's named activity switches. All are off until its list arrives.</summary>
public static class AutumnActivityData
{
    public const string AutumnDrop = "AutumnDrop", Baptize = "Baptize", FishGUp = "FishGoldUp", ChristmasActivities = "ChristmasActivities";
    public const string BGold1 = "BGoldOne", BGold10 = "BGoldTen", UpGradeG = "UpgradeGold", UpGradeJ = "UpgradeJewel";

    /// <summary>The first entry of that very name decides.</summary>
    public static bool AO(string button) => User.m_ListAutumnAc.Find(activity => activity.name == button) is { button: true };
}
