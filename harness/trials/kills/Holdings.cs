/// <summary>All that a trade, a claim or a delivery changes in the player's main file and his tanks: what it moves, and the marks that it was made.</summary>
public readonly record struct Holdings(Wealth Wealth, int Energy, int Coupons, int Draws, int Points, int Chip, int CastsBought, int SignedDays, bool HasPack)
{
    public static Holdings Now => Of(Player, UserInfo.AquaData);

    public static Holdings Of(SaveData_UserInfo player, UserAquaData tanks) => new(
        Wealth.Of(player, tanks), player.m_nEnergy, player.m_listCouponData.Count, player.m_iKingChestNum + player.m_iSilverChestNum,
        player.championshapesIntegral, player.chipStrLevel1, player.championshapesBuyTimes, player.m_iSignKeeypDay, player.m_bViruZizoGift);
}
