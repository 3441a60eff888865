using System.Collections.Concurrent;
using System.Text.Json;

namespace Game.Data;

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
    /// <returns>Whether it could be written.</returns>
    public static Pending<bool> SaveBeside(BaseLocalSaveData record)
    {
        record.SaveDateTime = DateTime.Now.Ticks;
        record.isLoad = true;
        var (path, content, keys, vector) = (PathOf(record), RecordJson.WriteUtf8(record).ToArray(), SaveKey.All(), SaveEnvelope.CreateVector());
        var saving = writing.GetValueOrDefault(path, Task.CompletedTask)
            .ContinueWith(_ => WholeFile.Try(path, () => WriteTwins(path, content, keys, vector)), TaskScheduler.Default);
        writing[path] = saving;
        return Live.Stage.Background.Await(saving);
    }

    public static void Save(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        record.SaveDateTime = DateTime.Now.Ticks;
        record.isLoad = true;
        WriteFile(PathOf(record), record);
    }

    /// <summary>The record as its file holds it, or null when there is no readable file.</summary>
    public static BaseLocalSaveData? Load(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        var loaded = (BaseLocalSaveData?)Read(PathOf(record), record.GetType());
        if (loaded != null)
            loaded.isLoad = true;
        return loaded;
    }

    public static bool IsExistData(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        return TwinFile.Exists(PathOf(record));
    }

    public static void Delete(BaseLocalSaveData record)
    {
        Finish(PathOf(record));
        TwinFile.Delete(PathOf(record));
    }

    public static void WriteFile(string path, object record) => WriteTwins(path, RecordJson.WriteUtf8(record), SaveKey.All(), SaveEnvelope.CreateVector());

    public static T? ReadEncryptedFile<T>(string path) where T : class => (T?)Read(path, typeof(T));

    /// <summary>A file that can be had again, and so has no copy. For any thread; key and vector come from the game's own.</summary>
    internal static void WriteFile(string path, object record, byte[] key, byte[] vector) =>
        TwinFile.WriteOne(path, SaveEnvelope.Seal(RecordJson.WriteUtf8(record), key, vector));

    internal static T? ReadEncryptedFile<T>(string path, byte[][] keys) where T : class =>
        TwinFile.TryRead(path, file => (T)Open(file, typeof(T), keys));

    static object? Read(string path, Type type)
    {
        var keys = SaveKey.All();
        return TwinFile.Read(path, file => Open(file, type, keys));
    }

    /// <summary>Reads with the first key that fits: another may have been chosen since the file was written.</summary>
    static object Open(byte[] file, Type type, byte[][] keys)
    {
        for (var i = 0; ; i++)
        {
            try
            {
                return RecordJson.Read(type, SaveEnvelope.Open(file, keys[i]));
            }
            catch (InvalidDataException) when (i + 1 < keys.Length)
            {
                // The next one, then.
            }
            catch (JsonException error)
            {
                if (i + 1 == keys.Length)
                    throw new InvalidDataException(error.Message, error);
            }
        }
    }

    /// <summary>The copy always has the data folder's own key, so that it can be read without the setting.</summary>
    static void WriteTwins(string path, ReadOnlySpan<byte> content, byte[][] keys, byte[] vector)
    {
        var file = SaveEnvelope.Seal(content, keys[0], vector);
        TwinFile.Write(path, file, keys.Length == 1 ? file : SaveEnvelope.Seal(content, keys[^1], vector));
    }

    static void Finish(string path)
    {
        if (writing.TryRemove(path, out var task))
            task.Wait();
    }

    static string PathOf(BaseLocalSaveData record) => Path.Combine(Live.Device.DataFolder, record.GetKey() + ".dat");
}
