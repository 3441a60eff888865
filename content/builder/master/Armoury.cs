/*
 * Turns three lists of a file into rows of the shared tables: equipment, mana stones and the
 * values of stones. Equipment and stone values are multiplied out by rarity, counted from 1: the
 * source gives the number for the first rarity, and Worth scales it for the others. Row.Fill takes
 * further columns from the source.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Weapons, armour, accessories and mana stones.</summary>
sealed class Armoury(Tables tables)
{
    const int StoneCategory = 4;
    const int StoneRarities = 5;
    const int BuildUps = 15;

    /// <summary>What a rarity is worth, in percent of the first one.</summary>
    static readonly int[] Worth = [100, 160, 250, 400, 600];

    static readonly string[] Values = ["hp", "atk", "def", "spd", "cri_per", "cri_damage"];

    public void Read(Node file)
    {
        foreach (var source in file.List("pieces"))
            ReadPieces(source);
        // How rare a mana stone is, chance decides when somebody gets it.
        foreach (var source in file.List("stones"))
            tables.Add(Row.Fill(new Equipment { pic_id = source.Get("eq_type").Number, eq_category = StoneCategory }, source), source);
        foreach (var source in file.List("stone_values"))
            ReadStoneValues(source);
    }

    // One line gives a kind of equipment in all its rarities, a name each.
    void ReadPieces(Node source)
    {
        var type = source.Get("eq_type").Number;
        // Rarity is the name's place in the list, so the second name of type 3 gets the id "302".
        // Worth has five entries, so a line can hold five names at most.
        foreach (var (name, rarity) in source.List("names").Numbered())
        {
            var piece = Row.Fill(new Equipment
            {
                id = $"{type}{rarity:D2}",
                pic_id = type * 100 + rarity,
                rare = rarity,
                name = name.Text,
                rank = Math.Min(rarity, 4),
                sort = type * 100 + rarity,
                enchant = [0, 0, 0, 0],
            }, source, ["names", "move", .. Values]);
            foreach (var value in Values)
            {
                // A missing value counts as 0. With 25 at rarity 2 this gives 25 * 160 / 100 = 40,
                // and 120 as the maximum; fractions are dropped.
                var first = source.Get(value, 0) * Worth[rarity - 1] / 100;
                Row.Set(piece, $"{value}_def", first);
                Row.Set(piece, $"{value}_max", first * 3);
            }
            // Only the rarest piece of the line gets a move.
            if (rarity == source.List("names").Count())
                piece.move = source.Get("move", 0);
            tables.Add(piece, source);
        }
    }

    void ReadStoneValues(Node source)
    {
        for (var rarity = 1; rarity <= StoneRarities; rarity++)
        {
            var row = Row.Fill(new MasekiBase { id = $"{source.Get("m_enchant_type").Text}{rarity:D2}", rare = rarity }, source, "value");
            var first = source.Get("value").Number * Worth[rarity - 1] / 100;
            // Level 0 counts too, which makes 16 columns. Each level adds a fifth of the first
            // value: 10 becomes 12 at level 1 and 40 at level 15.
            for (var level = 0; level <= BuildUps; level++)
                Row.Set(row, $"lv{level}", first + first * level / 5);
            tables.Add(row, source);
        }
    }
}
