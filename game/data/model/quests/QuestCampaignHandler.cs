/*
 * Picks the campaigns that fit a kind of stage, finds the cheapest one open at that moment, and
 * writes the resulting cost into each stage. The outcome is stored in the stages, so a campaign
 * that opens or ends later shows only after another assignment.
 */
namespace Game.Data.Model;

/// <summary>Lowers what stages cost while campaigns run.</summary>
public sealed class QuestCampaignHandler(List<QuestCampaign> campaigns)
{
    public List<QuestCampaign> FindByType(QuestCampaign.TargetType type) =>
        campaigns.Where(campaign => campaign.GetTargetType() == type).ToList();

    public List<QuestCampaign> FindByStory() => FindByType(QuestCampaign.TargetType.Story);

    /// <summary>Campaigns for the tab that shows the dungeon.</summary>
    public List<QuestCampaign> FindByEvent(EventDungeon? dungeon) =>
        dungeon == null ? [] : FindByType((QuestCampaign.TargetType)dungeon.GetDisplayDivision());

    /// <summary>The cheapest campaign that runs now; of equal ones the last.</summary>
    public static QuestCampaign? FindOpenedAndSmallestRate(List<QuestCampaign> campaigns) =>
        campaigns.Where(campaign => campaign.IsOpened()).Reverse().MinBy(campaign => campaign.rate);

    /// <summary>The lowered cost, rounded up.</summary>
    public static int CalcRateAppliedAp(int ap, QuestCampaign campaign) => Math.Max(0, (ap * campaign.rate + 99) / 100);

    public void AssignToStoryStage(List<Stage> stages) => Assign(stages, FindByStory());

    /// <summary>
    /// A null dungeon yields no campaigns, so the stages go back to their normal cost.
    /// </summary>
    public void AssignToEventStage(List<EventStage> stages, EventDungeon? dungeon) => Assign(stages, FindByEvent(dungeon));

    static void Assign(IEnumerable<StageState> stages, List<QuestCampaign> campaigns)
    {
        var best = FindOpenedAndSmallestRate(campaigns);
        foreach (var stage in stages)
        {
            // Both values are set in either case, which clears what an earlier run left. A cost of
            // 15 at rate 50 becomes (750 + 99) / 100 = 8.
            stage.SetCampaignAp(best == null ? stage.GetOriginAp() : CalcRateAppliedAp(stage.GetOriginAp(), best));
            stage.SetApCampaignStatus(best != null);
        }
    }
}
