/// <summary>Everything that widgets can draw, on one sheet.</summary>
static class WidgetPictures
{
    const string Item = "item/Sr_0008_01";

    /// <summary>
    /// Shared by labels all over the sheet. Initialisers assign in written order, so Style stands
    /// first and a label's own values, such as FontSize = 36 in the title, are set after it.
    /// </summary>
    static readonly TextStyle head = new() { FontName = "black", FontSize = 28, OutlineColour = Colour.Hex(0x0A4566), OutlineWidth = 3.5f, Drop = 2 };
    static readonly TextStyle deep = new() { OutlineColour = Colour.Hex(0x062A3C), OutlineWidth = 1.5f };
    static readonly TextStyle body = new() { Colour = Colour.Hex(0x0B3B52) };

    [PictureScene("widgets", EveryLanguage = false)]
    static void Abilities(Studio studio)
    {
        var root = UiRoot.Create().Node;
        // Stops pairs with Colours by index: the middle blue is reached at 0.45 of the way.
        Put(root, 0, 0, new Shade { Size = UiRoot.Size, Colours = [Colour.Hex(0x49BFE0), Colour.Hex(0x1C86B8), Colour.Hex(0x0B5580)], Stops = [0, 0.45f, 1] });
        Put(root, 0, 0, new Sprite { SpriteName = "art/scales", Size = UiRoot.Size, Fill = Fill.Tiled, Alpha = 0.08f });
        // 1060 high around y = -20, so the top edge lies at 510 and the title plate at 506
        // straddles it. Move them together.
        Put(root, 0, -20, new Sprite { SpriteName = "parts/panel-paper", Size = new(600, 1060) });
        Put(root, 0, 506, new Sprite { SpriteName = "parts/title-plate", Width = 360 });
        Put(root, 0, 515, new Label { Style = head, FontSize = 36, Text = "文字与图形", GradientBottom = Colour.Hex(0xFFDF66) });
        Texts(root);
        Artworks(root);
        Groups(root);
        studio.Shoot();
    }

    static void Texts(Node root)
    {
        Put(root, 0, 366, new Sprite { SpriteName = "parts/panel-deep", Size = new(540, 180) });
        // The tags nest: a colour code opens a colour and [-] closes the latest one. After purple
        // the first [-] returns to green, and the second to the label's own colour.
        Put(root, -250, 426, new Label { Style = deep, Pivot = Pivot.Left, Text = "颜色标签：[2DE20F]绿色[F2C2FF]紫色[-]又是绿色[-]本色" });
        Put(root, -180, 368, new Label
        {
            Style = head,
            FontSize = 52,
            OutlineWidth = 5,
            Text = "渐变",
            GradientTop = Colour.Hex(0xFFF6B0),
            GradientBottom = Colour.Hex(0xFF8A1E),
        });
        Put(root, -20, 384, new Label { Style = head, Text = "字距 8", LetterSpacing = 8 });
        Put(root, -20, 348, new Label { Style = deep, Text = "阴影 1,280", ShadowOffset = new(2), StruckThrough = true });
        Put(root, 160, 368, new Label { Style = head, Width = 160, Text = "Daily sign-in reward" });
        // Has a width but no Overflow, so it shows the default for a line that is too long: it
        // shrinks to fit.
        Put(root, 0, 304, new Label { Style = deep, Width = 500, Text = "太长的一行会缩小到放得下：大口黑鲈、翘嘴红鲌、虹鳟" });
        // The text is chosen for its breaks: closing punctuation that may not begin a line, paired
        // marks, Latin words and a number that must stay whole. Another wording or width may move
        // the breaks away from these cases.
        Put(root, -260, 260, new Label
        {
            Style = body,
            Pivot = Pivot.TopLeft,
            Width = 520,
            Overflow = Overflow.Wrap,
            Text = "换行遵守中文规则：句号、逗号不会出现在行首；“引号”和《书名号》也不会落单。Latin words such as largemouth bass stay whole, 数字 12,800 也一样！",
        });
    }

