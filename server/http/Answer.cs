using System.Buffers;
using System.Text.Json;

namespace Server.Http;

/// <summary>What goes back to the client: by itself every record that a request changed, and whatever its handler adds.</summary>
sealed class Answer
{
    readonly HashSet<IRecordTable> whole = [];
    readonly HashSet<IRecordTable> turned = [];

    /// <summary>Records that aren't the player's own, beside those that changed.</summary>
    public JsonObject Replace { get; } = [];

    /// <summary>Values that the client hands to the screen that asked.</summary>
    public JsonObject Extra { get; } = [];

    /// <summary>The numbers on the badges at home, as they are after this request.</summary>
    public JsonObject? News { get; set; }

    /// <summary>By this the game says that the player has seen what this request has brought.</summary>
    public int ResultNumber { get; set; }

    /// <summary>All records of these kinds, changed or not.</summary>
    public void Send(params ReadOnlySpan<IRecordTable> tables) => whole.UnionWith(tables.ToArray());

    /// <summary>Here the client reads one record where it reads a list everywhere else, or the other way round.</summary>
    public void Turn(IRecordTable table) => turned.Add(table);

    internal ReadOnlyMemory<byte> Write(long timestamp, Player? player, List<TableChanges> changed) => Write(timestamp, 0, writer =>
    {
        writer.WriteStartArray("replace");
        if (player != null)
            WriteReplace(writer, player, changed);
        writer.WriteEndArray();
        if (player != null)
            WriteDelete(writer, player, changed.FindAll(changes => changes.Removed.Count > 0 && !IsHidden(changes.Table)));
        writer.WritePropertyName("extra");
        Extra.WriteTo(writer);
        if (ResultNumber > 0)
            writer.WriteNumber("result_no", ResultNumber);
        if (News == null)
            return;
        writer.WritePropertyName("news");
        News.WriteTo(writer);
    });

    internal ReadOnlyMemory<byte> WriteRefusal(long timestamp, int errorCode) => Write(timestamp, errorCode, writer =>
    {
        writer.WritePropertyName("extra");
        Extra.WriteTo(writer);
    });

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

    void WriteReplace(Utf8JsonWriter writer, Player player, List<TableChanges> changed)
    {
        writer.WriteStartObject();
        writer.WriteNumber("t_member_id", player.Id);
        foreach (var table in whole)
            WriteRows(writer, table, table.Rows);
        foreach (var changes in changed.Where(changes => !whole.Contains(changes.Table) && !IsHidden(changes.Table)))
            WriteRows(writer, changes.Table, changes.Written.Values);
        foreach (var (key, value) in Replace)
        {
            writer.WritePropertyName(key);
            value!.WriteTo(writer);
        }
        writer.WriteEndObject();
    }

    void WriteRows(Utf8JsonWriter writer, IRecordTable table, IReadOnlyCollection<byte[]> rows)
    {
        var isSingle = table.Shape.HasFlag(RecordShape.Single) != turned.Contains(table);
        if (rows.Count == 0 && (isSingle || !whole.Contains(table)))
            return;

        writer.WritePropertyName(table.Kind);
        if (!isSingle)
            writer.WriteStartArray();
        foreach (var row in isSingle ? rows.Take(1) : rows)
            writer.WriteRawValue(row, skipInputValidation: true);
        if (!isSingle)
            writer.WriteEndArray();
    }

    static void WriteDelete(Utf8JsonWriter writer, Player player, List<TableChanges> changed)
    {
        if (changed.Count == 0)
            return;

        writer.WriteStartArray("delete");
        writer.WriteStartObject();
        writer.WriteNumber("t_member_id", player.Id);
        foreach (var changes in changed)
        {
            writer.WriteStartArray(changes.Table.Kind);
            foreach (var key in changes.Removed)
            {
                if (changes.Table.Shape.HasFlag(RecordShape.Numbered))
                    writer.WriteNumberValue(long.Parse(key));
                else
                    writer.WriteStringValue(key);
            }
            writer.WriteEndArray();
        }
        writer.WriteEndObject();
        writer.WriteEndArray();
    }

    static bool IsHidden(IRecordTable table) => table.Shape.HasFlag(RecordShape.Hidden);
}
