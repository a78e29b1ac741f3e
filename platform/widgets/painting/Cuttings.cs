/*
 * Keeps pictures painted for the exact size in which they are drawn, keyed by content and size.
 * Get asks the store for its content's type; on a miss that store reserves a patch, on the shared
 * sheet or as a texture of its own, and queues the painting with Easel. The patch is returned
 * before it has pixels: those arrive in Easel.Finish, which Brush.Flush calls before it draws.
 * Pictures apart are dropped by age, those on the sheet through Forget.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Something that can be painted in any size, on any thread: premultiplied RGBA.</summary>
interface IPaintable
{
    /// <summary>
    /// Must write every pixel: Easel passes rented memory that still holds old bytes.
    /// </summary>
    void Paint(Span<byte> pixels, int width, int height);
}

/// <summary>A texture as a widget wants it. Corner and blur in pixels.</summary>
/// <param name="Crop">Keeps its shape and loses what sticks out.</param>
readonly record struct Cutting(Texture Texture, bool Crop = false, bool Grey = false, bool White = false, int Corner = 0, int Blur = 0) : IPaintable
{
    /// <summary>
    /// The size includes the blur's margin of 2 * Blur on each side: with Blur 3, 112 x 62 leaves a
    /// picture of 100 x 50, which fills only the front of the buffer until Blur spreads it over the
    /// whole.
    /// </summary>
    public void Paint(Span<byte> all, int width, int height)
    {
        (width, height) = (width - 4 * Blur, height - 4 * Blur);
        var pixels = all[..(width * height * 4)];
        var whole = new Vector2(Texture.Width, Texture.Height);
        // A 200 x 100 texture cropped to 50 x 50 has the scale min(4, 2) = 2, so its middle 100 x
        // 100 is shown.
        var shown = Crop ? new Vector2(width, height) * MathF.Min(whole.X / width, whole.Y / height) : whole;
        using (var source = Texture.OpenPixels())
            Pixels.Resize(source, Texture.Width, Area.Around(whole / 2, Vector2.Min(shown, whole)), pixels, width, height);
        if (Grey)
            Pixels.MakeGrey(pixels);
        if (White)
            Pixels.MakeWhite(pixels);
        // Comes before the blur, so that the blurred shape has round corners too.
        if (Corner > 0)
            Pixels.RoundCorners(pixels, width, height, Corner);
        if (Blur > 0)
            Pixels.Blur(all, width, height, Blur);
    }
}

/// <summary>Pictures cut to the size in which they are drawn, each once, when first needed.</summary>
[OutsideSnapshots]
static class Cuttings
{
    const int LargestOnSheet = 400 * 400;
    const int LongestOnSheet = 1024;
    /// <summary>When those that lie apart take more room than half the sheet, the ones go that were not drawn for so many steps.</summary>
    const int Patience = 5 * Clock.StepsPerSecond;

    static readonly List<IStore> stores = [];
    static long pixelsApart;
    static int sweptAt;

    /// <summary>
    /// Fractions are cut off, so widths 30.2 and 30.9 share one picture; below 1 counts as 1.
    /// </summary>
    public static Patch Get<T>(in T what, Vector2 size) where T : struct, IPaintable, IEquatable<T> =>
        Store<T>.Only.Get(what, Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));

    public static bool IsLarge(Vector2 size) => size.X * size.Y > LargestOnSheet || size.X > LongestOnSheet || size.Y > LongestOnSheet;

    /// <summary>The sheet begins anew.</summary>
    public static void Forget()
    {
        // Every step lies before int.MaxValue, so age spares nothing here.
        foreach (var store in stores)
            store.Drop(usedBefore: int.MaxValue, apart: false);
    }

    public static void DropUnused()
    {
        // Sweeps at most once in StepsPerSecond steps; Abs lets it go on if the frame count jumps
        // back.
        if (pixelsApart <= Sheet.Room / 2 || Math.Abs(Clock.Frame - sweptAt) < Clock.StepsPerSecond)
            return;
        sweptAt = Clock.Frame;
        long before = pixelsApart;
        DropApart(Clock.Frame - Patience);
        if (pixelsApart < before)
            NativeHeap.Trim();
    }

    public static void DropApart(int usedBefore)
    {
        foreach (var store in stores)
            store.Drop(usedBefore, apart: true);
    }

    interface IStore
    {
        void Drop(int usedBefore, bool apart);
    }

    [OutsideSnapshots]
    sealed class Store<T> : IStore where T : struct, IPaintable, IEquatable<T>
    {
        public static readonly Store<T> Only = new();

        readonly Dictionary<(T What, int Width, int Height), (Patch Patch, bool Apart, int Used)> made = [];

        Store() => stores.Add(this);

        public Patch Get(in T what, int width, int height)
        {
            // A reference into the dictionary, so that Used is renewed in place without a second
            // lookup.
            ref var known = ref CollectionsMarshal.GetValueRefOrNullRef(made, (what, width, height));
            if (!Unsafe.IsNullRef(ref known))
            {
                known.Used = Clock.Frame;
                return known.Patch;
            }
            bool apart = !Sheet.Takes(new(width, height));
            var patch = apart ? Sheet.ReserveApart(width, height) : Sheet.Reserve(width, height);
            pixelsApart += apart ? width * height : 0;
            Easel.Add(what, patch);
            made[(what, width, height)] = (patch, apart, Clock.Frame);
            return patch;
        }

        public void Drop(int usedBefore, bool apart)
        {
            foreach (var (key, one) in made)
            {
                if (one.Used >= usedBefore || one.Apart != apart)
                    continue;
                if (apart)
                {
                    Raylib.UnloadTexture(one.Patch.Texture);
                    pixelsApart -= key.Width * key.Height;
                }
                // Dictionary allows Remove during its own enumeration.
                made.Remove(key);
            }
        }
    }
}
