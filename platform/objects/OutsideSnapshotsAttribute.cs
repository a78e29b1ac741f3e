namespace Platform;

/// <summary>A snapshot neither keeps nor restores this class or field: caches, loaded assets, handles of the window.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class OutsideSnapshotsAttribute : Attribute;
