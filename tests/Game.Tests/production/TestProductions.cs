/*
 * Sets up a stage with a ProductionObjectManager and two figures, and plays timelines that a test
 * writes as delegates. Play hands the delegates to a ToldProduction, which passes them on when its
 * base class asks for preparation or action; Do wraps plain operations in a timeline that doesn't
 * end. The tests step Stage themselves.
 */
using System.Collections;
using System.Numerics;
using Game.Production;

namespace Tests;

/// <summary>A stage for productions with two who stand opposite each other, two squares apart.</summary>
sealed class TestProductions : IDisposable
{
    public TestProductions(params IResourceStore[] stores)
    {
        Stage = new TestStage(stores);
        GameLayers.Register();
        Manager = ProductionObjectManager.Create(null);
        Put(ObjectListID.ATTACKER, new Vector3(1, 0, 0));
        Put(ObjectListID.TARGET, new Vector3(-1, 0, 0));
    }

    public TestStage Stage { get; }

    public ProductionObjectManager Manager { get; }

    public SceneNode Put(ObjectListID id, Vector3 at)
    {
        var node = new SceneNode(id.ToString());
        node.Transform.LocalPosition = at;
        // Whatever stood in the place loses it but isn't destroyed here, so a test can go on
        // watching the old node.
        Manager.SetObject(id, node);
        return node;
    }

    /// <summary>Plays a timeline that the test tells.</summary>
    public ToldProduction Play(Func<ToldProduction, IEnumerator> timeline, Action? preparation = null, bool isScale = false)
    {
        var production = (ToldProduction)Manager.Create(typeof(ToldProduction), "told");
        (production.Timeline, production.Preparing) = (timeline, preparation);
        Manager.PlayProduction(production, isScale: isScale);
        return production;
    }

    /// <summary>Asks for some operations and lets the first of their frames pass.</summary>
    public ToldProduction Do(Action<ToldProduction> operations) => Play(production =>
    {
        // This lambda is no iterator, so the operations run as soon as the timeline is asked for
        // and not at its first MoveNext.
        operations(production);
        return Wait();
    });

    public Vector3 PositionOf(ObjectListID id) => Manager.GetSceneNode(id)!.Transform.Position;

    public void Dispose()
    {
        // A test may have changed the battle speed; the reset keeps it from the next one.
        BattleHelper.ResetTimeScale();
        Stage.Dispose();
    }

    static IEnumerator Wait()
    {
        while (true)
            yield return null;
    }
}

public sealed class ToldProduction : SkillProductionBase
{
    public Func<ToldProduction, IEnumerator> Timeline = null!;
    public Action? Preparing;
    public float? Hue;

    protected override float? OwnHue => Hue;

    protected override void Preparation_Other() => Preparing?.Invoke();

    protected override IEnumerator Action() => Timeline(this);
}
