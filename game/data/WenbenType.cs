/// <summary>How an attribute is put in words: its name, its value, both, its key, or not at all.</summary>
public enum WenbenType { WT_MingZi, WT_ShuZhi, WT_All, WT_Key, WT_Expend }
