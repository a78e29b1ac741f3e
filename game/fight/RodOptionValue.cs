/// <summary>One extra attribute of an owned rod or reel.</summary>
public sealed class RodOptionValue
{
    public string _key = "";
    /// <summary>Its place in lists.</summary>
    public int _No;
    /// <summary>The upgrade level that its value is reckoned for.</summary>
    public int _UPGNum;
    public string m_strBaptize = "";

    public float m_extraAttrVal => PropCommon.GetRodOption(_key) is { } option ? option.m_fBase + option.m_fAdd * _UPGNum : 0;

    public static int ExtraAttrSort(RodOptionValue a, RodOptionValue b) => a._No.CompareTo(b._No);
}
