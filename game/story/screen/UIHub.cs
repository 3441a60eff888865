namespace Game.Story;

/// <summary>The story's screen: its layers, its controls and what is copied into them.</summary>
public sealed class UIHub : BaseBehaviour
{
    // What follows lies back to front. The picture has a camera of its own, so that the words stay readable whatever shades it.
    public Camera ScreenCamera = null!, ControlCamera = null!;
    public SceneNode BackgroundGroup = null!;
    public Image Background = null!;
    public SceneNode AnimBackEffectGroup = null!;
    public SceneNode CharacterLayer = null!;
    public List<SceneNode> CharacterPositionList = [];
    public SceneNode EmotionGroup = null!;
    public SceneNode AnimFrontEffectGroup = null!;
    public SceneNode StillImageLayer = null!;
    public SceneNode TransitionEffectGroup = null!;

    public Button NextButton = null!, BackButton = null!, SkipButton = null!;
    public SceneNode Footer = null!;
    public SceneNode NamePlateBase = null!;
    public Image NamePlateImage = null!;
    public Text NamePlateText = null!;
    public SubtitleDisplay Subtitle = null!;

    public SceneNode StillImageItemPopup = null!, StillImageItemCutIn = null!, StillImageItemFullScreen = null!, StillImageItemPopupBG = null!;

    /// <summary>How the whole body answers a feeling.</summary>
    public AnimatorController CharaAnimController = null!;

    AutoDestroyWindow? autoDestroyWindow;

    public CameraEffector CameraEffector { get; private set; } = null!;

    /// <summary>Whether there is anything to see; hidden, it takes no touches either.</summary>
    public bool IsVisible
    {
        get => ScreenCamera.Enabled;
        set => ScreenCamera.Enabled = ControlCamera.Enabled = value;
    }

    /// <summary>Where somebody stands; who has no place of their own stands at the last one.</summary>
    public Vector3 SelectPosition(int index) => CharacterPositionList.Count == 0
        ? Vector3.Zero
        : CharacterPositionList[Math.Clamp(index, 0, CharacterPositionList.Count - 1)].Transform.LocalPosition;

    public void ChangeControllerMode(ControlMode mode)
    {
        if (mode == ControlMode.Keep || !Enum.IsDefined(mode))
            return;
        SkipButton.Node.Active = BackButton.Node.Active = mode == ControlMode.Normal;
        Footer.Active = NamePlateBase.Active = mode is ControlMode.Normal or ControlMode.NotSkipNotBack;
        NextButton.Node.Active = mode != ControlMode.Uncontrollable;
    }

    /// <summary>Says something short over everything but the system's dialogs. The back key is left to the story.</summary>
    public AutoDestroyWindow ShowInstantMessage(string message, float seconds)
    {
        autoDestroyWindow = AutoDestroyWindow.Create(message, seconds, sortingOrder: SortingOrderList.SYSTEM_DIALOG - 1);
        autoDestroyWindow.DisableBackButtonControl();
        return autoDestroyWindow;
    }

    public void CloseInstantMessage()
    {
        if (autoDestroyWindow != null)
            autoDestroyWindow.Node.DestroyNow();
    }

    protected override void OnCreated() => CameraEffector = ScreenCamera.Node.AddComponent<CameraEffector>();

    protected override void OnDestroyed() => CloseInstantMessage();
}
