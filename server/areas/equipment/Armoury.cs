/*
 * Handles the player's equipment and soul equipment, where the piece itself records who wears it
 * and the unit holds no list. Wear turns the client's ids into pieces and hands them to Put, which
 * checks them, strips the unit and then writes the new wearer and places. WearSoul does the same
 * for the one soul of a unit. Sell takes only pieces that are neither locked nor worn, so TakeOff
 * and its relatives must have freed a piece before it can go.
 */
namespace Server.Areas;

/// <summary>The equipment that the player owns: wearing, locking and selling it.</summary>
static class Armoury
{
    const int MostPieces = 1000;
    const int PlacesAPurchase = 25;
    const int PriceOfPlaces = 100;
    const string Nobody = "";
    const string Nothing = "0";

    /// <summary>Which categories fit the six places of a unit: weapon, armour, accessory, and three mana stones.</summary>
    static readonly int[] CategoryAt = [1, 2, 3, 4, 4, 4];

    public static void List(Call call)
    {
        call.Answer.Send(call.Player.Equips, call.Player.SoulEquips);
        call.Answer.Replace["soul_eq_config"] = Json.Write(call.Master.SoulEquipment);
    }

    public static Equip Find(Call call) => Find(call, call.Payload.Text("t_member_eq_id"));

    static Equip Find(Call call, string id) => call.Player.Equips.Find(id) ?? throw new Refusal(ErrorCode.NoEquipment);

    /// <summary>Gives a unit the pieces of a list, one a place. What somebody else wears changes hands.</summary>
    public static void Wear(Call call)
    {
        var card = Roster.Find(call, "t_member_card_id");
        var ids = call.Payload.Texts("t_member_eq_id");
        Refusal.If(ids.Count > CategoryAt.Length, ErrorCode.ParametersInvalid);
        // An empty place becomes null instead of being dropped, because the index in the list is
        // the place: an empty id followed by an armour's id leaves the weapon place bare and puts
        // the armour in the second.
        var pieces = ids.ConvertAll(id => id is "" or Nothing ? null : Find(call, id));
        Put(call, card, pieces);
    }

    /// <summary>
    /// Expects at most six entries, since the index of a piece is looked up in CategoryAt; Wear
    /// checks that beforehand, and another caller has to see to it too.
    /// </summary>
    public static void Put(Call call, Card card, List<Equip?> pieces)
    {
        Refusal.If(pieces.Where((piece, place) => piece != null && piece.eq_category != CategoryAt[place]).Any(), ErrorCode.ParametersInvalid);
        // The category check alone would let one mana stone through three times, as the last three
        // places take the same category.
        Refusal.If(pieces.Where(piece => piece != null).GroupBy(piece => piece!.id).Any(same => same.Count() > 1), ErrorCode.ParametersInvalid);
        // Comes after both checks, so a refused list leaves the unit dressed as it was. Places
        // beyond the end of a shorter list end up empty.
        TakeOff(call, card.id.ToString());
        for (var place = 0; place < pieces.Count; place++)
        {
            if (pieces[place] is not { } piece)
                continue;
            // A piece has room for one wearer, so writing the new one is what takes it from the
            // old.
            piece.t_member_card_id = card.id.ToString();
            // Places count from 1 here; 0 marks a piece that is not worn.
            piece.position = place + 1;
        }
    }

    /// <summary>Which skill the soul's own replaces, each wearer decides for himself.</summary>
    public static void WearSoul(Call call)
    {
        var card = Roster.Find(call, "t_member_card_id");
        Refusal.If(card.soul_eq_flg == 0, ErrorCode.ParametersInvalid);
        var id = call.Payload.Text("t_member_soul_eq_id");
        var soul = id is "" or Nothing ? null : call.Player.SoulEquips.Find(id) ?? throw new Refusal(ErrorCode.NoEquipment);
        var wearer = card.id.ToString();
        // Putting on the soul already worn must not reach the lines below, which would reset the
        // skill chosen for it. A null soul never equals the wearer and goes on to be taken off.
        if (soul?.t_member_card_id == wearer)
            return;
        TakeOffSoul(call, wearer);
        // The choice of skill belonged to the former wearer, so it starts again at 0.
        if (soul != null)
            (soul.t_member_card_id, soul.set_command_no) = (wearer, 0);
    }

    public static void TakeAllOff(Call call)
    {
        foreach (var piece in call.Player.Equips.All)
            Free(piece);
        foreach (var soul in call.Player.SoulEquips.All)
            Free(soul);
    }

    public static void TakeOff(Call call, string card)
    {
        foreach (var piece in call.Player.Equips.All.Where(piece => piece.t_member_card_id == card))
            Free(piece);
    }

    public static void TakeOffSoul(Call call, string card)
    {
        foreach (var soul in call.Player.SoulEquips.All.Where(soul => soul.t_member_card_id == card))
            Free(soul);
    }

    static void Free(Equip piece)
    {
        piece.t_member_card_id = Nobody;
        piece.position = 0;
    }

    static void Free(SoulEquip soul)
    {
        soul.t_member_card_id = Nobody;
        soul.set_command_no = 0;
    }

    public static void Lock(Call call)
    {
        // A status other than 1 unlocks.
        var state = call.Payload.Int("status") == 1 ? 1 : 0;
        // Souls and ordinary pieces send their id in the same field; the type decides which
        // collection is searched.
        if (call.Payload.Int("type") == 2)
            (call.Player.SoulEquips.Find(call.Payload.Text("t_member_eq_id")) ?? throw new Refusal(ErrorCode.NoEquipment)).lock_flg = state;
        else
            Find(call).lock_flg = state;
    }

    public static void Sell(Call call)
    {
        var player = call.Player;
        foreach (var id in call.Payload.Texts("t_member_eq_id"))
        {
            var piece = Find(call, id);
            Refusal.If(piece.lock_flg != 0, ErrorCode.EquipmentLocked);
            Refusal.If(piece.t_member_card_id != Nobody, ErrorCode.EquipmentWorn);
            call.Goods.GiveItem(ItemId.Mana, piece.price);
            player.Equips.Remove(piece);
        }
        foreach (var id in call.Payload.Texts("t_member_soul_eq_id"))
        {
            var soul = player.SoulEquips.Find(id) ?? throw new Refusal(ErrorCode.NoEquipment);
            Refusal.If(soul.lock_flg != 0, ErrorCode.EquipmentLocked);
            Refusal.If(soul.t_member_card_id != Nobody, ErrorCode.EquipmentWorn);
            call.Goods.GiveItem(ItemId.Mana, soul.price);
            player.SoulEquips.Remove(soul);
        }
        // Recounted once both loops have removed their pieces.
        player.Member.eq_num = player.Pieces;
        DeckEquipment.Forget(player);
    }

    public static void BuyPlaces(Call call)
    {
        Refusal.If(call.Player.Member.eq_max >= MostPieces, ErrorCode.ParametersInvalid);
        call.Goods.Pay(ItemId.Diamonds, PriceOfPlaces);
        call.Player.Member.eq_max += PlacesAPurchase;
    }
}
