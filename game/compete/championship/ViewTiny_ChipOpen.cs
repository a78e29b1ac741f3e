/// <summary>
/// Announces the chip, at the same level as the championship.
/// </summary>
public class ViewTiny_ChipOpen : OpeningNotice
{
    public static ViewTiny_ChipOpen Instance => SingleView<ViewTiny_ChipOpen>.New;

    protected override int OpenLevel => ChampionshapesDate.championshapeOpenLevel;
}
