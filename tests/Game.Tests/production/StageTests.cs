/*
 * Checks what operations of a production do to nodes, materials, camera and layers. A test passes
 * its operations to the Do or Play of TestProductions, lets frames go by with stage.Stage.Step and
 * compares positions, colours or angles with numbers worked out by hand. A step is a sixtieth of a
 * second, so 30 steps are half a second at normal speed. Unless a test moves them, ATTACKER stands
 * at (1, 0, 0) and TARGET at (-1, 0, 0), and many of the expected values follow from these two
 * places.
 */
using System.Collections;
using System.Numerics;
using Game.Production;
using Game.UI;
using static Game.Production.CustomCurveSet;
using static Game.Production.ObjectListID;

namespace Tests;

/// <summary>What productions do with what stands in their places.</summary>
public sealed class StageTests : IDisposable
{
    /// <summary>
    /// Its clip Play, in the store below, lasts one second. The test on how long effects live
    /// counts on that length.
    /// </summary>
    const string Effect = """
        <node>
          <component type="ClipPlayer" Clips="Effect/3DEffect/Prefabs/E1"/>
          <node name="Body"><component type="MeshRenderer"/></node>
        </node>
        """;

    /// <summary>
    /// The background is black on purpose: a fade to white that blended from this colour would show
    /// grey on its way.
    /// </summary>
    const string Cover = """
        <node>
          <component type="Canvas"/>
          <component type="CanvasGroup"/>
          <component type="FaderCanvas" BackGround="BackGround" CanvasGroup="."/>
          <node name="BackGround"><component type="Image" Color="#000000"/></node>
        </node>
        """;

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the places or nodes
    /// of another. E2 and P2 have two renderers each, the root with a material of its own and the
    /// child with thing_BLEND, so that the test on hues can tell which of them is painted.
    /// </summary>
    readonly TestProductions stage = new(new MemoryStore()
        .Add("Effect/3DEffect/Prefabs/E1.xml", Effect)
        .Add("Effect/3DEffect/Prefabs/E1.clips", """<clips><clip name="Play" seconds="1"/></clips>""")
        .Add("Effect/3DEffect/Prefabs/E2.xml", """<node><component type="MeshRenderer" SharedMaterial="strike_BLEND"/><node><component type="MeshRenderer" SharedMaterial="thing_BLEND"/></node></node>""")
        .Add("strike_BLEND.material", "<material/>")
        .Add("Effect/Particle/Prefabs/P2.xml", """<node><component type="MeshRenderer" SharedMaterial="Own_BLEND"/><node><component type="MeshRenderer" SharedMaterial="thing_BLEND"/></node></node>""")
        .Add("Own_BLEND.material", "<material/>")
        .Add("thing_BLEND.material", "<material/>")
        .Add("Effect/Particle/Prefabs/P1.xml", "<node/>")
        .Add("Prefabs/UI/Common/FaderCanvas.xml", Cover));

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Places_beyond_the_table_keep_nothing_and_dead_things_leave_theirs_empty()
    {
        var node = new SceneNode("thing");

        // SetObject tells by its result whether the place exists. Both sides are tried, a place
        // past the table and a negative one.
        Assert.False(stage.Manager.SetObject(ITEM, node));
        Assert.False(stage.Manager.SetObject((ObjectListID)(-1), node));
        Assert.True(stage.Manager.SetObject(EFFECT, node));
        // After DestroyObject the place is vacant, and EFFECT + 1 was never filled. Move and
        // PlaySkelAnime must pass over such places without throwing.
        stage.Do(production =>
        {
            production.DestroyObject(EFFECT);
            production.Move(EFFECT, Vector3.One);
            production.PlaySkelAnime(EFFECT + 1, "attack1");
        });
        stage.Stage.Step();

        Assert.Null(stage.Manager.GetSceneNode(EFFECT));
    }

