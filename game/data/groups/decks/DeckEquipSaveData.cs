namespace Game.Data;

/// <summary>The equipment that was saved with a deck, and how it fits the deck of today.</summary>
public sealed class DeckEquipSaveData(string deckId)
{
    MemberDeckEquip saved = Find(deckId);

    static DataStorageWhenChangeScenePrefab Cache => DataStorageWhenChangeScenePrefab.Instance!;

    public void Reload() => saved = Find(deckId);

    /// <summary>A unit of the saved set, if the player still owns it.</summary>
    public UICharacter? GetCharacter(int cardId) =>
        saved.t_member_card_ids.Contains(cardId.ToString()) ? Cache.HaveUnitList.GetValueOrDefault(cardId) : null;

    /// <summary>What the set has a unit wear; pieces that are gone leave their places empty.</summary>
    public Dictionary<EquipPosition, EquipData?> GetEquipList(int cardId) =>
        saved.EquipSaveParamList.GetValueOrDefault(cardId.ToString(), []).ToDictionary(
            worn => worn.Key,
            worn => worn.Key == EquipPosition.SoulEquip ? Cache.SoulEquip.SelectById(worn.Value) : Cache.Equip.SelectById(worn.Value));

    /// <summary>
    /// Lays the saved units over the places of a deck: those in the deck stay where they are, the others take the places
    /// that are left, as far as there are any.
    /// </summary>
    public List<int> SortEquipSet(List<int> deck, out List<int> notInDeck)
    {
        var units = saved.EquipSaveParamList.Keys.Select(id => (int)Ids.Number(id)).ToList();
        var places = deck.Select(id => units.Contains(id) ? id : 0).ToList();
        notInDeck = units.Except(deck).ToList();
        foreach (var unit in notInDeck)
            if (places.IndexOf(0) is >= 0 and var free)
                places[free] = unit;
        return places;
    }

    /// <summary>Whether a unit wears exactly what was saved for it.</summary>
    public bool IsWorn(int cardId)
    {
        var (saved, worn) = (GetEquipList(cardId), Cache.HaveUnitList.GetValueOrDefault(cardId)?.EquipItemList ?? []);
        return Equip.EquipPositionList.All(position => saved.GetValueOrDefault(position)?.MemberId == worn.GetValueOrDefault(position)?.MemberId);
    }

    static MemberDeckEquip Find(string id) => DatabaseUser.CreateAsMyAccount().GetOrNull<MemberDeckEquip>(id)
        ?? new MemberDeckEquip { t_member_deck_id = (int)Ids.Number(id) };
}
