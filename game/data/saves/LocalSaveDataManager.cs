namespace Game.Data;

/// <summary>Holds the records that the game keeps on the device, one of each type.</summary>
public sealed class LocalSaveDataManager : SingletonBehaviour<LocalSaveDataManager>
{
    // In the order of their numbers.
    static readonly System.Type[] Types =
    [
        typeof(MainLocalSaveData),
        typeof(BattleLocalSaveData),
        typeof(MemberAccount),
        typeof(MemberAchievement),
        typeof(CharaSortLocalSaveData),
        typeof(DeckSelectLocalSaveData),
        typeof(EquipDisplayConditionLocalSaveData),
        typeof(ArenaLocalSaveData),
        typeof(WorldBossAlreadyOpenFlgLocalSaveData),
        typeof(NetworkAuthenticationAccountSaveData),
        typeof(ServerCompositionSaveData),
    ];

    bool hasTold;
    readonly BaseLocalSaveData[] records = [.. Types.Select(type => (BaseLocalSaveData)Activator.CreateInstance(type)!)];

    public enum Type
    {
        Main = 0,
        Battle = 1,
        MemberAccount = 2,
        MemberAchievement = 3,
        UnitSort = 4,
        DeckNo = 5,
        EquipDispCondition = 6,
        Arena = 7,
        WorldBossAlreadyOpenFlg = 8,
        NetworkAuthenticationAccount = 9,
        NetworkServerComposition = 10,
    }

    /// <summary>Something of the player's could not be written. The game goes on with what it has in memory.</summary>
    public event Action? SaveFailed;

    protected override void OnCreated()
    {
        base.OnCreated();
        LocalSaveLoad.GetReady();
    }

    /// <summary>The record in memory; no file is touched.</summary>
    public BaseLocalSaveData GetSaveData(Type type) => records[(int)type];

    public void Save(Type type)
    {
        if (!WholeFile.Try(type.ToString(), () => LocalSaveLoad.Save(GetSaveData(type))))
            Guard.RunAll(SaveFailed);
    }

    /// <summary>A battle is saved at each turn: that it can't be is told once, until there is room again.</summary>
    public void SaveBeside(Type type) => LocalSaveLoad.SaveBeside(GetSaveData(type)).Then(saving =>
    {
        if (!saving.Result && !hasTold)
            Guard.RunAll(SaveFailed);
        hasTold = !saving.Result;
    });

    /// <summary>Puts the record's file in the place of the record in memory; null when there is no readable file.</summary>
    public BaseLocalSaveData? Load(Type type)
    {
        var loaded = LocalSaveLoad.Load(GetSaveData(type));
        if (loaded != null)
            records[(int)type] = loaded;
        return loaded;
    }

    public bool IsExistData(Type type) => LocalSaveLoad.IsExistData(GetSaveData(type));

    /// <summary>Without a file nothing happens, and the record in memory keeps its values. A file that another program holds stays.</summary>
    public void Delete(Type type)
    {
        var record = GetSaveData(type);
        if (!record.isLoad && !IsExistData(type))
            return;
        record.Clear();
        WholeFile.Try(type.ToString(), () => LocalSaveLoad.Delete(record));
    }

    internal static Type TypeOf<T>() where T : BaseLocalSaveData => (Type)Array.IndexOf(Types, typeof(T));
}
