namespace Workshop.Fish;

/// <summary>Thin sheets between a line on the body and a tip line.</summary>
static class Fins
{
    public static void Build(MeshBuilder mesh, Trunk body, Fin fin, int cell)
    {
        Vector2 Uv(float u, float v) => SkinLayout.OnCell(cell, u, v);
        int columns = mesh.Steps(fin.Spines > 0 ? Math.Min(fin.Spines * 3, 60) : 26), rows = mesh.Steps(4);
        switch (fin.On)
        {
            case "back":
                mesh.Grid(columns, rows, Median(body, fin, 1), Uv, 0, 0.7f);
                break;
            case "belly":
                mesh.Grid(columns, rows, Median(body, fin, -1), Uv, 0, 0.7f);
                break;
            case "tail":
                mesh.Grid(columns, rows + 1, Tail(body, fin), Uv, 0, 0.6f);
                break;
            case "pair":
                mesh.Grid(columns, rows, Paired(body, fin, 1), Uv, 1, 0.5f);
                mesh.Grid(columns, rows, Paired(body, fin, -1), Uv, 1, 0.5f);
                break;
            default: throw new InvalidDataException($"a fin cannot sit on '{fin.On}'");
        }
    }

    // Between two spines the skin sags.
    static float Edge(Fin fin, Profile form, float u)
    {
        var height = fin.Height * form[u];
        if (fin.Spines == 0)
            return height;
        var between = u * fin.Spines - MathF.Floor(u * fin.Spines * 0.9999f);
        return height * (1 - 0.32f * MathF.Pow(between, 0.8f));
    }

    static Func<float, float, Vector3> Median(Trunk body, Fin fin, int up)
    {
        var form = new Profile(fin.Form);
        return (u, v) =>
        {
            var t = fin.From + (fin.To - fin.From) * u;
            var at = Math.Clamp(t, 0.005f, 0.995f);
            float edge = up > 0 ? body.Top(at) : body.Bottom(at), middle = (body.Top(at) + body.Bottom(at)) / 2;
            var high = Edge(fin, form, u) * v;
            return new Vector3(-t - high * fin.Lean * (0.6f + 0.4f * v), middle + (edge - middle) * 0.94f + high * up, 0);
        };
    }

    static Func<float, float, Vector3> Tail(Trunk body, Fin fin) => (u, v) =>
    {
        var across = 1 - 2 * u;
        float top = body.Top(0.955f), bottom = body.Bottom(0.955f), far = MathF.Abs(across);
        var length = fin.Height * (fin.Fork >= 0 ? 1 - fin.Fork * (1 - MathF.Pow(far, 1.3f)) : 1 + fin.Fork * MathF.Pow(far, 2.4f));
        var lobe = across > 0 ? fin.Upper : 2 - fin.Upper;
        length *= 1 + (lobe - 1) * far;
        // The lobes leave the root steeply and then sweep back.
        var open = MathF.Pow(v, fin.Fork > 0.6f ? 0.85f : 0.7f);
        var root = (top + bottom) / 2 + (top - bottom) / 2 * across;
        return new Vector3(-0.955f - (length + 0.01f) * v, root + (fin.Spread * across * (1 + (lobe - 1) * 0.6f) - root + (top + bottom) / 2) * open, 0);
    };

    static Func<float, float, Vector3> Paired(Trunk body, Fin fin, int side)
    {
        var form = new Profile(fin.Form);
        var aim = Vector3.Normalize(new Vector3(-fin.Aim[0], -fin.Aim[1], fin.Aim[2]));
        var girth = body.Ring(fin.From).Girth;
        var chord = fin.To - fin.From;
        var stand = fin.Stand * chord / MathF.Max(girth, 0.02f);
        // A fin grows narrow out of the body and bends back in the water. Wings keep their base and their line.
        var (slim, sweep) = fin.Stand > 0 ? (0.35f, 0.35f) : (1, 0);
        // Along this line the rays spread, seen from the side: that of the base, but across the fin, or it would look like a twig.
        var spread = new Vector3(-(1 - fin.Stand), -fin.Stand, 0);
        if (fin.Stand > 0)
        {
            var length = Vector3.Normalize(aim with { Z = 0 });
            spread = Vector3.Normalize(spread - length * Vector3.Dot(spread, length));
        }
        return (u, v) =>
        {
            var along = 0.5f + (u - 0.5f) * slim;
            var t = fin.From + chord * along * (1 - fin.Stand);
            var at = fin.V + (0.05f * (1 - fin.Stand) + stand) * (along - 0.5f);
            var root = body.At(t, at) - body.Normal(t, at) * 0.006f;
            var reach = Edge(fin, form, u) * v;
            // The slight arch keeps the fin from looking like cardboard.
            var p = root + aim * reach + spread * ((u - 0.5f) * fin.Fan * reach) + new Vector3(-sweep * reach * v, 0, 0.12f * reach * v);
            return p with { Z = p.Z * side };
        };
    }
}
