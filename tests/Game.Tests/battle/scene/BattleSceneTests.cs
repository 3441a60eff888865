/*
 * Runs the whole battle scene on a TestStage, without a server, and checks what is shown, how time
 * passes and how a battle is resumed. The constructor loads the master data and enters a battle;
 * Enter can be called again to leave the scene and come back, after a setup has been stored if the
 * test needs one. Tests give orders to the BattleController, move time on with Step or StepUntil,
 * and then look at views and saved data. Probe joins the scene as a further stage, to count
 * questions or to misbehave.
 */
using System.Numerics;
using Battles;
using Game.App;
using Game.Assets;
using Game.Battle;
using Game.Battle.Scene;
using Game.Battle.UI;

namespace Tests.Battles;

/// <summary>A battle that can be seen, without a server.</summary>
public sealed class BattleSceneTests : IDisposable
{
    const long SomebodyThrowsBombs = 103;

    readonly TestStage stage = new(TestStage.BuiltResources);

    public BattleSceneTests()
    {
        // The stage is there already, as field initialisers run before this body. The account and
        // the master data have to be ready before Enter opens the scene.
        SharedObject.Init();
        MemberAccount.Reset("7");
        BattleWorld.LoadMaster(stage, BuiltContent.Folder);
        Enter();
    }

    /// <summary>
    /// Looked up anew at each use, so after Enter it is the new scene. Keep a reference in a local
    /// if the old one is meant.
    /// </summary>
    static BattleScene Scene => BattleScene.Instance!;

    static BattleController? Battle => BattleScene.Instance?.Battle;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Everybody_stands_on_his_square_and_runs_to_the_next_one()
    {
        var unit = Battle!.getControlChara()!;
        var view = Scene.Units.Of(unit)!;
        // His own square is within the range too, and an order to go there would start no run.
        var free = Battle.GetMapManager().GetRange(MapStatusData.State.MoveRange).First(square => square != unit.GetPosIndex());

        Assert.All(Battle.GetCharaManager().GetAll(), one => Assert.Equal(Scene.Field.PositionOf(one.GetPosIndex()), Scene.Units.Of(one)!.Transform.Position));
        Assert.True(Battle.Give(new Order.Place(free)));
        // The run is given two frames to begin; without them the wait below could end before it
        // has started.
        stage.Step(2);
        Assert.True(view.IsRunning);
        stage.StepUntil(() => !view.IsRunning);

        Assert.Equal(Scene.Field.PositionOf(free), view.Transform.Position);
        // The way back is tested as well: the point of the screen where the unit is drawn has to
        // lead to the square he went to.
        Assert.Equal(free, Scene.Field.SquareAt(Live.Find("MainCamera")!.GetComponent<Camera>()!.ToScreen(view.Transform.Position)));
    }

    /// <summary>
    /// The enemy stands in the row next to the hero's in each case, and rowsAway moves only the
    /// aim. With (1, 0) the aim is the empty square beside the hero, and the enemy is diagonal to
    /// him.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(1, 0)]      // only somebody beside the aim is there
    public void A_special_command_strikes_to_the_side_wherever_it_is_aimed(int columnsAway, int rowsAway)
    {
        var (hero, enemy, map) = (Battle!.getControlChara()!, Battle.GetCharaManager().GetAll().First(static unit => unit.IsEnemy), Battle.GetMapManager());
        var (home, point) = (Scene.Field.PositionOf(hero.GetPosIndex()), hero.GetPosPoint());
        // Goes towards row 0 unless the hero is in it already, so the enemy's row isn't above the
        // first one.
        var row = point.y > 0 ? -1 : 1;
        var aim = map.GetCalcIndexFromPoint(new Point(point.x - columnsAway, point.y + rowsAway * row));
        var square = map.GetCalcIndexFromPoint(new Point(point.x - columnsAway, point.y + row));
        enemy.SetPosIndex(square);
        var command = new Character_command(new CharaCommand { effect = [SkillField.Effect(CommandEffectType.ATTACK, 1)] });
        var request = Request.Create(hero, [enemy], command);
        Simulator.Run([request]);
        var outcome = Outcomes.Apply(Battle, [[request]]);
        (outcome.IsSpecial, outcome.Aim) = (true, aim);
        var productions = Scene.Node.GetInTree<BattleProductions>()!;
        // The position is noted in every frame, because the enemy is moved for the show and put
        // back at its end.
        var places = new HashSet<Vector3>();

        productions.Play(outcome);
        while (productions.IsBusy)
        {
            stage.Step();
            places.Add(Scene.Units.Of(enemy)!.Transform.Position);
        }

        // In some frame the enemy has to be level with the hero, that is, at his side; afterwards
        // he must be on his own square again.
        Assert.Contains(places, place => MathF.Abs(place.Z - home.Z) < 0.01f);
        Assert.Equal(Scene.Field.PositionOf(square), Scene.Units.Of(enemy)!.Transform.Position);
    }

