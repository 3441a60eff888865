namespace Game.Http;

/// <summary>
/// One request of the game. After a failed attempt it can be parked, which keeps its connection, and sent again as it
/// was.
/// </summary>
public abstract class Request(string identifier, RequestSetting setting)
{
    CancellationTokenSource? cancel;
    Pending<HttpAnswer>? transfer;
    double sentAt;

    /// <summary>Names the kind of request: all of one kind share it.</summary>
    public string Identifier => identifier;

    public RequestSetting Setting => setting;

    /// <summary>Whether anybody waits for the answer.</summary>
    public virtual bool IsAwaited => true;

    /// <summary>Seconds since the running attempt began; 0 while there is none.</summary>
    public double Waited => transfer is null ? 0 : Live.Clock.OutsideTime - sentAt;

    /// <summary>Nothing more comes of it; its connection is free.</summary>
    public bool IsFinish { get; private set; }

    public virtual void Abort()
    {
        IsFinish = true;
        Stop();
    }

    /// <summary>Starts an attempt, the first or another one, with a fresh time limit.</summary>
    public void Send()
    {
        if (IsFinish)
            return;
        Stop();
        var cancelled = (cancel = new CancellationTokenSource()).Token;
        sentAt = Live.Clock.OutsideTime;
        transfer = Live.Stage.Background.Run(() => Transfer.Run(setting, Read, cancelled));
    }

    /// <summary>Looks after the running attempt; called once a frame.</summary>
    internal void Watch()
    {
        if (transfer is null)
            return;
        if (transfer.IsDone)
            End(transfer.Result!);
        else if (Waited > setting.Timeout)
        {
            Stop();
            End(HttpAnswer.TimedOut);
        }
    }

    /// <summary>Reads a good body; runs beside the game, and may fail.</summary>
    protected virtual object? Read(byte[] body) => null;

    /// <summary>Takes the answer. Returns true when nothing more is to come, false when the request waits to be sent again.</summary>
    protected abstract bool Handle(HttpAnswer answer);

    void End(HttpAnswer answer)
    {
        transfer = null;
        // Finished unless the handling says otherwise: also if it fails.
        var isOver = true;
        Guard.Run($"answer of {identifier}", () => isOver = Handle(answer));
        IsFinish |= isOver;
    }

    void Stop()
    {
        cancel?.Cancel();
        cancel = null;
        transfer = null;
    }
}
