using Builder.Master;
using Builder.Pictures;

namespace Builder;

/// <summary>Everything that the build makes. What takes longest stands first, so that all cores end together.</summary>
public static class StepTable
{
    public static IReadOnlyList<Step> All(Folders folders) =>
    [
        .. PictureTable.All(folders),
        new MasterData(folders),
        .. FileCopy.Folder(folders, "templates", "builtin"),
    ];
}