    [Fact]
    public void For_somebody_who_faces_right_all_is_mirrored_except_what_is_tied_to_others()
    {
        var (tied, effect) = (EFFECT + 1, EFFECT + 2);
        stage.Put(OTHER, Vector3.Zero);
        stage.Do(production =>
        {
            production.SetIsDirectionRight(true);
            production.MoveToPosition(ATTACKER, new Vector3(1, 2, 3));
            // Mirroring turns the offset from (1, 0, 0) to (-1, 0, 0), and seen from TARGET at x =
            // -1 that gives x = -2. The angles 30 and 10 become 360 - 30 = 330 and 360 - 10 = 350,
            // and the scale along x becomes -1.
            production.CreateEffect(EFFECT, TARGET, "E1", new Vector3(1, 0, 0), new Vector3(0, 30, 10));
            // With isParent the offset is local to OTHER and keeps its sign, hence the (1, 0, 0)
            // expected below.
            production.CreateEffect(tied, OTHER, "E1", new Vector3(1, 0, 0), isParent: true);
            // A scale of zero counts as none given: the size comes out as 1, and the particle
            // doesn't vanish.
            production.CreateParticle(effect, TARGET, "P1", new Vector3(1, 0, 0), scale: Vector3.Zero);
            // What is read and given back leads to where it was read.
            production.MoveToRelativePos(OTHER, ATTACKER, production.GetToTargetRelativePos(ATTACKER, TARGET));
        });

        Assert.Equal(new Vector3(-1, 2, 3), stage.PositionOf(ATTACKER));
        Assert.Equal(new Vector3(-2, 0, 0), stage.PositionOf(EFFECT));
        Assert.Equal((-1f, 330f, 350f), (stage.Manager.GetSceneNode(EFFECT)!.Transform.LocalScale.X, Angle(EFFECT).Y, Angle(EFFECT).Z));
        Assert.Equal(new Vector3(1, 0, 0), stage.Manager.GetSceneNode(tied)!.Transform.LocalPosition);
        Assert.Equal((new Vector3(-2, 0, 0), 1f), (stage.PositionOf(effect), Math.Abs(stage.Manager.GetSceneNode(effect)!.Transform.LocalScale.X)));
        Assert.Equal(stage.PositionOf(TARGET), stage.PositionOf(OTHER));
    }

    [Fact]
    public void A_new_way_begins_where_the_old_one_has_come_to()
    {
        // After 15 of its 30 frames this way has led from x = 1 to x = 2. The next Move takes over
        // there and adds its (0, 1, 0), so the end is (2, 1, 0). Were the old way finished as
        // well, x would be 3.
        var production = stage.Do(production => production.Move(ATTACKER, new Vector3(2, 0, 0), 0.5f));
        stage.Stage.Step(15);

        production.Move(ATTACKER, new Vector3(0, 1, 0), 0.1f);
        stage.Stage.Step(60);

        Assert.Equal(new Vector3(2, 1, 0), stage.PositionOf(ATTACKER));
    }

    [Fact]
    public void What_loses_its_place_to_another_thing_still_comes_to_its_end()
    {
        // The first node is held here because its place is about to be given away; afterwards the
        // manager can no longer find it.
        var first = stage.Put(OTHER, Vector3.Zero);
        var production = stage.Do(production => production.Move(OTHER, Vector3.UnitY, 0.1f));
        stage.Put(OTHER, Vector3.Zero);
        // This Move is for the new node in the same place. The earlier one belongs to the old node
        // and must run on, so each node arrives at its own aim. Both need 6 frames of the 10.
        production.Move(OTHER, Vector3.UnitX, 0.1f);

        stage.Stage.Step(10);

        Assert.Equal((Vector3.UnitY, Vector3.UnitX), (first.Transform.Position, stage.PositionOf(OTHER)));
    }

    [Fact]
    public void A_curve_bends_towards_its_point_and_ends_where_it_should()
    {
        stage.Do(production => production.MoveB_Sprine(ATTACKER, TARGET, new Vector3(1, 4, 0), Vector3.Zero, 0.5f));

        stage.Stage.Step(15);
        var halfWay = stage.PositionOf(ATTACKER);
        stage.Stage.Step(15);

        // The bend point lies (1, 4, 0) from TARGET, that is at (0, 4, 0). Half-way a quadratic
        // curve takes a quarter of the start, half of the bend and a quarter of the end: x = 0.25
        // + 0 - 0.25 = 0 and y = 4 / 2 = 2.
        Assert.Equal(new Vector3(0, 2, 0), Round(halfWay));
        Assert.Equal(stage.PositionOf(TARGET), stage.PositionOf(ATTACKER));
    }

    /// <summary>Its sides belong to the eye, its length to the battle.</summary>
    [Fact]
    public void A_shake_changes_sides_in_real_time_and_lasts_for_game_time()
    {
        // At speed 4 the 0.4 seconds of game time are over in 0.1 real seconds, about six frames.
        // The interval of 1/60 is real time, so the side still changes in each frame.
        BattleHelper.UseBattleSpeed(4);
        var heights = new List<float>();
        stage.Do(production => production.ObjectShake(ATTACKER, new Vector3(0, 1, 0), 0.4f, 1 / 60f, NO_CURVE));
        // The new speed counts from the next frame on.
        for (var i = 0; i < 8; i++)
        {
            stage.Stage.Step();
            heights.Add(stage.PositionOf(ATTACKER).Y);
        }

        // Five shaken frames, then rest at the height where it began. If the length were real time
        // too, the shaking would fill all eight frames.
        Assert.Equal([-1, 1, -1, 1, -1, 0, 0, 0], heights);
    }

