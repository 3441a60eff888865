namespace Game.Data;

/// <summary>Gives a saved record its place in the game: one of a kind, loaded when it is first asked for.</summary>
public abstract class SaveRecord<T>(string name, int version = 100) : BaseLocalSaveData where T : SaveRecord<T>
{
    static readonly LocalSaveDataManager.Type Slot = LocalSaveDataManager.TypeOf<T>();

    /// <summary>The record in memory, read from its file as long as it has not been.</summary>
    public static T Instance
    {
        get
        {
            if (!Current.isLoad && !Current.isMissing)
                Current.isMissing = Load() == null;
            return Current;
        }
    }

    static LocalSaveDataManager Manager => LocalSaveDataManager.Instance!;

    static T Current => (T)Manager.GetSaveData(Slot);

    public static void Save() => Manager.Save(Slot);

    /// <summary>Saves it as it is now, without holding up the frame.</summary>
    public static void SaveBeside() => Manager.SaveBeside(Slot);

    /// <summary>Reads the record anew; null when there is no readable file.</summary>
    public static T? Load() => (T?)Manager.Load(Slot);

    public static void Delete() => Manager.Delete(Slot);

    public static bool IsExist() => Current.isLoad || Manager.IsExistData(Slot);

    public override string GetKey() => $"{name}_v{version}";
}
