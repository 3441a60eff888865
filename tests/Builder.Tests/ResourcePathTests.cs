/*
 * Finds constants in the game's assembly that look like resource paths and checks that some output
 * of the build begins with each. Reflection gathers the constants, the step table gives the
 * outputs, and the first folder of a path decides whether a constant is a resource path at all. No
 * step is run.
 */
using System.Reflection;
using Builder;
using Game.App;

namespace Tests;

public class ResourcePathTests
{
    /// <summary>
    /// Only const strings are seen; a static readonly field is not a literal and is passed over.
    /// </summary>
    static IEnumerable<(string Place, string Path)> ConstantsInCode() =>
        from type in typeof(SharedObject).Assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.IsLiteral && field.FieldType == typeof(string)
        select ($"{type.FullName}.{field.Name}", (string)field.GetRawConstantValue()!);

    /// <summary>Developers' pages also show what lies among the demonstrations.</summary>
    static IEnumerable<string> Demonstrations(Folders folders)
    {
        var demo = Path.Combine(folders.Content, "../tests/demo");
        return Directory.EnumerateFiles(demo, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(demo, file).Replace('\\', '/'));
    }

    [Fact]
    public void Everything_that_the_code_names_is_made()
    {
        var sources = Folders.Find();
        var made = StepTable.All(sources).SelectMany(step => step.Outputs)
            .Where(output => output.StartsWith("builtin/")).Select(output => output["builtin/".Length..]).ToArray();
        // The top folders of the outputs, which tell resource paths from other strings with a
        // slash.
        var folders = made.Where(path => path.Contains('/')).Select(path => path.Split('/')[0]).ToHashSet(StringComparer.OrdinalIgnoreCase);
        // The pattern asks for at least two segments, so a bare folder name is not checked.
        var named = ConstantsInCode().Where(constant => constant.Path.Split('/') is [var first, _, ..] && folders.Contains(first)).ToArray();
        string[] madeForTools = [.. made, .. Demonstrations(sources)];

        // Without this, a search that finds no constants would pass unnoticed.
        Assert.NotEmpty(named);
        // A number, or a part of an atlas, may follow.
        Assert.DoesNotContain(named, constant => !Array.Exists(constant.Place.StartsWith("Game.Tools.") ? madeForTools : made,
            path => path.StartsWith(constant.Path.Split('#', '{')[0], StringComparison.OrdinalIgnoreCase)));
    }
}
