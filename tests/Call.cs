using System.Runtime.CompilerServices;

/// <summary>For tests of many small calls: a failure names the call.</summary>
static class Call
{
    public static void Gives(object? expected, object? actual, [CallerArgumentExpression(nameof(actual))] string call = "")
    {
        try { Assert.Equal(expected, actual); }
        catch (Xunit.Sdk.XunitException fault) { Assert.Fail($"{call}: {fault.Message}"); }
    }
}
