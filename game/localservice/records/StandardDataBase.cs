/// <summary>Base of the saved records and of the requests and answers of the local game service.</summary>
public abstract class StandardDataBase
{
    public bool IsCodeFail => TradeCode() != (int)TradeResultState.Code_TradeSuccess;

    /// <summary>Reads a record of an older release, whose keys were m1, m2 and so on. Only some records have such a past.</summary>
    public virtual void CompatibleHistoryJson(JSONObject json) { }

    public virtual void DataSetFromJson(JSONObject json) => Map(SavedKeys.Reading(json));

    public virtual void DataToJson(JSONObject json) => Map(SavedKeys.Writing(json));

    public virtual int TradeCode() => 0;

    public bool IsCodeEqual(int code) => code == TradeCode();

    public bool IsCodeEqual(TradeResultState state) => Enum.IsDefined(state) && IsCodeEqual((int)state);

    /// <summary>Names the key of each saved field, in the order of the file. Records that never leave the process have none.</summary>
    protected virtual void Map(SavedKeys keys) { }
}
