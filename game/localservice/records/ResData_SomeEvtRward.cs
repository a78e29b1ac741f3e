public class ResData_SomeEvtRward : TradeAnswer
{
    /// <summary>Grants the rewards; nothing is given or charged until the screen runs it.</summary>
    public ActionDefault? ActEvtComplete;
}
