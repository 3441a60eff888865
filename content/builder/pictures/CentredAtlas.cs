using System.Text.Json.Nodes;

namespace Builder.Pictures;

/// <summary>An atlas for the world: its pictures are placed by their middle, not by a corner.</summary>
sealed class CentredAtlas(string path, string[] code, Func<IEnumerable<Cut>> cuts) : Step
{
    readonly Atlas atlas = new(path, code, cuts);

    public override IReadOnlyList<string> Outputs => atlas.Outputs;

    public override IReadOnlyList<string> Sources => code;

    public override void Make(Folders folders)
    {
        atlas.Make(folders);
        var file = folders.Output(Outputs[1]);
        var list = JsonNode.Parse(File.ReadAllText(file))!;
        foreach (var sprite in list["sprites"]!.AsArray())
            sprite!["pivot"] = new JsonArray(0.5f, 0.5f);
        File.WriteAllText(file, list.ToJsonString());
    }
}
