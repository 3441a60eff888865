/*
 * Lists the tables of the master data, binding each table's number to the type of its rows. Code
 * that loads or saves them can go through the list without knowing the row types, since
 * MasterTable hides them.
 */
using static Game.Data.MasterDataFile;

namespace Game.Data;

/// <summary>The master data: everything about the game that is the same for all players.</summary>
public static class MasterTables
{
    /// <summary>
    /// The database is asked for rows by type alone, so a new entry needs a row type of its own. A
    /// prepare action runs on each row in the background, before registration, and must not count
    /// on the database having the new rows; onRegistered runs after they are in.
    /// </summary>
    public static readonly IReadOnlyList<MasterTable> All =
    [
        new MasterTable<Tips>(M_HELP_TIPS),
        new MasterTable<Personal>(M_AI_PRESONALS),
        new MasterTable<AI>(M_AIS),
        new MasterTable<Unit>(M_CARDS),
        new MasterTable<CharaCommand>(M_COMMAND_ACTIVES),
        new MasterTable<PassiveSkill>(M_COMMAND_PASSIVES, prepare: static skill => skill.Expand()),
        new MasterTable<UISkillRange>(M_COMMAND_RANGE_UIS),
        new MasterTable<CharaCommandRange>(M_COMMAND_RANGES),
        new MasterTable<Equipment>(M_EQS),
        new MasterTable<EventStage>(M_EVENT_STAGES),
        new MasterTable<EventWaveMap>(M_EVENT_WAVE_MAPS),
        new MasterTable<FormationLvs>(M_FORMATION_LVS),
        new MasterTable<Formation>(M_FORMATIONS),
        new MasterTable<Gimmick>(M_GIMMICKS),
        new MasterTable<Item>(M_ITEMS),
        new MasterTable<Levels>(M_LEVELS, onRegistered: Levels.GroupCurves),
        new MasterTable<MasekiBase>(M_MASEKI_BASES),
        new MasterTable<Monster>(M_MONSTERS),
        new MasterTable<QuestChapter>(M_QUEST_CHAPTERS),
        new MasterTable<QuestEpisode>(M_QUEST_EPISODES),
        new MasterTable<QuestStageMission>(M_QUEST_STAGE_MISSIONS),
        new MasterTable<Stage>(M_QUEST_STAGES),
        new MasterTable<WaveMap>(M_QUEST_WAVE_MAPS),
        new MasterTable<Phylons>(M_PHYLONS),
    ];
}
