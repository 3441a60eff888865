/*
 * Builds a form for background music: a choice of pieces, a volume, buttons to stop and play, and
 * a table. StartSteps waits for BgmTable before it reads the pieces. The choice, the play button
 * and the table rows use the same index into that one list, so its order must not change
 * afterwards.
 */
using Game.Data.Model;
using Korvid;

namespace Game.Tools;

/// <summary>Plays any piece of music.</summary>
public sealed class SoundPreview : BaseBehaviour
{
    public ToolForm Form = null!;

    protected override IEnumerator? StartSteps()
    {
        yield return BgmTable.LoadTableFromAsset();
        var pieces = DataBaseManagerUtility.GetDBUser().GetAll<Bgm>().Values.ToList();
        var piece = Form.Choice("曲子", pieces.Select(bgm => $"{bgm.id} {bgm.name}"));
        Form.Amount("音量", 0, 1, 1, volume => SoundPlayer.SetVolumeBGM(volume));
        Form.Actions(("停止", SoundPlayer.StopBGM), ("播放", () =>
        {
            SoundPlayer.PlayBGM(pieces[piece.Value].id);
            Form.Tell($"播放 {pieces[piece.Value].name}");
        }));
        Form.Section("所有曲子");
        var table = Form.Table(["編號", "名稱", "循環起點"], row => [$"{pieces[row].id}", pieces[row].name, $"{pieces[row].loop_start_pos}"]);
        table.Count = pieces.Count;
        table.Reload();
    }
}
