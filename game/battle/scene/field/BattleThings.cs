/*
 * Shows a wave's gimmicks: pictures on squares, counters over bombs, and throwers behind the
 * field. Build clears the previous wave, waits for units and field, then hands each managed
 * gimmick to Add, which Throw also calls once a bomb has landed. Act starts the routine for a
 * gimmick's action, and Turn drops what the map no longer manages. Build and Act share one routine
 * field, so IsBusy speaks only of the routine started last.
 */
using Game.Chara;

namespace Game.Battle.Scene;

/// <summary>
/// What lies on squares, counts down on them, or acts from the field's edge. Things that stand in the way are figures like
/// units.
/// </summary>
public sealed class BattleThings : BaseBehaviour, IBattleStage
{
    /// <summary>Of game time.</summary>
    const double WalkSeconds = 0.75, FlightSeconds = 0.6;

    const float FlightHeight = 1.6f, BehindField = 0.68f;

    readonly Dictionary<GimmickBase, SceneNode> lying = [];
    readonly Dictionary<GimmickBase, BombCounter> counters = [];
    /// <summary>
    /// Strikes whose squares are marked or have flared in this wave. Adding succeeds just the first
    /// time, so Act flares a strike at most once.
    /// </summary>
    readonly HashSet<GimmickBase> warned = [];
    Routine? showing;

    public bool IsBusy => showing is { IsDone: false };

    static BattleScene Scene => BattleScene.Instance!;

    static MapManager Map => Scene.Battle!.GetMapManager();

    void IBattleStage.Build(int wave) => showing = StartRoutine(Build());

    void IBattleStage.Turn(Character? unit, GimmickBase? gimmick) => RemoveGone();

    /// <summary>
    /// A strike that has warned before falls through to null, which leaves IsBusy false at once.
    /// </summary>
    void IBattleStage.Act(GimmickBase gimmick, Character? thrown) => showing = gimmick switch
    {
        OutsidePebbet thrower when thrown != null => StartRoutine(Throw(thrower, thrown)),
        OutsidePebbet thrower => StartRoutine(Walk(thrower)),
        DamageGimmickWithWarning strike when warned.Add(strike) => StartRoutine(Scene.Field.Warn(strike.Squares)),
        _ => null,
    };

    protected override void OnCreated()
    {
        Scene.Join(this);
        Scene.HitShown += Count;
    }

    IEnumerator Build()
    {
        foreach (var old in lying.Values.Concat(counters.Values.Select(static counter => counter.Node)))
            old.Destroy();
        lying.Clear();
        counters.Clear();
        warned.Clear();
        // Add looks up figures in Units and marks squares by their index in Field, so both must
        // have finished building first.
        yield return Delay.Until(() => !Scene.Units.IsBusy && !Scene.Field.IsBusy);
        foreach (var thing in Map.GetManagedGimmick())
            Add(thing);
    }

    void Add(GimmickBase thing)
    {
        // A fuse counts only if Units has a figure to hang the counter on; otherwise the thing is
        // tried as a thrower, then as a picture, which needs a square index of 0 or more.
        if (thing.FuseLeft is { } fuse && Scene.Units.Of(thing.GetCharacter()) is { } bomb)
            counters[thing] = BombCounter.Create(bomb, fuse);
        else if (thing is OutsidePebbet thrower)
            Stand(thrower);
        else if (thing.IsPassable && thing.GetPosIndex() >= 0)
            lying[thing] = GroundPicture.Create($"{thing.GetCreateGimmickInfo().m_phylon}", Scene.Field.PositionOf(thing.GetPosIndex()), Scene.Field.Tiles);
        // Stands apart from the branches above, so a strike with a picture is marked too. Its
        // entry in warned keeps Act from flaring the same squares again.
        if (thing is DamageGimmickWithWarning { Squares.Count: > 0 } strike)
        {
            warned.Add(strike);
            Scene.Field.Mark(strike.Squares);
        }
    }

    void Count(Hit share)
    {
        // The fuse is read anew, not reduced by the hit; null shows as 0.
        foreach (var (thing, counter) in counters)
            if (thing.GetCharacter() == share.On)
                counter.Show(thing.FuseLeft ?? 0);
    }

    void RemoveGone()
    {
        foreach (var thing in lying.Keys.Except(Map.GetManagedGimmick()).ToList())
        {
            lying[thing].Destroy();
            lying.Remove(thing);
        }
        // Only the entry goes here. The counter destroys its own node once its bomb is null.
        foreach (var thing in counters.Keys.Except(Map.GetManagedGimmick()).ToList())
            counters.Remove(thing);
    }

    /// <summary>Behind the field, before its column.</summary>
    static Vector3 PlaceOf(OutsidePebbet thrower) => Scene.Field.PositionOf(thrower.Column) + new Vector3(0, 0, BehindField);

    static CharacterView? Stand(OutsidePebbet thrower)
    {
        if (Scene.Units.Of(thrower.GetCharacter()) is not { } figure)
            return null;
        (figure.Unit.FacesRight, figure.Node.Active) = (thrower.FacesRight, true);
        figure.Place(PlaceOf(thrower));
        return figure;
    }

    static IEnumerator Walk(OutsidePebbet thrower)
    {
        if (Scene.Units.Of(thrower.GetCharacter()) is not { } figure)
            yield break;
        figure.Unit.FacesRight = thrower.FacesRight;
        figure.Face();
        figure.Play(Motion.Id.WALK);
        // The walk starts wherever the figure stands and ends at the column the thrower has by
        // now.
        yield return figure.Transform.MoveLocalTo(PlaceOf(thrower), WalkSeconds, Ease.InOutSine);
        figure.Idle();
    }

    IEnumerator Throw(OutsidePebbet thrower, Character thrown)
    {
        if (Map.GetManagedGimmick().FirstOrDefault(thing => thing.GetCharacter() == thrown) is not { } bomb || BattleUnits.LookOf(bomb) is not { } look)
            yield break;
        SkelCharaInstanceManager.Instance!.LoadRequest(look);
        yield return Delay.Until(static () => SkelCharaInstanceManager.Instance!.IsLoadEnd);
        var place = Scene.Field.PositionOf(thrown.GetPosIndex());
        Scene.Units.Of(thrower.GetCharacter())?.Play(Motion.Id.ATTACK_1);
        var figure = Scene.Units.Add(thrown, look);
        figure.Place(PlaceOf(thrower) + Vector3.UnitY);
        yield return figure.Transform.JumpLocalTo(place, FlightHeight, FlightSeconds, Ease.Linear);
        figure.Play(Motion.Id.DAMAGE_1);
        Scene.Units.Of(thrower.GetCharacter())?.Idle();
        // Waits for the landing, so that the counter doesn't appear during the flight.
        Add(bomb);
    }
}
