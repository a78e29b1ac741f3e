/// <summary>The tank on screen. There is no aquarium scene yet, so none ever is.</summary>
public static class Data_AquaCur
{
    public static Data_Aquarium? m_CurrData;
}
