/// <summary>One line of a reward, as the servers send it.</summary>
public sealed class @exchangeitem
{
    public string id = "";
    public int total;
    public bool isDoubleFirst;
}
