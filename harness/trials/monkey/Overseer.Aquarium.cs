// The water, the list and the strip show what the save holds.
public sealed partial class Overseer
{
    void CheckAquarium()
    {
        Seen.Add(AquariumLevel.Name);
        var (tank, fishes) = (Data_AquaCur.m_strCurAquaID, Data_AquaCur.Fishes);
        Assert.Contains(tank, UserInfo.AquaData.m_ListUser);
        // Compared as sets, so order is free, and passed over while the tank is still loading.
        if (!AquaCoreCtrl.Instance.IsLoading)
            Assert.True(Session.Swimmers.Select(fish => fish.m_faAqua).ToHashSet().SetEquals(fishes), "Other fish swim than are kept.");
        // Here order counts too: the names must follow the save's order, one for one, with only
        // those cells read whose fish is active.
        Assert.Equal(fishes.Select(View_InAquaItem.NameOf), Session.TankList.Cells.Where(cell => cell.m_goFish.Active).Select(cell => cell.nameLabel.Text));
        Assert.All(Session.Strip.Cells, cell => Assert.Equal(TankId.Fill(cell.m_strAquaID), cell.count.Text));
        Assert.True(ViewInner_InAqua.ShowsFish || !AquaFishInfoCamera.Instance.m_bShow, "A fish is left on display.");
        var top = ViewInner_CommonTop.Instance;
        Assert.True(OpenPopups.Top != null || (top.m_eCurrUI == CurrUIView.Aqua && top.m_tmWithBack.Active), $"Back leads to {top.m_eCurrUI}, not out.");
        CheckCounters();
        CheckPopups();
        // The count is shared with LookClosely, which may add to it in the same call, so every
        // fifth look is counted across both.
        if (++looks % LooksBetweenReadings == 0)
            Proofread();
    }
}
