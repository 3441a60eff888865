/*
 * Plays battles through the real scene and its screens, with pointer, key and click input in place
 * of direct orders. The constructor picks a stage, seeds the dice, enters the battle scene and
 * steps until a turn is asked for. Longer tests leave the play to BattleHand while the stage
 * steps; others send input themselves or put the battle into a wanted state and read the display.
 * Input takes effect as the stage steps, so steps follow it before results are checked.
 */
using System.Numerics;
using Battles;
using Game.App;
using Game.Battle;
using Game.Battle.Scene;
using Game.Battle.UI;
using Game.Production;
using Game.Tools;

namespace Tests.Battles;

/// <summary>Whole battles, won with a finger on the real screen.</summary>
public sealed class HandTests : IDisposable
{
    const int TwoWaves = 10110113;

    readonly TestStage stage = new(TestStage.BuiltResources);

    public HandTests()
    {
        SharedObject.Init();
        MemberAccount.Reset("7");
        BattleWorld.LoadMaster(stage, BuiltContent.Folder);
        // The choice of stage has to be in place before the scene is entered below.
        ShareObjectManager.Instance!.SetData(BattleSetupInfo.Create(TwoWaves, BattleSetupInfo.INVALID_ID));
        // The same dice each time.
        nsRandom.InitState(1);
        Live.Scenes.Change(SceneList.BATTLESCENE);
        stage.StepUntil(() => Battle?.Asks == Question.Turn);
    }

