namespace Game.Data.Model;

/// <summary>An episode of a chapter, with the player's progress through its stages.</summary>
public sealed class QuestEpisode : IModel
{
    const int SubEpisodeNo = 5;

    public string id = "";
    public string m_quest_chapter_id = "";
    public int scene_id;
    public int no;
    public int lv;
    public string name = "";
    public StageInfo NormalStageInfo;
    public StageInfo HardStageInfo;

    bool hasNewFlag;
    bool selectable;

    public string GetKey() => id;

    public int GetSceneId() => Math.Max(1, scene_id);

    public bool IsEqualChapter(string chapterId) => m_quest_chapter_id == chapterId;

    public bool IsSub() => no == SubEpisodeNo;

    public bool IsClearedAllNormal() => NormalStageInfo.Cleared >= NormalStageInfo.Total;

    /// <summary>Where there are no hard stages, the normal ones decide.</summary>
    public bool IsCompletedNormalOrHard() => NormalStageInfo.IsCompleted || (HardStageInfo.Total > 0 && HardStageInfo.IsCompleted);

    public bool IsCompletedAll() => NormalStageInfo.IsCompleted && HardStageInfo.IsCompleted;

    public bool HasNewStage() => hasNewFlag;

    public void SetNewStageFlag(bool value) => hasNewFlag = value;

    public bool CanSelect() => selectable;

    public void SetSelectable(bool value) => selectable = value;

    /// <summary>How many stages of one difficulty there are, are cleared, and have all their stars.</summary>
    public struct StageInfo
    {
        public int Total, Cleared, Completed;

        internal readonly bool IsCompleted => Completed >= Total;

        public void Reset() => this = default;

        public void Add(Stage stage)
        {
            Total++;
            if (stage.IsCleared())
                Cleared++;
            if (stage.IsCompletedMission())
                Completed++;
        }
    }
}
