using Game.Data.Model;

namespace Builder.Master;

/// <summary>Something that a player gets or pays: "金幣 500", a piece of equipment or a unit.</summary>
readonly record struct Reward(int Type, int Id, int Number);

/// <summary>Finds by its name what the sources give away.</summary>
sealed class Rewards(Tables tables)
{
    const int UnitType = 18;
    public const int EquipmentType = 19;

    readonly Dictionary<string, Reward> known = [];

    public Reward Read(Node source)
    {
        if (known.Count == 0)
            LearnNames();
        var words = source.Text.Split(' ');
        var hasNumber = int.TryParse(words[^1], out var number);
        return known.TryGetValue(string.Join(' ', hasNumber ? words[..^1] : words), out var reward)
            ? reward with { Number = hasNumber ? number : 1 }
            : source.Wrong($"there is nothing called \"{source.Text}\" to give away", default(Reward));
    }

    // Items come first: a hero's own equipment may bear the name of one.
    void LearnNames()
    {
        foreach (var item in tables.All<Item>())
            known.TryAdd(item.name, new(item.item_type, item.id, 1));
        foreach (var equipment in tables.All<Equipment>())
            known.TryAdd(equipment.name, new(EquipmentType, int.Parse(equipment.id), 1));
        foreach (var unit in tables.All<Unit>().Where(unit => unit.is_monster == 0))
            known.TryAdd(unit.name, new(UnitType, unit.id, 1));
    }
}
