using Builder.Pictures;

namespace Builder.Skeletons;

/// <summary>The moving figure of one unit: drawing, atlas and skeleton, each beside the other.</summary>
sealed class SkeletonStep(UnitLook unit) : Step
{
    public static IEnumerable<Step> All => UnitLook.All.Select(unit => new SkeletonStep(unit));

    public override IReadOnlyList<string> Outputs => [$"{Path}.png", $"{Path}.atlas.json", $"{Path}.skel.json"];

    public override IReadOnlyList<string> Sources => [.. Code.Characters, "builder/skeletons", Library.Folder];

    string Path => $"builtin/SkelModel/{Name}/{Name}";

    string Name => $"CharaSD-{unit.Code.Replace('_', '-')}";

    public override void Make(Folders folders)
    {
        var character = new CharacterSkeleton(unit.Member.Id, new Library(folders));
        File.WriteAllBytes(folders.Output(Outputs[0]), Png.Draw(character.Size.Width, character.Size.Height, canvas => unit.Coloured(canvas, () => character.Draw(canvas))));
        File.WriteAllText(folders.Output(Outputs[1]), character.WriteAtlas());
        File.WriteAllText(folders.Output(Outputs[2]), character.WriteSkeleton());
    }
}
