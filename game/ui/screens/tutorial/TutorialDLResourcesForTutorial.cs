/*
 * Downloads the tutorial's bundles behind the progress display, sends the advertising id and moves
 * on to the first battle's step. Unless the server's answer forbids a choice, Choose then asks
 * whether to play or skip. Play covers the screen again at its end, ready for the next step.
 */
using Game.UI.Screens.Title;

namespace Game.UI.Screens.Tutorial;

/// <summary>Downloads what the first day shows, and asks whether to play it. Who knows the game goes on to the first lottery.</summary>
public static class TutorialDLResourcesForTutorial
{
    const double AdvertisingIdSeconds = 2;

    /// <summary>The server's answer that leaves the player no choice.</summary>
    const int PlaysAnyway = 1;

    public static IEnumerator Play()
    {
        var downloader = new AssetBundleDownloader(AssetBundleLoadManager.KEY_TUTORIAL);
        yield return downloader.DownloadList();
        downloader.MakeAttributeList(isAll: false);
        FullScreenProgressDisplay.Show();
        NowLoading.Instance!.EndLoading();
        yield return downloader.DownloadInView("Game data loading");
        yield return AdvertisingId.SendToServer(AdvertisingIdSeconds);
        yield return MainTutorialCanvas.MoveTo(MainTutorial.StepOnFirstBattleOpening, out var moved);
        FullScreenProgressDisplay.Hide();
        // MoveTo gives up when it gets no good answer, so Response is there to be read.
        if (moved.Response!.extra.skip != PlaysAnyway)
            yield return Choose();
        yield return NowLoading.Instance!.Cover();
    }

    static IEnumerator Choose()
    {
        var (yes, skip, cancel) = (TextManager.Get(TextId.MESSAGE_DIALOG_YES), TextManager.Get(TextId.SKIP), TextManager.Get(TextId.MESSAGE_DIALOG_CANCEL));
        // Yes leaves the step at the first battle; a confirmed skip leaves the loop; cancel leads
        // back to the first question.
        while (true)
        {
            var playing = MessageDialogCanvas.Ask(TextManager.Get(TextId.TUTORIAL_CONFIRM_PLAY), yes, skip);
            yield return playing;
            if (playing.IsAccepted)
                yield break;
            var skipping = MessageDialogCanvas.Ask(TextManager.Get(TextId.TUTORIAL_CONFIRM_SKIP), skip, cancel);
            yield return skipping;
            if (skipping.IsAccepted)
                break;
        }
        // Saved before the server is asked: MainTutorialCanvas.Setup reads this and repeats the
        // move if it never got through.
        MemberAchievement.Instance.SetToSkipBeginningTutorial();
        MemberAchievement.Save();
        yield return MainTutorialCanvas.MoveTo(MainTutorial.StepOnGacha, out _);
    }
}
