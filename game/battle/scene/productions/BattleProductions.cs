using Game.Production;

namespace Game.Battle.Scene;

/// <summary>
/// Shows what units do: how they enter, strike, fall and go on to the next wave. All of it is decided already; the battle
/// stands still until it has been seen.
/// </summary>
public sealed class BattleProductions : BaseBehaviour, IBattleStage
{
    /// <summary>Game time after which a production is given up, whatever it waits for.</summary>
    const double LongestSeconds = 60;

    /// <summary>Of game time.</summary>
    const double DuskSeconds = 0.3, DawnSeconds = 0.5;

    Routine? running;
    bool hasLoaded;

    /// <summary>Lies over the field, below all that can be tapped, while the next wave is built.</summary>
    FaderCanvas? night;

    /// <summary>An action has been shown whole.</summary>
    public event Action<Outcome>? Shown;

    public bool IsBusy => running is { IsDone: false };

    public ProductionObjectManager Stage { get; private set; } = null!;

    internal IProductionField Field { get; private set; } = null!;

    internal BattleSettings Settings { get; private set; } = null!;

    public static BattleProductions Create(SceneNode? parent, IProductionField field, BattleSettings settings)
    {
        var node = new SceneNode(nameof(BattleProductions));
        node.SetParent(parent);
        var productions = node.AddComponent<BattleProductions>();
        (productions.Field, productions.Settings) = (field, settings);
        productions.Stage = ProductionObjectManager.Create(node);
        var hold = new HitHold(productions);
        productions.Stage.HitShown += (hit, percent, _) => hold.Strike(hit, percent);
        return productions;
    }

    public void Build(int wave)
    {
        if (!hasLoaded && BattleScene.Instance?.Battle is { } battle)
            Begin(BattlePreload.Run(battle));
        hasLoaded = true;
    }

    public void Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        Begin(entrance == Entrance.AtOnce ? ShowAtOnce(units) : ShowEntrance(units, entrance));
    }

    public void Leave(IReadOnlyList<Character> party) => Begin(ShowLeaving(party));

    public void Play(Outcome outcome) => Begin(ShowAction(outcome));

    public void Fall(IReadOnlyList<Character> units) => Begin(ShowDeaths(units));

    /// <summary>Who is to be seen from now on, or no more. Whatever else hides somebody brings him back only if he is.</summary>
    internal void Show(IEnumerable<Character> units, bool isVisible)
    {
        foreach (var figure in units.Select(Field.FindFigure).OfType<SceneNode>())
        {
            figure.GetComponent<IStageFigure>()!.IsShowDisabled = !isVisible;
            figure.Active = true;
            figure.SetVisible(isVisible);
        }
    }

    /// <summary>Until all that plays has come to its end, and the stage is clear again.</summary>
    /// <param name="isCutShort">Whether the player has seen enough.</param>
    internal IEnumerator WaitForProductions(Func<bool>? isCutShort = null)
    {
        var end = Live.Clock.Time + LongestSeconds;
        while (!Stage.IsFinished)
        {
            var isTooLong = Live.Clock.Time > end;
            if (isTooLong)
                Log.Warn("A production doesn't end, and is given up.");
            if (isTooLong || isCutShort?.Invoke() == true)
            {
                Stage.ExitProductionAll(isStopSE: true);
                (end, isCutShort) = (double.PositiveInfinity, null);
            }
            yield return null;
        }
        Stage.RemoveProductionAll();
    }

    IEnumerator ShowAction(Outcome outcome)
    {
        yield return Delay.Until(() => !Field.IsMoving);
        Stage.Hits = new HitShares(outcome);
        yield return StartRoutine(new ActionShow(this, outcome).Run());
        // Whoever's production has failed has struck all the same.
        foreach (var (place, index, _) in Stage.Hits.Rest.ToArray())
            Stage.ShowHit(place, index, percent: 100);
        Shown?.Invoke(outcome);
        Stage.Hits = null;
    }

    /// <summary>A battle that goes on has its units before their figures have loaded. Things may never get one.</summary>
    IEnumerator ShowAtOnce(IReadOnlyList<Character> units)
    {
        yield return Delay.Until(() => units.All(static unit => unit.IsGimmick) || units.Any(unit => Field.FindFigure(unit) != null));
        Show(units, isVisible: true);
        yield return EndNight();
    }

    IEnumerator ShowEntrance(IReadOnlyList<Character> units, Entrance entrance)
    {
        Field.Settle();
        Show(units, isVisible: false);
        yield return EndNight();
        Stage.OtherDataList = [new OtherData((int)entrance)];
        yield return ShowTogether(units, Stage.CreateAdmissionCommand());
        Show(units, isVisible: true);
    }

    IEnumerator ShowLeaving(IReadOnlyList<Character> party)
    {
        yield return ShowTogether(party, Stage.CreateNextAreaCommand());
        Show(party, isVisible: false);
        night = FaderCanvas.Create(Node);
        night.ChangeSortingOrder(SortingOrderList.UI_BACK_FADER);
        night.SetFadeColor(Color.Black);
        night.StartFade(DuskSeconds);
        yield return Delay.Until(() => night.IsFadeEnd);
    }

    IEnumerator EndNight()
    {
        if (night == null)
            yield break;
        night.EndFade(DawnSeconds);
        yield return Delay.Until(() => night.IsFadeEnd);
        night.Node.Destroy();
    }

    /// <summary>They fall together, each by a production of its own. Who has burst is gone already.</summary>
    IEnumerator ShowDeaths(IReadOnlyList<Character> fallen)
    {
        var units = fallen.Where(unit => Field.FindFigure(unit)?.GetComponent<IStageFigure>() is { IsShowDisabled: false }).ToList();
        yield return ShowTogether(units, [.. units.Select(unit => Stage.CreateDeadCommand(unit.IsBoss))]);
        Show(units, isVisible: false);
    }

    /// <summary>The first production is the main one; those after it belong to one unit each.</summary>
    IEnumerator ShowTogether(IReadOnlyList<Character> units, params SkillProductionBase?[] productions)
    {
        (Stage.WorldData, Stage.Ground) = (WorldData.CreateDefault(Field.World), Field.Ground);
        for (var i = 0; i < units.Count; i++)
            Stage.SetObject(ObjectListID.ATTACKER + i, Field.FindFigure(units[i]));
        for (var i = 0; i < productions.Length; i++)
            Stage.PlayProduction(productions[i], ObjectListID.ATTACKER + i, i, isMain: i == 0);
        yield return WaitForProductions();
    }

    /// <summary>One thing is shown after the other; whatever goes wrong, the stage is clear for the next.</summary>
    void Begin(IEnumerator steps)
    {
        var before = running;
        running = StartRoutine(Steps());

        IEnumerator Steps()
        {
            if (before is not null)
                yield return before;
            yield return StartRoutine(steps);
            Stage.RemoveProductionAll();
        }
    }
}
