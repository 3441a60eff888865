using Game.Production;
using static Game.Production.ObjectListID;

namespace Game.Battle.Scene;

/// <summary>
/// Shows one action: the production of whoever acts, then what that has left unshown. The player may leave out the
/// productions of special commands; then the second part shows everything.
/// </summary>
sealed class ActionShow(BattleProductions productions, Outcome outcome)
{
    static readonly ChainStatus.ChainType[] JointMoves =
        [ChainStatus.ChainType.ENTIRE_CHARGE, ChainStatus.ChainType.FRONTAL_BREAKTHROUGH, ChainStatus.ChainType.PHALANX];

    const float SecondsToLead = 0.2f;

    /// <summary>Whoever stands half a row aside is struck as well.</summary>
    const float WidthOfABlow = 0.6f;

    static readonly (Quaternion Turn, Vector3 Way) AtHome = (Quaternion.Identity, default);

    readonly ProductionObjectManager stage = productions.Stage;
    readonly IProductionField field = productions.Field;
    readonly Character actor = outcome.Executor ?? outcome.Gimmick!.GetCharacter();

    readonly List<Character> targets = outcome.Results.FirstOrDefault()?.FirstOrDefault()?.Targets
        .Select(status => status.Character!).Take(ObjectListIDBankMax.TARGET).ToList() ?? [];

    readonly List<SceneNode> marks = [];

    /// <summary>How those who are struck have been led: around who acts, and then aside.</summary>
    (Quaternion Turn, Vector3 Way) lead = AtHome;

    bool Skips => productions.Settings.IsSkipProduction;

    bool IsPassive => outcome.Passive != PassiveSkill.EEffectType.DEFAULT;

    /// <summary>Nothing is left that could fall.</summary>
    bool HasBurst => outcome.Passive == PassiveSkill.EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL || outcome.Gimmick is { IsSpent: true };

    public IEnumerator Run()
    {
        // A special command has the field to itself; a passive skill acts on the tiles, but nothing covers the figures.
        if (!Skips)
            field.Show(tiles: !outcome.IsSpecial, signs: !outcome.IsSpecial && !IsPassive);
        field.Settle();
        if (!Skips)
            yield return LeadTargets(FindLead());
        TakePlaces();
        if (outcome.Passive == PassiveSkill.EEffectType.RESURRECTION)
            productions.Show([actor], isVisible: true);
        var production = Choose();
        if (production != null)
        {
            stage.PlayProduction(production, isScale: outcome.IsSpecial, specialSkillInfoList: outcome.IsChain ? FindJointMoves() : FindMoves());
            yield return productions.WaitForProductions(() => outcome.IsSpecial && (Skips || InputManager.Instance is { IsWorldTapped: true }));
            if (HasBurst)
                productions.Show([actor], isVisible: false);
        }
        var isMoved = IsJointMove || production is { MovesTargets: true };
        yield return LeadTargets(AtHome, isMoved);
        field.Show(tiles: true, signs: true);

        field.Settle();
        if (production == null)
            StrikePose();
        if (isMoved)
            Arrive();
        TakePlaces();
        stage.PlayProduction(stage.CreateSkipCommand(), specialSkillInfoList: isMoved ? null : FindMoves());
        yield return productions.WaitForProductions();
        Arrive();
        foreach (var mark in marks)
            mark.Destroy();
    }

    /// <summary>None if the player doesn't want to see it.</summary>
    SkillProductionBase? Choose()
    {
        if (outcome.IsChain)
            return stage.CreateChainCommand();
        if (IsPassive)
            return Skips && !PassiveSkill.IsEffectDamageGroup(outcome.Passive)
                ? null
                : stage.CreatePassiveCommand(PassiveSkill.EffectTypeToProductionString(outcome.Passive));
        return outcome.IsSpecial && Skips ? null : stage.CreateUniqueCommand(Family, outcome.Command?.initModel?.index_no ?? 0, actor.Status.atktype);
    }

    /// <summary>All strike as one, and the target or the leader has been moved in it.</summary>
    bool IsJointMove => outcome.IsChain && JointMoves.Any(type => outcome.Results[1 + (int)type].Count > 0);

    int Family => actor.Status.phylon > 0 ? actor.Status.phylon : outcome.Gimmick?.GetCreateGimmickInfo().m_phylon ?? 0;

    void StrikePose()
    {
        if (!IsPassive)
            field.FindFigure(actor)?.GetInTree<SkeletonRenderer>()?.Tracks?.Set(0, "attack1");
    }

