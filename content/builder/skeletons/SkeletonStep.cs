/*
 * Draws one figure and writes its picture, atlas and skeleton from a single CharacterSkeleton,
 * with a step for each unit, each standing thing and the smith.
 */
using Builder.Characters;
using Builder.Pictures;
using Builder.Scenery;

namespace Builder.Skeletons;

/// <summary>The moving figure of one unit or thing: drawing, atlas and skeleton, each beside the other.</summary>
/// <param name="colour">Draws in the colours of the unit.</param>
sealed class SkeletonStep(string code, string figure, Action<SKCanvas, Action> colour) : Step
{
    public static IEnumerable<Step> All =>
    [
        .. UnitLook.All.Select(unit => new SkeletonStep(unit.Code, unit.Member.Id, unit.Coloured)),
        .. FieldThings.Standing.Select(number => new SkeletonStep(FieldThings.CodeOf(number), number, InOwnColours)),
        new SkeletonStep(Heroes.Smith, Heroes.Smith, InOwnColours),
    ];

    /// <summary>
    /// Make picks these by index, so the order must stay picture, atlas, skeleton.
    /// </summary>
    public override IReadOnlyList<string> Outputs => [$"{Path}.png", $"{Path}.atlas.json", $"{Path}.skel.json"];

    public override IReadOnlyList<string> Sources => [.. Code.Characters, "builder/scenery/things", "builder/skeletons", Library.Folder];

    static void InOwnColours(SKCanvas canvas, Action draw) => draw();

    string Path => $"builtin/SkelModel/{Name}/{Name}";

    /// <summary>
    /// Underscores become hyphens: the code a_1 gives CharaSD-a-1, which names both the folder and
    /// the files in it.
    /// </summary>
    string Name => $"CharaSD-{code.Replace('_', '-')}";

    public override void Make(Folders folders)
    {
        var character = new CharacterSkeleton(figure, new Library(folders));
        // The character is drawn only when colour calls the action it is handed, so colour can
        // prepare the canvas first; InOwnColours just calls it.
        File.WriteAllBytes(folders.Output(Outputs[0]), Png.Draw(character.Size.Width, character.Size.Height, canvas => colour(canvas, () => character.Draw(canvas))));
        File.WriteAllText(folders.Output(Outputs[1]), character.WriteAtlas());
        File.WriteAllText(folders.Output(Outputs[2]), character.WriteSkeleton());
    }
}
