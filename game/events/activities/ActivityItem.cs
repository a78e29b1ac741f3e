/*
 * Fills one cell of the activity list and carries out its press. Init copies the entry's texts and
 * sprites into the widgets and decides from the player's level whether the cell may be used. A
 * press then goes through ReturnAnotherScene, which drops it for a wrong level or during a drag of
 * the list, and otherwise branches on the entry's returnenum. Init must run before a press, for it
 * wires the button.
 */
using System.Globalization;

public enum ActivityUIenum { Sign_herald = 1, Sign_underway, Sign_Alreadyover }

/// <summary>One activity in the list. A press leads to what it advertises.</summary>
public sealed class ActivityItem : Component
{
    /// <summary>Where an entry leads.</summary>
    public const int FirstGift = 7, JewelShop = 8, Challenge = 10, Board = 11, Page = 12, Nowhere = 13;
    /// <summary>The first cells slide in one after the other; the rest are out of sight.</summary>
    const int LastSliding = 3;
    const int LongestTitle = 30, LongestContent = 110;

    public Label TitleLb, ContentLb, OverTimeLb;
    public Sprite RoleIconSp, ActStateSp;
    public OnclickEnhance ReturnToActivitySceneBtn;
    public ClipPlayer anim;

    ActivityItemData mydata = new();
    bool iscanclick;

    /// <summary>The press has opened a full screen, which the list must not cover.</summary>
    public ActionDefault? Left { get; set; }

    public void Init(ActivityItemData data, int index)
    {
        mydata = data;
        // Both bounds count as inside. Reckoned once here, so a level gained while the list is
        // open takes effect only at the next Init.
        iscanclick = data.Participatelevel_Min <= Player.m_nLevel && Player.m_nLevel <= data.Participatelevel_Max;
        ReturnToActivitySceneBtn.onClick = _ => ReturnAnotherScene();
        TitleLb.Text = OutsideText.Cut(data.title, LongestTitle);
        ContentLb.Text = OutsideText.Cut(data.content, LongestContent);
        OverTimeLb.Text = LocalizationFish.Get("_Activity_Span", Written(data.starttime), Written(data.overtime));
        RoleIconSp.SpriteName = data.picturename;
        // The enum's member name is the sprite name: status 1 gives "Sign_herald". A number
        // without a member gives its digits.
        ActStateSp.SpriteName = $"{(ActivityUIenum)data.status}";
        // Indexes 0 to 3 slide, thus four cells.
        if (index <= LastSliding && Node.Tag != "Activity_I")
            anim.Play($"Item_Index{index}");
    }

    static string Written(int seconds) => Commondata_Activitys.LocalMinute(seconds).ToString(LocalizationFish.Get("_Activity_Time"), CultureInfo.InvariantCulture);

    void ReturnAnotherScene()
    {
        // Stands before the drag check, so the hint also comes during a drag. Other targets refuse
        // silently.
        if (!iscanclick && mydata.returnenum == Challenge)
            CommonUIReminder.ShowCommonMark("_Level_Open", arg: mydata.Participatelevel_Min);
        if (!iscanclick || Commondata_Activitys.isdrag)
            return;
        switch (mydata.returnenum)
        {
            case FirstGift:
                if (HttpPaymentCtrl.HasStore)
                    PackOffers.ShowFirstPurchase(GiftStatisPlace.ActivityPress, fromBoard: false);
                break;
            case JewelShop:
                UIBuyManager.Instance.ShowChargeUI(BuyType.Jewel);
                break;
            case Challenge:
                // The list closes only if the challenge really opened.
                if (UI_MainMenu.Instance.GoChanllenge())
                    Left?.Invoke();
                break;
            case Board:
                Viewtiny_CallBoard.Instance.specialIn();
                break;
            case Page:
                Device.OpenPage(mydata.WebUrl);
                break;
            case not Nowhere:
                Journal.Write("ActivityItem ReturnAnotherScene Failed", Severity.Error);
                break;
        }
    }
}
