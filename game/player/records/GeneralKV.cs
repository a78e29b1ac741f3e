/// <summary>
/// Saves an id with a text value, both as plain strings.
/// </summary>
public class GeneralKV : StandardDataBase
{
    public string m_strID = "";
    public string m_strValue = "";

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strID);
        keys.Map("t2", ref m_strValue);
    }
}
