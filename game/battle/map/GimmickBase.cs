namespace Game.Battle;

/// <summary>A thing on the field that does something to units. What its kinds differ in stands in a table.</summary>
public partial class GimmickBase
{
    /// <summary>Things without a unit are numbered from here on; units never get so far.</summary>
    internal const int FirstIndex = 10_000;

    // How quickly things get their turn, whatever they are.
    const float Speed = 95;

    static readonly Dictionary<GimmickType, Kind> Kinds = new()
    {
        [GimmickType.BLOCK] = new(IsPassable: false),
        [GimmickType.BOMB] = new(IsPassable: false, Breakers: FACTION.PLAYER | FACTION.ENEMY, Fuse: 2),
        [GimmickType.OUTSIDE_PEBBET] = new(TakesTurns: true),
        [GimmickType.DAMAGE] = new(ActsAtTurnEnd: true),
        [GimmickType.DAMAGE_WITH_WARNING] = new(TakesTurns: true),
        [GimmickType.POISON] = new(ActsAtTurnEnd: true),
        [GimmickType.HEAL] = new(ActsAtTurnEnd: true),
        [GimmickType.BREAKABLE_PLAYER_BLOCK] = new(IsPassable: false, Breakers: FACTION.PLAYER),
        [GimmickType.BREAKABLE_ENEMY_BLOCK] = new(IsPassable: false, Breakers: FACTION.ENEMY),
        [GimmickType.BREAKABLE_BLOCK] = new(IsPassable: false, Breakers: FACTION.PLAYER | FACTION.ENEMY),
        [GimmickType.TRASURE] = new(IsPassable: false, Breakers: FACTION.PLAYER),
        [GimmickType.GEO_PANEL_ATK] = new(),
        [GimmickType.GEO_PANEL_DEF] = new(),
        [GimmickType.GEO_PANEL_SPD] = new(),
        [GimmickType.GEO_PANEL_CRID] = new(),
    };

    readonly CreateGimmickInfo placement;
    readonly Character body;
    readonly Kind kind;
    readonly int createIndex;

    long wholeFuse;

    protected GimmickBase(CreateGimmickInfo placement, Character body, int createIndex)
    {
        (this.placement, this.body, this.createIndex, kind) = (placement, body, createIndex, Kinds[placement.m_type]);
        wholeFuse = body.Status.hp;
    }

    /// <summary>What a thing does when it has its turn.</summary>
    public enum Result
    {
        DEFAULT = 0,
        COMMAND = 2,
        ADD_GIMMICK = 3,
    }

    public GimmickType Code => placement.m_type;

    /// <summary>Units may stand there.</summary>
    public bool IsPassable => kind.IsPassable;

    public bool CanBeHit => kind.Breakers != FACTION.INVALID;

    /// <summary>In whose colours its health is seen: nobody strikes what has his own. Null for what no blow breaks.</summary>
    public FACTION? ColoursOfHealth => CanBeHit && kind.Fuse == 0 ? (FACTION.PLAYER | FACTION.ENEMY) & ~kind.Breakers : null;

    /// <summary>It has turns of its own.</summary>
    public bool IsTimelineGimmick => kind.TakesTurns;

    /// <summary>It is to go when its command has been shown.</summary>
    public bool IsSpent { get; private set; }

    public Wait Wait { get; } = new();

    protected MapManager Map => body.Battle.GetMapManager();

    protected Dice Dice => body.Battle.Dice;

    /// <summary>Null for a kind that nobody knows.</summary>
    /// <param name="createIndex">Who it is in the order of turns and in saves.</param>
    public static GimmickBase? Create(CreateGimmickInfo placement, Character body, int createIndex) => placement.m_type switch
    {
        GimmickType.OUTSIDE_PEBBET => new OutsidePebbet(placement, body, createIndex),
        GimmickType.DAMAGE_WITH_WARNING => new DamageGimmickWithWarning(placement, body, createIndex),
        var known when Kinds.ContainsKey(known) => new GimmickBase(placement, body, createIndex),
        _ => null,
    };

    public int GetID() => placement.m_master?.id ?? 0;

    public int GetCreateIndex() => createIndex;

    public float GetSpeed() => Speed;

    public CreateGimmickInfo GetCreateGimmickInfo() => placement;

    public int GetPosIndex() => body.GetPosIndex();

    /// <summary>The body through which it acts and can be hit.</summary>
    public Character GetCharacter() => body;

    /// <summary>Percent that its ground adds to a value.</summary>
    public int GetGridRuneValue() => placement.m_master?.geo ?? 0;

    public bool IsBreakable(Character unit) => unit.IsMyFaction(kind.Breakers);

    /// <summary>How much a bomb can still lose before it explodes; null for what never does.</summary>
    public long? FuseLeft => kind.Fuse > 0 ? Math.Max(0, kind.Fuse - (wholeFuse - body.Status.hp)) : null;

    /// <summary>A bomb that was hit hard enough doesn't wait for anybody.</summary>
    public bool HasEvent() => !IsSpent && FuseLeft == 0;

    /// <summary>Its turn. A bomb has one only to explode.</summary>
    public virtual Result OnUpdate()
    {
        if (!HasEvent())
            return Result.DEFAULT;
        IsSpent = true;
        return Result.COMMAND;
    }

    /// <summary>Whether it acts on a unit that ends its turn there.</summary>
    public bool OnTurnEndSame(Character unit) => kind.ActsAtTurnEnd && !unit.IsGimmick;

    public Character_command? GetCommand(int slot) => body.Commands.getCommand(slot);

    /// <summary>Whether it chooses whom it hits, whatever its command reaches.</summary>
    public virtual bool HasTargettingCommand() => false;

    public virtual List<Character> GetCommandTargetList() => [];

    /// <summary>What the battle save keeps of it.</summary>
    public virtual BattleLocalSaveData.GimmickInfo Store() => new()
    {
        createIndex = createIndex,
        masterId = GetID(),
        x = placement.m_x,
        y = placement.m_y,
        wait = Wait.Get(),
        defaultCharaHP = wholeFuse,
    };

    public virtual void Restore(BattleLocalSaveData.GimmickInfo saved)
    {
        Wait.Set(saved.wait);
        wholeFuse = saved.defaultCharaHP;
    }

    /// <param name="Breakers">The sides whose units can hit it.</param>
    /// <param name="Fuse">How much of its HP a bomb must lose to explode.</param>
    sealed record Kind(bool IsPassable = true, bool TakesTurns = false, bool ActsAtTurnEnd = false, FACTION Breakers = FACTION.INVALID, int Fuse = 0);
}