    /// <summary>Timelines strike to the side. Wherever those stand whom a special command reaches, they are led there in their order.</summary>
    (Quaternion Turn, Vector3 Way) FindLead()
    {
        if (outcome is not { IsSpecial: true, IsChain: false } || Aim == actor.GetPosIndex())
            return AtHome;
        var (home, side) = (field.FindPlace(actor.GetPosIndex()), FindWorld().ShouldReverseProductionDirection() ? 1 : -1);
        var aim = field.FindPlace(Aim) - home;
        var turn = MathF.Abs(aim.X) < WidthOfABlow ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * MathF.Sign(aim.Z) * MathF.PI / 2) : Quaternion.Identity;
        var struck = targets.Where(unit => unit != actor).Select(unit => unit.GetPosIndex()).DefaultIfEmpty(Aim)
            .Select(square => Vector3.Transform(field.FindPlace(square) - home, turn)).ToArray();
        var row = struck.Average(static place => place.Z);
        if (MathF.Abs(row) < WidthOfABlow)
            return (turn, default);
        var isInTheWay = struck.Any(place => Vector3.Distance(place, new Vector3(0, 0, row)) < WidthOfABlow);
        return (turn, new Vector3(isInTheWay ? side * (1 + Define.GROUND_TILE_MARGIN) : 0, 0, -row));
    }

    IEnumerator LeadTargets((Quaternion Turn, Vector3 Way) to, bool isMoved = false)
    {
        if (lead == to)
            yield break;
        lead = to;
        foreach (var unit in targets.Where(unit => unit != actor))
            field.FindFigure(unit)?.Transform.MoveLocalTo(
                FindPlace(isMoved && outcome.Moves.TryGetValue(unit, out var square) ? square : unit.GetPosIndex()), SecondsToLead, Ease.InOutQuad);
        yield return Delay.Seconds(SecondsToLead);
    }

    /// <summary>Where somebody on a square stands while that lasts.</summary>
    Vector3 FindPlace(int square)
    {
        var middle = field.FindPlace(actor.GetPosIndex());
        return middle + Vector3.Transform(field.FindPlace(square) - middle, lead.Turn) + lead.Way;
    }

    int Aim => outcome.Aim >= 0 ? outcome.Aim : actor.GetPosIndex();

    WorldData FindWorld() => WorldData.Create(field.World, actor, Aim, actor.Battle.GetMapManager(), outcome.Command);

    /// <summary>Everybody gets a place by the part he has in it. Whoever acts on himself has two; that of the actor counts.</summary>
    void TakePlaces()
    {
        stage.WorldData = FindWorld();
        if (lead != AtHome)
            stage.WorldData = stage.WorldData with { TurnsField = false };
        stage.Ground = field.Ground;
        stage.TargetCountFromSource = targets.Count;
        var things = actor.Battle.GetMapManager().GetManagedGimmick().Select(static thing => thing.GetCharacter());
        var others = actor.Battle.GetCharaManager().GetAll().Concat(things).Except(targets).ToHashSet();
        for (var i = 0; i < targets.Count; i++)
            Take(TARGET + i, targets[i]);
        foreach (var (place, partner) in HitShares.FindPartners(outcome))
        {
            others.Remove(partner);
            Take(place, partner);
        }
        others.Remove(actor);
        Take(ATTACKER, actor);
        stage.SetObject(BASEPOINT, Mark("BasePoint", Aim));
        foreach (var (i, figure) in others.Select(field.FindFigure).OfType<SceneNode>().Take(ObjectListIDBankMax.NON_TARGET).Index())
            stage.SetObject(NON_TARGET + i, figure);
    }

    void Take(ObjectListID place, Character unit) =>
        stage.SetObject(place, field.FindFigure(unit) ?? Mark(place.ToString(), unit.GetPosIndex()));

    /// <summary>Stands for a thing without a figure.</summary>
    SceneNode Mark(string name, int square)
    {
        var node = stage.CreateEmptyObject(name);
        node.Transform.LocalPosition = FindPlace(square);
        marks.Add(node);
        return node;
    }

    void Arrive()
    {
        foreach (var (unit, square) in outcome.Moves)
            field.FindFigure(unit)?.Transform.LocalPosition = field.FindPlace(square);
    }

    /// <summary>Where the action takes its targets. Whoever prepares it says for how long.</summary>
    Dictionary<ObjectListID, SpecialSkillInfo> FindMoves()
    {
        var moves = new Dictionary<ObjectListID, SpecialSkillInfo>
        {
            [ATTACKER] = new(true, actor, actor.GetPosIndex(), field.FindPlace(actor.GetPosIndex()), outcome.IsCharging ? outcome.Command!.getNeedTurn() : 0),
        };
        foreach (var (unit, square) in outcome.Moves)
            if (targets.IndexOf(unit) is >= 0 and var index)
                moves[TARGET + index] = new(true, unit, square, FindPlace(square));
        return moves;
    }

    /// <summary>By the number of the pattern: whether the joint move takes its target, or its leader, to another square.</summary>
    Dictionary<ObjectListID, SpecialSkillInfo> FindJointMoves() => JointMoves.ToDictionary(type => (ObjectListID)type, type =>
    {
        var moved = type == ChainStatus.ChainType.FRONTAL_BREAKTHROUGH ? actor : targets.FirstOrDefault();
        return new SpecialSkillInfo(moved != null && outcome.Moves.ContainsKey(moved), moved, outcome.Aim, default);
    });
}
