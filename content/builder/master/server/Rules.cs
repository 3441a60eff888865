/*
 * Copies the rules of growth from the source into the tables: rarities, build-up levels, soul
 * equipment and rebirth. Players and arena defenders are made with the rarity rules, so Read has
 * to run before them.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>How far units and equipment can grow, and what it takes.</summary>
sealed class Rules(Tables tables)
{
    public void Read(Node file)
    {
        foreach (var source in file.List("rarities"))
            tables.Add(Row.Fill(new RarityRule(), source), source);
        foreach (var source in file.List("build_ups"))
            tables.Add(Row.Fill(new BuildUpRule(), source), source);
        tables.Add(Row.Fill(new SoulEquipConfig(), file.Get("soul_equipment")), file);

        var rebirth = Row.Fill(new RebirthConfig(), file.Get("rebirth"));
        // A step's number is its place in the list, and Step derives the points from it: number 2
        // gives 10. The key of an entry decides whether its values read as percent.
        foreach (var (status, values) in file.Get("rebirth_steps").Entries)
            rebirth.RebirthParamList[status.Text] =
                [.. values.Items.Numbered().Select(value => Step(status.Text, value.Number, value.Item.Number))];
        tables.Add(rebirth, file);
    }

    // Health, attack and defence grow by percent, the rest by points.
    static RebirthConfig.Enh Step(string status, int number, int value) => new()
    {
        key = status,
        enh_num = number,
        point = 5 * number,
        enh_value = value,
        enh_str = status is RebirthConfig.TypeHP or RebirthConfig.TypeATK or RebirthConfig.TypeDEF ? $"+{value}%" : $"+{value}",
    };
}
