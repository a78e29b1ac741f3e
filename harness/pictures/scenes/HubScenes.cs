/// <summary>The map, the fish book and the settings, reached as a player reaches them.</summary>
static class HubScenes
{
    [PictureScene("map")]
    static void Map(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        game.OpenMap();
        studio.Shoot("far");
        var panel = game.OpenPlace(6);
        studio.Shoot("locked");
        game.TapAndSettle(panel.m_btnGoScene);
        studio.Shoot("ticket");
        game.Escape();
        game.Wait(0.5f);
        game.Escape();
        game.TapAndSettle(game.OpenPlace(8).m_btnGoScene);
        studio.Shoot("too-far");
        game.Escape();
        game.Wait(0.5f);
        game.Escape();
        panel = game.OpenPlace(0);
        game.TapAndSettle(panel.m_arrGoBookReward[0]);
        studio.Shoot("reward");
        game.Escape();
        game.Wait(1);
        studio.Shoot("place");
        game.Press(panel.m_arrGoBookReward[2]);
        studio.Shoot("peek");
        game.Release();
        game.Escape();
        studio.Shoot("near");
    }

    [PictureScene("bosses", EveryLanguage = false)]
    static void Bosses(Studio studio)
    {
        using var game = Session.Boot("master");
        game.OpenMap();
        studio.Sheet("", MapInfo.Journey.Select((place, index) =>
        {
            game.OpenPlace(index);
            var picture = studio.Capture();
            game.Escape();
            return (place, picture);
        }), columns: 5, scale: 0.5f);
    }

    [PictureScene("new-place")]
    static void NewPlace(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        game.Wait(1);
        ViewTiny_StageUp.Instance.Init(null, GameData.GetPlace(MapInfo.Place1_2));
        game.Wait(1);
        studio.Shoot();
        game.Escape();
        game.Wait(2);
        studio.Shoot("hand");
    }

    [PictureScene("book")]
    static void Book(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var book = game.OpenBook();
        studio.Shoot("catalogue");
        game.TapAndSettle(book._listMainHandBook[1]);
        game.Wait(0.5f);
        studio.Shoot("waiting");
        game.TapAndSettle(book._listSubBook[1]);
        studio.Shoot("fish");
        game.Escape();
        game.TapAndSettle(book.m_btnLeftArrow);
        game.Tap(book.m_btnBackCateLog);
        game.Wait(0.15f);
        studio.Shoot("turning");
        game.Wait(1);
        game.TapAndSettle(book._listMainHandBook[5]);
        studio.Shoot("page");
        game.TapAndSettle(book._listSubBook[13]);
        studio.Shoot("stranger");
    }

    [PictureScene("settings")]
    static void Settings(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        game.Wait(1);
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        var settings = SingleView<ViewTiny_Setting>.Instance;
        game.Tap(settings.m_btnEffect);
        studio.Shoot();
        game.TapAndSettle(settings.m_btnModifyName);
        game.Tap(SingleView<ViewTiny_ModifyInfo>.Instance.m_btnDice);
        studio.Shoot("name");
        game.Escape();
        game.TapAndSettle(settings.m_btnChangeAvatar);
        game.Tap(UI_HeadChoice.Instance.goItem[5]);
        studio.Shoot("avatar");
    }

    [PictureScene("settings-publisher")]
    static void PublishersSettings(Studio studio)
    {
        using var game = Session.Boot("rich", WithVideos.Partners(NuSdkManager.SDK_CHANNEL_ANDROID.OPPO), language: studio.Language).Settle();
        User.m_strCSTelephone = "400 000 0000";
        BuildManager.InitConfig("", "oppo", BuildManager.GetVersion(), BuildManager.GetVersionCode());
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        studio.Shoot();
    }

    [PictureScene("book-completed")]
    static void BookCompleted(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        SingleView<ViewTiny_FishBookCompleted>.Instance.specialIn();
        game.CloseUpTo<ViewTiny_FishBookCompleted>();
        game.Wait(1);
        studio.Shoot();
    }

    [PictureScene("settings-language", EveryLanguage = false)]
    static void OtherLanguage(Studio studio)
    {
        using var game = Session.Boot("rich", language: "en");
        game.Wait(1);
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        game.Tap(SingleView<ViewTiny_Setting>.Instance.m_languages[0]);
        game.Until(() => View_Loading.Run);
        game.Wait(0.3f);
        studio.Shoot("loading");
        game.Until(() => Session.IsPlayable);
        game.Wait(2.5f);
        studio.Shoot();
    }
}
