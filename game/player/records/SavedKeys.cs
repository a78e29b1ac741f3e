/// <summary>Carries a record's fields to or from JSON, so that one list of keys serves both directions and they cannot drift apart.</summary>
public readonly struct SavedKeys
{
    readonly JSONObject json;
    /// <summary>
    /// Set for the older key spelling. It also decides how the elements of a list are read and
    /// whether fish ids are corrected.
    /// </summary>
    readonly bool old;

    SavedKeys(JSONObject json, bool reading, bool old = false)
    {
        (this.json, this.old) = (json, old);
        IsReading = reading;
    }

    public bool IsReading { get; }

    public static SavedKeys Reading(JSONObject json) => new(json, reading: true);

    /// <summary>The same keys with m in the place of t.</summary>
    public static SavedKeys ReadingOld(JSONObject json) => new(json, reading: true, old: true);

    public static SavedKeys Writing(JSONObject json) => new(json, reading: false);

    /// <summary>
    /// The pattern of all the simple overloads: reading assigns through the reference, writing
    /// leaves the field as it is.
    /// </summary>
    public void Map(string key, ref int value)
    {
        if (IsReading)
            value = At(key).i;
        else
            json.SetField(key, value);
    }

    public void Map(string key, ref long value)
    {
        if (IsReading)
            value = At(key).l;
        else
            json.SetField(key, value);
    }

    /// <summary>A whole number that may have been written with a fraction, which is cut off.</summary>
    public void MapNumber(string key, ref long value)
    {
        // The whole-number reading goes first, and only a 0 is tried again as a number with a
        // fraction; the cast cuts 12.9 to 12.
        Map(key, ref value);
        if (IsReading && value == 0)
            value = (long)At(key).n;
    }

    public void Map(string key, ref float value)
    {
        if (IsReading)
            value = At(key).f;
        else
            json.SetField(key, (double)value);
    }

    public void Map(string key, ref bool value)
    {
        if (IsReading)
            value = At(key).b;
        else
            json.SetField(key, value);
    }

    public void Map(string key, ref string value)
    {
        if (IsReading)
            value = At(key).str;
        else
            json.SetField(key, value);
    }

    /// <summary>
    /// Reading fills the record that is passed in and does not create one, so it must not be null.
    /// </summary>
    public void Map(string key, StandardDataBase record)
    {
        if (IsReading)
            record.DataSetFromJson(At(key));
        else
            json.SetField(key, Written(record));
    }

    public void Map<T>(string key, List<T> records) where T : StandardDataBase, new()
    {
        if (IsReading)
        {
            // Entries are added to what the list already holds, so it should be empty before a
            // load. Anything but an array adds nothing, and elements that are not objects are
            // skipped.
            if (At(key).type == JSONObject.Type.ARRAY)
                records.AddRange(At(key).list.Where(element => element.type == JSONObject.Type.OBJECT).Select(Read<T>));
            return;
        }
        // An empty list is still written, as an empty array.
        var array = JSONObject.arr;
        foreach (var record in records)
            array.Add(Written(record));
        json.SetField(key, array);
    }

    /// <summary>Old saves spell a fish id's last number with one digit: Fish_03_03_1.</summary>
    public void MapFishId(string key, ref string id)
    {
        Map(key, ref id);
        // Only an id of four parts with a single character at the end is changed: Fish_03_03_1
        // becomes Fish_03_03_01, while Fish_03_03_10 stays. Under the old keys the id is left as
        // stored.
        if (IsReading && !old && id.Split('_') is [_, _, _, { Length: 1 }])
            id = id.Insert(id.Length - 1, "0");
    }

    /// <summary>
    /// For old saves t12 becomes m12. Keys that do not start with t, such as ch1, are the same in
    /// both.
    /// </summary>
    JSONObject At(string key) => json[old && key is ['t', ..] ? 'm' + key[1..] : key];

    T Read<T>(JSONObject element) where T : StandardDataBase, new()
    {
        var record = new T();
        // Elements of an old list have to be read by the old route too, or their t keys would not
        // be found.
        if (old)
            record.CompatibleHistoryJson(element);
        else
            record.DataSetFromJson(element);
        return record;
    }

    static JSONObject Written(StandardDataBase record)
    {
        var node = JSONObject.obj;
        record.DataToJson(node);
        return node;
    }
}
