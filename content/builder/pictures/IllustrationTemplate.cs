/*
 * Reads the finished illustration atlas of a unit and writes a one-node template with the sizes of
 * its body and face, so the atlas named in Needs must be made first.
 */
using System.Text.Json;

namespace Builder.Pictures;

/// <summary>Writes the template that puts a person's illustration on a screen: its pictures are as large as their drawings have become.</summary>
sealed class IllustrationTemplate(UnitLook unit) : Step
{
    public override IReadOnlyList<string> Outputs => [$"builtin/Chara/Prefab/{unit.Code}.xml"];

    public override IReadOnlyList<string> Sources => Code.Characters;

    public override IReadOnlyList<string> Needs => [$"builtin/Chara/Illust/{unit.Code}.atlas.json"];

    public override void Make(Folders folders)
    {
        using var atlas = JsonDocument.Parse(File.ReadAllBytes(folders.Output(Needs[0])));
        var scale = atlas.RootElement.GetProperty("scale").GetInt32();
        // Dividing by the atlas's scale turns pixels into canvas units: 800 at scale 2 gives 400,
        // and fractions are dropped.
        var sizes = atlas.RootElement.GetProperty("sprites").EnumerateArray().ToDictionary(
            sprite => sprite.GetProperty("name").GetString()!, sprite => $"{sprite.GetProperty("w").GetInt32() / scale} {sprite.GetProperty("h").GetInt32() / scale}");
        // A share of the height becomes whole units: 0.05 of 960 gives 48.
        var raised = (int)(unit.MissingHeight(1) * Illustration.Height);
        File.WriteAllText(folders.Output(Outputs[0]),
            $"""<node><include template="Chara/Parts/Illustration" unit="{unit.Code}" body="{sizes["body"]}" face="{sizes["face1"]}" raised="0 {raised}"/></node>""" + "\n");
    }
}
