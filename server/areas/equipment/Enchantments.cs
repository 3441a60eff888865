namespace Server.Areas;

/// <summary>What a piece of equipment adds by magic: chance decides what opens, infusion stones make it stronger.</summary>
static class Enchantments
{
    const int Places = 4;
    const int LevelsAPlace = 3;
    const int MostInfusions = 15;
    const int MostResets = 3;
    const int ResetStone = 3001;

    /// <summary>The type of a place that a higher build-up will open.</summary>
    const int Closed = 0;

    const int HighestRank = 4;

    /// <summary>Of ten mana stones, four are of the first rarity.</summary>
    static readonly int[] StoneRarities = [1, 1, 1, 1, 2, 2, 2, 3, 3, 4];

    /// <summary>The stone that strengthens each kind of enchantment, from health in points to squares of movement.</summary>
    static readonly int[] Stones = [3002, 3002, 3003, 3003, 3004, 3004, 3005, 3006, 3007, 3008];

    public static void Open(Equip piece, MasterData master, Random random)
    {
        piece.enchant_enh_max_num = MostInfusions;
        piece.reset_max_num = MostResets;
        piece.reset_item_id = ResetStone;
        piece.reset_item_num = 1;
        foreach (var places in new[] { piece.enchant_types, piece.enchant_values, piece.enchant_enh_nums, piece.enchant_enh_item_ids, piece.enchant_enh_item_nums })
            places.AddRange(new int[Places - places.Count]);
        for (var place = 0; place < Math.Min(piece.enh_num / LevelsAPlace, Places); place++)
        {
            if (piece.enchant_types[place] != Closed)
                continue;
            var type = 1 + random.Next(Stones.Length);
            piece.enchant_types[place] = type;
            piece.enchant_values[place] = ValueOf(piece, master, type, piece.enchant_enh_nums[place]);
            piece.enchant_enh_item_ids[place] = Stones[type - 1];
            piece.enchant_enh_item_nums[place] = piece.enchant_enh_nums[place] + 1;
        }
    }

    /// <summary>What a new mana stone carries, and how rare it is.</summary>
    public static void Charge(Equip stone, MasterData master, Random random)
    {
        stone.rare = StoneRarities[random.Next(StoneRarities.Length)];
        stone.rank = Math.Min(stone.rare, HighestRank);
        var kinds = master.ManaStones.All.Where(kind => kind.rare == stone.rare).ToList();
        stone.enchant_type_base = kinds[random.Next(kinds.Count)].m_enchant_type;
    }

    public static void Infuse(Call call)
    {
        var piece = Armoury.Find(call);
        var place = call.Payload.Int("no") - 1;
        Refusal.If(place is < 0 or >= Places || piece.enchant_types.ElementAtOrDefault(place) == Closed, ErrorCode.EnchantmentClosed);
        Refusal.If(piece.enchant_enh_nums.Sum() >= piece.enchant_enh_max_num, ErrorCode.EnchantmentsMost);
        call.Goods.Pay(piece.enchant_enh_item_ids[place], piece.enchant_enh_item_nums[place]);

        var infusions = ++piece.enchant_enh_nums[place];
        piece.enchant_values[place] = ValueOf(piece, call.Master, piece.enchant_types[place], infusions);
        piece.enchant_enh_item_nums[place] = infusions + 1;
    }

    /// <summary>Takes all enchantments off and lets chance choose anew.</summary>
    public static void Reset(Call call)
    {
        var piece = Armoury.Find(call);
        Refusal.If(piece.reset_num >= piece.reset_max_num, ErrorCode.EnchantmentsMost);
        Refusal.If(piece.enchant_types.TrueForAll(type => type == Closed), ErrorCode.EnchantmentClosed);
        call.Goods.Pay(piece.reset_item_id, piece.reset_item_num);

        piece.reset_num++;
        piece.enchant_types.Clear();
        piece.enchant_values.Clear();
        piece.enchant_enh_nums.Clear();
        piece.enchant_enh_item_ids.Clear();
        piece.enchant_enh_item_nums.Clear();
        Open(piece, call.Master, call.Random);
    }

    // An enchantment is worth what a mana stone of its kind and the piece's rarity is.
    static int ValueOf(Equip piece, MasterData master, int type, int infusions)
    {
        var stone = master.ManaStones.All.FirstOrDefault(stone => stone.m_enchant_type == type && stone.rare == piece.rare);
        return stone != null ? stone.lv0 + Steps(stone.lv15 - stone.lv0) : 1 + Steps(MostInfusions / LevelsAPlace);

        // Rounded up: whoever pays for the first one sees what it brings.
        int Steps(int whole) => (whole * infusions + MostInfusions - 1) / MostInfusions;
    }
}
