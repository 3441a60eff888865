/*
 * These tests drive the character manager of a CharaStage through loading, eviction, unloading and
 * fallback, then read the outcome from the manager, from created sprites and from the stage's log.
 * Looks and prefab files are put in place before Load, because loading is what reads them.
 * Unloading and scene changes take effect over frames, so the tests step the stage before judging
 * what depends on them. xUnit builds a new instance per test, so each one starts with its own
 * stage and disposes of it afterwards.
 */
using System.Numerics;
using Game.Chara;
using Game.Http;
using Server;

namespace Tests;

public sealed class CharacterCacheTests : IDisposable
{
    /// <summary>
    /// The first number is the unit id used for loading and unloading; the other three, padded,
    /// form the look's name: 12, 34, 5 gives CharaSD-012-34-05.
    /// </summary>
    static readonly SetupInfo Raven = new(7, 12, 34, 5);

    readonly CharaStage game = new();

    SkelCharaInstanceManager Characters => game.Characters;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Those_unused_for_longest_make_room()
    {
        // Ids 1 to 55 go in by age. Creating a sprite of 1 and requesting 2 again makes both
        // recent, so when 56 arrives it is 3 to 7 that are gone, while 8 and 9 survive.
        game.Load([.. Enumerable.Range(1, 55).Select(id => SetupInfo.Default with { CharaId = id })]);
        CharaSprite.Create(1, null);
        Characters.LoadRequest(SetupInfo.Default with { CharaId = 2 });

        Characters.LoadRequest(SetupInfo.Default with { CharaId = 56 });

        Assert.Equal([1, 2, 8, 9], Enumerable.Range(1, 9).Where(id => Characters.GetCharaData(id, useFlg: false) != null));
    }

    [Fact]
    public void A_character_goes_with_its_last_request_or_by_force()
    {
        game.AddLook(Raven);
        // Unit 7 is requested twice, so it takes two unloads to drop it. Unit 8 shares its look,
        // which must therefore outlive unit 7.
        game.Load(Raven, Raven, Raven with { CharaId = 8 });

        Characters.Unload(7, isForceUnload: false);
        Assert.NotNull(Characters.GetCharaData(7, useFlg: false));
        Characters.Unload(7, isForceUnload: false);
        Assert.Null(Characters.GetCharaData(7, useFlg: false));
        game.Stage.Step();

        Assert.True(CharaSprite.Create(8, null).HasAnimation(Motion.Id.ATTACK_1));     // the same look, still in use
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("skeleton")]
    [InlineData("drawing")]
    public void The_default_figure_stands_in_for_a_look_that_is(string trouble)
    {
        using var server = LocalServer.Start(new ServerOptions { DataFolder = game.Stage.Device.DataFolder, ContentFolder = game.Stage.Device.DataFolder });
        ServerCompositor.Use(server.Address);
        // In the "missing" case neither branch runs and the look does not exist at all. The others
        // add it with JSON that breaks off, or with three bytes for a drawing.
        if (trouble == "skeleton")
            game.AddLook(Raven, skeleton: """{ "bones": [""");
        if (trouble == "drawing")
            game.AddLook(Raven, drawing: [1, 2, 3]);
        game.Load(Raven);

        Assert.Equal("CharaSD-6006-01-02", CharaSprite.Create(7, null).GetSkeletonAnimation().Plan!.Name);
        Assert.Single(game.Stage.LogLines, line => line.Contains("CharaSD-012-34-05"));
    }

    [Fact]
    public void Nobody_waits_for_a_unit_that_does_not_exist()
    {
        // Unknown ids must still let IsLoadEnd become true, or this loop would wait in vain. The
        // image keeps the id it was asked for.
        Characters.LoadRequest([77, -1]);
        game.Stage.StepUntil(() => Characters.IsLoadEnd);

        Assert.Equal(77, CharaImage.Create(77, null).GetCharaData().GetCharaID());
        Assert.Single(game.Stage.LogLines, line => line.Contains("unit 77"));
    }

    [Fact]
    public void Characters_go_with_their_scene_unless_they_are_kept()
    {
        game.Load(SetupInfo.Default with { CharaId = 1 });
        ChangeScene(isUnloadResource: false);
        Assert.NotNull(Characters.GetCharaData(1, useFlg: false));

        ChangeScene(isUnloadResource: true);
        Assert.Null(Characters.GetCharaData(1, useFlg: false));
    }

    [Fact]
    public void Newer_resources_name_the_skeleton_in_a_template()
    {
        game.AddLook(Raven);
        // The template bears the name for 1, 1, 1 but points at Raven's skeleton. The resource
        // version is set before loading, since it decides whether the template is followed.
        game.AddFile("SkelModel/Prefabs/CharaSD-001-01-01.xml", """<node><component type="SkelModelDataList" Skeleton="SkelModel/CharaSD-012-34-05/CharaSD-012-34-05"/></node>""");
        MemberAccount.Instance.SetResourceVersion("01.05.00");
        game.Load(new SetupInfo(1, 1, 1, 1));

        Assert.Equal("CharaSD-012-34-05", CharaSprite.Create(1, null).GetSkeletonAnimation().Plan!.Name);
    }

    [Fact]
    public void A_character_of_the_battlefield_has_its_model_in_its_place()
    {
        game.Load(SetupInfo.Default with { CharaId = 1 });
        var field = new SceneNode("field");
        field.Transform.LocalScale = new Vector3(-2, 2, 1);
        field.Transform.LocalPosition = new Vector3(3, 0, 0);

        // With the field scaled by (-2, 2, 1) and moved by 3, a point at (0, 1, 0) lands at (0 *
        // -2 + 3, 1 * 2, 0) = (3, 2, 0), where the arm is expected.
        var sprite = CharaSprite.CreateWithCharacter(1, field);

        Assert.Equal("field/character(Clone)/charClip", sprite.Node.Path);
        Assert.Equal(1, sprite.GetExt().GetSkeleton().Skin);
        Assert.Equal(new Vector3(3, 2, 0), ((SpriteModel)sprite.GetExt()).GetBone("arm")!.Position);
        Assert.Null(((SpriteModel)sprite.GetExt()).GetBone("tail"));
    }

    void ChangeScene(bool isUnloadResource)
    {
        var change = SceneLoader.Instance!.ChangeScene("Next", isUnloadResource);
        game.Stage.StepUntil(() => change.IsDone);
    }
}
