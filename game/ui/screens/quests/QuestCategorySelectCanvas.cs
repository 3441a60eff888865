namespace Game.UI;

/// <summary>The ways into adventure as a page, where one comes back to from them.</summary>
public sealed class QuestCategorySelectCanvas : QuestPage
{
    public QuestCategoryListController Categories = null!;

    protected override IEnumerator? StartScene()
    {
        Categories.Reload();
        return null;
    }
}