    [Fact]
    public void Nothing_shakes_while_the_game_is_paused()
    {
        stage.Do(production =>
        {
            production.ObjectShake(ATTACKER, new Vector3(0, 1, 0), 1, 1 / 60f);
            production.ObjectMoveShake(TARGET, new Vector3(0, 1, 0), 1);
        });
        stage.Stage.Step(10);
        // The two frames that follow let the pause take hold before places are gathered.
        Live.Clock.Scale = 0;
        stage.Stage.Step(2);

        var places = new HashSet<(Vector3, Vector3)>();
        for (var i = 0; i < 10; i++)
        {
            stage.Stage.Step();
            places.Add((stage.PositionOf(ATTACKER), stage.PositionOf(TARGET)));
        }

        // A set keeps equal pairs once, so ten frames without any movement leave a single entry.
        Assert.Single(places);
    }

    [Theory]
    [InlineData(-2, 0, 0, 0)]
    [InlineData(4, 0, 0, 180)]
    [InlineData(1, 3, 0, -90)]      // straight above
    public void Somebody_who_looks_to_the_left_can_turn_to_any_point(float x, float y, float z, float turn)
    {
        // Put replaces the TARGET of the fixture. ATTACKER stays at (1, 0, 0), so x = -2 lies
        // straight to its left, x = 4 to its right and (1, 3, 0) above it.
        stage.Put(TARGET, new Vector3(x, y, z));
        var angles = Vector3.Zero;
        stage.Do(production => angles = production.GetRotateToPosition(ATTACKER, TARGET, Vector3.Zero));

        // A figure looks along -X when it isn't turned. Turning that direction by the angles must
        // give the direction to the target, whichever angles were chosen for it.
        var way = Vector3.Transform(-Vector3.UnitX, Angles.ToRotation(angles));

        Assert.Equal(Round(Vector3.Normalize(stage.PositionOf(TARGET) - stage.PositionOf(ATTACKER))), Round(way));
        // The turn is about Y for a point on the ground and about Z for one above. Signs are
        // dropped because 180 and -180 are the same turn; a turn to the wrong side already fails
        // in the check before.
        Assert.Equal(Math.Abs(turn), Math.Abs(Angles.Difference(0, y == 0 ? angles.Y : angles.Z)), 1);
    }

    [Fact]
    public void An_effect_lives_as_long_as_its_animation_or_as_it_is_told()
    {
        stage.Do(production =>
        {
            // The clip of one second at speed 2 lasts 30 frames: still there after 20, gone after
            // 120. The duration of 0.2 seconds below is 12 frames and gone by the first look, and
            // the loop outlasts both.
            production.CreateEffect(EFFECT, TARGET, "E1", speed: 2);
            production.CreateEffect(EFFECT + 1, TARGET, "E1", loop: true);
            production.CreateEffect(EFFECT + 2, TARGET, "E1", duration: 0.2f);
            production.CreateEffect(EFFECT + 3, TARGET, "missing");
        });
        bool[] Present() => [.. Enumerable.Range(0, 4).Select(i => stage.Manager.GetSceneNode(EFFECT + i) is not null)];

        // Read before any step, so the effects must exist as soon as Do returns. The missing one
        // leaves its place empty and one line in the log.
        var atOnce = Present();
        stage.Stage.Step(20);
        var later = Present();
        stage.Stage.Step(100);

        Assert.Equal([true, true, true, false], atOnce);
        Assert.Equal([true, true, false, false], later);
        Assert.Equal([false, true, false, false], Present());
        Assert.Single(stage.Stage.LogLines, line => line.Contains("missing"));
    }

