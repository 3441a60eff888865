using Korvid;

namespace Game.UI;

/// <summary>Plays the first day. So far it knows only players who have it behind them.</summary>
public sealed class MainTutorialCanvas : BaseScene
{
    protected override IEnumerator Setup()
    {
        NowLoading.Instance!.EndLoading();
        if (MainTutorial.IsCompleted)
            SceneResourcePreload.Run(static () => NowLoading.Instance!.LeaveFor(SceneList.HOME));
        else
            ComingSoon.Tell(then: () => SceneLoader.Instance!.ChangeScene(SceneList.TITLE));
        yield break;
    }
}
