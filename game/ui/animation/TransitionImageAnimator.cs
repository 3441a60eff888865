namespace Game.UI;

/// <summary>Covers what lies behind a picture with a colour, dark places of the picture first, or uncovers it.</summary>
public sealed class TransitionImageAnimator : Component
{
    /// <summary>Its grey values say when each place is covered; the first picture on or below the node unless named.</summary>
    public Image? RuleImage;

    public float Duration = 1;
    public Color TintColor = Color.Black;

    /// <summary>Uncovers in place of covering.</summary>
    public bool Reverse;

    /// <summary>Whether the node goes when it is done.</summary>
    public bool Suicide = true;

    Material material = null!;

    public Action<TransitionImageAnimator>? OnFinished { get; set; }

    public void Play(float duration)
    {
        Duration = duration;
        Play();
    }

    public void Play()
    {
        material.Switch("_Reverse", Reverse);
        material.Color = TintColor;
        StartRoutine(Steps());
    }

    protected override void OnCreated()
    {
        if (RuleImage == null)
            RuleImage = Node.GetInTree<Image>(includeInactive: true);
        RuleImage!.Material = material = Live.Resources.Load<Material>("UI/TransitionImage/Materials/transition-image")!.Copy();
    }

    protected override void OnDestroyed() => material.DestroyNow();

    IEnumerator Steps()
    {
        for (var elapsed = 0f; elapsed < Duration; elapsed += Live.Clock.Delta)
        {
            material.Set("_Transition", elapsed / Duration);
            yield return null;
        }
        material.Set("_Transition", 1);
        yield return null;
        OnFinished?.Invoke(this);
        if (Suicide)
            Node.DestroyNow();
    }
}
