/*
 * Keeps the pictures on screen in a list and takes each through entrance, stay and exit.
 * DirectSetup removes what the new page doesn't show, DirectStart creates or reuses its picture
 * and lets it enter, and DirectFinish only begins the exit, so the node lives on until the next
 * DirectSetup. The popup backdrop is held apart, for as long as popup pages follow each other.
 */
namespace Game.Story;

/// <summary>Shows the picture of a page. One that the next page shows, too, stays without moving.</summary>
sealed class StillImageEffector(Director director) : Staff(director)
{
    readonly List<StillImageCore> pictures = [];
    SceneNode? backdrop;

    public override bool IsDirecting
    {
        get
        {
            foreach (var picture in pictures)
                if (!picture.IsEntered)
                    return true;
            return false;
        }
    }

    public override bool IsWaitingFinish => pictures.Exists(static picture => picture is { IsLeaving: true, IsExited: false });

    public override void Preload(Scenario page)
    {
        if (page.StillImage is { } data)
            Resources.Request<Sprite>(data.Path);
    }

    public override void DirectSetup(Scenario page)
    {
        // A leaving picture goes even if its path fits, so DirectStart builds a fresh one; a page
        // without a picture has a null path, which matches none.
        foreach (var picture in pictures)
            if (picture.IsLeaving || picture.Path != page.StillImage?.Path)
                picture.Node.DestroyNow();
        // Destroyed pictures compare equal to null; left in, they could still be found by path or
        // asked for their state.
        pictures.RemoveAll(static picture => picture == null);
        if (page.StillImage is not { PlayType: PlayType.PopUp } && backdrop != null)
            backdrop.DestroyNow();
    }

    public override void DirectStart(Scenario page)
    {
        if (page.StillImage is not { PlayType: not PlayType.NotPlay } data)
            return;
        if (data.PlayType == PlayType.PopUp && backdrop == null)
        {
            backdrop = Live.Instantiate(Hub.StillImageItemPopupBG, Hub.StillImageLayer)!;
            // As the first child it lies behind the popups of the same layer.
            backdrop.SiblingIndex = 0;
        }
        if (pictures.Find(picture => picture.Path == data.Path) is not { } core)
            pictures.Add(core = Create(data));
        core.Enter(data.IsKept);
    }

    public override void DirectFinish(Scenario page)
    {
        if (page.StillImage is not { Leaves: true } data)
            return;
        // Back to the same drawing in another frame: it changes without a farewell.
        if (Director.LatestExecutedEvent == Director.EventType.PlayPrevious && data.HasSameNameBefore)
            return;
        foreach (var picture in pictures)
            if (picture.Path == data.Path)
                picture.Leave();
    }

    StillImageCore Create(StillImage data)
    {
        // Only PopUp reaches the default, as DirectStart turns NotPlay away.
        var (template, layer) = data.PlayType switch
        {
            PlayType.FullScreen => (Hub.StillImageItemFullScreen, Hub.BackgroundGroup),
            PlayType.CutIn => (Hub.StillImageItemCutIn, Hub.StillImageLayer),
            _ => (Hub.StillImageItemPopup, Hub.StillImageLayer),
        };
        var core = Live.Instantiate(template, layer)!.GetInTree<StillImageCore>()!;
        core.Initialize(data, Resources.Get<Sprite>(data.Path));
        return core;
    }
}
