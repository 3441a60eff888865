namespace Game.Battle;

/// <summary>
/// The order of turns. There are no rounds: everybody waits, the quicker the faster, and whoever comes to 100 first acts.
/// </summary>
/// <remarks>Sums are rounded to single precision step by step: it decides who is first.</remarks>
public sealed class WaitManager(BattleController battle)
{
    public const float BASE_WAIT = 100;

    /// <summary>What a unit that has won another turn is ahead of everybody.</summary>
    public const float CONTINUE_TURN_WAIT = 500;

    const int MANAGED_ORDER_NUM = 10;

    readonly List<int> m_orderCharaIndexList = [];

    public BattleController Battle => battle;

    /// <summary>The create indices of the next ten to act. The first one acts now.</summary>
    public IReadOnlyList<int> GetOrderCharaIndexList() => m_orderCharaIndexList;

    /// <summary>Takes the order from a saved battle: to work it out again would move it on.</summary>
    public void SetOrderCharaIndexList(IEnumerable<int> saved)
    {
        m_orderCharaIndexList.Clear();
        m_orderCharaIndexList.AddRange(saved);
    }

    public void Setup()
    {
        m_orderCharaIndexList.Clear();
        UpdateOrder();
    }

    /// <summary>Lets everybody wait until the next one may act, and looks ahead from there.</summary>
    public void UpdateOrder()
    {
        var all = GetWaiting();
        if (all.Count == 0)
            return;
        m_orderCharaIndexList.Clear();
        all.RemoveAll(one => !one.IsMoving);
        while (m_orderCharaIndexList.Count < MANAGED_ORDER_NUM && FindNext(all) is { } next)
        {
            next.Current = 0;
            if (m_orderCharaIndexList.Count == 0)
                all.ForEach(one => one.Keep());
            m_orderCharaIndexList.Add(next.CreateIndex);
        }
    }

    static WaitInfo? FindNext(List<WaitInfo> all)
    {
        // Whoever is too slow to get on at all would keep everybody waiting for ever.
        bool isAnyoneReady, hasAnyoneMoved;
        do
        {
            (isAnyoneReady, hasAnyoneMoved) = (false, false);
            foreach (var one in all)
            {
                hasAnyoneMoved |= one.Advance();
                isAnyoneReady |= one.Current >= BASE_WAIT;
            }
        }
        while (!isAnyoneReady && hasAnyoneMoved);
        return isAnyoneReady ? all.Min() : null;
    }

    List<WaitInfo> GetWaiting() =>
    [
        .. from unit in battle.GetCharaManager().GetAll()
           where !unit.IsGimmick
           select new WaitInfo(unit.GetID(), unit.Status.lv, unit.GetCreateIndex(), unit.Enhanced.TotalSpeed(unit), unit.Status.wait),
        .. from gimmick in battle.GetMapManager().GetManagedGimmick()
           where gimmick.IsTimelineGimmick
           select new WaitInfo(gimmick.GetID(), level: 0, gimmick.GetCreateIndex(), gimmick.GetSpeed(), gimmick.Wait),
    ];
}
