namespace Game.Data;

/// <summary>The numbered tables of the master data, and where the device keeps them.</summary>
public static class MasterDataFile
{
    public const int M_AI_PRESONALS = 1;
    public const int M_AIS = 2;
    public const int M_CARDS = 3;
    public const int M_COMMAND_ACTIVES = 4;
    public const int M_COMMAND_PASSIVES = 5;
    public const int M_COMMAND_RANGE_UIS = 6;
    public const int M_COMMAND_RANGES = 7;
    public const int M_EQS = 9;
    public const int M_EVENT_STAGES = 10;
    public const int M_EVENT_WAVE_MAPS = 11;
    public const int M_FORMATION_LVS = 12;
    public const int M_FORMATIONS = 13;
    public const int M_GIMMICKS = 14;
    public const int M_HELP_TIPS = 15;
    public const int M_ITEMS = 16;
    public const int M_LEVELS = 17;
    public const int M_MASEKI_BASES = 18;
    public const int M_MONSTERS = 19;
    public const int M_QUEST_CHAPTERS = 20;
    public const int M_QUEST_EPISODES = 21;
    public const int M_QUEST_STAGE_MISSIONS = 22;
    public const int M_QUEST_STAGES = 23;
    public const int M_QUEST_WAVE_MAPS = 24;
    public const int M_PHYLONS = 25;

    /// <summary>Not a table: the equipment that the player has not looked at.</summary>
    public const int EXTRA_EQUIP_NEW_IDS = 100;

    static DirectoryInfo Folder => Directory.CreateDirectory(Path.Combine(Live.Device.DataFolder, "Data"));

    /// <summary>The file of a table; its folder exists.</summary>
    public static string GetFilePath(int id) => Path.Combine(Folder.FullName, $"data{id}.dat");

    /// <summary>Deletes every file; the next loading of the game fetches the tables anew.</summary>
    public static void DeleteAll()
    {
        foreach (var file in Folder.EnumerateFiles())
        {
            file.IsReadOnly = false;
            file.Delete();
        }
    }
}
