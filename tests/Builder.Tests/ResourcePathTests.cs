using System.Reflection;
using Builder;
using Game;

namespace Tests;

public class ResourcePathTests
{
    static IEnumerable<(string Place, string Path)> ConstantsInCode() =>
        from type in typeof(SharedObject).Assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.IsLiteral && field.FieldType == typeof(string)
        select ($"{type.FullName}.{field.Name}", (string)field.GetRawConstantValue()!);

    [Fact]
    public void Everything_that_the_code_names_is_made()
    {
        var made = StepTable.All(Folders.Find()).SelectMany(step => step.Outputs)
            .Where(output => output.StartsWith("builtin/")).Select(output => output["builtin/".Length..].Split('.')[0]).ToArray();
        var folders = made.Where(path => path.Contains('/')).Select(path => path.Split('/')[0]).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var named = ConstantsInCode().Where(constant => constant.Path.Split('/') is [var first, _, ..] && folders.Contains(first)).ToArray();

        Assert.NotEmpty(named);
        // A number, or a part of an atlas, may follow.
        Assert.DoesNotContain(named, constant => !Array.Exists(made, path => path.StartsWith(constant.Path.Split('#', '{')[0], StringComparison.OrdinalIgnoreCase)));
    }
}
