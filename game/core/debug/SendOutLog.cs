/// <summary>For testers: lists the log files, deletes them, and sends one with a few words to whoever collects them.</summary>
public sealed class SendOutLog : DebugPanel
{
    public ScrollView drop;
    public OnclickEnhance showBtn, sendBtn, deleteOneBtn, deleteAllBtn, sureBtn, cancleBtn;
    /// <summary>Starts hidden and ends shown.</summary>
    public NuTweenPosition tp;
    public Node desObj;
    public TextField input;
    /// <summary>Takes a description that begins with one of the <see cref="gmTitles"/>.</summary>
    public Action<string>? onGMCommond;

    /// <summary>
    /// Full path of the file that deleting and uploading act on. RefreshDrop sets it to the first
    /// file of the list, or to empty text when there is none, and choosing a row replaces it.
    /// </summary>
    string selected = "";

    public static SendOutLog instance { get; private set; }

    static string logServer => Edition.Current.addresses.log;
    static string[] gmTitles => Edition.Current.gmTitles;

    protected override void OnCreated()
    {
        instance = this;
        // An edition without an address for logs gets no send button, so the description box is
        // not offered there.
        sendBtn.Node.Active = logServer != "";
        showBtn.onClick = _ => ShowSelf();
        sendBtn.onClick = _ => ShowDes();
        deleteOneBtn.onClick = _ => DeleteCurrent("");
        deleteAllBtn.onClick = _ => DeleteAll();
        sureBtn.onClick = _ => BeginSendFile();
        cancleBtn.onClick = _ => desObj.Active = false;
    }

    public static string StringToUnicode(string text) => string.Concat(text.Select(unit => $"\\u{(int)unit:X4}"));

    public void RefreshDrop()
    {
        var files = OutLog.Files();
        // Must come before Fill, which compares each file with this path while it builds the rows
        // and switches on the matching one.
        selected = files.FirstOrDefault()?.FullName ?? "";
        Fill(drop, files, file => file.Name, file => selected = file.FullName, file => file.FullName == selected);
    }

    public void ShowSelf()
    {
        // Works as a toggle: a panel that is out slides back and takes the description box with
        // it, while a hidden one slides in and reads the list anew.
        if (!tp.isFrom)
        {
            desObj.Active = false;
            tp.PlayReverse();
            return;
        }
        tp.PlayForward();
        RefreshDrop();
    }

    public void ShowDes() => desObj.Active = true;

    public void BeginSendFile()
    {
        string description = input.Text;
        // Empty titles are skipped because every text starts with "", which would turn each
        // description into a command.
        bool isCommand = gmTitles.Any(title => title != "" && description.StartsWith(title, StringComparison.Ordinal));
        // A command goes to the subscriber and is not uploaded. Without a subscriber this is null,
        // and the method returns with the panel still open.
        Action<string>? take = isCommand ? onGMCommond : Upload;
        if (description == "" || take == null)
            return;
        take(description);
        // The panel is open at this point, so the toggle closes it.
        ShowSelf();
    }

    /// <param name="path">Empty: the file that is selected.</param>
    public void DeleteCurrent(string path)
    {
        // Deletes the file if it exists, and throws if it lies outside the player's folder. With
        // no path and nothing selected the text is empty, and nothing is deleted.
        TCommonFunc.CheckFileExist(path != "" ? path : selected);
        RefreshDrop();
    }

    public void DeleteAll()
    {
        OutLog.Files().ForEach(file => file.Delete());
        RefreshDrop();
    }

    void Upload(string description)
    {
        // The selection may be empty, or its file may have gone since the list was filled.
        if (!File.Exists(selected))
        {
            Journal.Write("uploadFailed: no such file", Severity.Warning);
            return;
        }
        string name = Path.GetFileName(selected);
        // The form has one part, named "log": its content is the file, and its file name is the
        // escaped description, not the name on disk.
        var form = new MultipartFormDataContent { { new ByteArrayContent(File.ReadAllBytes(selected)), "log", StringToUnicode(description) + ".txt" } };
        Journal.Write("upload path == " + Address.ForLog(logServer));
        Web.Post(logServer, form, (ok, text) => Journal.Write(ok ? $"upload {name} success!" : "uploadFailed: " + text, ok ? Severity.Info : Severity.Warning));
    }
}
