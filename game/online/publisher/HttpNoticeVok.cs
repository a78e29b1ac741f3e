/// <summary>Fetches the publisher's start notice.</summary>
public sealed class HttpNoticeVok
{
    /// <summary>
    /// Signed into the request together with the content, so it must match the path that the
    /// service serves.
    /// </summary>
    const string Path = "/hwpn_version_manager/notice";

    public static readonly HttpNoticeVok _instance = new();

    public string noticeContent = "空";

    public void NoticeRequest()
    {
        string content = Publisher.Content(("appId", FishTools.gameID), ("version", BuildManager.GetVersion()), ("channel", BuildManager.GetChannel()));
        Web.Get(Publisher.Signed(Edition.Current.addresses.publisher, Path, Edition.Current.keys.serviceSalt, content), Take);
    }

    void Take(bool arrived, string reply)
    {
        if (!arrived || OutsideJson.Read(reply).Text("result") is not { } result)
        {
            Journal.Write($"No start notice: {(arrived ? "the reply cannot be read" : reply)}", Severity.Warning);
            return;
        }
        // The verdict is read from the outer reply, the notice from the unwrapped one. A "0"
        // counts for reply and reading at once: after loading, the gate's count goes from 1 to 3
        // and it opens.
        GameStartNotice.Instance.RequestNotice(result != "0");
        if (OutsideJson.Read(Publisher.Unwrap(reply)).Text("notice") is not { Length: > 0 } notice)
        {
            Journal.Write($"No start notice for the channel {BuildManager.GetChannel()}");
            return;
        }
        // Stored before ShowNotice, because the gate reads this field later, once its texts have
        // loaded.
        noticeContent = notice;
        GameStartNotice.Instance.ShowNotice();
    }
}
