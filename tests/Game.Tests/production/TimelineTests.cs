using Game.Production;
using Productions;
using static Game.Production.ObjectListID;

namespace Tests;

/// <summary>The timelines of all characters.</summary>
public sealed class TimelineTests
{
    const int MostFrames = 5000;

    /// <summary>A battle waits for each of them, be there nobody left to hit or a crowd.</summary>
    [Fact]
    public void Every_timeline_comes_to_its_end()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        GameLayers.Register();
        var timelines = typeof(CommandProduction).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(SkillProductionBase)) && !type.IsAbstract)
            // A draw of the lottery shows a player's units; there is no player here.
            .Except([typeof(GachaProduction)]);

        var endless = timelines.SelectMany(timeline => new[] { 0, 10 }.Where(targets => !Ends(timeline, targets, stage)).Select(targets => $"{timeline.Name} against {targets}"));

        Assert.Empty(endless);
        // What has no picture yet, or comes only with a battle, is passed over.
        Assert.DoesNotContain(stage.LogLines, line => !line.StartsWith("warning: Resource") && !line.Contains("The drawing of"));
    }

    /// <summary>Whoever taps it away before that sees it afterwards.</summary>
    [Fact]
    public void A_push_has_been_seen_once_it_has_begun()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        GameLayers.Register();
        var push = Play(typeof(ch6013_command3), targets: 1);

        stage.Step(0.2);
        var isSeenBefore = push.MovesTargets;
        for (var i = 0; i < MostFrames && !push.IsFinished(); i++)
            stage.Step(1.0 / stage.Clock.TargetRate);

        Assert.False(isSeenBefore);
        Assert.True(push.MovesTargets);
    }

    static bool Ends(Type timeline, int targets, TestStage stage)
    {
        var production = Play(timeline, targets);
        for (var i = 0; i < MostFrames && !production.IsFinished(); i++)
            stage.Step(1.0 / stage.Clock.TargetRate);
        production.Manager.Node.DestroyNow();
        return production.IsFinished();
    }

    static SkillProductionBase Play(Type timeline, int targets)
    {
        var manager = ProductionObjectManager.Create(null);
        manager.TargetCountFromSource = targets;
        foreach (var id in Enumerable.Range(0, targets).Select(i => TARGET + i).Append(ATTACKER).Append(BASEPOINT))
            manager.SetObject(id, manager.CreateEmptyObject(id.ToString()));
        var production = manager.Create(timeline, timeline.Name);
        manager.PlayProduction(production);
        return production;
    }
}
