/*
 * Mixes sounds block by block in the test itself, on a SilentOutput, and checks what comes out and
 * where each source stands. Time passes as tests call Hear, which mixes a number of samples and
 * gives back one channel as 16-bit numbers, or Advance, which takes seconds. Counting makes clips
 * whose samples are their own index, so the heard numbers tell which place of a clip was played.
 */
using Engine;

namespace Tests;

public sealed class SoundTests
{
    readonly Sound sound = new(new SilentOutput());

    [Fact]
    public void A_loop_goes_round_without_losing_a_sample()
    {
        var source = sound.Play(Counting(100), isLooping: true);
        source.LoopBetween(30, 80);

        var heard = Hear(200);

        // After sample 79 comes 30 again. 200 samples are 80 and then 120 in a loop of 50, which
        // is two rounds and 20, so the source stands at 30 + 20 = 50.
        Assert.Equal(Enumerable.Range(0, 200).Select(i => i < 80 ? i : 30 + (i - 80) % 50), heard);
        Assert.Equal(50, source.Position);
    }

    /// <summary>The file holds 12 s of one tone, and says that it goes round from 2 s to 10 s.</summary>
    [Fact]
    public void Music_plays_while_it_is_decoded_and_keeps_to_the_loop_its_file_names()
    {
        var clip = SoundClip.Read(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "sound", "tone.ogg")));
        var source = sound.Play(clip, isLooping: true);
        // Asks for a loop over ten samples, which the loop named in the file outweighs: the
        // position checked below lies between 2 s and 10 s.
        source.LoopBetween(0, 10);
        // Decoding goes on beside the test, and the position stays at 0 until there is something
        // to play.
        while (source.Position == 0)
            Hear(735);
        // The test hears faster than anybody decodes, so it first waits for the end, and for full loudness after it.
        source.Position = clip.Length - 1;
        while (source.Position == clip.Length - 1)
            Hear(735);
        Hear(735);

        var heard = Hear(20 * Sound.Rate);

        Assert.InRange(source.Position, 2 * clip.Rate, 10 * clip.Rate);
        // A gap or a jump would be a step steeper than any of the tone itself.
        Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.InRange(pair.First - pair.Second, -1000, 1000));
        // A slow dip in loudness would pass the check of steps, so each run of 441 samples must
        // also reach the tone's full height.
        Assert.All(heard.Chunk(441), part => Assert.InRange(part.Max(), 15000, 17500));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 0.25)]
    [InlineData(0.5, 2)]
    public void Pitch_is_also_the_speed_and_the_clip_ends_on_time(float pitch, double seconds)
    {
        var source = sound.Play(Counting(Sound.Rate), pitch: pitch);

        sound.Advance(seconds - 0.01);
        Assert.True(source.IsPlaying);

        sound.Advance(0.011);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Position);
    }

    [Fact]
    public void Sixty_frames_are_a_second_to_the_sample()
    {
        var source = sound.Play(Counting(2 * Sound.Rate));

        // 1 / 60.0 has no exact binary value, so parts of a sample lost in each frame would add up
        // to a wrong position.
        for (var i = 0; i < 60; i++)
            sound.Advance(1 / 60.0);

        Assert.Equal(Sound.Rate, source.Position);
    }

    [Fact]
    public void A_fade_is_even_and_ends_where_it_should()
    {
        var source = sound.Play(Counting(2 * Sound.Rate), volume: 0.2f);
        source.Fade(1, seconds: 1);

        sound.Advance(0.5);
        Assert.Equal(0.6f, source.Volume, 0.001f);

        sound.Advance(1);
        Assert.Equal(1, source.Volume);
    }

    [Fact]
    public void Without_a_listener_the_mix_fades_and_goes_on_unheard()
    {
        var source = sound.Play(Counting(4 * Sound.Rate));
        Hear(Sound.Rate);

        sound.HasListener = false;
        // Still heard shortly after the listener goes, as the mix fades out, and silent one Rate
        // of samples later. The source moves on through it all: Rate + 441 + Rate + Rate.
        Assert.NotEqual(0, Hear(441)[^1]);
        Assert.Equal(0, Hear(Sound.Rate)[^1]);
        sound.HasListener = true;
        Assert.NotEqual(0, Hear(Sound.Rate)[^1]);
        Assert.Equal(3 * Sound.Rate + 441, source.Position);
    }

    [Fact]
    public void A_pause_keeps_the_place_to_the_sample()
    {
        var source = sound.Play(Counting(1000));
        Hear(100);

        source.Pause();
        Hear(500);
        Assert.False(source.IsPlaying);
        Assert.Equal(100, source.Position);

        source.Resume();
        Hear(1);
        Assert.Equal(101, source.Position);
    }

    [Fact]
    public void A_handle_to_an_ended_sound_does_nothing_to_a_newer_one()
    {
        var clip = Counting(100);
        var old = sound.Play(clip);
        Hear(400);
        var newer = sound.Play(clip);

        old.Volume = 0;
        old.Position = 50;
        old.Resume();
        old.Stop();

        Assert.False(old.IsPlaying);
        Assert.Equal(0, old.Position);
        // The volume, position and stop given to the old handle would show here if they reached
        // the newer sound.
        Assert.Equal(Enumerable.Range(0, 50), Hear(50));
        Assert.True(newer.IsPlaying);
    }

    [Fact]
    public void One_sound_begun_twice_in_a_moment_is_not_louder()
    {
        var clip = Counting(1000);
        sound.Play(clip);
        var second = sound.Play(clip);

        Assert.Equal(Enumerable.Range(0, 100), Hear(100));
        Assert.True(second.IsPlaying);

        sound.Play(clip, pitch: 2);
        // A later start with another pitch is heard on top: the first sound is at 100, and the new
        // one takes every second sample, 0, 2, 4.
        Assert.Equal(100 + 0, Hear(2)[0]);
        Assert.Equal(102 + 4, Hear(1)[0]);
    }

    [Fact]
    public void A_sound_that_is_stopped_fades_in_a_moment_and_does_not_click()
    {
        var source = sound.Play(new SoundClip([.. Enumerable.Repeat((short)16000, 1000)], 1, Sound.Rate));
        Hear(100);

        source.Stop();
        var heard = Hear(400);

        // Down by at most 100 a sample and never up: from 16000 that takes at least 160 samples,
        // and 400 must be enough.
        Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.InRange(pair.First - pair.Second, 0, 100));
        Assert.Equal(0, heard[^1]);
    }

    [Fact]
    public void Playing_takes_no_memory()
    {
        for (var i = 0; i < 15; i++)
            sound.Play(Counting(1000), pitch: 1 + i / 10f, isLooping: true);
        var block = new float[2 * 735];
        // Mixed once beforehand, so that what is set up on first use is not counted.
        sound.Mix(block);
        var taken = new long[5];

        for (var round = 0; round < taken.Length; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 60; i++)
                sound.Mix(block);
            taken[round] = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        // Once in a while the runtime itself takes some, when it makes the code faster.
        Assert.Equal(0, taken.Min());
    }

    /// <summary>Each sample is its own number.</summary>
    static SoundClip Counting(int length) => new([.. Enumerable.Range(0, length).Select(i => (short)i)], 1, Sound.Rate);

    /// <summary>
    /// The block holds two channels in turn, of which the first is kept. Samples come as parts of
    /// 32768, so 100 / 32768 is given back as 100.
    /// </summary>
    int[] Hear(int samples)
    {
        var block = new float[2 * samples];
        sound.Mix(block);
        return [.. block.Where((_, i) => i % 2 == 0).Select(sample => (int)MathF.Round(sample * 32768))];
    }
}
