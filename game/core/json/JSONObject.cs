/*
 * Holds one JSON value and gives typed access to it. The type tells which of the three stores is
 * in use: m_arr for an array, m_dic for an object, m_val for a string or a literal. Writers go
 * through UseArray or UseObject, which first turn the node into the needed kind. Readers convert
 * m_val anew at each call and never change the node, so a number in quotes reads like a bare one.
 */
using System.Globalization;

/// <summary>
/// One node of a JSON tree: the form of the design tables and of every save file.
/// Reading forgives: a missing key or a wrong kind gives 0, false, "" or the default date.
/// </summary>
public sealed partial class JSONObject
{
    public enum Type { ARRAY, OBJECT, STRING, VALUE, EMPTY }

    /// <summary>
    /// Lets f and n accept exponents and group commas: "1,200" reads as 1200.
    /// </summary>
    const NumberStyles Decimals = NumberStyles.Float | NumberStyles.AllowThousands;

    List<JSONObject>? m_arr;
    OrderedDictionary<string, JSONObject>? m_dic;
    // A string keeps its escapes: the stored form is the printed form.
    string? m_val;

    public JSONObject() { }

    /// <exception cref="FormatException">The text ends before its value does.</exception>
    public JSONObject(string? text)
    {
        // Null and empty text both throw, as there is no value to find. Text behind the first
        // value is ignored.
        int position = 0;
        Parsing(text ?? "", ref position);
    }

    /// <summary>
    /// Leaves the position behind the value, for a caller that reads on in the same text.
    /// </summary>
    public JSONObject(string text, ref int position) => Parsing(text, ref position);

    public Type type { get; private set; } = Type.EMPTY;

    /// <summary>
    /// Each read of arr or obj makes a new node, so keep the result before filling it.
    /// </summary>
    public static JSONObject arr => new() { type = Type.ARRAY, m_arr = [] };
    public static JSONObject obj => new() { type = Type.OBJECT, m_dic = [] };
    public static JSONObject MakeString(string? text) => new() { type = Type.STRING, m_val = EncodeJsonEscape(text) };
    public static JSONObject MakeValue(long number) => Literal(number.ToString(CultureInfo.InvariantCulture));
    static JSONObject Literal(string text) => new() { type = Type.VALUE, m_val = text };

    /// <summary>For the log: "[a,b,]".</summary>
    public string LogAllKeys() => m_dic == null ? "nokeys" : $"[{string.Concat(m_dic.Keys.Select(key => key + ","))}]";

    /// <summary>
    /// A node of another kind loses its content here; an array keeps its elements.
    /// </summary>
    public void UseArray()
    {
        if (type != Type.ARRAY)
            (type, m_arr, m_dic, m_val) = (Type.ARRAY, [], null, null);
    }

    public void UseObject()
    {
        if (type != Type.OBJECT)
            (type, m_arr, m_dic, m_val) = (Type.OBJECT, null, [], null);
    }

    public void SetField(string key, int value) => SetField(key, MakeValue(value));
    public void SetField(string key, long value) => SetField(key, MakeValue(value));
    /// <summary>
    /// Fifteen digits hide binary rounding: 0.1 + 0.2 is stored as 0.3.
    /// </summary>
    public void SetField(string key, double value) => SetField(key, Literal(value.ToString("G15", CultureInfo.InvariantCulture)));
    public void SetField(string key, bool value) => SetField(key, Literal(value ? "true" : "false"));
    public void SetField(string key, string? value) => SetField(key, MakeString(value));
    /// <summary>
    /// The invariant culture keeps the slashes and colons as written; fractions of a second are
    /// lost.
    /// </summary>
    public void SetField(string key, DateTime value) => SetField(key, value.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture));
    public void AddField(string key, JSONObject node) => SetField(key, node);

    public void SetField(string key, JSONObject node)
    {
        UseObject();
        // The node itself is stored, so later changes to it show in this tree. An existing key
        // keeps its place in the order.
        m_dic![key] = node;
    }

    public void Add(JSONObject node)
    {
        UseArray();
        m_arr!.Add(node);
    }

    public JSONObject this[string key] => GetItem(key);
    public JSONObject this[int position] => m_arr != null && position >= 0 && position < m_arr.Count ? m_arr[position] : new();
    /// <summary>
    /// The node given for a missing key is not attached to the tree: setting fields on it does not
    /// change this object.
    /// </summary>
    public JSONObject GetItem(string key) => m_dic != null && m_dic.TryGetValue(key, out var member) ? member : new();
    /// <summary>As the indexer, but null when this node is no object.</summary>
    public JSONObject? GetField(string key) => type == Type.OBJECT ? GetItem(key) : null;
    public bool IsExists(string key) => m_dic != null && m_dic.ContainsKey(key);

    /// <summary>An array's own elements, or an object's members in their order.</summary>
    public List<JSONObject> list => m_arr ?? (m_dic == null ? [] : [.. m_dic.Values]);
    /// <summary>
    /// A missing key gives an empty list, since an EMPTY node has no children.
    /// </summary>
    public List<Json.Value> GetList(string key) => GetItem(key).list.ConvertAll(node => new Json.Value(node));

    /// <summary>
    /// A literal null reads as "", as do arrays, objects and EMPTY nodes.
    /// </summary>
    public string str => type switch
    {
        Type.STRING => DecodeJsonEscape(m_val!),
        Type.VALUE when m_val != "null" => m_val!,
        _ => "",
    };

    /// <summary>
    /// Text that is no whole number goes through f and is cut toward zero: "3.7" gives 3 and "1e3"
    /// gives 1000.
    /// </summary>
    public int i => int.TryParse(m_val, CultureInfo.InvariantCulture, out int number) ? number : (int)f;
    /// <summary>
    /// Has no such detour: "3.7" gives 0.
    /// </summary>
    public long l => long.TryParse(m_val, CultureInfo.InvariantCulture, out long number) ? number : 0;
    public float f => float.TryParse(m_val, Decimals, CultureInfo.InvariantCulture, out float number) ? number : 0;
    public double n => double.TryParse(m_val, Decimals, CultureInfo.InvariantCulture, out double number) ? number : 0;

    /// <summary>
    /// Whole numbers count as true unless 0. Other text is true unless it is empty or "false" in
    /// any case, so "yes" is true.
    /// </summary>
    public bool b => int.TryParse(m_val, CultureInfo.InvariantCulture, out int number)
        ? number != 0
        : !string.IsNullOrEmpty(m_val) && !m_val.Equals("false", StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// The safe and as names for text, numbers and flags are plain aliases and add no checks.
    /// </summary>
    public string safeStr => str;
    public string asString => str;
    public int safeInt => i;
    public int asInt => i;
    public long safeLong => l;
    public float safeFloat => f;
    public float asFloat => f;
    public double safeDouble => n;
    public bool safeBool => b;
    public bool asBool => b;
    public DateTime safeDate => VemuUtil.SafeDateParse(str);
    public string safeDate8 => VemuUtil.SafeDate8(safeDate);
}
