/// <summary>Takes pictures of one model at a time. It needs the window.</summary>
sealed class Turntable : IDisposable
{
    /// <summary>Far from whatever else stands on the stage.</summary>
    static readonly Vector3 Place = new(0, -300, 0);

    /// <summary>At this scale every model fits into the picture, and the smallest can still be measured.</summary>
    const float RoughScale = 2;

    readonly RenderTexture film;
    readonly Node floor = new("Turntable") { Position = Place };

    public Turntable(int width, int height, Colour background = default)
    {
        film = new(width, height);
        Camera = new Node("Camera", floor) { Position = new(0, 0, -12) }.Add(new Camera { FieldOfView = 20, Background = background, Target = film });
    }

    public Camera Camera { get; }
    /// <summary>The model that was shown last.</summary>
    public Node Model { get; private set; }

    public Node Show(Node template)
    {
        if (Model != null)
            Model.DestroyNow();
        return Model = template.Copy(floor);
    }

    public Texture Shoot()
    {
        Camera.Render(film);
        return new(film.Width, film.Height, film.Pixels());
    }

    /// <summary>Moves and scales the model until it fills this share of the picture. Measured on a shot, as the shader bends it.</summary>
    public void Frame(float share)
    {
        Model.Scale = new(RoughScale);
        Model.Position = Vector3.Zero;
        // In two steps, because what comes nearer grows faster.
        Fit(0.8f * share);
        Fit(share);
    }

    void Fit(float share)
    {
        var background = Camera.Background;
        Camera.Background = Colour.Clear;
        var (low, high) = Covered(Shoot());
        Camera.Background = background;
        var size = new Vector2(film.Width, film.Height);
        var room = size * share / (high - low);
        float zoom = Math.Min(room.X, room.Y), unitsAPixel = 2 * Camera.HalfHeightAt(-Camera.Node.Position.Z) / film.Height;
        var offCentre = ((low + high - size) / 2) * unitsAPixel * zoom;
        Model.Scale *= zoom;
        Model.Position = Model.Position * zoom + new Vector3(-offCentre.X, offCentre.Y, 0);
    }

    public void Dispose()
    {
        floor.DestroyNow();
        film.Release();
    }

    static (Vector2 Low, Vector2 High) Covered(Texture picture)
    {
        byte[] pixels = picture.Pixels();
        Vector2 low = new(float.MaxValue), high = Vector2.Zero;
        for (int i = 0; i < pixels.Length / 4; i++)
        {
            if (pixels[i * 4 + 3] == 0)
                continue;
            var at = new Vector2(i % picture.Width, i / picture.Width);
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at + Vector2.One));
        }
        return (low, high);
    }
}
