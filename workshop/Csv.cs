using System.Globalization;
using System.Text;

namespace Workshop;

/// <summary>A table with a header line. A cell in double quotes may hold commas, line breaks and doubled quotes.</summary>
public sealed class Csv
{
    public string File { get; }
    public string[] Header { get; }
    public List<Row> Rows { get; } = [];

    public sealed record Row(Csv Table, int Line, string[] Cells)
    {
        public string this[string column] => Array.IndexOf(Table.Header, column) is >= 0 and int index
            ? Cells[index]
            : throw new ContentError(Table.File, 1, $"there is no column '{column}'");

        /// <summary>An empty cell is 0.</summary>
        public float Number(string column) => this[column] == "" ? 0 : float.Parse(this[column], CultureInfo.InvariantCulture);

        public ContentError Error(string reason) => new(Table.File, Line, reason);
    }

    public Csv(string file)
    {
        File = House.At(file);
        var lines = Split(System.IO.File.ReadAllText(File)).Where(line => line.Cells is not [""]).ToList();
        Header = lines.Count > 0 ? lines[0].Cells : throw new ContentError(File, 0, "the header is missing");
        foreach (var (line, cells) in lines.Skip(1))
            Rows.Add(cells.Length == Header.Length
                ? new(this, line, cells)
                : throw new ContentError(File, line, $"{cells.Length} cells under {Header.Length} columns"));
    }

    static IEnumerable<(int Line, string[] Cells)> Split(string text)
    {
        var (cells, cell) = (new List<string>(), new StringBuilder());
        var (line, first, quoted, last) = (1, 1, false, '\n');
        foreach (char c in text.Replace("\r", "") + "\n")
        {
            if (c == '"')
            {
                quoted = !quoted;
                if (quoted && last == '"')
                    cell.Append(c);
            }
            else if (quoted || c is not (',' or '\n'))
                cell.Append(c);
            else
            {
                cells.Add(cell.ToString());
                cell.Clear();
            }
            last = c;
            if (c != '\n')
                continue;
            line++;
            if (quoted)
                continue;
            yield return (first, [.. cells]);
            cells.Clear();
            first = line;
        }
    }
}
