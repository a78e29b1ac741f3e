/// <summary>Times a bag of 60 things in the open window: its first opening, and its frames while it is dragged from end to end.</summary>
static class BagBench
{
    const double OpenBudget = 0.2;
    const int Things = 60;
    /// <summary>The fade shows the list from the third picture on.</summary>
    const int PicturesToFirstSight = 3;
    const int Swipes = 12, FramesPerSwipe = 20;
    static readonly Vector2 Finger = new(0, -350), Swipe = new(0, 500);

    public static Reading[] Measure()
    {
        using var game = Session.Begin("rich");
        var log = new FrameLog(Window.Step);
        game.Hand = log;
        game.Until(() => Session.IsPlayable);
        var owned = Player.m_listProp;
        var rods = PropCommon.m_listPropRod;
        for (int i = 0; owned.Count < Things; i++)
            User.AddItem_Enhance(new GeneralProp { m_strPropID = rods[1 + i % (rods.Count - 1)].m_strID, m_nCount = i });
        game.Step(PicturesToFirstSight);

        double opening = Budgets.Seconds(() =>
        {
            ViewTiny_Bag.Instance.ShowGotoInMy(ViewTiny_Bag.Slot_Nil, BagViewItemType.All);
            game.Step(PicturesToFirstSight);
        });
        game.Until(() => !ViewMask.IsLock);

        var frames = log.During("scrolling", () =>
        {
            for (int swipe = 0; swipe < Swipes; swipe++)
            {
                game.Press(Finger);
                game.Move(Swipe, FramesPerSwipe);
                game.Release();
            }
        });
        if (ViewTiny_Bag.Instance.CurrentList.m_scrollView.Value < 1)
            throw new InvalidOperationException("The list was not dragged to its end.");
        return [new($"a bag of {Things} things opens", opening, OpenBudget, "s"), FrameLog.Median("frame while it scrolls", frames)];
    }
}
