/// <summary>Finds forbidden words anywhere in a text, letter for letter and in the same case.</summary>
public sealed class ProhibitedWord
{
    sealed class Node
    {
        public readonly Dictionary<char, Node> nodes = [];
        /// <summary>A word ends here.</summary>
        public bool flag;
    }

    readonly Node rootNode = new();

    public static ProhibitedWord createTree(IEnumerable<string> words)
    {
        var tree = new ProhibitedWord();
        foreach (string word in words.Where(word => word != ""))
            word.Aggregate(tree.rootNode, Grow).flag = true;
        return tree;
    }

    /// <summary>With the list of the language that the game speaks.</summary>
    public static ProhibitedWord OfLanguage()
    {
        var lists = new JSONObject(Resources.Load<string>(Lang.GetNickNamePath() + "ProhibiteWord") ?? "{}");
        return createTree(lists["Prohibite"].list.Select(word => word.str));
    }

    /// <summary>For each place in the text, the shortest forbidden word that begins there.</summary>
    public List<string> searchWord(string content) =>
        [.. Enumerable.Range(0, content.Length).Select(start => WordAt(content, start)).OfType<string>()];

    static Node Grow(Node node, char letter) => node.nodes.GetValueOrDefault(letter) ?? (node.nodes[letter] = new Node());

    string? WordAt(string content, int start)
    {
        var node = rootNode;
        for (int end = start; end < content.Length && node.nodes.TryGetValue(content[end], out node); end++)
            if (node.flag)
                return content[start..(end + 1)];
        return null;
    }
}
