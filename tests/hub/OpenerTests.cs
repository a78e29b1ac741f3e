/// <summary>What screens offer to those who open them: callbacks, ways to a row, a turn in the queue.</summary>
public class OpenerTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each one has a session of
    /// its own, which Dispose ends.
    /// </summary>
    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_completed_page_is_cheered_once_at_the_next_rest(bool byButton)
    {
        game.Aim();
        // The flag is set while the player aims. The popup has to wait until Escape brings the
        // player back to rest.
        HandBookInfo.Instance.m_bNewCompletePokedex = true;
        game.Escape();
        game.Until(() => OpenPopups.Top is ViewTiny_FishBookCompleted);
        var popup = (ViewTiny_FishBookCompleted)OpenPopups.Top!;
        bool told = false;
        popup.m_delegateClose = () => told = true;
        // The flag is already cleared when the popup appears, which keeps it from being cheered
        // again. The button is locked at first, hence the wait before it is tapped.
        Assert.False(popup.m_btnGoHandBook.isEnabled || HandBookInfo.Instance.m_bNewCompletePokedex);
        game.Wait(1);
        if (byButton)
            game.Tap(popup.m_btnGoHandBook);
        else
            game.Escape();
        game.Wait(0.6f);
        // Only the button runs the callback, but both ways destroy the popup and free the queue
        // for the next one.
        Assert.Equal((byButton, true, false), (told, popup == null, ViewQueue.BiliBili()));
    }

    [Fact]
    public void A_cheer_that_is_waved_away_as_it_comes_lights_no_firework()
    {
        game.ReturnToSpot();
        var popup = SingleView<ViewTiny_FishBookCompleted>.Instance;
        popup.specialIn();
        // Escape is sent as soon as the popup starts to run, before the firework is lit. A start
        // that went on after the closing would leave the firework burning.
        game.Until(() => popup.Running);
        popup.OnTinyEscape();
        game.Wait(1);
        Assert.False(popup.Alive || RoleValueCtrl.Instance.m_goFireWork.Active || ViewQueue.BiliBili());
    }

    [Fact]
    public void The_portraits_tell_of_their_buttons_but_not_of_the_back_key()
    {
        int told = 0;
        foreach (var leave in new Action<UI_HeadChoice>[] { view => game.Tap(view.m_btnSure), view => game.Tap(view.m_btnClose), _ => game.Escape() })
        {
            // The callback is set again before each showing; of the three ways out, the two
            // buttons call it.
            UI_HeadChoice.Instance.ActChoice = _ => told++;
            UI_HeadChoice.Instance.show();
            leave(game.Popup<UI_HeadChoice>());
            game.Wait(1);
        }
        Assert.Equal(2, told);
    }

    [Fact]
    public void The_bag_finds_rows_by_uid_and_by_id()
    {
        var bag = game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        long starter = UserInfo.StarterUID(PropType.PT_Rod);
        bag.m_BagItemDetailInfo.m_viewInnerInfo.m_bShowDuration = false;
        bag.OnClickByItemUID(starter);
        game.Wait(2);
        Assert.Equal((starter, ""), (bag.goItemCache.m_data.m_nPropUID, bag.m_BagItemDetailInfo.m_viewInnerInfo.m_lblAmount.Text));

        bag.ShopDetailSetByFind("Rod_0008_01");
        // The uid NoItem must leave the row found by id selected. If it cleared the selection, the
        // search just before it would be lost.
        bag.OnClickByItemUID(ViewTiny_Bag.NoItem);
        game.Wait(2);
        Assert.Equal((BagViewType.Shop, "Rod_0008_01"), (ViewTiny_Bag.VIEWTYPE, bag.goItemCache.m_data.m_strPropID));

        bag.RefreshRenwuShow();
        Assert.Equal(BagViewType.Bag, ViewTiny_Bag.VIEWTYPE);
    }

    [Fact]
    public void A_rod_that_is_better_by_its_attribute_shows_as_better()
    {
        // The rod in use is stripped of attribute and upgrade, so it is measured by its plain
        // damage alone. The equipment's attributes must be worked out again after this change by
        // hand.
        var used = User.GetProp(Player.m_EquipOnEquip.UidOf(PropType.PT_Rod))!;
        (used.m_strPropID, used.m_strAttr, used.m_nUpgrade) = ("Rod_0008_01", "", 0);
        EquipInfo.ResetEquipAttrSet();
        float power = PropCommon.TryData(used.m_strPropID)!.m_fDMG;
        // This is the strongest rod that is still weaker by its plain value, so only its attribute
        // can make it the better one.
        var weaker = PropCommon.m_listPropRod.Where(rod => rod.m_fDMG < power).MaxBy(rod => rod.m_fDMG)!;
        var rod = new GeneralProp { m_strPropID = weaker.m_strID, m_strAttr = "D_O90/", m_nCount = 1 };
        float share = PropCommon.AnalysisExtraAttr(rod.m_strAttr)[0].m_extraAttrVal;
        User.AddItem_Enhance(rod);
        game.OpenBag();
        var info = game.OpenRow(game.ScrollToRow(row => row.m_nPropUID == rod.m_nPropUID)).m_viewInnerInfo;
        // The bonus is rounded up before the used rod's power is taken off. With invented values,
        // a damage of 90, a share of 0.2 and a power of 100 give 90 + 18 - 100 = +8.
        Assert.Equal($"{StoreInfo.strDiffPlus}+{weaker.m_fDMG + MathF.Ceiling(weaker.m_fDMG * share) - power:n0}", info.m_lblDifferences[0].Text);
    }

    [Fact]
    public void Dialogs_are_filled_unopened_and_tell_of_their_end()
    {
        // The dialog is filled with the item's data but does not become the top popup; opening it
        // remains the caller's choice.
        var detail = ViewTiny_HandBookFishInfo.ShowItemDetail("Bait_0011_01");
        Assert.Equal(("Bait_0011_01", true), (detail.m_data.m_strPropID, OpenPopups.Top != detail));
        detail.Suicide();
        // The lengths add up to 36 for 30 characters, so AddLine puts in six characters besides
        // the line breaks.
        Assert.Equal([19, 15, 2], ViewTiny_HandBookFishInfo.AddLine(new string('鱼', 30)).Split('\n').Select(line => line.Length));

        var question = ViewTiny_ShopKeyToSell.Instantiate();
        ViewTiny_ShopKeyToSell? hidden = null;
        // The callback must be set before the dialog enters the queue. It receives the dialog
        // itself, and here Escape triggers it too.
        question.ActHide = dialog => hidden = dialog;
        UI_Root.Run(question.Act_QueueIn());
        game.Wait(1);
        game.Escape();
        Assert.Same(question, hidden);
    }
}
