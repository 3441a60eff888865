namespace Game.UI.Screens.Home;

/// <summary>For a beginner who has given up a battle: what helps most. From here it goes home.</summary>
public sealed class AdviceCanvas : BasePagePrefab
{
    public override IEnumerator? DidShow()
    {
        if (NowLoading.Instance!.IsRunning)
            NowLoading.Instance.EndLoading();
        return null;
    }

    protected override void OnBack() => Pages.ChangeSceneAndDeleteOldScene(ChangeScenePrefabController.ScenePrefab.Home);
}
