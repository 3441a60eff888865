using System.Text.Json;
using System.Text.Json.Serialization;
using Server.Records;

namespace Server;

/// <summary>Readers and writers made at build time: the first request needn't wait for them.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, NumberHandling = JsonNumberHandling.AllowReadingFromString)]
[JsonSerializable(typeof(JsonElement))]
[JsonSerializable(typeof(Member))]
[JsonSerializable(typeof(MemberAccount))]
[JsonSerializable(typeof(PreMember))]
sealed partial class RecordJson : JsonSerializerContext;
