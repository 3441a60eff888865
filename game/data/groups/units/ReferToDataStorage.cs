namespace Game.Data;

/// <summary>The player's own equipment, as the pages of the home scene share it; elsewhere from the records.</summary>
public sealed class ReferToDataStorage : IRequiredDataAcquisition
{
    public IEnumerable<EquipData> GetEquippedData(MemberCard card)
    {
        if (DataStorageWhenChangeScenePrefab.Instance is not { } cache)
            return ReferToDatabase.CreateUseMyDB().GetEquippedData(card);
        var id = card.GetKey();
        return cache.Equip.WornBy(id).Concat(cache.SoulEquip.WornBy(id).Take(1));
    }
}
