/*
 * Tells a player's runs against the same boss apart by joining boss and run number into the key,
 * as "7_2" for run 2 of boss "7".
 */
namespace Game.Data.Model;

/// <summary>How the player stands against a world boss in one of its runs.</summary>
public sealed class MemberWorldBoss : IModel
{
    public string m_world_boss_id = "";
    public int battle_count;
    public string t_member_id = "0";
    public int left_attack_num;
    public int attack_need_ap = -1;
    public int score;

    public static string CreateKey(string worldBossId, int battleCount) => $"{worldBossId}_{battleCount}";

    public string GetKey() => CreateKey(m_world_boss_id, battle_count);

    /// <summary>
    /// The initial -1 gives "-", while 0 is a real cost with its own text.
    /// </summary>
    public string GetAttackNeedApText() => attack_need_ap switch
    {
        > 0 => attack_need_ap.ToString(),
        0 => TextManager.Get(TextId.NOT_CONSUME),
        _ => "-",
    };
}
