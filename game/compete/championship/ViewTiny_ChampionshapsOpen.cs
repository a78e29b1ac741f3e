/// <summary>
/// Announces the championship and marks it as open for the player, then starts the chip's notice on
/// closing, so that the two never overlap.
/// </summary>
public class ViewTiny_ChampionshapsOpen : OpeningNotice
{
    public static ViewTiny_ChampionshapsOpen Instance => (ViewTiny_ChampionshapsOpen)UI_ViewPool.Instance.GiveTinyUI_OnceUse("ViewTiny_ChampionshapesOpen");

    protected override int OpenLevel => ChampionshapesDate.championshapeOpenLevel;

    protected override void OnOpened() => Player.championshapeIsOpen = Player.championshapeFirstOpen = true;

    protected override void OnClosing() => ViewTiny_ChipOpen.Instance.Init();
}
