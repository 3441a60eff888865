using System.Collections.Concurrent;
using System.Text.Json;
using Game.Data;

namespace Game.Data.Local;

/// <summary>Keeps records in enciphered files.</summary>
public static class LocalSaveLoad
{
    // What is being written beside the game, by path.
    static readonly ConcurrentDictionary<string, Task> writing = new();

    /// <summary>Reading and enciphering take long when they are first used; on another thread, no picture waits for them.</summary>
    public static void GetReady()
    {
        Live.Stage.Quitting += static () => Task.WaitAll([.. writing.Values]);
        Live.Stage.Background.Run(() =>
            SaveEnvelope.Open(SaveEnvelope.Seal(RecordJson.WriteUtf8(new MainLocalSaveData()), SaveKey.Blank, SaveEnvelope.CreateVector()), SaveKey.Blank));
    }

    /// <summary>
    /// The record as it is now goes into its file while the game plays on: a battle is too large for a frame. Whoever
    /// reads it waits for that, and so does the end of the game.
    /// </summary>
    public static void SaveBeside(BaseLocalSaveData record)
    {
        record.SaveDateTime = DateTime.Now.Ticks;
        record.isLoad = true;
        var (path, content, key, vector) = (PathOf(record), RecordJson.WriteUtf8(record).ToArray(), SaveKey.Get(), SaveEnvelope.CreateVector());
        writing[path] = writing.GetValueOrDefault(path, Task.CompletedTask).ContinueWith(_ => Write(), TaskScheduler.Default);

        void Write()
        {
            try
            {
                WriteSealed(path, SaveEnvelope.Seal(content, key, vector));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error($"{path} can't be written: {error.Message}");
            }
        }
    }

    public static void Save(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        record.SaveDateTime = DateTime.Now.Ticks;
        WriteFile(PathOf(record), record);
        record.isLoad = true;
    }

    /// <summary>The record as its file holds it, or null when there is no readable file.</summary>
    public static BaseLocalSaveData? Load(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        var loaded = (BaseLocalSaveData?)ReadEncryptedFile(PathOf(record), record.GetType(), SaveKey.Get());
        if (loaded != null)
            loaded.isLoad = true;
        return loaded;
    }

    public static bool IsExistData(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        return File.Exists(PathOf(record));
    }

    public static void Delete(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        File.Delete(PathOf(record));
    }

    public static void WriteFile(string path, object record) => WriteFile(path, record, SaveKey.Get(), SaveEnvelope.CreateVector());

    /// <summary>For any thread; key and vector come from the game's own.</summary>
    internal static void WriteFile(string path, object record, byte[] key, byte[] vector) =>
        WriteSealed(path, SaveEnvelope.Seal(RecordJson.WriteUtf8(record), key, vector));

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

    static void WriteSealed(string path, byte[] content) => WholeFile.Write(path, file => file.Write(content));

    static void Finish(string path)
    {
        if (writing.TryRemove(path, out var task))
            task.Wait();
    }

    static string PathOf(BaseLocalSaveData record) => Path.Combine(Live.Device.DataFolder, record.GetKey() + ".dat");
}