    [Fact]
    public void Strokes_and_lights_have_the_hue_of_who_strikes_until_the_timeline_gives_them_another()
    {
        stage.Do(production =>
        {
            production.Hue = 0.3f;
            for (var i = 0; i < 3; i++)
                production.CreateEffect(EFFECT + i, TARGET, "E2");
            // SetEffectHue replaces the hue: SET_HUE stays 1 and _Hue becomes 0.6.
            // SetEffectHueOffset shifts instead: SET_HUE goes to 0 and _Hue holds the offset of
            // 0.1.
            production.SetEffectHue(EFFECT + 1, 0.6f);
            production.SetEffectHueOffset(EFFECT + 2, 0.1f);
            production.CreateParticle(PARTICLE, TARGET, "P2");
        });
        // The root comes first in the tree, so index 0 is the material that takes the hue and
        // index 1 is thing_BLEND, which must keep 0 and 0.
        Material[] MaterialsOf(ObjectListID id) => [.. stage.Manager.GetSceneNode(id)!.GetAllInTree<MeshRenderer>().Select(renderer => renderer.Material!)];

        foreach (var painted in new[] { EFFECT, PARTICLE })
            Assert.Equal([(1, 0.3f), (0, 0)], MaterialsOf(painted).Select(material => (material.GetFloat("SET_HUE"), material.GetFloat("_Hue"))));
        Assert.Equal((1, 0.6f), (MaterialsOf(EFFECT + 1)[0].GetFloat("SET_HUE"), MaterialsOf(EFFECT + 1)[0].GetFloat("_Hue")));
        Assert.Equal((0, 0.1f), (MaterialsOf(EFFECT + 2)[0].GetFloat("SET_HUE"), MaterialsOf(EFFECT + 2)[0].GetFloat("_Hue")));
    }

