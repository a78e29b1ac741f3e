namespace Platform;

/// <summary>Curves by name, from a file with one "name: keys" a line.</summary>
public sealed class CurveSet : Asset
{
    public OrderedDictionary<string, Curve> Curves { get; } = [];

    public static CurveSet Read(string file)
    {
        var set = new CurveSet();
        foreach (string[] line in File.ReadLines(file).Select(line => line.Split(':')).Where(line => line.Length == 2))
            set.Curves[line[0].Trim()] = Curve.Parse(line[1]);
        return set;
    }
}
