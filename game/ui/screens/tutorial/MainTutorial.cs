using Game.Member;

namespace Game.UI;

/// <summary>How far the player has come in the tutorial of the first day.</summary>
public static class MainTutorial
{
    const int Completed = 99;

    public static bool IsCompleted => GetLatestStep() == Completed;

    public static int GetLatestStep() => MemberAchievement.Instance.GetBeginningTutorialLatestStep();

    public static void SetLatestStep(int step)
    {
        MemberAchievement.Instance.SetBeginningTutorialLatestStep(step);
        MemberAchievement.Save();
    }
}
