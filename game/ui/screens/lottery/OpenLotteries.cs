using Gachaj = Game.Net.Api.Gachaj;

namespace Game.UI.Screens.Lottery;

/// <summary>The lotteries that are open, as the server has told of them last.</summary>
public sealed class OpenLotteries
{
    readonly ServerDay day = new();
    List<GachasBonus> bonuses = [];

    /// <summary>In the order in which they are shown.</summary>
    public List<Gachas> All { get; private set; } = [];

    /// <summary>Free draws come with every new day.</summary>
    public bool IsOfToday => !day.IsOver;

    /// <summary>What comes on top of a lottery's draws.</summary>
    public GachasBonus? FindBonus(int id) => bonuses.Find(bonus => bonus.m_gacha_id == id);

    public IEnumerator Load()
    {
        yield return Connection.Ask<Gachaj.Index.Response>(Gachaj.Index.Request.Fetch, out var asked);
        day.Begin();
        bonuses = asked.Response?.extra.m_gacha_bonus ?? [];
        Take(asked.Response?.extra.m_gachas ?? []);
    }

    /// <summary>Of those that the server knows, the ones that are open now.</summary>
    public void Take(List<Gachas> told) => All = [.. told.Where(lottery => lottery.IsOpen()).OrderBy(lottery => lottery.sort)];
}
