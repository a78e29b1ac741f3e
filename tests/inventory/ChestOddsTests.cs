/// <summary>
/// Checks that the award list puts the percentage before the note on ten draws for one store and
/// leaves it out for the other.
/// </summary>
public class ChestOddsTests
{
    [Theory]
    [InlineData(NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI, "1.3279% · 开 10 次")]
    [InlineData(NuSdkManager.SDK_CHANNEL_ANDROID.OPPO, "开 10 次")]
    public void One_store_wants_the_odds_beside_each_award_the_rarest_first(NuSdkManager.SDK_CHANNEL_ANDROID store, string odds)
    {
        using var partners = WithVideos.Partners(store);
        using var game = Session.Boot("rich", partners).Settle();
        game.SetLevel(32);
        game.Tap(game.OpenChests().showAwardList);
        // The first row is read, where the rarest award stands.
        var rows = game.Popup<ViewTiny_ChestAwardList>().grid.Node;
        Assert.Equal(odds, rows[0].Get<Label>("ratioValue").Text);
    }
}
