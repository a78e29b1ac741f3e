/// <summary>
/// Numbers the kinds of weather from 0, so WT7_Count is 6, the number of kinds before it.
/// </summary>
public enum WeatherType { WT1_Sunny, WT2_Snow, WT3_Rain, WT4_Cloudy, WT5_ThunderRain, WT6_Shade, WT7_Count }
