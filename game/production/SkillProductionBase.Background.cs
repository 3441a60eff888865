namespace Game.Production;

// The background of the empty world, and the colour that lies over everything.
public partial class SkillProductionBase
{
    const string FaderName = "backfaderCanvas";

    static readonly Color[] DefaultBackground = [Color.Black, Color.Black, new(1, 0, 0), new(1, 0, 0)];

    /// <summary>By corner: left and right above, then below.</summary>
    Color[] defaultBGColors = DefaultBackground;

    /// <summary>Colours that <see cref="SetDefaultBgColor"/> goes back to.</summary>
    public virtual void SetupDefaultBgColor(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom)
    {
        defaultBGColors = [leftTop, rightTop, leftBottom, rightBottom];
        SetDefaultBgColor();
    }

    public virtual void SetDefaultBgColor() => PaintBackground(defaultBGColors);

    /// <summary>Colours the background from its corners.</summary>
    public virtual void SetBgColor(
        Color leftTop, Color rightTop, Color leftBottom, Color rightBottom, float rotZ = 0, float scaleX = 1, bool isReverseX = false) =>
        PaintBackground([leftTop, rightTop, leftBottom, rightBottom], rotZ, isReverseX ? -scaleX : scaleX);

    public virtual void SetBgColor(Color bgColor) => PaintBackground([bgColor, bgColor, bgColor, bgColor]);

    /// <summary>Changes the corners by and by; the routine can be waited for. It puts the background straight, too.</summary>
    public virtual Routine? SetBgColorFade(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom, float duration = 0)
    {
        Color[] to = [leftTop, rightTop, leftBottom, rightBottom];
        return FindBackground()?.GetComponent<RectGradientColor>()?.GetColors() is { } from
            ? Fade(duration, share => PaintBackground([.. from.Zip(to, (start, end) => Color.Lerp(start, end, share))]))
            : null;
    }

    /// <summary>Shows a picture in the background; without a name it takes it away.</summary>
    public virtual void SetBgImage(string? bgName)
    {
        if (FindBackground() is not { } background)
            return;
        background.Active = true;
        if (background.GetComponent<Image>() is { } image)
            image.Sprite = bgName is null ? null : Live.Resources.Load<Sprite>(bgName) ?? image.Sprite;
        background.Find("Air", includeInactive: true)?.Active = bgName is null;
    }

    public virtual void SetBgImageFromAsset(string? bgName) => SetBgImage(bgName);

    /// <summary>Lays a colour over the whole scene, below all windows.</summary>
    public virtual void FadeStart(Color startColor, Color endColor, float duration = 0, Ease? easingCurve = null)
    {
        var fader = FindFader();
        fader.FadeStop();
        fader.StartFadeColor(HueOf(startColor, endColor), HueOf(endColor, startColor), duration, Or(easingCurve));
    }

    public virtual void FadeStartFromCurrent(Color endColor, float duration = 0, Ease? easingCurve = null) =>
        FadeStart(FindFader().BackGround.Color, endColor, duration, easingCurve);

    public virtual void FadeFlash(Color flashColor, float startDuration, float interval, float endDuration)
    {
        StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            FadeStart(flashColor.WithAlpha(0), flashColor, startDuration);
            yield return Delay.Seconds(startDuration + interval);
            FadeStartFromCurrent(flashColor.WithAlpha(0), endDuration);
        }
    }

    public virtual Color GetComplementaryColor(Color baseColor) => ColorHelpter.GetComplementaryColor(baseColor);

    /// <summary>A neighbour on the colour circle, so many steps of 15 degrees away.</summary>
    public virtual Color GetAnalogousColor(Color baseColor, float offsetHue) => ColorHelpter.GetAnalogousColor(baseColor, offsetHue);

    /// <summary>None in scenes that have no empty world.</summary>
    static SceneNode? FindBackground() => Live.Find("BattleMapBGCanvas")?.Find("ProductionBG", includeInactive: true);

    void PaintBackground(Color[] corners, float rotZ = 0, float scaleX = 1)
    {
        if (FindBackground() is not { } background)
            return;
        var side = isDirectionRight ? -1 : 1;
        background.Transform.LocalAngles = background.Transform.LocalAngles with { Z = side * rotZ };
        background.Transform.LocalScale = new Vector3(side * scaleX, 1, 1);
        background.GetComponent<RectGradientColor>()?.SetColor(corners[0], corners[1], corners[2], corners[3]);
        // In one colour alone there is nothing to be seen.
        if (background.Find("Air", includeInactive: true)?.GetComponent<RawImage>() is { } air)
            air.Color = Color.White.WithAlpha(Math.Min(1, 6 * Vector4.Distance(corners[0], corners[2])));
    }

    /// <summary>What can't be seen has no colour of its own: a light that comes out of nothing must not be dark on its way.</summary>
    static Color HueOf(Color color, Color other) => color.A == 0 ? other.WithAlpha(0) : color;

    static FaderCanvas FindFader()
    {
        if (Live.Find(FaderName)?.GetComponent<FaderCanvas>() is { } known)
            return known;
        var fader = FaderCanvas.Create();
        fader.Name = FaderName;
        fader.SetFadeColor(Color.Clear);
        fader.ChangeSortingOrder(SortingOrderList.UI_BACK_FADER);
        return fader;
    }
}
