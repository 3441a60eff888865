using System.Diagnostics;
using Builder;
using Builder.Skeletons;

// Makes content/build out of the sources in content/:  Builder [--only PATTERN]… [--out FOLDER]
// Draws all motions of a character, or of everybody:     Builder --motions 5001|all FOLDER [part of a motion's name]
if (args is ["--motions", var who, var target, .. var part])
{
    MotionStrips.Draw(Folders.Find(), who, target, part.FirstOrDefault());
    return 0;
}
var folders = Folders.Find();
var patterns = new List<string>();
for (var i = 0; i < args.Length; i++)
{
    var value = i + 1 < args.Length ? args[i + 1] : null;
    switch (args[i])
    {
        case "--only" when value != null:
            patterns.Add(value);
            i++;
            break;
        case "--out" when value != null:
            folders = folders with { Build = Path.GetFullPath(value) };
            i++;
            break;
        default:
            Console.Error.WriteLine("Builder [--only PATTERN]… [--out FOLDER]    PATTERN: part of an output's path, * for any text");
            return 2;
    }
}

var time = Stopwatch.StartNew();
var build = new Build(folders, StepTable.All(folders));
build.Advanced += Progress.Show;
int made;
try
{
    made = build.Run(patterns);
}
catch (PackagesException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
if (made > 0)
    Console.WriteLine($"content: {made} steps made in {time.Elapsed.TotalSeconds:0.0} s");
foreach (var failure in build.Failures)
    Console.Error.WriteLine(failure);
return build.Failures.Count == 0 ? 0 : 1;
