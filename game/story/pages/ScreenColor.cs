using System.Globalization;

namespace Game.Story;

/// <summary>The light that lies over a page, written "ff8800" or, with the seconds it takes to come, "ff8800#1.5".</summary>
/// <param name="Code">A colour without its "#", "@GRAYSCALE", "@SEPIATONE", or "" for plain light.</param>
public readonly record struct ScreenColor(string Code, float Duration)
{
    public bool IsEnabled => Code != "";

    public Color Value => Utility.ToColor("#" + Code);

    public static ScreenColor Parse(string text)
    {
        var parts = text.Split('#');
        _ = float.TryParse(parts.ElementAtOrDefault(1), NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds);
        return new ScreenColor(parts[0], seconds);
    }
}

/// <summary>What happens to the whole picture when a page begins.</summary>
public enum ScreenEffect
{
    None = 0,
    BlackOutSlideIn = 1,
    BlackOutSlideOut = 2,
    WhiteFadeIn = 3,
    WhiteFadeOut = 4,
    Grayscale = 5,
    SepiaTone = 6,
    BGTintRed = 7,
    BGTineBlue = 8,
    BGBrightnessHigh = 9,
    BlackFadeIn = 10,
    BlackFadeOut = 11,
    WhiteOutSlideIn = 20,
    WhiteOutSlideOut = 21,
    WhiteFadeInTIA = 22,
    WhiteFadeOutTIA = 23,
    BlackFadeInTIA = 24,
    BlackFadeOutTIA = 25,
    BlackOutSwirl = 26,

    /// <summary>No page asks for it by number: it is how a <see cref="Story.ScreenColor"/> is shown.</summary>
    ScreenColor = 100,
}
