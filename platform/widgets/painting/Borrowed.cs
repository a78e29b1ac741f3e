using System.Buffers;

namespace Platform;

/// <summary>Room for so many values, until the end of the using block. It leaves no garbage, and holds whatever was in it before.</summary>
readonly ref struct Borrowed<T>(int length)
{
    readonly T[] array = ArrayPool<T>.Shared.Rent(length);

    public Span<T> Span => array.AsSpan(0, length);

    public void Dispose() => ArrayPool<T>.Shared.Return(array);
}
