/// <summary>The five roles that a label's font can have.</summary>
public enum LocalizeFontType { Font_Agency, Font_Fzzzh, Font_Hyzy, Font_Jdch, Font_Msyh }
