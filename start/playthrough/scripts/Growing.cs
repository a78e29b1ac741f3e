/// <summary>
/// Probe tries out how one fish fares against two anglers, with and without a bought rod, and
/// prints a line of results for each pairing. Each of the fourteen rounds boots its own session,
/// seeds chance with the round's number, rewrites the reply to the throw before the fish bites, and
/// lets a Thumb play until the fish is landed or the line breaks. Script is a play of one act that
/// does nothing.
/// </summary>
public static class Growing
{
    public static readonly Playthrough Script = new("growing", "trader", "id", new Act(_ => {}));
    public static int Probe()
    {
        foreach (var fish in new[]{"Fish_01_01_14"})
        foreach (var an in new[]{Angler.Average,Angler.Expert})
        foreach (var rod in new[]{"", "Rod_0005_01"})
        {
            string r="";
            for (int seed=0;seed<14;seed++)
            {
                using var game = Session.Boot("trader");
                Chance.Seed(seed);
                int grade=1; Angling.Player.m_nLevel=4; game.ClosePopups(); if (rod!="") { game.OpenBag(BagViewItemType.Rod, BagViewType.Shop); game.Tap(game.OpenRow(rod).m_btnBuyGold); game.Tap(game.Popup<ViewTiny_ShopBuyRodOption>().m_btnYes); game.ReturnToSpot(); }
                game.Aim(); game.Wait(1); game.Tap(Session.ReelButton);
                game.Until(() => Angling.Match == STATE_INGAME.Waiting);
                // The reply exists once the match is Waiting and has to be changed before Braking,
                // when the fight begins with it.
                var reply = UserInfo.m_lastFishRes!; var d=GameData.GetFish(fish)!;
                (reply.m_strFishID, reply.m_iFishGrade) = (fish, grade);
                // Both lengths get the same value. Grade 1 leaves m_fGrade1 as it is, grade 4
                // makes it 1.28 times as long and other grades 1.9 times.
                reply.m_fFishLength = reply.m_fFishLengthForHP = d.m_fGrade1*(grade==1?1:grade==4?1.28f:1.9f);
                game.Until(() => Angling.Match == STATE_INGAME.Braking);
                var t=Clock.RealTime; var th=new Thumb(game,an); while (Angling.Match is not (STATE_INGAME.Landing or STATE_INGAME.LineBreaking)) th.Step();
                // W stands for a landed fish, otherwise the first five letters of the reason, so
                // PullHigh shows as PullH. Then come the seconds of the fight and, in brackets,
                // the damage.
                r+=$" {(Angling.Match==STATE_INGAME.Landing?"W":TargetFishInfo.m_lastLineBreakWhy.ToString()[..5])}{Clock.RealTime-t:0}({EquipInfo.CurrSelfDamage:0})";
            }
            Console.WriteLine($"{fish} {an.Name} {rod}{r}");
        }
        return 0;
    }
}
