/*
 * Records which of a stage's three star missions are cleared, one counter for each, and turns them
 * into a list of mission numbers.
 */
namespace Game.Data.Model;

/// <summary>The star missions of a stage that a player has cleared.</summary>
public sealed class MemberStageMission : IModel
{
    public const int MissionNo1 = 1;
    public const int MissionNo2 = 2;
    public const int MissionNo3 = 3;

    public string id = "";
    public string m_quest_stage_id = "";
    public int mission1, mission2, mission3;

    public string GetKey() => id;

    public bool IsEqualId(string other) => id == other;

    /// <summary>
    /// Any value above 0 counts as cleared: mission1 = 1, mission2 = 0, mission3 = 1 gives [1, 3],
    /// in ascending order.
    /// </summary>
    public List<int> MakeClearNoList()
    {
        (int No, int Cleared)[] missions = [(MissionNo1, mission1), (MissionNo2, mission2), (MissionNo3, mission3)];
        return missions.Where(mission => mission.Cleared > 0).Select(mission => mission.No).ToList();
    }
}
