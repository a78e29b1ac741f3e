namespace Platform;

/// <summary>A private field that holds a setting: a copy gets it like a public one.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;
