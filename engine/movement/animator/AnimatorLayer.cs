namespace Engine;

/// <summary>One layer of an animator at work: the state it is in, and since when.</summary>
sealed class AnimatorLayer(Animator animator, AnimatorLayerPlan plan)
{
    readonly Dictionary<AnimatorStatePlan, ClipPose> poses = [];
    readonly List<StateWatch> watches = [];
    AnimatorStatePlan? former;
    double time;
    double calledUntil;
    bool isFresh = true;
    bool isAnnounced;
    bool owesArrival = true;

    public AnimatorLayerPlan Plan => plan;

    public AnimatorStatePlan State { get; private set; } = plan.States[0];

    /// <summary>A state without length has played through once it has been shown.</summary>
    public float Played => Length > 0 ? (float)((time + Clock.Tolerance) / Length) : isFresh ? 0 : 1;

    public StateInfo Info => new(State.Name, State.FullHash, Length, Played);

    float Length => State.Clip.Length;

    public void Add(StateWatch watch) => watches.Add(watch);

    /// <summary>Somebody has asked for a change: whoever waits for a state that isn't there is called once more.</summary>
    public void ExpectArrival() => owesArrival = true;

    public void Restart()
    {
        (isAnnounced, owesArrival) = (false, true);
        Enter(plan.States[0], 0);
    }

    /// <summary>Puts the layer into a state; its notices follow with the next step.</summary>
    public void Enter(AnimatorStatePlan next, double at)
    {
        if (isAnnounced)
            former = State;
        (State, time, isFresh, isAnnounced) = (next, at, true, false);
        calledUntil = at - 2 * Clock.Tolerance;
    }

    public void Step(double delta)
    {
        Announce();
        if (FindWay(whenPlayed: false) is { } chosen)
            Take(chosen, 0);
        else if (!isFresh)
            time += delta * State.Speed;
        if (Played >= 1 && FindWay(whenPlayed: true) is { } next)
            Take(next, time - Length);
        Show();
        Arrive();
    }

    /// <summary>The first open way: one with conditions, or one that waits for the end of the state.</summary>
    AnimatorWay? FindWay(bool whenPlayed)
    {
        foreach (var way in plan.FromAnywhere)
            // A lasting condition would enter the same state again and again.
            if (!whenPlayed && IsOpen(way) && (way.HasTrigger || way.Target != State.Name))
                return way;
        foreach (var way in State.Ways)
            if (whenPlayed == (way.Conditions.Length == 0) && IsOpen(way))
                return way;
        return null;
    }

    bool IsOpen(AnimatorWay way)
    {
        foreach (var condition in way.Conditions)
            if (!animator.Holds(condition))
                return false;
        return true;
    }

    void Take(AnimatorWay way, double late)
    {
        foreach (var condition in way.Conditions)
            animator.Use(condition);
        Enter(plan.Find(Animator.Hash(way.Target))!, 0);
        time = late;
        Announce();
    }

    void Show()
    {
        if (!poses.TryGetValue(State, out var pose))
            poses[State] = pose = new ClipPose(State.Clip, animator.Node);
        if (isFresh)
            pose.Begin();
        pose.Show(time, State.Clip.Loops);
        var from = calledUntil;
        (isFresh, calledUntil) = (false, time);
        pose.Call(from, time, State.Clip.Loops);
    }

    // Apart from the rest, which makes an object for whoever is told.
    void Announce()
    {
        if (!isAnnounced)
            TellWhoWaits();
    }

    void TellWhoWaits()
    {
        isAnnounced = true;
        if (former is { } left)
        {
            former = null;
            Notify(watch => watch.IsForLeaving && left.Has(watch.Hash));
        }
        Notify(watch => !watch.IsForLeaving && State.Has(watch.Hash));
    }

    /// <summary>Calls those who wait for a state that isn't there, once the present one has played through.</summary>
    void Arrive()
    {
        if (!owesArrival || Played < 1)
            return;
        owesArrival = false;
        Notify(watch => plan.Find(watch.Hash) is null);
    }

    void Notify(Predicate<StateWatch> concerns)
    {
        foreach (var watch in watches.ToArray())
            if (concerns(watch))
                Guard.Run(animator, watch.Callback);
    }
}
