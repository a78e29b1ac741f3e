/// <summary>The mark of an order whose goods the player has.</summary>
public class OrderInfo
{
    public bool end;
    public string order = "";
}
