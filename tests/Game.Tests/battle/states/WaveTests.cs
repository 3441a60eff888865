/*
 * Checks how a wave is decided and what follows a loss, and how a damaged saved battle is turned
 * away. Some tests let SilentBattle play a prepared stage with a fixed seed. The test of the rules
 * builds a controller by hand and asks its mission controller directly. The test of saved records
 * spoils one detail of a valid record before trying to open it.
 */
using Battles;
using Game.Battle;
using Game.Battle.Scene;
using static Game.Battle.BattleData;

namespace Tests.Battles;

/// <summary>How waves are won and lost, and what happens then.</summary>
public sealed class WaveTests : IDisposable
{
    static readonly StagePower TooHard = new("10340115", "", StageType.Quest, Level: 1, Evolutions: 0, BuildUp: 0);

    /// <summary>
    /// Each entry spoils one thing in a record that is otherwise complete. The keys serve as test
    /// arguments, and the test looks the action up by its key.
    /// </summary>
    static readonly Dictionary<string, Action<BattleLocalSaveData>> Damages = new()
    {
        ["a stage that is gone"] = record => record.responseType_.battle.stage_id = 404,
        ["nobody to fight"] = record => record.responseType_.t_member_cards = [],
        ["a wave too many"] = record => record.stageInfo.currentWaveNum = 9,
        ["somebody else"] = record => record.charaInfoList[0].status.CharId = 404,
        ["somebody twice"] = record => record.charaInfoList.Add(record.charaInfoList[0]),
        ["more skills than there are"] = record => record.charaInfoList[0].passiveUseCount = new int[99],
    };

    readonly BattleWorld world = new(BuiltContent.Folder);

    public static TheoryData<string> Damaged => [.. Damages.Keys];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_lost_wave_can_be_tried_again_or_given_up()
    {
        var lost = SilentBattle.Play(world.Prepare(TooHard), seed: 1);
        var (battle, units) = (lost.Battle, lost.Battle.GetCharaManager());
        Assert.Equal((Question.LostWave, BattleWinLose.LOSE), (battle.Asks, battle.GetBattleStateProcessor().WinLose));

        Assert.True(battle.Give(new Order.Continue()));
        // Continuing brings back the whole party of five, with full health and nobody listed as
        // dead.
        lost.Run(until: () => units.GetPlayerFaction().Count == 5);
        Assert.All(units.GetPlayerFaction(), unit => Assert.Equal(unit.Status.maxHp, unit.Status.hp));
        Assert.Empty(battle.GetResultDataManager().GetTotalDeadPlayerList());

        Assert.True(battle.Give(new Order.GiveUp()));
        Assert.True(battle.IsGivenUp);
        // Giving up is final, so the offer to continue no longer stands.
        Assert.False(battle.Give(new Order.Continue()));
    }

    [Fact]
    public void Nobody_asks_about_a_lost_battle_in_the_arena()
    {
        var data = world.Prepare(TooHard with { Id = "901", Type = StageType.Arena });
        // Enemies of level 90 make sure that the arena battle is lost as well.
        data.Waves[0].e_member_cards.ForEach(card => card.lv = 90);

        var lost = SilentBattle.Play(data, seed: 1);

        Assert.Equal((Question.None, BattleWinLose.LOSE), (lost.Battle.Asks, lost.Battle.GetBattleStateProcessor().WinLose));
        Assert.NotEmpty(lost.Battle.GetCharaManager().GetEnemeyFaction());
    }

    /// <summary>
    /// The rows give the clear rule, ordinary enemies, bosses and turns gone by. 30 turns lose
    /// nothing, while 60 lose by PLAYER_TURN_PASSAGE even with enemies still standing.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 30, false, MissionCondition.NONE)]
    [InlineData(1, 0, 1, 30, true, MissionCondition.NONE)]                              // nobody left to beat
    [InlineData(2, 1, 0, 30, true, MissionCondition.NONE)]                              // only the boss counts
    [InlineData(2, 1, 1, 30, false, MissionCondition.NONE)]
    [InlineData(1, 1, 1, 60, false, MissionCondition.PLAYER_TURN_PASSAGE)]
    public void A_wave_is_decided_by_its_own_rules(int rule, int enemies, int bosses, int turns, bool isWon, MissionCondition lostBy)
    {
        var data = BattleData.Make();
        data.Waves[0].clear_type = rule;
        var battle = new BattleController(data, seed: 1, new BattleSettings(), new Silence());
        // Bosses are added only if there are ordinary enemies, and come after them. One enemy and
        // one boss give indices 0 and 1, the second being the boss; no enemies leave that side
        // empty whatever the number of bosses.
        foreach (var side in new[] { FACTION.PLAYER, FACTION.ENEMY })
            for (var i = 0; i < (side == FACTION.PLAYER ? 1 : enemies + (enemies > 0 ? bosses : 0)); i++)
                battle.SetupChara(i, new CharaSetupInfo(side, CharaId: 1001011, new(0, 0))).Status.isBoss = side == FACTION.ENEMY && i >= enemies ? 1 : 0;
        // Turns are merely counted here, not played, so nobody gets hurt and only the number
        // matters.
        for (var turn = 0; turn < turns; turn++)
            battle.GetBehaviourCountController().Update(battle.GetCharaManager().GetPlayerFaction()[0]);

        var missions = battle.GetMissionController();

        Assert.Equal((isWon, lostBy != MissionCondition.NONE, lostBy), (missions.IsWin(0), missions.IsLose(0), missions.GetLoseCondition(0)));
    }

    [Theory]
    [MemberData(nameof(Damaged))]
    public void A_record_that_is_damaged_leads_home(string damage)
    {
        var battle = SilentBattle.Play(world.Prepare(new("10110111", "", StageType.Quest, Level: 1, Evolutions: 0, BuildUp: 0)), seed: 1).Battle;
        var record = BattleLocalSaveData.Instance;
        record.responseType_ = battle.Data.Replace;
        // Fills the record from a battle that was really played. The damage must come afterwards,
        // since several entries reach into the first saved unit.
        battle.Save(record);
        // Set before the damage, because one of the entries puts its own wave number here.
        record.stageInfo.currentWaveNum = 0;
        Damages[damage](record);
        BattleLocalSaveData.Save();

        // Opening must yield no battle and also remove the record, so that it isn't met again next
        // time.
        Assert.Null(BattleOpening.Open(new BattleSettings(), new Silence()));
        Assert.False(BattleLocalSaveData.IsExist());
    }

    /// <summary>
    /// Has no members of its own and relies on the default bodies in IBattleStage, so the battle
    /// runs with nothing to show.
    /// </summary>
    sealed class Silence : IBattleStage;
}
