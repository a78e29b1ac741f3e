/*
 * Carries out a quest's demand by playing until the quest itself reports that it is complete.
 * Finish shortens the count, then calls Try once per round; Try picks an errand by category and
 * condition and leaves the rest to FishFor, which chooses tackle, fish and length of cast for
 * Fish. The state lives in the game's own Player, User and MapInfo, so the place where the player
 * stands decides which fish can be chosen. The errands are written to end back at the spot, where
 * the next one starts.
 */
using static QuestAndAchievementCommon;

/// <summary>
/// A player who does what quests ask, through the screens and in real fights. He never skips.
/// He is given money and the tackle of the place, chooses what bites, and starts a long count one short.
/// </summary>
sealed class Quester(Session game)
{
    const int MostTries = 40, ShortestCast = 1, UsualCast = 6, LongestCast = 10;

    /// <summary>
    /// For quests whose condition is InvSuccess: an expert in all but Up, which is zero.
    /// </summary>
    static readonly Angler neverHeaves = Angler.Expert with { Up = 0 };

    static int Place => MapInfo.IndexOf(MapInfo.CurPlace.m_strID);
    /// <summary>
    /// The order of the place's list is kept, because FishFor picks by position from both ends.
    /// </summary>
    static List<FishData> FishHere => [.. MapInfo.CurPlace.m_fishes.Select(row => row.m_fishData).Where(fish => fish.IsFish)];

    public void Finish(RenwuItem quest)
    {
        var row = quest.Data;
        // A count of 20 starts at 19, and Math.Max keeps progress that is already further. The
        // four categories of distance and time are left out and must be met by a real fight.
        if (!quest.IsComplete && row.m_strCategory is not (QuestType_MeterInside or QuestType_MeterOutside or QuestType_SecOver or QuestType_SecUnder))
            quest.Progress = Math.Max(quest.Progress, Number(row.m_strPerformParam) - 1);
        // The round number also varies the fish, so a failed fight is not simply repeated. Each
        // round lifts energy to at least 50 and jewels to at least 1000, and after 40 rounds the
        // test fails with the figures of the last fight.
        for (int tries = 0; !quest.IsComplete; tries++)
        {
            Assert.True(tries < MostTries, $"{quest.Id} cannot be done: the last fight took {TargetFishInfo.m_fHookTotalTime} s and {TargetFishInfo.m_fMaxDist} m");
            (Player.m_nEnergy, Player.m_nJewel) = (Math.Max(Player.m_nEnergy, 50), Math.Max(Player.m_nJewel, 1000));
            Try(row, tries);
        }
    }

    /// <summary>One cast, won or lost, and back to the spot.</summary>
    public void Fish(FishData fish, int lamps = UsualCast, Angler? angler = null, bool keep = false)
    {
        game.ThrowWith(lamps);
        // Grade 1 must agree with FishFor, which judges a fish's size by its weight at that grade.
        game.Bite(fish.m_strID, grade: 1);
        if (game.FightItOut(angler))
            game.TakeCatch(keep);
        else
            game.GiveUp();
    }

    public void Exchange()
    {
        game.TapAndSettle(game.OpenShop<GoldValue, ViewTiny_BuyGod>().once);
        game.ReturnToSpot();
    }

    /// <summary>
    /// Brings no means to pay with; the caller must have seen to keys or jewels. Ten draws end in a
    /// different show from one, so each has its own wait.
    /// </summary>
    public void Draw(ChestType chest, bool ten = false)
    {
        var pier = game.OpenChests(chest);
        game.Tap((ten ? pier.m_btnBuy10 : pier.m_btnBuy1).m_btn);
        if (ten)
            game.WatchTenDraws();
        else
            game.Popup<PrizePopup>();
        game.ReturnToSpot();
    }

    /// <summary>
    /// The million is added on each call, so the errand can pay whatever was spent before. The
    /// errand must end inside the aquarium, since leaving it comes next.
    /// </summary>
    public void AmongTanks(Action errand)
    {
        Player.m_nGold += 1_000_000;
        game.VisitAquarium();
        errand();
        game.LeaveAquarium();
    }

