/*
 * Obtains and keeps the user id that GoUtil.TrySend waits for. The stored id is read at creation;
 * from the first frame on, Begin waits for an existing save to load, sends the collected save
 * errors, and then asks for an id until TakeId has stored one.
 */
using System.Text;

/// <summary>Gets the installation its user id, as soon as the back end can be reached, and tells the back end of damaged saves.</summary>
public sealed class Regist : SingletonComponent<Regist>
{
    public const string UidKey = "reguid", NewPlayerKey = "newplayer";
    const float RetrySeconds = 30;

    readonly StringBuilder sbLoad = new(), sbSave = new();

    /// <summary>0 until the back end has given one.</summary>
    public static int UID { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        UID = Preferences.GetInt(UidKey);
    }

    protected override void OnFirstFrame() => StartRoutine(Begin());

    public void ExDataIn(string message) => (UserInfo.LoadEnd ? sbSave : sbLoad).Append(message).Append('\n');

    public void CheckExData()
    {
        SendLines(sbLoad);
        SendLines(sbSave);
    }

    Steps Begin()
    {
        // The level in the request comes from the loaded save. With no save folder there is
        // nothing to wait for, and the new-player mark makes Get_RegInfo report level 0.
        if (Directory.Exists(UserInfo.SaveRootPath()))
            yield return Until(() => UserInfo.LoadEnd);
        else
            Preferences.Set(NewPlayerKey, 1);
        CheckExData();
        while (UID == 0 && GoUtil.HasAddress(GoProtocol.reg))
        {
            GoUtil.Note($"---try regist---{VemuUtil.GetDate8Now()}");
            // TrySend would hold this request until there is an id, which is the very thing it
            // asks for.
            GoUtil.UnCheckSend(new() { code = "regv2", p = GoProtocol.reg, o = GoUtil.Get_RegInfo(), actEndJudge = TakeId });
            yield return RealSeconds(RetrySeconds);
            yield return Until(() => GoUtil.NETOK);
        }
    }

    static void TakeId(bool ok, object? reply)
    {
        GoUtil.Note("RegistRequestOnceEnd.");
        // Replies such as "0" or "abc" leave UID at 0, so Begin asks again.
        if (!ok || !int.TryParse(reply as string, out int id) || id < 1)
            return;
        Preferences.Set(UidKey, UID = id);
        Preferences.Set(NewPlayerKey, 0);
        Preferences.Save();
    }

    static void SendLines(StringBuilder lines)
    {
        if (lines.Length == 0)
            return;
        var record = GoUtil.Get_RegInfo();
        record.ExWhy = lines.ToString();
        // Emptied so that the next check does not send the same lines again.
        lines.Clear();
        GoUtil.TrySend(new() { code = "ex", p = GoProtocol.reg, o = record });
    }
}
