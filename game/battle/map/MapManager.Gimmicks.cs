namespace Game.Battle;

// What stands on the field besides units.
public sealed partial class MapManager
{
    readonly List<GimmickBase> gimmicks = [];
    int m_gimmickCreateCount;

    public IReadOnlyList<GimmickBase> GetManagedGimmick() => gimmicks;

    /// <summary>Puts a thing with its body onto the field; null for a kind that nobody knows.</summary>
    public GimmickBase? AddGimmick(CreateGimmickInfo placement, Character body)
    {
        var index = body.GetCreateIndex() < 0 ? GimmickBase.FirstIndex + m_gimmickCreateCount++ : body.GetCreateIndex();
        if (GimmickBase.Create(placement, body, index) is not { } gimmick)
        {
            Log.Warn($"There is no gimmick of the kind {placement.m_type}.");
            return null;
        }
        gimmicks.Add(gimmick);
        return gimmick;
    }

    /// <summary>What lies on top, if there are several.</summary>
    public GimmickBase? FindGimmick(int square) => gimmicks.FindLast(gimmick => gimmick.GetPosIndex() == square);

    /// <summary>The thing that acts and is hit through this body.</summary>
    public GimmickBase? FindGimmick(Character body) => gimmicks.Find(gimmick => gimmick.GetCharacter() == body);

    public GimmickBase? GetGimmickFromCreateIndex(int createIndex) => gimmicks.Find(gimmick => gimmick.GetCreateIndex() == createIndex);

    /// <summary>The first thing that acts at once, out of turn.</summary>
    public GimmickBase? CheckEventGimmick() => gimmicks.Find(gimmick => gimmick.HasEvent());

    /// <summary>What has exploded is gone, and its body dies.</summary>
    public void CheckDeleteGimmick()
    {
        foreach (var spent in gimmicks.Where(gimmick => gimmick.IsSpent).ToList())
        {
            spent.GetCharacter().Damage(spent.GetCharacter().Status.hp);
            gimmicks.Remove(spent);
        }
    }

    /// <summary>Takes what stands on a square off the field and notes it for the server.</summary>
    public void BreakGimmick(int square)
    {
        if (FindGimmick(square) is not { CanBeHit: true } broken)
            return;
        gimmicks.Remove(broken);
        Battle.Data.BreakGimmicks.Add(broken.GetID());
    }

    /// <summary>The wave is tried again: what was broken in it will stand there as before, and doesn't count.</summary>
    public void ForgetBroken()
    {
        var broken = Battle.Data.GetWaveData(Battle.Param.CurrentWaveNum).gimmicks.ConvertAll(thing => (long)(thing.m_master?.id ?? 0));
        gimmicks.ForEach(standing => broken.Remove(standing.GetID()));
        broken.ForEach(id => Battle.Data.BreakGimmicks.Remove(id));
    }

    /// <summary>Leaves only those that are numbered so.</summary>
    public void KeepGimmicks(IEnumerable<int> createIndices)
    {
        var kept = createIndices.ToHashSet();
        gimmicks.RemoveAll(gimmick => !kept.Contains(gimmick.GetCreateIndex()));
    }

    public void ClearGimmick()
    {
        gimmicks.Clear();
        m_gimmickCreateCount = 0;
    }
}
