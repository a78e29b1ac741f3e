/// <summary>The words from which random names are made: of two parts or of three, with equal chance.</summary>
public class NickNameData
{
    static NickNameData? loaded;

    public readonly List<string> strFirstName, strLastName, strFirstName1, strMidName1, strLastName1;

    /// <summary>
    /// Taken when the object is made, so that Instance can tell that the language has changed
    /// since.
    /// </summary>
    readonly Language language = Lang.eLan;

    NickNameData(JSONObject lists)
    {
        List<string> Words(string key) => lists[key].list.ConvertAll(word => word.str);

        (strFirstName, strLastName) = (Words("FristName"), Words("LastName"));
        (strFirstName1, strMidName1, strLastName1) = (Words("FirstName1"), Words("MidName1"), Words("LastName1"));
    }

    /// <summary>
    /// Loads on first use and again after a change of language. A reference kept across such a
    /// change still gives names in the old language, so ask for it anew.
    /// </summary>
    public static NickNameData Instance => loaded?.language == Lang.eLan ? loaded : loaded = new(ReadLists());

    public string RandomName() => Chance.Range(0, 2) == 1
        ? Chance.OneOf(strFirstName1) + Chance.OneOf(strMidName1) + Chance.OneOf(strLastName1)
        : Chance.OneOf(strFirstName) + Chance.OneOf(strLastName);

    static JSONObject ReadLists()
    {
        string path = Lang.GetNickNamePath() + "NickName";
        // One text holds all five lists, so two-part and three-part names change language
        // together.
        if (Resources.Load<string>(path) is { } text)
            return new JSONObject(text);
        Journal.Write("这个昵称路径可能有问题： " + path, Severity.Error);
        return JSONObject.obj;
    }
}
