/// <summary>Pictures of a running game, one moment after the other, which become a sheet.</summary>
public sealed class Strip(Studio studio, Session game)
{
    public const int Columns = 6;
    public const float Scale = 0.5f;

    public List<(string, Texture)> Frames { get; } = [];

    public void Shoot(string caption) => Frames.Add((caption, studio.Capture()));

    /// <summary>A frame after each wait.</summary>
    public void Film(string caption, params float[] waits)
    {
        float seconds = 0;
        foreach (float wait in waits)
        {
            game.Wait(wait);
            Shoot($"{caption} {seconds += wait:0.00} s");
        }
    }

    public void Save(string detail = "") => studio.Sheet(detail, Frames, Columns, Scale);
}
