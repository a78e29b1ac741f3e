/// <summary>A row that stops the design tables from loading. Rows count from 0.</summary>
public sealed class DesignError(string table, int row, Exception reason) : Exception($"{table}, row {row}: {reason.Message}", reason)
{
    public string Table => table;
    public int Row => row;
}
