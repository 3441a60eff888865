using Builder;
using Engine;

namespace Tests;

public sealed class MusicTests
{
    const int Window = Engine.Sound.Rate / 10;

    [Fact]
    public void Every_piece_loops_without_a_seam()
    {
        var folders = Folders.Find();
        var build = new Build(folders, StepTable.All(folders));
        build.Run(["builtin/Sound/Bgm/*.ogg"]);
        Assert.Empty(build.Failures);

        Assert.All(Directory.GetFiles(Path.Combine(folders.Build, "builtin/Sound/Bgm"), "*.ogg"), file => CheckLoop(SoundClip.Read(File.ReadAllBytes(file))));
    }

    // The music must be the same whether it comes from the introduction or from the loop's end, before the seam and after it.
    static void CheckLoop(SoundClip clip)
    {
        if (clip.Loop is not { } loop)
            return;
        var first = Hear(clip, loop.Start - Window);
        var second = Hear(clip, loop.End - Window);

        Assert.InRange(first.Zip(second, (a, b) => Math.Abs(a - b)).Max(), 0, 0.1 * first.Max());
    }

    /// <summary>Two tenths of a second from there on, as the game plays them.</summary>
    static float[] Hear(SoundClip clip, int from)
    {
        using var sound = new Engine.Sound(new SilentOutput());
        var source = sound.Play(clip, isLooping: true);
        var block = new float[4 * Window];
        source.Position = clip.Length - 1;
        while (source.Position == clip.Length - 1) // until all is decoded
            sound.Mix(block);
        sound.Mix(block); // after a wait the sound fades in
        source.Position = from;
        sound.Mix(block);
        return block;
    }
}
