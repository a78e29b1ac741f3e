/// <summary>The picture of an item or a fish, by its name.</summary>
public class IconItem : Component
{
    const string Nothing = "Nil";

    public string spriteName
    {
        get;
        set
        {
            // Stored before the icon is looked up, so spriteName already reads as the new value
            // while IconManager works on this component.
            field = value;
            if (string.IsNullOrEmpty(value) || value == Nothing)
                SetIcon(null);
            else
                SingleMono<IconManager>.Instance.SetIt(this, value);
        }
    } = "";

    /// <summary>
    /// Looked for at first use and then kept. A node without a Picture gets one, so callers need
    /// not prepare it.
    /// </summary>
    public Picture Picture => field != null ? field : field = Node.GetOrAdd<Picture>();

    public float alpha
    {
        get => Picture.Alpha;
        set => Picture.Alpha = value;
    }

    public Colour color
    {
        get => Picture.Colour;
        set => Picture.Colour = value;
    }

    public void SetIcon(Texture? tex) => Picture.Texture = tex;
    public void Size(int width, int height) => Picture.Size = new(width, height);
    public void MakePixelPerfect() => Picture.TakeNaturalSize();
}
