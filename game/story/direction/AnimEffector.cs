/*
 * Requests the templates of a page's animated pictures during loading, places copies in the front
 * or back group when the page starts, and destroys them when the next page is set up. The list of
 * effects ties these steps together: DirectStart fills it, IsDirecting and Skip walk through it,
 * and DirectSetup empties it.
 */
namespace Game.Story;

/// <summary>Places the animated pictures of a page; they go when the next one is set up.</summary>
sealed class AnimEffector(Director director) : Staff(director)
{
    readonly List<AnimEffectCore> effects = [];

    public override bool IsDirecting
    {
        get
        {
            foreach (var effect in effects)
                if (effect.ShouldWaitAnimation)
                    return true;
            return false;
        }
    }

    public override void Preload(Scenario page)
    {
        foreach (var effect in page.AnimEffectList)
            Resources.Request<SceneNode>(effect.Path);
    }

    public override void DirectSetup(Scenario page)
    {
        foreach (var effect in effects)
            effect.Node.DestroyNow();
        // Otherwise IsDirecting and Skip would go on asking pictures whose nodes are destroyed.
        effects.Clear();
    }

    public override void DirectStart(Scenario page)
    {
        foreach (var data in page.AnimEffectList)
        {
            // A picture that couldn't be loaded is left out, and the others still appear.
            if (Resources.Get<SceneNode>(data.Path) is not { } template)
                continue;
            var node = Live.Instantiate(template, data.IsInFront ? Hub.AnimFrontEffectGroup : Hub.AnimBackEffectGroup)!;
            var core = node.AddComponentWithCheck<AnimEffectCore>();
            core.AnimationWait = data.Waits;
            node.AddRect().Anchored = data.Position;
            effects.Add(core);
        }
    }

    public override void Skip()
    {
        foreach (var effect in effects)
            effect.Skip();
    }
}
