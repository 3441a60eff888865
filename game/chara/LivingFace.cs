namespace Game.Chara;

/// <summary>Lets the face of an illustration live: it blinks now and then, and the mouth moves while somebody speaks.</summary>
public sealed class LivingFace : Component
{
    const float BlinkSeconds = 0.11f, LongestGaze = 5, ShortestGaze = 1.5f;
    const float QuickestLip = 0.07f, SlowestLip = 0.16f;

    public CharaIllustController Illustration = null!;

    /// <summary>The unit's pictures; those with closed eyes and a moved mouth are called after the face that they lie over.</summary>
    public Atlas Pictures = null!;

    public Image Eyes = null!, Mouth = null!;

    float untilBlink, untilLip;
    int face = -1;

    public bool IsTalking { get; set; }

    protected override void OnEnabled() => (untilBlink, untilLip) = (Draw(ShortestGaze, LongestGaze), 0);

    protected override void AnimationStep()
    {
        if (face != Illustration.Face)
            Take(Illustration.Face);
        var passed = Live.Clock.Delta;
        untilBlink -= passed;
        if (untilBlink < -BlinkSeconds)
            untilBlink = Draw(ShortestGaze, LongestGaze);
        untilLip -= passed;
        if (!IsTalking)
            Show(Mouth, false);
        else if (untilLip <= 0)
        {
            Show(Mouth, !Mouth.Enabled);
            untilLip = Draw(QuickestLip, SlowestLip);
        }
        Show(Eyes, untilBlink < 0);
    }

    void Take(int number)
    {
        face = number;
        Put(Eyes, Pictures[$"blink{number}"]);
        Put(Mouth, Pictures[$"talk{number}"]);
    }

    static void Put(Image image, Sprite? picture)
    {
        image.Sprite = picture;
        if (picture is not null)
            (image.Node.Rect!.Pivot, image.Node.Rect.Extent) = (picture.Pivot, picture.Size);
    }

    void Show(Image image, bool isShown)
    {
        image.Enabled = isShown && image.Sprite is not null;
        image.Color = Illustration.IllustImage.Color;
    }

    static float Draw(float least, float most) => least + Live.Stage.Chance.NextSingle() * (most - least);
}
