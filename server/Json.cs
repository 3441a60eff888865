/*
 * Turns records and plain lists into JSON nodes, with RecordJson supplying the type information
 * for records.
 */
using System.Text.Json;

namespace Server;

/// <summary>Puts records into answers.</summary>
static class Json
{
    /// <summary>
    /// Looks the type up by what the record really is, since IRecord alone wouldn't tell its
    /// fields. A record type that RecordJson doesn't list has no type information, and the call
    /// throws.
    /// </summary>
    public static JsonNode Write(IRecord record) => JsonSerializer.SerializeToNode(record, RecordJson.Default.GetTypeInfo(record.GetType())!)!;

    public static JsonArray Write(IEnumerable<IRecord> records) => [.. records.Select(Write)];

    public static JsonArray Texts(IEnumerable<string> texts) => [.. texts.Select(text => JsonValue.Create(text))];

    public static JsonArray Numbers(IEnumerable<int> numbers) => [.. numbers.Select(number => JsonValue.Create(number))];
}
