namespace Engine;

/// <summary>
/// Pictures that were read from files and are now on their way to the graphics card, a part of it in each frame. Who
/// asked for them waits until they are there, so that nothing stutters when they are first shown.
/// </summary>
public sealed class UploadQueue
{
    readonly Lock gate = new();
    readonly Queue<Texture> waiting = [];
    TaskCompletionSource? end;

    /// <summary>Whether there is a graphics card; without one nothing waits.</summary>
    public bool IsOn { get; set; }

    /// <summary>Ends as soon as nothing waits.</summary>
    public Task End
    {
        get
        {
            lock (gate)
                return end?.Task ?? Task.CompletedTask;
        }
    }

    /// <summary>Callable from any thread.</summary>
    public void Add(Texture texture)
    {
        if (!IsOn)
            return;
        lock (gate)
        {
            waiting.Enqueue(texture);
            end ??= new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        }
    }

    /// <summary>Hands the pictures to somebody in their order, for as long as each was finished.</summary>
    public void Serve(Func<Texture, bool> upload)
    {
        for (var next = Next; next is not null && upload(next); next = Next)
            Remove();
    }

    Texture? Next
    {
        get
        {
            lock (gate)
                return waiting.TryPeek(out var next) ? next : null;
        }
    }

    void Remove()
    {
        lock (gate)
        {
            waiting.Dequeue();
            if (waiting.Count > 0)
                return;
            end!.SetResult();
            end = null;
        }
    }
}
