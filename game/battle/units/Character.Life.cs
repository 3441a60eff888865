using Game.Data.Battle.Tactical;
using static Game.Battle.CharaSituation;

namespace Game.Battle;

// What happens to the unit during a battle.
public sealed partial class Character
{
    public bool IsDead { get; private set; }

    /// <summary>A passive skill brings it back as soon as it has fallen.</summary>
    public bool ReserveResurrection { get; set; }

    /// <summary>It is rising again.</summary>
    public bool IsResurrection { get; set; }

    /// <summary>It is exploding.</summary>
    public bool IsExplosion { get; set; }

    /// <summary>Shows nothing: whoever decides the hit tells the stage.</summary>
    public void Damage(long value)
    {
        Status.HP -= value;
        if (Status.HP <= 0)
            SetDeadFlag(true);
        CharaSituation.Data |= SituationType.ImRecieveAttacked;
    }

    /// <summary>The dead stay dead.</summary>
    public void Cure(long value) => Status.HP += value;

    /// <summary>Brings all commands nearer to being ready.</summary>
    public void CureCoolTime(int turns)
    {
        for (var turn = 0; turn < turns; turn++)
            Commands.updateCoolTimeAll();
    }

    /// <summary>Death ends all states. Whoever comes back has none of them, nor what the deadly blow has brought.</summary>
    public void SetDeadFlag(bool isDead)
    {
        IsDead = isDead;
        if (isDead)
            State.GetController().SelectAll().ForEach(TempState.Add);
        else
            TempState.ResetAll();
        State.ResetAll();
    }

    /// <summary>The unit's turn begins.</summary>
    public void OnTurnStart()
    {
        Status.turn++;
        Commands.setCommandIndex(0);
    }

    /// <summary>What the unit felt as its turn began has come one turn nearer to its end.</summary>
    public void UpdateFinalStatus()
    {
        if (IsDead || !State.CanAction() || !State.CanMoveAction())
            return;
        foreach (var state in State.ActingAtTurnStart().Where(state => !EndsWithTheTurn(state)))
        {
            state.GetMainElement()!.ElapsesOneTurn();
            if (state.GetRemainingTurn() == 0)
                State.Remove(state, isForceRemove: false);
        }
    }

    /// <summary>The unit has acted.</summary>
    public void ControlEndAction()
    {
        Commands.updateCoolTimeAll();
        Commands.updateNeedTurnAll();
        State.UpdateAtTurnEnd(Status.turn);
        Enhanced.UpdateState();
    }

    /// <summary>Anybody's turn is over.</summary>
    public void OnTurnEnd() => UpdateStatus();

    /// <summary>Feels its states anew. A unit that has lost enough HP changes its mind for good.</summary>
    public void UpdateStatus()
    {
        Enhanced.UpdateState();
        if (LongValueStatus.CalcPercentage(Status.hp, Status.maxHp) <= Status.ai_condition)
            Status.ai_id = Status.next_ai_id;
    }

    /// <summary>A wave begins: what belonged to the last one is over.</summary>
    public void Reset()
    {
        Chain.ClearTypes();
        Commands.StopPreparation();
        CharaSituation.Reset();
        Status.turn = 0;
        State.ResetTemporary();
        UpdateStatus();
        Face();
    }

    static bool EndsWithTheTurn(State state) => state.GetGroup()
        is Group.Id.Slow or Group.Id.Blind or Group.Id.Seal or Group.Id.Confusion or Group.Id.CureInhibition;
}
