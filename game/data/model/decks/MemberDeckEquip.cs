namespace Game.Data.Model;

/// <summary>The equipment that was saved with a deck.</summary>
public sealed class MemberDeckEquip : IModel, IRecordHooks
{
    public int id;
    public int t_member_deck_id;

    // One entry a unit in each of these.
    public List<string> t_member_card_ids = [];
    public List<EquipSaveParams> t_member_eq_list = [];
    public List<string> t_member_soul_eq_list = [];
    public List<int> t_member_soul_eq_command_list = [];

    /// <summary>What each unit wears: owned unit, place, owned equipment (0 for none).</summary>
    public readonly Dictionary<string, Dictionary<EquipPosition, int>> EquipSaveParamList = [];

    public string GetKey() => t_member_deck_id.ToString();

    void IRecordHooks.OnAfterReading()
    {
        EquipSaveParamList.Clear();
        for (var unit = 0; unit < t_member_card_ids.Count; unit++)
        {
            var worn = t_member_eq_list.ElementAtOrDefault(unit)?.ToMap() ?? [];
            worn[EquipPosition.SoulEquip] = int.TryParse(t_member_soul_eq_list.ElementAtOrDefault(unit), out var soul) ? soul : 0;
            EquipSaveParamList[t_member_card_ids[unit]] = worn;
        }
        t_member_eq_list = [];
    }

    void IRecordHooks.OnBeforeWriting() => t_member_eq_list = t_member_card_ids
        .Select(card => EquipSaveParams.From(EquipSaveParamList.GetValueOrDefault(card) ?? []))
        .ToList();

    /// <summary>What one unit wears, its soul equipment aside, as it stands in an answer.</summary>
    public sealed class EquipSaveParams
    {
        public List<int> key = [];
        public List<int> eq_ids = [];

        internal static EquipSaveParams From(Dictionary<EquipPosition, int> worn)
        {
            var positions = Enum.GetValues<EquipPosition>().Where(position => position != EquipPosition.SoulEquip).ToList();
            return new EquipSaveParams
            {
                key = positions.Select(position => (int)position).ToList(),
                eq_ids = positions.Select(position => worn.GetValueOrDefault(position)).ToList(),
            };
        }

        internal Dictionary<EquipPosition, int> ToMap() =>
            key.Zip(eq_ids).ToDictionary(pair => (EquipPosition)pair.First, pair => pair.Second);
    }
}
