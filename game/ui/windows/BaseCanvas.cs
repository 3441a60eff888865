namespace Game.UI;

/// <summary>Base of every screen and window: it has a canvas, on its own node or below it.</summary>
public abstract class BaseCanvas : BaseBehaviour
{
    /// <summary>Found when the component is created; a template may lack it.</summary>
    protected Canvas? Canvas { get; private set; }

    public bool IsDisp => Canvas != null && Canvas.Enabled;

    /// <summary>Shows the canvas. Its nodes never stop while it is hidden.</summary>
    public void Disp() => Show(true);

    public void Hide() => Show(false);

    public void SetSortingOrder(int order)
    {
        if (Canvas != null)
            Canvas.SortingOrder = order;
    }

    /// <summary>Lets touches reach this canvas or not and, if asked, the back key the whole game.</summary>
    public void SetEnableOfGraphicRaycaster(bool isOn, bool withBackButton = false)
    {
        if (Canvas != null)
            Canvas.TakesTouches = isOn;
        if (!withBackButton)
            return;
        if (isOn)
            BackButtonControllerUtility.Enable();
        else
            BackButtonControllerUtility.Disable();
    }

    /// <summary>Plays an effect several times; it counts game time from one to the next.</summary>
    /// <param name="isTimeScale">Whether it belongs to the battle, and runs with its speed.</param>
    public void PlaySERepeat(int seId, int count, double interval, float volume = 1, float pitch = 1, bool isTimeScale = true)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            for (var i = 0; i < count; i++)
            {
                SoundPlayer.PlaySE(seId, volume, pitch, isTimeScale: isTimeScale);
                yield return Delay.Seconds(interval);
            }
        }
    }

    public void PlaySEDelay(int seId, double delay, float volume = 1, float pitch = 1, bool isTimeScale = true)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Delay.Seconds(delay);
            SoundPlayer.PlaySE(seId, volume, pitch, isTimeScale: isTimeScale);
        }
    }

    protected override void OnCreated() => Canvas = Node.GetInTree<Canvas>(includeInactive: true);

    void Show(bool isShown)
    {
        if (Canvas != null)
            Canvas.Enabled = isShown;
    }
}
