namespace Game.UI.Screens.Quests;

/// <summary>The ways into adventure as a page, where one comes back to from them.</summary>
public sealed class QuestCategorySelectCanvas : QuestPage
{
    public QuestCategoryListController Categories = null!;

    public override IEnumerator? DidShow()
    {
        StartRoutine(Categories.Renew());
        return base.DidShow();
    }

    protected override IEnumerator? StartScene()
    {
        Categories.Reload();
        return null;
    }
}
