namespace Game.Data;

/// <summary>Where a unit's equipment is looked up.</summary>
public interface IRequiredDataAcquisition
{
    /// <summary>What the unit wears, soul equipment included.</summary>
    IEnumerable<EquipData> GetEquippedData(MemberCard card);
}
