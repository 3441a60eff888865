// Writes down what productions do, without showing anything: dotnet run --project tests/Timelines -- ch3001_command1 > LOG
using Game.Framework;
using Productions;
using Timelines;

foreach (var name in args)
{
    if (typeof(CommandProduction).Assembly.GetType($"Productions.{name}") is not { } production)
    {
        Console.Error.WriteLine($"There is no production {name}.");
        return 2;
    }
    foreach (var element in Enumerable.Range(0, 6))
        foreach (var targets in new[] { 0, 1, 3, 10 })
        {
            using var stage = new Stage(new HeadlessDevice(Path.GetTempPath()));
            GameLayers.Register();
            new Recorder(element, targets, Console.Out).Play(production, stage);
        }
}
return 0;
