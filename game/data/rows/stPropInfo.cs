/// <summary>
/// One prize slot, compared by value; PropAwardData builds four from a row.
/// </summary>
public readonly record struct stPropInfo(string m_propID, int m_propIDMinNum, int m_propIDMaxNum, int m_propIDProbability);
