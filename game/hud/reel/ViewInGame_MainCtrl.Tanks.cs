// No cast while every tank is full: the player is shown how to make room.
public sealed partial class ViewInGame_MainCtrl
{
    static UserAquaData Tanks => UserInfo.AquaData;

    /// <summary>The box that says so, unless something else is open.</summary>
    public void ShowView()
    {
        if (OpenPopups.Top != null || m_bOnPopInfo)
            return;
        m_bOnPopInfo = true;
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("_Aqua_Full");
        box.ActHide = _ => m_bOnPopInfo = false;
        box.ActAquaJudge = AquaFastIns;
        box.ActJudge1 = (_, look) =>
        {
            box.Hide();
            if (look)
                Data_AquaCur.Enter(SCENEType.UI_InGame, showArrow: true);
        };
        if (RoomOffer.Best is { } room)
        {
            box.ContentText("_Aqua_PushFull");
            box.ShowAquaButtons("_Aqua_MoreRoom", "_Common_Look");
            AquaLessons.Begin(room);
        }
        else
        {
            box.ContentText("_Aqua_AllFull");
            box.Btn1Text("_Common_Look");
        }
        box.Show();
    }

    public static void AquaFastIns(ViewTiny_Common view)
    {
        Data_AquaCur.m_strCurAquaID = Tanks.m_strMainAquaID;
        view.Hide();
        // It would open above the box, and so above every later one.
        OpenPopups.Remove(view);
        ViewTiny_BuyAqua.Offer(RoomOffer.Best!.Tank);
    }

    bool CheckTanks()
    {
        if (TUI_WorldSphere.sm_bChallenge || !Tanks.IsFullAqua())
            return true;
        ShowView();
        return false;
    }
}
