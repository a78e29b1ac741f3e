/// <summary>The thanks for a piece of litter: four possible prizes.</summary>
public sealed class PropAwardData(Json.Value row)
{
    readonly stPropInfo[] propinfo =
    [
        new(row["t3"].str, row["t4"].i, row["t5"].i, row["t50"].i),
        new(row["t6"].str, row["t7"].i, row["t8"].i, row["t80"].i),
        new(row["t9"].str, row["t10"].i, row["t11"].i, row["t110"].i),
        new(row["t12"].str, row["t13"].i, row["t14"].i, row["t140"].i),
    ];

    /// <summary>The id of what was landed.</summary>
    public string PropID { get; } = row["t1"].str;
    public string m_desc { get; } = row["t41"].str;

    public stPropInfo Propinfo(int slot) => propinfo[slot];
}
