namespace Game.UI.Screens.Quests;

/// <summary>The adventure menu, which opens over the home page and goes when one of its ways was taken.</summary>
public sealed class QuestSelectController : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/QuestSelectCanvas";

    public Button BackButton = null!;
    public QuestCategoryListController Categories = null!;

    public static QuestSelectController Open() => Open<QuestSelectController>(TemplatePath);

    protected override void Start()
    {
        BackButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        ChangeScenePrefabController.Instance!.SceneChanged.Add(Leave);
        StartRoutine(Categories.Renew());
    }

    protected override void OnDestroyed()
    {
        if (ChangeScenePrefabController.Instance is { } pages)
            pages.SceneChanged.Remove(Leave);
        base.OnDestroyed();
    }

    void Leave(ChangeScenePrefabController.ScenePrefab page) => Close();
}
