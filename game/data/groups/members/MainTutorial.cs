namespace Game.Data;

/// <summary>How far the player has come in the tutorial of the first day. The server decides it; this is what it said last.</summary>
public static class MainTutorial
{
    public const int StepOnRegisterName = 1;
    public const int StepOnDLResoucesForTutorial = 2;
    public const int StepOnFirstBattleOpening = 3;
    public const int StepOnFirstBattleEnding = 4;
    public const int StepOnSecondBattle = 5;
    public const int StepOnGacha = 6;
    public const int StepOnThirdBattle = 7;
    public const int StepOnClosingStory = 8;
    public const int StepOnOpeningMovie = 9;
    public const int StepOnFinish = 10;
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
