using System.Text.Json.Nodes;
using Server.Http;
using Server.Master;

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
            call.Goods.Give(prize);
            return Write(Smith, isNew: false, Replacement(prize.item_type, prize.item_id, prize.item_num));
        }
        var isNew = call.Goods.GiveUnit(prize.item_id) != null;
        var stones = call.Master.Units.Find(prize.item_id)!.piece_num;
        return Write(prize.item_id, isNew, isNew ? null : Replacement(ItemType.SummonStone, prize.item_id, stones));
    }

    public static JsonObject Write(int unit, bool isNew, JsonObject? replacement = null)
    {
        var result = new JsonObject { ["m_card_id"] = unit, ["is_new"] = isNew ? 1 : 0, ["limit_break_num"] = 0 };
        if (replacement != null)
            result["replace"] = replacement;
        return result;
    }

    static JsonObject Replacement(int type, int id, int number) => new() { ["item_id"] = id, ["item_type"] = type, ["item_num"] = number };
}
