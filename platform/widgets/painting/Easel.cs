using System.Buffers;

namespace Platform;

/// <summary>
/// Pictures that have their place on the card and still lack their pixels. A screen that opens wants dozens at once,
/// so they wait until its quads are written and are then painted on all cores.
/// </summary>
[OutsideSnapshots]
static class Easel
{
    static readonly List<Order> orders = [];

    sealed class Order(IPaintable what, Patch patch)
    {
        readonly int length = (int)patch.Width * (int)patch.Height * 4;
        byte[] pixels = [];
        Exception? fault;

        public void Paint()
        {
            pixels = ArrayPool<byte>.Shared.Rent(length);
            try { what.Paint(pixels.AsSpan(0, length), (int)patch.Width, (int)patch.Height); }
            catch (Exception error)
            {
                fault = error;
                Array.Clear(pixels);
            }
        }

        public void Deliver()
        {
            Sheet.Fill(patch, pixels);
            ArrayPool<byte>.Shared.Return(pixels);
            if (fault is not null)
                Journal.Write(fault);
        }
    }

    public static void Add(IPaintable what, in Patch patch) => orders.Add(new(what, patch));

    public static void Finish()
    {
        if (orders.Count == 0)
            return;
        Parallel.ForEach(orders, static order => order.Paint());
        foreach (var order in orders)
            order.Deliver();
        orders.Clear();
    }
}
