/*
 * Draws the sprites named in sprites.csv as labelled grids, at most 66 to a page, and hands the
 * pages to the studio as one sheet. Draw drops the names for which the atlas has nothing to draw
 * and cuts the rest into pages. Page builds one grid on a temporary easel, captures the window and
 * clears the easel again.
 */
using Workshop;

/// <summary>What each name of sprites.csv shows.</summary>
public static class SpriteCatalogue
{
    const int Columns = 6, Rows = 11;
    static readonly Vector2 step = new(106, 102), box = new(96, 76);

    [PictureScene("catalogue-sprites", EveryLanguage = false)]
    static void Draw(Studio studio)
    {
        var names = new Csv(PicturePack.Folder + "/sprites.csv").Rows.Select(row => row["name"])
            .Where(name => Atlas.Main.Find(name) is { } entry && entry.Layers.Length + entry.ByHeight.Length > 0);
        studio.Sheet("", [.. names.Chunk(Columns * Rows).Select(page => ("", Page(page)))], columns: 3);
    }

    static Texture Page(string[] names)
    {
        var easel = BareViews.Easel();
        foreach (var (i, name) in names.Index())
        {
            // Centres the grid on the origin, filled row by row from the top: index 0 lands at
            // (-2.5, 5) * step = (-265, 510), index 65 at (265, -510).
            var place = new Vector2(i % Columns - (Columns - 1) / 2f, (Rows - 1) / 2f - i / Columns) * step;
            new Node(name, easel) { Position = new(place.X, place.Y + 8, 0) }.Add(new Sprite { SpriteName = name, Size = box, Fit = Fit.Contain });
            new Node("name", easel) { Position = new(place.X, place.Y - 40, 0) }.Add(new Label
            {
                Text = name,
                FontSize = 12,
                Width = step.X,
                MaxLines = 1,
                Colour = Colour.Black,
            });
        }
        var picture = Window.Capture();
        // Destroyed at once, so that this page cannot show up in the capture of the next one.
        easel.DestroyNow();
        return picture;
    }
}
