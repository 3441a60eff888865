/*
 * Puts an arrow over a unit: Show picks the cursor of its side, ties the node to it by a follower
 * that is added once and then reused, and starts the animation that Hide ends.
 */
using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>The arrow over somebody whose face was tapped in the order of turns.</summary>
public sealed class SelectPointerView : Component
{
    bool isShown;

    public Image Arrow = null!;
    public Sprite playerCursor = null!, enemyCursor = null!;

    public void Show(CharacterView view)
    {
        Arrow.Sprite = view.Unit.IsPlayer ? playerCursor : enemyCursor;
        (GetComponent<HudFollower>() ?? Node.AddComponent<HudFollower>()).Follow(view.Node);
        GetComponent<Animator>()!.Trigger("Show");
        isShown = true;
    }

    public void Hide()
    {
        // Without a Show before it, Hide sets no trigger.
        if (isShown)
            GetComponent<Animator>()!.Trigger("Hide");
        isShown = false;
    }
}
