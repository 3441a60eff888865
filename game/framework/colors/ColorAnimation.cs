namespace Game.Framework;

/// <summary>A colour that changes by itself, once or to and fro, for whoever asks what it is now.</summary>
public sealed class ColorAnimation
{
    Color from = Color.White;
    Tween? tween;

    public Color Current { get; set; } = Color.White;

    /// <summary>While it is, other changes are refused; one to and fro goes on until it is reset.</summary>
    public bool IsInProcess { get; private set; }

    public bool IsPause { get; private set; }

    /// <summary>Names the colour that every change begins with.</summary>
    public void Setup(Color color)
    {
        from = color;
        IsInProcess = false;
    }

    public void ResetColor()
    {
        tween?.Stop();
        Current = from;
        IsInProcess = false;
    }

    public void ToColor(Color target, double duration, Action? onComplete = null) => Start(target, duration)?.OnComplete(() =>
    {
        IsInProcess = false;
        onComplete?.Invoke();
    });

    public void LoopColor(Color target, double duration) => Start(target, duration)?.BackAndForth();

    public void Pause()
    {
        tween?.Pause();
        IsPause = true;
    }

    /// <summary>Begins the change anew.</summary>
    public void Resume()
    {
        tween?.Restart();
        IsPause = false;
    }

    Tween? Start(Color target, double duration)
    {
        if (IsPause || IsInProcess)
            return null;
        IsInProcess = true;
        tween?.Stop();
        Current = from;
        return tween = Live.Tweens.To(this, () => Current, color => Current = color, target, duration, Ease.Linear);
    }
}
