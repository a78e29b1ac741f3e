/// <summary>Every row of the quest table, and every kind of achievement, is done by playing.</summary>
public sealed class EveryQuestTests
{
    static RenwuSystemManager Quests => RenwuSystemManager.Instance;
    static FishingPlayData Play => UserInfo.PlayData;

    /// <summary>
    /// One case per index into MapInfo.Journey, from 0 to MapNum - 1.
    /// </summary>
    public static TheoryData<int> Places => [.. Enumerable.Range(0, MapInfo.MapNum)];

    [Theory, MemberData(nameof(Places))]
    public void The_chain_and_the_daily_quests_of_a_place_can_be_done(int place)
    {
        using var game = Arrive(place);
        var quester = new Quester(game);
        // Fetched before the chain is played, so the checks further down concern the quests the
        // day began with.
        var dailies = Quests.GetQuestList_CurrDaily()!;
        Assert.Same(QuestUICtrl.Here, game.OpenQuest().CurrentQuest);
        game.ReturnToSpot();

        foreach (var quest in Quests.TryGetQuestList_ByMapID(MapInfo.Journey[place]))
        {
            quester.Finish(quest);
            // The flag is read only after the return to the spot, where a finished quest pops up.
            // Finishing alone is not enough for the assertion below.
            game.ReturnToSpot();
            Assert.True(quest.IsComplete_AtFlag, $"{quest.Id} is done, but did not pop up.");
        }
        Assert.True(ViewX_QQQuest.Instance.m_lblAllDone.Node.ActiveInTree);

        // The New Year lake has no daily quests of its own: there the place's before are done.
        string source = MapInfo.Journey[Math.Min(place, MapInfo.MapNum - 2)];
        Assert.All(dailies, quest => Assert.Equal(source, quest.Data.m_strMap));
        dailies.ForEach(quester.Finish);
        game.ClaimDailies();
        Assert.Equal(RenwuSystemManager.QuestsADay, Quests.DailyClaimed);
        Assert.True(DailyTiers.IsClaimed(0) && DailyTiers.IsClaimed(1) && DailyTiers.IsClaimed(2));
    }

    [Fact]
    public void Every_kind_of_achievement_can_be_won()
    {
        using var game = Session.Boot("angler");
        game.Restart(away: TimeSpan.FromDays(1));
        game.ReturnToSpot();
        Session.EndQuests();
        // The counters set next start high, so single acts below can carry them on. Gold from sold
        // tackle, for example, stands at 49,999 and one more coin makes 50,000.
        var quester = new Quester(game);
        (Player.m_nBagSlot, Player.m_nJewel, Player.m_nGold) = (200, 9000, 5_000_000);
        (Play.m_nAchvHookFishX1w, Play.m_nAchv9ComboX110, Play.m_nAchv15ComboX1k, Play.m_nAchvStunSkillX1k, Play.m_nAchvDragX1k) = (9, 9, 4, 9, 19);
        (Play.m_nBuyGoldCnt, Play.m_nRemoveFishCnt, Play.m_nSellEquipGetGoldCnt, Play.m_nKingBoxTenSuc, Play.m_nSliverBoxTenSuc) = (9, 9, 49_999, 4, 4);

        Outfit.Steps[^1].PutOn();
        foreach (var item in Player.m_listProp.Where(item => UserInfo.IsRodOrReel(item.m_strPropID)))
            item.m_nUpgrade = 10;
        // The upgrade levels were written straight into the items, so the attributes are worked
        // out again before the power goal is checked.
        EquipInfo.ResetEquipAttrSet();
        Assert.True(AchievementInfo.IsReached(GameData.GetAchivData("Achv_046")), "The best tackle is too weak for the last goal of power.");
        game.Buy("Rod_0002_01");
        game.Sell(User.FindItem("Rod_0002_01")!);
        quester.Exchange();
        quester.Draw(ChestType.Silver, ten: true);
        quester.Draw(ChestType.King, ten: true);
        // Changes the outfit only now, because the power goal above needed the last one with its
        // upgrades.
        Outfit.Steps[1].PutOn();
        string[] inFights = ["Achv_007", "Achv_013", "Achv_016", "Achv_019", "Achv_022", "Achv_028"];
        Angling.Persist("the achievements of a fight", () =>
        {
            // Keeps a catch only while none has been put into a tank. The step answers true once
            // all six goals of a fight are reached.
            quester.Fish(GameData.GetFish(MapInfo.CurPlace.m_strBossFishID), keep: Play.m_nAchvPutAquaX1k == 0);
            return inFights.Select(GameData.GetAchivData).All(AchievementInfo.IsReached);
        });
        quester.BuyTank();
        quester.AmongTanks(() => game.MoveFish(0, UserInfo.AquaData.m_ListUser[^1]));
        game.ClaimAchievements();

        var rows = GameData.m_listAchivData;
        // One claimed row is enough for a kind. Except leaves the kinds that have no claimed row
        // at all.
        Assert.Empty(rows.Select(row => row.m_strKind).Except(rows.Where(AchievementInfo.IsClaimed).Select(row => row.m_strKind)));
        Assert.Equal(0, AchievementInfo.GetNeedGotRewardNum());
    }

    /// <summary>He has been to every place before this one, and it is a new day.</summary>
    static Session Arrive(int place)
    {
        var game = Session.Boot(place: MapInfo.Journey[place]);
        // Takes place + 1 entries, so the place itself counts as visited as well.
        foreach (string visited in MapInfo.Journey.Take(place + 1))
            User.AppendFirstEnter(visited);
        Player.mapIndex = place;
        if (place > 0)
            Outfit.Steps[place].PutOn();
        // Comes after the visits, the map index and the outfit are set, so the new day starts from
        // them.
        game.Restart(away: TimeSpan.FromDays(1));
        game.ReturnToSpot();
        // Place 0 adds nothing and place 3 adds 300,000, on top of what the player has already.
        Player.m_nGold += 100_000 * place;
        return game;
    }
}
