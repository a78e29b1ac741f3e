/// <summary>What a player would miss after a restart, read from the running game and not from its files.</summary>
public static class Belongings
{
    /// <summary>
    /// Gives one fact or group of facts per line, since Expect compares whole lines: a change in
    /// any value on a line makes that whole line differ.
    /// </summary>
    public static string List()
    {
        var inHand = Player.m_EquipOnEquip;
        // Tanks, items and records add one line per entry, so an empty list adds none. Record
        // weights are rounded to two decimals, which hides smaller differences.
        string[] lines =
        [
            $"{UserInfo.SetData.m_strName}, level {Player.m_nLevel}, {Player.m_iExp} experience, at {MapInfo.CurPlace.m_strID}",
            $"{Player.m_nGold} gold, {Player.m_nJewel} jewels, keys {Player.m_iBoxKey_Copper} {Player.m_iBoxKey_Silver} {Player.m_iBoxKey_King}",
            $"{UserInfo.PlayData.m_nCastingCnt} casts, {UserInfo.PlayData.m_nCatchCnt} catches",
            $"{UserInfo.AquaData.m_ListData.Sum(tank => tank.m_listAquaFish.Count)} fish kept, {Player.m_listCouponData.Count} coupons, {UI_FishBook.PopBookNew()} rewards waiting in the book",
            .. UserInfo.AquaData.m_ListUser.Select(tank => $"tank {tank}: {string.Join(' ', UserInfo.AquaData.GetAquaData(tank)!.Select(fish => fish.m_strFishID))}"),
            $"rod {inHand.m_nRodUID}, line {inHand.m_nLineUID}, lure {inHand.m_nBaitUID}",
            .. Player.m_listProp.Select(item => $"item {item.m_nPropUID}: {item.m_nCount} {item.m_strPropID} +{item.m_nUpgrade} {item.m_strAttr}"),
            .. Player.m_listRecord.Select(record => $"record {record.m_strFishID}: {User.GetFishMaxWeight(record.m_strFishID):0.00} kg"),
        ];
        return string.Join('\n', lines);
    }

    /// <summary>
    /// Takes a text that List gave before the restart and reads the present state itself, so the
    /// restarted game must already be running.
    /// </summary>
    public static void Expect(string before)
    {
        // Compared as sets, so entries that come back in another order still match. If 5 casts
        // became 4, the old line is reported first and the new one after "Found".
        string[] was = before.Split('\n'), now = List().Split('\n');
        Playthrough.Expect(was.ToHashSet().SetEquals(now), $"{string.Join("; ", was.Except(now))}\nFound after the restart: {string.Join("; ", now.Except(was))}");
    }
}
