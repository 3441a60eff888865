namespace Game.Production;

/// <summary>
/// Plays a production over a page. Until its end nothing else can be done, the music steps back, and what would be in the
/// way is hidden; then all is as before, however it ended. The back key taps the button that the production shows to go on,
/// if there is one. A routine can wait for it.
/// </summary>
public sealed class ScreenProduction : BaseBehaviour, IPending
{
    const float MusicMeanwhile = 0.5f;
    const string CanvasPath = "UI/Common/Prefabs/ProductionUI";
    static readonly string[] Ways = ["SkipButton(Clone)", "CloseButton(Clone)"];

    readonly List<NodeHome> homes = [];
    readonly List<ObjectListID> lent = [];
    readonly List<SceneNode> hidden = [];
    SkillProductionBase? production;
    ClearMode? clearMode;
    bool hasEnded;

    bool IPending.IsDone => hasEnded;

    /// <summary>Told in the very step in which all is as before.</summary>
    public Action? Ended { get; set; }

    /// <summary>What the back key does, if it isn't to tap the button that leads on.</summary>
    public Action? Back { get; set; }

    /// <summary>Takes what else the production needs to know.</summary>
    public ProductionObjectManager Stage { get; private set; } = null!;

    /// <param name="name">A production's class or, with a slash in it, its script; the class of that name plays where the script is missing.</param>
    /// <param name="prepare">Says who takes part, and what is in the way.</param>
    public static ScreenProduction Play(SceneNode? parent, string name, Action<ScreenProduction>? prepare = null)
    {
        var node = new SceneNode(nameof(ScreenProduction));
        node.SetParent(parent, keepWorld: false);
        var screen = node.AddComponent<ScreenProduction>();
        screen.StartRoutine(screen.Steps(name, prepare));
        return screen;
    }

    /// <summary>Lets something take part, in a place of the production's.</summary>
    public void Put(ObjectListID place, SceneNode node)
    {
        homes.Add(new NodeHome(node));
        Stage.SetObject(place, node);
        // Whatever else stands there at the end is cleared away.
        if (place >= ObjectListID.OTHER)
            lent.Add(place);
    }

    /// <summary>Gives the production a canvas before everything else, for what it lays there.</summary>
    public void AddCanvas() => Live.Instantiate(Live.Resources.Load<SceneNode>(CanvasPath), Node);

    /// <summary>Takes something of the page into another layer.</summary>
    public void Lift(SceneNode node, SceneNode layer)
    {
        homes.Add(new NodeHome(node));
        node.SetParent(layer);
    }

    public void Hide(SceneNode node)
    {
        if (!node.Active)
            return;
        hidden.Add(node);
        node.Active = false;
    }

    /// <summary>Ends it, wherever it is.</summary>
    public void End()
    {
        Restore();
        Node.Destroy();
    }

    protected override void OnCreated()
    {
        Stage = ProductionObjectManager.getManager() ?? ProductionObjectManager.Create(Node);
        // Productions change how the interface is drawn over them.
        clearMode = UICamera.Instance?.getCamera.Clear;
        ChangeScenePrefabController.Instance?.DisableSceneControl();
        BackButtonControllerUtility.AddAction(GoOn);
        BackButtonControllerUtility.Enable();
        SoundPlayer.SetVolumeBGM(MusicMeanwhile);
    }

    /// <summary>Also when the page goes in the middle of it.</summary>
    protected override void OnDestroyed() => Restore();

    IEnumerator Steps(string name, Action<ScreenProduction>? prepare)
    {
        yield return StartRoutine(Show(name, prepare));
        End();
    }

    IEnumerator Show(string name, Action<ScreenProduction>? prepare)
    {
        prepare?.Invoke(this);
        production = Stage.CreateToldOrWritten(name);
        Stage.PlayProduction(production);
        yield return Delay.Until(() => Stage.IsProductionFinished(production));
    }

    void GoOn()
    {
        if (Back != null)
            Back();
        else
            Tap();
    }

    static void Tap() => Ways.Select(name => Live.Find(name)?.GetComponent<Button>()).FirstOrDefault(button => button != null)?.Clicked.Invoke();

    void Restore()
    {
        if (hasEnded)
            return;
        hasEnded = true;
        BackButtonControllerUtility.RemoveAction(GoOn);
        foreach (var place in lent)
            Stage.RemoveObject(place);
        Stage.RemoveProduction(production);
        if (UICamera.Instance is { } eye && clearMode is { } mode)
            eye.getCamera.Clear = mode;
        foreach (var home in homes)
            home.TakeBack();
        foreach (var node in hidden)
            if (node != null)
                node.Active = true;
        SoundPlayer.SetVolumeBGM();
        ChangeScenePrefabController.Instance?.EnableSceneControl();
        Ended?.Invoke();
    }
}
