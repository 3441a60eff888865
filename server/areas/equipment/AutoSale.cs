namespace Server.Areas;

/// <summary>Which pieces of equipment are sold at once when a battle brings them: a switch for each rarity of the lower ranks.</summary>
static class AutoSale
{
    public static void Set(Call call)
    {
        var config = call.Player.AutoSale.Only ?? call.Player.AutoSale.Put(new AutoSaleConfig());
        config.common = Switches(call, "common", config.common.Count);
        config.rare = Switches(call, "rare", config.rare.Count);
        config.legend = Switches(call, "legend", config.legend.Count);
    }

    /// <summary>The rarest rank has no switches: it is always kept.</summary>
    public static bool Takes(Player player, Equip piece)
    {
        var config = player.AutoSale.Only;
        var switches = piece.rank switch { 1 => config?.common, 2 => config?.rare, 3 => config?.legend, _ => null };
        return switches?.ElementAtOrDefault(piece.rare - 1) == 1;
    }

    static List<int> Switches(Call call, string name, int count)
    {
        var switches = call.Payload.Ints(name);
        Refusal.If(switches.Count != count || switches.Exists(on => on is not (0 or 1)), ErrorCode.ParametersInvalid);
        return switches;
    }
}
