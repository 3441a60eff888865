namespace Server.Areas;

/// <summary>
/// How far the player has come in the story. Each of its lines keeps the furthest stage only: the main line one for
/// all chapters, the harder and the side stages one for each chapter.
/// </summary>
sealed class StoryProgress(Player player, MasterData master)
{
    const int Tutorial = 0;
    const int Side = 2;
    const int Hard = 2;

    public bool IsOpen(Stage stage) =>
        stage.type != Tutorial && (stage.before_id.Length == 0 || master.Stages.Find(stage.before_id) is { } before && IsCleared(before));

    public bool IsCleared(Stage stage) =>
        Find(stage) is { } reached && (IsLater(reached.m_quest_stage_id, stage.id) || reached.m_quest_stage_id == stage.id && reached.is_cleared > 0);

    public void Clear(Stage stage)
    {
        var reached = Find(stage);
        if (reached == null || IsLater(stage.id, reached.m_quest_stage_id))
            reached = LineOf(stage).Put(new StageProgress { id = KeyOf(stage), m_quest_stage_id = stage.id });
        if (reached.m_quest_stage_id != stage.id)
            return;

        reached.type = stage.type;
        reached.lv = stage.lv;
        reached.m_quest_chapter_id = stage.m_quest_chapter_id;
        reached.m_quest_episode_id = stage.m_quest_episode_id;
        reached.is_cleared = 1;
        reached.num_play++;
        reached.num_win++;
        if (LineOf(stage) == player.MainStage)
            player.Member.m_quest_stage_id = int.Parse(stage.id);
    }

    StageProgress? Find(Stage stage) => LineOf(stage).Find(KeyOf(stage));

    RecordTable<StageProgress> LineOf(Stage stage) => (stage.type, stage.lv) switch
    {
        (Side, Hard) => player.HardSubStages,
        (Side, _) => player.SubStages,
        (_, Hard) => player.HardStages,
        _ => player.MainStage,
    };

    string KeyOf(Stage stage) => LineOf(stage) == player.MainStage ? "1" : stage.m_quest_chapter_id;

    static bool IsLater(string stage, string other) => long.Parse(stage) > long.Parse(other);
}
