/// <summary>One pack in the gift store. It hangs from its node and is as long as its goods need.</summary>
public class ViewTiny_StoreGift : IViewItem
{
    const int Columns = 2;
    const float Gap = 14;

    static readonly string[] themes = ["Green", "Blue", "Purple"];

    public Sprite m_sprBg, m_sprIcon, m_sprTag;
    public Label m_lblTitle, m_lblTime, m_lblCurrentPrice, m_lblOriginalPrice;
    public OnclickEnhance m_btnBuy;
    public Grid m_gridReward;
    public Node m_template, m_goTime, m_tmFoot;

    /// <summary>
    /// Empty until InitUI has accepted a pack; while it is, OnLate leaves the time alone.
    /// </summary>
    string m_strEndTime = "";
    long shownSecond;

    /// <summary>From its upper edge to that of the next; nothing for one that could not be filled.</summary>
    public float Pitch => Node.Active ? m_sprBg.Height + Gap : 0;

    /// <summary>
    /// Meant for a fresh copy of the template: ShowRewards adds to the height and moves the foot
    /// from where they stand, so a second call would lengthen the panel again.
    /// </summary>
    public void InitUI(StoreGiftInfo info)
    {
        // A pack without a title or times is hidden, which makes Pitch 0, so the next one takes
        // its place in the column.
        if (string.IsNullOrEmpty(info.Title) || string.IsNullOrEmpty(info.StartTime) || string.IsNullOrEmpty(info.EndTime))
        {
            ViewTiny_Common.InstantiateSimple("_GameEntry_NetLinkErro");
            Node.Active = false;
            return;
        }
        // Colours count from 1: 1 is Green, 3 is Purple. For 0 or 4 there is no theme, and the
        // template's own sprites stay.
        if (themes.ElementAtOrDefault(info.Color - 1) is { } theme)
            (m_sprBg.SpriteName, m_sprIcon.SpriteName) = ("StoreGift_Bg" + theme, "StoreGift_Icon" + theme);
        m_lblTitle.Text = info.Title;
        m_sprTag.SpriteName = Atlas.Main.Has(info.Tag ?? "") ? info.Tag! : "";
        m_strEndTime = info.EndTime;
        ShowTime();

        bool forMoney = info.IsRMB != 0;
        if (forMoney)
            m_lblCurrentPrice.Text = LocalizationFish.Get("Current_Price_Money", info.CurrentPrice);
        else
            PriceLabel.Write(m_lblCurrentPrice, info.CurrentPrice, PriceTag.Jewels, price => LocalizationFish.Get("Current_Price_Jewel", price));
        m_lblOriginalPrice.Text = LocalizationFish.Get(forMoney ? "_Original_Price" : "_Original_Jewel", info.OriginalPrice);
        m_btnBuy.onClick = _ => Buy(info, forMoney);
        ShowRewards(info.ListPropReward);
    }

    protected override void OnLate()
    {
        // The text is written again only when the whole second differs from the one last shown.
        if (m_strEndTime != "" && shownSecond != (long)Clock.RealTime)
            ShowTime();
    }

    void ShowTime()
    {
        shownSecond = (long)Clock.RealTime;
        m_lblTime.Text = StoreGiftInfo.TimeLimitMinutes(m_strEndTime);
        m_goTime.Active = m_lblTime.Text != "";
    }

    void ShowRewards(List<RewardItem> rewards)
    {
        foreach (var reward in rewards)
        {
            // A reward whose id does not parse gets no cell, and so no room below, where cells are
            // counted and not rewards.
            if (StoreGiftInfo.ParseStoreItem(reward.m_strItemId) is null)
                continue;
            var item = PackGoods.ItemOf(reward.m_strItemId, reward.m_iCount, reward.m_iUpgrade);
            var cell = m_template.Copy(m_gridReward.Node);
            cell.Get<ViewTiny_DisplayPropBox>().Init(item, reward.m_iUpgrade, reward.m_iCount);
            cell.Get<OnclickOriginal>().onClick = _ => PackGoods.Preview(item);
        }
        m_gridReward.Arrange();
        // Rounds up to whole rows: 3 cells give (3 + 2 - 1) / 2 = 2 rows, 5 give 3. The background
        // grows by their height and the foot sinks as far.
        float goods = (m_gridReward.Node.Count + Columns - 1) / Columns * m_gridReward.CellSize.Y;
        m_sprBg.Height += goods;
        m_tmFoot.Position -= new Vector3(0, goods, 0);
    }

    void Buy(StoreGiftInfo info, bool forMoney)
    {
        var store = Node.GetAbove<ViewTiny_GiftStore>();
        string id = info.ProductId;
        if (!store.isShow)
            return;
        // While the store was open, its time may have run out or the server have sent another list.
        if (!info.IsOnSale || NetConfig.Instance.DicGiftStoreInfo.GetValueOrDefault(id) != info)
        {
            // Show destroys this panel with the others and builds the list anew, so nothing may
            // follow but the return.
            store.Show();
            return;
        }
        // Counted ahead of the delivery check and the payment, so purchases that are then refused
        // are in it too.
        GoUtil.Evt(id + (forMoney ? ":Click:Money" : ":Click:Jewel"), "1");
        if (forMoney)
        {
            var order = new TPayMsg { m_strProductId = id, m_strGiftPayCode = info.PayCode, m_iBuyRMB = info.CurrentPrice, m_strProductDesc = info.Title };
            HttpPaymentCtrl.Instance.Pay(order, "");
            return;
        }
        // Asked before the jewels go, because they are taken first and the goods given after.
        if (!ProductCollection.CanDeliver(id))
        {
            ViewTiny_Common.InstantiateSimple("_PayError_Request");
            return;
        }
        MsgManager.Instance.SpendMoney("", bCash: true, info.CurrentPrice, () =>
        {
            GoUtil.Money(0, -info.CurrentPrice, "StoreGift:" + id);
            // Runs on PreStart, not on this panel, which the store's next Show destroys.
            PreStart.GoCoroutine(FaHuoXiTong.Instance.GivePayResult(id, paid: false));
        });
    }
}
