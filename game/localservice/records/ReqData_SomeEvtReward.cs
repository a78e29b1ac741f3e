/// <summary>The claim of a quest or an achievement.</summary>
public class ReqData_SomeEvtReward : StandardDataBase
{
    public string m_strEventID = "";
    /// <summary>The jewel price of skipping the quest; 0 for a plain claim.</summary>
    public int m_iCashPrice;
}
