using Game.Member;

namespace Game.UI;

/// <summary>How far the player has come in the tutorial of the first day.</summary>
public static class MainTutorial
{
    public const int StepOnRegisterName = 1;
    public const int StepOnDLResoucesForTutorial = 2;
    const int StepOnComplete = 99;

    public static bool IsCompleted => GetLatestStep() >= StepOnComplete;

    /// <summary>Whether a step is still to come, or the one that the player stands at.</summary>
    public static bool ShouldPlay(int step) => step >= GetLatestStep() && step < StepOnComplete;

    public static int GetLatestStep() => MemberAchievement.Instance.GetBeginningTutorialLatestStep();

    public static void SetLatestStep(int step)
    {
        MemberAchievement.Instance.SetBeginningTutorialLatestStep(step);
        MemberAchievement.Save();
    }
}
