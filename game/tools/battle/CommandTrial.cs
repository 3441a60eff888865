using Game.Battle;
using Game.Battle.Map;
using Game.Battle.StateMachine;
using Game.Data.Model;

namespace Game.Tools;

/// <summary>One unit alone on a field, with somebody to hit on every square that its command reaches.</summary>
sealed class CommandTrial(BattleScene scene)
{
    /// <summary>Things begin here; they strike everybody.</summary>
    const int LastUnit = 7001009, LastThing = 8000000;

    const int Dummy = 5001011, EnemyDummy = 9001012;
    const int DummyHp = 9999;

    readonly BattleController battle = scene.Battle!;
    readonly List<Character> dummies = [];
    Character unit = null!;
    int command, aim;

    IBattleStage Stage => scene;

    public int Square => unit.GetPosIndex();

    public bool IsPlaying => scene.IsBusy || battle.GetBattleStateProcessor().GetCurrentStateId() is not (STATE.DEFAULT or STATE.INVALID);

    /// <summary>Null where the unit has no such command.</summary>
    public string? NameOf(int slot) => unit.Commands.getCommand(slot)?.GetName().Replace("#", "");

    public void Enter(int id, int square, bool isEnemy)
    {
        var side = id is > LastUnit and < LastThing ? FACTION.GIMMICK : isEnemy ? FACTION.ENEMY : FACTION.PLAYER;
        battle.GetCharaManager().RemoveManagementAll();
        dummies.Clear();
        unit = battle.SetupChara(0, CharaSetupInfo.Create(battle, side, id, battle.GetMapManager().GetCalcPointFromIndex(square)));
        command = 0;
        Aim(FindSquareBefore(unit));
    }

    public void Choose(int slot)
    {
        if (unit.Commands.getCommand(slot) is not { } chosen)
            return;
        command = slot;
        Aim(chosen.GetDistance() == 0 ? Square : FindSquareBefore(unit));
    }

    /// <summary>Aims at a square, and places somebody wherever the command strikes from here.</summary>
    public void Aim(int square)
    {
        foreach (var dummy in dummies)
            battle.GetCharaManager().RemoveManagement(dummy);
        dummies.Clear();
        aim = square;
        unit.Commands.setCommandIndex(command);
        unit.Commands.setPreparation(command, false);
        var isForFriends = unit.Commands.getCommand()?.initModel.GetMainEffect().Target is CommandEffectTarget.MIKATA;
        var side = isForFriends ? unit.Faction : unit.Faction == FACTION.ENEMY ? FACTION.PLAYER : FACTION.ENEMY;
        foreach (var covered in AimSearch.Find(unit, command, Square, square).Squares.Where(covered => covered != Square))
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
        if (IsPlaying || unit.Commands.getCommand() == null)
            return;
        var param = battle.Param;
        (param.ControlChara, param.CommandTargetingGround) = (unit, aim);
        unit.Commands.setCommandNeedTurn(command, isPreparing ? 1 : 0);
        battle.GetBattleStateProcessor().Request(STATE.TARGETTING);
    }

    /// <summary>Nobody bears the trial's marks.</summary>
    public void Recover()
    {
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
