/*
 * Plays effect 10 in a game whose list of bundles has been fetched. The first call gives null and
 * sets off the download; the call is then repeated until it gives a sound, and the bundle must lie
 * on the disk.
 */
using Game.Assets;

namespace Tests;

public sealed class SoundTests
{
    [Fact]
    public void An_effect_that_the_server_offers_is_fetched_when_it_is_first_played()
    {
        using var game = new TestGame();
        var bundles = AssetBundleLoadManager.Instance!;
        bundles.DownLoadAssetBundleListRequest("ALL");
        game.Stage.StepUntil(() => bundles.IsDownLoadAssetBundleListEnd("ALL"));

        Assert.Null(SoundPlayer.PlaySE(10));
        game.Stage.StepUntil(() => SoundPlayer.PlaySE(10) is not null);

        Assert.True(File.Exists(Path.Combine(game.Stage.Device.DataFolder, "GameData/sound/sound_se_se_000010")));
    }
}
