namespace Game.Data.Model;

/// <summary>How a player has fared in a stage of the story.</summary>
public class MemberStage : IModel
{
    public string id = "";
    public int type;
    public int lv;
    public string m_quest_chapter_id = "";
    public string m_quest_episode_id = "";
    public string m_quest_stage_id = "";
    public int play_speak;
    public int is_cleared;
    public int num_play, num_win, num_lose;

    public string GetKey() => id;

    public bool IsCleared() => is_cleared > 0;
}

/// <summary>The hard stages, in a table of their own.</summary>
public sealed class MemberStageHard : MemberStage;

/// <summary>The sub stages, in a table of their own.</summary>
public sealed class MemberStageSub : MemberStage;

/// <summary>The hard sub stages, in a table of their own.</summary>
public sealed class MemberStageSubHard : MemberStage;
