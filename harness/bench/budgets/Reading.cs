/// <summary>A measured figure and the most that it may be.</summary>
public sealed record Reading(string What, double Value, double Budget, string Unit, string Note = "")
{
    public bool Holds => Value <= Budget;

    public void Print() => Console.WriteLine($"{What,-46}{Number(Value),7} {Unit,-3}{Number(Budget),7} {Unit,-3} {(Holds ? "ok  " : "OVER")}  {Note}".TrimEnd());

    static string Number(double value) => value.ToString(Math.Abs(value) switch { < 0.1 => "0.###", < 10 => "0.##", < 100 => "0.#", _ => "0" });
}
