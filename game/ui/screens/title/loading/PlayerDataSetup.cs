/*
 * Asks the server how many requests may run at once, then hands the player's data requests to one
 * SequentialApiHandler and waits until a callback has set the outcome. Fetch is a coroutine that
 * reports to the running progress display, so that display must be up before it starts. RequestsOf
 * builds the requests as delegates, and nothing is sent while the list is put together. A failed
 * request ends in DatabaseSetup.GiveUp.
 */
using Api = Game.Net.Api;

namespace Game.UI.Screens.Title;

/// <summary>Fills the local database with all that the server knows of the player, so many requests at a time as it wants.</summary>
public static class PlayerDataSetup
{
    const int Mine = -1;

    static FullScreenProgressDisplay Display => FullScreenProgressDisplay.GetRunningDisplay()!;

    public static IEnumerator Fetch()
    {
        Display.StartUp(1, "Data fetch setting");
        var setting = ResponseHandling<Net.Api.Settingj.DataFetchSetting.Response>.CreateAsNoHandling();
        Net.Api.Settingj.DataFetchSetting.Request.Fetch(setting);
        yield return setting;
        // If this question fails, the fetch still goes on, with a limit of one request at a time.
        var simultaneousCount = setting.HasSucceeded ? setting.Response!.GetProcessLimit() : 1;

        var batch = new SequentialApiHandler();
        var requests = RequestsOf(batch);
        // Null while requests are running, true once the batch is through, false after a failure.
        // The wait below ends as soon as a callback has set it.
        bool? hasSucceeded = null;
        Display.StartUp(requests.Length, $"Trans data fetching ({simultaneousCount})");
        batch.Order(requests, () => hasSucceeded = true, OnOneEnded, simultaneousCount);
        yield return Delay.Until(() => hasSucceeded != null);
        if (hasSucceeded == false)
            yield return DatabaseSetup.GiveUp();

        // Advances the bar by the batch's own count of finished tasks, and hands the verdict back
        // to the batch.
        bool OnOneEnded(Api.ApiResponse response, bool isGood)
        {
            if (isGood)
                Display.SetCurrent(batch.GetFinishTaskCount());
            else
                hasSucceeded = false;
            return isGood;
        }
    }

    static Action[] RequestsOf(SequentialApiHandler batch)
    {
        // Evaluated inside each delegate, so a request gets its handling from the batch only when
        // it is run.
        ResponseHandling<T> Part<T>() where T : Api.ApiResponse => batch.MakeResponseHandling<T>();
        return
        [
            () => Net.Api.MyCardj.Index.Request.Fetch(Part<Net.Api.MyCardj.Index.Response>(), Mine),
            () => Net.Api.Eqj.Index.Request.Fetch(Part<Net.Api.Eqj.Index.Response>()),
            () => Net.Api.Itemj.Index.Request.Fetch(Part<Net.Api.Itemj.Index.Response>(), Mine),
            () => Net.Api.Deckj.Index.Request.Fetch(Part<Net.Api.Deckj.Index.Response>(), Mine),
            () => Net.Api.Formationj.Index.Request.Fetch(Part<Net.Api.Formationj.Index.Response>(), Mine),
            () => Net.Api.Accountj.CheckLinked.Request.Fetch(Part<Net.Api.Accountj.CheckLinked.Response>()),
            () => Net.Api.Shopj.Items.Request.Fetch(Part<Net.Api.Shopj.Items.Response>()),
            () => Net.Api.Homej.EventBg.Request.Fetch(Part<Net.Api.Homej.EventBg.Response>()),
            () => Net.Api.Shopj.Index.Request.Fetch(Part<Net.Api.Shopj.Index.Response>()),
            () => Net.Api.Questj.Index.Request.Fetch(Part<Net.Api.Questj.Index.Response>()),
            () => Net.Api.Questj.Sp.Request.Fetch(Part<Net.Api.Questj.Sp.Response>()),
            () => Net.Api.Memberj.Index.Request.Fetch(Part<Net.Api.Memberj.Index.Response>(), MemberAccount.Instance.GetMemberId()),
            () => Net.Api.Homej.PreLoad.Request.Fetch(Part<Net.Api.Homej.PreLoad.Response>()),
        ];
    }
}
