/*
 * Plays whole battles against a test server, from its first answer to the result that it pays for.
 * The constructor registers a player, loads the master data and fetches the decks, which the tests
 * rely on. A test then asks for a setup, hands it to BattleOpening.Store, tells the server of the
 * start, fights, and sends the result. BattleOpening.Open takes no setup as an argument, so Store
 * has to come first. The local save ties the steps together: it outlives a refused result and is
 * gone after a paid one.
 */
using Battles;
using Game.Battle;
using Game.Battle.Scene;
using Game.Net.Api.Battlej;
using Game.UI.Kit;
using Server.Http;
using Mycardj = Game.Net.Api.MyCardj;
using Registration = Game.Net.TemporaryRegistration;

namespace Tests.Battles;

/// <summary>Battles from the server's answer to what they have brought.</summary>
public sealed class ServerBattleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so every case gets its own game and
    /// registration, and no save or payment is carried over through this field.
    /// </summary>
    readonly TestGame game = new();

    public ServerBattleTests()
    {
        Assert.True(game.WaitFor<bool>(Registration.Execute));
        BattleWorld.LoadMaster(game.Stage, BuiltContent.Folder);
        game.Ask<Game.Net.Api.Deckj.Index.Response>(told => Game.Net.Api.Deckj.Index.Request.Fetch(told, -1));
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("10110111", "1")]
    [InlineData("101", "2")]
    public void A_stage_is_fought_and_paid(string stage, string category)
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = stage, category = category, deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);
        // The server must hear of the start under the id from its own answer. Without this call it
        // refuses the result, as the test of refused results shows.
        game.Ask<Start.Response>(told => Start.Request.Fetch(told, $"{ready.Setup!.battle.battle_id}"));

        var battle = Fight();
        var outcome = game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(battle, told));

        Assert.Equal(BattleWinLose.WIN, battle.GetBattleStateProcessor().WinLose);
        Assert.True(outcome.get_card_exp > 0);
        // A paid result must leave no save behind, or the game would offer to go back to a battle
        // that is over.
        Assert.False(BattleLocalSaveData.IsExist());
    }

    /// <summary>A level is bought, for somebody who wears something: pages and battle know of it in the same way.</summary>
    [Fact]
    public void Units_bring_into_a_battle_what_their_cards_say()
    {
        game.Ask<Mycardj.Index.Response>(told => Mycardj.Index.Request.Fetch(told, -1));
        game.Ask<Game.Net.Api.Eqj.Index.Response>(Game.Net.Api.Eqj.Index.Request.Fetch);
        game.Ask<Game.Net.Api.Itemj.Index.Response>(told => Game.Net.Api.Itemj.Index.Request.Fetch(told, -1));
        var home = new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();
        home.Reload();
        // Only a unit with at least one piece on can show that equipment counts in both statuses.
        // First throws if the player has none.
        var unit = home.HaveUnitList.Values.First(unit => unit.EquipItemList.Values.Any(piece => piece != null));
        home.Follow(game.Ask<Mycardj.Enh.Response>(told => Mycardj.Enh.Request.Fetch(told, unit.MemberId, [(1, ServerConst.ITEM_ID_POINT, 1)])));

        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);
        var battle = BattleOpening.Open(SilentBattle.Automatic, new Silence())!;
        // The run stops as soon as the party stands on the field, so the statuses are read at the
        // beginning and not after a whole fight.
        new SilentBattle(battle).Run(until: () => battle.GetCharaManager().GetPlayerFaction().Count > 0);
        var party = battle.GetCharaManager().GetPlayerFaction().ConvertAll(fighter => fighter.Status.characterData!);

        // The unit was picked before Follow took in the answer, so its StatusData has to keep the
        // old level: bought from 1, for example, the battle must show 2.
        Assert.Equal(unit.StatusData.lv + 1, party.Find(fighter => fighter.MemberId == unit.MemberId)!.status.lv);
        // Both sides go through the party in the same order, and each fighter is looked up at home
        // by its MemberId, so a difference points to one unit's values and not to the sorting.
        Assert.Equal(party.Select(fighter => Values(home.HaveUnitList[fighter.MemberId].StatusDataInEquip)), party.Select(fighter => Values(fighter.statusInEquip)));
    }

    [Fact]
    public void An_opponent_in_the_arena_fights_back()
    {
        var ready = game.Ask<Game.Net.Api.Arenaj.Ready.Response>(told => Game.Net.Api.Arenaj.Ready.Request.Fetch(told, "103", 1, 1));
        BattleOpening.Store(ready.Setup!);
        game.Ask<Game.Net.Api.Arenaj.Start.Response>(told => Game.Net.Api.Arenaj.Start.Request.Fetch(told, $"{ready.Setup!.battle.battle_id}"));

        var battle = Fight();
        var outcome = game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(battle, told));

        Assert.IsType<Game.Net.Api.Arenaj.Result.Extra>(outcome);
        // INVALID means undecided. A win and a loss both pass here, since the opponent may be the
        // stronger one.
        Assert.NotEqual(BattleWinLose.INVALID, battle.GetBattleStateProcessor().WinLose);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_result_that_the_server_refuses_can_be_sent_again(bool isGivenUp)
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);

        // One case gives up a battle that has just been opened, the other fights to the end. Both
        // must keep their save when the server refuses.
        var battle = isGivenUp ? BattleOpening.Open(SilentBattle.Automatic, new Silence())! : Fight();
        if (isGivenUp)
            battle.Give(new Order.GiveUp());

        // Nobody has told the server that it has begun.
        BattleResultConnection.Send(battle, _ => Assert.Fail("The server has paid."));

        // The answer comes only while the stage is stepped. The open dialog shows that the refusal
        // has arrived, so the save is looked for after that and not before.
        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });
        Assert.True(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void A_battle_that_no_file_takes_is_fought_all_the_same()
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        // A folder under the very name of the save file keeps the file from being written. It has
        // to be there before Store is called.
        Directory.CreateDirectory(Path.Combine(Live.Device.DataFolder, BattleLocalSaveData.Instance.GetKey() + ".dat"));

        BattleOpening.Store(ready.Setup!);
        var battle = BattleOpening.Open(SilentBattle.Automatic, new Silence())!;
        // Deleting must not throw with the folder in the way, and the folder must not count as a
        // save afterwards.
        BattleLocalSaveData.Delete();

        Assert.Equal(ready.Setup!.battle.battle_id, battle.Data.BattleId);
        Assert.False(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void Whoever_goes_back_to_a_battle_pays_once_and_is_paid_once()
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);

        // The game has ended before the server heard of the beginning, and again before it heard the answer.
        game.Server.Faults.Set(Fault.LostAnswer, "battlej/start");
        // The server has dealt with this start but its answer is lost, so the way back meets the
        // connection dialog and has to try again.
        var first = GoBack(retries: true);
        var paid = FullAt();
        var second = GoBack();

        // The time of full points is the same after the second return as after the first, which
        // shows that going back again costs nothing more.
        Assert.Equal((true, true, paid), (first, second, FullAt()));
        game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(Fight(), told));
        // Storing the same setup again brings back a save of a battle that has been paid. Going
        // back must then end with the notice that it is over, with false, and with the save
        // removed.
        BattleOpening.Store(ready.Setup!);
        Assert.False(GoBack(isOver: true));
        Assert.False(BattleLocalSaveData.IsExist());
    }

    /// <summary>
    /// Compares statuses by content: two count as equal when these nine values agree, whichever
    /// objects hold them.
    /// </summary>
    static string Values(Game.Data.Model.CharaStatus status) =>
        $"{status.fullName} {status.lv} {status.maxHp} {status.atk} {status.def} {status.spd} {status.criPer} {status.criDmg} {status.move}";

    /// <summary>
    /// Runs the way back to its end and tells whether the battle can go on. The dialogs are
    /// answered in the order in which they come up, and CanGoOn is read only once the routine is
    /// done.
    /// </summary>
    bool? GoBack(bool retries = false, bool isOver = false)
    {
        var way = new BattleReturn();
        var going = game.Stage.Run(way.Run());
        if (retries)
            game.Answer(nameof(TextId.CONNECTION_TROUBLE));
        if (isOver)
            game.Answer(nameof(TextId.TITLE_BATTLE_IS_OVER));
        game.Stage.StepUntil(() => going.IsDone);
        return way.CanGoOn;
    }

    static DateTime FullAt() => MemberData.CreateMine().MakeActPointFullChargeTime();

    /// <summary>
    /// Opens the setup that was stored last and plays it to the end without a player. Trouble is
    /// checked here, so that a battle that broke off is not taken for a finished one.
    /// </summary>
    static BattleController Fight()
    {
        var played = new SilentBattle(BattleOpening.Open(SilentBattle.Automatic, new Silence())!);
        played.Run();
        Assert.Null(played.Trouble);
        return played.Battle;
    }

    /// <summary>
    /// Has no members of its own, so the interface's default bodies answer every call and nothing
    /// is shown.
    /// </summary>
    sealed class Silence : IBattleStage;
}
