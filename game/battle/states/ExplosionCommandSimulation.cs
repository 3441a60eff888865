/*
 * Supplies the request for an explosion, while the base class simulates it, prepares the answers
 * and goes on to COMMAND. TurnEndState asks FindTargets beforehand whether anybody is near enough,
 * and hands over the strength in Param.InterposedValue.
 */
using static Game.Data.Model.PassiveSkill;
using SimulationRequest = Game.Battle.Request;

namespace Game.Battle;

/// <summary>Lets a fallen unit explode: it hurts all opponents around it and kills none.</summary>
sealed class ExplosionCommandSimulation : CommandSimulationState
{
    const string AllAround = "801";

    /// <summary>The opponents on the eight squares around a unit.</summary>
    public static List<Character> FindTargets(Character unit) => unit.Battle.GetCharaManager().GetAll()
        .Where(other => other.IsMyFaction(unit.GetEnemyFaction()) && !other.IsDead && IsNextTo(other, unit))
        .ToList();

    protected override List<SimulationRequest>[] MakeRequests()
    {
        var targets = FindTargets(Unit!);
        // Endure has to be set before the base class runs the simulator, or the damage would be
        // worked out without it.
        foreach (var target in targets)
            target.PassiveEffect[PassiveEffect.Sum.Endure] = 1;
        Passives.Say(ECutinTiming.ATTACK_BEFORE);
        return Alone(SimulationRequest.Create(Unit!, targets, MakeCommand()));
    }

    static bool IsNextTo(Character other, Character unit)
    {
        // An offset of (1, -1) counts as next to the unit, (2, 0) doesn't, and the unit's own
        // square is left out.
        var offset = other.GetPosPoint() - unit.GetPosPoint();
        return offset != default && Math.Abs(offset.x) <= 1 && Math.Abs(offset.y) <= 1;
    }

    Character_command MakeCommand()
    {
        // With 1255 greatest HP and a value of 30 this is 376.5, cut down to 376.
        var damage = (int)((float)(Unit!.Status.maxHp * Param.InterposedValue) / 100f);
        var effect = CharaCommand.Effect.Create(CommandEffectType.ATTACK_FIXED, CommandEffectTarget.TEKI, per: -1, turn: 0, damage);
        return new Character_command(new CharaCommand { m_command_range_id = AllAround, effect = [effect] });
    }
}
