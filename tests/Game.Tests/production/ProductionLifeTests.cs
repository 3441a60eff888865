/*
 * Plays small timelines, written as iterators, through TestProductions and steps the stage by hand
 * to see when a production counts as finished and what it leaves behind. One test follows a
 * regular Exit, one runs through ways to fail, and one removes a production halfway. The iterators
 * at the end serve as the failing timelines.
 */
using System.Collections;
using System.Numerics;
using Game.Production;
using static Game.Production.ObjectListID;

namespace Tests;

/// <summary>How productions begin, end, and leave the stage.</summary>
public sealed class ProductionLifeTests : IDisposable
{
    readonly TestProductions stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void After_its_exit_only_the_step_under_way_and_what_moves_by_itself_go_on()
    {
        var log = new List<string>();
        var production = stage.Play(Timeline);

        stage.Stage.Step();
        // Taken while the timeline rests at its first yield, before it has reached Exit, so it
        // must still be false.
        var isFinishedAtOnce = production.IsFinished();
        stage.Stage.Step(20);

        Assert.Equal(["side", "main", "still here"], log);
        Assert.False(isFinishedAtOnce);
        Assert.True(production.IsFinished());
        Assert.Equal(3, stage.PositionOf(ATTACKER).X, 0.001);

        IEnumerator Timeline(ToldProduction production)
        {
            // The side routine runs up to its own first yield at once, which is why "side" is
            // logged before "main".
            production.StartSubCoroutine(Side(production));
            log.Add("main");
            yield return null;
            // Begun just before Exit and still expected to reach its end, X at 3, within the 20
            // steps.
            production.Move(ATTACKER, new Vector3(2, 0, 0), 0.2f);
            // Exit does not cut off the code after it: "still here" is logged, but neither routine
            // is resumed after its yield.
            production.Exit();
            log.Add("still here");
            yield return null;
            log.Add("too late");
        }

        IEnumerator Side(ToldProduction production)
        {
            log.Add("side");
            yield return production.WaitFrame(2);
            log.Add("too late, too");
        }
    }

    /// <summary>
    /// Each row holds a name, a timeline and an optional preparation. The "first step" row throws
    /// when the timeline is asked for, before there is an iterator, while Fail throws only when
    /// resumed after its yield.
    /// </summary>
    public static TheoryData<string, Func<ToldProduction, IEnumerator>, Action?> Failures => new()
    {
        { "preparation", _ => Nothing(), () => throw new InvalidOperationException("broken") },
        { "first step", _ => throw new InvalidOperationException("broken"), null },
        { "later step", _ => Fail(), null },
        { "later step, with something endless beside it", production => Fail(production), null },
        { "no exit", _ => Nothing(), null },
        { "no exit, with something beside it", production => Beside(production), null },
    };

    /// <summary>The battle waits for its production: whatever happens to that, it must end.</summary>
    [Theory]
    [MemberData(nameof(Failures))]
    public void A_production_that_goes_wrong_ends_all_the_same(string what, Func<ToldProduction, IEnumerator> timeline, Action? preparation)
    {
        var production = stage.Play(timeline, preparation);

        stage.Stage.Step(10);

        Assert.True(production.IsFinished(), what);
        // Single demands exactly one log line, so a failure that is reported twice, or not at all,
        // fails too.
        Assert.Contains("told", Assert.Single(stage.Stage.LogLines));
    }

    [Fact]
    public void What_it_has_moved_stands_as_before_when_it_is_removed()
    {
        // Fetched before the removal, because afterwards the manager no longer finds ATTACKER.
        var (attacker, target) = (stage.Manager.GetSceneNode(ATTACKER)!, stage.Manager.GetSceneNode(TARGET)!);
        stage.Manager.WorldData = stage.Manager.WorldData with { WorldObject = new SceneNode("World") };
        var production = stage.Do(production =>
        {
            production.CreateEmptyObject(OTHER, "group");
            production.SetParent(TARGET, OTHER);
            // TARGET hangs under the group by now, so this moves it too, and the removal has to
            // bring it back to (-1, 0, 0).
            production.Move(OTHER, new Vector3(0, 5, 0));
            production.ScaleAbs(ATTACKER, new Vector3(3));
            production.RotateAdd(ATTACKER, new Vector3(0, 0, 90), 1);
            production.SetTimeScale(0.5f);
        });
        stage.Stage.Step(5);

        stage.Manager.RemoveProduction(production);
        // Gives a rotation that outlived the removal time to show itself in the attacker's angles.
        stage.Stage.Step(60);

        Assert.Equal(new Vector3(-1, 0, 0), target.Transform.Position);
        Assert.Equal((Vector3.One, Vector3.Zero), (attacker.Transform.LocalScale, attacker.Transform.LocalAngles));
        Assert.Equal(1, BattleHelper.GetTimeRate());
        Assert.Null(stage.Manager.GetSceneNode(ATTACKER));
        Assert.Null(Live.Find("group"));
    }

    static IEnumerator Nothing()
    {
        yield break;
    }

    static IEnumerator Fail(ToldProduction? production = null)
    {
        // Repeats practically without end, so the production can't finish just by waiting for its
        // sounds.
        production?.PlaySERepeat(1, int.MaxValue, 1);
        yield return null;
        throw new InvalidOperationException("broken");
    }

    static IEnumerator Beside(ToldProduction production)
    {
        production.PlaySERepeat(1, 2, 1 / 60f);
        yield break;
    }
}
