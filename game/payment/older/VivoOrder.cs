/// <summary>An order that vivo has numbered and signed, as the delivery gets it.</summary>
public class VivoOrder
{
    /// <summary>In yuan.</summary>
    public float amount;
    public string localOrderId = "", order = "", signature = "";
}
