/// <summary>The toast: one line that floats over everything for a moment.</summary>
public static class CommonUIReminder
{
    /// <summary>The newest toast; older ones end by themselves.</summary>
    public static Node m_Obj { get; private set; }

    /// <param name="text">A key of the text table; arg fills its gaps.</param>
    /// <param name="spritename">Another ground than the usual band.</param>
    /// <param name="act">Runs when the toast starts to fade.</param>
    public static void ShowCommonMark(string text, string? spritename = null, ActionDefault? act = null, params object[]? arg)
    {
        m_Obj = Resources.Make("VeMu_Tutorial/VeMu_Mark", UI_Root.IViewTiny);
        m_Obj.Name = "UIReminder";
        var toast = m_Obj.Get<VeMu_Destroy>();
        if (!string.IsNullOrEmpty(spritename))
            toast.band.SpriteName = spritename;
        toast.label.Text = LocalizationFish.Get(text, arg ?? []);
        toast.Init(act);
    }

    /// <summary>For what follows a toast: it stays away when the player has meanwhile cast, opened something or left.</summary>
    public static ActionDefault IfStillHere(ActionDefault act)
    {
        var (scene, openings) = (SceneType.SceneName, OpenPopups.Openings);
        return () =>
        {
            bool here = (scene, openings) == (SceneType.SceneName, OpenPopups.Openings) && !View_Loading.Run && !ViewMask.IsLock;
            if (here && !ViewInner_InGameAction.IsCasting)
                act();
        };
    }

    /// <summary>Takes the newest toast away. What was to follow it still does.</summary>
    public static void DestroyGameObj()
    {
        if (m_Obj != null)
            m_Obj.Destroy();
    }
}
