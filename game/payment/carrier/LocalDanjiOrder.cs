/// <summary>What odDan.wtf holds: purchases by SMS of which the payment server has not heard.</summary>
public class LocalDanjiOrder
{
    public int id;
    public List<LocaDanjiList> m_ListDanji = [];
}
