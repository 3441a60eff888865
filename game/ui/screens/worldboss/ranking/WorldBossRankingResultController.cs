/*
 * Steps through a queue of results in one window, one result at a time. Open fills the queue,
 * Start shows the first result, and each accepted touch or back key fades the body out, swaps in
 * the next and fades it in again. When the queue is empty, the same touch closes the window. The
 * field shownAt holds back touches that come too early.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>Bosses have gone: what the best attack on each was worth, the place among all, and the prize. A touch goes on to the next.</summary>
public sealed class WorldBossRankingResultController : GameWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossRankingResultWindow";

    /// <summary>In real time; until then nobody has read it.</summary>
    const double LeastSeconds = 1;
    const double FadeSeconds = 0.17;

    Queue<WorldBossRankingResult> results = [];
    double shownAt;

    public WorldBossFace Face = null!;
    public Image ScoreRank = null!;
    public Text score = null!;
    public Text rank = null!;
    public SceneNode outOfRank = null!;
    public CommonIcon rewardIcon = null!;
    public SceneNode RewardWord = null!;
    public Text termText = null!;
    public Button CloseButton = null!;
    public CanvasGroup Body = null!;

    public static WorldBossRankingResultController Open(IEnumerable<WorldBossRankingResult> results)
    {
        var window = Open<WorldBossRankingResultController>(TemplatePath);
        // Copied into a queue of its own, which the window uses up. There must be at least one
        // result, since Start takes one without checking.
        window.results = new(results);
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(OnBack);
        Show(results.Dequeue());
    }

    /// <summary>A double tap skips nothing.</summary>
    protected override void OnBack()
    {
        // A touch 0.4 seconds after the result appeared is dropped; one after 1.2 seconds counts.
        if (Live.Clock.RealTime - shownAt < LeastSeconds)
            return;
        if (results.Count == 0)
        {
            Close();
            return;
        }
        // Set before the fade as well as in Show. Otherwise a second touch during the 0.17 seconds
        // of fading would start another fade and take a further result from the queue.
        shownAt = Live.Clock.RealTime;
        Body.FadeTo(0, FadeSeconds).InRealTime().OnComplete(() =>
        {
            Show(results.Dequeue());
            Body.FadeTo(1, FadeSeconds).InRealTime();
        });
    }

    void Show(WorldBossRankingResult result)
    {
        shownAt = Live.Clock.RealTime;
        Face.Show(result.m_world_boss_id, result.name, result.lv);
        ScoreRank.Sprite = WorldBossSprites.OfRank(result.score_rank);
        score.Value = TextManager.GetFormat(TextId.WORLDBOSS_TOP_SCORE_POINT_TEXT, result.score);
        (rank.Node.Active, outOfRank.Active) = (result.ranking > 0, result.ranking <= 0);
        rank.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_RESULT_RANK, result.ranking);
        // Without rewards, both the icon and its word are hidden. With several, only the first is
        // drawn.
        rewardIcon.Node.Active = RewardWord.Active = result.rewards.Length > 0;
        if (result.rewards is [var reward, ..])
            rewardIcon.CreateIcon(reward.item_id, reward.item_type, reward.item_num);
        var (from, to) = (result.from_datetime.ToFormattedTime(), result.to_datetime.ToFormattedTime());
        termText.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_RESULT_TERM, from.Month, from.Day, to.Month, to.Day);
    }
}
