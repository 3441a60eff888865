/*
 * Plays a chosen piece and ties a slider to its position in both directions. StartSteps waits for
 * BgmTable and builds the form; from then on FrameStep moves the slider along with the music, and
 * dragging it moves the music. PlaySeam starts a piece shortly before its loop end. What was
 * playing before the page is kept and given back when it goes.
 */
namespace Game.Tools;

/// <summary>Plays any piece of music, from any place: so one hears at once whether it goes round without a seam.</summary>
public sealed class SoundPreview() : ToolPage(ToolGroup.Shows, "音樂")
{
    const double SecondsBeforeSeam = 3;

    /// <summary>
    /// Taken as the page object is created, before anything here can change the music.
    /// </summary>
    readonly PlayingInfo former = SoundPlayer.GetPlayingBGMInfo();
    Slider place = null!;
    Toggle follows = null!;
    /// <summary>
    /// True while FrameStep writes to the slider; without it that write would come back as a drag
    /// and set the music's position again.
    /// </summary>
    bool isFollowing;

    /// <summary>
    /// Null unless something is playing, so callers need only one check.
    /// </summary>
    static SoundSource? Music => AudioManager.Instance?.Music is { IsPlaying: true } music ? music : null;

    protected override IEnumerator? StartSteps()
    {
        yield return BgmTable.LoadTableFromAsset();
        var pieces = DataBaseManagerUtility.GetDBUser().GetAll<Bgm>().Values.ToList();
        var piece = Form.Choice("曲子", pieces.Select(bgm => $"{bgm.id} {bgm.name}"), _ =>
        {
            SoundPlayer.StopBGM();
            place.Value = 0;
        });
        Form.Amount("音量", 0, 1, 1, volume => SoundPlayer.SetVolumeBGM(volume));
        // The range of 0 to 1 holds only until FrameStep sets the piece's length.
        place = Form.Amount("位置（秒）", 0, 1, 0, seconds =>
        {
            // Seconds become samples: 2.5 at a rate of 44100 is 110250.
            if (!isFollowing && Music is { } music)
                music.Position = (int)(seconds * music.Clip.Rate);
        });
        follows = Form.Switch("跟著音樂", isOn: true);
        Form.Actions(("停止", SoundPlayer.StopBGM), ("播放", () =>
        {
            if (pieces.Count == 0)
                return;
            SoundPlayer.PlayBGM(pieces[piece.Value].id);
            Form.Tell($"播放 {pieces[piece.Value].name}");
        }), ("聽接縫", () =>
        {
            if (pieces.Count > 0)
                StartRoutine(PlaySeam(pieces[piece.Value]));
        }));
        Form.Section("所有曲子");
        var table = Form.Table(["編號", "名稱", "循環起點", "循環終點"], row => [$"{pieces[row].id}", pieces[row].name, $"{pieces[row].loop_start_pos}", $"{pieces[row].loop_end_pos}"]);
        table.Count = pieces.Count;
        table.Reload();
    }

    /// <summary>From just before the place where the music goes round.</summary>
    IEnumerator PlaySeam(Bgm piece)
    {
        var before = Music;
        SoundPlayer.PlayBGM(piece.id);
        // The former music may still be playing, so this waits for a source other than that one
        // before moving its position.
        yield return Delay.Until(() => Music != null && Music != before);
        var rate = (float)Music!.Clip.Rate;
        // With a loop end of 441000 at 44100 a second, 132300 samples are taken off, and it starts
        // at 308700, or 7 seconds.
        Music.Position = piece.loop_end_pos - (int)(SecondsBeforeSeam * rate);
        Form.Tell($"{piece.name}：{piece.loop_end_pos / rate:0.0} 秒 → {piece.loop_start_pos / rate:0.0} 秒");
    }

    protected override void FrameStep()
    {
        // The switch is still missing while StartSteps waits for the table.
        if (follows == null || !follows.IsOn || Music is not { } music)
            return;
        // The maximum is assigned before the value, so that the position already fits the new
        // range.
        isFollowing = true;
        (place.Max, place.Value) = ((float)music.Clip.Length / music.Clip.Rate, (float)music.Position / music.Clip.Rate);
        isFollowing = false;
    }

    protected override void OnDestroyed()
    {
        GiveBack(former);
        SoundPlayer.SetVolumeBGM();
    }
}