    /// <summary>
    /// Takes the first tank in the list that the player lacks; First throws when he has them all.
    /// </summary>
    public void BuyTank() => AmongTanks(() => game.BuyTank(UserInfo.AquaData.m_ListData.First(tank => !UserInfo.AquaData.IsUserInclude(tank.m_strAquaID)).m_strAquaID));

    void Try(QuestData row, int tries)
    {
        string target = row.m_strPerformTarget;
        switch (row.m_strCategory, row.m_strPerformCondition)
        {
            case (QuestType_Item, QuestCondition_Buy):
                game.Buy(target);
                break;
            case (QuestType_Item, QuestCondition_Equip):
                // Bought when missing, so a quest to equip also works without the quest to buy
                // before it.
                if (User.FindItem(target) == null)
                    game.Buy(target);
                game.Equip(User.FindItem(target)!);
                break;
            case (QuestType_Item, QuestCondition_Upgrade):
                // Works on the rod in hand, whatever the target says, and upgrades once; Finish
                // comes back if more is needed.
                game.Upgrade(User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!, again: () => false);
                break;
            // Accepts any condition: the two keys named below lead to Copper and Silver, and all
            // others to King.
            case (QuestType_Box, var chest):
                Player.m_iBoxKey_Copper++;
                // Ten draws do as well as one; the copper chest knows only one.
                Draw(chest == QuestCondition_BoxlKey ? ChestType.Copper : chest == QuestCondition_BoxGoldKey ? ChestType.Silver : ChestType.King,
                    ten: chest != QuestCondition_BoxlKey);
                break;
            case (QuestType_Aquarium, QuestCondition_Buy):
                BuyTank();
                break;
            case (QuestType_Aquarium, QuestCondition_Extension):
                AmongTanks(game.EnlargeTank);
                break;
            case (QuestType_PlayGold, _):
                Exchange();
                break;
            // Has to stand apart from the default, which would make an ordinary cast at the spot
            // instead of playing the challenge.
            case (QuestType_Fish, QuestType_Challenge):
                game.StartChallenge(0);
                Cast.Play(game, Angler.Expert);
                game.GoHome();
                break;
            default:
                FishFor(row, tries);
                break;
        }
    }

    void FishFor(QuestData row, int tries)
    {
        var here = FishHere;
        // Null when the target is no fish. A named fish is met with tackle one step ahead: at
        // place 2 that is Steps[3], otherwise Steps[2].
        var named = GameData.GetFish(row.m_strPerformTarget);
        float target = Decimal(row.m_strPerformTarget);
        // The first place's quests hand out its tackle themselves. A boss may be met with the next set.
        if (Place > 0 || named?.m_strID == MapInfo.CurPlace.m_strBossFishID)
            Outfit.Steps[named != null ? Place + 1 : Place].PutOn();
        // Counts from the end: rounds 0 to 3 take the second to the fifth from last, then it
        // starts over, and the very last is left out. It is worked out for each category, so the
        // place needs five fish by the fourth round.
        var strong = here[^(2 + tries % 4)];
        // A named fish goes before the category. Size and rarity take the first that fits, and
        // First throws if none does; the remaining categories go round the first three.
        var fish = named ?? row.m_strCategory switch
        {
            QuestType_FishSize => here.First(fish => LocalMsg.WeightOf(fish, fish.m_fGrade1) >= target),
            QuestType_RareUp => here.First(fish => fish.m_iRareRate >= target),
            QuestType_RareDown => here.First(fish => fish.m_iRareRate <= target),
            QuestType_MeterOutside or QuestType_SecOver or QuestType_Stun or QuestType_Skills or QuestType_Dragging or QuestType_Combo => strong,
            _ => here[tries % 3],
        };
        int lamps = row.m_strCategory switch
        {
            QuestType_MeterInside or QuestType_SecUnder => ShortestCast,
            QuestType_MeterOutside or QuestType_SecOver => LongestCast,
            _ => UsualCast,
        };
        Fish(fish, lamps, row.m_strPerformCondition == QuestCondition_InvSuccess ? neverHeaves : null, keep: row.m_strPerformCondition == QuestCondition_Add);
    }
}
