public static class Json
{
    /// <summary>A row of a design table, as its constructor gets it.</summary>
    public sealed class Value(JSONObject json)
    {
        public readonly JSONObject m_json = json;

        public Value(string text) : this(new JSONObject(text)) { }

        public JSONObject this[string key] => m_json.GetItem(key);
    }
}
