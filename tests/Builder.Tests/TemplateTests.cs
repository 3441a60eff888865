/*
 * Loads built templates and films through a TestStage and reads the template sources as plain
 * text. The loading tests run the build first, because the stage looks only into the build folder,
 * and on failure they show the lines that the stage has logged. The test of the texts needs no
 * build: it searches the XML with one expression.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Builder;
using Engine;
using Game.Framework;

namespace Tests;

public sealed class TemplateTests
{
    [Fact]
    public void Every_template_loads_with_the_pictures_that_it_names()
    {
        var folders = Folders.Find();
        // These names serve twice, as what the build is asked for and as the list of what to load.
        var files = Templates.All(folders).SelectMany(step => step.Outputs).ToArray();
        new Build(folders, StepTable.All(folders)).Run([.. files, "Constants.txt", "builtin/UI", "builtin/Effect"]);
        GameLayers.Register();
        using var stage = new TestStage(new FolderStore(Path.Combine(folders.Build, "builtin"), Path.Combine(folders.Build, "builtin.txt")));

        // A part that must be told something is opened by the templates that include it.
        var whole = files.Where(file => file.EndsWith(".xml") && !Regex.IsMatch(File.ReadAllText(folders.Output(file)), """<param name="[^"]*"/>"""));
        var paths = whole.Select(file => file["builtin/".Length..^".xml".Length]).ToArray();
        // This query is lazy: Any() below loads templates up to the first that fails, and only
        // then are the log lines joined, so they tell of that failure.
        var broken = paths.Where(path => stage.Resources.Load<SceneNode>(path) == null);

        Assert.True(!broken.Any(), string.Join('\n', stage.LogLines));
        Assert.Empty(paths.SelectMany(path => FindUnfilled(stage.Resources.Load<SceneNode>(path)!)));
    }

    /// <summary>The fields that can't be null, and are.</summary>
    static IEnumerable<string> FindUnfilled(SceneNode template)
    {
        // Reads the nullable annotations of the fields at run time; a field without any is not
        // reported.
        var nullability = new NullabilityInfoContext();
        // GetFields returns public fields only, so private ones are not examined.
        return from node in template.WithDescendants()
               from component in node.Components
               from field in component.GetType().GetFields()
               where field.GetValue(component) is null && nullability.Create(field).WriteState == NullabilityState.NotNull
               select $"{node.Path}: {component.GetType().Name}.{field.Name}";
    }

    /// <summary>Whoever changes a word looks for it there. What a part says by default is only a sample, and some pictures are letters.</summary>
    [Fact]
    public void Templates_have_their_texts_from_the_table()
    {
        var files = Directory.EnumerateFiles(Folders.Find().Source("templates"), "*.xml", SearchOption.AllDirectories);

        // The first alternative takes a name in braces, such as {SOME_TEXT}, into group 1, and it
        // passes if TextId has that name. The second takes a quoted attribute with a CJK
        // ideograph, unless it is a default or begins with letter-; it fills no group, so such a
        // find is reported each time.
        var unknown = files.SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\{([A-Z][A-Z0-9_]+)\}|(?<! default)=""(?!letter-)[^""]*\p{IsCJKUnifiedIdeographs}[^""]*")
            .Where(found => !Enum.IsDefined(typeof(TextId), found.Groups[1].Value)).Select(found => $"{file}: {found.Value}"));

        Assert.Empty(unknown);
    }

    [Fact]
    public void Every_film_loads_with_the_pictures_and_sounds_that_it_names()
    {
        var folders = Folders.Find();
        new Build(folders, StepTable.All(folders)).Run([]);
        using var stage = new TestStage(new FolderStore(Path.Combine(folders.Build, "builtin"), Path.Combine(folders.Build, "builtin.txt")));
        foreach (var film in FileCopy.Folder(folders, "films", "builtin").Select(step => step.Outputs[0]))
            Assert.True(stage.Resources.Load<Film>(film["builtin/".Length..^".film".Length]) is not null, string.Join('\n', stage.LogLines));
    }
}
