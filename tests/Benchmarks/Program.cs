// dotnet run -c Release --project tests/Benchmarks -- NAME prints that benchmark's figures: name, value, unit.
using Benchmarks;

var all = typeof(Benchmark).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .Select(type => (Benchmark)Activator.CreateInstance(type)!).OrderBy(benchmark => benchmark.Name).ToArray();
if (args.Length == 0 || all.FirstOrDefault(benchmark => benchmark.Name == args[0]) is not { } wanted)
{
    Console.WriteLine("Benchmarks: " + string.Join(' ', all.Select(benchmark => benchmark.Name)));
    return 2;
}
wanted.Run();
return 0;
