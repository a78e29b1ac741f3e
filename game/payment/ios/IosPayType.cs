/// <summary>How the first iOS releases numbered their products.</summary>
public enum IosPayType { Jewel_30, Jewel_128, Jewel_6, Jewel_60, Jewel_328, Jewel_648, ChaoJi_6, Tuhao_30, TiYanGift, ViruZizoGift }
