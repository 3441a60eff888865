using System.Reflection;
using Builder;
using Game;

namespace Tests;

public class ResourcePathTests
{
    /// <summary>A constant that names a resource is called "…Path".</summary>
    static IEnumerable<(string Place, string Path)> NamedInCode() =>
        from type in typeof(SharedObject).Assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.IsLiteral && field.FieldType == typeof(string) && field.Name.EndsWith("Path")
        select ($"{type.FullName}.{field.Name}", (string)field.GetRawConstantValue()!);

    [Fact]
    public void Everything_that_the_code_names_is_made()
    {
        var folders = Folders.Find();
        var made = StepTable.All(folders).SelectMany(step => step.Outputs)
            .Select(output => output.Split('.')[0]).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var named = NamedInCode().ToArray();

        Assert.NotEmpty(named);
        Assert.DoesNotContain(named, constant => !made.Contains("builtin/" + constant.Path));
    }
}
