using System.Runtime.CompilerServices;
using static AndroidPluginSdk;

/// <summary>
/// Calls the phone's activity for the component of one older store, and reads its replies, which are "state|text".
/// It keeps one callback for each kind of call, for good; to give none keeps the one before.
/// </summary>
public sealed class ActivityClient(Type component)
{
    const int Unreadable = -1;

    Answer? actionDoSdkLogin, actionDoSdkPay, actionDoSdkQuit;
    Action<int>? reward;

    /// <summary>The methods whose failure reaches the caller. That of any other is logged, and nobody is answered.</summary>
    public string[] Unguarded { get; init; } = [];
    /// <summary>The publisher's own ads need no store.</summary>
    public bool IsInEveryBuild { get; init; }

    public void Call(string method, params object[] args)
    {
        Journal.Write($"{component.Name}  --- {method}---");
        if (Unguarded.Contains(method))
            Reach();
        else
            PhoneGuard.Try($"{component.Name} {method}", Reach);

        void Reach()
        {
            if (!IsInEveryBuild && !SDK.Android.Serves(component))
                throw new InvalidOperationException("This build has no such store.");
            Phone.Call(Phone.Activity, method, args);
        }
    }

    /// <param name="done">Only the first of the run is kept, and hears of every login.</param>
    public void Login(Answer? done, string method)
    {
        actionDoSdkLogin ??= done;
        Call(method);
    }

    public void Pay(Answer? done, string method, params object[] args)
    {
        actionDoSdkPay = done ?? actionDoSdkPay;
        Call(method, args);
    }

    public void Quit(Answer? done, string method)
    {
        actionDoSdkQuit = done ?? actionDoSdkQuit;
        Call(method);
    }

    public void ShowVideo(string method, Action<int>? watched)
    {
        reward = watched ?? reward;
        Call(method);
    }

    /// <param name="keep">Gets the account's identifier first, whatever the state.</param>
    public void LoggedIn(string msg, Action<string>? keep = null)
    {
        var (state, account) = Hear(msg);
        keep?.Invoke(account);
        actionDoSdkLogin?.Invoke(state, account);
    }

    /// <param name="orderOf">For a store that does not answer with the bare order id.</param>
    public void Paid(string msg, Func<string, string>? orderOf = null)
    {
        var (state, text) = Hear(msg);
        actionDoSdkPay?.Invoke(state, orderOf?.Invoke(text) ?? text);
    }

    public void Left(string msg)
    {
        var (state, text) = Hear(msg);
        actionDoSdkQuit?.Invoke(state, text);
    }

    /// <summary>Nobody hears of a video that was not watched.</summary>
    public void VideoEnded(string result)
    {
        if (result == "success")
            reward?.Invoke(0);
    }

    // The text may name an account, which is not for the log.
    (int State, string Text) Hear(string msg, [CallerMemberName] string what = "")
    {
        var reply = Read(msg);
        Journal.Write($"{component.Name} {what}(state={reply.State})");
        return reply;
    }

    /// <summary>A reply of another form is a failure.</summary>
    public static (int State, string Text) Read(string? msg)
    {
        if (msg?.Split('|') is [var first, var text, ..] && int.TryParse(first, out int state))
            return (state, text);
        Journal.Write("A store's reply cannot be read.", Severity.Warning);
        return (Unreadable, "");
    }

    /// <summary>The reply with this text in place of its own, for a store that names only the state.</summary>
    public static string About(string text, string? msg) => $"{msg?.Split('|')[0]}|{text}";
}
