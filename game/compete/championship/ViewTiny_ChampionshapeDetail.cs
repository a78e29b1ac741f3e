/// <summary>The rules of the championship being played, the score so far, and its thresholds.</summary>
public class ViewTiny_ChampionshapeDetail : IView_Tiny
{
    const int Depth = 43, TiersInSight = 4;

    public Label textTitel, textDesc, textCurrent, textCasts;
    public Grid listParent;
    public Node listItem;
    public ScrollView scrollBar;
    public OnclickEnhance btnSure;

    public static ViewTiny_ChampionshapeDetail Instance => SingleView<ViewTiny_ChampionshapeDetail>.Instance;

    /// <summary>
    /// The wording for each type, as keys for LocalizationFish, shared with the cells of the list.
    /// Any type but SingleWeight is worded as total weight, just as Score adds it up.
    /// </summary>
    public static (string Title, string Rules, string Score, string Tier) WordsOf(ChampionshapesDate row) =>
        row.cType == ChampionshapesDate.ChampionshapesType.SingleWeight
            ? ("单重赛", "钓得任意鱼后会记录单个鱼重，重量越高，奖励越多哟。", "当前最大鱼重", "单重达")
            : ("总重赛", "钓得任意鱼即可累计鱼重，总重越高，奖励越多哟！", "当前累计鱼重", "总重达");

    /// <summary>On arrival at a championship's water, once a visit.</summary>
    public static void ShowOnce()
    {
        // needShowDetail is true once the rules have been shown, and ExitFromGame clears it. When
        // the player is not undisturbed the flag stays unset, so a later call can still show them.
        if (!TUI_WorldSphere.sm_bChampionshapes || ChampionshapesSaveDate.needShowDetail || !InGameUICtrl.InGameAction.IsUndisturbed)
            return;
        ChampionshapesSaveDate.needShowDetail = true;
        Instance.ShowDetail();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSure.onClick = _ => FadeAway();
    }

    public void ShowDetail()
    {
        // With no championship chosen there is nothing to describe, and the pop-up is not opened.
        if (ChampionshapesSaveDate.currentData is not { } row)
            return;
        mPanel.Depth = Depth;
        AdjustChildPanelDepth();
        PopUp();
        var words = WordsOf(row);
        textTitel.Text = LocalizationFish.Get(words.Title);
        textDesc.Text = LocalizationFish.Get(words.Rules);
        textCurrent.Text = LocalizationFish.Get(words.Score) + ChampionshapesSaveDate.GetWeightStr(Player.championshapeWeight);
        textCasts.Text = LocalizationFish.Get("_Championship_Casts", ChampionshapesSaveDate.CastsLeft);
        ShowTiers(row);
    }

    public override void OnTinyEscape() => FadeAway();

    void ShowTiers(ChampionshapesDate row)
    {
        var list = listParent.Node;
        // The awards are cut to the number of weights when the row is read, so one index serves
        // both arrays.
        int count = row.awards.Length;
        // Rows from an earlier showing are used again, and copies are added only when too few
        // exist. After five tiers, a championship with three keeps five rows and hides the last
        // two.
        while (list.Count < count)
            listItem.Copy(list);
        for (int i = 0; i < list.Count; i++)
            list[i].Active = i < count;
        for (int i = 0; i < count; i++)
        {
            var tier = list[i].Get<ChampionshapeTier>();
            tier.title.Text = LocalizationFish.Get(WordsOf(row).Tier);
            tier.weight.Text = ChampionshapesSaveDate.GetWeightStr(row.weightLevel[i]);
            tier.award.SetNumber(row.awards[i]);
            tier.getted.Active = ChampionshapesSaveDate.IsGettedAward(i);
        }
        listParent.Arrange();
        // Each threshold has its own bit in the player's saved awards; this counts the bits set
        // among the tiers shown.
        int paid = Enumerable.Range(0, count).Count(ChampionshapesSaveDate.IsGettedAward);
        // With four tiers or fewer the bar stays at 0, which also keeps the divisor above zero.
        scrollBar.Value = count > TiersInSight && paid >= count - TiersInSight ? (float)paid / (count - TiersInSight) : 0;
    }
}
