/*
 * Shows one boss's ranking at a time, chosen by two things: the boss tab, kept as shown, and the
 * category. SetRankingData reads the rankings from the player's database, matches the tabs to them
 * and picks the boss to begin with. Tab clicks, category clicks and new data all end in Show,
 * which rewrites the term, the player's own line and the list. Rows read List when they are bound,
 * so both fields must be set before the list reloads.
 */
using Game.Net.Api.Worldbossj;
using Entry = Game.Data.Model.WorldBossRanking.RankingList;

namespace Game.UI.Screens.WorldBoss;

/// <summary>The rankings of all bosses, for this visit and for the best of all. The player's own line stays in sight below the list.</summary>
public sealed class WorldBossRankingPage : Component
{
    readonly List<WorldBossRankingBossTabIcon> bosses = [];
    List<WorldBossRanking> rankings = [];
    WorldBossRanking shown = new();
    CATEGORY category = CATEGORY.Top100;

    /// <summary>This visit, and the best of all.</summary>
    public List<Toggle> rankingToggleList = [];

    public ToggleGroup bossToggleGroup = null!;
    public SceneNode BossTab = null!;
    public Text termText = null!;
    public InfiniteScrollCustom infiniteScroll = null!;
    public WorldBossRankingItem myWorldBossRankingItem = null!;

    /// <summary>
    /// The numbers matter twice: they go to the server with a party request, and they are a
    /// toggle's position in rankingToggleList plus 1.
    /// </summary>
    public enum CATEGORY
    {
        Top100 = 1,
        BestScore = 2,
    }

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    Entry[] List => category == CATEGORY.Top100 ? shown.ranking_list : shown.best_ranking_list;

    /// <summary>Shows what the server has told last.</summary>
    public void SetRankingData(string bossId)
    {
        // Highest id first, compared as plain text. A tab's position is also its index in this
        // list, so the order here decides which boss a tab stands for.
        rankings = [.. Mine.GetAll<WorldBossRanking>().Values.OrderByDescending(ranking => ranking.m_world_boss_id, StringComparer.Ordinal)];
        // Tabs are only added, and surplus ones are hidden below. After five rankings and then
        // three, tabs 3 and 4 stay but are inactive.
        while (bosses.Count < rankings.Count)
            bosses.Add(MakeTab(bosses.Count));
        for (var i = 0; i < bosses.Count; i++)
        {
            bosses[i].Node.Active = i < rankings.Count;
            if (i >= rankings.Count)
                continue;
            bosses[i].SetData(rankings[i].boss_card_id);
            bosses[i].Toggle.IsOn = rankings[i].m_world_boss_id == bossId;
        }
        // An unknown bossId finds nothing, and Show then falls back to an empty ranking.
        Show(rankings.Find(ranking => ranking.m_world_boss_id == bossId));
    }

    protected override void OnCreated()
    {
        infiniteScroll.Bind<WorldBossRankingItem>((index, row) =>
        {
            var entry = List[index];
            row.SetData(entry, entry.t_member_id.ToString() == shown.t_member_id, () => StartRoutine(ShowParty(entry)));
        });
        foreach (var (i, toggle) in rankingToggleList.Index())
            toggle.SetToggleOnClick(() =>
            {
                // Position 0 gives Top100 and position 1 gives BestScore. The toggle that goes
                // off, or a tap on the category already in view, changes nothing.
                if (toggle.IsOn && category != (CATEGORY)(i + 1))
                    Choose((CATEGORY)(i + 1));
            });
    }

    WorldBossRankingBossTabIcon MakeTab(int number)
    {
        var tab = Live.Instantiate(BossTab, bossToggleGroup.Node)!.GetComponent<WorldBossRankingBossTabIcon>()!;
        tab.Toggle.Group = bossToggleGroup;
        tab.Toggle.SetToggleOnClick(() =>
        {
            // The number is fixed when the tab is made, but rankings is read at the click, so a
            // reused tab follows newer data. The bounds check covers a list that has become
            // shorter than the row of tabs.
            if (tab.Toggle.IsOn && number < rankings.Count && rankings[number] != shown)
                Show(rankings[number]);
        });
        return tab;
    }

    void Choose(CATEGORY chosen)
    {
        category = chosen;
        // The boss stays the same, but term, own line and list all depend on the category and have
        // to be written again.
        Show(shown);
    }

    void Show(WorldBossRanking? ranking)
    {
        shown = ranking ?? new WorldBossRanking();
        termText.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_TERM_TEXT, WriteTerm());
        var own = FindOwn();
        myWorldBossRankingItem.SetData(own, isMine: true, own.score > 0 ? () => StartRoutine(ShowParty(own)) : null);
        infiniteScroll.Count = List.Length;
        infiniteScroll.Reload();
    }

    string WriteTerm()
    {
        if (category == CATEGORY.BestScore || shown.from_datetime == "")
            return TextManager.Get(TextId.WORLDBOSS_RANKING_TERM_BESTSCORE);
        var (from, to) = (shown.from_datetime.ToFormattedTime(), shown.to_datetime.ToFormattedTime());
        return TextManager.GetFormat(TextId.WORLDBOSS_RANKING_TERM_TOP100, from.Month, from.Day, to.Month, to.Day);
    }

    Entry FindOwn()
    {
        var me = Mine.GetOrNull<Data.Model.Member>(Mine.GetMemberId()) ?? new Data.Model.Member();
        var isVisit = category == CATEGORY.Top100;
        // Built in the same type as the rows of the list, so that one item class can show both.
        // Place and score come from the ranking in view, name, level and card from the member
        // record.
        return new Entry
        {
            ranking = isVisit ? shown.my_ranking : shown.my_best_ranking,
            score = isVisit ? shown.my_score : shown.my_best_score,
            score_rank = isVisit ? shown.my_score_rank : shown.my_best_score_rank,
            t_member_id = (int)Ids.Number(me.id),
            name = me.name,
            lv = me.lv,
            m_card_id = me.m_card_id,
        };
    }

    IEnumerator ShowParty(Entry entry)
    {
        // Category and boss are read when the request is made, so it asks about the ranking then
        // in view. No window opens if the request fails.
        yield return Connection.Ask<RankingDeckDetail.Response>(
            answer => RankingDeckDetail.Request.Fetch(answer, (int)category, shown.m_world_boss_id, shown.battle_count, entry.t_member_id.ToString()), out var asked);
        if (asked.HasSucceeded)
            WorldBossRankingDeckController.Open(entry, asked.Response!.extra.worldboss_ranking_deck);
    }
}
