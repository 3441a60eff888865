/*
 * Turns the chosen command, its targets and its chain partners into requests, lets the simulator
 * work out their results and prepares the passive skills that answer them. Run goes from
 * MakeRequests through the simulator to PrepareAnswers, then leaves the requests in
 * Param.CommandRequest for the COMMAND state. A derived state replaces MakeRequests alone, so what
 * it returns must hold the executor's list at index 0 and a list, even an empty one, at each other
 * index, because Run flattens them all.
 */
using static Game.Battle.ChainStatus;
using static Game.Data.Model.PassiveSkill;
using SimulationRequest = Game.Battle.Request;

namespace Game.Battle;

/// <summary>Decides what a command does, with all who join in and with the skills that it rouses on both sides.</summary>
class CommandSimulationState : BattleState
{
    protected override IEnumerator Run()
    {
        var requests = MakeRequests();
        Simulator.Run(requests.SelectMany(list => list));
        PrepareAnswers(requests);
        Passives.Say(ECutinTiming.ATTACK_BEFORE, ECutinTiming.DAMAGE_BEFORE, ECutinTiming.DAMAGE_HIT);
        yield return null;
        Param.CommandRequest = requests;
        Request(STATE.COMMAND);
    }

    /// <summary>0: the executor's; 1 to 10: its partners', by chain type.</summary>
    protected virtual List<SimulationRequest>[] MakeRequests()
    {
        var (unit, targets) = (Unit!, Param.CommandTargetList!);
        Passives.IsChain = Param.CommandHelperListArray.Any(helpers => helpers is { Count: > 0 });
        foreach (var target in targets)
            Passives.Prepare(unit, EExecuteTiming.ATTACK_BEFORE, target);

        // Partners of chain type n land at index n + 1: with ten helper lists there are eleven
        // entries, type 0 at 1 and type 9 at 10.
        var requests = new List<SimulationRequest>[Param.CommandHelperListArray.Length + 1];
        requests[0] = [MakeRequest(unit, targets, unit.Commands.getCommand()!, ChainType.BACK_ATTACK)];
        foreach (var (type, helpers) in Param.CommandHelperListArray.Index())
            requests[type + 1] = [.. (helpers ?? []).Select(helper => MakeRequest(helper, targets, Battle.GetChainManager().GetChainCommand(), (ChainType)type))];

        // These skills are handed the executor's Result, so they can be prepared only once its
        // request exists, yet still before Run starts the simulator.
        foreach (var target in targets)
            Passives.Prepare(target, EExecuteTiming.DAMAGE_BEFORE, unit, requests[0][0].Result);
        Passives.Update();
        Passives.Accumulate();
        return requests;
    }

    /// <summary>One request alone.</summary>
    protected static List<SimulationRequest>[] Alone(SimulationRequest request) => [[request], .. Enumerable.Range(0, (int)ChainType.CHAIN_TYPE_MAX).Select(_ => new List<SimulationRequest>())];

    SimulationRequest MakeRequest(Character unit, List<Character> targets, Character_command command, ChainType chain) => SimulationRequest.Create(
        unit, targets, command,
        targets.ConvertAll(target => new SimulationRequest.Option { damage_correction = Battle.GetChainManager().CalcChainDamageCorrection(target, chain) }),
        Passives.TakeStatesOfAttack());

    void PrepareAnswers(List<SimulationRequest>[] requests)
    {
        // In a chain a unit suffers what all of them do to it.
        var suffered = requests.SelectMany(list => list).SelectMany(request => request.Result.Targets).ToLookup(status => status.Character, status => (long)status.Damage);
        // Only the executor's request is answered: a target that three partners hit as well reacts
        // once, not four times. The partners' share reaches it through the total.
        foreach (var request in requests[0])
            foreach (var target in request.Result.Targets.Select(status => status.Character!))
            {
                var executor = request.Executor!;
                // If the executor deals 30 and two partners 10 each, the total is 50. Outside a
                // chain 0 is passed.
                var total = Passives.IsChain ? suffered[target].Sum() : 0;
                Passives.Prepare(target, EExecuteTiming.DAMAGE_AFTER, executor, request.Result, totalDamage: total);
                Passives.Prepare(executor, EExecuteTiming.ATTACK_AFTER, target, request.Result, totalDamage: total);
                Passives.Prepare(target, EExecuteTiming.NEGATIVE_OR_ABNORMAL, executor, request.Result, totalDamage: total);
                Passives.Prepare(target, EExecuteTiming.ABNORMAL, executor, request.Result, totalDamage: total);
            }
    }
}
