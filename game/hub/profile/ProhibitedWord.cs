/// <summary>Finds forbidden words anywhere in a text, letter for letter and in the same case.</summary>
public sealed class ProhibitedWord
{
    sealed class Branch
    {
        public readonly Dictionary<char, Branch> nodes = [];
        public bool endsWord;
    }

    readonly Branch rootNode = new();

    public ProhibitedWord(IEnumerable<string> words)
    {
        foreach (string word in words.Where(word => word != ""))
            word.Aggregate(rootNode, Grow).endsWord = true;
    }

    /// <summary>With the list of the language that the game speaks.</summary>
    public static ProhibitedWord OfLanguage()
    {
        var lists = new JSONObject(Resources.Load<string>(Lang.GetNickNamePath() + "ProhibiteWord") ?? "{}");
        return new(lists["Prohibite"].list.Select(word => word.str));
    }

    /// <summary>For each place in the text, the shortest forbidden word that begins there.</summary>
    public List<string> searchWord(string content) =>
        [.. Enumerable.Range(0, content.Length).Select(start => WordAt(content, start)).OfType<string>()];

    static Branch Grow(Branch branch, char letter) => branch.nodes.GetValueOrDefault(letter) ?? (branch.nodes[letter] = new Branch());

    string? WordAt(string content, int start)
    {
        var branch = rootNode;
        for (int end = start; end < content.Length && branch.nodes.TryGetValue(content[end], out branch); end++)
            if (branch.endsWord)
                return content[start..(end + 1)];
        return null;
    }
}
