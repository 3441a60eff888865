using Game.Net.Api.Questj;
using Game.UI.Screens.Shops;

namespace Game.UI.Screens.Quests;

/// <summary>Lets an event be played more often, for keys. Some can't be opened so; then it only says that.</summary>
public sealed class QuestPlayCountIncreaseCanvas : PlayCountIncreaseWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/Parts/PlayCountIncreaseCanvas";

    Event game = null!;

    protected override int Remaining => Home.QuestSelection.GetEventStageRemainderNum(game, Home.Quest.MakeAllList<MemberEventStage>());

    protected override int Increment => game.IsEnabledCountIncreaseItem() ? game.GetIncrementByItem() : 0;

    public static QuestPlayCountIncreaseCanvas Open(Event game)
    {
        var window = Open<QuestPlayCountIncreaseCanvas>(TemplatePath);
        window.game = game;
        return window;
    }

    protected override IEnumerator Use(int keys)
    {
        yield return Connection.Change<UseKey.Response>(answer => UseKey.Request.Fetch(answer, game.id, keys), out var used);
        if (!used.HasSucceeded)
            yield break;
        yield return Connection.Ask<Sp.Response>(Sp.Request.Fetch, out var events);
        HasIncreased = events.HasSucceeded;
        // The plays are there; then home brings the news.
        if (!HasIncreased)
            HomeAPIChecker.Instance!.InitializeLastAPITime();
        Close();
    }
}
