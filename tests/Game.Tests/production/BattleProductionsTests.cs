/*
 * Fights a whole automatic battle and keeps books on what is shown of it. BattleController drives
 * Field through IBattleStage, Field enters the hits of each outcome as owed and hands the outcome
 * to BattleProductions, and HitShown takes the shown shares off again. Both sides use the same
 * key, the outcome and the hit with its amount set to zero, so shares of any size meet in one
 * entry. After the battle nothing may be owed, unseen or out of place.
 */
using System.Numerics;
using Battles;
using Game.Battle;
using Game.Battle.Scene;
using Game.Production;

namespace Tests;

/// <summary>What a battle looks like, from the first bolt to the last find.</summary>
public sealed class BattleProductionsTests : IDisposable
{
    /// <summary>
    /// Keeps a battle that never ends from hanging the run: the loop stops after about 1,667
    /// seconds of stage time and the check for WIN fails.
    /// </summary>
    const int MostFrames = 100_000;

    readonly BattleWorld world = new(BuiltContent.Folder);

    [Theory]
    [InlineData(1)]     // with all special commands
    [InlineData(3)]     // so fast that they are left out
    public void All_that_was_decided_is_shown_once(int speed)
    {
        GameLayers.Register();
        var field = new Field(new BattleSettings { IsAuto = true, BatleSpeed = speed });

        var battle = new BattleController(BattleData.Make(), seed: 1, field.Settings, field);
        for (var i = 0; i < MostFrames && field.Result == BattleWinLose.INVALID; i++)
        {
            // The stage moves on by one frame before the battle is asked again, so what the battle
            // started in one round has run for a frame by the next.
            Live.Stage.Step(1.0 / 60);
            battle.Update();
        }

        Assert.Equal(BattleWinLose.WIN, field.Result);
        // The check of all balances would also pass on an empty dictionary.
        Assert.NotEmpty(field.Left);
        // More than zero means part of a hit was never shown, less than zero that too much was:
        // 100 shown as 40 and 60 leaves 0.
        Assert.All(field.Left, static hit => Assert.Equal(0, hit.Value));
        // Catches what the balances can't: a hit of amount 0 has balance 0 even if nobody ever
        // showed it.
        Assert.Empty(field.Unseen);
        Assert.Empty(field.Misplaced);
        Assert.True(field.AreTargetsCounted, "a production didn't know how many it strikes");
    }

    public void Dispose() => world.Dispose();

    /// <summary>A field with figures that have nothing but their places.</summary>
    sealed class Field : IBattleStage, IProductionField
    {
        readonly Dictionary<Character, SceneNode> figures = [];
        readonly BattleProductions productions;

        public Field(BattleSettings settings)
        {
            Settings = settings;
            productions = BattleProductions.Create(null, this, settings);
            productions.Stage.HitShown += (share, _, _) =>
            {
                // One share without a target count leaves this false for the rest of the battle.
                AreTargetsCounted &= productions.Stage.TargetCountFromSource > 0;
                var hit = (productions.Stage.Hits!.Outcome, share with { Amount = 0 });
                // Reads the entry before writing it, so a hit that Play never entered throws
                // KeyNotFoundException here.
                Left[hit] -= share.Amount;
                Unseen.Remove(hit);
            };
        }

        public BattleSettings Settings { get; }

        public BattleWinLose Result { get; private set; }

        /// <summary>How much is still to be seen of each hit.</summary>
        public Dictionary<(Outcome Action, Hit Hit), long> Left { get; } = [];

        /// <summary>What does nothing says so, too; only waiting that stays as it is has no number.</summary>
        public HashSet<(Outcome Action, Hit Hit)> Unseen { get; } = [];

        /// <summary>Who stood somewhere else than the rules say when a turn began.</summary>
        public List<string> Misplaced { get; } = [];

        public bool AreTargetsCounted { get; private set; } = true;

        public SceneNode World { get; } = new("World");

        public SceneNode? Ground => null;

        public bool IsMoving => false;

        public bool IsBusy => productions.IsBusy;

        public SceneNode? FindFigure(Character unit)
        {
            // A figure is made when it is first asked for and then kept, so a character has the
            // same node all through the battle.
            if (figures.TryGetValue(unit, out var figure))
                return figure;
            figures[unit] = figure = new SceneNode("figure");
            figure.SetParent(World);
            figure.Transform.LocalPosition = FindPlace(unit.GetPosIndex());
            figure.AddComponent<Figure>().Unit = unit;
            return figure;
        }

        /// <summary>
        /// Six squares to a row, and integer division cuts towards zero: square 8 lies at (2, 0,
        /// -1), square 3 at (3, 0, 0).
        /// </summary>
        public Vector3 FindPlace(int square) => new(square % 6, 0, -square / 6);

        public void Show(bool tiles, bool signs) { }

        public void Settle()
        {
            foreach (var (unit, figure) in figures)
                figure.Transform.LocalPosition = FindPlace(unit.GetPosIndex());
        }

        /// <summary>
        /// Looks only at figures already made whose units live, and lets them be 0.01 off their
        /// square.
        /// </summary>
        void IBattleStage.Turn(Character? unit, GimmickBase? gimmick) => Misplaced.AddRange(figures
            .Where(entry => !entry.Key.IsDead && Vector3.Distance(entry.Value.Transform.LocalPosition, FindPlace(entry.Key.GetPosIndex())) > 0.01f)
            .Select(entry => $"{entry.Key.Status.name} {entry.Key.GetPosIndex()}"));

        void IBattleStage.Move(Character unit, int from) => Settle();

        void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance) => productions.Enter(units, entrance);

        void IBattleStage.Leave(IReadOnlyList<Character> party) => productions.Leave(party);

        void IBattleStage.Play(Outcome outcome)
        {
            // The hits must be entered before the productions play, because the HitShown handler
            // expects to find them.
            foreach (var hit in outcome.Hits)
            {
                var key = (outcome, hit with { Amount = 0 });
                // Equal hits within one outcome share an entry, so their amounts add up: 30 and 20
                // make 50 to be shown.
                Left[key] = Left.GetValueOrDefault(key) + hit.Amount;
                if (hit.Kind != HitKind.CoolTime)
                    Unseen.Add(key);
            }
            productions.Play(outcome);
        }

        void IBattleStage.Fall(IReadOnlyList<Character> units) => productions.Fall(units);

        void IBattleStage.End(BattleWinLose result) => Result = result;
    }

    /// <summary>
    /// Unit has to be set right after the component is added, since Status and FacesRight read
    /// through it.
    /// </summary>
    sealed class Figure : Component, IStageFigure
    {
        public Character Unit { get; set; } = null!;

        public Character_status Status => Unit.Status;

        public bool FacesRight => Unit.FacesRight;

        public bool IsShowDisabled { get; set; }

        public void SetShadowVisible(bool visible) { }
    }
}
