/*
 * Keeps the tutorial progress and the last ending shown as one saved record, reached through the
 * Instance that SaveRecord loads on first use. The setters change only the record in memory, so a
 * caller has to call Save or SaveBeside afterwards; Reset saves by itself. Clear empties every
 * field, Reset only the two of the beginning tutorial.
 */
namespace Game.Data;

/// <summary>How far the player has come in the tutorials, and whether the ending was shown.</summary>
public sealed class MemberAchievement() : SaveRecord<MemberAchievement>("MemberAchievement")
{
    public int beginningTutorialLatestStep;
    public int beginningTutorialSkipStatus;
    public List<int> finishedSubTutorialList = [];
    public string playedEndingStoryNo = "";

    /// <summary>For another player.</summary>
    public override void Clear()
    {
        base.Clear();
        (beginningTutorialLatestStep, beginningTutorialSkipStatus, playedEndingStoryNo) = (0, 0, "");
        finishedSubTutorialList = [];
    }

    /// <summary>The tutorial begins anew; the tips that were shown stay known.</summary>
    public static MemberAchievement Reset()
    {
        var achievement = Instance;
        achievement.beginningTutorialLatestStep = 0;
        achievement.beginningTutorialSkipStatus = 0;
        Save();
        // When the file can't be read back, the record in memory is returned, which has been reset
        // already.
        return Load() ?? achievement;
    }

    public int GetBeginningTutorialLatestStep() => beginningTutorialLatestStep;

    public void SetBeginningTutorialLatestStep(int step) => beginningTutorialLatestStep = step;

    public bool ShouldSkipBeginningTutorial() => beginningTutorialSkipStatus > 0;

    public void SetToSkipBeginningTutorial() => beginningTutorialSkipStatus = 1;

    public bool IsFinishedSubTutorial(int category) => finishedSubTutorialList.Contains(category);

    public void FinishSubTutorial(int category)
    {
        // Keeps each category at most once, so that the single Remove in ReStartSubTutorial is
        // enough to forget it.
        if (!IsFinishedSubTutorial(category))
            finishedSubTutorialList.Add(category);
    }

    /// <summary>Its tips play again.</summary>
    public void ReStartSubTutorial(int category) => finishedSubTutorialList.Remove(category);

    /// <summary>
    /// Empty stands for no ending shown, so asking with an empty number gives false even though the
    /// two are equal.
    /// </summary>
    public bool IsPlayedEndingStory(string storyNo) => playedEndingStoryNo != "" && playedEndingStoryNo == storyNo;

    public void SetPlayedEndingStoryNo(string storyNo) => playedEndingStoryNo = storyNo;
}
