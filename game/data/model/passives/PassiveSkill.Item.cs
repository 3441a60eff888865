namespace Game.Data.Model;

public sealed partial class PassiveSkill
{
    /// <summary>One effect: the conditions under which it acts, whom it reaches, and how much a level gives.</summary>
    public sealed record Item(
        ECutinTiming cutinTiming,
        EExecuteTiming executeTiming,
        EReleaseTiming releaseTiming1,
        EReleaseTiming releaseTiming2,
        ECountLimit countLimit,
        ECommand command,
        EStatusSelf selfStatus,
        EEffectGroup opponentFaction,
        EStatusOpponent opponentStatus,
        ECommandResult commandResult,
        EEffectRange range,
        EEffectGroup targetFaction,
        EEffectStatus targetStatus,
        EEffectAttribute effectAttribute,
        EEffectType effectType,
        List<Item.LevelDependParam> levelDependParams)
    {
        public static bool equalValue(Item a, Item b) =>
            a.levelDependParams.SequenceEqual(b.levelDependParams)
            && a with { levelDependParams = b.levelDependParams } == b;

        /// <summary>Whether the effect keeps its target from acting.</summary>
        public bool IsCanNotActionStateAdd() => effectType is EEffectType.SLEEP or EEffectType.PALSY or EEffectType.STUN;

        /// <summary>What a level adds to the one before it, if anything.</summary>
        public LevelDependParam? DiffLevelDependParam(int lv)
        {
            if (lv < 2)
                return null;
            var added = levelDependParams[lv - 1] - levelDependParams[lv - 2];
            return added == default ? null : added;
        }

        /// <summary>Whether the percent is the share of HP that the holder's condition compares with.</summary>
        public bool TreatPercentAsOption() =>
            selfStatus is EStatusSelf.HP_GREATER_EQUAL_DYNAMIC or EStatusSelf.HP_LESS_EQUAL_DYNAMIC;

        public bool HasReleaseTiming(EReleaseTiming timing) => releaseTiming1 == timing || releaseTiming2 == timing;

        public readonly record struct LevelDependParam(int m_value, int m_percent)
        {
            public static LevelDependParam operator -(LevelDependParam a, LevelDependParam b) =>
                new(a.m_value - b.m_value, a.m_percent - b.m_percent);
        }
    }
}
