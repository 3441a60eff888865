namespace Server.Areas;

/// <summary>Gifts wait in the present box until they are taken or too old.</summary>
static class Presents
{
    const int DaysToTake = 30;
    const string Waiting = "0";

    public static void List(Call call)
    {
        foreach (var present in call.Player.Presents.All.Where(present => IsTooOld(call, present)).ToList())
            call.Player.Presents.Remove(present);
        if (call.Payload.Segment(0) is "" or Waiting)
            call.Answer.Send(call.Player.Presents);
        else
            call.Answer.Replace["t_member_presents"] = new JsonArray();
    }

    public static void Receive(Call call)
    {
        var ids = call.Payload.Int("is_all") == 1 ? call.Player.Presents.All.Select(present => present.id).ToList() : call.Payload.Ints("id");
        foreach (var id in ids)
        {
            var present = call.Player.Presents.Find(id) ?? throw new Refusal(ErrorCode.NoPresent);
            Refusal.If(IsTooOld(call, present), ErrorCode.PresentExpired);
            call.Goods.Give(present.item_type, present.item_id, present.item_num);
            call.Player.Presents.Remove(present);
        }
        call.Answer.Extra["is_box_item"] = 0;
    }

    public static void Send(Call call, Prize prize, string message)
    {
        var now = ServerClock.Write(call.Clock.Now);
        call.Player.Presents.Put(new Present
        {
            id = call.Player.Presents.NextNumber(),
            type = 1,
            limit_date = ServerClock.Write(call.Clock.Now.AddDays(DaysToTake)),
            item_type = prize.item_type,
            item_id = prize.item_id,
            item_num = prize.item_num,
            message = message,
            created = now,
            modified = now,
        });
    }

    static bool IsTooOld(Call call, Present present) => ServerClock.Read(present.limit_date) < call.Clock.Now;
}
