using System.Text.RegularExpressions;
using Builder;
using Engine;

namespace Tests;

public sealed class TemplateTests
{
    [Fact]
    public void Every_template_loads_with_the_pictures_that_it_names()
    {
        var folders = Folders.Find();
        var templates = FileCopy.Folder(folders, "templates", "builtin").SelectMany(step => step.Outputs).ToArray();
        new Build(folders, StepTable.All(folders)).Run([.. templates, "Constants.txt", "Atlas", "Effect/Strips"]);
        using var stage = new TestStage(new FolderStore(Path.Combine(folders.Build, "builtin"), Path.Combine(folders.Build, "builtin.txt")));

        // A part that must be told something is opened by the templates that include it.
        var whole = templates.Where(file => !Regex.IsMatch(File.ReadAllText(folders.Output(file)), """<param name="[^"]*"/>"""));
        var broken = whole.Select(file => file["builtin/".Length..^".xml".Length]).Where(path => stage.Resources.Load<SceneNode>(path) == null);

        Assert.True(!broken.Any(), string.Join('\n', stage.LogLines));
    }
}
