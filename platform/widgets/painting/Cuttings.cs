using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Something that can be painted in any size: premultiplied RGBA.</summary>
interface IPaintable
{
    byte[] Paint(int width, int height);
}

/// <summary>A texture as a widget wants it. Corner and blur in pixels.</summary>
/// <param name="Crop">Keeps its shape and loses what sticks out.</param>
readonly record struct Cutting(Texture Texture, bool Crop = false, bool Grey = false, bool White = false, int Corner = 0, int Blur = 0) : IPaintable
{
    public byte[] Paint(int width, int height)
    {
        (width, height) = (width - 4 * Blur, height - 4 * Blur);
        var whole = new Vector2(Texture.Width, Texture.Height);
        var shown = Crop ? new Vector2(width, height) * MathF.Min(whole.X / width, whole.Y / height) : whole;
        byte[] pixels = Pixels.Resize(Texture.Pixels(), Texture.Width, Area.Around(whole / 2, Vector2.Min(shown, whole)), width, height);
        if (Grey)
            Pixels.MakeGrey(pixels);
        if (White)
            Pixels.MakeWhite(pixels);
        if (Corner > 0)
            Pixels.RoundCorners(pixels, width, height, Corner);
        return Blur > 0 ? Pixels.Blurred(pixels, width, height, Blur) : pixels;
    }
}

/// <summary>Pictures cut to the size in which they are drawn, each once, when first needed.</summary>
[OutsideSnapshots]
static class Cuttings
{
    const int LargestOnSheet = 400 * 400;
    const int LongestOnSheet = 1024;
    /// <summary>Large ones go after so many pictures without them.</summary>
    const int Patience = 600;

    static readonly List<IStore> stores = [];

    public static Patch Get<T>(in T what, Vector2 size) where T : struct, IPaintable, IEquatable<T> =>
        Store<T>.Only.Get(what, Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));

    public static bool IsLarge(Vector2 size) => size.X * size.Y > LargestOnSheet || size.X > LongestOnSheet || size.Y > LongestOnSheet;

    /// <summary>The sheet begins anew.</summary>
    public static void Forget()
    {
        foreach (var store in stores)
            store.Drop(usedBefore: int.MaxValue, large: false);
    }

    public static void DropUnused()
    {
        if (Brush.PictureNumber % Clock.StepsPerSecond == 0)
            DropLarge(Brush.PictureNumber - Patience);
    }

    public static void DropLarge(int usedBefore)
    {
        foreach (var store in stores)
            store.Drop(usedBefore, large: true);
    }

    interface IStore
    {
        void Drop(int usedBefore, bool large);
    }

    [OutsideSnapshots]
    sealed class Store<T> : IStore where T : struct, IPaintable, IEquatable<T>
    {
        public static readonly Store<T> Only = new();

        readonly Dictionary<(T What, int Width, int Height), (Patch Patch, int Used)> made = [];

        Store() => stores.Add(this);

        public Patch Get(in T what, int width, int height)
        {
            ref var known = ref CollectionsMarshal.GetValueRefOrNullRef(made, (what, width, height));
            if (!Unsafe.IsNullRef(ref known))
            {
                known.Used = Brush.PictureNumber;
                return known.Patch;
            }
            byte[] pixels = what.Paint(width, height);
            var patch = IsLarge(new(width, height)) ? Sheet.AddApart(width, height, pixels) : Sheet.Add(width, height, pixels);
            made[(what, width, height)] = (patch, Brush.PictureNumber);
            return patch;
        }

        public void Drop(int usedBefore, bool large)
        {
            foreach (var (key, (patch, used)) in made)
            {
                if (used >= usedBefore || IsLarge(patch.Size) != large)
                    continue;
                if (large)
                    Raylib.UnloadTexture(patch.Texture);
                made.Remove(key);
            }
        }
    }
}
