using Game.Net.Api.Explorationj;

namespace Game.UI.Screens.Exploration;

/// <summary>Who has come how far down.</summary>
public sealed class RecordRankingWindow : GameWindow
{
    const string TemplatePath = "UI/Exploration/Prefabs/ExplorationRecordWindow";

    List<ExplorationRanking> ranking = [];

    public InfiniteScrollCustom infiniteScroll = null!;
    public Button CloseButton = null!;

    /// <summary>Waits for the answer, so that the window opens with everybody in it. Without one it is empty.</summary>
    public static IEnumerator Show()
    {
        yield return Connection.Ask<Ranking.Response>(Ranking.Request.Fetch, out var asked);
        var window = Open<RecordRankingWindow>(TemplatePath);
        window.ranking = asked.HasSucceeded ? asked.Response!.extra.ranking : [];
        yield return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        infiniteScroll.Bind<RecordPanel>((index, row) => row.SetRecord(ranking[index]));
        infiniteScroll.Count = ranking.Count;
        infiniteScroll.Reload(keepPosition: false);
    }
}
