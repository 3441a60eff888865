using Game.UI.Extensions;
using Korvid;

namespace Game.Tools;

/// <summary>Opens the developers' hub over any scene but its own.</summary>
public sealed class HubButton : SingletonBehaviour<HubButton>
{
    const string TemplatePath = "Tools/HubButton";

    public Button OpenButton = null!;

    DebugController? hub;

    public static void Create() => Live.Scenes.Keep(Template.Create<HubButton>(TemplatePath).Node);

    protected override void Start() => OpenButton.SetButtonOnClick(() => hub = DebugController.Open());

    protected override void FrameStep() => OpenButton.Node.Active = hub == null && Live.Scenes.ActiveName != SceneList.DEBUG;
}
