using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// Skills that have fired and are shown when their moment comes.
public sealed partial class PassiveQueues
{
    readonly List<(ECutinTiming Moment, Character Owner, PassiveSkill Skill)> announced = [];

    /// <summary>Shows the skills that have been announced for these moments.</summary>
    public void Say(params ReadOnlySpan<ECutinTiming> moments)
    {
        var plates = new List<Plate>();
        foreach (var moment in moments)
        {
            plates.AddRange(announced.Where(one => one.Moment == moment).Select(one => Describe(one.Owner, one.Skill)));
            Hush(moment);
        }
        if (plates.Count > 0)
            battle.Stage.Say(PlateKind.Passive, plates);
    }

    /// <summary>Forgets the skills that have been announced for a moment.</summary>
    public void Hush(ECutinTiming moment) => announced.RemoveAll(one => one.Moment == moment);

    internal static Plate Describe(Character owner, PassiveSkill skill) => new(owner, skill.name, skill.description_s, skill.description_s_color, [owner]);

    /// <summary>A skill says once for each moment that it acts, however often it does.</summary>
    internal void Announce(Character owner, PassiveSkill skill, ECutinTiming moment)
    {
        if (!announced.Contains((moment, owner, skill)))
            announced.Add((moment, owner, skill));
    }

    // Whoever can't act any more doesn't strike back.
    void HushCounterAttacks(Character? owner) => announced.RemoveAll(one => one.Owner == owner
        && one.Moment is ECutinTiming.DAMAGE_AFTER or ECutinTiming.ATTACK_AFTER
        && one.Skill.effects.Exists(effect => effect.effectType == EEffectType.COUNTER_ATTACK));
}
