/// <summary>The photograph at the top of a page. When the page turns it slides away, and that of the next place slides in.</summary>
public class Anima_BookIcon : Component
{
    const float m_fTimeMove = 0.5f, Slide = 48, Tilt = 15;

    /// <summary>The photograph of the current place and the one that leaves, each with a sprite "icon".</summary>
    public Widget m_current, m_leaving;
    /// <summary>Stands in their place over the catalogue.</summary>
    public Node m_goCover;

    int _iCurPage = 1;

    public void InitBookIcon(int iCurPage)
    {
        ResetPos();
        _iCurPage = iCurPage;
        m_goCover.Active = false;
        Hang(m_current, iCurPage, 1);
    }

    /// <param name="bDir">True: to the page before.</param>
    public void PlayPlaceIconAnima(bool bDir)
    {
        int left = _iCurPage, way = bDir ? -1 : 1;
        InitBookIcon(Math.Clamp(left + way, 1, MapInfo.MapNum));
        Hang(m_leaving, left, 1);
        m_leaving.Node.MoveXTo(-way * Slide, m_fTimeMove);
        m_leaving.Node.TurnTo(new(0, 0, way * Tilt), m_fTimeMove);
        m_leaving.FadeTo(0, m_fTimeMove);
        m_current.Alpha = 0;
        m_current.Node.Position = new(way * Slide, 0, 0);
        m_current.Node.MoveXTo(0, m_fTimeMove);
        m_current.FadeTo(1, m_fTimeMove);
    }

    public void ResetPos()
    {
        m_goCover.Active = true;
        Hang(m_current, _iCurPage, 0);
        Hang(m_leaving, _iCurPage, 0);
    }

    static void Hang(Widget photo, int page, float alpha)
    {
        Tween.KillAll(photo);
        Tween.KillAll(photo.Node);
        photo.Node.ResetPose();
        photo.Alpha = alpha;
        photo.Node.Get<Sprite>("icon").SpriteName = GameData.ListHandBook[page - 1].m_strIconID;
    }
}
