using Game.UI.Screens.Title;
using PreMember = Game.Net.Api.Prememberj.Index;

namespace Game.UI.Screens.Tutorial;

/// <summary>Gets the game's data and the lists of what can be downloaded, and asks the server where the player stands: before the first step that is played after a start.</summary>
public static class TutorialResourceSetup
{
    static readonly string[] Lists = [AssetBundleLoadManager.KEY_TUTORIAL, AssetBundleLoadManager.KEY_ALL];

    public static IEnumerator Play()
    {
        var display = FullScreenProgressDisplay.Show();
        NowLoading.Instance!.EndLoading();
        yield return new DatabaseSetup().StartMasterLoad();
        display.StartUp(1, "Trans data fetching");
        yield return MainTutorialCanvas.Ask<PreMember.Response>(PreMember.Request.Fetch, out _);
        yield return AssetBundleLoadManager.Instance!.SetupAssetBundle();
        yield return BgmTable.LoadTableFromAsset();
        display.StartUp(Lists.Length, "Download GameData List");
        foreach (var list in Lists)
        {
            yield return new AssetBundleDownloader(list).DownloadList();
            display.SetCurrent(display.GetCurrent + 1);
        }
        yield return NowLoading.Instance!.Cover();
        FullScreenProgressDisplay.Hide();
    }
}
