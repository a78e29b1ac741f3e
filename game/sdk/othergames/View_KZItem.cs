/// <summary>One of the publisher's other games: a tap asks the phone for its page.</summary>
public sealed class View_KZItem : Component
{
    const int LongestName = 16;

    public OnclickOriginal button;
    public Label nameLabel;
    public Picture m_texture;
    /// <summary>Stands in for an icon that has not come.</summary>
    public Node NullItem;

    jsonObject_2 game = new();

    /// <param name="nID">Its place in the list.</param>
    public void Init(int nID)
    {
        if (NetWorkManage.GetGameList()?.adverts!.icon.ElementAtOrDefault(nID) is not { } entry)
            return;
        game = entry;
        nameLabel.Text = OutsideText.Cut(game.gamename, LongestName);
        button.onClick = _ => Jump();
        NetWorkManage.Instance.LoadImage(game.iconUrl, icon =>
        {
            if (this != null)
                (m_texture.Texture, NullItem.Active) = (icon, false);
        });
    }

    public void Jump()
    {
        if (Address.OfPage(game.jumpUrl) != null && game.packagename.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '.' or '_'))
            PhoneGuard.Try("Jump error", () => Phone.Call(Phone.Activity, "jumpApk", game.jumpUrl, game.packagename));
        else
            Journal.Write("Jump error: no page, or no package", Severity.Warning);
    }
}
