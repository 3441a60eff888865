/*
 * Shares what the answers of Notice and PreLoad have in common. Subclasses pass their changes,
 * which are wrapped as the player's own, and an Extra that derives from HomeExtra. On receipt, the
 * flat fields of that Extra are sorted into three records for the arena, the world boss and the
 * sealed features.
 */
namespace Game.Net.Api.Homej;

/// <summary>An answer that says what the home screen shows, and which features are open.</summary>
public abstract class HomeResponse<TExtra>(params Change[] changes) : ApiResponse<TExtra>(Mine(changes)) where TExtra : HomeExtra, new()
{
    protected static readonly Records<MemberNotices> Notices = new("t_member_notice");

    /// <summary>
    /// An override has to call this one, or the three records keep their former state.
    /// </summary>
    protected override void OnReceived()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        mine.Register(new ArenaButtonText
        {
            arena_open = extra.arena_open,
            arena_result = extra.arena_result,
            arena_msg = extra.arena_msg,
        });
        // Only 1 counts as in session; 0 or 2 would both give false.
        mine.Register(new WorldBossInSession
        {
            world_boss_in_session = extra.worldboss_in_session == 1,
            m_world_boss_id = extra.m_world_boss_id,
        });
        mine.Register(new SealedData
        {
            SealedRebirth = extra.close_rebirth,
            SealedSoulEquip = extra.close_soul_eq,
            SealedSoulEquipEnhItem = extra.close_soul_eq_enh_item,
        });
    }
}

public abstract class HomeExtra
{
    public int arena_open;
    public int arena_result;
    public string arena_msg = "";
    public int close_rebirth;
    public int close_soul_eq;
    public int close_soul_eq_enh_item;
    public int worldboss_in_session;
    public string m_world_boss_id = "";
}
