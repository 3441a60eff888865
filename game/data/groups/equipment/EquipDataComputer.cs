using static Game.Data.Equip;

namespace Game.Data;

/// <summary>What equipment is worth, by itself and to the unit that wears it.</summary>
public static class EquipDataComputer
{
    // The part of a piece's growth that each build-up brings; the last one brings what is still missing.
    static readonly float[] PercentageOfEnhancementByBuildNum =
        [0, 0.05f, 0.05f, 0.05f, 0.05f, 0.1f, 0.05f, 0.05f, 0.05f, 0.05f, 0.1f, 0.05f, 0.05f, 0.05f, 0.05f];

    /// <summary>What a piece is worth by itself.</summary>
    public static VariableParameter MakeStatusOfInitialPlusBuildUp(EquipData piece) => piece.InitialStatus + piece.BuildUpStatus;

    /// <summary>Everything that a piece adds to a unit, whose status is the one without any equipment.</summary>
    public static VariableParameter MakeStatusOfTotalEnhancement(EquipData piece, CharaStatus unit)
    {
        var wearer = VariableParameter.Convert(unit);
        var total = MakeStatusOfInitialPlusBuildUp(piece);
        if (!piece.IsEqualUnitType(NumberUnit))
            total = VariableParameter.MulAsPercentage(wearer, total);
        foreach (var enchant in piece.EnchantList)
            total += Gain(enchant, wearer);
        return total;
    }

    /// <summary>The bonus of the mana stones that a unit wears: at most one, as there are three places.</summary>
    public static SetBonus MakeSetBonus(Dictionary<EquipPosition, EquipData?> worn)
    {
        foreach (var type in CategorizedTypeTable[CATEGORY.ManaStone])
            if (Count(worn, type) is >= 2 and var number && SetBonus.Values.TryGetValue((type, number), out var value))
                return new SetBonus(type, value, worn.Values.OfType<EquipData>().Where(piece => piece.Type == type).Select(piece => piece.MemberId).ToList());
        return SetBonus.None;
    }

    public static VariableParameter MakeStatusOfEnhancedCharaStatusWithSetBonus(SetBonus bonus, CharaStatus unit) => bonus.Type switch
    {
        TYPE.StonePinkHp => new(HP: Rounding.Percent(unit.maxHp, bonus.Value)),
        TYPE.StoneOrangeAtk => new(Atk: Rounding.Percent(unit.atk, bonus.Value)),
        TYPE.StoneGreenDef => new(Def: Rounding.Percent(unit.def, bonus.Value)),
        TYPE.StoneBlueSpd => new(Spd: Rounding.Percent(unit.spd, bonus.Value)),
        TYPE.StoneRedCriPer => new(CriPer: bonus.Value),
        TYPE.StoneClearCriDmg => new(CriDamage: bonus.Value),
        _ => default,       // resistance is no status
    };

    internal static VariableParameter MakeStatusOfInitial(EquipData piece)
    {
        if (piece.mManaStone is { } stone)
            return VariableParameter.OfEnchant(stone.m_enchant_type, stone.MakeValueListByLevel()[Math.Clamp(piece.BuildUpNum, 0, BuildUpMax)]);
        if (piece.IsManaStone)
            return default;
        var master = piece.mEquip;
        return new(
            master.hp_def, master.atk_def, master.def_def, master.spd_def, master.cri_per_def, master.cri_damage_def, master.move);
    }

    internal static VariableParameter MakeStatusOfBuildUp(EquipData piece)
    {
        var (master, level) = (piece.mEquip, piece.BuildUpNum);
        return new(
            CalcEnhancedValueByBuild(level, master.hp_def, master.hp_max),
            CalcEnhancedValueByBuild(level, master.atk_def, master.atk_max),
            CalcEnhancedValueByBuild(level, master.def_def, master.def_max),
            CalcEnhancedValueByBuild(level, master.spd_def, master.spd_max),
            CalcEnhancedValueByBuild(level, master.cri_per_def, master.cri_per_max),
            CalcEnhancedValueByBuild(level, master.cri_damage_def, master.cri_damage_max));
    }

    internal static int CalcEnhancedValueByBuild(int level, int min, int max)
    {
        if (level >= BuildUpMax)
            return max - min;
        var sum = 0f;
        for (var i = 0; i <= level; i++)
            sum += (float)(max - min) * PercentageOfEnhancementByBuildNum[i];
        return (int)MathF.Floor(sum);
    }

    // A loop, as every unit of a list asks seven times.
    static int Count(Dictionary<EquipPosition, EquipData?> worn, TYPE type)
    {
        var number = 0;
        foreach (var piece in worn.Values)
            if (piece?.Type == type)
                number++;
        return number;
    }

    static VariableParameter Gain(EquipEnchantData enchant, VariableParameter wearer)
    {
        var value = VariableParameter.OfEnchant(enchant.GetParamType(), enchant.GetValue());
        return enchant.ShouldUseAsPercentage() ? VariableParameter.MulAsPercentage(wearer, value) : value;
    }
}
