/*
 * Holds the six bonuses of one rarity, which is also the key.
 */
namespace Game.Data.Model;

/// <summary>What an ace of some rarity gains.</summary>
public sealed class ArenaAceBonus : IModel
{
    public int target_rare;
    public int hp_bonus, atk_bonus, def_bonus, spd_bonus, cri_per_bonus, cri_damage_bonus;

    public string GetKey() => target_rare.ToString();

    /// <summary>
    /// Callers by index depend on this order, with hp first.
    /// </summary>
    public List<int> GetDataList() => [hp_bonus, atk_bonus, def_bonus, spd_bonus, cri_per_bonus, cri_damage_bonus];
}
