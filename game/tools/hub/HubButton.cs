using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>Opens the developers' hub over any scene but its own.</summary>
public sealed class HubButton : SingletonBehaviour<HubButton>
{
    const string TemplatePath = "Tools/HubButton";

    public Button OpenButton = null!;

    DebugController? hub;

    public static void Create() => Live.Scenes.Keep(Template.Create<HubButton>(TemplatePath).Node);

    /// <summary>Keeps what the game shows, without hub and button, for whoever is to see it.</summary>
    public void SavePicture() => StartRoutine(Capture());

    protected override void Start() => OpenButton.SetButtonOnClick(() => hub = DebugController.Open());

    protected override void FrameStep()
    {
        OpenButton.Node.Active = hub == null && Live.Scenes.ActiveName != SceneList.DEBUG;
        // Whoever opens the hub in the middle of a battle asks what has been.
        BattleScene.Instance?.Battle?.Passives.NoteVerdicts();
    }

    IEnumerator Capture()
    {
        var canvas = Node.GetComponent<Canvas>()!;
        canvas.Enabled = false;
        yield return null;
        ScreenCapture.Run(this, picture =>
        {
            canvas.Enabled = true;
            var path = Path.Combine(Live.Device.DataFolder, $"Screenshot_{DateTime.Now:yyyy-MM-dd-HHmmss}.png");
            PngWriter.Save(picture, path);
            MessageDialogCanvas.Tell($"畫面存在：\n{path}");
        });
    }
}
