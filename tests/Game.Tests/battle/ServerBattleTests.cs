using Battles;
using Game.Battle;
using Game.Data;
using Game.Data.DataGroup;
using Game.Data.Local;
using Game.Network.Api;
using Game.Network.Api.Battlej;
using Server.Http;
using Registration = Game.Member.TemporaryRegistration;

namespace Tests;

/// <summary>Battles from the server's answer to what they have brought.</summary>
public sealed class ServerBattleTests : IDisposable
{
    readonly TestGame game = new();

    public ServerBattleTests()
    {
        Assert.True(game.WaitFor<bool>(Registration.Execute));
        BattleWorld.LoadMaster(game.Stage, BuiltContent.Folder);
        game.Ask<Game.Network.Api.Deckj.Index.Response>(told => Game.Network.Api.Deckj.Index.Request.Fetch(told, -1));
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("10110111", "1")]
    [InlineData("101", "2")]
    public void A_stage_is_fought_and_paid(string stage, string category)
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = stage, category = category, deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);
        game.Ask<Start.Response>(told => Start.Request.Fetch(told, $"{ready.Setup!.battle.battle_id}"));

        var battle = Fight();
        var outcome = game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(battle, told));

        Assert.Equal(BattleWinLose.WIN, battle.GetBattleStateProcessor().WinLose);
        Assert.True(outcome.get_card_exp > 0);
        Assert.False(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void An_opponent_in_the_arena_fights_back()
    {
        var ready = game.Ask<Game.Network.Api.Arenaj.Ready.Response>(told => Game.Network.Api.Arenaj.Ready.Request.Fetch(told, "103", 1, 1));
        BattleOpening.Store(ready.Setup!);
        game.Ask<Game.Network.Api.Arenaj.Start.Response>(told => Game.Network.Api.Arenaj.Start.Request.Fetch(told, $"{ready.Setup!.battle.battle_id}"));

        var battle = Fight();
        var outcome = game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(battle, told));

        Assert.IsType<Game.Network.Api.Arenaj.Result.Extra>(outcome);
        Assert.NotEqual(BattleWinLose.INVALID, battle.GetBattleStateProcessor().WinLose);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_result_that_the_server_refuses_can_be_sent_again(bool isGivenUp)
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);

        var battle = isGivenUp ? BattleOpening.Open(SilentBattle.Automatic, new Silence())! : Fight();
        if (isGivenUp)
            battle.Give(new Order.GiveUp());

        // Nobody has told the server that it has begun.
        BattleResultConnection.Send(battle, _ => Assert.Fail("The server has paid."));

        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });
        Assert.True(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void Whoever_goes_back_to_a_battle_pays_once_and_is_paid_once()
    {
        var ready = game.Ask<Ready.Response>(told => Ready.Request.Fetch(told, new() { stage_id = "10110111", category = "1", deck_no = "1", t_member_formation_id = "1" }));
        BattleOpening.Store(ready.Setup!);

        // The game has ended before the server heard of the beginning, and again before it heard the answer.
        game.Server.Faults.Set(Fault.LostAnswer, "battlej/start");
        var first = GoBack(retries: true);
        var paid = FullAt();
        var second = GoBack();

        Assert.Equal((true, true, paid), (first, second, FullAt()));
        game.WaitFor<BattleOutcome>(told => BattleResultConnection.Send(Fight(), told));
        BattleOpening.Store(ready.Setup!);
        Assert.False(GoBack(isOver: true));
        Assert.False(BattleLocalSaveData.IsExist());
    }

    bool? GoBack(bool retries = false, bool isOver = false)
    {
        var way = new BattleReturn();
        var going = game.Stage.Run(way.Run());
        if (retries)
            game.Answer("發生了連線問題");
        if (isOver)
            game.Answer(nameof(Game.TextId.TITLE_BATTLE_IS_OVER));
        game.Stage.StepUntil(() => going.IsDone);
        return way.CanGoOn;
    }

    static DateTime FullAt() => MemberData.CreateMine().MakeActPointFullChargeTime();

    static BattleController Fight()
    {
        var played = new SilentBattle(BattleOpening.Open(SilentBattle.Automatic, new Silence())!);
        played.Run();
        Assert.Null(played.Trouble);
        return played.Battle;
    }

    sealed class Silence : IBattleStage;
}
