using System.Numerics;
using Game.Production;
using Game.UI;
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

        var endless = Timelines.SelectMany(timeline => new[] { 0, 10 }.Where(targets => !Ends(timeline, targets, stage)).Select(targets => $"{timeline.Name} against {targets}"));

        Assert.Empty(endless);
        // What has no picture yet, or comes only with a battle, is passed over.
        Assert.DoesNotContain(stage.LogLines, line => !line.StartsWith("warning: Resource") && !line.Contains("The drawing of"));
    }

    /// <summary>Whoever stands alone takes all blows of a row, and the last has the last number.</summary>
    [Fact]
    public void Every_blow_has_its_part_of_the_damage()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        GameLayers.Register();

        Assert.DoesNotContain(Timelines, StrikesForNothing);

        bool StrikesForNothing(Type timeline)
        {
            var production = Play(timeline, targets: 1);
            var shares = new List<int>();
            production.Manager.Struck += (_, index, percent) =>
            {
                if (index == 0)
                    shares.Add(percent);
            };
            for (var i = 0; i < MostFrames && !production.IsFinished(); i++)
                stage.Step(1.0 / stage.Clock.TargetRate);
            production.Manager.Node.DestroyNow();
            return shares is [< 100, ..] && shares.SkipLast(1).Sum() >= 100;
        }
    }

    /// <summary>Some players can't bear flickering light. What is white for a moment is so for longest at speed 1; flashes come fastest at speed 4.</summary>
    [Fact]
    public void Light_that_fills_the_picture_neither_flickers_nor_stays()
    {
        const int mostFlashes = 3, second = 4 * 60, mostWhite = 6;
        using var stage = new TestStage(TestStage.BuiltResources);
        GameLayers.Register();
        Live.Instantiate(Live.Resources.Load<SceneNode>("UI/Battle/Prefabs/BattleMapBGCanvas")!)!.Name = "BattleMapBGCanvas";

        foreach (var timeline in Timelines)
        {
            var production = Play(timeline, targets: 1);
            var (white, flashes, wasLight) = (0, new List<int>(), false);
            for (var i = 0; i < MostFrames && !production.IsFinished(); i++)
            {
                stage.Step();
                var light = LightOverPicture();
                white = light > 0.9f ? white + 1 : 0;
                if (light > 0.5f && !wasLight)
                    flashes.Add(i);
                wasLight = light > 0.5f;
                Assert.True(white <= mostWhite, $"{timeline.Name} is white for too long in frame {i}");
                Assert.True(flashes.Count(flash => flash > i - second) <= mostFlashes, $"{timeline.Name} flickers in frame {i}");
            }
            production.Manager.Node.DestroyNow();
        }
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

    /// <summary>Otherwise one's lights would hang over the target, and the other's sink into the ground.</summary>
    [Fact]
    public void Two_who_cast_in_one_chain_each_lead_their_own_lights()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        GameLayers.Register();
        var manager = Play(typeof(commonMagic1), targets: 1).Manager;
        manager.SetObject(HELPER, manager.CreateEmptyObject("partner"));
        manager.PlayProduction(manager.Create(typeof(commonMagic1), "partner's"), HELPER, 1, isMain: false);

        for (var i = 0; i < 66; i++)
            stage.Step(1.0 / stage.Clock.TargetRate);

        var lights = manager.Occupied(EFFECT, ObjectListIDBankMax.EFFECT).Select(id => manager.GetSceneNode(id)!).Where(effect => effect.Name.StartsWith("E021_0008")).ToList();
        Assert.Equal(6, lights.Count);
        Assert.All(lights, light => Assert.Equal(0.7f, light.Transform.Position.Y, 0.05f));
    }

    static IEnumerable<Type> Timelines => typeof(CommandProduction).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(SkillProductionBase)) && !type.IsAbstract)
        // A draw of the lottery shows a player's units; there is no player here.
        .Except([typeof(GachaProduction)]);

    /// <summary>How light it is where a colour covers the field, or nothing but a colour is behind the figures.</summary>
    static float LightOverPicture()
    {
        var cover = Live.Find("backfaderCanvas")?.GetComponent<FaderCanvas>()!.BackGround;
        var sky = Live.Find("BattleMapBGCanvas")!.Find("ProductionBG", includeInactive: true)!;
        return Math.Max(
            cover is { Enabled: true } ? LightOf(cover.Color) : 0,
            sky.Active ? sky.GetComponent<RectGradientColor>()!.GetColors().Min(LightOf) : 0);

        static float LightOf(Color color) => color.A * Vector4.Dot(color, new Vector4(0.21f, 0.72f, 0.07f, 0));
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
        manager.GetSceneNode(ATTACKER)!.AddComponent<Hero>();
        var production = manager.Create(timeline, timeline.Name);
        manager.PlayProduction(production);
        return production;
    }

    /// <summary>Of the element that shines brightest.</summary>
    sealed class Hero : Component, IStageFigure
    {
        public Character_status Status { get; } = new() { attribute = ElementAttribute.Create(ElementAttribute.Type.Light) };

        public bool FacesRight => false;

        public bool IsShowDisabled { get; set; }

        public void SetShadowVisible(bool visible) { }
    }
}
