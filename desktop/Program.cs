// The game on a desktop: a window, a server of its own unless another is named, and whatever the options ask for.
using Desktop;
using Engine;
using Game.Data;

if (args.Contains("--help"))
{
    Console.WriteLine($"./play [OPTION]…\n{Options.Help}");
    return 0;
}
Memory.Keep();
Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n{Options.Help}");
    return 2;
}
if (SaveKey.Complaint is { } complaint)
{
    Console.Error.WriteLine(complaint);
    return 2;
}
try
{
    return new Session(options).Run();
}
catch (HostException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
catch (Exception error) when (error is ScriptException or FileNotFoundException or DirectoryNotFoundException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
