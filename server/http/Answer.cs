using System.Buffers;
using System.Text.Json;
using System.Text.Json.Nodes;
using Server.Store;

namespace Server.Http;

/// <summary>What goes back to the client: by itself every record that a request changed, and whatever its handler adds.</summary>
public sealed class Answer
{
    readonly HashSet<IRecordTable> whole = [];

    /// <summary>Records that aren't the player's own, beside those that changed.</summary>
    public JsonObject Replace { get; } = [];

    /// <summary>Values that the client hands to the screen that asked.</summary>
    public JsonObject Extra { get; } = [];

    /// <summary>All records of these kinds, changed or not.</summary>
    public void Send(params ReadOnlySpan<IRecordTable> tables) => whole.UnionWith(tables.ToArray());

    internal ReadOnlyMemory<byte> Write(long timestamp, Player? player, List<(IRecordTable Table, List<Change> Changes)> changed) =>
        Write(timestamp, 0, writer =>
        {
            writer.WriteStartArray("replace");
            if (player != null)
                WriteReplace(writer, player, changed);
            writer.WriteEndArray();
            WriteDelete(writer, player, changed);
            writer.WritePropertyName("extra");
            Extra.WriteTo(writer);
        });

    internal static ReadOnlyMemory<byte> WriteRefusal(long timestamp, int errorCode) => Write(timestamp, errorCode, _ => { });

    static ReadOnlyMemory<byte> Write(long timestamp, int errorCode, Action<Utf8JsonWriter> writeData)
    {
        var buffer = new ArrayBufferWriter<byte>(1024);
        using var writer = new Utf8JsonWriter(buffer);
        writer.WriteStartObject();
        writer.WriteNumber("status_cd", 200);
        writer.WriteNumber("error_cd", errorCode);
        writer.WriteString("timestamp", timestamp.ToString());
        writer.WriteStartObject("data");
        writeData(writer);
        writer.WriteEndObject();
        writer.WriteEndObject();
        writer.Flush();
        return buffer.WrittenMemory;
    }

    void WriteReplace(Utf8JsonWriter writer, Player player, List<(IRecordTable Table, List<Change> Changes)> changed)
    {
        writer.WriteStartObject();
        writer.WriteNumber("t_member_id", player.Id);
        foreach (var table in whole)
            WriteRows(writer, table, table.Rows);
        foreach (var (table, changes) in changed)
        {
            var rows = changes.Where(change => change.Json != null).Select(change => change.Json!).ToList();
            if (rows.Count > 0 && !whole.Contains(table))
                WriteRows(writer, table, rows);
        }
        foreach (var (key, value) in Replace)
        {
            writer.WritePropertyName(key);
            value!.WriteTo(writer);
        }
        writer.WriteEndObject();
    }

    static void WriteRows(Utf8JsonWriter writer, IRecordTable table, IReadOnlyCollection<byte[]> rows)
    {
        if (table.IsSingle && rows.Count == 0)
            return;
        writer.WritePropertyName(table.Kind);
        if (!table.IsSingle)
            writer.WriteStartArray();
        foreach (var row in rows)
            writer.WriteRawValue(row, skipInputValidation: true);
        if (!table.IsSingle)
            writer.WriteEndArray();
    }

    static void WriteDelete(Utf8JsonWriter writer, Player? player, List<(IRecordTable Table, List<Change> Changes)> changed)
    {
        var removed = changed.Where(entry => entry.Changes.Exists(change => change.Json == null)).ToList();
        if (removed.Count == 0)
            return;
        writer.WriteStartArray("delete");
        writer.WriteStartObject();
        writer.WriteNumber("t_member_id", player!.Id);
        foreach (var (table, changes) in removed)
        {
            writer.WriteStartArray(table.Kind);
            foreach (var change in changes.Where(change => change.Json == null))
            {
                if (table.HasNumbers)
                    writer.WriteNumberValue(long.Parse(change.Key));
                else
                    writer.WriteStringValue(change.Key);
            }
            writer.WriteEndArray();
        }
        writer.WriteEndObject();
        writer.WriteEndArray();
    }
}
