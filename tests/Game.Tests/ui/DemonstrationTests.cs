/*
 * Loads each demonstration scene from the demo folder on top of the built resources and fails if
 * anything was logged.
 */
namespace Tests;

/// <summary>Demonstration scenes show the game's templates with samples, and must follow them.</summary>
public sealed class DemonstrationTests
{
    [Fact]
    public void Every_demonstration_scene_can_be_read()
    {
        var demo = Path.Combine(BuiltContent.Folder, "../../tests/demo");
        using var stage = new TestStage(TestStage.BuiltResources, new FolderStore(demo));
        GameLayers.Register();

        foreach (var scene in Directory.GetFiles(Path.Combine(demo, "Scenes")))
            stage.Resources.Load<SceneNode>("Scenes/" + Path.GetFileNameWithoutExtension(scene));

        // Trouble while loading can show up as log lines without an exception; they are joined
        // into the failure message.
        Assert.True(stage.LogLines.Count == 0, string.Join("\n", stage.LogLines));
    }
}
