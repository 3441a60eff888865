/*
 * Slides the parts of the home page out of sight and back, so that the courtyard can be seen.
 * Watch ties this to the courtyard's button: a long touch switches between the two states, a short
 * one only brings things back. Slide alone changes the state, and with it the back key's action
 * and the ViewCleared signal.
 */
namespace Game.UI.Screens.Court;

/// <summary>A long touch on the courtyard clears the view of it; the next touch, or the back key, brings everything back.</summary>
public sealed class HomeUIInOut : Component
{
    const double FadeSeconds = 0.2, SlideSeconds = 0.3;

    public CanvasGroup HeaderGroup = null!;
    public CanvasGroup IconGroup = null!;
    public CanvasGroup BannerGroup = null!;
    public SceneNode LeftButtons = null!;
    public SceneNode RightButtons = null!;

    bool isOut;

    public void Watch(Button screen) =>
        screen.SetButtonOnClickAndOnLongClick(Return, () => Slide(!isOut), seId: ButtonExtensions.NoSound);

    protected override void OnDestroyed()
    {
        // Whoever goes while the view is clear has to give back the back key and tell the
        // listeners, as no Slide will follow.
        if (!isOut)
            return;
        BackButtonControllerUtility.RemoveAction(Return);
        BGController.Instance?.ViewCleared.Invoke(false);
    }

    void Return() => Slide(toOut: false);

    void Slide(bool toOut)
    {
        // Keeps the back action from being added or removed twice, and makes a plain tap do
        // nothing while all is in place.
        if (toOut == isOut)
            return;
        isOut = toOut;
        if (isOut)
            BackButtonControllerUtility.AddAction(Return);
        else
            BackButtonControllerUtility.RemoveAction(Return);
        BGController.Instance!.ViewCleared.Invoke(isOut);
        Move(HeaderGroup.Node, new Vector2(0, 1));
        Move(BannerGroup.Node, new Vector2(1, 0));
        Move(LeftButtons, new Vector2(-1, 0));
        Move(RightButtons, new Vector2(1, 0));
        foreach (var group in new[] { HeaderGroup, BannerGroup, IconGroup })
        {
            Live.Tweens.Stop(group);
            group.FadeTo(isOut ? 0 : 1, FadeSeconds, Ease.Linear);
            group.TakesTouches = !isOut;
        }
    }

    /// <summary>Out by its own size, or back.</summary>
    void Move(SceneNode part, Vector2 way)
    {
        var rect = part.AddRect();
        // The goal is counted from the present position, so a running slide has to end first. A
        // part 200 wide, caught at 80 on its way from 0, would otherwise return to -120.
        Live.Tweens.Complete(rect);
        rect.SlideTo(rect.Anchored + way * rect.Size * (isOut ? 1 : -1), SlideSeconds, Ease.Linear);
    }
}
