namespace Game.Data;

/// <summary>
/// What monoliths and the like give to every unit of a side, by its element. An item's number decides what it raises, how
/// many the player holds decides by how much.
/// </summary>
public sealed class KraftData
{
    static readonly ElementAttribute.Type[] Elements = Enum.GetValues<ElementAttribute.Type>();

    // Items of each kind begin here: those that work everywhere, in quests, and in the arena.
    static readonly Dictionary<int, int> FirstId = new() { [90] = 9001, [91] = 9101, [92] = 9201 };

    // In the order of the items: what they raise, and of which element.
    static readonly (StatusEffect Unit, ElementAttribute.Type? Element)[] Effects =
    [
        (new(Hp: 1), null),
        (new(Atk: 1), null),
        (new(Def: 1), null),
        (new(Spd: 1), null),
        (new(CriDmg: 1), null),
        (new(Atk: 1), ElementAttribute.Type.Fire),
        (new(Atk: 1), ElementAttribute.Type.Water),
        (new(Atk: 1), ElementAttribute.Type.Tree),
        (new(Atk: 1), ElementAttribute.Type.Light),
        (new(Atk: 1), ElementAttribute.Type.Darkness),
    ];

    readonly Dictionary<ElementAttribute.Type, StatusEffect> dataTable = Elements.ToDictionary(element => element, _ => default(StatusEffect));

    public KraftData(IEnumerable<MemberItem> items)
    {
        foreach (var item in items)
            Add(item);
    }

    public StatusEffect GetDataByAttribute(ElementAttribute.Type element) => dataTable[element];

    void Add(MemberItem item)
    {
        var number = item.item_id - FirstId.GetValueOrDefault(item.item_type, int.MaxValue);
        if (number < 0 || number >= Effects.Length)
            return;
        var (effect, only) = Effects[number];
        foreach (var element in Elements)
            if (only == null || only == element)
                dataTable[element] += effect * item.item_num;
    }

    /// <summary>HP, attack and defence in percent, speed and critical damage as numbers.</summary>
    public readonly record struct StatusEffect(int Hp = 0, int Atk = 0, int Def = 0, int Spd = 0, int CriDmg = 0)
    {
        public static StatusEffect operator +(StatusEffect a, StatusEffect b) =>
            new(a.Hp + b.Hp, a.Atk + b.Atk, a.Def + b.Def, a.Spd + b.Spd, a.CriDmg + b.CriDmg);

        public static StatusEffect operator *(StatusEffect effect, int times) =>
            new(effect.Hp * times, effect.Atk * times, effect.Def * times, effect.Spd * times, effect.CriDmg * times);
    }
}
