/*
 * Carries the badge numbers as plain fields under the constant key "0", so all instances stand for
 * the same record.
 */
namespace Game.Data.Model;

/// <summary>The numbers on the home screen's badges.</summary>
public sealed class MemberNotices : IModel
{
    public int info_cnt;
    public int present_cnt;
    public int mission_cnt;
    public int mission_open;
    public string exploration_base = "";
    public int boss_atk_num;
    public int follow_like;
    public int free_gacha;

    public string GetKey() => "0";
}
