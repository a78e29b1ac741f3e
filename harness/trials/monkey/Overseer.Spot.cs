using System.Collections;
using System.Reflection;

// The spot after any adventure is the spot after the start, and nothing has piled up.
public sealed partial class Overseer
{
    /// <summary>Views are built once and pools fill up; what is larger than ever at so many homecomings is a leak.</summary>
    const int MostGrowths = 6;
    const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    /// <summary>A newcomer's are those of his first homecoming.</summary>
    HashSet<string>? panelsAtSpot;
    readonly Dictionary<string, (int Most, int Growths)> census = [];

    public static int Subscribers => Read<IDictionary>(typeof(EventManager), "ms_subscribers").Values.Cast<IList>().Sum(list => list.Count);

    public void LookAtSpot()
    {
        var (spot, top, hud, core) = (ViewInner_InGameAction.Instance, ViewInner_CommonTop.Instance, UI_InGame.Instance, InGameCoreCtrl.Instance);
        Assert.True(Clock.Scale == 1, "Time does not run.");
        Assert.True(top.m_tmTopBar.Position.Y == top.m_tmTopBarIn.Position.Y && top.m_tmWithHead.ActiveInTree, "The top bar is not in its place.");
        Assert.True(new[] { spot.m_tmBarActionEntries, spot.m_tmBarBottom, spot._tmBarEquipParent }.All(bar => bar.Position == Vector3.Zero),
            "The spot's bars are not in their places.");
        foreach (var button in (ClickDad[])[hud.m_mainCtrl.m_btnReady, top.m_btnAvatar, top.currEnergy.m_btnToEvt, spot.m_btnChest, spot.m_btnShop,
            spot.m_btnMap, spot.m_btnHandBook])
            Assert.True(CanTouch(button.col), $"{PathOf(button.Node)} cannot be touched.");
        Assert.False(spot.m_btnPause.Node.Active || spot.m_btnReturn.Node.Active, "A button of the cast is left over.");
        Assert.True(Lesson.Running == null && Stage.First<SloganBanner>() == null && Stage.First<VeMu_GameMaskSprite>() == null, "A lesson is left over.");
        Assert.True((UserInfo.VeMu_TutCompleteOwarida || BetaMode.IsBeta) && !PreStart.FirstGuide, "The lessons' reward or the welcome is still owed.");
        string[] leftOver = [.. VisiblePanels().Except(panelsAtSpot ??= VisiblePanels())];
        Assert.True(leftOver is [], "Left over: " + string.Join(", ", leftOver));
        Assert.False(core.m_SceneObject.Blurred, "The place stays blurred.");
        // The tune that answers the music switch plays on until the next fight.
        int loops = Stage.Root.AllBelow<SoundSource>().Count(source => source.Loop && source.IsPlaying && source.Node != VoiceCtrl_UI.Instance.Node);
        Assert.True(loops == 1, $"{loops} sounds loop at place {ScenePlaceData.PlaceIndex}, where only its air should.");
        Assert.True(ScenePlaceData.LastEnterStageIdx == ScenePlaceData.PlaceIndex + 1, "The place that is chosen is not the one that is shown.");
        Assert.True(core.m_goRod.ActiveInTree, "There is no rod.");
        Assert.StartsWith(PropCommon.GetPropRod(Player.m_EquipOnEquip.m_strLastRodID).m_strModel, core.m_goRod.Name);
        Assert.True(GameData.GetLevelByExp(Player.m_iExp) == Player.m_nLevel, "A level is still owed.");
        Assert.True(User.m_strGameTime == "" && VemuUtil.bCanGoFish, "A contest's clock is left over.");
        CheckTray(spot);
        TakeCensus();
    }

    /// <summary>Nothing in it may change when it is filled anew.</summary>
    static void CheckTray(ViewInner_InGameAction spot)
    {
        string shown = Contents();
        spot.UpdateEquipItem();
        Assert.Equal(Contents(), shown);

        string Contents() => string.Join(' ', spot.m_tmBarEquip.AllBelow<Label>().Select(label => label.Text)
            .Concat(spot.m_tmBarEquip.AllBelow<TrayCell>().Select(cell => cell.m_icon.SpriteName)));
    }

    /// <summary>Without the fireworks and sparks of the counters and the marquee, which burn down by themselves, the toasts of an achievement and a gain, and a quest's hand.</summary>
    static HashSet<string> VisiblePanels() =>
    [
        .. UiRoot.Current.Node.AllBelow<Panel>()
            .Where(panel => panel.Node.GetAbove<RoleValueCtrl>() == null && panel.Node.GetAbove<ViewTiny_ScrollNotice>() == null
                && panel.DrawOrder().Length > 0)
            .Where(panel => panel.Node.GetAbove<UI_PopupAchievement>() == null && panel.Node.GetAbove<ViewTiny_ChargeShow>() == null
                && panel.Node.GetAbove<EquipItem>() == null)
            .Select(panel => PathOf(panel.Node)),
    ];

    static T Read<T>(Type type, string field) => (T)type.GetField(field, Hidden)!.GetValue(null)!;

    static int Listeners(Type type, object? owner = null) =>
        type.GetFields(Hidden).Where(field => field.IsStatic || owner != null).Sum(field => (field.GetValue(owner) as Delegate)?.GetInvocationList().Length ?? 0);

    /// <summary>Each node counts for the view that it belongs to, or else for its topmost parent.</summary>
    static void CountNodes(Node node, string owner, Dictionary<string, int> counts)
    {
        if (node.Parent == Stage.Root || node.Get<IView>() != null)
            owner = "nodes of " + node.Name;
        counts[owner] = counts.GetValueOrDefault(owner) + 1;
        // The bag keeps as many rows as its longest list had.
        if (node.Get<BagList>() == null)
            foreach (var child in node)
                CountNodes(child, owner, counts);
    }

    void TakeCensus()
    {
        Dictionary<string, int> counts = new()
        {
            ["routines"] = Read<IList>(typeof(Routine), "all").Count,
            ["tweens"] = Read<IList>(typeof(Tween), "all").Count,
            ["elements"] = Stage.Root.AllBelow<ElementCtrl>(inactiveToo: true).Count,
            ["subscribers"] = Subscribers,
            ["listeners"] = Listeners(typeof(SaveData_UserInfo), Player) + Listeners(typeof(SettingData), UserInfo.SetData) + Listeners(typeof(EquipInfo)),
        };
        CountNodes(Stage.Root, "root", counts);
        foreach (var (what, count) in counts)
        {
            var (most, growths) = census.GetValueOrDefault(what);
            if (count > most)
                census[what] = (count, ++growths);
            Assert.True(growths <= MostGrowths, $"The {what} grow and grow: {count} by now.");
        }
    }
}
