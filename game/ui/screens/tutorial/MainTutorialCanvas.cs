using Korvid;

namespace Game.UI;

/// <summary>Plays the first day. So far it knows only players who have it behind them.</summary>
public sealed class MainTutorialCanvas : BaseScene
{
    protected override IEnumerator Setup()
    {
        if (MainTutorial.IsCompleted)
            NowLoading.Instance!.StartLoading(() => SceneLoader.Instance!.ChangeScene(SceneList.HOME));
        else
        {
            NowLoading.Instance!.EndLoading();
            ComingSoon.Tell(then: () => SceneLoader.Instance!.ChangeScene(SceneList.TITLE));
        }
        yield break;
    }
}
