public class ViewTiny_ChampionshapsOpen : OpeningNotice
{
    public static ViewTiny_ChampionshapsOpen Instance => (ViewTiny_ChampionshapsOpen)UI_ViewPool.Instance.GiveTinyUI_OnceUse("ViewTiny_ChampionshapesOpen");

    protected override int OpenLevel => ChampionshapesDate.championshapeOpenLevel;

    protected override void OnOpened() => UserInfo.UserData.championshapeIsOpen = UserInfo.UserData.championshapeFirstOpen = true;

    protected override void OnClosing() => ViewTiny_ChipOpen.Instance.Init();
}
