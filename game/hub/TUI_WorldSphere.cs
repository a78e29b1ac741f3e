// SOON
public partial class TUI_WorldSphere : IView_UI
{
    public override void In()
    {
        // Keep in the real one: FishDemoCtrl.Instance.startPlace (./run --place, Session) wins over the saved place and skips the level check.
        string place = FishDemoCtrl.Instance.startPlace ?? MapInfo.Journey.Last(id => GameData.GetPlace(id).m_iRequireLv <= UserInfo.UserData.m_nLevel);
        MapInfo.SetPlaceDataByID = place;
        ScenePlaceData.PlaceIndex = MapInfo.Journey.ToList().IndexOf(place);
        UserInfo.Instance.m_iMapIdx = ScenePlaceData.PlaceIndex + 1;
        View_Loading.Instance.PreReady();
        UISceneManager.Instance.ChangeScene(SCENEType.UI_InGame);
    }
}