    [Fact]
    public void Who_leads_the_eye_on_need_not_wait_for_it()
    {
        var eye = MakeEye();
        stage.Do(production => production.CameraSetOut(new Vector3(2, 0, 0), 1, LINEAR));

        // Half of the way of 2 in one second, so x is about 1 when the second production begins to
        // lead the eye too.
        stage.Stage.Step(30);
        var halfway = eye.Transform.Position.X;
        stage.Do(production =>
        {
            production.CameraRotatePivot(new Vector3(0, 90, 0));
            production.CameraMovePivotAndCamera(new Vector3(1, 0, 0), 1);
        });
        // Long enough for both: the first way has 30 frames left and the second needs 60. They add
        // up to 2 + 1 = 3, so neither may cancel the other.
        stage.Stage.Step(70);

        Assert.Equal(1, halfway, 0.1f);
        Assert.Equal(3, eye.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void Whoever_has_seen_enough_on_the_way_there_has_the_eye_back_at_once()
    {
        var eye = MakeEye();
        stage.Do(production => production.CameraSetOut(new Vector3(2, 0, 0), 1, LINEAR));

        stage.Stage.Step(10);
        // After 10 of 60 frames the eye is about a third of a unit on its way. Removing the
        // productions must bring it back to 0 within one frame, without finishing the way.
        stage.Manager.RemoveProductionAll();
        stage.Stage.Step();

        Assert.Equal(0, eye.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void A_light_that_is_made_unseen_comes_up_out_of_nothing()
    {
        stage.Do(production =>
        {
            production.CreateEffect(EFFECT, TARGET, "E1", startColor: Color.White.WithAlpha(0), loop: true);
            // The fade starts from the alpha of 0 given at creation, so half-way through its
            // second the alpha is 0.5. Starting from a visible light it would be higher.
            production.SetEffectColorA(EFFECT, 1, 1);
        });
        var light = stage.Manager.GetSceneNode(EFFECT)!.GetInTree<MeshRenderer>()!.Material!;

        stage.Stage.Step(30);

        Assert.Equal(0.5f, light.GetVector("_SecondaryColor").W, 0.05f);
    }

    [Fact]
    public void A_light_that_swells_over_the_scene_is_never_dark()
    {
        stage.Do(production => production.FadeStartFromCurrent(Color.White, 1));

        stage.Stage.Step(30);

        var cover = Live.Find("backfaderCanvas")!.GetComponent<FaderCanvas>()!.BackGround.Color;
        // The white is there in full from the start and just its alpha grows. Had the colour been
        // blended from the black of the cover, red would be about 0.5 here.
        Assert.Equal((1, 0.5f), (cover.R, MathF.Round(cover.A, 1)));
    }

    [Fact]
    public void The_empty_world_takes_along_only_those_who_are_named()
    {
        var layers = new[] { ATTACKER, TARGET }.ToDictionary(id => id, id => stage.Manager.GetSceneNode(id)!.AddComponent<MeshRenderer>().Node);
        foreach (var node in layers.Values)
            node.Layer = Layers.Number("CharaLayer");
        var production = stage.Do(production => production.ToDifferentDimension(ATTACKER));

        // The operation is given ATTACKER alone, so TARGET has to stay on its layer.
        Assert.Equal(("CharaDifferentDimension", "CharaLayer"), (NameOf(layers[ATTACKER]), NameOf(layers[TARGET])));
        production.ToOriginalWorld(ATTACKER);
        Assert.Equal("CharaLayer", NameOf(layers[ATTACKER]));

        // Single throws if the node is on neither of the two layers, so a wrong layer can't pass
        // unnoticed.
        static string NameOf(SceneNode node) => new[] { "CharaLayer", "CharaDifferentDimension" }.Single(name => Layers.Number(name) == node.Layer);
    }

    /// <summary>The aim lies nearer to the player, in the same column: the field turns until it lies before who acts.</summary>
    [Fact]
    public void The_field_grows_and_turns_towards_the_aim_and_finds_back()
    {
        stage.Manager.WorldData = new WorldData(new SceneNode("World"), new Location(new Point(3, 2), false), new Location(new Point(3, 4), true), TurnsField: true);
        // Half size makes the growth visible: the field must grow by a factor of 2 to bring who
        // acts to size 1.
        stage.Manager.GetSceneNode(ATTACKER)!.Transform.LocalScale = new Vector3(0.5f);
        stage.Put(TARGET, new Vector3(1, 0, -2));
        stage.Manager.Ground = new SceneNode("Ground");
        // The timeline must still be playing when the world is set up, reset and finally left, so
        // it waits without end.
        var production = stage.Play(Wait, isScale: true);

        production.SetupWorldScale(0.1f);
        stage.Stage.Step(10);
        var (turned, size) = (Round(stage.PositionOf(TARGET)), stage.Manager.GetSceneNode(ATTACKER)!.Transform.LocalScale.Y);
        production.ResetWorldScale(0.1f);
        stage.Stage.Step(10);

        // The aim was 2 away along z. Grown by 2 that is 4, and turned it lies along -X of who
        // acts, who is at x = 1: 1 - 4 = -3.
        Assert.Equal((new Vector3(-3, 0, 0), 1f), (turned, size));
        Assert.Equal(new Vector3(1, 0, -2), Round(stage.PositionOf(TARGET)));

        production.SetupWorldScale(1);
        stage.Stage.Step(5);
        // Removed after 5 of 60 frames, in the middle of the growth. The ground must be back at
        // its place and size even though nobody called ResetWorldScale.
        stage.Manager.RemoveProduction(production);

        Assert.Equal((Vector3.Zero, Vector3.One), (stage.Manager.Ground.Transform.Position, stage.Manager.Ground.Transform.WorldScale));

        static IEnumerator Wait(ToldProduction production)
        {
            while (true)
                yield return null;
        }
    }

    // Who acts stands on (3, 2).
    [Theory]
    [InlineData(false, 1, 2, Location.OnFront, false, false)]
    [InlineData(true, 1, 2, Location.OnBack, true, false)]
    [InlineData(false, 3, 4, Location.OnLeft, false, false)]
    [InlineData(false, 5, 0, Location.OnBack, true, true)]
    [InlineData(true, 3, 2, Location.OnSame, false, true)]
    public void The_field_tells_where_the_aim_lies(bool facesRight, int x, int y, int side, bool turnsAbout, bool isMirrored)
    {
        var world = new WorldData(null, new Location(new Point(3, 2), facesRight), new Location(new Point(x, y), true));

        // In these rows isMirrored is true exactly where facesRight and turnsAbout differ, that
        // is, where the figure faces right after it may have turned. Somebody on (3, 2) who faces
        // left and aims at (5, 0) turns about and ends up facing right, so both are true. That aim
        // is also in another row, yet it counts as behind and not as beside.
        Assert.Equal((side, turnsAbout, isMirrored), (world.DirectionToSelection(), world.ShouldReverseCharacterDirection(), world.ShouldReverseProductionDirection()));
    }

    /// <summary>The camera of a battle, at its pivot.</summary>
    static SceneNode MakeEye()
    {
        // The eye hangs under Shaker and that under CameraPivot, so its Transform.Position also
        // shows what moves the pivot. Tests make it before they ask for a camera operation.
        var eye = new SceneNode(nameof(MainCamera));
        var shaker = new SceneNode("Shaker");
        shaker.SetParent(new SceneNode("CameraPivot"));
        eye.SetParent(shaker);
        eye.AddComponent<Camera>();
        eye.AddComponent<ProductionCamera>();
        return eye;
    }

    Vector3 Angle(ObjectListID id) => Round(stage.Manager.GetSceneNode(id)!.Transform.LocalAngles);

    /// <summary>
    /// Two decimals take away the small errors that turning and stepping leave, so that vectors can
    /// be compared exactly.
    /// </summary>
    static Vector3 Round(Vector3 v) => new(MathF.Round(v.X, 2), MathF.Round(v.Y, 2), MathF.Round(v.Z, 2));
}
