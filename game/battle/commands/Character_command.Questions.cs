namespace Game.Battle;

// What kind of command it is, as targeting, the AI and productions ask.
public sealed partial class Character_command
{
    bool HasManySquares => GetRangeList().Count > 1;

    /// <summary>Its range lies around the unit.</summary>
    public bool IsMyCenterCommand() => GetDistance() == 0;

    public bool IsOneTargetCommand() => GetDistance() >= 1 && GetRangeList().Count == 1;

    /// <summary>Its range is turned towards the square at which it is aimed.</summary>
    public bool IsMultiWayTargetCommand() => GetDistance() >= 1 && HasManySquares;

    public bool IsMultiTargetCommand() => GetDistance() < 1 && HasManySquares;

    /// <summary>It reaches the whole field.</summary>
    public bool IsAllTargetRange() => initModel.getRangeId(0) == CharaCommand.ALL_RANGE_ID;

    public bool IsMyCenterNoneSelfCommand() => IsMyCenterCommand() && GetRangeList().Exists(square => square != default);

    public bool IsOnlyForSelf() => IsMyCenterCommand() && !IsMyCenterNoneSelfCommand();

    /// <summary>The unit can't be among its own targets.</summary>
    public bool IsNoneTargetMeCommand()
    {
        if (IsAllTargetRange())
            return false;
        if (IsAttackEffect())
            return true;
        if (IsMyCenterCommand() && GetRangeList().Contains(default))
            return false;
        return !IsOneTargetCommand() || GetDistance() == 1;
    }

    public bool IsAttackEffect() => initModel.IsAttackEffect();

    public bool IsCureEffect() => initModel.IsCureEffect();

    public bool IsCureCoolTimeEffect() => initModel.IsCureCoolTimeEffect();

    public bool IsBuffEffect() => initModel.IsBuffEffect();

    public bool IsDeBuffEffect() => initModel.IsDeBuffEffect();

    public bool IsBuffDebuffEffect() => initModel.IsBuffDebuffEffect();

    public bool IsEtcEffect() => initModel.IsEtcEffect();

    public bool IsRegeneEffect() => initModel.IsRegeneEffect();

    public bool IsStatusEffect() => initModel.IsStatusEffect();

    public bool IsStatusResetEffect() => initModel.IsStatusResetEffect();

    public bool IsSpecialEffect() => initModel.IsSpecialEffect();

    public CommandEffectTypeCategory getEffectCategory() => initModel.getEffectCategory();

    public bool IsContainsType(CommandEffectType type) => initModel.IsContainsType(type);

    /// <summary>The command's knock-backs.</summary>
    public List<CharaCommand.Effect> GetSpecialEffect() => initModel.GetSpecialEffect();
}
