using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>Measures one thing and prints its figures, a line each.</summary>
public abstract class Benchmark
{
    public abstract string Name { get; }

    public abstract void Run();

    protected static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value:0.####} {unit}"));

    /// <summary>The median time of one call in milliseconds, after enough calls to have it compiled well.</summary>
    protected static double Median(Action action, int calls = 300)
    {
        var times = new double[calls];
        for (var i = -calls; i < calls; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[calls / 2];
    }

    /// <summary>Bytes that one steady call takes from the heap.</summary>
    protected static double Allocated(Action action, int calls = 100)
    {
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < calls; i++)
            action();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)calls;
    }

    /// <summary>What the content builder made.</summary>
    protected static string ContentFolder
    {
        get
        {
            for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
                if (Path.Combine(folder.FullName, "content/build") is var path && Directory.Exists(path))
                    return path;
            throw new DirectoryNotFoundException("The content is missing; ./play builds it.");
        }
    }
}
