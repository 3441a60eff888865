using System.Text.Json;

namespace Server.Store;

/// <summary>One kind of a player's records, as the store sees it.</summary>
interface IRecordTable
{
    /// <summary>The key under which answers carry these records.</summary>
    string Kind { get; }

    RecordShape Shape { get; }

    /// <summary>The records as they were when changes were last looked for.</summary>
    IReadOnlyCollection<byte[]> Rows { get; }

    /// <summary>Takes a row as the database has it.</summary>
    void Load(string key, byte[] json);

    void Put(JsonElement record);

    TableChanges FindChanges();

    /// <summary>The changes are stored now.</summary>
    void Accept();

    /// <summary>The changes are not wanted.</summary>
    void Drop();
}
