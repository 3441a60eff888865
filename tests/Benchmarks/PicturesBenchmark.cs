/*
 * Times PngReader on three pictures already loaded into memory, so reading the disk is not
 * counted.
 */
namespace Benchmarks;

/// <summary>How fast the game's own pictures are read.</summary>
public sealed class PicturesBenchmark : Benchmark
{
    public override string Name => "pictures";

    public override void Run()
    {
        foreach (var name in new[] { "UI/Common/Atlas/CommonAtlas", "Map/Textures/forest", "UI/Logo/Textures/emblem" })
        {
            var file = File.ReadAllBytes(Path.Combine(ContentFolder, "builtin", name + ".png"));
            var picture = PngReader.Read(file);
            var milliseconds = Median(() => PngReader.Read(file), calls: 30);
            // Pixels per millisecond divided by 1000 are millions per second: 1024 x 1024 in 10 ms
            // gives about 105.
            Print(Path.GetFileName(name), picture.Width * picture.Height / milliseconds / 1000, "million pixels a second");
        }
    }
}
