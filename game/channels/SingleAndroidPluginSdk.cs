/// <summary>The door to a shop's own services. A desktop has none, so the game itself asks before it quits.</summary>
public static partial class SingleAndroidPluginSdk
{
    public static void Exit()
    {
        var box = ViewTiny_Common.InstantiateIt();
        box.ContentText("_GameExit");
        box.m_goFarewell.Active = true;
        box.m_btnClose.Node.Active = false;
        box.ShowAquaButtons("_Btn_Cancel", "_Btn_Exit");
        box.ActAquaJudge = _ => box.Hide();
        box.ActJudge1 = (_, _) =>
        {
            box.Hide();
            Device.Quit();
        };
        box.Show();
    }
}