    /// <summary>
    /// Null as long as there is no scene, which lets the constructor poll it while the scene is
    /// loading.
    /// </summary>
    static BattleController? Battle => BattleScene.Instance == null ? null : BattleScene.Instance.Battle;

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("taps")]
    [InlineData("draws")]
    public void Two_waves_can_be_won_by_taps_and_by_drawing_units_about(string how)
    {
        // A finger that thinks so little needs strong friends.
        foreach (var unit in Battle!.GetCharaManager().GetByFaction(FACTION.PLAYER))
            unit.Status.atk *= 3;
        BattleHand.Fight(how);

        // Waits for either outcome, so a defeat shows up in the assertion below and not as a wait
        // that runs out.
        stage.StepUntil(() => Battle!.GetBattleStateProcessor().WinLose != BattleWinLose.INVALID, seconds: 900);

        Assert.Equal(BattleWinLose.WIN, Battle!.GetBattleStateProcessor().WinLose);
    }

    /// <summary>Figures rise over the squares behind them, and fingers go for what they see.</summary>
    [Fact]
    public void Somebody_is_taken_by_his_body_and_drawn_to_his_place()
    {
        var (unit, field) = (Battle!.getControlChara()!, BattleScene.Instance!.Field);
        // Any square he can move to will do, except the one he stands on.
        var place = Battle.GetMapManager().GetRange(MapStatusData.State.MoveRange).First(square => square != unit.GetPosIndex());
        var (body, aim) = (field.OnScreen(BattleScene.Instance.Units.Of(unit)!.Middle), field.OnScreen(field.PositionOf(place)));
        // Makes sure the case is the hard one: the middle of his body covers a square other than
        // his own, so going by squares alone would miss him.
        Assert.NotEqual(unit.GetPosIndex(), field.SquareAt(body));

        // Press, drag and release each get a step of their own, as from a real finger.
        foreach (var (kind, at) in ((RawInputKind, Vector2)[])[(RawInputKind.PointerDown, body), (RawInputKind.PointerMoved, aim), (RawInputKind.PointerUp, aim)])
        {
            Live.Stage.Input.Add(new RawInput(kind) { Position = at });
            stage.Step();
        }

        Assert.Equal(place, unit.GetPosIndex());
    }

    /// <summary>Whoever can't pay for it can only give up, after being asked once more.</summary>
    [Fact]
    public void A_lost_wave_asks_what_becomes_of_the_battle()
    {
        BattleHand.Fight("loses");
        stage.StepUntil(() => Battle!.Asks == Question.LostWave, seconds: 300);
        // Gives the screen time to open; the question must still be waiting for an answer
        // afterwards.
        stage.Step(60);

        Assert.Equal(Question.LostWave, Battle!.Asks);
        var question = Live.Find("BattleContinueCanvas")!;
        // Continuing has to be paid for, and this player can't, so the button is there but can't
        // be pressed.
        Assert.False(question.Find("continue_button")!.GetComponent<Button>()!.Interactable);
        Live.Events.Click(question.Find("giveup_button")!);
        stage.Step(60);
        // The second canvas has a button of the same name, so the search starts from that canvas.
        Live.Events.Click(Live.Find("BattleGiveupCanvas")!.Find("giveup_button")!);
        stage.Step(5);
        Assert.True(Battle!.IsGivenUp);
    }

    [Fact]
    public void The_menu_opens_by_the_back_key_until_the_battle_is_won()
    {
        // Shows first that the key does open the menu, since the check at the end expects the
        // opposite.
        PressBack();
        Live.Find(nameof(BattlePauseMenuCanvas))!.GetComponent<BattlePauseMenuCanvas>()!.Close();
        stage.Step(30);
        var course = Battle!.GetBattleStateProcessor();
        // Waves are counted from 0, so this is the last one, 1 out of two. Winning it wins the
        // whole battle and not just a wave.
        course.GetParam().CurrentWaveNum = course.GetParam().BattleData.WaveNum - 1;
        course.Request(STATE.WAVE_WIN);
        stage.StepUntil(() => course.WinLose == BattleWinLose.WIN);
        stage.Step(10);

        // Neither the back key nor the menu button may open the menu now.
        PressBack();
        Live.Events.Click(Live.Find("button_Menu")!);

        Assert.Null(Live.Find(nameof(BattlePauseMenuCanvas)));
    }

    [Fact]
    public void Numbers_that_jump_out_have_no_digits_but_their_own()
    {
        var hud = Live.Find("Hud")!.GetComponent<BattleHud>()!;

        for (var i = 0; i < 3; i++)
            hud.Numbers.Show(new Hit(null, Battle!.GetCharaManager().GetAll()[0], HitKind.Damage, 42));

        // Three hits on one unit keep three numbers of two digits, which makes 6 sprites. A stray
        // digit or a leftover sprite would raise the count.
        Assert.Equal(3 * "42".Length, hud.Numbers.Node.GetAllInTree<SpriteRenderer>().Count());
    }

    [Fact]
    public void After_an_action_a_boss_has_the_health_that_is_left_him()
    {
        var hud = Live.Find("Hud")!.GetComponent<BattleHud>()!;
        var boss = Battle!.GetCharaManager().GetEnemeyFaction()[0];
        hud.Boss.Open(boss, isNew: false);

        // Changes only the unit. The turn reported by hand on the next line is what should bring
        // the bar up to date.
        boss.Damage(10);
        ((IBattleStage)hud).Turn(null, null);

        Assert.Equal(boss.Status.maxHp - 10, hud.Boss.slider.GetValue());
    }

    [Fact]
    public void Where_many_are_hit_each_keeps_one_number()
    {
        var hud = Live.Find("Hud")!.GetComponent<BattleHud>()!;
        // The count below holds only if there are at least four units in the battle.
        var units = Battle!.GetCharaManager().GetAll().Take(4).ToList();

        for (var blow = 0; blow < 3; blow++)
            foreach (var unit in units)
                hud.Numbers.Show(new Hit(null, unit, HitKind.Damage, 42));

        // Twelve hits were shown, but each of the four units keeps a single number, which leaves 4
        // times 2 digits, or 8 sprites.
        Assert.Equal(4 * "42".Length, hud.Numbers.Node.GetAllInTree<SpriteRenderer>().Count());
    }

    [Fact]
    public void The_fallen_keep_their_places_in_the_status_display_and_a_fast_battle_stays_fast()
    {
        // Fetched before the fallen one is removed, as the comparison below needs all five in
        // their old order.
        var party = Battle!.GetCharaManager().GetPlayerFaction();
        var (hurt, fallen) = (party[0], party[1]);
        hurt.Damage(10);
        hurt.Commands.getCommand(1)!.setCoolTime(2);
        // Damage equal to his remaining health is just enough to kill him, and RemoveIfDead then
        // takes him off the field.
        fallen.Damage(fallen.Status.HP);
        Battle.GetCharaManager().RemoveIfDead();
        BattleHelper.UseBattleSpeed(4);

        Live.Events.Click(Live.Find("statusDisplayButton")!);
        stage.Step(30);

        var lines = Live.Find("BattleStatusDisplayCanvas")!.GetAllInTree<BattleStatusDisplayCharaItem>().ToList();
        // One line for each member in party order, the fallen included, so the dead message
        // belongs on the second line alone.
        Assert.Equal(party.Select(unit => $"{unit.Status.HP:N0}/{unit.Status.maxHp:N0}"), lines.Select(line => line.HpValue.Value));
        Assert.Equal([false, true, false, false, false], lines.Select(line => line.DeadMessage.Active));
        // Command 1 was given a cooldown of 2 above, and its icon has the same index.
        Assert.Equal("2", lines[0].SkillIconGroup.Children[1].GetComponent<BattleStatusDisplaySkillItem>()!.CooltimeText.Value);
        // The display slows the battle to normal speed while it is open, and closing it must bring
        // back the 4 set before.
        Assert.Equal(1, BattleHelper.GetBattleSpeed());
        Live.Events.Click(Live.Find("CloseButton")!);
        stage.Step(30);
        Assert.Equal(4, BattleHelper.GetBattleSpeed());
    }

    /// <summary>
    /// Sends the key down and up with two steps after each, so that the press is handled before the
    /// release arrives.
    /// </summary>
    void PressBack()
    {
        foreach (var kind in new[] { RawInputKind.KeyDown, RawInputKind.KeyUp })
        {
            stage.Input.Add(new RawInput(kind) { Key = Key.Escape });
            stage.Step(2);
        }
    }
}
