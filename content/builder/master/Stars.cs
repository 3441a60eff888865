using Game.Data.Model;

namespace Builder.Master;

/// <summary>Rewards for the stars of all stages together, one every five stars.</summary>
static class Stars
{
    const int Step = 5;
    const int StarsAStage = 3;

    public static void Read(Node file, Tables tables, Rewards rewards)
    {
        var stages = tables.All<Stage>().Count(stage => stage.type != 0);
        var gifts = file.Items.ToList();
        for (var number = 1; number <= stages * StarsAStage / Step; number++)
        {
            // The list begins again when it is used up.
            var source = gifts[(number - 1) % gifts.Count];
            var (type, id, count) = rewards.Read(source);
            tables.Add(new QuestStageMission
            {
                id = number.ToString(),
                star_num = number * Step,
                item_type = type,
                item_id = id,
                item_num = count,
            }, source);
        }
    }
}
