namespace Game.UI.Kit;

/// <summary>
/// Base of the pages of the guild, of which one is seen at a time. A page that has been left is only hidden, and stands
/// there as it was when the player comes back. The button "BackButton" does what the back key does.
/// </summary>
public abstract class BasePagePrefab : BaseCanvas
{
    const string BackButtonName = "BackButton";

    bool holdsBackKey;

    public ChangeScenePrefabController.ScenePrefab Id { get; internal set; }

    protected static ChangeScenePrefabController Pages => ChangeScenePrefabController.Instance!;

    /// <summary>Builds what the page always has, before it is seen for the first time.</summary>
    public virtual IEnumerator? Setup() => null;

    /// <summary>Prepares the page every time before it is seen; the page before it is still there.</summary>
    protected virtual IEnumerator? StartScene() => null;

    /// <summary>The last thing before it is seen; the page before it has ended.</summary>
    public virtual IEnumerator? DidShow() => null;

    /// <summary>Whether the page can be left now. If not, it is told so, and repeats the change when it can.</summary>
    public virtual bool IsChangeScene() => true;

    /// <summary>The player wanted to leave and could not: finish what is open, then call <see cref="ChangeScenePrefabController.RetrySceneChange"/>.</summary>
    public virtual void CancelChangeScene()
    {
    }

    /// <summary>The page is left; it may come again.</summary>
    public virtual void EndScene()
    {
    }

    /// <summary>What the back key does on this page.</summary>
    protected virtual void OnBack() => Pages.BackScene();

    /// <summary>Goes back at once: what the page is about is gone since it was last seen.</summary>
    protected IEnumerator LeaveWhatIsGone()
    {
        yield return Delay.Until(() => Pages.IsEnableSceneControl);
        Pages.BackScene(deleteFlg: true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Node.Find(BackButtonName, includeInactive: true)?.GetComponent<Button>()?.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);
    }

    protected override void OnDisabled() => HoldBackKey(false);

    /// <param name="given">What whoever opens the page hands over; null for nothing.</param>
    internal virtual IEnumerator? Prepare(object? given) =>
        given == null ? StartScene() : throw new ArgumentException($"{GetType().Name} was handed a {given.GetType().Name} and takes nothing.");

    /// <summary>A page has the back key from the moment it is opened until it is left.</summary>
    internal void HoldBackKey(bool isHeld)
    {
        if (isHeld == holdsBackKey)
            return;
        holdsBackKey = isHeld;
        if (isHeld)
            BackButtonControllerUtility.AddAction(OnBack);
        else
            BackButtonControllerUtility.RemoveAction(OnBack);
    }
}
