/// <summary>The pop-ups that have been brought in, so that the Back key finds the topmost.</summary>
public static class OpenPopups
{
    static readonly List<IView_Tiny> open = [];

    /// <summary>The one in front; of two at the same depth the later. Null when none is to be seen.</summary>
    public static IView_Tiny Top
    {
        get
        {
            IView_Tiny? top = null;
            foreach (var popup in open)
                if (IsSeen(popup) && (top == null || popup.mPanel.Depth >= top.mPanel.Depth))
                    top = popup;
            return top!;
        }
    }

    /// <summary>How many have ever opened. As long as it stays, the player sees what he saw.</summary>
    public static int Openings { get; private set; }

    /// <summary>Also those that have just begun to fade in, and are not to be seen yet.</summary>
    public static IEnumerable<IView_Tiny> Here => open.Where(popup => popup != null && popup.RunningByActive);

    /// <summary>False when no pop-up took the key: then it is the scene's.</summary>
    public static bool Escape()
    {
        var top = Top;
        if (top == null)
            return false;
        top.OnTinyEscape();
        return true;
    }

    internal static void Add(IView_Tiny popup)
    {
        Remove(popup);
        if (!popup.TakesEscape || popup.mPanel == null)
            return;
        open.Add(popup);
        Openings++;
    }

    internal static void Remove(IView_Tiny popup) => open.RemoveAll(other => other == null || other == popup);

    // Screens also hide each other without a dismissal.
    static bool IsSeen(IView_Tiny popup) => popup != null && popup.RunningByActive && popup.RunningByAlpha;
}
