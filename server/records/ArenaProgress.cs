using System.Text.Json;
using System.Text.Json.Serialization;

namespace Server.Records;

/// <summary>What the player has reached against the ten opponents of an arena rank.</summary>
sealed class ArenaProgress : IRecord
{
    /// <summary>Stands where an opponent hasn't been met yet.</summary>
    public const int NotMet = -1;

    public string id = "";
    public string t_member_id = "";
    public string m_arena_id = "";
    public string rank = "";
    public string win = "0";

    /// <summary>A field for each mission and opponent: "e1" to "e10", "survive1" and so on, "cnt1" and so on.</summary>
    [JsonExtensionData]
    public Dictionary<string, JsonElement> points = [];

    public string GetKey() => id;

    public int Points(string mission, int opponent) => int.Parse(points[$"{mission}{opponent}"].GetString()!);

    public void SetPoints(string mission, int opponent, int value) =>
        points[$"{mission}{opponent}"] = JsonSerializer.SerializeToElement(value.ToString(), RecordJson.Default.String);
}
