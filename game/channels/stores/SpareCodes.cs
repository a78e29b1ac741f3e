/// <summary>Pay codes that the stores have issued and no order carries: the UC family's by carrier, and those of the stores' test products.</summary>
public static class SpareCodes
{
    static readonly string[] ucMobile = ["022", "0", "015", "0", "0", "0", "023"];
    static readonly string[] ucMM = ["30000897550325", "0", "30000897550319", "0", "0", "0", "30000897550326"];
    static readonly string[] ucTelecom = ["TOOL17", "0", "TOOL15", "0", "0", "0", "TOOL10"];
    static readonly string[] ucUnion = ["020", "0", "018", "0", "0", "0", "015"];
    static readonly int[] oppoAmounts = [4280, 300, 80, 680, 1980];

    /// <summary>Null beyond the table, like the next.</summary>
    public static string? OfUc(PayType_SanWang carrier, int index) => (carrier switch
    {
        PayType_SanWang.mm => ucMM,
        PayType_SanWang.telcom => ucTelecom,
        PayType_SanWang.union => ucUnion,
        _ => ucMobile,
    }).ElementAtOrDefault(index);

    /// <summary>A store has one for all products.</summary>
    public static string? OfTest(PayType_Online store, int index) => (store, index) switch
    {
        (PayType_Online.mi, >= 0 and < 14) => "ceshi",
        (PayType_Online.lenovo, >= 0 and < 14) => "12",
        (PayType_Online.samsung, >= 0 and < 14) => "11",
        (PayType_Online.vemu, >= 0 and < 9) => "10",
        _ => null,
    };

    public static (int Price, int Amount) OfOppo(int index) => (1, oppoAmounts[index]);
}
