using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>One unit alone on a field, with somebody to hit on every square that its command reaches.</summary>
sealed class CommandTrial(BattleScene scene)
{
    /// <summary>Things begin here; they strike everybody.</summary>
    const int LastUnit = 7001009, LastThing = 8000000;

    const int Dummy = 5001011, EnemyDummy = 9001012;
    const int DummyHp = 9999;

    /// <summary>Nobody in a chain falls before its end.</summary>
    const int ChainHp = 99999;

    /// <summary>Where the target of a chain stands: everybody has room around it.</summary>
    static readonly Point ChainTarget = new(2, 2);

    readonly BattleController battle = scene.Battle!;
    readonly List<Character> dummies = [];
    readonly List<Unit> units = [.. DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values.Where(unit => unit is { phylon: > 0, piece_num: > 0 })];
    Character unit = null!;
    Chain? chain;
    int command, aim;

    IBattleStage Stage => scene;

    public int Square => unit.GetPosIndex();

    /// <summary>Whether everybody stands as a chain wants it.</summary>
    public bool IsChain => chain != null;

    public bool IsPlaying => scene.IsBusy || battle.GetBattleStateProcessor().GetCurrentStateId() is not (STATE.DEFAULT or STATE.INVALID);

    /// <summary>A thing that has nobody to strike never acts.</summary>
    public bool CanPlay => !IsPlaying && (!unit.IsGimmick || dummies.Count > 0);

    /// <summary>Null where the unit has no such command.</summary>
    public string? NameOf(int slot) => unit.Commands.getCommand(slot)?.GetName().Replace("#", "");

    public void Enter(int id, int square, bool isEnemy)
    {
        var side = id is > LastUnit and < LastThing ? FACTION.GIMMICK : isEnemy ? FACTION.ENEMY : FACTION.PLAYER;
        chain = null;
        battle.GetCharaManager().RemoveManagementAll();
        dummies.Clear();
        unit = battle.SetupChara(0, CharaSetupInfo.Create(battle, side, id, battle.GetMapManager().GetCalcPointFromIndex(square)));
        command = 0;
        Aim(FindSquareBefore(unit));
    }

    /// <summary>Places everybody whom a chain wants. Their party comes from the right, as it always does.</summary>
    public void LineUp(Chain pattern)
    {
        chain = pattern;
        battle.GetCharaManager().RemoveManagementAll();
        dummies.Clear();
        Place(ChainPositionType.EXECUTOR, FACTION.PLAYER);
        Place(ChainPositionType.HELPER, FACTION.PLAYER);
        Place(ChainPositionType.TARGERT, FACTION.ENEMY);
        (unit, command, aim) = (dummies[0], 0, battle.GetMapManager().GetCalcIndexFromPoint(ChainTarget));
        unit.Commands.setCommandIndex(command);
        battle.Param.ControlChara = unit;
        battle.GetMapManager().UpdateCharaPosition();
        battle.UpdateBaseRange(unit, Square, aim);
        battle.GetChainManager().Update(unit);
        battle.GetChainManager().Say(unit);
        Show();
    }

    public void Choose(int slot)
    {
        if (unit.Commands.getCommand(slot) is not { } chosen)
            return;
        command = slot;
        Aim(chosen.GetDistance() == 0 ? Square : FindSquareBefore(unit));
        // By the rules of commands nobody strikes his own square, though some things do.
        if (unit.IsGimmick && dummies.Count == 0)
            Aim(FindSquareBefore(unit));
    }

