/*
 * Handles a page's screen effect in one of two ways, depending on which table knows it. Effects in
 * Materials are applied by number through the camera effector, whose map the constructor fills
 * once. Effects in Transitions are prefabs, requested in Preload and laid over the picture by
 * Cover. DirectStart removes the previous cover, then chooses between the two; the page's colour
 * counts only beside a transition or when there is no effect.
 */
namespace Game.Story;

/// <summary>Lays light over the whole picture, and covers it when the scene changes.</summary>
sealed class ScreenEffector : Staff
{
    static readonly Dictionary<ScreenEffect, string> Materials = new()
    {
        [ScreenEffect.WhiteFadeIn] = "WhiteFadeIn",
        [ScreenEffect.WhiteFadeOut] = "WhiteFadeOut",
        [ScreenEffect.Grayscale] = "Grayscale",
        [ScreenEffect.SepiaTone] = "SepiaTone",
        [ScreenEffect.BGTintRed] = "TintRed",
        [ScreenEffect.BGTineBlue] = "TintBlue",
        [ScreenEffect.BlackFadeIn] = "BlackFadeIn",
        [ScreenEffect.BlackFadeOut] = "BlackFadeOut",
        [ScreenEffect.ScreenColor] = "ScreenColor",
    };

    /// <summary>
    /// An effect listed here is treated as a transition before the range check in DirectStart is
    /// reached.
    /// </summary>
    static readonly Dictionary<ScreenEffect, string> Transitions = new()
    {
        [ScreenEffect.BlackOutSlideIn] = "transition-slide-right-in",
        [ScreenEffect.BlackOutSlideOut] = "transition-slide-right-out",
        [ScreenEffect.WhiteOutSlideIn] = "transition-slide-right-in-white",
        [ScreenEffect.WhiteOutSlideOut] = "transition-slide-right-out-white",
        [ScreenEffect.WhiteFadeInTIA] = "transition-fade-in-white",
        [ScreenEffect.WhiteFadeOutTIA] = "transition-fade-out-white",
        [ScreenEffect.BlackFadeInTIA] = "transition-fade-in",
        [ScreenEffect.BlackFadeOutTIA] = "transition-fade-out",
        [ScreenEffect.BlackOutSwirl] = "transition-swirl",
    };

    public ScreenEffector(Director director) : base(director)
    {
        var materials = new Dictionary<int, Material>();
        // A material that can't be loaded is left out of the map, and the others are still
        // entered.
        foreach (var (effect, name) in Materials)
            if (Live.Resources.Load<Material>($"Materials/ImageEffect/{name}") is { } material)
                materials[(int)effect] = material.Copy();
        Hub.CameraEffector.SetMaterialMap(materials);
    }

    public override void Preload(Scenario page)
    {
        if (Transitions.TryGetValue(page.Effect, out var name))
            Resources.Request<SceneNode>(PathOf(name));
    }

    public override void DirectStart(Scenario page)
    {
        // Runs on each page, also on one without an effect, so a cover lasts one page at most
        // while the story goes on.
        foreach (var old in Hub.TransitionEffectGroup.Children)
            old.Destroy();
        if (Transitions.TryGetValue(page.Effect, out var name))
            Cover(name);
        else if (page.Effect != ScreenEffect.None)
        {
            // A number that nobody knows leaves the light as it is.
            if (page.Effect is >= ScreenEffect.WhiteFadeIn and <= ScreenEffect.BlackFadeOut)
                Hub.CameraEffector.Apply((int)page.Effect);
            // Leaves before Light, so the page's colour neither replaces this effect nor clears
            // it.
            return;
        }
        Light(page.Color);
    }

    void Light(ScreenColor color)
    {
        // The order matters: a disabled colour clears the light whatever its code says. Codes that
        // begin with @ are names, not colours; one other than the two below matches no case and
        // leaves the light as it is.
        switch (color)
        {
            case { IsEnabled: false }:
                Hub.CameraEffector.Clear();
                break;
            case { Code: "@GRAYSCALE" }:
                Hub.CameraEffector.Apply((int)ScreenEffect.Grayscale);
                break;
            case { Code: "@SEPIATONE" }:
                Hub.CameraEffector.Apply((int)ScreenEffect.SepiaTone);
                break;
            case { Code: not ['@', ..] }:
                Hub.CameraEffector.Apply((int)ScreenEffect.ScreenColor, color.Value, color.Duration);
                break;
        }
    }

    /// <summary>What covers stays until the next page begins.</summary>
    void Cover(string name)
    {
        // Without the template there is no cover, but DirectStart still goes on to set the light.
        if (Resources.Get<SceneNode>(PathOf(name)) is not { } template)
            return;
        var transition = Live.Instantiate(template, Hub.TransitionEffectGroup)!.GetInTree<TransitionImageAnimator>()!;
        // Set before Play, as the removal is left to DirectStart on the next page.
        transition.Suicide = false;
        transition.Play();
    }

    static string PathOf(string name) => $"UI/TransitionImage/Prefabs/{name}";
}
