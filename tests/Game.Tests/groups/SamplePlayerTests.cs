using Game.Data.DataGroup;

namespace Tests;

public class SamplePlayerTests
{
    [Fact]
    public void The_sample_player_reads_right()
    {
        using var stage = new PlayerStage().LoadSample();
        QuestProgressMapper.MapAll();
        Assert.Fail(PlayerOverview.Write());
    }
}
