/*
 * Keeps a view for each unit and thing that has a figure, and tells productions where those
 * figures are and belong. A new wave first drops the views of whoever is gone, then loads the
 * missing looks, adds their views and puts everybody on his square. Units stay hidden after that
 * until BattleProductions shows them. Later calls bring motions, signs and aim marks in line with
 * the battle's state, which is only read here.
 */
using Game.Chara;

namespace Game.Battle.Scene;

/// <summary>Everybody on the field, and the things that stand there, as the player sees them.</summary>
public sealed class BattleUnits : BaseBehaviour, IBattleStage, IProductionField
{
    /// <summary>How long victory is seen, in game time.</summary>
    const double JoySeconds = 1.6;

    /// <summary>
    /// Holds the same views as the list below, found by unit; Add and RemoveGone must change both.
    /// </summary>
    readonly Dictionary<Character, CharacterView> views = [];
    readonly List<CharacterView> figures = [];
    Routine? building;
    Routine? showing;

    /// <summary>Where signs over the figures stand.</summary>
    public SceneNode Signs = null!;

    public bool IsBusy => building is { IsDone: false } || showing is { IsDone: false };

    public ListView<CharacterView> All => new(figures);

    public SceneNode World => Node;

    public SceneNode? Ground => Scene.Field.Tiles;

    public bool IsMoving => views.Values.Any(static view => view.IsRunning);

    static BattleScene Scene => BattleScene.Instance!;

    static BattleController Battle => Scene.Battle!;

    /// <summary>Null for whoever is off the field, or gone.</summary>
    public CharacterView? Of(Character unit) => views.GetValueOrDefault(unit);

    /// <summary>Shows somebody who wasn't there when the wave began. His look must have loaded.</summary>
    public CharacterView Add(Character unit, SetupInfo look)
    {
        // Only for a unit without a view: the dictionary would replace an older one, but the list
        // would keep both.
        figures.Add(views[unit] = CharacterView.Create(unit, look.CharaId, Node, Signs));
        return views[unit];
    }

    /// <summary>Whose figure stands for a thing; null for what only lies on the ground.</summary>
    public static SetupInfo? LookOf(GimmickBase thing) => thing.GetCreateGimmickInfo() switch
    {
        { m_type: not GimmickType.OUTSIDE_PEBBET } when thing.IsPassable => null,
        { HasCharacter: true } placed when DataBaseManagerUtility.GetData<Data.Model.Unit>(placed.GetCharacterID()) is { } unit => SetupInfo.Create(unit),
        var placed => new SetupInfo(thing.GetID(), placed.m_phylon, Version: 1, Attribute: 0),
    };

    void IBattleStage.Build(int wave)
    {
        RemoveGone();
        // Whoever sets the field up again before the figures have loaded doesn't want them twice.
        building?.Stop();
        // A build stopped while it waits has added nobody yet, so the new one finds the same
        // newcomers again.
        building = StartRoutine(Build());
    }

    void IBattleStage.Turn(Character? unit, GimmickBase? gimmick)
    {
        RemoveGone();
        Refresh();
    }

    void IBattleStage.Refresh(Shown what)
    {
        if (what.HasFlag(Shown.Units))
            Refresh();
        if (what.HasFlag(Shown.Ranges))
            ShowTargets();
    }

    void IBattleStage.Move(Character unit, int from)
    {
        // The goal is the square the unit holds now, so it must have been moved before this call;
        // "from" isn't read.
        if (Of(unit) is { } view)
            Scene.HoldNextPlay(view.RunTo(Scene.Field.PositionOf(unit.GetPosIndex())));
    }

    void IBattleStage.Play(Outcome outcome)
    {
        foreach (var view in views.Values)
            view.Signs.Aimed = null;
    }

    void IBattleStage.Ail(Character unit, State state, Hit? hit)
    {
        if (Of(unit) is { } view)
            showing = StartRoutine(ShowAilment(view, state));
    }

    void IBattleStage.Announce(Notice notice)
    {
        if (notice is not (Notice.WaveWon or Notice.StageClear))
            return;
        foreach (var view in views.Values.Where(static view => view.Unit is { IsPlayer: true, IsDead: false }))
            view.Play(notice == Notice.StageClear ? Motion.Id.CLEAR_STAGE : Motion.Id.CLEAR_WAVE);
        // Does nothing but keep IsBusy true while the motions are seen.
        showing = StartRoutine(Wait(JoySeconds));
    }

    /// <summary>
    /// Null while a unit has no view; ActionShow then lets an empty node stand on its square.
    /// </summary>
    SceneNode? IProductionField.FindFigure(Character unit) => Of(unit)?.Node;

    Vector3 IProductionField.FindPlace(int square) => Scene.Field.PositionOf(square);

