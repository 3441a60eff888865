/*
 * Each deed checks the request, pays through Goods and only then grants its effect. Goods.Pay
 * refuses when too little is held, so nothing is granted unpaid.
 */
namespace Server.Areas;

/// <summary>What the player can do with things from the item list.</summary>
static class ItemUse
{
    public static void RestoreActPoints(Call call)
    {
        var number = call.Payload.Count("use_num");
        var item = Find(call, ItemType.ActionPoints);
        var member = call.Player.Member;
        // The whole sum must fit: an item that would overshoot the limit is refused before
        // payment, not cut down.
        Refusal.If(Stamina.ActPoints(member, call.Clock.Now) + item.value1 * number > Stamina.MostActPoints, ErrorCode.ActPointsMost);
        call.Goods.Pay([item.id], number);
        Stamina.AddActPoints(member, item.value1 * number, call.Clock.Now);
        call.Answer.Extra["message"] = "";
    }

    /// <summary>A boost begins when the last one of its kind ends.</summary>
    public static void StartBoost(Call call)
    {
        var item = Find(call, ItemType.UnitExpBoost, ItemType.EvolutionExpBoost);
        call.Goods.Pay([item.id], 1);
        var running = call.Player.Activations.Find(item.item_type) ?? call.Player.Activations.Put(new ItemActivation { id = item.item_type, item_type = item.item_type });
        var isRunning = ServerClock.Read(running.end_date) > call.Clock.Now;
        if (!isRunning)
            running.start_date = ServerClock.Write(call.Clock.Now);
        // Time left is kept: with 20 minutes remaining, a value1 of 3600 makes the end 80 minutes
        // away, and start_date stays. After a lapse it counts from now.
        running.end_date = ServerClock.Write((isRunning ? ServerClock.Read(running.end_date) : call.Clock.Now).AddSeconds(item.value1));
        call.Answer.Turn(call.Player.Members);
    }

    public static void ChangeName(Call call)
    {
        var name = call.Payload.Text("name");
        NameRule.Check(name);
        Refusal.If(name == call.Player.Member.name, ErrorCode.NameUnchanged);
        call.Goods.Pay([ItemId.NameTicket], 1);
        call.Player.Member.name = name;
        call.Answer.Send(call.Player.PreMembers);
    }

    /// <summary>Sells as many stones of a unit as make whole units.</summary>
    public static void SellStones(Call call)
    {
        var unit = call.Master.Units.Find(call.Payload.Int("id")) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        // Stones are counted under the unit's own id, as GiveUnit gives them. Division drops the
        // rest: 25 stones at piece_num 10 make 2 sets, so 20 are paid and 5 stay.
        var sets = call.Goods.Count(unit.id) / unit.piece_num;
        Refusal.If(sets == 0, ErrorCode.NotEnoughItems);
        call.Goods.Pay([unit.id], sets * unit.piece_num);
        call.Goods.GiveItem(ItemId.Medals, sets * unit.sell);
    }

    /// <summary>
    /// The client names the item, so one that is unknown or of another type than the caller lists
    /// is refused.
    /// </summary>
    static ItemKind Find(Call call, params ReadOnlySpan<int> types)
    {
        var item = call.Master.Items.Find(call.Payload.Int("item_id"));
        return item != null && types.Contains(item.item_type) ? item : throw new Refusal(ErrorCode.ParametersInvalid);
    }
}
