/*
 * Keeps one entry of fallen units for each wave, sorted by wave number. ResetResultDataParam
 * starts a wave afresh, UpdateParam fills the entry of the current wave, and the total lists join
 * all entries in the order of waves. The list getters and setters carry the entries out and back
 * in as clones.
 */
namespace Game.Battle;

/// <summary>Keeps who fell in each wave, and what the player owned before the battle.</summary>
public sealed partial class BattleResultDataManager
{
    readonly BattleController battle;
    readonly SortedDictionary<int, ResultDataParam> m_resultDataParamDict = [];

    public BattleResultDataManager(BattleController battle)
    {
        // Read just once, so this object has to be made before the battle's rewards reach the
        // player's items.
        this.battle = battle;
        (OldCoin, OldMana) = (NumberOf(ServerConst.ITEM_ID_POINT), NumberOf(ServerConst.ITEM_ID_MANA));
    }

    /// <summary>The result screens count up from these.</summary>
    public int OldCoin { get; }

    public int OldMana { get; }

    public ResultDataParam GetResultDataParam(int wave)
    {
        if (!m_resultDataParamDict.TryGetValue(wave, out var entry))
            m_resultDataParamDict[wave] = entry = new ResultDataParam();
        return entry;
    }

    /// <summary>A wave begins, perhaps not for the first time.</summary>
    public void ResetResultDataParam(int wave) => m_resultDataParamDict[wave] = new ResultDataParam();

    /// <summary>These units leave the field. Each counts once a wave.</summary>
    public void UpdateParam(IEnumerable<Character> dead)
    {
        var entry = GetResultDataParam(battle.Param.CurrentWaveNum);
        foreach (var unit in dead)
        {
            // A valid monster id decides first, whatever the side. Without one, only units of the
            // player are noted, by CharId.
            if (unit.Status.monster_id != Character_status.INVALID_MONSTER_ID)
                AddOnce(entry.deadEnemyCharaList, unit.Status.monster_id);
            else if (unit.Faction.HasFlag(FACTION.PLAYER))
                AddOnce(entry.deadPlayerCharaList, unit.Status.CharId);
        }
    }

    /// <summary>
    /// A unit counts once a wave but not once a battle: if it falls in waves 0 and 1, its id is
    /// here twice.
    /// </summary>
    public List<long> GetTotalDeadPlayerList() => [.. m_resultDataParamDict.Values.SelectMany(wave => wave.deadPlayerCharaList)];

    public List<long> GetTotalKillsList() => [.. m_resultDataParamDict.Values.SelectMany(wave => wave.deadEnemyCharaList)];

    public List<ResultDataParam> GetResultDataParamList() => [.. m_resultDataParamDict.Values.Select(wave => wave.Clone())];

    public void SetResultDataParamList(List<ResultDataParam> waves)
    {
        m_resultDataParamDict.Clear();
        // The place in the list becomes the wave number, so numbers survive saving only if the
        // entries ran from 0 without a gap.
        for (var wave = 0; wave < waves.Count; wave++)
            m_resultDataParamDict[wave] = waves[wave].Clone();
    }

    static void AddOnce(List<long> list, long id)
    {
        if (!list.Contains(id))
            list.Add(id);
    }

    static int NumberOf(int item) => DataBaseManagerUtility.GetData<MemberItem>(item)?.item_num ?? 0;
}
