/// <summary>A special offer of the server on one pack of jewels.</summary>
public class ListPayActive
{
    /// <summary>The pack's product id.</summary>
    public string name = "";
    public string productDescription = "", payCode = "", icon = "", start_time = "", end_time = "";
    public int ActivityType, addCount, baseCount, version;
    public float price;
}
