/// <summary>The pile of photographs at the top of a page: its place, and below it the next two. They move up one seat when the page turns.</summary>
public class Anima_BookIcon : Component
{
    const float m_fTimeMove = 0.5f;
    /// <summary>The seat of the page's own place. The first and the last seat are out of sight.</summary>
    const int Front = 1;

    /// <summary>In the order of their seats, which are where the view has put them. Each has a sprite "icon".</summary>
    public Widget[] m_arrBookIconSpr = [];
    /// <summary>Stands in the pile's place over the catalogue.</summary>
    public Node m_goCover;

    (Vector3 Position, Vector3 Angles, float Alpha)[] m_arrBeginTm = [];
    int _iCurPage = 1;

    protected override void OnCreated()
    {
        m_arrBeginTm = Array.ConvertAll(m_arrBookIconSpr, photo => (photo.Node.Position, photo.Node.PlainAngles, photo.Alpha));
        ResetPos();
    }

    public void InitBookIcon(int iCurPage)
    {
        _iCurPage = iCurPage;
        m_goCover.Active = false;
        foreach (var (seat, photo) in m_arrBookIconSpr.Index())
        {
            Tween.KillAll(photo);
            Tween.KillAll(photo.Node);
            (photo.Node.Position, photo.Node.Angles, photo.Alpha) = m_arrBeginTm[seat];
            var page = GameData.ListHandBook.ElementAtOrDefault(iCurPage - 1 + seat - Front);
            photo.Node.Active = page != null;
            photo.Node.Get<Sprite>("icon").SpriteName = page?.m_strIconID ?? "";
        }
    }

    /// <param name="bDir">True: to the page before.</param>
    public void PlayPlaceIconAnima(bool bDir)
    {
        int way = bDir ? -1 : 1;
        // Every move starts from the same picture: the pile of the page that is left.
        InitBookIcon(_iCurPage);
        int page = _iCurPage + way;
        if (page is < 1 or >= MapInfo.MapNum)
            Journal.Write(bDir ? "亲，已翻至最左边了" : "亲，已翻至最右边了");
        _iCurPage = Math.Clamp(page, 1, MapInfo.MapNum);
        foreach (var (seat, photo) in m_arrBookIconSpr.Index())
        {
            var next = m_arrBeginTm[Math.Clamp(seat - way, 0, m_arrBeginTm.Length - 1)];
            photo.Node.MoveTo(next.Position, m_fTimeMove);
            photo.Node.TurnTo(next.Angles, m_fTimeMove);
            photo.FadeTo(next.Alpha, m_fTimeMove);
        }
    }

    /// <summary>Puts the pile away.</summary>
    public void ResetPos()
    {
        m_goCover.Active = true;
        foreach (var photo in m_arrBookIconSpr)
            photo.Node.Active = false;
    }
}
