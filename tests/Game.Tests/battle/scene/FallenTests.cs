/*
 * Drives a real battle scene on a test stage and checks what the player would see of units that
 * are hit, felled, revived or put to sleep. The constructor brings the scene to its first question
 * for a turn. The tests then prepare units or bombs, subscribe to the productions' Shown event and
 * switch on automatic battle, stepping frames until the event or state they want turns up.
 * WatchFor then checks the unit's drawing frame by frame.
 */
using Battles;
using Game.App;
using Game.Battle;
using Game.Battle.Scene;
using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Tests.Battles;

/// <summary>What is seen of enemies whom a blow hits, above all when it fells them.</summary>
public sealed class FallenTests : IDisposable
{
    const long SomebodyThrowsBombs = 103;

    readonly TestStage stage = new(TestStage.BuiltResources);

    public FallenTests()
    {
        SharedObject.Init();
        MemberAccount.Reset("7");
        BattleWorld.LoadMaster(stage, BuiltContent.Folder);
        Live.Scenes.Change(SceneList.BATTLESCENE);
        stage.StepUntil(() => Scene?.Battle?.Asks == Question.Turn);
    }

    /// <summary>
    /// Looked up afresh on each use, because a scene change puts another instance here.
    /// </summary>
    static BattleScene? Scene => BattleScene.Instance;

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(EEffectType.RESURRECTION, true)]
    [InlineData(EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL, false)]
    public void Who_rises_is_seen_again_and_who_has_burst_is_not(EEffectType skill, bool isSeen)
    {
        foreach (var enemy in Scene!.Battle!.GetCharaManager().GetAll().Where(unit => unit.IsEnemy))
        {
            // With one hit point left, the first damaging blow is fatal and sets off the skill
            // taught below.
            enemy.Status.hp = 1;
            enemy.Teach(Passives.Effect(skill, 50) with
            {
                executeTiming = EExecuteTiming.DAMAGE_AFTER, commandResult = ECommandResult.FATAL_DAMAGE_1, countLimit = ECountLimit.BATTLE_IN_1,
            });
        }
        Character? fallen = null;
        // Outcomes of other skills yield null and leave the variable unset, so it keeps the first
        // executor of the skill under test.
        Scene.Node.GetInTree<BattleProductions>()!.Shown += outcome => fallen ??= outcome.Passive == skill ? outcome.Executor : null;

        Scene.Battle.GetBattleSettings().IsAuto = true;
        stage.StepUntil(() => fallen != null);
        // The next special command would leave out of the picture whomever it doesn't concern.
        Scene.Battle.GetBattleSettings().IsAuto = false;

        WatchFor(fallen!, isSeen);
    }

    [Fact]
    public void A_bomb_that_has_burst_is_gone()
    {
        var setup = BattleData.Make(SomebodyThrowsBombs, BattleData.StageType.Event).Replace;
        setup.battle.battle_id = 7;
        BattleOpening.Store(setup);
        // The old scene is already asking for a turn, so the wait below must also see that the
        // instance has changed.
        var left = Scene;
        Live.Scenes.Change(SceneList.BATTLESCENE);
        stage.StepUntil(() => Scene != left && Scene?.Battle?.Asks == Question.Turn);
        Character? burst = null;
        Scene!.Node.GetInTree<BattleProductions>()!.Shown += outcome => burst ??= outcome.Gimmick is { Code: GimmickType.BOMB } ? outcome.Gimmick.GetCharacter() : null;

        Scene.Battle!.GetBattleSettings().IsAuto = true;
        stage.StepUntil(() =>
        {
            // Repeated on each step, since a bomb may only be thrown later in the battle.
            foreach (var bomb in Scene.Battle.GetMapManager().GetManagedGimmick().Where(static thing => thing.Code == GimmickType.BOMB))
                bomb.GetCharacter().Status.hp = 0;
            return burst != null;
        });

        WatchFor(burst!, isSeen: false);
    }

    void WatchFor(Character unit, bool isSeen)
    {
        // Watches for up to 60 frames and stops sooner once the unit has no figure any more.
        for (var frame = 0; frame < 60 && Scene!.Units.Of(unit) is { } figure; frame++)
        {
            var drawing = figure.Node.GetInTree<SkeletonRenderer>()!;
            Assert.Equal(isSeen, drawing.Enabled && drawing.Skeleton!.Tint.A > 0);
            stage.Step();
        }
    }

    [Fact]
    public void A_blow_that_puts_to_sleep_strikes_first()
    {
        var units = Scene!.Battle!.GetCharaManager().GetAll();
        // A million hit points let the enemies outlive the blows, so that a sleeper is left to
        // look at.
        foreach (var enemy in units.Where(unit => unit.IsEnemy))
            enemy.Status.maxHp = enemy.Status.hp = 1_000_000;
        foreach (var hero in units.Where(unit => unit.IsPlayer))
            hero.Teach(Passives.Effect(EEffectType.SLEEP) with { executeTiming = EExecuteTiming.ATTACK_BEFORE, targetFaction = EEffectGroup.ENEMY });
        var isShown = false;
        Scene.Node.GetInTree<BattleProductions>()!.Shown += _ => isShown = true;

        Scene.Battle.GetBattleSettings().IsAuto = true;
        stage.StepUntil(() => units.Any(IsAsleep));
        var figure = Scene.Units.Of(units.First(IsAsleep))!;
        // Outcomes shown before the sleep don't count; only one shown from here on ends the loop
        // below.
        isShown = false;

        // The unit's state already says asleep while the blow is still being played, so the figure
        // must bear no sign until the outcome is shown.
        for (; !isShown; stage.Step())
            Assert.Empty(figure.Signs.Node.Children);
        Assert.Single(figure.Signs.Node.Children);

        static bool IsAsleep(Character unit) => unit.State.HasState(Group.Id.Sleep);
    }
}
