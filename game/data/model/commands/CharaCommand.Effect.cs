/*
 * Holds the two building blocks of a command: what it does from the start, and what its levels
 * add. AtLevel copies the base effects and walks the gains in order of level. For each gain it
 * either calls Enhance on the effect of the same type or adds a new one through Create. Enhance
 * changes its object in place, so it has to work on such copies; otherwise the command's own
 * effects would grow with each call.
 */
namespace Game.Data.Model;

public sealed partial class CharaCommand
{
    /// <summary>One thing that a command does to its targets.</summary>
    public sealed class Effect
    {
        [Stored] CommandEffectType type;
        [Stored] CommandEffectTarget target;
        public int per, turn, value;
        public int isActiveSkill;
        public int isForcePassive;

        public CommandEffectType Type
        {
            get => type;
            set => type = value;
        }

        public CommandEffectTarget Target
        {
            get => target;
            set => target = value;
        }

        public bool IsActiveSkill
        {
            get => isActiveSkill == 1;
            set => isActiveSkill = value ? 1 : 0;
        }

        public bool IsForcePassiveSkill
        {
            get => isForcePassive == 1;
            set => isForcePassive = value ? 1 : 0;
        }

        public static Effect Create(
            CommandEffectType type, CommandEffectTarget target, int per, int turn, int value,
            int isActiveSkill = 0, int isForcePassive = 0) => new()
        {
            type = type,
            target = target,
            per = per,
            turn = turn,
            value = value,
            isActiveSkill = isActiveSkill,
            isForcePassive = isForcePassive,
        };

        /// <summary>
        /// The row's lv and cool_time are not carried over, as AtLevel reads those itself; both
        /// skill flags start at 0.
        /// </summary>
        public static Effect Create(EffectLv row) => Create(row.Type, row.Target, row.per, row.turn, row.value);

        /// <summary>
        /// The fields are plain numbers and enums, so a shallow copy shares nothing with its
        /// source.
        /// </summary>
        public static Effect Copy(Effect source) => (Effect)source.MemberwiseClone();

        /// <summary>Adds another effect of the same type to this one; any other type changes nothing.</summary>
        public void Enhance(Effect other)
        {
            if (other.type != type)
                return;
            // The target is replaced while the numbers add up: per 100, turn 2 with a gain of per
            // 20, turn 1 ends as per 120, turn 3.
            target = other.target;
            per += other.per;
            turn += other.turn;
            value += other.value;
        }

        public void Enhance(EffectLv row) => Enhance(Create(row));
    }

    /// <summary>What a command gains from one of its levels on.</summary>
    public sealed class EffectLv
    {
        public int lv;
        [Stored] CommandEffectType type;
        [Stored] CommandEffectTarget target;
        public int per, turn, value;
        public int cool_time;       // added to the command's own

        public CommandEffectType Type
        {
            get => type;
            set => type = value;
        }

        public CommandEffectTarget Target
        {
            get => target;
            set => target = value;
        }
    }
}
