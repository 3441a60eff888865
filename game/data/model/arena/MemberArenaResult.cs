/*
 * Plain values of one player's standing, keyed by the member alone, so results of two arenas for
 * one member share a key.
 */
namespace Game.Data.Model;

/// <summary>How the player stands in the arena.</summary>
public sealed class MemberArenaResult : IModel
{
    public int t_member_id;
    public int m_arena_id;
    public int point;
    public int num_battle, num_win, num_lose;
    public int open_rank;
    public int rank;
    public int mission_total, mission_num;
    public string arena_name = "";
    public int pic_id;
    public int win;
    public int all_battle_num;

    public string GetKey() => t_member_id.ToString();
}
