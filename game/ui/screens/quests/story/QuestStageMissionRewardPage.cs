/*
 * Lists the star rewards by the stars they need and lets the player collect them. Start binds the
 * rows and fills them through Reload, which also renews the star total; Receive sends the request
 * for one reward and then calls Reload again.
 */
using Game.Net.Api.Questj;

namespace Game.UI.Screens.Quests;

/// <summary>What all stars of the story together have earned, and what comes next.</summary>
public sealed class QuestStageMissionRewardPage : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/QuestStageMissionRewardCanvas";

    List<QuestStageMission> missions = [];

    public Text Count = null!;
    public InfiniteScrollCustom Scroll = null!;
    public Button CloseButton = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public static QuestStageMissionRewardPage Open() => Open<QuestStageMissionRewardPage>(TemplatePath);

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        // Rows read the field `missions` whenever they are filled, so this one binding also serves
        // the new lists that Reload puts there.
        Scroll.Bind<QuestStageMissionRewardSelectItem>((index, row) => row.Setup(missions[index], mission => StartRoutine(Receive(mission))));
        Reload();
        // The list opens at the first reward not yet received, whether its stars are reached or
        // not.
        var waiting = missions.FindIndex(mission => !mission.IsReceived());
        Scroll.ScrollTo(waiting < 0 ? missions.Count : waiting);
    }

    void Reload()
    {
        var stars = Home.Quest.GetMissionClearCount();
        // The star count is mapped onto the rewards before they are listed, so that the rows show
        // states that fit it.
        new QuestProgressMapper().MapRewardAchievementToMission(stars);
        missions = [.. Home.Quest.MakeAllList<QuestStageMission>().OrderBy(mission => mission.star_num)];
        Count.Value = $"{stars}/{Home.Quest.SumAllMissionCount()}";
        Scroll.Count = missions.Count;
        Scroll.Reload(keepPosition: true);
    }

    IEnumerator Receive(QuestStageMission mission)
    {
        yield return Connection.Change<Reward.Response>(answer => Reward.Request.Fetch(answer, mission.id), out _);
        Reload();
    }
}
