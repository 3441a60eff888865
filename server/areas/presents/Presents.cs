/*
 * Holds the player's present box: Send and Put fill it, List shows it and Receive empties it. Put
 * stamps each present with its time limit, and IsTooOld judges by that stamp everywhere. Receive
 * gives plain things directly, but passes invitations, parcels and lucky bags to Open, which draws
 * their contents and sorts them into the lists that the answer needs.
 */
namespace Server.Areas;

/// <summary>Gifts wait in the present box until they are taken or too old.</summary>
static class Presents
{
    const int DaysToTake = 30;
    const int ThingsInABag = 3;
    const string Waiting = "0";

    public static void List(Call call)
    {
        // The list is copied first, because presents are removed from the box while it is walked
        // through.
        foreach (var present in call.Player.Presents.All.Where(present => IsTooOld(call, present)).ToList())
            call.Player.Presents.Remove(present);
        // Only an empty first segment or "0" asks for the waiting presents; anything else gets an
        // empty list.
        if (call.Payload.Segment(0) is "" or Waiting)
            call.Answer.Send(call.Player.Presents);
        else
            call.Answer.Replace["t_member_presents"] = new JsonArray();
    }

    /// <summary>
    /// Leaves out what is too old without removing it; List does the removing.
    /// </summary>
    public static int Count(Call call) => call.Player.Presents.All.Count(present => !IsTooOld(call, present));

    public static void Receive(Call call)
    {
        var (visitors, found, wrapped) = (new JsonArray(), new JsonArray(), new JsonArray());
        // The ids are gathered beforehand, since the loop takes presents out of the box.
        var ids = call.Payload.Int("is_all") == 1 ? call.Player.Presents.All.Select(present => present.id).ToList() : call.Payload.Ints("id");
        foreach (var id in ids)
        {
            // A present is removed once it is given, so an id that stands twice in the request is
            // refused the second time.
            var present = call.Player.Presents.Find(id) ?? throw new Refusal(ErrorCode.NoPresent);
            Refusal.If(IsTooOld(call, present), ErrorCode.PresentExpired);
            if (present.item_type is ItemType.Invitation or ItemType.Parcel or ItemType.LuckyBag)
                Open(call, present, visitors, found, wrapped);
            else
                call.Goods.Give(present.item_type, present.item_id, present.item_num);
            call.Player.Presents.Remove(present);
        }
        // Each visitor holds exactly one result. It is cloned because a JSON node can have only
        // one parent, and the visitors themselves go into the answer below.
        Unseen.Keep(call, [.. visitors.Select(visitor => visitor!["gacha_results"]![0]!.DeepClone())], things: wrapped);
        // Only lucky bags fill this list; what parcels held is kept in wrapped alone.
        call.Answer.Extra["is_box_item"] = found.Count > 0 ? 1 : 0;
        call.Answer.Extra["t_member_items"] = found;
        call.Answer.Extra["ticket_card_gacha_result"] = visitors;
    }

    /// <summary>What is in it is drawn from the lottery that its value names. The game shows who comes, and what a bag holds.</summary>
    static void Open(Call call, Present present, JsonArray visitors, JsonArray found, JsonArray wrapped)
    {
        var pool = call.Master.LotteryPools.Find(call.Master.Items.Find(present.item_id)!.value1)!;
        // Two lucky bags make six draws, two parcels or invitations make two.
        var draws = present.item_num * (present.item_type == ItemType.LuckyBag ? ThingsInABag : 1);
        foreach (var prize in Enumerable.Range(0, draws).Select(_ => pool.Draw(call.Random)))
        {
            if (present.item_type == ItemType.Invitation)
            {
                // An array of one for each visitor, the form from which Receive reads the first
                // result.
                visitors.Add(new JsonObject { ["gacha_results"] = new JsonArray(DrawResult.Give(call, prize)) });
                continue;
            }
            call.Goods.Give(prize);
            wrapped.Add(prize.ToJson());
            if (present.item_type == ItemType.LuckyBag)
                found.Add(prize.ToJson());
        }
    }

    public static void Send(Call call, Prize prize, string message) => Put(call.Player, new Present
    {
        id = call.Player.Presents.NextNumber(),
        type = 1,
        item_type = prize.item_type,
        item_id = prize.item_id,
        item_num = prize.item_num,
        message = message,
    }, call.Clock.Now);

    /// <summary>Today's, as long as nobody has taken it.</summary>
    public static Present? FindThanks(Call call) => call.Player.Presents.All.FirstOrDefault(present =>
        present.type == Present.Thanks && present.created.StartsWith(call.Clock.Today, StringComparison.Ordinal));

    /// <summary>From now on it waits to be taken.</summary>
    public static void Put(Player player, Present present, DateTime now)
    {
        // FindThanks knows today's present by the beginning of this text, so it must start with
        // the day as the clock writes it.
        present.created = present.modified = ServerClock.Write(now);
        present.limit_date = ServerClock.Write(now.AddDays(DaysToTake));
        player.Presents.Put(present);
    }

    /// <summary>
    /// At the very moment of the limit a present can still be taken.
    /// </summary>
    static bool IsTooOld(Call call, Present present) => ServerClock.Read(present.limit_date) < call.Clock.Now;
}
