/*
 * Gathers the steps of a content build into one list, some read from the folders and some fixed,
 * which Program hands to Build.
 */
using Builder.Master;
using Builder.Packing;
using Builder.Pictures;
using Builder.Skeletons;
using Builder.Sound;

namespace Builder;

/// <summary>Everything that the build makes. What takes longest stands first, so that all cores end together.</summary>
public static class StepTable
{
    public static IReadOnlyList<Step> All(Folders folders)
    {
        Step[] resources =
        [
            .. SoundTable.All(folders),
            .. SkeletonStep.All,
            .. PictureTable.All(folders),
            new MasterData(folders),
            new Fonts(),
            new TextTable(),
            new Constants(),
            .. Templates.All(folders),
            .. FileCopy.Folder(folders, "films", "builtin"),
            .. FileCopy.Folder(folders, "scripts", "builtin/Lua"),
        ];
        // Both get the finished resources array, so a new step has to stand in it to be known to
        // them; neither is told of the other.
        return [.. resources, new Defaults(resources), new Bundles(folders, resources)];
    }
}
