/*
 * An IllustrationSlot is asked to show two units in a row, and the test checks that the second one
 * wins, survives a change of position type and swaps its face. The image arrives over frames, so
 * the stage is stepped until the slot has one.
 */
using Game.Chara;
using Game.UI.Screens.Units;

namespace Tests;

public sealed class IllustrationTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void The_latest_unit_stands_where_the_screen_wants_it_and_changes_its_face()
    {
        var slot = guild.Screen.AddComponent<IllustrationSlot>();
        slot.Show(guild.Units[0], CharaIllustController.PositionType.Demo, isBassImage: false);
        // The second request comes before the first has had a frame to load; a single child on the
        // screen proves that the first leaves no figure behind.
        slot.Show(guild.Units[1], CharaIllustController.PositionType.Detail, isBassImage: false);
        guild.Stage.StepUntil(() => slot.IllustImage != null);
        var figure = slot.IllustImage!;

        Assert.Single(guild.Screen.Children);
        Assert.EndsWith(guild.Units[1].IllustPrefabPath, "Chara/Prefab/" + figure.IllustImage.Sprite!.Texture.Name);

        // From one screen to another and back.
        figure.SetIllustByType(CharaIllustController.PositionType.Strongly, isBassImage: false);
        figure.SetIllustByType(CharaIllustController.PositionType.Detail, isBassImage: false);
        Assert.True(figure.CharacterObj.ActiveInHierarchy);

        figure.SetFace(2);
        Assert.Equal((true, "face2"), (figure.FaceImage.Enabled, figure.FaceImage.Sprite!.Name));
        // A face number without a sprite switches the face image off instead of keeping face2.
        figure.SetFace(99);
        Assert.False(figure.FaceImage.Enabled);
    }
}
