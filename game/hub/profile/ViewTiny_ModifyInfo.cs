/// <summary>Changes the player's name. The first change is free.</summary>
public class ViewTiny_ModifyInfo : IView_Tiny
{
    /// <summary>
    /// Both bounds are allowed, and they are measured by CheckLength: 4 to 12 Latin letters, or 2
    /// to 6 Chinese characters.
    /// </summary>
    const int Shortest = 4, Longest = 12;

    public OnclickEnhance m_btnClose, m_btnOK;
    /// <summary>No button: a dice may be rolled more than once a second.</summary>
    public HitBox m_btnDice;
    public TextField m_strInput;
    public Label m_lblFloat, m_lblCostNum;
    /// <summary>Jewels.</summary>
    public int m_iModifyCost;

    static SettingData Settings => UserInfo.SetData;
    /// <summary>
    /// Zero until a change has been counted, then m_iModifyCost each time.
    /// </summary>
    int Price => Settings.m_iTimesChangeName > 0 ? m_iModifyCost : 0;

    /// <summary>Chinese characters count double.</summary>
    public static int CheckLength(string name) => name.Sum(letter => IsChinese(letter) ? 2 : 1);

    /// <summary>The key of the text that says what is wrong with a name; null for a good one.</summary>
    public static string? Objection(string name) => CheckLength(name) switch
    {
        0 => "_Friend_Message_34",
        < Shortest => "_Friend_Message_17",
        > Longest => "_Friend_Message_18",
        _ => ProhibitedWord.OfLanguage().searchWord(name).Count > 0 ? "_Friend_Message_16" : null,
    };

    /// <summary>
    /// Tests one range of code points, both ends included. Characters outside it count as one in
    /// CheckLength.
    /// </summary>
    public static bool IsChinese(char c) => c is >= '\u4e00' and <= '\u9fa5';

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Out();
        m_btnOK.onClick = _ => Confirm();
        m_btnDice.Clicked += Roll;
        m_strInput.Changed += text => m_lblFloat.Text = text;
        // Submitting the text presses the OK button, so it takes the same way through Confirm as a
        // click.
        m_strInput.Submitted += _ => MainButton.Press(m_btnOK);
        m_strInput.Cancelled += _ => OnTinyEscape();
    }

    /// <summary>
    /// Offers the current name as a start. Costs is set before the label is written, because it
    /// decides whether the number appears as a price in jewels or as a plain number.
    /// </summary>
    public void Show()
    {
        Propose(Settings.m_strName);
        m_btnOK.Costs = Price > 0;
        // Before the free change it only says what later ones will cost.
        if (m_btnOK.Costs)
            PriceLabel.Write(m_lblCostNum, m_iModifyCost, PriceTag.Jewels);
        else
            m_lblCostNum.SetNumber(m_iModifyCost);
        PopUp();
    }

    public override void In()
    {
        base.In();
        m_strInput.SelectAll();
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
    }

    void Roll()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.RandomAttr);
        Propose(NickNameData.Instance.RandomName());
    }

    /// <summary>
    /// Writes the field and the label together, so both show the same name.
    /// </summary>
    void Propose(string name) => m_lblFloat.Text = m_strInput.Text = name;

    /// <summary>
    /// Checks run from harmless to costly: an unchanged name just closes the view, a bad name is
    /// refused with its reason, and only a good one is held against the purse. With a price of 50
    /// and 20 jewels, the player is told that 30 are missing.
    /// </summary>
    void Confirm()
    {
        // Spaces at the ends are cut off before the comparison and the length check, so they
        // neither count nor get stored.
        string name = m_strInput.Text.Trim();
        int price = Price;
        if (name == Settings.m_strName)
            Out();
        else if (Objection(name) is { } reason)
            ViewTiny_Common.InstantiateSimple(reason, m_strInput.SelectAll);
        else if (price > Player.m_nJewel)
            ViewTiny_Common.FastType_NotEnoughCash(price - Player.m_nJewel);
        else
            ModifyName(name, price);
    }

    void ModifyName(string name, int price)
    {
        // Payment, counter and name change within one trade, and the save is asked for before it
        // ends. A free change books no jewels, but it raises the counter, so the next one has its
        // price.
        using (UserInfo.OneTrade())
        {
            if (price > 0)
                MsgManager.Instance.AddJewel("修改名称", -price);
            Settings.m_iTimesChangeName++;
            Settings.m_strName = name;
            UserInfo.SaveNow("ModifyName");
        }
        Out();
    }
}
