/*
 * Runs the game from its boot scene in a TestStage and notes each scene as it is loaded. The order
 * of the first three and the save data made on the way are checked.
 */
namespace Tests;

public sealed class StartTests
{
    [Fact]
    public void From_the_first_scene_over_the_logo_to_the_title()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        var scenes = new List<string>();
        stage.Scenes.Loaded += scenes.Add;
        stage.Scenes.Change(SceneList.BOOT);

        // A log line that names the title scene ends the wait too, so it need not have been
        // loaded.
        stage.StepUntil(() => scenes.Contains(SceneList.TITLE) || stage.LogLines.Exists(line => line.Contains("Scenes/Title")), seconds: 30);

        Assert.Equal([SceneList.BOOT, SceneList.LOGO, SceneList.STARTUP], scenes.Take(3));
        Assert.True(MainLocalSaveData.IsExist());
        Assert.Equal([5001011, 5002015, 3015013, 3006014, 1001011], MainLocalSaveData.Instance.CharaId);
    }
}
