/*
 * Shows what each unit contributed in the last attack on one boss. StartSteps takes a log from the
 * player's records if it may be reused and covers this boss, else asks the server; either way Show
 * gets what Known then finds. Show draws the unit with the best ranking large and binds the others
 * to the scroll list, or shows only the log's message if there is nothing on this boss.
 */
using Game.Net.Api.Worldbossj;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Who did how much in the last attack: the best of the party large, everybody else below.</summary>
public sealed class WorldBossBattleLogCanvas : GameWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossBattleLogCanvas";

    string title = "", bossId = "";

    public Text HeadTitle = null!;
    public SceneNode ContentsGroup = null!;
    public WorldBossBattleLogUnitIcon BossIcon = null!;
    public Text TotalScore = null!;
    public WorldBossBattleLogRanker FirstRanker = null!;

    /// <summary>Tells that nobody did more than the first.</summary>
    public SceneNode MVP = null!;

    public InfiniteScrollCustom OtherRankerScroll = null!;
    public MessengerPebbet EmptyMessage = null!;
    public Button CloseButton = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>The log that came with the last attack, else the one that was asked for last.</summary>
    static WorldBossBattleLog? Known =>
        Mine.GetAll<WorldBossBattleLogInstant>().Values.FirstOrDefault()?.log ?? Mine.GetAll<WorldBossBattleLogCache>().Values.FirstOrDefault()?.log;

    public static WorldBossBattleLogCanvas Open(TextId title, string bossId)
    {
        var window = Open<WorldBossBattleLogCanvas>(TemplatePath);
        (window.title, window.bossId) = (TextManager.Get(title), bossId);
        return window;
    }

    protected override IEnumerator? StartSteps()
    {
        HeadTitle.Value = title;
        CloseButton.SetButtonOnClick(Close);
        // Both stay hidden while the answer is awaited; Show then brings up one of them.
        ContentsGroup.Active = EmptyMessage.Node.Active = false;
        // A log is reused only if its config says 1 and it has an entry for bossId; one without a
        // config, or about another boss, leads to a new question.
        if (Known is not { config.cacheable: 1 } known || Find(known) == null)
        {
            yield return Connection.Ask<BattleLog.Response>(answer => BattleLog.Request.Fetch(answer, bossId), out var asked);
            if (!asked.HasSucceeded)
            {
                Close();
                yield break;
            }
        }
        // Read again from the records, not from the answer. If nothing is there, an empty log
        // leads Show to the message.
        Show(Known ?? new WorldBossBattleLog());
    }

    WorldBossBattleLog.Log? Find(WorldBossBattleLog log) => log.log.Find(entry => entry.m_world_boss_id == bossId);

    void Show(WorldBossBattleLog log)
    {
        if (Find(log) is not { } shown || log.config is not { } config)
        {
            EmptyMessage.SetMessage(log.empty_msg);
            EmptyMessage.SetVisible(true);
            return;
        }
        ContentsGroup.Active = true;
        BossIcon.Setup((int)Ids.Number(shown.boss_card_id), rare: 1, isDown: false);
        // The score comes as text; what can't be read as a whole number is shown as it came.
        TotalScore.Value = long.TryParse(shown.score, out var score) ? NumberText.Of(score) : shown.score;
        // The lowest ranking is the best, and among equals the first in the list is taken. An
        // empty list gives null, which hides the large entry and ends here.
        var first = shown.chara_log.MinBy(unit => unit.ranking);
        FirstRanker.Node.Active = first != null;
        if (first == null)
            return;
        FirstRanker.Setup(first, config);
        var others = shown.chara_log.FindAll(unit => unit != first);
        // Needs a contribution above 0 and a ranking that nobody shares: 1, 2, 3 shows it, 1, 1, 3
        // doesn't. A unit that is alone in the log has no rival and passes.
        MVP.Active = first.contribution_per > 0 && others.TrueForAll(unit => unit.ranking != first.ranking);
        OtherRankerScroll.Bind<WorldBossBattleLogRanker>((index, row) => row.Setup(others[index], config));
        OtherRankerScroll.Count = others.Count;
        OtherRankerScroll.Reload();
    }
}
