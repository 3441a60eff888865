using Game.DemoScript;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>Plays any story by its number.</summary>
public sealed class StoryPreview : BaseBehaviour
{
    public InputField Number = null!;
    public Button PlayButton = null!;

    protected override void Start() => PlayButton.SetButtonOnClick(() =>
    {
        // Those of the first day came with the game; the server doesn't know them.
        if ($"TextData/Tutorial/story_no_{Number.Value}" is var file && Live.Resources.Exists(file))
            DemoExecutor.LoadScenarioFileToDB(file, DatabaseUser.CreateAsMyAccount());
        StartRoutine(DemoScriptPlayer.Show(Number.Value));
    });
}
