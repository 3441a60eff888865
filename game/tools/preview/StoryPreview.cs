using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>Plays any story by its number.</summary>
public sealed class StoryPreview : BaseBehaviour
{
    public InputField Number = null!;
    public Button PlayButton = null!;

    protected override void Start() => PlayButton.SetButtonOnClick(() => StartRoutine(DemoScriptPlayer.Show(Number.Value)));
}
