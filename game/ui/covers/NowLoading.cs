namespace Game.UI;

/// <summary>
/// Covers the screen while the game changes scene or loads. Who leaves starts it and goes on when the screen is covered;
/// who arrives ends it when there is something to see.
/// </summary>
public sealed class NowLoading : SingletonBehaviour<NowLoading>
{
    NowLoadingCanvas? nowLoadingCanvas;

    /// <summary>From the start of the covering to the end of the uncovering.</summary>
    public bool IsRunning => nowLoadingCanvas != null && nowLoadingCanvas.Node.Active;

    /// <summary>Made when it is first needed, so that the game's first picture doesn't wait for it.</summary>
    NowLoadingCanvas Canvas => nowLoadingCanvas == null ? nowLoadingCanvas = NowLoadingCanvas.Create(Node) : nowLoadingCanvas;

    /// <summary>Covers the screen. While it fades already, the wish is dropped with its callback.</summary>
    /// <param name="picture">What is seen meanwhile, if not the usual.</param>
    public void StartLoading(Action? onCovered = null, bool isNoFade = false, LoadingPicture? picture = null)
    {
        UICamera.setBackGroundColor(Color.Black);
        if (picture != null)
            Canvas.Hang(picture);
        Canvas.StartLoading(onCovered, isNoFade);
    }

    /// <summary>Covers the screen for somebody who must be heard: a fade that runs is waited for.</summary>
    public void StartLoadingAfterFade(Action onCovered, LoadingPicture? picture = null)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Delay.Until(() => Canvas.IsFadeEnd);
            StartLoading(onCovered, picture: picture);
        }
    }

    /// <summary>Lets a routine go on when the screen is covered, whether or not it was so already.</summary>
    public IEnumerator Cover()
    {
        var isCovered = false;
        StartLoadingAfterFade(() => isCovered = true);
        yield return Delay.Until(() => isCovered);
    }

    /// <summary>Changes scene behind the cover.</summary>
    public void LeaveFor(string scene, LoadingPicture? picture = null) => StartLoadingAfterFade(() => SceneLoader.Instance!.ChangeScene(scene), picture);

    /// <summary>Uncovers the screen; dropped like <see cref="StartLoading"/>.</summary>
    public void EndLoading(Action? onFinished = null) => Canvas.EndLoading(onFinished);

    protected override void OnCreated()
    {
        base.OnCreated();
        Live.Resources.Request<SceneNode>(NowLoadingCanvas.TemplatePath);
    }
}
