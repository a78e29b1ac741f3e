/// <summary>What the reel button is doing.</summary>
public enum REEL_STATE
{
    /// <summary>
    /// SetChipState tests for ReadyToCast or lower, so only states between casts may stand before
    /// Pointer_Show.
    /// </summary>
    Nil, Ready, ReadyToCast, Pointer_Show, Pointer_Hit, Cast_Ok, Casting, HitWater, Hooking, Active, PressActive, ActiveScaleUp,
    ActiveScaleDown, Inactive, DraggingGo, DraggingBack, DraggingShaking, PowerGo, PowerBack, PowerShaking, PowerEnd, Retry,
}
