/// <summary>
/// Why the game does not start, or ends otherwise than the player wanted. These cannot come from the package's texts.
/// A plain message box cuts long lines.
/// </summary>
static class Refusals
{
    /// <summary>
    /// Shown when UserFolder.Claim gives null. Like the others it is a property, so the text is
    /// picked at each call and follows the language chosen by then.
    /// </summary>
    public static string AlreadyOpen => Lang.Say(
        "游戏已经在另一个窗口里开着了。",
        "The game is already open in another window.",
        "Gim sudah terbuka di jendela lain.");

    /// <summary>
    /// Serves two checks: Start names the bad package file below it, and Launch.Run adds what kept
    /// the window library from loading.
    /// </summary>
    public static string Damaged => Lang.Say(
        "游戏文件缺失或已损坏，请重新解压整个文件夹。",
        "A game file is missing or damaged. Please unpack the whole folder again.",
        "Ada berkas gim yang hilang atau rusak. Silakan ekstrak ulang seluruh foldernya.");

    /// <summary>
    /// Chosen over Damaged when the loader's complaint contains "GLIBC".
    /// </summary>
    public static string OldLinux => Lang.Say(
        "这个 Linux 系统太旧了：游戏需要 glibc 2.35 或更新的版本（2022 年以后的系统）。",
        "This Linux is too old for the game. It needs glibc 2.35 or newer, as in systems from 2022 on.",
        "Linux ini terlalu lama untuk gim ini: perlu glibc 2.35 atau lebih baru, seperti pada sistem sejak 2022.");

    /// <summary>
    /// Reaches the player through Window.CannotOpen, with the reason in brackets; the process then
    /// exits with 1.
    /// </summary>
    public static string NoGraphics => Lang.Say(
        "无法打开游戏窗口：需要屏幕和支持 OpenGL 3.3 的显卡驱动。",
        "The game can't open its window. It needs a screen and a graphics driver with OpenGL 3.3.",
        "Gim tidak dapat membuka jendelanya: perlu layar dan driver grafis dengan OpenGL 3.3.");

    /// <summary>
    /// For an IOException or a refused access while the folder is opened or claimed; the folder's
    /// path follows.
    /// </summary>
    public static string NoFolder => Lang.Say(
        "无法写入存档文件夹。",
        "The game can't write to its save folder.",
        "Gim tidak dapat menulis ke folder simpanan.");

    /// <summary>
    /// Launch.Run catches UnreadableException ahead of the general file errors, so this text wins
    /// over NoFolder and can name the file.
    /// </summary>
    public static string Unreadable => Lang.Say(
        "存档还在，但现在读不出来，可能正被别的程序占用。\n游戏没有动它。请稍等一会儿或重启电脑，再打开游戏。",
        "Your save is there, but it can't be read. Another program may be using it.\nThe game has left it untouched: wait a moment or restart the computer, then try again.",
        "Simpananmu ada, tetapi tidak bisa dibaca. Mungkin sedang dipakai program lain.\nGim tidak mengubahnya: tunggu sebentar atau mulai ulang komputer, lalu coba lagi.");

    /// <summary>
    /// Asked after the window has closed, with the two answers below as buttons. It comes back
    /// after each failed try until a save succeeds or the player gives up.
    /// </summary>
    public static string NotSaved => Lang.Say(
        "存档没写进去，磁盘可能满了。先腾出一些空间，再试一次。\n不存就关闭，上次存档之后的收获就没了。",
        "The game could not save. Is the disk full? Make some room, then try again.\nIf you close without saving, all since the last save is lost.",
        "Gim gagal menyimpan. Disk penuh? Kosongkan sedikit ruang, lalu coba lagi.\nKalau ditutup tanpa menyimpan, semua sejak simpanan terakhir hilang.");

    /// <summary>
    /// Leads to another UserInfo.SaveNow.
    /// </summary>
    public static string TryAgain => Lang.Say("再试一次", "Try again", "Coba lagi");

    /// <summary>
    /// Ends the loop in Launch.SaveAgain with the save still failed.
    /// </summary>
    public static string CloseUnsaved => Lang.Say("不存就关闭", "Close without saving", "Tutup tanpa menyimpan");

    /// <summary>
    /// "This folder" is the path that Launch.TellOfCrash puts on the next line, so the text needs
    /// it there. The error goes to the journal before this is shown.
    /// </summary>
    public static string Crashed => Lang.Say(
        "游戏出错，只好关闭了。\n出错的经过记在这个文件夹里最新的 outLog 文件中，请把它发给我们。",
        "The game had to close because of an error.\nThe newest outLog file in this folder tells what happened. Please send it to us.",
        "Gim terpaksa ditutup karena ada kesalahan.\nBerkas outLog terbaru di folder ini mencatat kejadiannya. Mohon kirimkan kepada kami.");
}
