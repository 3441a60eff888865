namespace Game.Http;

/// <summary>
/// The queue that every request goes through: five run at a time, and one starts every fixed step. Requests belong to
/// no scene, so a change of scene loses none.
/// </summary>
public sealed class Http : SingletonBehaviour<Http>
{
    public const int MaxConnectionCount = 5;

    readonly Queue<Request> requestQueue = new();
    readonly List<Request> connectingList = [];

    /// <summary>For how many seconds somebody has been waiting for an answer.</summary>
    public double LongestWait
    {
        get
        {
            var longest = 0.0;
            foreach (var request in connectingList)
                if (request.IsAwaited)
                    longest = double.Max(longest, request.Waited);
            return longest;
        }
    }

    public void Enqueue(Request request) => requestQueue.Enqueue(request);

    /// <summary>Starts a request that others wait for, however many are running.</summary>
    public void SendNow(Request request)
    {
        connectingList.Add(request);
        request.Send();
    }

    /// <summary>Whether no request of this kind is waiting or running.</summary>
    public bool IsRequestFinished(string identifier) =>
        !requestQueue.Concat(connectingList).Any(request => request.Identifier == identifier && !request.IsFinish);

    /// <summary>Ends everything, with the questions to the player that stand below this node; the screens are told nothing.</summary>
    public void Abort()
    {
        foreach (var request in connectingList.Concat(requestQueue).ToList())
            request.Abort();
        foreach (var question in Node.Children.ToList())
            question.Destroy();
    }

    protected override void FixedStep()
    {
        connectingList.RemoveAll(static request => request.IsFinish);
        if (connectingList.Count >= MaxConnectionCount)
            return;
        while (requestQueue.TryDequeue(out var next))
            if (!next.IsFinish)
            {
                SendNow(next);
                return;
            }
    }

    protected override void FrameStep()
    {
        // Handling an answer may start further requests.
        for (var i = 0; i < connectingList.Count; i++)
            connectingList[i].Watch();
    }

    protected override void OnDestroyed()
    {
        Abort();
        base.OnDestroyed();
    }
}
