namespace Game.Http;

/// <summary>The server that bundles come from. Its files don't go through the game's queue of requests.</summary>
sealed class AssetDeploymentServer
{
    readonly Lock gate = new();
    readonly Queue<Func<Task>> waiting = new();
    int connections;

    /// <summary>How many files may be on their way at once; more wait for their turn.</summary>
    public int ProcessLimit { get; set; } = 1;

    /// <summary>Asks once for a file that belongs to the present version of the resources.</summary>
    /// <param name="take">Gets the whole file, beside the game. What it throws counts as a failed transfer.</param>
    public Pending<HttpAnswer> Fetch(string file, double patienceSecond, Func<byte[], object?> take)
    {
        var address = ServerCompositor.ComposeOfAssetDeployment.CreateUrl($"bundle/{MemberAccount.Instance.GetResourceVersion()}/{file}");
        var answer = new TaskCompletionSource<HttpAnswer>();
        lock (gate)
        {
            waiting.Enqueue(Transport);
            if (connections < ProcessLimit)
            {
                connections++;
                Task.Run(Work);
            }
        }
        return Live.Stage.Background.Await(answer.Task);

        async Task Transport()
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(patienceSecond));
            answer.SetResult(await Transfer.Run(new RequestSetting(Verb.Get, address), take, patience.Token).ConfigureAwait(false));
        }
    }

    /// <summary>One connection: takes files as long as there are any.</summary>
    async Task Work()
    {
        while (Next() is { } transport)
            await transport().ConfigureAwait(false);
    }

    Func<Task>? Next()
    {
        lock (gate)
        {
            if (waiting.TryDequeue(out var next))
                return next;
            connections--;
            return null;
        }
    }
}
