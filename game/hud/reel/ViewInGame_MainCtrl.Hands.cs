// Finger, mouse and keys all end in the same presses and swipes.
public sealed partial class ViewInGame_MainCtrl
{
    /// <summary>What is left of a movement one frame later. A mouse makes short steps, so those of a moment count together.</summary>
    const float SwipeMemory = 0.92f;

    bool touchHeld, keyHeld, lateFingerHeld;
    Vector2 swipe;

    bool IsHeld => touchHeld || keyHeld || lateFingerHeld;

    void Hold(ref bool hand, bool down)
    {
        bool before = IsHeld;
        hand = down;
        if (IsHeld != before)
            OnReelPress(m_sprReelIcon.Node, IsHeld);
    }

    void OnFingerMoved(Vector2 step)
    {
        swipe += step;
        OnReelDrag(m_sprReelIcon.Node, swipe);
    }

    void ReadKeysAndLateFinger()
    {
        swipe *= SwipeMemory;
        // In a fight, what went down under a lock or a closing pop-up takes hold as soon as the reel is free.
        bool takesLateHold = IsFighting || InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreakingNoti;
        ReadSpace(takesLateHold);
        ReadLateFinger(takesLateHold);
        ReadArrow(Key.Left, new(-SidewaysSwipe, 0));
        ReadArrow(Key.Right, new(SidewaysSwipe, 0));
        ReadArrow(Key.Up, new(0, UpwardSwipe));
    }

    void ReadSpace(bool takesLateHold)
    {
        bool struck = Keys.Pressed(Key.Space);
        if (!Keys.Held(Key.Space))
            Hold(ref keyHeld, false);
        else if (struck && KeysReach(m_btnReady.col))
            m_btnReady.CallClick();
        else if (!keyHeld && (struck || takesLateHold) && KeysReach(_reelCollider))
            Hold(ref keyHeld, true);
    }

    void ReadLateFinger(bool takesLateHold)
    {
        if (!Touches.Down)
            Hold(ref lateFingerHeld, false);
        else if (lateFingerHeld)
            OnFingerMoved(Touches.DragStep);
        else if (takesLateHold && !touchHeld && Touches.Under == _reelCollider)
            Hold(ref lateFingerHeld, true);
    }

    void ReadArrow(Key key, Vector2 step)
    {
        if (!Keys.Pressed(key) || !KeysReach(_reelCollider))
            return;
        OnReelDrag(null, step);
        // The key stands for the whole gesture, with its finger.
        CheckDrag();
    }

    /// <summary>Keys act only where a touch would.</summary>
    static bool KeysReach(HitBox box) =>
        !TextField.Typing && OpenPopups.Top == null && Touches.At(UiRoot.ToUi(box.Node.WorldPosition)) == box;
}
