/// <summary>Calls the phone's activity for one of the older stores. A failure is logged under the store's name, and the game goes on.</summary>
public sealed class ActivityClient(string name)
{
    Action<int>? reward;

    public void Call(string method, params object[] args) => PhoneGuard.Try($"{name} {method}", () => Phone.Call(Phone.Activity, method, args));

    /// <param name="watched">None keeps the callback before it.</param>
    public void ShowVideo(string method, Action<int>? watched)
    {
        reward = watched ?? reward;
        Call(method);
    }

    /// <summary>Nobody hears of a video that was not watched.</summary>
    public void VideoEnded(string result)
    {
        if (result == "success")
            reward?.Invoke(0);
    }
}
