using static CallBoardCSProtocal;

/// <summary>The page of the board: words, a picture or a friend who speaks, above one button or two.</summary>
public sealed class CallBoardItem : Component
{
    public Node JustDisplayUI, CanReturnUI;
    /// <summary>For words, for the picture, and for both.</summary>
    public Node[] pages = [];
    public ScrollingText[] contents = [];
    public Label TitleLb;
    public OnclickEnhance BtnCloset_Only, BtnClose, BtnReturn, SpecialBtn;

    public CallBoardItemData Mydata { get; private set; } = new();

    /// <param name="isspecialin">The page also leads to the jewel shop.</param>
    public void Init(CallBoardItemData ServerData, bool isspecialin)
    {
        Mydata = ServerData;
        var (page, buttons) = Math.DivRem(Mydata.CurrentUIEnum - TextBtn_One, 2);
        (JustDisplayUI.Active, CanReturnUI.Active) = (buttons == 0, buttons == 1);
        foreach (var (index, one) in pages.Index())
            one.Active = index == page;
        SpecialBtn.Node.Active = isspecialin && HttpPaymentCtrl.HasStore;

        TitleLb.Tags = false;
        TitleLb.Text = Or(Mydata.title, "_Operating_Activities");
        contents[page].Show(Or(Mydata.text_content, "_Operate_Test"));
        BtnCloset_Only.SetText(Or(Mydata.Button_Name_1, "_Guide_04"), fromLocalization: false);
        BtnReturn.SetText(Or(Mydata.Button_Name_2, "_Operate_JumpTo"), fromLocalization: false);
        // The server has one caption for both buttons, and nobody could tell them apart by it.
        BtnClose.SetText(Or(Mydata.Button_Name_1 == Mydata.Button_Name_2 ? "" : Mydata.Button_Name_1, "_Guide_04"), fromLocalization: false);
    }

    static string Or(string text, string key) => text == "" ? LocalizationFish.Get(key) : text;
}
