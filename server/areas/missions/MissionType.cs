/*
 * Numbers that link a mission's mission_type to its count: written as text they are counter ids,
 * though Missions works some out from the player's records or from other missions instead.
 */
namespace Server.Areas;

/// <summary>What missions count.</summary>
static class MissionType
{
    public const int ActPoints = 3;
    public const int ArenaBattles = 4;
    public const int EventBattles = 5;
    public const int BuildUps = 6;
    public const int Likes = 7;
    public const int OtherMissions = 8;
    public const int Rank = 101;
    public const int Stages = 102;
    public const int ArenaWins = 103;
    public const int Draws = 104;
    public const int Purchases = 105;
    public const int BuildUpsEver = 106;
    public const int UnitLevel = 110;
    public const int Units = 111;
    public const int Equipment = 112;
    public const int DailyMissions = 113;
}
