using Game.Battle;

namespace Game.Production;

/// <summary>
/// The stage on which productions play: it makes and ends them, keeps what stands in their numbered places, and hands them
/// what their callers have to say. Their routines run here.
/// </summary>
public sealed partial class ProductionObjectManager : BaseBehaviour
{
    readonly ProductionManageObject[] manageObjects = [.. Enumerable.Range(0, (int)ObjectListID.MAX).Select(_ => new ProductionManageObject())];
    readonly List<SkillProductionBase> m_productions = [];

    /// <summary>The stage of the present scene, if it has one.</summary>
    public static ProductionObjectManager? getManager() => Live.Find(nameof(ProductionObjectManager))?.GetComponent<ProductionObjectManager>();

    public static ProductionObjectManager Create(SceneNode? parent)
    {
        var node = new SceneNode(nameof(ProductionObjectManager));
        node.SetParent(parent);
        return node.AddComponent<ProductionObjectManager>();
    }

    /// <summary>Where the running production happens.</summary>
    public WorldData WorldData { get; set; } = WorldData.CreateDefault(null);

    /// <summary>The hits of the action that is being shown; none outside battles.</summary>
    public HitShares? Hits { get; set; }

    /// <summary>A production strikes: from which place, which of the hits from there, and how many percent of it.</summary>
    public event Action<ObjectListID, int, int>? Struck;

    /// <summary>That much of a hit is to be seen now: so many percent, and how far beside its usual place.</summary>
    public event Action<Hit, int, Vector3>? HitShown;

    /// <summary>Where the action takes characters, by their places.</summary>
    public IReadOnlyDictionary<ObjectListID, SpecialSkillInfo> SpecialSkillInfoList { get; set; } = new Dictionary<ObjectListID, SpecialSkillInfo>();

    public OtherData[] OtherDataList { get; set; } = [];

    public OtherArrayData[] OtherArrayDataList { get; set; } = [];

    /// <summary>How many targets there are, where the size of the command's range doesn't say it.</summary>
    public int? TargetCountFromSource { get; set; }

    /// <summary>Below it stands all that productions make.</summary>
    public SceneNode WorldObject => WorldData.WorldObject is { IsDestroyed: false } world ? world : Node;

    /// <summary>Plays a production that this stage has made. Its first step may run inside the call: all it needs is there by then.</summary>
    public void PlayProduction(
        SkillProductionBase? production, ObjectListID attackerID = ObjectListID.ATTACKER, int index = 0, bool isMain = true, bool isScale = false,
        IReadOnlyDictionary<ObjectListID, SpecialSkillInfo>? specialSkillInfoList = null)
    {
        if (!IsRegistered(production))
            return;
        production.Node.SetParent(Node);
        production.Play(attackerID, index, isMain, isScale, specialSkillInfoList);
    }

    /// <summary>Ends a production early.</summary>
    public void ExitProduction(SkillProductionBase? production, bool isStopSE = false)
    {
        if (IsRegistered(production) && !production.IsFinished())
            production.Exit(isStopSE);
    }

    public void ExitProductionAll(bool isStopSE = false)
    {
        foreach (var production in m_productions.ToArray())
            ExitProduction(production, isStopSE);
    }

    /// <summary>Ends a production, if need be, and puts back what it has moved.</summary>
    public void RemoveProduction(SkillProductionBase? production)
    {
        if (!IsRegistered(production))
            return;
        ExitProduction(production);
        Guard.Run(production, static production => ((SkillProductionBase)production).Finish());
        m_productions.Remove(production);
        production.Node.Destroy();
    }

    /// <summary>The main one goes last: it clears the stage.</summary>
    public void RemoveProductionAll()
    {
        ExitProductionAll();
        foreach (var production in m_productions.OrderBy(production => production.IsMainProduction()).ToArray())
            RemoveProduction(production);
    }

    public int GetProductionCount() => m_productions.Count;

    /// <summary>One that isn't there, or not any more, counts as finished.</summary>
    public bool IsProductionFinished(SkillProductionBase? production) => !IsRegistered(production) || production.IsFinished();

    public bool IsMainProductionFinished() => IsProductionFinished(m_productions.Find(production => production.IsMainProduction()));

    /// <summary>Nothing plays, or all that has played is over.</summary>
    public bool IsFinished => m_productions.TrueForAll(production => production.IsFinished());

    /// <summary>Shows so many percent of a hit, or what is left of it. One that has been shown whole shows nothing more.</summary>
    public void ShowHit(ObjectListID attacker, int index, int percent, Vector3 offset = default)
    {
        Struck?.Invoke(attacker, index, percent);
        if (Hits?.Take(attacker, index, percent) is { } share)
            HitShown?.Invoke(share, percent, offset);
    }

    protected override void FrameStep()
    {
        foreach (var place in manageObjects)
            if (place.SceneNode is not null)
                place.Update();
    }

    bool IsRegistered([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] SkillProductionBase? production) =>
        production is not null && m_productions.Contains(production);
}
