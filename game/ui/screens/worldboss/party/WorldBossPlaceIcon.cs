/*
 * Shows the equipment of one party member as a row of icons next to him, or hides the row when the
 * place is empty or pieces are switched off.
 */
using Game.UI.Screens.Decks;

namespace Game.UI.Screens.WorldBoss;

/// <summary>What somebody on a place of the party wears, beside him.</summary>
public sealed class WorldBossPlaceIcon : Component
{
    public MemberPlace Place = null!;
    public SceneNode EquipIconPos = null!;

    /// <summary>In the order of <see cref="Equip.EquipPositionList"/>.</summary>
    public List<EquipIcon> EquipPosList = [];

    public void Show(UICharacter? unit, bool showsPieces)
    {
        EquipIconPos.Active = showsPieces && unit != null;
        // Past this point there is a unit, which the code below relies on.
        if (!EquipIconPos.Active)
            return;
        for (var i = 0; i < EquipPosList.Count; i++)
        {
            var position = Equip.EquipPositionList[i];
            // The soul slot appears only for units that have it; other positions stay visible and
            // are drawn blank when nothing is worn.
            EquipPosList[i].Node.Active = position != EquipPosition.SoulEquip || unit!.IsSoulEqSlot;
            if (unit!.EquipItemList.GetValueOrDefault(position) is { } piece)
                EquipPosList[i].SetEquipData(piece);
            else
                EquipPosList[i].SetEquipBlankData(opacity: 1);
        }
    }
}