    void IProductionField.Show(bool tiles, bool signs) => (Scene.Field.Tiles.Active, Signs.Active) = (tiles, signs);

    void IProductionField.Settle()
    {
        // A negative index means no square, so such a figure stays where it is.
        foreach (var view in views.Values.Where(static view => view.Unit.GetPosIndex() >= 0))
            view.Place(Scene.Field.PositionOf(view.Unit.GetPosIndex()));
    }

    protected override void OnCreated() => Scene.Join(this);

    static IEnumerator Wait(double seconds)
    {
        yield return Delay.Seconds(seconds);
    }

    IEnumerator Build()
    {
        var looks = SkelCharaInstanceManager.Instance!;
        // Made a list before any waiting, so that the figures added below are exactly those whose
        // looks are requested here.
        var newcomers = FindFigures().Where(figure => !views.ContainsKey(figure.Unit)).ToList();
        newcomers.ForEach(figure => looks.LoadRequest(figure.Look));
        // ToList sends all requests at once; without it each would start only when the one before
        // had come.
        var effects = StateLook.OnFigures.Select(state => Live.Resources.Request<SceneNode>(state.Value.Effect)).ToList();
        foreach (var effect in effects)
            yield return effect;
        yield return Delay.Until(() => looks.IsLoadEnd);
        foreach (var (unit, look) in newcomers)
            Add(unit, look);
        // Goes through all views, not just the newcomers, because those who stay from the last
        // wave may have new squares and states.
        foreach (var (unit, view) in views)
        {
            view.TakeStates();
            if (unit.GetPosIndex() >= 0)
                view.Place(Scene.Field.PositionOf(unit.GetPosIndex()));
            // Things are seen at once, units only when BattleProductions.Show activates them.
            // Nothing yields between Add and here, so ShowAtOnce, which waits for a figure to be
            // found, can't show one before this hides it.
            view.Node.Active = unit.IsGimmick;
        }
    }

    static IEnumerable<(Character Unit, SetupInfo Look)> FindFigures()
    {
        // Things are left out here because they come from the map manager below. A unit without
        // data still gets a figure, from the default look with its own ID.
        foreach (var unit in Battle.GetCharaManager().GetAll().Where(static unit => !unit.IsGimmick && unit.GetPosIndex() >= 0))
            yield return (unit, DataBaseManagerUtility.GetData<Data.Model.Unit>(unit.GetID()) is { } known ? SetupInfo.Create(known) : SetupInfo.Default with { CharaId = unit.GetID() });
        foreach (var thing in Battle.GetMapManager().GetManagedGimmick())
            if (LookOf(thing) is { } look)
                yield return (thing.GetCharacter(), look);
    }

    IEnumerator ShowAilment(CharacterView view, State state)
    {
        view.TakeStates();
        if (StateLook.ReactionTo(state.GetGroup()) is { } reaction)
            view.Play(reaction);
        // The routine, and IsBusy with it, lasts as long as this notice; a state without a look
        // has none, and idling follows at once.
        if (StateLook.Find(state.GetGroup()) is { } look)
            yield return StateNotice.Show(view, look, state);
        view.Idle();
    }

    /// <summary>Motions and signs follow the units' states.</summary>
    internal void Refresh()
    {
        // Whoever runs is passed over, so that turning and idling don't break into his run; his
        // states wait for a later refresh.
        foreach (var view in views.Values.Where(static view => !view.IsRunning))
        {
            view.TakeStates();
            view.Face();
            view.Idle();
        }
    }

    /// <summary>Whom the acting unit's command would hit.</summary>
    void ShowTargets()
    {
        // Without an acting unit or a command this is empty, and the loop below clears every mark.
        // ToDictionary throws on a repeated key, so each target may come only once.
        var targets = Battle.getControlChara() is { } actor && actor.Commands.getCommand() is { } command
            ? Battle.GetCharaManager().GetCurrentCommandTarget(actor).ToDictionary(target => target, _ => SquareMark.ColorOf(command.getEffectCategory()))
            : [];
        foreach (var (unit, view) in views)
            view.Signs.Aimed = targets.TryGetValue(unit, out var color) ? color : null;
    }

    void RemoveGone()
    {
        // What counts is whether the managers still list somebody, not whether he lives: a fallen
        // unit keeps its view until it is off the list.
        var present = Battle.GetCharaManager().GetAll().Concat(Battle.GetMapManager().GetManagedGimmick().Select(static thing => thing.GetCharacter())).ToHashSet();
        // Copied into a list first, since the loop takes entries out of the dictionary.
        foreach (var (unit, view) in views.Where(entry => !present.Contains(entry.Key)).ToList())
        {
            views.Remove(unit);
            figures.Remove(view);
            view.Node.Destroy();
        }
    }
}
