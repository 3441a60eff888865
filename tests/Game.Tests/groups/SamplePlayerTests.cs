/*
 * Runs the built sample player through loading, quest mapping and the written overview, to show
 * that its records fit the master data. The order matters: the stage provides the database, and
 * MapAll needs both stages and progress.
 */
using Stage = Game.Data.Model.Stage;

namespace Tests;

public class SamplePlayerTests
{
    [Fact]
    public void The_sample_player_reads_right()
    {
        using var stage = new PlayerStage();
        SampleData.LoadMaster();
        SampleData.LoadPlayer();
        QuestProgressMapper.MapAll();

        var overview = PlayerOverview.Write();

        // Nothing that the player owns is unknown to the game's data.
        Assert.Empty(stage.Engine.LogLines);
        // Expected texts are looked up in the data, so new content does not break the test as long
        // as the sample player's next stage is new.
        var reached = stage.Mine.Find<MemberStage>(_ => true)!.m_quest_stage_id;
        var next = stage.Mine.Find<Stage>(one => one.IsEqualBeforeId(reached))!;
        Assert.Contains($"{next.id} {next.name}, {next.act} AP, new", overview);
        var leader = stage.Mine.GetOrNull<MemberDeck>(1)!.t_member_card_id[0];
        var name = stage.Mine.GetOrNull<Unit>(stage.Mine.GetOrNull<MemberCard>(leader)!.m_card_id)!.name;
        Assert.Contains($": {name}, ", overview);
        Assert.Contains($"{leader} {name} rarity", overview);
    }
}
