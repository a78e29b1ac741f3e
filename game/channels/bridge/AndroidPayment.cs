using static AndroidPluginSdk;

/// <summary>The client of one invoker class of the phone. A plug-in is a row: the word in that class's name, and the methods that reply.</summary>
/// <param name="replies">In the order of registering.</param>
public abstract class AndroidPayment(string word, params string[] replies) : IAndroidPluginLifeCircle
{
    /// <summary>By method, the last callback that was given. It is never cleared and has no time limit.</summary>
    readonly Dictionary<string, Answer> slots = [];

    public AndroidPluginSdk AndriodPluginSdk { get; private set; } = null!;
    public string pkgName => "com.qv.fishing.android.allv3.invoke.MethodInvoker" + word;

    public void initialize(AndroidPluginSdk pluginSdk)
    {
        AndriodPluginSdk = pluginSdk;
        foreach (string method in replies)
            pluginSdk.asyncHook($"{pkgName}.{method}", (state, message) => OnReply(method, state, message));
    }

    protected virtual void OnReply(string method, int state, string message) => slots.GetValueOrDefault(method)?.Invoke(state, message);

    protected void Await(string method, Answer done) => slots[method] = done;

    /// <param name="done">None keeps the callback before it.</param>
    /// <param name="args">When they cannot be put together, that is logged and nothing is sent.</param>
    protected void Send(string method, Answer? done = null, Func<object[]>? args = null)
    {
        if (done != null)
            slots[method] = done;
        PhoneGuard.Try(method, () => AndriodPluginSdk.invokeAsync($"{pkgName}.{method}", Arguments(args?.Invoke() ?? [])));
    }
}
