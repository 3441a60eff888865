using Game.Net.Api.MyCardj;

namespace Game.UI.Screens.Units;

/// <summary>Who can wear what, and how the server is told of it.</summary>
public static class Dressing
{
    /// <summary>Nobody wears what one of the own family has become.</summary>
    public static bool SuitsFamily(this EquipData piece, UICharacter unit) => !piece.IsSoulEquip || piece.Phylon != unit.charaData.charaMaster.phylon;

    /// <summary>Everybody has one kind of weapon, and soul equipment needs a place of its own.</summary>
    public static bool Suits(this EquipData piece, UICharacter unit) => piece.SuitsFamily(unit) && piece.Category switch
    {
        Equip.CATEGORY.Weapon => (int)piece.Type == (int)unit.charaData.charaMaster.AtkType,
        Equip.CATEGORY.SoulEquip => unit.IsSoulEqSlot,
        _ => true,
    };

    /// <summary>The place that a piece goes to; for mana stones the first of three.</summary>
    public static EquipPosition FindPlace(this EquipData piece) =>
        Equip.EquipPositionList.First(place => Equip.CategoryTableByPosition[place] == piece.Category);

    /// <summary>Has the server dress a unit like its copy: with soul equipment, or with everything else.</summary>
    public static IEnumerator Send(UICharacter copy, bool isSoul, Action succeeded)
    {
        var id = copy.MemberId.ToString();
        return isSoul
            ? Connection.Change<EqSoulEq.Response>(answer => EqSoulEq.Request.Fetch(answer, id, copy.EquipItemList.GetValueOrDefault(EquipPosition.SoulEquip)?.MemberId ?? "0"), succeeded)
            : Connection.Change<Eq.Response>(answer => Eq.Request.Fetch(answer, new() { t_member_card_id = id, t_member_eq_id = copy.MakeEquipedIdList() }), succeeded);
    }
}
