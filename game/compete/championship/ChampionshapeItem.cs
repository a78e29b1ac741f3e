/// <summary>One championship of the list: where, when and for whom, and a lamp for each cast of the day.</summary>
public class ChampionshapeItem : Component
{
    public OnclickOriginal button;
    public Label title, kind, time, level;
    public Sprite logo;
    public Node open, close;
    public Sprite[] lamps = [];

    public void SetItemInfo(ChampionshapesDate row, bool isOpen)
    {
        title.Text = LocalizationFish.Get(row.cName);
        kind.Text = LocalizationFish.Get(ViewTiny_ChampionshapeDetail.WordsOf(row).Title);
        // The level is written with two digits, so level 3 gives feb_fb003_01.
        logo.SpriteName = $"feb_fb0{row.level:00}_01";
        logo.Grey = !isOpen;
        time.Text = $"{row.startTime}-{row.endTime}";
        level.Text = LocalizationFish.Get("_LvShow", $"{row.startLevel}-{row.endLevel}");
        open.Active = isOpen;
        close.Active = !isOpen;
        foreach (var (cast, lamp) in lamps.Index())
        {
            // The row's daily casts decide how many lamps show, and the casts left decide which
            // get the first sprite. With 5 casts and 2 used, lamps 0 to 2 get JBS_ld, 3 and 4 get
            // JBS_hd, and further ones are hidden.
            lamp.Node.Active = cast < row.times;
            lamp.SpriteName = cast < row.times - Player.championshapeUsedTimes ? "JBS_ld" : "JBS_hd";
        }
    }
}
