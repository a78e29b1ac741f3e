/// <summary>Why the game does not start. These cannot come from the package's texts.</summary>
static class Refusals
{
    public static string AlreadyOpen => Say(
        "游戏已经在另一个窗口里开着了。",
        "The game is open already, in another window.",
        "Gim sudah terbuka di jendela lain.");

    public static string Damaged => Say(
        "游戏文件缺失或已损坏，请重新解压整个文件夹。",
        "A file of the game is missing or damaged. Please unpack the whole folder again.",
        "Ada berkas gim yang hilang atau rusak. Silakan ekstrak ulang seluruh foldernya.");

    public static string NoGraphics => Say(
        "无法打开游戏窗口：需要屏幕和支持 OpenGL 3.3 的显卡驱动。",
        "The game cannot open its window: it needs a screen, and a graphics driver with OpenGL 3.3.",
        "Gim tidak dapat membuka jendelanya: perlu layar dan driver grafis dengan OpenGL 3.3.");

    public static string NoFolder => Say(
        "无法写入存档文件夹。",
        "The game cannot write to the folder of its saves.",
        "Gim tidak dapat menulis ke folder simpanannya.");

    static string Say(string chinese, string english, string indonesian) =>
        Lang.eLan switch { Language.Lan_English => english, Language.Lan_Indonesia => indonesian, _ => chinese };
}
