using Game.Net.Api.Homej;

namespace Game.UI.Screens.Quests;

/// <summary>The ways into adventure as a page, where one comes back to from them.</summary>
public sealed class QuestCategorySelectCanvas : QuestPage
{
    public QuestCategoryListController Categories = null!;

    public override IEnumerator? DidShow()
    {
        if (HomeAPIChecker.Instance!.IsDue)
            StartRoutine(AskAnew());
        return base.DidShow();
    }

    protected override IEnumerator? StartScene()
    {
        Categories.Reload();
        return null;
    }

    /// <summary>Whoever has played on without going home learns here that an arena has begun or ended.</summary>
    IEnumerator AskAnew()
    {
        var asked = new ResponseHandling<PreLoad.Response>();
        PreLoad.Request.Fetch(asked, Failures.Silent);
        yield return asked;
        Categories.Reload();
    }
}
