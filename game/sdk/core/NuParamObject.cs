/// <summary>The ids, addresses and keys of one plug-in: a set of the edition's "params". A set that is missing has no keys.</summary>
public sealed class NuParamObject(string name)
{
    /// <summary>What a missing key reads as.</summary>
    public const string emptyId = "$~*";

    public string GetParam(string key)
    {
        if (Edition.Current.@params.GetValueOrDefault(name)?.GetValueOrDefault(key)?.Trim() is { Length: > 0 } value)
            return value;
        Journal.Write($"Can't Get Value Of “{key}”", Severity.Warning);
        return emptyId;
    }
}
