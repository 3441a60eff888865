using System.Text.Json.Nodes;

namespace Server.Master;

/// <summary>Rows that the server only passes on.</summary>
public sealed class MasterRows(string contentFolder, string name)
{
    readonly Lazy<JsonArray> rows = new(() =>
        JsonNode.Parse(File.ReadAllBytes(Path.Combine(contentFolder, "master", $"{name}.json")))!["master"]!.AsArray());

    /// <summary>Copies: an answer may change them.</summary>
    public JsonArray All => rows.Value.DeepClone().AsArray();
}
