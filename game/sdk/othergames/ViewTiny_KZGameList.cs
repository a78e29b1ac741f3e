/// <summary>The publisher's other games: as a panel that slides in, or as a strip that wanders along the foot of another screen.</summary>
public class ViewTiny_KZGameList : IView_Tiny
{
    public const int Sheet = 1, Strip = 2;
    public const float StripHeight = 62;
    const int SheetDepth = 60, StripDepth = 20;
    const int InRow = 4, LeastRows = 3;
    const float RowHeight = 135, Margin = 62;
    /// <summary>Of the strip's whole way, in a step.</summary>
    const float Pace = 0.003f;

    public OnclickEnhance closeButton;
    public HitBox closeBGButton;
    public Node m_one, m_two;
    /// <summary>The templates of a cell, for the sheet and for the strip.</summary>
    public Node objitem, objitem_bottom;
    /// <summary>Rides on the sheet's upper edge.</summary>
    public Node m_head;
    public Widget m_bg;
    public Grid m_Grid, m_Grid_bottom;
    public ScrollView scrollView_bottom;
    public NuTweenPosition twPosion;

    int m_type = Strip;
    bool isopen, isMoveLeft;

    public static bool isShowCross => Edition.Current.otherGames;

    /// <summary>There are games to show, and no lesson to disturb.</summary>
    public static bool IsOffered => isShowCross && NetWorkManage.GetGameList() != null && !TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bTutorialGuide;

    public override bool TakesEscape => m_type == Sheet;

    static int Games => NetWorkManage.GetGameList()?.adverts!.icon.Count ?? 0;

    public static float HeightFor(int games) => Margin + RowHeight * Math.Max(LeastRows, (games + InRow - 1) / InRow);

    /// <param name="over">The depth of a pop-up that the strip must lie above.</param>
    public void Init(int type, int over = 0)
    {
        m_type = type;
        (m_one.Active, closeBGButton.Node.Active, m_two.Active) = (type == Sheet, type == Sheet, type == Strip);
        mPanel.Depth = type == Sheet ? SheetDepth : Math.Max(StripDepth, over + 1);
        scrollView_bottom.Panel.Depth = mPanel.Depth + 1;
        In();
        twPosion.Stop();
        UpdateItem(type == Sheet ? m_Grid : m_Grid_bottom, type == Sheet ? objitem : objitem_bottom);
        if (type == Sheet)
            OpenAni();
        else
            scrollView_bottom.ResetPosition();
    }

    /// <summary>The sheet slides out; the strip goes at once.</summary>
    public void CloseOneTween()
    {
        if (m_type == Strip)
            CloseUI();
        else if (isopen)
            twPosion.PlayReverse();
        isopen = false;
    }

    public void CloseUI() => Out();

    public override void OnTinyEscape() => CloseOneTween();

    protected override void OnCreated()
    {
        base.OnCreated();
        closeButton.onClick = _ => CloseOneTween();
        closeBGButton.Clicked += CloseOneTween;
        twPosion.onFinished = () =>
        {
            if (!isopen)
                CloseUI();
        };
    }

    protected override void OnFrame()
    {
        if (m_type == Strip && !scrollView_bottom.Dragging && !scrollView_bottom.Moving)
            UpdateMoreGameListMove();
    }

    void OpenAni()
    {
        m_bg.Height = HeightFor(Games);
        m_head.Position = new(0, m_bg.Height / 2, 0);
        isopen = true;
        twPosion.ResetToBegin();
        twPosion.PlayForward();
    }

    void UpdateItem(Grid grid, Node template)
    {
        grid.Node.DestroyChildrenNow();
        for (int i = 0; i < Games; i++)
        {
            var cell = template.Copy(grid.Node);
            cell.Active = true;
            cell.Get<View_KZItem>().Init(i);
        }
        grid.Arrange();
    }

    /// <summary>It turns within a step of either end.</summary>
    void UpdateMoreGameListMove()
    {
        float posx = scrollView_bottom.Value;
        isMoveLeft = posx < Pace || (isMoveLeft && posx <= 1 - Pace);
        scrollView_bottom.Value = posx + (isMoveLeft ? Pace : -Pace);
    }
}
