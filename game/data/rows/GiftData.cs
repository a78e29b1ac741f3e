/// <summary>A box of tackle that is on offer.</summary>
public sealed class GiftData(Json.Value row)
{
    /// <summary>
    /// This key is the column name ProductID; the fields below come from t-numbered columns, so
    /// reordering the table must keep both kinds of key.
    /// </summary>
    public readonly int GiftLevel = row["ProductID"].i;
    /// <summary>
    /// Rod and reel come as bare ids without a count column, unlike the key, gold, line, lure and
    /// sweets, which each pair an id with a count.
    /// </summary>
    public readonly string ItemRodId = row["t2"].str;
    public readonly string ItemReelId = row["t3"].str;
    public readonly string ItemKeyId = row["t4"].str;
    public readonly int ItemKeyCount = row["t5"].i;
    public readonly string ItemGoldId = row["t6"].str;
    public readonly int ItemGoldCount = row["t7"].i;
    public readonly string ItemLineId = row["t8"].str;
    public readonly int ItemLineCount = row["t9"].i;
    public readonly string ItemLureId = row["t10"].str;
    public readonly int ItemLureCount = row["t11"].i;
    public readonly int Price = row["t15"].i;
    /// <summary>The price charged; Price is the one shown as old.</summary>
    public readonly int PriceRatio = row["t16"].i;
    public readonly string SweetOneId = row["t22"].str;
    public readonly int SweetOneCount = row["t23"].i;
    public readonly string SweetTwoId = row["t24"].str;
    public readonly int SweetTwoCount = row["t25"].i;
}
