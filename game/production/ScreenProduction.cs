using Game.Common;
using Game.UI;
using Korvid;

namespace Game.Production;

/// <summary>
/// Plays a production over a page. Until its end nothing else can be done, the music steps back, and what would be in the
/// way is hidden; then all is as before, however it ended. A routine can wait for it.
/// </summary>
public sealed class ScreenProduction : BaseBehaviour, IPending
{
    const float MusicMeanwhile = 0.5f;

    readonly List<NodeHome> lifted = [];
    readonly List<SceneNode> hidden = [];
    ProductionObjectManager manager = null!;
    SkillProductionBase? production;
    ClearMode? clearMode;
    bool hasEnded;

    bool IPending.IsDone => hasEnded;

    /// <param name="name">A production's class or, with a slash in it, its script.</param>
    /// <param name="prepare">Puts what the production needs on the stage.</param>
    public static ScreenProduction Play(SceneNode? parent, string name, Action<ProductionObjectManager>? prepare = null)
    {
        var node = new SceneNode(nameof(ScreenProduction));
        node.SetParent(parent, keepWorld: false);
        var screen = node.AddComponent<ScreenProduction>();
        screen.StartRoutine(screen.Steps(name, prepare));
        return screen;
    }

    /// <summary>Hides something that is seen until the end.</summary>
    public void Hide(SceneNode node)
    {
        if (hasEnded || !node.Active)
            return;
        hidden.Add(node);
        node.Active = false;
    }

    /// <summary>Takes something of the page into another layer until the end.</summary>
    public void Lift(SceneNode node, SceneNode layer)
    {
        if (hasEnded)
            return;
        lifted.Add(new NodeHome(node));
        node.SetParent(layer);
    }

    protected override void OnCreated()
    {
        manager = ProductionObjectManager.getManager() ?? ProductionObjectManager.Create(Node);
        // Productions change how the interface is drawn over them.
        clearMode = UICamera.Instance?.getCamera.Clear;
        ChangeScenePrefabController.Instance?.DisableSceneControl();
        SoundPlayer.SetVolumeBGM(MusicMeanwhile);
    }

    /// <summary>Also when the page goes in the middle of it.</summary>
    protected override void OnDestroyed() => Restore();

    IEnumerator Steps(string name, Action<ProductionObjectManager>? prepare)
    {
        yield return StartRoutine(Show(name, prepare));
        Restore();
        Node.Destroy();
    }

    IEnumerator Show(string name, Action<ProductionObjectManager>? prepare)
    {
        prepare?.Invoke(manager);
        production = name.Contains('/') ? manager.CreateScripted(name, name) : manager.Create(name, name);
        manager.PlayProduction(production);
        yield return Delay.Until(() => manager.IsProductionFinished(production));
    }

    void Restore()
    {
        if (hasEnded)
            return;
        hasEnded = true;
        manager.RemoveProduction(production);
        if (UICamera.Instance is { } eye && clearMode is { } mode)
            eye.getCamera.Clear = mode;
        foreach (var home in lifted)
            home.TakeBack();
        foreach (var node in hidden)
            if (node != null)
                node.Active = true;
        SoundPlayer.SetVolumeBGM();
        ChangeScenePrefabController.Instance?.EnableSceneControl();
    }
}
