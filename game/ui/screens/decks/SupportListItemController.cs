using Game.UI.Screens.Units;

namespace Game.UI.Screens.Decks;

/// <summary>A unit that somebody lends, with its owner's name.</summary>
public sealed class SupportListItemController : Component
{
    public UnitIconController UnitIcon = null!;
    public Text OwnerName = null!;

    /// <summary>Around the one that was chosen, with the place that it takes.</summary>
    public SceneNode CursorImage = null!;

    public Image DeckNumImage = null!;

    /// <summary>Lies over a unit that fights in the party already.</summary>
    public SceneNode BlackPanel = null!;

    /// <param name="place">Where it stands in the party, -1 for nowhere.</param>
    /// <param name="line">0 in front, 1 behind.</param>
    public void UpdateItem(int itemCount, SupportData support, int place, int line, bool isSelectable, Action<SupportData> callback, Action<SupportData> longTapCallback)
    {
        UnitIcon.UpdateItem(itemCount, support.CharacterData);
        OwnerName.Value = support.MemberData.t_members.name;
        CursorImage.Active = place >= 0;
        if (place >= 0)
            DeckNumImage.Sprite = DeckSprites.Places(line)[place];
        BlackPanel.Active = !isSelectable;
        UnitIcon.BassButton.Interactable = isSelectable;
        UnitIcon.BassButton.SetButtonOnClickAndOnLongClick(() => (place >= 0 ? longTapCallback : callback)(support), () => longTapCallback(support));
    }
}
