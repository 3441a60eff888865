namespace Game.Battle;

/// <summary>All units of a battle, in the order in which they came. The fallen stay among them until a turn's end takes them off.</summary>
public sealed partial class CharaManager(BattleController battle)
{
    readonly List<Character> m_CharaList = [];

    public BattleController Battle => battle;

    public IReadOnlyList<Character> GetAll() => m_CharaList;

    /// <summary>A unit is among them once, however often it is added.</summary>
    public void AddManagement(Character unit)
    {
        if (!m_CharaList.Contains(unit))
            m_CharaList.Add(unit);
    }

    public void RemoveManagement(Character unit) => m_CharaList.Remove(unit);

    public void RemoveManagementAll() => m_CharaList.Clear();

    /// <summary>Takes the fallen off and returns them.</summary>
    public List<Character> RemoveIfDead()
    {
        var dead = IfDead();
        m_CharaList.RemoveAll(dead.Contains);
        return dead;
    }

    /// <summary>Nobody has come nearer to a turn.</summary>
    public void Reset() => m_CharaList.ForEach(unit => unit.Status.wait.Reset());

    /// <summary>The living of these sides, whoever came first at the front.</summary>
    public List<Character> GetByFaction(FACTION sides) =>
        m_CharaList.Where(unit => unit.IsMyFaction(sides) && unit.Status.hp > 0).OrderBy(unit => unit.GetCreateIndex()).ToList();

    public List<Character> GetPlayerFaction() => GetByFaction(FACTION.PLAYER);

    public List<Character> GetEnemeyFaction() => GetByFaction(FACTION.ENEMY);

    public List<Character> GetNormalMonster() => GetEnemeyFaction().FindAll(unit => !unit.IsBoss);

    public List<Character> GetBossMonster() => GetEnemeyFaction().FindAll(unit => unit.IsBoss);

    public List<Character> IfDead() => m_CharaList.FindAll(unit => unit.IsDead);

    /// <summary>Whoever stands on a square, dead or alive.</summary>
    public Character? GetFromPosIndex(int square) => m_CharaList.Find(unit => unit.GetPosIndex() == square);

    public Character? GetFromCreateIndex(int createIndex) => m_CharaList.Find(unit => unit.GetCreateIndex() == createIndex);

    /// <summary>Those who take part in a chain.</summary>
    public List<Character> GetChain(ChainStatus.ChainType type) => m_CharaList.FindAll(unit => unit.Chain.IsType(type));
}
