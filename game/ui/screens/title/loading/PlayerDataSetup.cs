using Game.Member;
using Api = Game.Network.Api;

namespace Game.UI;

/// <summary>Fills the local database with all that the server knows of the player, so many requests at a time as it wants.</summary>
public static class PlayerDataSetup
{
    const int Mine = -1;

    static FullScreenProgressDisplay Display => FullScreenProgressDisplay.GetRunningDisplay()!;

    public static IEnumerator Fetch()
    {
        Display.StartUp(1, "Data fetch setting");
        var setting = ResponseHandling<Api.Settingj.DataFetchSetting.Response>.CreateAsNoHandling();
        Api.Settingj.DataFetchSetting.Request.Fetch(setting);
        yield return setting;
        var simultaneousCount = setting.HasSucceeded ? setting.Response!.GetProcessLimit() : 1;

        var batch = new SequentialApiHandler();
        var requests = RequestsOf(batch);
        bool? hasSucceeded = null;
        Display.StartUp(requests.Length, $"Trans data fetching ({simultaneousCount})");
        batch.Order(requests, () => hasSucceeded = true, OnOneEnded, simultaneousCount);
        yield return Delay.Until(() => hasSucceeded != null);
        if (hasSucceeded == false)
            yield return DatabaseSetup.GiveUp();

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
        ResponseHandling<T> Part<T>() where T : Api.ApiResponse => batch.MakeResponseHandling<T>();
        return
        [
            () => Api.MyCardj.Index.Request.Fetch(Part<Api.MyCardj.Index.Response>(), Mine),
            () => Api.Eqj.Index.Request.Fetch(Part<Api.Eqj.Index.Response>()),
            () => Api.Itemj.Index.Request.Fetch(Part<Api.Itemj.Index.Response>(), Mine),
            () => Api.Deckj.Index.Request.Fetch(Part<Api.Deckj.Index.Response>(), Mine),
            () => Api.Formationj.Index.Request.Fetch(Part<Api.Formationj.Index.Response>(), Mine),
            () => Api.Accountj.CheckLinked.Request.Fetch(Part<Api.Accountj.CheckLinked.Response>()),
            () => Api.Shopj.Items.Request.Fetch(Part<Api.Shopj.Items.Response>()),
            () => Api.Homej.EventBg.Request.Fetch(Part<Api.Homej.EventBg.Response>()),
            () => Api.Shopj.Index.Request.Fetch(Part<Api.Shopj.Index.Response>()),
            () => Api.Questj.Index.Request.Fetch(Part<Api.Questj.Index.Response>()),
            () => Api.Questj.Sp.Request.Fetch(Part<Api.Questj.Sp.Response>()),
            () => Api.Memberj.Index.Request.Fetch(Part<Api.Memberj.Index.Response>(), MemberAccount.Instance.GetMemberId()),
            () => Api.Homej.PreLoad.Request.Fetch(Part<Api.Homej.PreLoad.Response>()),
        ];
    }
}