    [Theory]
    [InlineData(60, 1, 60)]
    [InlineData(30, 1, 60)]
    [InlineData(60, 4, 60)]     // a faster battle shows faster, and decides as ever
    [InlineData(60, 0, 0)]      // paused
    public void The_rules_take_sixty_steps_a_second_of_real_time(int framesPerSecond, float speed, int steps)
    {
        var probe = new Probe();
        Scene.Join(probe);
        (Live.Clock.TargetRate, Live.Clock.Scale) = (framesPerSecond, speed);
        stage.Step();
        // The step before this one lets the new rate and speed take hold, and its questions aren't
        // counted.
        probe.Asked = 0;

        // One second of real time. At 30 frames the probe is asked 60 times by the rules and 30
        // times by the scene, 90 in all, and 90 - 30 = 60. When paused, nobody asks.
        stage.Step(framesPerSecond);

        // The scene itself looks once a frame.
        Assert.Equal(steps, probe.Asked - (speed > 0 ? framesPerSecond : 0));
    }

    [Fact]
    public void In_a_crowd_a_number_takes_the_place_of_its_kind_only()
    {
        var numbers = Live.Find("Hud")!.GetComponent<BattleHud>()!.Numbers;
        var units = Battle!.GetCharaManager().GetAll();

        // The second Cure replaces the first on each unit but leaves CoolTime alone. With 4 units,
        // 12 numbers are shown and 2 x 4 = 8 remain, no two with the same unit and kind.
        foreach (var kind in new[] { HitKind.Cure, HitKind.CoolTime, HitKind.Cure })
            foreach (var unit in units)
                numbers.Show(new Hit(null, unit, kind, 1));

        var shown = numbers.Node.GetAllInTree<DamageSprite>().Select(number => (number.Target!, number.Kind)).ToList();
        Assert.True(units.Count >= 4);
        Assert.Equal(2 * units.Count, shown.Count);
        Assert.Equal(shown.Count, shown.Distinct().Count());
    }

    [Fact]
    public void Boulders_leave_the_picture_while_a_special_command_is_shown()
    {
        ShareObjectManager.Instance!.SetData(BattleSetupInfo.Create(10140113, BattleSetupInfo.INVALID_ID));
        Enter();
        var boulder = Scene.Units.Of(Battle!.GetMapManager().GetManagedGimmick()[0].GetCharacter())!.Model.GetSkeletonAnimation();
        Battle.Give(new Order.Choose(1));
        // Not every enemy can be reached, so each is tried in turn, and the aim is given only if
        // the approach was accepted.
        foreach (var enemy in Battle.GetCharaManager().GetEnemeyFaction())
            _ = Battle.Give(new Order.Approach(enemy.GetPosIndex())) && Battle.Give(new Order.Aim(enemy.GetPosIndex()));

        // The two waits are the test: the boulder has to vanish first and come back later.
        stage.StepUntil(() => !boulder.Enabled);
        stage.StepUntil(() => boulder.Enabled);
    }

    [Fact]
    public void A_battle_that_was_left_goes_on_with_the_turn_in_which_it_was()
    {
        var setup = BattleData.Make().Replace;
        setup.battle.battle_id = 7;
        BattleOpening.Store(setup);
        Enter();
        Battle!.Give(new Order.Wait());
        // Waiting for None first makes sure that the old turn is over; otherwise the question
        // still open would pass for the next one.
        stage.StepUntil(() => Battle.Asks == Question.None);
        stage.StepUntil(() => Battle.Asks == Question.Turn);
        var (who, standing) = (Battle.getControlChara()!.GetCreateIndex(), Describe());

        Enter();

        // The same unit must be asked, with everybody's square and HP as they were before the
        // scene was left.
        Assert.Equal((who, standing), (Battle.getControlChara()!.GetCreateIndex(), Describe()));
        Assert.True(Scene.Units.Of(Battle.getControlChara()!)!.Node.ActiveInHierarchy);
    }

    [Fact]
    public void A_battle_that_goes_on_with_the_turn_of_a_thing_shows_nobodys_commands()
    {
        var setup = BattleData.Make(SomebodyThrowsBombs, BattleData.StageType.Event).Replace;
        setup.battle.battle_id = 7;
        BattleOpening.Store(setup);
        Enter();
        // Turns are passed until a thing has its own. That turn asks no question, so the last wait
        // has to accept either outcome.
        while (Battle!.Param.ControlGimmick == null)
        {
            Battle.Give(new Order.Wait());
            stage.StepUntil(() => Battle.Asks == Question.None);
            stage.StepUntil(() => Battle.Asks == Question.Turn || Battle.Param.ControlGimmick != null);
        }

        // Enter can't be used here, because it waits for a question of a turn, and the turn of a
        // thing has none.
        var left = Scene;
        Live.Scenes.Change(SceneList.BATTLESCENE);
        stage.StepUntil(() => Scene != left && Battle?.Param.ControlGimmick != null);
        stage.Step(2);

        var canvas = Live.Find("BattleCanvas")!.GetComponent<BattleCanvas>()!;
        Assert.Equal((true, false), (canvas.IsDisp, canvas.footer.TakesTouches));
    }

