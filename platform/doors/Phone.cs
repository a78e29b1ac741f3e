namespace Platform;

/// <summary>The plug-ins of a phone: calls go out by name, messages come back to a node. A desktop has none.</summary>
public static class Phone
{
    public const string Activity = "activity", Ios = "ios";

    /// <summary>Takes the target, the method and its arguments, and gives the result. Null when there is no phone.</summary>
    public static Func<string, string, object?[], object?>? Layer { get; set; }

    public static bool IsThere => Layer != null;

    /// <summary>An error of the plug-in reaches the caller. Without a phone, or from a result of another type, the default.</summary>
    /// <param name="target">The activity, a Java class, a handler, or iOS.</param>
    public static T? Call<T>(string target, string method, params object?[] args) => Layer?.Invoke(target, method, args) is T result ? result : default;

    /// <summary>For a method without a result.</summary>
    public static void Call(string target, string method, params object?[] args) => Layer?.Invoke(target, method, args);

    /// <summary>The way back: in the next step, calls that method on the components of that node.</summary>
    public static void Tell(string node, string method, string? text) => Errands.When(() => true, () => Stage.Send(node, method, text));
}
