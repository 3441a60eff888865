namespace Game.UI;

/// <summary>A fader that survives scene changes, and that can be asked whether it is at work.</summary>
public sealed class Fader : BaseBehaviour
{
    FaderCanvas m_faderCanvas = null!;

    public bool IsFade { get; private set; }

    public static Fader Create() => new SceneNode(nameof(Fader)).AddComponent<Fader>();

    /// <summary>Covers the screen.</summary>
    public void StartFade(double duration, Action? onEnd = null)
    {
        IsFade = true;
        m_faderCanvas.StartFade(duration, () =>
        {
            IsFade = false;
            onEnd?.Invoke();
        });
    }

    public void StartFade(int frames, Action? onEnd = null) => StartFade(Seconds(frames), onEnd);

    /// <summary>Uncovers the screen; it counts as at work until the callback has run.</summary>
    public void EndFade(double duration, Action? onEnd = null)
    {
        IsFade = true;
        m_faderCanvas.EndFade(duration, () =>
        {
            onEnd?.Invoke();
            IsFade = false;
        });
    }

    public void EndFade(int frames, Action? onEnd = null) => EndFade(Seconds(frames), onEnd);

    public void SetFadeColor(Color color) => m_faderCanvas.SetFadeColor(color);

    protected override void OnCreated()
    {
        m_faderCanvas = FaderCanvas.Create(Node);
        Live.Scenes.Keep(Node);
    }

    static double Seconds(int frames) => (double)frames / Live.Clock.TargetRate;
}
