namespace Server.Areas;

/// <summary>Makes equipment stronger, one level at a time. Every third level opens a place for an enchantment.</summary>
static class BuildUp
{
    const int Highest = 15;

    public static void Try(Call call)
    {
        var piece = Armoury.Find(call);
        Refusal.If(piece.enh_num >= Highest, ErrorCode.BuildUpAtHighest);
        call.Goods.Pay(ItemId.Mana, piece.enh_mana);

        var rate = Passports.DaysLeft(call, Passports.Premium) > 0 ? piece.premium_enh_rate : piece.enh_rate;
        var succeeded = call.Random.Next(100) < int.Parse(rate);
        if (succeeded)
        {
            piece.enh_num++;
            Prepare(piece, call.Master, call.Random);
        }
        call.Counters.Add(MissionType.BuildUps);
        call.Answer.Extra["result"] = succeeded;
        call.Answer.Extra["interval_sec"] = "0.5";
    }

    /// <summary>Fills in what follows from a piece's level: the price and chance of the next one, and its open places.</summary>
    public static void Prepare(Equip piece, MasterData master, Random random)
    {
        var next = master.BuildUps.Find(piece.enh_num + 1);
        piece.enh_mana = next?.mana ?? 0;
        piece.enh_rate = $"{next?.rate ?? 0}";
        piece.premium_enh_rate = $"{next?.premium_rate ?? 0}";
        piece.price = 100 * piece.rare * (piece.enh_num + 1);
        Enchantments.Open(piece, master, random);
    }
}
