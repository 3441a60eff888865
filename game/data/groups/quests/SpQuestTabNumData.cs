namespace Game.Data;

/// <summary>The tab that was last open on each of the two event dungeon pages.</summary>
public static class SpQuestTabNumData
{
    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public static void RegisterTabNum(int number, DungeonMode mode) =>
        Mine.Register(new TabNum { SPQuestTagerNum = number, dungeonCanvasMode = (int)mode });

    /// <summary>The first one as long as none was chosen.</summary>
    public static int FindTabNum(DungeonMode mode) => Mine.GetOrNull<TabNum>(TabNum.KeyOf((int)mode))?.SPQuestTagerNum ?? 0;

    sealed class TabNum : IModel
    {
        public int SPQuestTagerNum;
        public int dungeonCanvasMode;

        public static string KeyOf(int mode) => $"scene_transition_sp_tab_num_{mode}";

        public string GetKey() => KeyOf(dungeonCanvasMode);
    }
}
