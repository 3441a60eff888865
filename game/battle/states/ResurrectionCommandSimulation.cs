/*
 * Supplies a single request in which the unit heals itself, which the base class then simulates
 * and passes on to COMMAND. TurnEndState has cleared the unit's dead flag before and put the
 * strength of the cure into Param.InterposedValue.
 */
using static Game.Data.Model.PassiveSkill;
using SimulationRequest = Game.Battle.Request;

namespace Game.Battle;

/// <summary>Brings a fallen unit back and heals it.</summary>
sealed class ResurrectionCommandSimulation : CommandSimulationState
{
    protected override List<SimulationRequest>[] MakeRequests()
    {
        Passives.Say(ECutinTiming.ATTACK_BEFORE);
        Passives.Prepare(Unit!, EExecuteTiming.RESURRECTION);
        return Alone(SimulationRequest.Create(Unit!, [Unit!], MakeCommand()));
    }

    Character_command MakeCommand()
    {
        var cure = CharaCommand.Effect.Create(CommandEffectType.CURE_TARGET_BASE, CommandEffectTarget.MIKATA, per: -1, turn: 0, Param.InterposedValue);
        cure.IsForcePassiveSkill = true;
        return new Character_command(new CharaCommand { m_command_range_id = "1", effect = [cure] });
    }
}
