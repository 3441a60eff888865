/*
 * Finds content/build once, by climbing from the running program's folder towards the root.
 */
namespace Tests;

/// <summary>The game's own content, as its builder made it.</summary>
static class BuiltContent
{
    public static string Folder { get; } = Find();

    static string Find()
    {
        // A build folder without master in it doesn't count, and the climb goes on.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Path.Combine(folder.FullName, "content/build") is var build && Directory.Exists(Path.Combine(build, "master")))
                return build;
        throw new DirectoryNotFoundException("content/build isn't there: run content/builder first");
    }
}
