/*
 * Takes one passive effect as flat number columns and turns it into the typed form. IsUsed tells
 * whether the columns hold an effect at all, and ToItem casts the codes to their enums and gathers
 * the numbered columns into one list of levels.
 */
namespace Game.Data.Model;

public sealed partial class PassiveSkill
{
    /// <summary>One effect as it stands in the master data.</summary>
    public sealed class EffectColumns
    {
        public int cutin_timing;
        public int execute_timing;
        public int release_timing_1, release_timing_2;
        public int limit_count;
        public int execute_command;
        public int self_status;
        public int opponent_faction;
        public int opponent_state;
        public int result_command;
        public int target_range;
        public int target_faction;
        public int target_status;
        public int target_attribute;
        public int effect_type;

        // How much it does at each level.
        public int effect_value_1, effect_value_2, effect_value_3, effect_value_4,
            effect_value_5, effect_value_6, effect_value_7;
        /// <summary>
        /// Belongs to effect_value by number: effect_value_3 and effect_percent_3 together make
        /// level 3.
        /// </summary>
        public int effect_percent_1, effect_percent_2, effect_percent_3, effect_percent_4,
            effect_percent_5, effect_percent_6, effect_percent_7;

        /// <summary>
        /// Either column is enough: an effect with cutin_timing 0 still counts if its effect_type
        /// is not 0.
        /// </summary>
        internal bool IsUsed => cutin_timing != 0 || effect_type != 0;

        /// <summary>
        /// The order of arguments matters: the two release timings share a type, as do the two
        /// factions, so the compiler would not notice a swap. The casts don't check either, and a
        /// number without a name in its enum passes through. Level 1 lands at index 0 of the list,
        /// level 7 at index 6. The Item built here is not the item record of this namespace, which
        /// has no such constructor.
        /// </summary>
        internal Item ToItem() => new(
            (ECutinTiming)cutin_timing,
            (EExecuteTiming)execute_timing,
            (EReleaseTiming)release_timing_1,
            (EReleaseTiming)release_timing_2,
            (ECountLimit)limit_count,
            (ECommand)execute_command,
            (EStatusSelf)self_status,
            (EEffectGroup)opponent_faction,
            (EStatusOpponent)opponent_state,
            (ECommandResult)result_command,
            (EEffectRange)target_range,
            (EEffectGroup)target_faction,
            (EEffectStatus)target_status,
            (EEffectAttribute)target_attribute,
            (EEffectType)effect_type,
            [
                new(effect_value_1, effect_percent_1),
                new(effect_value_2, effect_percent_2),
                new(effect_value_3, effect_percent_3),
                new(effect_value_4, effect_percent_4),
                new(effect_value_5, effect_percent_5),
                new(effect_value_6, effect_percent_6),
                new(effect_value_7, effect_percent_7),
            ]);
    }
}
