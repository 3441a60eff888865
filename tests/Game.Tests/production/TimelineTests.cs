using Game;
using Game.Production;
using Timelines;

namespace Tests;

/// <summary>The timelines of all characters.</summary>
public sealed class TimelineTests
{
    /// <summary>A battle waits for each of them, be there nobody left to hit or a crowd.</summary>
    [Fact]
    public void Every_timeline_comes_to_its_end()
    {
        using var stage = new TestStage();
        GameLayers.Register();
        var timelines = typeof(CommandProduction).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(SkillProductionBase)) && !type.IsAbstract);

        var endless = timelines.SelectMany(timeline => new[] { 0, 10 }.Where(targets => !new Recorder(element: 1, targets, TextWriter.Null).Play(timeline, stage))
            .Select(targets => $"{timeline.Name} against {targets}"));

        Assert.Empty(endless);
        Assert.Empty(stage.LogLines);
    }
}
