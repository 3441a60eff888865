using System.Numerics;

namespace Benchmarks;

/// <summary>How smoothly the game starts: the frames from the first picture until the title takes a tap.</summary>
public sealed class BootBenchmark : Benchmark
{
    /// <summary>In one the first scene comes, in the next it is drawn.</summary>
    const int FramesToFirstPicture = 2;

    public override string Name => "boot";

    public override void Run()
    {
        var data = Directory.CreateTempSubdirectory("korvid-boot-");
        var resources = new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt"));
        using (var host = new Host(new HostOptions { Title = "boot", DataFolder = data.FullName, WindowSize = new Vector2(48, 80), IsHidden = true }, resources))
        {
            var view = new ScreenView(host.Stage);
            var (frames, longest) = (0, 0.0);
            host.Stage.Scenes.Change(SceneList.BOOT);
            host.Run(() =>
            {
                if (host.Stage.Scenes.ActiveName is "" or SceneList.BOOT)
                    return false;
                if (++frames > FramesToFirstPicture)
                    longest = Math.Max(longest, host.FrameWork.TotalMilliseconds);
                return view.Find("TapToStartButton") is { } button && view.WhyNot(button) is null;
            });
            Print("frames", frames - FramesToFirstPicture, "");
            Print("longest", longest, "ms");
        }
        data.Delete(recursive: true);
    }
}
