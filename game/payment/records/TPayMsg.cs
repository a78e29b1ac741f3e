/// <summary>What a screen asks to buy for real money.</summary>
public class TPayMsg
{
    /// <summary>The last price asked for each product in this run, in yuan.</summary>
    public static readonly Dictionary<string, float> WhatADic = [];

    /// <summary>The price in yuan.</summary>
    public float m_iBuyRMB
    {
        get;
        set => Register(m_strProductId, field = value);
    }

    public int m_nAddCash { get; set; }
    /// <summary>The product's place in a carrier's or a channel's table of pay codes.</summary>
    public int m_nPayType { get; set; }
    public string m_strProductDesc { get; set; } = "";

    public string m_strProductId
    {
        get;
        set => Register(field = value, m_iBuyRMB);
    } = "";

    /// <summary>A pay code from the server's gift store. It wins over the catalogue's.</summary>
    public string m_strGiftPayCode { get; set; } = "";

    public static void Register(string? productId, float price)
    {
        if (price > 0 && !string.IsNullOrEmpty(productId))
            WhatADic[productId] = price;
    }

    public static float TryRmb(string productId) => WhatADic.GetValueOrDefault(productId);
}