    static void Artworks(Node root)
    {
        // Each entry shows one effect on the same picture. The loop fills in the name and width,
        // so they are left out here.
        Sprite[] looks =
        [
            new() { Shadow = 6 },
            new() { Aura = Colour.Hex(0xFFAE26) },
            new() { Grey = true },
            new() { Silhouette = true, Colour = Colour.Hex(0x0B3B52) },
            new() { Fill = Fill.Radial, FillAmount = 0.7f },
            new() { Fill = Fill.FromBottom, FillAmount = 0.5f },
        ];
        for (int i = 0; i < looks.Length; i++)
        {
            (looks[i].SpriteName, looks[i].Width) = (Item, 84);
            // Six looks stand from x = -225 to 225. A seventh would land at 315, beyond the paper,
            // which ends at 300.
            Put(root, -225 + 90 * i, 96, looks[i]);
        }
        Put(root, -170, -20, new Shade
        {
            Size = new(190, 120),
            Corner = 22,
            Radial = true,
            Centre = new(0, 20),
            Colours = [Colour.Hex(0x62D3EC), Colour.Hex(0x0D5C8E)],
            Stops = [0, 1.4f],
        });
        // Lies on the shade just drawn, because an additive sprite needs something beneath it to
        // brighten.
        Put(root, -170, -20, new Sprite { SpriteName = "art/glow", Width = 90, Additive = true, Colour = Colour.Hex(0xFFB347) });
        // The corner is half of the side of 90, which turns the square into a circle.
        Put(root, -20, -20, new Sprite { SpriteName = "tanks/1", Size = new(90), Fit = Fit.Cover, Corner = 45 });
        // The fill is 10 narrower than its track, which leaves 5 at each end. The shares come to
        // 84 and 4.2 of its 210; the second tests a bar that is almost empty.
        foreach (var (y, share) in new[] { (4, 0.4f), (-40, 0.02f) })
        {
            Put(root, 155, y, new Sprite { SpriteName = "parts/bar-track", Width = 220 });
            Put(root, 155, y, new Sprite { SpriteName = "parts/bar-fill-green", Width = 210, FillAmount = share });
        }
        // The sprites of this row are sized in different ways: by height alone, by a full size,
        // and, for the last, not at all.
        Put(root, -210, -140, new Sprite { SpriteName = "SS", Height = 100 });
        Put(root, -120, -140, new Sprite { SpriteName = "B1", Size = new(44) });
        Put(root, -60, -140, new Sprite { SpriteName = "parts/cell-3", Size = new(44) });
        Put(root, 40, -140, new Sprite { SpriteName = "btnBgBlue", Size = new(130, 52) });
        Put(root, 190, -140, new Sprite { SpriteName = "o7" });
    }

    static void Groups(Node root)
    {
        // The children count from the panel's centre, and the clip ends 120 and 80 away from it.
        // The cells at 100 and 60 are thus 20 from two edges, and whatever reaches further is cut,
        // as is the long label.
        var clipped = Put(root, -140, -290, new Panel { ClipSize = new(240, 160), Depth = 1 }).Node;
        Put(clipped, 0, 0, new Sprite { SpriteName = "parts/panel-deep", Size = new(240, 160) });
        Put(clipped, -100, 60, new Sprite { SpriteName = "parts/cell-2" });
        Put(clipped, 100, -60, new Sprite { SpriteName = "parts/cell-4" }).Node.Angles = new(0, 0, 30);
        Put(clipped, 0, 0, new Label { Style = head, Text = "裁剪裁剪裁剪裁剪裁剪" });
        // The alpha is set on the ground only; the text is its child, so the picture shows what
        // becomes of the pair.
        Button(root, 140, -250, "半透明").Alpha = 0.5f;
        var field = Put(root, 140, -330, new Sprite { SpriteName = "parts/field", Width = 240 });
        var typed = Put(field.Node, -100, 0, new Label { Style = body, Pivot = Pivot.Left, Width = 200 });
        // The field works on parts made beforehand: one label for the text and one sprite as its
        // ground. Focus is given last, once the component sits on its node.
        field.Node.Add(new TextField { Label = typed, Ground = field, FocusSprite = "parts/field-focus", Text = "湖边小鹿" }).Focused = true;
        var turned = Button(root, -140, -450, "转动").Node;
        (turned.Angles, turned.Scale) = (new(0, 0, 8), new(1.3f));
        Button(root, 140, -450, "缩小").Node.Scale = new(0.8f);
    }

    /// <summary>
    /// Returns the ground, so that a caller can fade it, or turn and scale it together with its
    /// text through the node.
    /// </summary>
    static Sprite Button(Node root, float x, float y, string text)
    {
        var ground = Put(root, x, y, new Sprite { SpriteName = "parts/btn-m-secondary", Width = 170 });
        Put(ground.Node, 0, 6, new Label { Style = head, Drop = 1, Text = text });
        return ground;
    }

    /// <summary>
    /// Gives the part a node of its own, placed relative to the parent, and returns the part so
    /// that calls can be chained.
    /// </summary>
    static T Put<T>(Node parent, float x, float y, T part) where T : Component =>
        new Node(typeof(T).Name, parent) { Position = new(x, y, 0) }.Add(part);
}
