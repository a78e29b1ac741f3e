/// <summary>The sheet of all parts is four screens large, so it is taken in quarters.</summary>
public static class PartsSheet
{
    [PictureScene("parts", EveryLanguage = false)]
    static void Draw(Studio studio)
    {
        var sheet = BareViews.Show("Samples/parts");
        var (width, height) = (Screen.Width, Screen.Height);
        // Room for two screens across and two down, at four bytes a pixel.
        byte[] pixels = new byte[4 * width * height * 4];
        for (int quarter = 0; quarter < 4; quarter++)
        {
            var (column, row) = (quarter % 2, quarter / 2);
            // Moves the wanted quarter into view. Quarter 3, for example, has column 1 and row 1,
            // which puts the sheet at -1.5 widths and 1.5 heights.
            sheet.Position = new Vector3(-(column + 0.5f) * width, (row + 0.5f) * height, 0);
            // The moved sheet needs time to be drawn before the window is captured.
            studio.Wait(0.5f);
            byte[] taken = Window.Capture().Pixels();
            // A row of the whole sheet is two screens wide, so the quarter is copied row by row.
            // Row 0 of quarter 1 starts one screen width into the buffer, and row 0 of quarter 2
            // starts 2 * height screen rows in.
            for (int y = 0; y < height; y++)
                taken.AsSpan(y * width * 4, width * 4).CopyTo(pixels.AsSpan(((row * height + y) * 2 + column) * width * 4));
        }
        studio.Save(new Texture(2 * width, 2 * height, pixels));
    }
}
