/*
 * Lets a unit of level 120 or more start over at level 1 and spend the points this brings on its
 * statuses. Begin and UseItems fill two separate purses in the unit's CardRebirth, from rebirths
 * and from items, and Allot empties them. In each purse the max field adds up all points gained
 * and is held under a limit, while the now field holds those still unspent.
 */
using System.Text.Json;

namespace Server.Areas;

/// <summary>A unit that begins again at level 1 keeps what it is and gains points, with which it grows beyond its kind.</summary>
static class Rebirth
{
    const int Level = 120;
    const int WithStones = 1;
    const int WithBook = 2;
    const int PointItems = 41;

    public static void Begin(Call call)
    {
        var card = Roster.Find(call, "id");
        Refusal.If(card.lv < Level, ErrorCode.BelowRebirthLevel);
        var config = call.Master.Rebirth;
        if (call.Payload.Int("type") == WithStones)
        {
            var price = config.rebirth_items[card.attribute - 1];
            call.Goods.Pay([price.stone_id], price.stone_num);
            call.Goods.Pay([price.crystal_id], price.crystal_num);
        }
        else
        {
            Refusal.If(call.Payload.Int("type") != WithBook, ErrorCode.ParametersInvalid);
            call.Goods.Pay([config.rebirth_book_id], 1);
        }

        var rebirth = Of(call, card);
        // Without a row for exactly this level the gain is 0. The limit then cuts it: with a limit
        // of 500 and 480 already gained, a row of 50 brings 20.
        var gain = config.rebirth_points.Find(row => row.lv == card.lv)?.point ?? 0;
        gain = Math.Min(gain, config.rebirth_point_max - rebirth.enh_pt_max);
        rebirth.rebirth_num++;
        rebirth.enh_pt_max += gain;
        rebirth.enh_pt_now += gain;
        card.lv = 1;
        // Strengthening.Teach works out the level from the experience, so any left here would lift
        // the unit again at its next lesson.
        card.exp = 0;
    }

    public static void UseItems(Call call)
    {
        var rebirth = Of(call, Roster.Find(call, "t_member_card_id"));
        foreach (var step in call.Payload.List("ops"))
        {
            Refusal.If(step.ValueKind != JsonValueKind.Array || step.GetArrayLength() != 2, ErrorCode.ParametersInvalid);
            var (item, number) = (Payload.ToInt(step[0]), Payload.ToInt(step[1]));
            var kind = call.Master.Items.Find(item);
            Refusal.If(kind?.item_type != PointItems || number is < 1 or > 9999, ErrorCode.ParametersInvalid);

            var room = call.Master.Rebirth.item_rebirth_point_max - rebirth.enh_item_pt_max;
            Refusal.If(room <= 0, ErrorCode.RebirthItemPointsMost);
            // The full number is paid even if only part of the points fit: four items of 10 with
            // room for 30 bring 30.
            var gain = Math.Min(kind!.value1 * number, room);
            call.Goods.Pay([item], number);
            rebirth.enh_item_pt_max += gain;
            rebirth.enh_item_pt_now += gain;
        }
    }

    /// <summary>Each further step in a status costs more points. Those from items are used last.</summary>
    public static void Allot(Call call)
    {
        var rebirth = Of(call, Roster.Find(call, "t_member_card_id"));
        foreach (var step in call.Payload.List("ops"))
        {
            Refusal.If(step.ValueKind != JsonValueKind.Object, ErrorCode.ParametersInvalid);
            var status = step.TryGetProperty("key", out var key) ? Payload.ToText(key) : "";
            var steps = step.TryGetProperty("cnt", out var count) ? Payload.ToInt(count) : 0;
            var path = call.Master.Rebirth.rebirth_params.param_list.FindAll(row => row.key == status);
            Refusal.If(path.Count == 0 || steps < 0, ErrorCode.ParametersInvalid);
            if (steps > 0)
                Allot(rebirth, status, path, steps);
        }
    }

    static void Allot(CardRebirth rebirth, string status, List<RebirthConfig.Step> path, int steps)
    {
        // A reference into the record, so that the addition at the end is stored there.
        ref var reached = ref rebirth.Steps(status);
        Refusal.If(reached + steps > path.Count, ErrorCode.RebirthStepsMost);
        // The steps already reached are skipped: at costs of 1, 2, 3 and 4, two steps after the
        // first cost 2 + 3 = 5. With 3 points left from rebirths, the items pay the other 2.
        var price = path.OrderBy(row => row.enh_num).Skip(reached).Take(steps).Sum(row => row.point);
        Refusal.If(price > rebirth.enh_pt_now + rebirth.enh_item_pt_now, ErrorCode.NotEnoughRebirthPoints);

        var fromRebirths = Math.Min(rebirth.enh_pt_now, price);
        rebirth.enh_pt_now -= fromRebirths;
        rebirth.enh_item_pt_now -= price - fromRebirths;
        reached += steps;
    }

    static CardRebirth Of(Call call, Card card) => call.Player.Rebirths.Find(card.id) ?? call.Player.Rebirths.Put(new CardRebirth { id = card.id });
}
