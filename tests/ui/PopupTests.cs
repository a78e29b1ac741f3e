/// <summary>
/// Checks how popups are created, shown, closed, stacked and queued. Most tests take a view from
/// SingleView or the box factory, run In, Out or a ViewEffectCtrl effect on it, let the clock run,
/// and then read Running, alpha, depth or the callbacks. Three separate mechanisms appear:
/// OpenPopups closes whatever is open, TinyPanelMgr stacks pushed popups over a dim layer, and
/// ViewQueue shows waiting ones in turn. The small classes at the end stand in as views without a
/// panel and as queue entries.
/// </summary>
public class PopupTests : FreshInterface
{
    [Fact]
    public void A_view_is_kept_until_it_is_destroyed()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        Assert.False(notice.Running);
        Assert.Same(notice, IView_Tiny.InstantiateIt(nameof(ViewTiny_CommonNull)));
        // New gives a separate view even while the shared one is alive.
        Assert.NotSame(notice, SingleView<ViewTiny_CommonNull>.New);
        notice.In();
        Assert.True(UI_ViewPool.IsLifeOn<ViewTiny_CommonNull>(needRunning: true));
        notice.Suicide();
        // The view is gone after the next step, and Instance then makes a new one instead of
        // handing out the destroyed one.
        Stage.Step();
        Assert.NotSame(notice, SingleView<ViewTiny_CommonNull>.Instance);
    }

    [Fact]
    public void A_missing_view_is_told_with_its_path()
    {
        // Both lookups return null and log the path they tried; the folder differs between popups
        // and scene views.
        Assert.True(UI_ViewPool.Instance.GiveTinyUI("ViewTiny_Nowhere") == null && UI_ViewPool.Instance.GiveSceneUI_OnceUse("UI_Nowhere") == null);
        Assert.Equal(["Resources.Load(UI/ITiny/ViewTiny_Nowhere) fail", "Resources.Load(UI/IUI/UI_Nowhere) fail"], Errors);
        Errors.Clear();
    }

    [Fact]
    public void Shown_again_while_it_grows_it_still_reaches_its_full_size()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        int once = 0;
        notice.SetOnceAct_BringIn(() => once++);
        ViewEffectCtrl.Show_TinyA1(notice);
        Stage.Step(4);
        // Starting the effect again four steps in must neither leave the panel half faded nor run
        // the one-time callback twice.
        ViewEffectCtrl.Show_TinyA1(notice);
        Wait(0.6f);
        Assert.Equal((true, 1f, 1), (notice.Running, notice.mPanel.Alpha, once));
    }

    [Fact]
    public void An_effect_that_is_cut_short_still_calls_back_once()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        List<string> calls = [];
        ViewEffectCtrl.Show_TinyA1(notice, () => calls.Add("shown"));
        Stage.Step(11);
        // Each effect here interrupts the one before it. The interrupted one still has to report,
        // and before its successor does, so that nobody waits for a callback that was dropped.
        ViewEffectCtrl.Close_TinyA1(notice, () => calls.Add("closed"));
        Stage.Step(8);
        ViewEffectCtrl.Show_TinyA1(notice, () => calls.Add("again"));
        Wait(1);
        Assert.Equal(["shown", "closed", "again"], calls);
        Assert.True(notice.Running);
    }

    [Fact]
    public void A_popup_that_shrank_into_a_point_fades_in_whole_again()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        notice.In();
        ViewEffectCtrl.Close_TinyA3(notice, notice.Node.WorldPosition + Vector3.One);
        Wait(0.5f);
        Assert.False(notice.Node.Active);
        // The other effect has to undo what the shrinking left behind: the view runs at alpha 1
        // again and the touch lock is released.
        ViewEffectCtrl.Show_TinyA2(notice);
        Wait(0.2f);
        Assert.Equal((true, 1, false), (notice.Running, notice.mPanel.Alpha, ViewMask.IsLock));
        ViewEffectCtrl.Close_TinyA2(notice);
        Wait(0.2f);
        Assert.False(notice.Node.Active);
    }

    [Fact]
    public void A_tagged_popup_drops_in_and_stays_where_it_lands()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        notice.Tag = "FPG";
        float whenLanded = 0;
        // The callback comes on landing, while alpha is still 0.9; the rest of the fade to 1
        // follows after it.
        ViewEffectCtrl.Show_TinyA1(notice, () => whenLanded = notice.mPanel.Alpha);
        Wait(0.6f);
        var body = notice.mPanel.Node;
        Assert.Equal((0.9f, 1f, new Vector3(-15, 250, 0), Vector3.One), (whenLanded, notice.mPanel.Alpha, body.Position, body.Scale));
    }

    [Fact]
    public void A_view_put_aside_stays_alive_and_comes_back()
    {
        var notice = SingleView<ViewTiny_CommonNull>.Instance;
        notice.In();
        // Put aside by position, the node stays active while Running is false, so Active alone
        // does not tell whether a view is on show.
        notice.Out(bUsePos: true);
        Assert.Equal((true, false), (notice.Node.Active, notice.Running));
        notice.In();
        Assert.True(notice.Running);
    }

    [Fact]
    public void A_view_without_a_panel_is_only_moved()
    {
        var popup = new Node("popup").Add<Bare>();
        var scene = new Node("scene").Add<BareScene>();
        // The popup is listed twice, once for each overload of In. Without a panel there is
        // nothing to animate, so In must set the position at once, take no touch lock and not
        // raise the event.
        foreach (var (view, bringIn) in ((IView, Action)[])[(popup, popup.In), (popup, () => popup.In(1)), (scene, scene.In)])
        {
            view.SetParent(null);
            Assert.False(view.RunningByPosition);
            view._evtBringInAfter += () => Assert.Fail("brought in");
            bringIn();
            Assert.Equal((true, false), (view.RunningByPosition, ViewMask.IsLock));
            view.Node.Parent = null;
        }
    }

    [Fact]
    public void A_cell_comes_into_its_list_at_full_size()
    {
        var (cell, list) = (new Node("cell") { Scale = new(3), Active = false }.Add<Cell>(), new Node("list"));
        // A null parent changes nothing: the cell stays inactive at scale 3. A real list activates
        // it and resets the scale to 1.
        cell.SetParent(null);
        Assert.Equal((false, 3), (cell.Node.Active, cell.Node.Scale.X));
        cell.SetParent(list);
        Assert.Equal((list, true, 1), (cell.Node.Parent, cell.Node.Active, cell.Node.Scale.X));
    }

    [Fact]
    public void Escape_closes_the_popup_in_front_first()
    {
        var box = OpenBox();
        var below = SingleView<ViewTiny_CommonNull>.Instance;
        below.mPanel.Depth = 30;
        below.In();
        // Neither popup was pushed onto the stack, so Escape has to find them by itself. The box
        // was opened first and still closes first, so the order of opening does not decide.
        Assert.Equal(0, TinyPanelMgr.QueueSize);
        Assert.True(OpenPopups.Escape());
        Wait(0.3f);
        Assert.True(box == null && below.Running);
        Assert.True(OpenPopups.Escape());
        // The notice is still closing here but no longer counts, so there is nothing left to
        // close.
        Assert.False(OpenPopups.Escape());
    }

    [Fact]
    public void A_notice_runs_its_follow_up_once_however_it_is_closed()
    {
        int followed = 0;
        var box = ViewTiny_Common.InstantiateSimple("_BuyFail", () => followed++);
        Wait(0.6f);
        OpenPopups.Escape();
        // The second Escape and the tap reach a box that is already closing; neither may run the
        // follow-up again.
        OpenPopups.Escape();
        Tap(box.m_btnA);
        Wait(0.3f);
        Assert.Equal((1, true), (followed, box == null));
    }

    [Fact]
    public void Each_button_of_a_box_has_its_answer()
    {
        var box = OpenBox();
        List<string> answers = [];
        // One callback serves both answers: m_btnA passes true, m_btnClose passes false.
        box.ActJudge1 = (_, yes) => answers.Add(yes ? "yes" : "closed");
        box.ActJudge2 = _ => answers.Add(box.m_btnB.Text.Text);
        box.ActAquaJudge = _ => answers.Add("other");
        // Keeps the box open after an answer, so all five taps can reach it.
        box.BtnType(isOnce: false);
        box.Btn2Text("No!", isLocalize: false);
        Array.ForEach([box.m_btnA, box.m_btnB, box.m_btnClose], Tap);
        box.ShowAquaButtons("_Confirm", "_Btn_Cancel");
        Array.ForEach([box.m_btnAquaA, box.m_btnAquaB], Tap);
        // Of the second pair, the first button goes to ActAquaJudge and the second back to
        // ActJudge1 with true.
        Assert.Equal(["yes", "No!", "closed", "other", "yes"], answers);
        Assert.True(box.Running);
    }

    [Fact]
    public void Before_there_is_a_top_bar_no_screen_is_current()
    {
        // Without a top bar these two calls must do nothing, not even leave a lock behind;
        // SetCurrUI logs one error.
        ViewInner_CommonTop.SetCurrToLock();
        ViewInner_CommonTop.TryExit();
        Assert.False(ViewMask.IsLock || ViewInner_CommonTop.IsInGame());
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Bag);
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void A_box_comes_and_goes_while_time_stands_still()
    {
        Clock.Scale = 0;
        var box = ViewTiny_Common.InstantiateIt();
        box.PauseShow();
        // The clock's scale is 0, so the effect has to run on unscaled time or alpha would never
        // reach 1.
        Wait(0.2f);
        Assert.Equal(1, box.mPanel.Alpha);
        OpenPopups.Escape();
        Stage.Step(3);
        Assert.True(box == null);
    }

    [Fact]
    public void The_queue_goes_by_kind_and_survives_a_popup_that_vanishes()
    {
        var node = new Node("waiting");
        Waiting quest = node.Add<ViewTiny_Quest>(), first = node.Add<ViewTiny_ShopBuy>(), second = node.Add<ViewTiny_ShopBuy>();
        Waiting stranger = node.Add<ViewTiny_Stranger>();
        // Added as stranger, quest, first, second but shown as first, second, quest: the kind
        // decides, and the order of adding within a kind.
        Array.ForEach([stranger, quest, first, second], ViewQueue.Add);
        // The second call returns true as well but shows nothing new while the first popup is
        // still out.
        Assert.True(ViewQueue.BiliBili() && ViewQueue.BiliBili());
        Assert.Equal((true, false), (first.Shown, second.Shown));
        // The queue itself filled in this callback; calling it reports that the popup has left and
        // frees the place for the next.
        first.Act_QueueOut!();
        ViewQueue.BiliBili();
        Assert.Equal((true, false), (second.Shown, quest.Shown));
        // This popup vanishes without reporting, and the queue must still move on to the quest.
        second.DestroyNow();
        ViewQueue.BiliBili();
        quest.Act_QueueOut!();
        // The stranger's type name is unknown to the queue, so it is logged once and not shown.
        Assert.False(ViewQueue.BiliBili() || stranger.Shown);
        Assert.Contains(nameof(ViewTiny_Stranger), Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void The_stack_deals_depths_and_keeps_the_dim_layer_below_its_top()
    {
        ViewTiny_Common lower = OpenBox(), upper = OpenBox();
        var dim = ViewGrayBg.Instance;
        // Pushing upper twice counts once. Depths go up in tens, with the dim layer one below the
        // top: 34 under 35, then 24 under 25 after the pop.
        Array.ForEach([lower, upper, upper], TinyPanelMgr.Push);
        Wait(0.3f);
        Assert.Equal((2, 35, 34, 0.65f), (TinyPanelMgr.QueueSize, upper.mPanel.Depth, dim.m_panel.Depth, dim.m_sprN1.Alpha));
        TinyPanelMgr.Pop(upper);
        Assert.Equal(24, dim.m_panel.Depth);
        TinyPanelMgr.Pop(lower);
        Stage.Step();
        Assert.False(dim.Node.Active);

        TinyPanelMgr.Push(upper);
        TinyPanelMgr.Escape();
        Wait(0.4f);
        Assert.Equal((true, 0), (upper == null, TinyPanelMgr.QueueSize));
        lower.Node.DestroyNow();
        // Raised by hand with no popup on the stack, the dim layer must go away when it is tapped.
        dim.SetState(GrayBGState.Up, 30);
        Wait(0.3f);
        Tap(dim.m_sprN1);
        Stage.Step();
        Assert.False(dim.Node.Active);
    }

    [Fact]
    public void A_toast_calls_back_as_it_fades_and_then_goes()
    {
        bool called = false;
        CommonUIReminder.ShowCommonMark("_Level_Open", "parts/badge-dot", () => called = true, 7);
        Assert.Equal("parts/badge-dot", CommonUIReminder.m_Obj.Get<VeMu_Destroy>().band.SpriteName);
        Assert.Contains("level 7", Session.Toast);
        // The callback falls between 1.45 s and 1.95 s, by which time the toast is gone too.
        Wait(1.45f);
        Assert.False(called);
        Wait(0.5f);
        Assert.True(called && CommonUIReminder.m_Obj == null);
    }

    abstract class Waiting : Component, QueueTiny
    {
        public bool Shown { get; private set; }
        public ActionDefault? Act_QueueOut { get; set; }

        /// <summary>
        /// Being an iterator, it sets Shown when the queue starts to step through it, not when it
        /// is merely called.
        /// </summary>
        public Steps Act_QueueIn()
        {
            Shown = true;
            yield break;
        }
    }

    // The queue knows its kinds by their names.
    sealed class ViewTiny_Quest : Waiting;

    sealed class ViewTiny_ShopBuy : Waiting;

    sealed class ViewTiny_Stranger : Waiting;

    sealed class Bare : IView_Tiny;

    sealed class BareScene : IView_UI;

    sealed class Cell : IViewItem;
}
