using Game.UI.Screens.Decks;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Somebody who may go against the world boss: ticked if he does, covered if all places are taken.</summary>
public sealed class WorldBossUnitItem : Component
{
    public UnitIconController UnitIcon = null!;
    public SceneNode CheckImage = null!;
    public SceneNode TouchGuardImage = null!;

    public void UpdateItem(int index, UICharacter unit, bool isChosen, bool isCovered, Action<UICharacter> tap, Action<UICharacter> hold)
    {
        (CheckImage.Active, TouchGuardImage.Active) = (isChosen, isCovered);
        UnitIcon.UpdateItem(index, unit, sortType: SortedUnitList.NowSortType, callback: isCovered ? null : tap, longCallback: hold);
    }
}
