/// <summary>Where the power gauge stands between empty, armed and fired. Invalid freezes the whole gauge.</summary>
public enum POWER_STATE { Invalid = -1, Idle, Increase, Decrease, Full, WaitForUnlock, WaitForFire, FireOn, Enable, End }
