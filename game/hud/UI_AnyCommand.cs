/// <summary>Shows a widget for the length of one of its clips.</summary>
public sealed class UI_AnyCommand : VeMu_SingletonVT<UI_AnyCommand>
{
    /// <summary>
    /// Means that no clip is named: Begin skips the Has check for it and hands null to Play.
    /// </summary>
    public const string DefaultClip = "Nil";

    /// <summary>Calls back when the clip has ended.</summary>
    public void PlayAnimation(Node trans, string animName = DefaultClip, ActionDefault? onPlayEnd = null)
    {
        if (Begin(trans, animName))
            StartRoutine(HideAtEnd(trans, onPlayEnd));
    }

    /// <summary>Calls back after waitTime, while the clip plays on.</summary>
    public void PlayAnimation(Node trans, string animName, float waitTime, ActionDefault? onPlayEnd)
    {
        // A refused clip starts neither routine, so onPlayEnd does not run at all.
        if (!Begin(trans, animName))
            return;
        StartRoutine(HideAtEnd(trans, null));
        if (onPlayEnd != null)
            StartRoutine(PreStart.WaitNet(onPlayEnd, waitTime));
    }

    public static void StopAnimation(Node trans)
    {
        // A HideAtEnd still polling this player finds it stopped, hides the node and runs its
        // callback, so stopping here counts as an ending.
        if (trans.Get<ClipPlayer>() is var player && player != null)
            player.Stop();
        trans.Active = false;
    }

    /// <summary>Nothing more is hidden or called back.</summary>
    public void Stop() => StopRoutines();

    static bool Begin(Node trans, string animName)
    {
        var player = trans.Get<ClipPlayer>();
        if (player == null || (animName != DefaultClip && !player.Has(animName)))
        {
            Journal.Write(player == null ? "not found Anim" : "not found Anim.Clip!!!", Severity.Error);
            return false;
        }
        trans.Active = true;
        // Stop and Play follow within one call, so an older HideAtEnd on the same player sees no
        // gap and waits for the new clip as well.
        player.Stop();
        return player.Play(animName == DefaultClip ? null : animName);
    }

    static Steps HideAtEnd(Node trans, ActionDefault? onPlayEnd)
    {
        var player = trans.Get<ClipPlayer>();
        // The player is tested again after each frame because it may be destroyed meanwhile; the
        // callback below runs even then.
        while (player != null && player.Playing)
            yield return NextFrame;
        if (trans != null)
            trans.Active = false;
        onPlayEnd?.Invoke();
    }
}