    [Fact]
    public void A_battle_that_was_left_between_two_waves_goes_on_with_its_music()
    {
        var setup = BattleData.Make().Replace;
        setup.battle.battle_id = 7;
        // The copy gives the battle a second wave that doesn't share its record with the first.
        setup.battle.waves.Add(RecordJson.Copy(setup.battle.waves[0]));
        BattleOpening.Store(setup);
        Enter();
        var music = Battle!.Data.Stage!.bgm_id;
        // The player needs a record of the music in the database to report its id below.
        DataBaseManagerUtility.GetDBUser().Register(new Bgm { id = music });
        Battle.Param.CurrentWaveNum = 1;
        Battle.GetBattleStateProcessor().Request(STATE.NEXTWAVE_SETUP);
        // An empty order list shows that the setup of the next wave is under way, and there the
        // battle is left.
        stage.StepUntil(() => Battle.GetWaitManager().GetOrderCharaIndexList().Count == 0);

        Enter();

        Assert.Equal((1, music), (Battle.Param.CurrentWaveNum, SoundPlayer.GetPlayingBGMInfo().Id));
    }

    [Fact]
    public void How_a_developer_watches_a_trial_is_no_wish_of_the_player()
    {
        var wish = MainLocalSaveData.Instance.option_battle_speed;
        // The trial starts one above the player's speed and is then set one below it, so either
        // value would be noticed if it got into his saved options.
        ShareObjectManager.Instance!.SetData(new BattleSetupInfo { settings = new() { BatleSpeed = wish + 1 } });
        Enter();
        Battle!.GetBattleSettings().BatleSpeed = wish - 1;

        Assert.Equal(wish, MainLocalSaveData.Instance.option_battle_speed);

        var setup = BattleData.Make().Replace;
        setup.battle.battle_id = 7;
        BattleOpening.Store(setup);
        Enter();

        // A normal battle takes its speed from the player's options again, and nothing of the
        // trial remains.
        Assert.Equal(wish, Battle!.GetBattleSettings().BatleSpeed);
    }

    [Fact]
    public void A_lost_wave_cannot_be_taken_back_by_starting_anew()
    {
        var setup = BattleData.Make().Replace;
        setup.battle.battle_id = 7;
        BattleOpening.Store(setup);
        Enter();

        Battle!.GetBattleStateProcessor().Request(STATE.WAVE_LOSE);
        stage.StepUntil(() => Live.Find("BattleContinueCanvas") != null);

        // By the time the player is asked whether to continue, the saved battle has to be gone, or
        // entering again would bring back the state before the loss.
        Assert.False(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void Nobody_who_fails_or_never_ends_holds_up_the_battle()
    {
        Scene.Join(new Probe { IsStuck = true });
        Scene.Join(new Probe { IsBroken = true });
        Assert.True(Scene.IsBusy);

        // 3660 frames are 61 seconds at sixty a second, just over the minute after which the stuck
        // probe is given up and named in the log.
        stage.Step(60 * 61);
        Battle!.Give(new Order.Wait());

        stage.StepUntil(() => Battle.Asks == Question.None);
        Assert.Contains(stage.LogLines, line => line.Contains("Probe") && line.Contains("minute"));
    }

    /// <summary>
    /// Changes to the battle scene and steps until the new one asks for a turn. The comparison with
    /// the scene left behind matters, since that one may still be asking when the change begins.
    /// </summary>
    void Enter()
    {
        var left = BattleScene.Instance;
        Live.Scenes.Change(SceneList.BATTLESCENE);
        stage.StepUntil(() => BattleScene.Instance != left && Battle?.Asks == Question.Turn);
    }

    /// <summary>
    /// Writes each unit as index@square:HP, enough to compare a battle before and after it is
    /// resumed.
    /// </summary>
    static string Describe() => string.Join(' ', Battle!.GetCharaManager().GetAll().Select(unit => $"{unit.GetCreateIndex()}@{unit.GetPosIndex()}:{unit.Status.hp}"));

    sealed class Probe : IBattleStage
    {
        public int Asked { get; set; }

        public bool IsStuck { get; init; }

        public bool IsBroken { get; init; }

        /// <summary>
        /// Reading this has an effect: each question adds one to Asked, which is how the steps of
        /// the rules are counted.
        /// </summary>
        public bool IsBusy
        {
            get
            {
                Asked++;
                return IsStuck;
            }
        }

        void IBattleStage.Refresh(Shown what)
        {
            if (IsBroken)
                throw new InvalidOperationException("This one can't draw.");
        }
    }
}
