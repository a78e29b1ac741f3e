/*
 * Gathers small helpers that mostly pass a call on to Node, DataProtect or the platform's
 * encoders. Many of the node helpers accept null and then do nothing or return null, through
 * IfThere or a test of their own; those that take a plain Node hand it on untested. Texts are
 * turned into UTF-8 bytes before they are encoded or hashed, so the results do not depend on the
 * system's code page.
 */
using System.Text;

/// <summary>Nodes that may be missing, and texts as Base64 and MD5.</summary>
public static class NuUtil
{
    /// <summary>A node that outlives every level.</summary>
    public static Node RootParent => field != null ? field : field = new Node("Root") { KeptAlive = true };

    /// <summary>Adds it where it is missing.</summary>
    public static T GetComponent<T>(Node? node) where T : Component, new() => node != null ? node.GetOrAdd<T>() : null!;
    /// <summary>
    /// Returns null for a missing node although the type does not say so, so the compiler gives the
    /// caller no warning.
    /// </summary>
    public static T GetComponentInChildren<T>(Node? node) where T : Component => node != null ? node.GetBelow<T>() : null!;
    public static List<Drawable> GetAllRenderers(Node node) => node.AllBelow<Drawable>();

    public static void Destroy(Node? node) => IfThere(node, one => one.Destroy());
    public static void DestroyImmediate(Node? node) => IfThere(node, one => one.DestroyNow());
    public static void ResetTransform(Node? node) => IfThere(node, one => one.ResetPose());
    public static void ClearChildren(Node node) => node.DestroyChildrenNow();
    public static void ChangeObjLayer(Node node, int layer) => VemuUtil.EachActive(node, one => one.Layer = layer);
    public static void ChangeObjLayer(Node node, string layer) => ChangeObjLayer(node, Layers.Of(layer));

    public static void ChangeParent(Node? node, Node? parent)
    {
        if (node != null && parent != null)
            node.Parent = parent;
        // Runs even when there is no new parent: the node then stays where it is, but its pose is
        // still reset.
        ResetTransform(node);
    }

    public static string CombineStr(params string[] texts) => string.Concat(texts);
    /// <summary>
    /// char.IsNumber accepts more than 0 to 9, for example "½", and a sign or a point fails, as in
    /// "-1" or "1.5". A true result does not promise that int.Parse will succeed.
    /// </summary>
    public static bool IsNumeric(string? text) => !string.IsNullOrEmpty(text) && text.All(char.IsNumber);
    public static string EncodeBase64(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
    /// <exception cref="FormatException">The text is not Base64.</exception>
    public static string DecodeBase64(string text) => Encoding.UTF8.GetString(Convert.FromBase64String(text));
    public static string Encode(string text) => EncodeBase64(text);
    public static string Decode(string text) => DecodeBase64(text);
    public static string md5(string text) => DataProtect.MakeMD5(Encoding.UTF8.GetBytes(text));
    public static string HashToMD5Hex(string text) => md5(text);

    /// <summary>
    /// Reads the whole file into memory. Any failure comes out as an IOException with the first
    /// error inside, so callers have one type to catch.
    /// </summary>
    public static string md5file(string path)
    {
        try { return DataProtect.MakeMD5(File.ReadAllBytes(path)); }
        catch (Exception error) { throw new IOException("md5file() fail, error:" + error.Message, error); }
    }

    static void IfThere(Node? node, Action<Node> change)
    {
        if (node != null)
            change(node);
    }
}
