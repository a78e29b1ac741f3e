/// <summary>An answer of the local game service. A fresh one has code 0 and counts as failed.</summary>
public abstract class TradeAnswer : StandardDataBase
{
    public const int Success = (int)TradeResultState.Code_TradeSuccess;

    public int m_iReturnCode;

    public override int TradeCode() => m_iReturnCode;
}
