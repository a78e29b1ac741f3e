/// <summary>
/// Changes the language of the running game. Views take their words when they are built,
/// so the player travels to the ordinary place once more, and behind the loading screen all views are thrown away.
/// </summary>
public static class LanguageChange
{
    public static void To(string code)
    {
        Preferences.Set(Lang.PreferenceKey, code);
        Preferences.Save();
        PreStart.GoCoroutine(Travel(code));
    }

    static Steps Travel(string code)
    {
        yield return Until(() => OpenPopups.Top == null && InGameUICtrl.InGameAction.IsAtRest);
        Lang.Choose(code);
        Window.SetTitle(Lang.Title);
        LocalizationFish.ChangeLocalization();
        PreStart._LocalizeMutilLang(() => { });
        View_Loading.Instance.Node.DestroyNow();
        View_Loading.Instance.m_BeforeCall = DropViews;
        UI_MainMenu.Instance.EndMode();
        TUI_WorldSphere.Instance.GoNextScene();
    }

    static void DropViews()
    {
        View_Loading.Instance.m_BeforeCall = null;
        foreach (var root in (Node[])[UI_Root.IViewScene, UI_Root.IViewTiny])
            for (int i = root.Count - 1; i >= 0; i--)
                if (root[i] != View_Loading.Instance.Node && (root[i].Get<IView>() != null || root[i].Get<ProtectPlayer3>() != null))
                    root[i].DestroyNow();
        // The one view that others count on without asking for it.
        _ = ViewInner_CommonTop.Instance;
    }
}
