namespace Server.Areas;

/// <summary>What the player owns: everything that is paid or given goes through here.</summary>
sealed class Goods(GameServer server, Player player)
{
    readonly string now = ServerClock.Write(server.Clock.Now);

    /// <summary>The price is in the payment's own coin; diamonds may come from both kinds, the free ones first.</summary>
    public void Pay(int item, int number)
    {
        if (item is ItemId.Diamonds or ItemId.PaidDiamonds or ItemId.FreeDiamonds)
            Pay([ItemId.FreeDiamonds, ItemId.PaidDiamonds], number);
        else
            Pay([item], number);
    }

    /// <summary>Takes from the first of these as much as is there, then from the next.</summary>
    public void Pay(IReadOnlyList<int> items, int number)
    {
        Refusal.If(number < 0 || items.Sum(Count) < number, ErrorCode.NotEnoughItems);
        foreach (var item in items)
        {
            var part = Math.Min(Count(item), number);
            if (part > 0)
                player.Items.Find(item)!.item_num -= part;
            number -= part;
        }
    }

    public int Count(int item) => player.Items.Find(item)?.item_num ?? 0;

    public void Give(Prize prize, int times = 1) => Give(prize.item_type, prize.item_id, prize.item_num * times);

    /// <summary>Units and equipment come as records of their own, everything else is counted.</summary>
    public void Give(int type, int id, int number)
    {
        if (number <= 0 || id <= 0)
            return;
        switch (type)
        {
            case ItemType.Unit:
                for (var i = 0; i < number; i++)
                    GiveUnit(id);
                break;
            case ItemType.Equipment:
                for (var i = 0; i < number; i++)
                    GiveEquipment(id);
                break;
            default:
                GiveItem(id, number);
                break;
        }
    }

    public void GiveItem(int id, int number)
    {
        var held = player.Items.Find(id) ?? player.Items.Put(new Item
        {
            item_id = id,
            item_type = server.Master.Items.Find(id)?.item_type ?? 0,
            created = now,
        });
        held.item_num = (int)Math.Min((long)held.item_num + number, int.MaxValue);
    }

    /// <summary>A unit that is there already brings its stones in place of itself; then no card is returned.</summary>
    public Card? GiveUnit(int id)
    {
        var unit = server.Master.Units.Find(id)!;
        if (player.Cards.All.Any(card => card.m_card_id == id))
        {
            GiveItem(id, unit.piece_num);
            return null;
        }
        var rule = server.Master.Rarities.Find(unit.rare)!;
        var card = player.Cards.Put(new Card
        {
            id = player.Cards.NextNumber(),
            m_card_id = id,
            rare = unit.rare,
            attribute = unit.attribute,
            lv_max = rule.lv_max,
            price = rule.price,
            created = now,
        });
        player.Member.card_num = player.Cards.All.Count;
        return card;
    }

    public Equip GiveEquipment(int id)
    {
        var kind = server.Master.Equipment.Find(id)!;
        var piece = new Equip
        {
            id = player.Equips.NextNumber().ToString(),
            m_eq_id = kind.id,
            eq_category = kind.eq_category,
            eq_type = kind.eq_type,
            eq_kind = kind.eq_kind,
            rare = kind.rare,
            rank = kind.rank,
            created = now,
        };
        if (kind.eq_category == Equipment.ManaStone)
            Enchantments.Charge(piece, server.Master, server.Options.Random);
        BuildUp.Prepare(piece, server.Master, server.Options.Random);
        player.Equips.Put(piece);
        player.Member.eq_num = player.Pieces;
        return piece;
    }
}
