using System.Text.Json;
using Game.Data;

namespace Game.Data.Local;

/// <summary>Keeps records in enciphered files.</summary>
public static class LocalSaveLoad
{
    /// <summary>Reading and enciphering take long when they are first used; on another thread, no picture waits for them.</summary>
    public static void GetReady() => Live.Stage.Background.Run(() =>
        SaveEnvelope.Open(SaveEnvelope.Seal(RecordJson.WriteUtf8(new MainLocalSaveData()), SaveKey.Blank, SaveEnvelope.CreateVector()), SaveKey.Blank));

    public static void Save(BaseLocalSaveData record)
    {
        record.SaveDateTime = DateTime.Now.Ticks;
        WriteFile(PathOf(record), record);
        record.isLoad = true;
    }

    /// <summary>The record as its file holds it, or null when there is no readable file.</summary>
    public static BaseLocalSaveData? Load(BaseLocalSaveData record)
    {
        var loaded = (BaseLocalSaveData?)ReadEncryptedFile(PathOf(record), record.GetType(), SaveKey.Get());
        if (loaded != null)
            loaded.isLoad = true;
        return loaded;
    }

    public static bool IsExistData(BaseLocalSaveData record) => File.Exists(PathOf(record));

    public static void Delete(BaseLocalSaveData record) => File.Delete(PathOf(record));

    public static void WriteFile(string path, object record) => WriteFile(path, record, SaveKey.Get(), SaveEnvelope.CreateVector());

    /// <summary>For any thread; key and vector come from the game's own.</summary>
    internal static void WriteFile(string path, object record, byte[] key, byte[] vector)
    {
        var content = SaveEnvelope.Seal(RecordJson.WriteUtf8(record), key, vector);
        WholeFile.Write(path, file => file.Write(content));
    }

    public static T? ReadEncryptedFile<T>(string path) where T : class => ReadEncryptedFile<T>(path, SaveKey.Get());

    internal static T? ReadEncryptedFile<T>(string path, byte[] key) where T : class => (T?)ReadEncryptedFile(path, typeof(T), key);

    /// <summary>What the file holds. A damaged one counts as missing, and is kept under another name.</summary>
    static object? ReadEncryptedFile(string path, Type type, byte[] key)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return RecordJson.Read(type, SaveEnvelope.Open(File.ReadAllBytes(path), key));
        }
        catch (Exception error) when (error is InvalidDataException or JsonException)
        {
            Log.Error($"{path} can't be read and was put aside: {error.Message}");
            File.Move(path, path + ".damaged", overwrite: true);
            return null;
        }
    }

    static string PathOf(BaseLocalSaveData record) => Path.Combine(Live.Device.DataFolder, record.GetKey() + ".dat");
}
