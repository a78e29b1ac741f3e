// Layers, parents and labels.
public static partial class VemuUtil
{
    static readonly List<FloatMsg> _listCacheMsg = [];

    public static int Layer_Default => Layers.Default;
    public static int Layer_UI => Layers.UI;
    public static int Layer_Fish => Layers.Of("Fish");
    public static int Layer_Light => Layers.Of("Light");

    // These three, and RenderUpTo, pass over branches that are switched off.
    public static void LayerToFish(Node node) => EachActive(node, one => one.Layer = Layer_Fish);
    public static void LayerToLight(Node node) => EachActive(node, one => one.Layer = Layer_Light);
    public static void LayerToUI(Node node) => EachActive(node, one => one.Layer = Layer_UI);
    public static void SetLayerRecursively(Node node, int layer) => node.SetLayerBelow(layer);

    /// <summary>Moves models and particles in the order of drawing; panels draw at 3000 and their depth.</summary>
    public static void RenderUpTo(Node node, int renderQueue) => EachActive(node, one =>
    {
        if (one.Get<MeshRenderer>() is var model && model != null)
            model.Material.Queue = renderQueue;
        if (one.Get<ParticleEmitter>() is var particles && particles != null)
            particles.RenderQueue = renderQueue;
    });

    internal static void EachActive(Node node, Action<Node> change)
    {
        change(node);
        for (int i = 0; i < node.Count; i++)
            if (node[i].Active)
                EachActive(node[i], change);
    }

    /// <summary>At the parent's origin and in its size.</summary>
    public static void SetParent(Node node, Node parent)
    {
        node.Parent = parent;
        node.Position = Vector3.Zero;
        node.Scale = Vector3.One;
    }

    /// <summary>The node itself, or the first of that name below it.</summary>
    public static bool GetChild(Node node, string name, out Node found) => (found = node.Name == name ? node : node.FindBelow(name)) != null;

    /// <summary>A line that floats up and is gone. Without a parent it stands among the pop-ups.</summary>
    public static void Msg(string text, Colour colour, Node? parent = null, ActionDefault? callback = null, int fontSize = 28)
    {
        _listCacheMsg.RemoveAll(pooled => pooled == null);
        var message = _listCacheMsg.FindLast(pooled => !pooled.Node.Active);
        if (message == null)
            _listCacheMsg.Add(message = Resources.Make("UI/FloatMsg").Get<FloatMsg>());
        message.Node.Name = "floatmsg";
        SetParent(message.Node, parent != null ? parent : UI_Root.IViewTiny);
        message.Init(text, colour, fontSize, callback);
    }

    /// <summary>Null when the parent already wears one.</summary>
    public static Node NewCouponMark(Node parent, Vector3 position)
    {
        if (parent.Find(MarkMgr.CouponMark) != null)
            return null!;
        var mark = Resources.Make("UI/Common/" + MarkMgr.CouponMark, parent);
        mark.Name = MarkMgr.CouponMark;
        mark.Position = position;
        return mark;
    }

    /// <param name="localise">The text is a key.</param>
    public static void SetText(Label label, string text, bool localise = true, params object[] args) =>
        label.Text = localise ? LocalizationFish.Get(text, args) : text;
    public static void SetLblTime(Label label, string? date) => label.Text = ConvertCouponTimer(date);

    public static T LoadAsset<T>(Bundle bundle, string name) where T : class => bundle.Get<T>(name);

    public static void Hide(Component? widget, bool hide)
    {
        if (widget != null)
            widget.Node.Active = !hide;
    }
}
