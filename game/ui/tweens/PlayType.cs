/// <summary>What a tween does at the end of a pass: stop, start again, or turn back.</summary>
public enum PlayType { Clamp, Circle, PingPong }
