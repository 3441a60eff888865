using Game.Data.Battle.Tactical;
using static Game.Data.Model.CommandEffectType;
using State = Game.Data.Battle.Tactical.Effect.Id;

namespace Game.Tools;

/// <summary>What a command is worth by its figures, with nobody fighting: in percent of an ordinary blow at one target.</summary>
public sealed class CommandStrength
{
    const float Blow = 100;

    /// <summary>Percent of somebody's HP that an ordinary blow takes.</summary>
    const float BlowOfHp = 25;

    /// <summary>Five stand on a side, and near each of them somebody on every fifth square.</summary>
    const float Side = 5, Crowd = 0.2f;

    /// <summary>What special commands add to a unit's turn, and what small help or harm comes to.</summary>
    const float Special = 30, Trifle = 25;

    /// <summary>For a turn of one target, by the number that the state has.</summary>
    static readonly Dictionary<State, Func<float, float>> States = new()
    {
        [State.HPDamage] = OfHp,
        [State.HPHealing] = OfHp,
        [State.Attack] = percent => percent,
        [State.Defense] = percent => percent / 2,
        [State.Speed] = percent => percent,
        [State.HitPer] = percent => percent,
        [State.CriPer] = percent => percent / 2,
        [State.CriDmg] = percent => percent / 10,
        [State.Move] = _ => Trifle,
        [State.CanNotAction] = _ => Blow,
        [State.ForcingAIPlay] = _ => Blow,
        [State.CanNotUseCommand] = _ => Special,
        [State.OverHeat] = _ => Blow / 2,
        [State.CureInhibition] = _ => Trifle,
        [State.Shield] = _ => Blow / 2,
        [State.Immunity] = _ => Trifle,
    };

    /// <param name="usual">What an ordinary blow comes to at this level: whoever uses the command has one less.</param>
    public CommandStrength(CharaCommand command, int level, float usual = Blow)
    {
        var (effects, rest) = command.AtLevel(level);
        Reach = command.getRangeIdList().Select((_, range) => Math.Min(Side, 1 + Crowd * Math.Max(0, command.getRange(range).Count - 1))).Average();
        ForOne = effects.Sum(Worth);
        Whole = effects.Sum(effect => Worth(effect) * (effect.Target == CommandEffectTarget.JIBUN ? 1 : Reach));
        Turns = 1 + command.need_turn + rest;
        ATurn = (Whole - usual * (1 + command.need_turn)) / Turns;
    }

    /// <summary>How many it meets on average.</summary>
    public float Reach { get; }

    public float ForOne { get; }

    public float Whole { get; }

    /// <summary>From one use to the next, with the preparation.</summary>
    public int Turns { get; }

    /// <summary>What it adds to each turn of a unit that uses it whenever it can, and strikes plainly in between.</summary>
    public float ATurn { get; }

    static float Worth(CharaCommand.Effect effect) => effect.Type switch
    {
        ATTACK => effect.value,
        ATTACK_HP_RATIO or ATTACK_MHP_RATIO or CURE_TARGET_BASE or CURE_EXECUTOR_BASE => OfHp(effect.value),
        CURE_TARGET_COOLTIME => Special * effect.value,
        BARRIER => Blow * effect.value,
        _ when CommandConverter.ElementDataTable.TryGetValue(effect.Type, out var state) && States.TryGetValue(state.EffectId, out var worth) =>
            worth(Math.Abs(effect.value)) * Math.Max(1, effect.turn) * (effect.per < 0 ? 1 : effect.per / 100f),
        _ => Trifle,
    };

    static float OfHp(float percent) => percent / BlowOfHp * Blow;
}
