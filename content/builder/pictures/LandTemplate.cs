using System.Text;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>Writes the template of a battlefield, as its painter has placed everything. At night the same land lies in blue shade, but for what shines.</summary>
sealed class LandTemplate(int number, string name, Land land, bool isNight = false) : Step
{
    /// <summary>Roots and shadows reach this much lower than the point that a thing stands on.</summary>
    public const float Foot = 12;

    const string Day = "#ffffff", Night = "#5a6aa8";

    static readonly string[] Shining = ["lamp"];

    public override IReadOnlyList<string> Outputs => [$"builtin/Map/3DMap/Map{number:000000}.xml"];

    public override IReadOnlyList<string> Sources => Code.Scenery;

    public override void Make(Folders folders)
    {
        var light = isNight ? Night : Day;
        var text = new StringBuilder($"""
            <node>
              <node name="Round"><component type="Horizon" Picture="Map/Textures/{name}-round" Light="{light}"/></node>
              <node name="Floor"><include template="Map/Prefabs/Floor" picture="Map/Textures/{name}-floor" light="{light}"/></node>

            """);
        foreach (var place in land.Places)
        {
            var thing = land.Things.Single(thing => thing.Name == place.Thing);
            text.AppendLine(FormattableString.Invariant(
                $"""  <node name="{place.Thing}" at="{place.X} 0 {place.Z}"><include template="Map/Prefabs/Thing" picture="Map/Textures/{name}-things#{thing.Name}" left="{-thing.Width * place.Size / 200 * (place.IsMirrored ? -1 : 1)}" low="{-Foot * place.Size / 100}" wide="{(place.IsMirrored ? -place.Size : place.Size)}" high="{place.Size}" light="{(Shining.Contains(thing.Name) ? Day : light)}"/></node>"""));
        }
        File.WriteAllText(folders.Output(Outputs[0]), text.Append("</node>\n").ToString());
    }
}
