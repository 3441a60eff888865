namespace Engine;

/// <summary>
/// A movement under way. It reads where it sets out from at its first step, ends in silence when its target dies, and a
/// routine can wait for it.
/// </summary>
public abstract class Tween(object? target) : IPending
{
    const int Endless = -1;

    double time;
    double shownRound;
    int rounds = 1;
    bool turnsBack;
    bool isPaused;
    bool hasRead;
    bool hasBegun;
    Action? started;
    Action? completed;

    /// <summary>What moves: a node, a component, or none.</summary>
    public object? Target => target;

    /// <summary>A name of the caller's choice, by which <see cref="Tweens"/> finds it besides its target.</summary>
    public object? Id { get; private set; }

    /// <summary>Whether it has completed, was stopped, or lost its target.</summary>
    public bool IsDone { get; private set; }

    public bool IsPlaying => !IsDone && !isPaused;

    /// <summary>Length of one round.</summary>
    public abstract double Seconds { get; }

    /// <summary>Length of all its rounds.</summary>
    internal double WholeLength => rounds == Endless ? double.PositiveInfinity : Seconds * rounds;

    /// <summary>Seconds before it sets out.</summary>
    internal double Delay { get; private set; }

    internal bool IsReal { get; private set; }

    /// <summary>Belongs to a sequence, which moves it.</summary>
    internal bool IsPart { get; private set; }

    internal bool IsListed { get; set; }

    /// <summary>Waits so long before it sets out.</summary>
    public Tween After(double seconds)
    {
        Retract();
        Delay = seconds;
        time = -seconds;
        return this;
    }

    /// <summary>Plays so many rounds; -1 never ends.</summary>
    public Tween Repeat(int times)
    {
        rounds = times == 0 ? 1 : times;
        return this;
    }

    /// <summary>Every second round runs backwards.</summary>
    public Tween BackAndForth()
    {
        turnsBack = true;
        return Repeat(Endless);
    }

    /// <summary>Goes on while the game is paused, and never faster than the clock on the wall.</summary>
    public Tween InRealTime()
    {
        IsReal = true;
        return this;
    }

    public Tween Named(object id)
    {
        Id = id;
        return this;
    }

    public Tween OnStart(Action action)
    {
        started += action;
        return this;
    }

    public Tween OnComplete(Action action)
    {
        completed += action;
        return this;
    }

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    /// <summary>Ends it where it stands; it doesn't count as completed.</summary>
    public void Stop() => IsDone = true;

    /// <summary>Plays it from its beginning, also when it had ended.</summary>
    public void Restart()
    {
        (time, shownRound, IsDone, isPaused, hasBegun) = (-Delay, 0, false, false, false);
        Live.Tweens.Add(this);
    }

    /// <summary>Puts the value where it was going and ends it as completed; an endless one ends with its round.</summary>
    public void Complete()
    {
        if (IsDone)
            return;
        Begin();
        if (rounds == Endless)
            Show(Seconds);
        else
            ShowAt(WholeLength);
        End();
    }

    internal void BecomePart()
    {
        Retract();
        IsPart = true;
    }

    /// <summary>Writes the end of a movement without length at once; it still completes with the next step.</summary>
    internal void WriteNow()
    {
        ReadOnce();
        Show(0);
    }

    /// <summary>Lets time pass and, when the moment has come, reads the start. Nothing moves yet: others may start from the same place.</summary>
    internal void Prepare(double delta)
    {
        if (target is EngineObject { IsDestroyed: true })
            Stop();
        if (!IsPlaying || delta <= 0)
            return;
        time += delta;
        if (time >= 0)
            Begin();
    }

    internal void Move(double delta)
    {
        if (!IsPlaying || !hasBegun || delta <= 0)
            return;
        ShowAt(time);
        if (time + Clock.Tolerance >= WholeLength)
            End();
    }

    internal void Begin()
    {
        if (hasBegun)
            return;
        hasBegun = true;
        ReadOnce();
        Guard.RunAll(started);
    }

    /// <summary>Shows a moment of the whole, counted from the end of the delay.</summary>
    internal void ShowAt(double moment)
    {
        if (moment + Clock.Tolerance >= WholeLength)
            Show(turnsBack && rounds % 2 == 0 ? 0 : Seconds);
        else
        {
            var round = Math.Floor(moment / Seconds);
            // The end of a round is a moment too: calls may stand there.
            if (round > shownRound)
                Show(turnsBack && shownRound % 2 == 1 ? 0 : Seconds);
            shownRound = round;
            var within = moment - round * Seconds;
            Show(turnsBack && round % 2 == 1 ? Seconds - within : within);
        }
    }

    internal void End()
    {
        IsDone = true;
        Guard.RunAll(completed);
    }

    /// <summary>Reads where the value stands now.</summary>
    private protected abstract void Read();

    /// <summary>Puts back the value that was read.</summary>
    private protected abstract void Restore();

    /// <summary>Writes the value for a moment of one round.</summary>
    private protected abstract void Show(double moment);

    void ReadOnce()
    {
        if (!hasRead)
            Read();
        hasRead = true;
    }

    /// <summary>Takes back what a tween without length has written already, since its time is yet to come.</summary>
    void Retract()
    {
        if (hasRead && !hasBegun)
        {
            Restore();
            hasRead = false;
        }
    }
}
