/*
 * Plays sound effects and music on a FrameStage and checks which sounds go on, how loud and at
 * what pitch. Loading takes frames, so the constructor steps the stage until an effect can be
 * played, and the tests build on that. They work through SoundPlayer and AudioManager.Instance,
 * whose state they share with the stage, and Dispose ends the stage.
 */
using Game.Assets;

namespace Tests;

public sealed class SoundPlayerTests : IDisposable
{
    readonly FrameStage frame = new();

    /// <summary>
    /// PlaySE gives null as long as the effect cannot be played yet. One successful call here lets
    /// the tests use its result without waiting.
    /// </summary>
    public SoundPlayerTests() => frame.Stage.StepUntil(() => SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL) is not null);

    public void Dispose() => frame.Dispose();

    [Fact]
    public void The_sixteenth_effect_takes_the_place_of_the_one_nearest_to_its_end()
    {
        // The constructor's own effect may still be sounding and would count among the fifteen.
        SoundPlayer.StopAllSE();
        var sounds = Enumerable.Range(0, 15).Select(_ => SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL)!).ToArray();
        sounds[7].Position = 100;
        var latest = SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL)!;

        Assert.Equal([sounds[7]], sounds.Where(sound => !sound.IsPlaying));
        Assert.True(latest.IsPlaying);
    }

    [Fact]
    public void Effects_of_a_battle_run_with_its_speed()
    {
        var ofBattle = SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL, pitch: 1.5f)!;
        var ofScreen = SoundPlayer.PlaySE(SoundPlayer.SE_CANCEL, isTimeScale: false)!;
        AudioManager.Instance!.BattleSpeed = 4;
        // The pitch asked for is multiplied by the battle speed, 1.5 * 4 = 6, unless isTimeScale
        // is false.
        Assert.Equal((6, 1), (ofBattle.Pitch, ofScreen.Pitch));
        SoundPlayer.SetPitchSE(ofBattle, 0.5f);
        Assert.Equal(2, ofBattle.Pitch);
    }

    [Fact]
    public void Of_two_pieces_of_music_asked_for_in_one_frame_only_the_second_plays()
    {
        var audio = AudioManager.Instance!;
        SoundPlayer.SetVolumeBGM(0.5f);
        audio.PlayBGM(3, isLoop: true, -1, -1);
        audio.PlayBGM(2, isLoop: true, -1, -1);
        // Waiting for the background work too gives a late load of piece 3 the chance to show
        // itself.
        frame.Stage.StepUntil(() => audio.Music is not null && frame.Stage.Background.UnderWay == 0);

        Assert.Equal("bgm_000002", audio.Music!.Clip.Name);
        Assert.Equal(0.8f * 0.8f * 0.5f, audio.Music.Volume, 3);
        SoundPlayer.StopBGM();
        Assert.True(SoundPlayer.GetPlayingBGMInfo().IsNone && !audio.Music.IsPlaying);
    }

    [Fact]
    public void Music_that_nobody_knows_leaves_the_old_one_playing()
    {
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.TITLE);
        SoundPlayer.PlayBGM(999);
        Assert.Equal(SoundPlayer.BGM_ID.TITLE, SoundPlayer.GetPlayingBGMInfo().Id);
    }
}
