using Workshop;

/// <summary>What a scene of ./pictures works with.</summary>
public sealed class Studio(string name, string language)
{
    public static readonly string Folder = House.At("out/pictures");

    /// <summary>"zh", "en" or "id".</summary>
    public string Language => language;

    public int Shots { get; private set; }
    public int Faults { get; private set; }

    /// <summary>Lets the game run, without drawing.</summary>
    public void Wait(float seconds)
    {
        for (int step = 0; step < seconds * Clock.StepsPerSecond; step++)
            Stage.StepUnseen();
    }

    /// <summary>One more step, drawn and saved as NAME or NAME-detail. Tells what is wrong with its labels.</summary>
    public void Shoot(string detail = "") => Save(Capture(detail), detail);

    /// <summary>The same without saving, for a picture that becomes part of a sheet.</summary>
    public Texture Capture(string detail = "")
    {
        var picture = Window.Capture();
        Proofread(detail, picture);
        return picture;
    }

    public void Proofread(string detail, Texture? picture = null)
    {
        foreach (string fault in Proofreader.Faults(picture))
        {
            Console.Error.WriteLine($"{Title(detail)} ({language}): {fault}");
            Faults++;
        }
    }

    public void Save(Texture picture, string detail = "")
    {
        PictureFile.Write(picture, Path.Combine(Folder, language, Title(detail) + ".png"));
        Shots++;
    }

    /// <summary>Saves many pictures as one, each over its caption.</summary>
    public void Sheet(string detail, IEnumerable<(string Caption, Texture Picture)> cells, int columns, float scale = 1) =>
        Save(ContactSheet.Of([.. cells], columns, scale), detail);

    string Title(string detail) => detail == "" ? name : $"{name}-{detail}";
}
