/// <summary>Broadcasts of a player's feats. There is no marquee and no server yet: they are dropped.</summary>
public static class GoNoticeHttp
{
    public static void SendAllEvent(string eventDesc, string itemOrFishID, int tempobject, int tempaction, int tempvalue, bool isTest) { }
}
