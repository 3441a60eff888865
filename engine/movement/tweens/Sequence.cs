namespace Engine;

/// <summary>Tweens one after another or side by side, moved as one. Parts can be added until it reaches them.</summary>
public sealed class Sequence : Tween
{
    const double NotYet = -1;

    readonly List<Part> parts = [];
    double length;
    double latestStart;

    internal Sequence() : base(null) { }

    public override double Seconds => length;

    /// <summary>Adds a tween that begins when all before it have ended.</summary>
    public Sequence Then(Tween tween) => Add(tween, length);

    /// <summary>Adds a tween that begins together with the one added last.</summary>
    public Sequence With(Tween tween) => Add(tween, latestStart);

    public Sequence Wait(double seconds)
    {
        length += seconds;
        latestStart = length;
        return this;
    }

    public Sequence Call(Action action) => Then(new Moment().OnComplete(action));

    private protected override void Read()
    {
        foreach (var part in parts)
            if (part.Start <= 0)
                part.Begin();
    }

    private protected override void Restore() { }

    private protected override void Show(double moment)
    {
        // Back to their start first, the last one first: after a jump back the earlier parts have the last word.
        for (var i = parts.Count - 1; i >= 0; i--)
            if (parts[i].Start > moment + Clock.Tolerance)
                parts[i].Reach(NotYet);
        foreach (var part in parts)
            if (part.Start <= moment + Clock.Tolerance && !part.HasBegun)
            {
                // What sets out from where others end must find them there.
                foreach (var earlier in parts)
                    if (earlier.HasBegun && earlier.End <= part.Start + Clock.Tolerance)
                        earlier.Reach(moment - earlier.Start);
                part.Begin();
            }
        foreach (var part in parts)
            if (part.Start <= moment + Clock.Tolerance)
                part.Reach(moment - part.Start);
    }

    Sequence Add(Tween tween, double start)
    {
        tween.BecomePart();
        parts.Add(new Part(tween, start + tween.Delay));
        latestStart = start;
        length = Math.Max(length, start + tween.Delay + tween.WholeLength);
        return this;
    }

    /// <summary>A tween with its place, which is written only while it moves: what has arrived is free for others.</summary>
    sealed class Part(Tween tween, double start)
    {
        double shown = NotYet;

        public double Start => start;

        public double End => start + tween.WholeLength;

        public bool HasBegun { get; private set; }

        bool IsGone => tween.Target is EngineObject { IsDestroyed: true };

        public void Begin()
        {
            HasBegun = true;
            if (!IsGone)
                tween.Begin();
        }

        public void Reach(double moment)
        {
            moment = Math.Min(moment, tween.WholeLength);
            if (moment == shown || IsGone)
                return;
            tween.ShowAt(Math.Max(moment, 0));
            shown = moment;
            if (moment + Clock.Tolerance >= tween.WholeLength)
                tween.End();
        }
    }

    /// <summary>A point in time at which something is called.</summary>
    sealed class Moment() : Tween(null)
    {
        public override double Seconds => 0;

        private protected override void Read() { }

        private protected override void Restore() { }

        private protected override void Show(double moment) { }
    }
}
