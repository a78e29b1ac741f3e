/// <summary>Flags that the whole match shares.</summary>
public static class InGameInfo
{
    public static GAME_MODE m_eGameMode;
    /// <summary>The moment for a sideways pull is open.</summary>
    public static bool m_bInDragTime;
    /// <summary>The sideways pull succeeded.</summary>
    public static bool m_bUseDargOk;
    /// <summary>The stun skill is at work.</summary>
    public static bool m_bUseStunOk;

    /// <param name="mode">The play mode of a fish reply; an unknown one changes nothing.</param>
    public static void SetGameMode(int mode) => m_eGameMode = mode switch
    {
        0 or 2 => GAME_MODE.Normal,
        1 => GAME_MODE.Other,
        _ => m_eGameMode,
    };

    public static GAME_MODE getGameMode() => m_eGameMode;
    public static bool IsNormalMode() => m_eGameMode == GAME_MODE.Normal;
}
