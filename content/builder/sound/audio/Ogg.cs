/*
 * Runs one Node process for the whole batch. Every recording goes to its standard input as a
 * header and raw samples; the packed files come back in the same order, each behind its length.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Builder.Sound;

/// <summary>Packs sounds as OGG files. The encoder is written for Node, so one call takes many sounds.</summary>
static class Ogg
{
    public static byte[][] Pack(Folders folders, IReadOnlyList<Recording> sounds)
    {
        using var node = Process.Start(new ProcessStartInfo("node", ["--no-warnings", folders.Source("builder/sound/audio/ogg.js")])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        // It answers when it has read everything.
        using (var input = new BinaryWriter(node.StandardInput.BaseStream))
            foreach (var sound in sounds)
                Write(input, sound);
        // Drained before waiting for the exit: with a full pipe Node would block, and both sides
        // would wait forever.
        var answer = new MemoryStream();
        node.StandardOutput.BaseStream.CopyTo(answer);
        node.WaitForExit();
        if (node.ExitCode != 0)
            throw new InvalidOperationException("The OGG encoder failed; its message stands above.");

        answer.Position = 0;
        using var files = new BinaryReader(answer);
        return [.. sounds.Select(_ => files.ReadBytes(files.ReadInt32()))];
    }

    static void Write(BinaryWriter input, Recording sound)
    {
        // Without a loop both are 0, and a loop length of 0 makes the script leave out the loop
        // tags.
        var (start, end) = sound.Loop ?? default;
        // Five 32-bit numbers, the 20 bytes that the script skips to reach the samples. The length
        // comes from the first channel, so all channels must be equally long.
        foreach (var number in (int[])[sound.Channels.Length, sound.Channels[0].Length, Pcm.Rate, start, end - start])
            input.Write(number);
        foreach (var channel in sound.Channels)
            input.Write(MemoryMarshal.AsBytes(channel.AsSpan()));
    }
}
