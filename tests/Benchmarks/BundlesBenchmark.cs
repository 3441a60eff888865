/*
 * Compares the game's bundle download with a bare HTTP client against the same local server, and
 * times the frames in which pictures load. MakeBundles first writes the bundles and their list
 * into a temporary folder that the server then serves. Each round runs DownloadBare and then
 * Download, both into new folders, so nothing is there from an earlier round. RunToEnd drives the
 * game's routines by stepping the stage and supplies both the total time and the longest frame.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;
using Game.App;
using Game.Assets;
using Game.Http;
using Game.UI.Screens.Title;
using Server;

namespace Benchmarks;

/// <summary>
/// A first download of many bundles, beside a client that does nothing but write what it gets; and how long a frame takes
/// while the pictures in them are loaded.
/// </summary>
public sealed class BundlesBenchmark : Benchmark
{
    const int Bundles = 2000, PictureSize = 70, AtOnce = 10, WarmUp = 7, Rounds = 9, Loads = 300;

    public override string Name => "bundles";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-bundles-").FullName;
        try
        {
            MakeBundles(folder);
            using var server = LocalServer.Start(new ServerOptions { DataFolder = Path.Combine(folder, "server"), ContentFolder = folder, Log = _ => { } });
            ServerCompositor.Use(server.Address);
            var (game, bare, longest) = (new double[Rounds], new double[Rounds], new double[Rounds]);
            // Rounds -7 to -1 only warm up; 0 to 8 are kept.
            for (var i = -WarmUp; i < Rounds; i++)
            {
                var bareTime = DownloadBare(server.Address, Path.Combine(folder, $"bare{i}"));
                var (gameTime, longestFrame) = Download(Path.Combine(folder, $"game{i}"));
                if (i >= 0)
                    (game[i], bare[i], longest[i]) = (gameTime, bareTime, longestFrame);
            }
            Print("ms", Middle(game), "ms");
            Print("bare_ms", Middle(bare), "ms");
            // The ratio is formed within each round before the middle is taken, so a slow spell of
            // the machine weighs on both sides. 300 ms against 200 ms gives 1.5.
            Print("ratio", Middle([.. game.Zip(bare, (ours, theirs) => ours / theirs)]), "");
            // Other programs hold frames too: the calmest round tells what loading does.
            Print("longest_frame", longest.Min(), "ms");
        }
        finally
        {
            // The server is declared inside the try block and so is disposed before its folder
            // goes.
            Directory.Delete(folder, recursive: true);
        }
    }

    static (double Milliseconds, double LongestFrame) Download(string dataFolder)
    {
        using var stage = new Engine.Stage(new HeadlessDevice(dataFolder));
        SharedObject.Init();
        var downloader = new AssetBundleDownloader(AssetBundleLoadManager.KEY_ALL);
        // Fetching the list comes before the parallel download and stays out of the measured time.
        RunToEnd(stage, downloader.DownloadList());
        downloader.MakeAttributeList(isAll: false);
        // The parts are evaluated from left to right, so the bundles have arrived before the
        // pictures are requested.
        return (RunToEnd(stage, downloader.DownloadByParallel(AtOnce)).Milliseconds, RunToEnd(stage, LoadPictures()).LongestFrame);
    }

    static IEnumerator LoadPictures()
    {
        // Giving up the first step leaves the requests below to a frame that RunToEnd times.
        yield return null;
        // All 300 requests are made in a single step, without a pause between them.
        for (var i = 0; i < Loads; i++)
            ResourceLoader.Instance!.LoadRequest<Texture>(NameOf(i), isLoadAssetBundle: true);
        yield return Delay.Until(() => ResourceLoader.Instance!.IsLoadEnd(isLoadAssetBundle: true));
    }

    static (double Milliseconds, double LongestFrame) RunToEnd(Engine.Stage stage, IEnumerator steps)
    {
        var start = Stopwatch.GetTimestamp();
        var run = AssetBundleLoadManager.Instance!.StartRoutine(steps);
        var longest = 0.0;
        while (!run.IsDone)
        {
            // Only the step counts toward the longest frame; the sleep counts toward the total
            // alone.
            var frame = Stopwatch.GetTimestamp();
            stage.Step(1.0 / 60);
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(frame).TotalMilliseconds);
            // Between its frames a game leaves the processor to others, its own downloads among them.
            Thread.Sleep(1);
        }
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, longest);
    }

    static double DownloadBare(Uri server, string dataFolder)
    {
        Directory.CreateDirectory(dataFolder);
        using var client = new HttpClient { BaseAddress = server };
        var start = Stopwatch.GetTimestamp();
        // Ten workers share one queue, so each takes the next number as soon as its last file is
        // written, and as many requests run at once as in the game's download.
        var waiting = new ConcurrentQueue<int>(Enumerable.Range(0, Bundles));
        Task.WaitAll([.. Enumerable.Range(0, AtOnce).Select(_ => Task.Run(Work))]);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        async Task Work()
        {
            while (waiting.TryDequeue(out var number))
                await File.WriteAllBytesAsync(Path.Combine(dataFolder, $"{number}"), await client.GetByteArrayAsync($"bundle/00.00.00/Android/{NameOf(number)}"));
        }
    }

    static void MakeBundles(string folder)
    {
        var list = new List<object>();
        // Fifty pictures serve all bundles: 0, 50 and 100 hold the same one, but the entry names
        // differ and so do the files' hashes.
        var pictures = Enumerable.Range(0, 50).Select(_ => MakePicture()).ToArray();
        for (var i = 0; i < Bundles; i++)
        {
            var file = Path.Combine(folder, "bundles", NameOf(i));
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // Entry and archive must be closed before the file is read back, since a zip gets its
            // directory of entries on closing.
            using (var zip = new ZipArchive(File.Create(file), ZipArchiveMode.Create))
            using (var entry = zip.CreateEntry($"{i}.png", CompressionLevel.NoCompression).Open())
                entry.Write(pictures[i % pictures.Length]);
            var bytes = File.ReadAllBytes(file);
            // The list carries the first 32 hex digits, which are 16 bytes of the hash, and the
            // size of the finished archive.
            list.Add(new { name = NameOf(i), asset_file_hash = Convert.ToHexStringLower(SHA256.HashData(bytes))[..32], bytes = bytes.Length });
        }
        var lists = Directory.CreateDirectory(Path.Combine(folder, "lists"));
        File.WriteAllText(Path.Combine(lists.FullName, "AndroidALL.json"), JsonSerializer.Serialize(new { list }));
    }

    /// <summary>About 20 kB: noise can't be packed.</summary>
    static byte[] MakePicture()
    {
        // Four bytes a pixel make 70 * 70 * 4 = 19,600 bytes.
        var pixels = new byte[PictureSize * PictureSize * 4];
        Random.Shared.NextBytes(pixels);
        return PngWriter.Write(new Texture(PictureSize, PictureSize, pixels));
    }

    static string NameOf(int number) => $"pictures/{number}";

    /// <summary>
    /// For nine values this is the fifth in order.
    /// </summary>
    static double Middle(double[] values) => values.Order().ElementAt(values.Length / 2);
}
