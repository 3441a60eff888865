namespace Game.Data;

public sealed partial class Equip
{
    /// <summary>The seven values that equipment changes.</summary>
    public readonly record struct VariableParameter(
        int HP = 0, int Atk = 0, int Def = 0, int Spd = 0, int CriPer = 0, int CriDamage = 0, int Move = 0)
    {
        public static VariableParameter Zero => default;

        /// <summary>All of them, in this order.</summary>
        public IReadOnlyList<int> Values => [HP, Atk, Def, Spd, CriPer, CriDamage, Move];

        /// <summary>Whether a place in the list of values holds one that is always a share: the two of critical hits.</summary>
        public static bool IsPercent(int place) => place is 4 or 5;

        public static VariableParameter Convert(CharaStatus status) => new(
            status.maxHp, status.atk, status.def, status.spd, status.criPer, status.criDmg, status.move);

        /// <summary>The value where an enchantment type puts it; some types raise nothing.</summary>
        public static VariableParameter OfEnchant(int type, int value) => type switch
        {
            1 or 2 => new(HP: value),
            3 or 4 => new(Atk: value),
            5 or 6 => new(Def: value),
            7 => new(Spd: value),
            8 => new(CriPer: value),
            9 => new(CriDamage: value),
            10 => new(Move: value),
            _ => default,
        };

        public static VariableParameter operator +(VariableParameter a, VariableParameter b) => new(
            a.HP + b.HP, a.Atk + b.Atk, a.Def + b.Def, a.Spd + b.Spd, a.CriPer + b.CriPer, a.CriDamage + b.CriDamage,
            a.Move + b.Move);

        public static VariableParameter operator -(VariableParameter a, VariableParameter b) => new(
            a.HP - b.HP, a.Atk - b.Atk, a.Def - b.Def, a.Spd - b.Spd, a.CriPer - b.CriPer, a.CriDamage - b.CriDamage,
            a.Move - b.Move);

        /// <summary>Each value's share that the other side names in percent.</summary>
        public static VariableParameter MulAsPercentage(VariableParameter a, VariableParameter b) => new(
            Rounding.Percent(a.HP, b.HP), Rounding.Percent(a.Atk, b.Atk), Rounding.Percent(a.Def, b.Def),
            Rounding.Percent(a.Spd, b.Spd), Rounding.Percent(a.CriPer, b.CriPer), Rounding.Percent(a.CriDamage, b.CriDamage),
            Rounding.Percent(a.Move, b.Move));
    }
}
