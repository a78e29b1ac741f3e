/// <summary>How one fish fights at one place.</summary>
public class MapFishData(Json.Value row)
{
    public readonly int m_iNO = row["t1"].i;
    public readonly string m_strMapID = row["t2"].str;
    /// <summary>
    /// MapData.RowOf compares this id and takes the first match, so a second row for the same fish
    /// in one place's list would not be found.
    /// </summary>
    public readonly string m_strFishID = row["t3"].str;
    public readonly float m_fFishMaxSize = row["t5"].f;
    public readonly float m_fFleeDistFactor = row["t6"].f;
    public readonly int m_iRetryCashPrice = row["t7"].i;
    /// <summary>The damage that the player is advised to bring.</summary>
    public readonly float m_RDGM = row["RD"].f;
    /// <summary>
    /// From RD on, the columns are read by name instead of by t-number, so these keys must match
    /// the table's headings exactly.
    /// </summary>
    public readonly bool m_b1StepCtrl = row["b1StepCtrl"].b;
    public readonly bool m_b23StepCtrl = row["b23StepCtrl"].b;
    public readonly bool m_bJumpCtrl = row["bJumpCtrl"].b;
    /// <summary>
    /// A number, although the three Ctrl columns before it are flags.
    /// </summary>
    public readonly int m_iRandomStepCtrl = row["iRandomStepCtrl"].i;
    /// <summary>
    /// The speeds and zoom values are taken as they stand in the row; nothing is scaled or limited
    /// here.
    /// </summary>
    public readonly float m_fTenLoseSpeed = row["fTenLoseSpeed"].f;
    public readonly float m_fTenAddSpeed = row["fTenAddSpeed"].f;
    public readonly float m_fEscapeSpeed = row["fEscapeSpeed"].f;
    public readonly float m_fZoomInNormal = row["fZoomInNormal"].f;
    public readonly float m_fZoomInSpecial = row["fZoomInSpecial"].f;
    public readonly float m_fZoomInDizzy = row["fZoomInDizzy"].f;
    public readonly float m_fRageAddSpeed = row["fRageAddSpeed"].f;

    /// <summary>Null when the fish table lacks it.</summary>
    public FishData m_fishData = null!;
}
