namespace Server.Areas;

/// <summary>The units that the player owns: choosing the leader, calling new ones and letting them go.</summary>
static class Roster
{
    /// <summary>The guide of the first day stays.</summary>
    const int Guide = 1001011;

    const int ForMedals = 1;
    const int ForStones = 2;

    public static void List(Call call)
    {
        call.Answer.Send(call.Player.Cards, call.Player.Rebirths);
        call.Answer.Replace["rebirth_config"] = Json.Write(call.Master.Rebirth);
    }

    /// <summary>The unit that a field of the request names.</summary>
    public static Card Find(Call call, string field) => Find(call, call.Payload.Int(field));

    public static Card Find(Call call, int id) => call.Player.Cards.Find(id) ?? throw new Refusal(ErrorCode.NoUnit);

    public static void MakeLeader(Call call)
    {
        var card = Find(call, "id");
        var member = call.Player.Member;
        member.t_member_card_id = card.id;
        member.m_card_id = card.m_card_id;
        member.t_member_card_lv = card.lv;
    }

    /// <summary>Calls a unit with its own stones, topped up with those that stand for any.</summary>
    public static void Summon(Call call)
    {
        var unit = call.Master.Units.Find(call.Payload.Int("item_id")) ?? throw new Refusal(ErrorCode.NoUnit);
        Refusal.If(!unit.IsHero || call.Player.Cards.All.Any(card => card.m_card_id == unit.id), ErrorCode.ParametersInvalid);
        call.Goods.Pay([unit.id, RainbowStone(unit.rare)], unit.piece_num);
        call.Goods.GiveUnit(unit.id);
        call.Answer.Extra["gacha_results"] = new JsonArray(DrawResult.Write(unit.id, isNew: true));
    }

    /// <summary>Lets a unit go, for medals or for all stones that were spent on it.</summary>
    public static void Sell(Call call)
    {
        var ids = call.Payload.Ints("id");
        Refusal.If(ids.Count == 0, ErrorCode.NoUnit);
        foreach (var id in ids)
        {
            var card = Find(call, id);
            var unit = call.Master.Units.Find(card.m_card_id)!;
            Refusal.If(unit.id == Guide, ErrorCode.ParametersInvalid);
            if (call.Payload.Int("type") == ForMedals)
                call.Goods.GiveItem(ItemId.Medals, card.price);
            else if (call.Payload.Int("type") == ForStones)
                call.Goods.GiveItem(unit.id, (card.limit_break_num + 1) * unit.piece_num);
            else
                throw new Refusal(ErrorCode.ParametersInvalid);
            Remove(call, card);
        }
    }

    /// <summary>A unit leaves only when neither the leader's place nor a party is left empty by it.</summary>
    public static void Remove(Call call, Card card)
    {
        var player = call.Player;
        Refusal.If(player.Member.t_member_card_id == card.id, ErrorCode.ParametersInvalid);
        Refusal.If(player.Decks.All.Any(deck => deck.t_member_card_id.Contains(card.id)), ErrorCode.ParametersInvalid);
        Refusal.If(WorldBossCalendar.IsThere(call) && WorldBosses.Party(call).Exists(member => member.Card == card), ErrorCode.ParametersInvalid);
        Armoury.TakeOff(call, card.id.ToString());
        Armoury.TakeOffSoul(call, card.id.ToString());
        player.Cards.Remove(card);
        if (player.Rebirths.Find(card.id) is { } rebirth)
            player.Rebirths.Remove(rebirth);
        player.Member.card_num = player.Cards.All.Count;
        // The next unit may get its number.
        foreach (var deck in player.WorldBossDecks.All)
            deck.deck_card_ids = deck.deck_card_ids.ConvertAll(id => id == card.id.ToString() ? "0" : id);
        DeckEquipment.Forget(player);
    }

    /// <summary>The stone that stands for any unit of a rarity.</summary>
    public static int RainbowStone(int rarity) => rarity == 2 ? ItemId.SmallRainbowStone : ItemId.LargeRainbowStone;
}
