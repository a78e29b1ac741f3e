/// <summary>
/// Checks short effects that start, finish and clean up by themselves, such as floating messages,
/// toasts, flashes, particle layers and reward fly-ins. Each test starts one effect, moves the
/// clock to just before or after an expected moment, and compares callbacks and visible state. The
/// last test ties a popup to TinyPanelMgr and checks its touch lock, child depth and log.
/// </summary>
public class SmallEffectTests : FreshInterface
{
    [Fact]
    public void A_floating_message_ends_with_its_clip_and_is_used_again()
    {
        int ends = 0;
        VemuUtil.Msg("one", Colour.White, callback: () => ends++);
        var message = Stage.First<FloatMsg>();
        Wait(1);
        Assert.Equal((true, 0), (message.Node.Active, ends));
        Wait(0.4f);
        Assert.Equal((false, 1), (message.Node.Active, ends));
        // The clip ended between 1 s and 1.4 s and the message was hidden, not destroyed, so this
        // call can take the same object again.
        VemuUtil.Msg("two", Colour.White);
        Assert.Equal((true, "two"), (message.Node.Active, message.m_lblMsg.Text));
        Assert.Same(message, IViewItem.GiveValue<FloatMsg>("floatmsg"));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.4f)]
    public void What_follows_a_toast_survives_its_removal(float seconds)
    {
        bool followed = false;
        CommonUIReminder.ShowCommonMark("_Tips", act: () => followed = true);
        Wait(seconds);
        // Removes the toast before its callback is due. The callback must run all the same, so it
        // cannot depend on the toast's node staying alive.
        CommonUIReminder.DestroyGameObj();
        Stage.Step();
        Assert.True(CommonUIReminder.m_Obj == null);
        Wait(2);
        Assert.True(followed);
    }

    [Fact]
    public void A_flash_calls_back_at_its_height_and_hides_itself()
    {
        var white = new Node("white", UI_Root.IViewTiny).Add<Shade>();
        new Node("effects").Add(new ScreenEffectManager { brightAlpha = white.Node.Add<NuTweenAlpha>() });
        Stage.Step();
        // Starts outside the accepted range, so a callback that never comes fails the test.
        float alpha = -1;
        ScreenEffectManager.instance.ShowBirght(1, 0.5f, () => alpha = white.Alpha);
        Wait(1.1f);
        Assert.InRange(alpha, 0.5f, 0.52f);
        Assert.False(white.Node.Active);
    }

    [Fact]
    public void An_effect_is_raised_when_it_first_runs()
    {
        var template = new Node("sparks", Stage.Shelf).Add<ParticleEmitter>().Node;
        var holder = new Node("holder").Add(new AutoEffectRenderUp { bLoadTemplate = true, templateParticle = template }).Node;
        var sparks = holder.Get<ParticleEmitter>("sparks");
        Stage.Step();
        // The copy keeps another queue value until its holder is active and a step has run.
        // SetRenderQueue then raises 3200 to 3500.
        Assert.NotEqual(3200, sparks.RenderQueue);
        holder.Active = true;
        Stage.Step();
        Assert.Equal(3200, sparks.RenderQueue);
        holder.Add<SetRenderQueue>();
        Stage.Step();
        Assert.Equal(3500, sparks.RenderQueue);
    }

    [Fact]
    public void Sprites_blink_and_clips_start_by_themselves()
    {
        var sprite = new Node("blinker").Add<Sprite>();
        sprite.SpriteName = "lamp_7";
        sprite.Node.Add(new AutoPlaySprite { m_spPlay = sprite });
        Wait(0.2f);
        string first = sprite.SpriteName;
        Wait(0.5f);
        // The 7 is replaced by 1 or 2. Sorting the two samples accepts either as the first, as
        // long as they differ.
        Assert.Equal(["lamp_1", "lamp_2"], new[] { first, sprite.SpriteName }.Order());

        var clips = Resources.Make("UI/FloatMsg").Get<FloatMsg>().m_animIn;
        // Stopped first, so that Playing can come only from the component added next.
        clips.Stop();
        clips.Node.Add<AutoPlayAnimation>();
        Assert.True(clips.Playing);
    }

    [Fact]
    public void A_fly_in_stands_where_it_is_put_and_shows_only_what_is_switched_on()
    {
        var gold = Resources.Make("UI/ITiny/Viewtiny_GetRewardAnimation", UI_Root.IViewTiny).Add<GiveGoldAnimation>();
        (gold.InitPanelPosition, gold.InitScale_) = (new(7, 0, 0), new(2));
        // Position and scale are set beforehand because Init is what applies them.
        gold.Init(5, null, null, false);
        Assert.Equal((7, 2), (gold.Node.Position.X, gold.Node.Scale.X));
        (Action<bool> Set, string Part)[] switches =
            [(gold.SetParticleEff, "ParticleEffObj"), (gold.SetParticleEff_1, "ParticleEffObj_1"), (gold.SetInitAnim, "RewradItem_AtlaPic"), (gold.SetInitPic, "RewradItem_Pic")];
        foreach (bool show in (bool[])[true, false])
            foreach (var (set, part) in switches)
            {
                set(show);
                // The part must be found even while it is switched off.
                Assert.Equal(show, gold.Node.FindBelow(part).ActiveInTree);
            }
    }

    [Fact]
    public void A_stacked_pop_up_takes_its_list_along_and_is_logged()
    {
        var box = ViewTiny_Common.InstantiateIt();
        var list = new Node("list", box.mPanel.Node).Add<Panel>();
        box.In(0.8f);
        Wait(0.35f);
        // The popup already counts as in place while touches are still locked; the lock ends
        // between 0.35 s and 0.45 s, well before the 0.8 s passed in.
        Assert.True(box.RunningByPosition && ViewMask.IsLock);
        Wait(0.1f);
        Assert.False(ViewMask.IsLock);

        // Must come before Push, which assigns the box a depth that the list then follows, one
        // above it.
        box.EnableAdjustChildPanel(true);
        TinyPanelMgr.Push(box);
        Assert.Equal(box.mPanel.Depth + 1, list.Depth);
        // LogQueue writes through the error log, so the entry is checked and then cleared.
        TinyPanelMgr.LogQueue();
        Assert.Contains("->ViewTiny_Common", Assert.Single(Errors));
        Errors.Clear();
    }
}
