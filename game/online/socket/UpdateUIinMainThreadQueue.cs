/// <summary>Work that waits for a later frame of whoever holds the queue.</summary>
public sealed class UpdateUIinMainThreadQueue
{
    readonly Queue<UpdateUI> _queue = [];

    public delegate void UpdateUIInMainThread(object? param);

    public sealed record UpdateUI(object? param, UpdateUIInMainThread updateUIInMainThread);

    public int Count => _queue.Count;

    public void postUi(object? msg, UpdateUIInMainThread updateUiIMT) => enqueue(new(msg, updateUiIMT));
    public void enqueue(UpdateUI work) => _queue.Enqueue(work);
    public UpdateUI? dequeue() => _queue.TryDequeue(out var oldest) ? oldest : null;

    /// <summary>Runs the oldest piece, and only that.</summary>
    public void update()
    {
        if (dequeue() is { } work)
            work.updateUIInMainThread(work.param);
    }
}
