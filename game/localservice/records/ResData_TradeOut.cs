/// <summary>The answer type of a sale. A sale cannot fail, so the local service calls back without one.</summary>
public class ResData_TradeOut : TradeAnswer
{
    public int m_iGold;

    protected override void Map(SavedKeys keys)
    {
        keys.Map("m1", ref m_iReturnCode);
        keys.Map("m2", ref m_iGold);
    }
}
