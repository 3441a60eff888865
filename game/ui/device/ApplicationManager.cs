namespace Game.UI;

/// <summary>Screen, frame rate, and what happens when the game is paused, resumed or closed.</summary>
public sealed class ApplicationManager : SingletonBehaviour<ApplicationManager>
{
    /// <summary>The interface is made for this size; the screen has at least so many points for each of its units.</summary>
    static readonly Vector2 BaseScreenSize = new(480, 800);
    const float PointsPerUnit = 1.6f;

    static readonly string[] BundleLists = [AssetBundleLoadManager.KEY_START, AssetBundleLoadManager.KEY_TUTORIAL, AssetBundleLoadManager.KEY_ALL];

    public enum FPS
    {
        HIGH = 60,
        LOW = 30,
    }

    public static void SetFPS(FPS fps) => Live.Clock.TargetRate = (int)fps;

    /// <summary>Asks whether to leave the game: what the back key does where nothing else wants it.</summary>
    public void OnExitGame() => MessageDialogCanvas.Create(Node).ShowSelectDialog(
        TextManager.Get(TextId.EXIT_GAME_DIALOG_MESSAGE), QuitIfWanted, isPause: true);

    protected override void OnCreated()
    {
        base.OnCreated();
        FitScreen();
        SetFPS(FPS.HIGH);
        BackButtonControllerUtility.AddAction(OnExitGame, isLocked: true);
        Live.Stage.Paused += OnPaused;
        Live.Stage.Quitting += Save;
    }

    protected override void Start() => LocalSaveDataManager.Instance!.SaveFailed += TellOfFullDisk;

    protected override void OnDestroyed()
    {
        Live.Stage.Paused -= OnPaused;
        Live.Stage.Quitting -= Save;
        base.OnDestroyed();
    }

    void TellOfFullDisk()
    {
        if (Node.GetInTree<MessageDialogCanvas>() == null)
            MessageDialogCanvas.Create(Node).ShowSubmitDialog(TextManager.Get(TextId.NO_ROOM_TO_SAVE));
    }

    static void QuitIfWanted(MessageDialogCanvas.Answer answer)
    {
        if (answer == MessageDialogCanvas.Answer.OK)
            Live.Device.Quit();
    }

    /// <summary>
    /// Keeps the shape of the window, unless it is too wide for whole pages: then it has borders. The height is even,
    /// since some targets are half as large.
    /// </summary>
    static void FitScreen()
    {
        var (screen, width) = (Live.Stage.Screen, BaseScreenSize.X * PointsPerUnit);
        screen.Size = new Vector2(width, Even(width * Math.Max(screen.Size.Y / screen.Size.X, BaseScreenSize.Y / BaseScreenSize.X)));
    }

    // What misses a whole number by a hair is that number.
    static float Even(float length) => MathF.Floor((length + 0.01f) / 2) * 2;

    void OnPaused(bool isPaused) => Save();

    /// <summary>The player's own things first: whatever fails after them can be downloaded again.</summary>
    static void Save()
    {
        if (MainLocalSaveData.IsExist())
            MainLocalSaveData.Save();
        foreach (var list in BundleLists)
            AssetBundleLoadManager.Instance?.SaveAssetBundleList(list);
    }
}
