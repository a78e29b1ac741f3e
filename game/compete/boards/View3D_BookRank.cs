/// <summary>One board of a fish, over its page in the book. A tap beside it closes it too.</summary>
public sealed class View3D_BookRank : OncePopup
{
    public LongList m_list;
    public Label m_lblTitle, m_lblFishName;
    public OnclickOriginal m_btnBgClose;

    public List<Go.Rank> Lines { get; private set; } = [];

    public static void Show(string fishID, Go.Rank.ResBookRank data, bool isWorld)
    {
        // Comes before the board is built, because the player's own line is recognised and marked
        // by the UID in this entry.
        data.Self.PlayerInfo = GoUtil.Get_PlayerInfo();
        // The world's list is taken in the order it came. The friends are sorted and numbered
        // anew, and the player joins them only with a weight above 0, so without friends or a
        // catch the list is empty and a message replaces the pop-up.
        var lines = isWorld ? data.WTop : RankCtrl.FriendsBoard(data.F, data.Self);
        if (lines.Count == 0)
            X.Msg(isWorld ? "这条鱼还没有被人发现" : "暂无好友的排名数据", X.Green);
        else
            SingleView<View3D_BookRank>.Instance.Show(fishID, lines, isWorld);
    }

    void Show(string fishID, List<Go.Rank> lines, bool isWorld)
    {
        Lines = lines;
        m_lblTitle.Text = ViewTiny_Rank.TitleOf(isWorld);
        m_lblFishName.Text = User.IsNewFish(fishID) ? "???" : LocalizationFish.Get(fishID);
        m_btnBgClose.onClick = _ => Close();
        m_list.Show<RankBaseItem>(lines.Count, (row, index) => row.Set(lines[index]));
        m_list.Value = 0;
        PopUp();
    }
}
