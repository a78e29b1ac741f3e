/*
 * Measures how long the bag takes to open and how long each frame takes while its list is dragged,
 * and prints both beside their budgets. Run opens the window, calls Measure and closes the window
 * again; Measure boots a sample session in it, fills the bag and sends each timed piece of work
 * through Time. The window has to be open before Measure, which draws its frames with Window.Step.
 * The budgets are only printed: Run returns 0 whatever the times are.
 */
using System.Diagnostics;

/// <summary>Times a bag of 60 things in the open window: its first opening, and its frames while it is dragged from end to end.</summary>
public static class BagBench
{
    public const double OpenBudget = 200, FrameBudget = 1000.0 / 60;
    const int Things = 60;
    /// <summary>The fade shows the list from the third picture on.</summary>
    const int PicturesToFirstSight = 3;
    const int Swipes = 12, FramesPerSwipe = 20;
    const float UnitsPerFrame = 25;

    /// <summary>All in milliseconds.</summary>
    public record Result(double Opening, double MedianFrame, double SlowFrame);

    public static int Run()
    {
        Window.Open(Program.Title, 540, 960);
        var result = Measure();
        Window.Close();
        Console.WriteLine($"a bag of {Things} things opens  {result.Opening,6:0.0} ms  budget {OpenBudget:0} ms");
        Console.WriteLine($"a frame while it scrolls  {result.MedianFrame,6:0.0} ms  budget {FrameBudget:0.0} ms  (95 % under {result.SlowFrame:0.0} ms)");
        return 0;
    }

    public static Result Measure()
    {
        using var game = Session.Boot("rich");
        var owned = UserInfo.UserData.m_listProp;
        var rods = PropCommon.m_listPropRod;
        // Ends on the number owned, not on i, so things that the sample already has count towards
        // the 60. The rod index wraps through 1 to Count - 1 and leaves out entry 0; it needs at
        // least two rods, or the remainder divides by zero.
        for (int i = 0; owned.Count < Things; i++)
            UserInfo.Instance.AddItem_Enhance(new GeneralProp { m_strPropID = rods[1 + i % (rods.Count - 1)].m_strID, m_nCount = i });
        DrawFrames(PicturesToFirstSight);

        double opening = Time(() =>
        {
            ViewTiny_Bag.Instance.ShowGotoInMy(ViewTiny_Bag.Slot_Nil, BagViewItemType.All);
            DrawFrames(PicturesToFirstSight);
        });
        // Waits outside the timing, since the finger can drag nothing while the mask locks the
        // screen.
        game.Until(() => !ViewMask.IsLock);

        List<double> frames = [];
        for (int swipe = 0; swipe < Swipes; swipe++)
        {
            var finger = new Vector2(0, -350);
            game.Press(finger);
            for (int i = 1; i <= FramesPerSwipe; i++)
            {
                // The offset counts from where the finger went down, so 20 steps of 25 take it
                // from y -350 to 150.
                Pointer.MoveTo(Screen.FromUi(finger + new Vector2(0, UnitsPerFrame * i)));
                frames.Add(Time(Window.Step));
            }
            game.Release();
        }
        if (ViewTiny_Bag.Instance.CurrentList.m_scrollView.Value < 1)
            throw new InvalidOperationException("The list was not dragged to its end.");
        frames.Sort();
        // The indexes need the sorted list: of 12 * 20 = 240 times, number 120 is the median and
        // number 228 the 95 % mark.
        return new(opening, frames[frames.Count / 2], frames[frames.Count * 95 / 100]);
    }

    static void DrawFrames(int count)
    {
        for (int i = 0; i < count; i++)
            Window.Step();
    }

    static double Time(Action work)
    {
        long began = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }
}
