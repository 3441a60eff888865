/*
 * Puts a figure on the stage, fits it to each page and lets it fade, feel and talk. Create copies
 * the template and looks up its illustration, face and body; Apply must follow before the emotion
 * or the talking face is used, since both read Data. Tint and alpha share the same image colours,
 * so Apply overwrites the alpha of an earlier fade, and Fade belongs after it.
 */
using Game.Chara;

namespace Game.Story;

/// <summary>Somebody on the stage, for as long as consecutive pages show them.</summary>
public sealed class CharacterCore : BaseBehaviour
{
    static readonly Color Silent = new(0.5f, 0.5f, 0.5f);

    CharaIllustController? illustration;
    LivingFace? face;
    Animator? body;
    UIHub hub = null!;

    public Character Data { get; private set; } = null!;

    /// <summary>Where they stand on this page, from wherever they come.</summary>
    public Vector3 BasePosition { get; private set; }

    /// <summary>Where the mark of a feeling belongs, in the world.</summary>
    public Vector3? EmotionPosition => illustration == null || illustration.EmotionPos == null ? null : illustration.EmotionPos.Transform.Position;

    public static CharacterCore Create(SceneNode template, UIHub hub)
    {
        var node = Live.Instantiate(template, hub.CharacterLayer)!;
        node.Name = template.Name;
        var core = node.AddComponent<CharacterCore>();
        // Set before StandOnFeet, which takes the animator controller from it.
        core.hub = hub;
        core.StandOnFeet();
        return core;
    }

    /// <summary>Takes over what a page says: place, face, direction, and whether they speak.</summary>
    public void Apply(Character data, Vector3 position)
    {
        (Data, BasePosition, Transform.LocalPosition) = (data, position, position);
        // The absolute value keeps repeated calls from flipping the figure back: -1 mirrored again
        // stays -1, and unmirrored becomes 1.
        Transform.LocalScale = Transform.LocalScale with { X = MathF.Abs(Transform.LocalScale.X) * (data.IsMirrored ? -1 : 1) };
        if (illustration != null)
            illustration.SetFace(data.Face);
        // A blackout wins over the page's own tint, and that tint over the white or grey of
        // speaking.
        Tint(data.Emotion == Emotion.BlackOut ? Color.Black : data.Color ?? (data.IsActive ? Color.White : Silent));
        if (body != null)
            body.Play("Normal");
    }

    /// <summary>Fades the whole figure.</summary>
    public Tween Fade(float from, float to, double seconds)
    {
        // Set at once, so that the old alpha isn't seen before the tween's first step.
        SetAlpha(from);
        return Live.Tweens.To(this, () => from, SetAlpha, to, seconds, Ease.Linear);
    }

    public void StartEmotionAnimation()
    {
        if (body != null)
            body.Set("EmotionType", (int)Data.Emotion);
    }

    protected override void FrameStep()
    {
        // Talks only for a speaker, and only until the line is complete.
        if (face != null)
            face.IsTalking = Data.IsActive && hub.Subtitle.IsInAction;
    }

    void StandOnFeet()
    {
        (illustration, face) = (Node.GetInTree<CharaIllustController>(), Node.GetInTree<LivingFace>());
        // Without an illustration the body stays null as well, and the methods that use them pass
        // over both.
        if (illustration == null)
            return;
        illustration.SetIllustByType(CharaIllustController.PositionType.Demo, isBassImage: false);
        var figure = illustration.CharacterObj;
        if (figure.Rect is { } rect)
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f, 0);
        body = figure.AddComponent<Animator>();
        body.Controller = hub.CharaAnimController;
    }

    void Tint(Color color)
    {
        if (illustration != null)
            illustration.IllustImage.Color = illustration.FaceImage.Color = color;
    }

    void SetAlpha(float alpha)
    {
        if (illustration != null)
            Tint(illustration.IllustImage.Color.WithAlpha(alpha));
    }
}
