namespace Server.Areas;

/// <summary>What the lottery's presentation shows for one draw.</summary>
static class DrawResult
{
    /// <summary>Equipment is shown by the one who has forged it.</summary>
    const int Smith = 3004011;

    /// <summary>Gives a prize. Who is there already brings stones.</summary>
    public static JsonNode Give(Call call, Prize prize)
    {
        if (prize.item_type != ItemType.Unit)
        {
            var result = Write(Smith, isNew: false, prize);
            // Mana stones of a kind differ.
            if (prize.item_type == ItemType.Equipment)
                result["replace"]!["rare"] = call.Goods.GiveEquipment(prize.item_id).rare;
            else
                call.Goods.Give(prize);
            return result;
        }
        var isNew = call.Goods.GiveUnit(prize.item_id) != null;
        var stones = new Prize(ItemType.SummonStone, prize.item_id, call.Master.Units.Find(prize.item_id)!.piece_num);
        return Write(prize.item_id, isNew, isNew ? null : stones);
    }

    public static JsonObject Write(int unit, bool isNew, Prize? instead = null)
    {
        var result = new JsonObject { ["m_card_id"] = unit, ["is_new"] = isNew ? 1 : 0, ["limit_break_num"] = 0 };
        if (instead != null)
            result["replace"] = instead.ToJson();
        return result;
    }
}