    /// <summary>Aims at a square, and places somebody wherever the command strikes from here.</summary>
    public void Aim(int square)
    {
        if (chain != null)
            return;
        foreach (var dummy in dummies)
            battle.GetCharaManager().RemoveManagement(dummy);
        dummies.Clear();
        aim = square;
        unit.Commands.setCommandIndex(command);
        unit.Commands.getCommand(command)?.setPreparation(false);
        var isForFriends = unit.Commands.getCommand()?.initModel.GetMainEffect().Target is CommandEffectTarget.MIKATA;
        var side = isForFriends ? unit.Faction : unit.Faction == FACTION.ENEMY ? FACTION.PLAYER : FACTION.ENEMY;
        var reach = AimSearch.Find(unit, command, Square, square).Squares;
        // Some things strike only those who stand on them.
        foreach (var covered in reach.Where(covered => covered != Square || (unit.IsGimmick && reach.Count == 1)))
        {
            var dummy = battle.SetupChara(dummies.Count + 2, CharaSetupInfo.Create(
                battle, side, side == FACTION.ENEMY ? EnemyDummy : Dummy, battle.GetMapManager().GetCalcPointFromIndex(covered)));
            dummy.Status.maxHp = dummy.Status.hp = DummyHp;
            dummies.Add(dummy);
        }
        battle.Param.ControlChara = unit;
        battle.GetMapManager().UpdateCharaPosition();
        battle.UpdateBaseRange(unit, Square, square);
        unit.FacesRight = FacesRight(square);
        Show();
    }

    /// <param name="isPreparing">It only prepares the command.</param>
    public void Play(bool isPreparing)
    {
        if (!CanPlay || unit.Commands.getCommand() is not { } chosen)
            return;
        var param = battle.Param;
        (param.ControlChara, param.CommandTargetingGround) = (unit, aim);
        chosen.setNeedTurn(isPreparing ? 1 : 0);
        // Whoever had nobody to strike has waited, and no turn begins here that would end it.
        battle.Passives.IsWaitCommand = false;
        battle.GetBattleStateProcessor().Request(STATE.TARGETTING);
    }

    /// <summary>Nobody bears the trial's marks.</summary>
    public void Recover()
    {
        if (chain != null)
        {
            LineUp(chain);
            return;
        }
        var (id, square) = (unit.GetID(), unit.InitPosIndex);
        var (slot, target) = (command, aim);
        Enter((int)id, square, unit.IsEnemy);
        command = slot;
        Aim(target);
    }

    public void ChangeGround(int ground)
    {
        battle.Data.GetWaveData(0).background_id = ground;
        if (unit != null)
            Show();
    }

    /// <summary>A place that nobody fits into stays empty.</summary>
    void Place(int role, FACTION side)
    {
        foreach (var cell in chain!.GetPosition(role))
        {
            var fit = units.FindAll(someone => Fits(someone.AtkType, cell.type % ChainPositionType.CHECK_TYPE_RANGE));
            if (fit.Count == 0)
                continue;
            var place = new Point(ChainTarget.x - cell.x, ChainTarget.y - cell.y);
            var placed = battle.SetupChara(dummies.Count + 1, CharaSetupInfo.Create(battle, side, side == FACTION.ENEMY ? EnemyDummy : fit[dummies.Count % fit.Count].id, place));
            placed.Status.maxHp = placed.Status.hp = ChainHp;
            placed.FacesRight = side == FACTION.ENEMY && chain.target_direction != ChainTargetDirectionType.BACK;
            dummies.Add(placed);
        }
    }

    /// <summary>Some places want one weapon, others anybody who strikes from near, or from afar.</summary>
    static bool Fits(AttackType weapon, int demand) => demand switch
    {
        _ when demand % 100 > 0 => (int)weapon == demand % 100,
        >= 200 => Unit.IsLongRangeAttack(weapon),
        >= 100 => Unit.IsNearRangeAttack(weapon),
        _ => weapon == AttackType.SWORD,
    };

    void Show()
    {
        Stage.Turn(unit, null);
        Stage.Build(0);
        scene.StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Delay.Until(() => !scene.IsBusy);
            Stage.Enter(battle.GetCharaManager().GetAll(), Entrance.AtOnce);
            Stage.Refresh(Shown.Ranges | Shown.Units);
        }
    }

    bool FacesRight(int square)
    {
        var way = battle.GetMapManager().GetCalcPointFromIndex(square).x - unit.GetPosPoint().x;
        return way == 0 ? unit.FacesRight : way > 0;
    }

    int FindSquareBefore(Character someone)
    {
        var point = someone.GetPosPoint();
        var before = point with { x = point.x + (someone.FacesRight ? 1 : -1) };
        return battle.GetMapManager().IsOnMap(before) ? battle.GetMapManager().GetCalcIndexFromPoint(before) : someone.GetPosIndex();
    }
}
