using static AndroidPluginSdk;

/// <summary>The client of one invoker class of the phone. A plug-in is a row: the word in that class's name, and the methods that reply.</summary>
/// <param name="replies">In the order of registering.</param>
public abstract class AndroidPayment(string word, params AndroidPayment.Reply[] replies) : IAndroidPluginLifeCircle
{
    /// <param name="SetsState">It says how the plug-in's last payment has ended.</param>
    public readonly record struct Reply(string Method, bool SetsState = false)
    {
        public static implicit operator Reply(string method) => new(method);
    }

    /// <summary>By method, the last callback that was given. It is never cleared and has no time limit.</summary>
    readonly Dictionary<string, Answer?> slots = [];

    public AndroidPluginSdk AndriodPluginSdk { get; private set; }
    public PayingState m_eState { get; set; }
    public PayAttr? m_attrCache { get; set; }
    public string pkgName => "com.qv.fishing.android.allv3.invoke.MethodInvoker" + word;

    public void initialize(AndroidPluginSdk pluginSdk)
    {
        AndriodPluginSdk = pluginSdk;
        foreach (var reply in replies)
            pluginSdk.asyncHook($"{pkgName}.{reply.Method}", (state, message) =>
            {
                if (reply.SetsState)
                    m_eState = state == 0 ? PayingState.SDKPaySuccess : PayingState.SDKPayFail;
                OnReply(reply.Method, state, message);
            });
    }

    public void RememberOrder(PayAttr newAttr) => m_attrCache = newAttr;
    public void ClearOrder() => m_attrCache = null;

    protected static Reply KeepsState(string method) => new(method, SetsState: true);

    /// <summary>The arguments of a plug-in that wants one JSON object.</summary>
    protected static object[] Members(params (string Key, object Value)[] members) => [members];

    protected virtual void OnReply(string method, int state, string message) => slots.GetValueOrDefault(method)?.Invoke(state, message);

    /// <summary>From now on the phone's replies to this method go to this callback; with none, to nobody.</summary>
    /// <returns>The method, to be sent.</returns>
    protected string Await(string method, Answer? done)
    {
        slots[method] = done;
        return method;
    }

    /// <summary>The same, but with none they go where they went before.</summary>
    protected string Keep(string method, Answer? done) => done == null ? method : Await(method, done);

    /// <param name="args">When they cannot be put together, that is logged and nothing is sent.</param>
    protected void Send(string method, Answer? done = null, Func<object[]>? args = null) =>
        PhoneGuard.Try(method, () => AndriodPluginSdk.invokeAsync($"{pkgName}.{Keep(method, done)}", Arguments(args?.Invoke() ?? [])));

    /// <summary>Waits until the phone has taken the call; the result still comes as a reply. A failure reaches the caller.</summary>
    protected void Invoke(string method, params object[] args) => AndriodPluginSdk.invoke($"{pkgName}.{method}", Arguments(args));

    /// <summary>The same, but a failure is logged.</summary>
    protected void TryInvoke(string method, Func<object[]>? args = null) => PhoneGuard.Try(method, () => Invoke(method, args?.Invoke() ?? []));

    protected void Order(string method, PayAttr order, Answer? done, Func<object[]> args)
    {
        RememberOrder(order);
        Send(method, done, args);
    }
}
