namespace Server.Areas;

/// <summary>What a won battle brings, and the figures with which the game shows how the player and the party have grown.</summary>
sealed class BattleRewards
{
    readonly Call call;
    readonly List<Card> party;
    readonly JsonNode memberBefore;
    readonly JsonArray partyBefore;
    readonly JsonArray stageRewards = [];
    readonly JsonArray episodeRewards = [];
    readonly JsonArray drops = [];
    StageStars? stars;
    int unitExp;
    int evolutionExp;
    int sold;
    int soldFor;
    bool isFirstClear;

    public BattleRewards(Call call, List<Card> party)
    {
        this.call = call;
        this.party = party;
        memberBefore = Json.Write(call.Player.Member);
        partyBefore = Json.Write(party);
    }

    public JsonArray RankMessages { get; } = [];

    /// <summary>Tells what became of the equipment that was sold at once.</summary>
    public JsonArray SaleMessages => sold == 0 ? [] : [$"自動出售了{sold}件裝備，\n換得{soldFor:N0}魔力。"];

    /// <summary>What the player himself learns from one victory.</summary>
    public int ExpOf(Venue venue) => call.Campaigns.TeachesMore ? venue.Exp * 3 / 2 : venue.Exp;

    /// <summary>What the game tells when all has been handed over, a window each.</summary>
    public JsonArray News { get; } = [];

    /// <summary>Returns the things among it, for the game to show.</summary>
    public JsonArray Give(Venue venue, List<RunningBattle.Spoils> spoils)
    {
        isFirstClear = !venue.IsCleared;
        venue.Clear();
        if (isFirstClear)
        {
            venue.StageRewards.ForEach(reward => GiveFirst(reward, stageRewards));
            venue.EpisodeRewards.ForEach(reward => GiveFirst(reward, episodeRewards));
        }

        if (Profile.Teach(call.Master, call.Player.Member, ExpOf(venue), call.Clock.Now))
            RankMessages.Add($"冒險等級提升到{call.Player.Member.lv}！\n行動力已全部回復。");
        TeachParty(spoils.Sum(left => left.exp_card), spoils.Sum(left => left.exp_evo));
        call.Goods.GiveItem(ItemId.Coins, spoils.Sum(left => left.point));
        call.Goods.GiveItem(ItemId.Mana, spoils.Sum(left => left.mana));

        var things = new JsonArray([.. spoils.Where(left => left.prize != null).Select(left => GiveDrop(left.prize!))]);
        foreach (var thing in things)
            drops.Add(thing!.DeepClone());
        return things;
    }

    /// <summary>The coins and the mana among it, to be shown beside the things.</summary>
    public IEnumerable<JsonNode> Count(List<RunningBattle.Spoils> spoils) =>
        new[] { new Prize(ItemType.Coins, ItemId.Coins, spoils.Sum(left => left.point)), new Prize(ItemType.Mana, ItemId.Mana, spoils.Sum(left => left.mana)) }
            .Where(money => money.item_num > 0)
            .Select(money => Describe(money));

    /// <summary>Gives what was in the chests that the party has broken.</summary>
    public void Open(List<RunningBattle.Chest> chests, List<long> broken)
    {
        var full = chests.ToList();
        foreach (var id in broken)
            if (full.Find(chest => chest.gimmick_id == id) is { } chest)
            {
                full.Remove(chest);
                drops.Add(GiveDrop(chest.prize));
            }
    }

    /// <summary>In place of equipment that was sold at once there is what it brought.</summary>
    public static JsonNode WhatIsLeft(JsonNode shown) =>
        (int)shown["item_type"]! == ItemType.Equipment && (int)shown["id"]! == 0
            ? new Prize(ItemType.Mana, ItemId.Mana, (int)shown["item_num"]!).ToJson()
            : shown.DeepClone();

    public JsonArray GiveBonus(Prize prize, int times)
    {
        if (times == 0)
            return [];
        call.Goods.Give(prize, times);
        return [Describe(new Prize(prize.item_type, prize.item_id, prize.item_num * times))];
    }

    /// <summary>A stage has three stars: for winning at once, with everybody standing, and in few moves. Each stays once it is won.</summary>
    public void GiveStars(Stage stage, bool hasNotContinued, bool hasNobodyFallen, int moves)
    {
        stars = call.Player.Stars.Find(stage.id) ?? call.Player.Stars.Put(new StageStars { id = stage.id, m_quest_stage_id = stage.id });
        stars.mission1 |= hasNotContinued ? 1 : 0;
        stars.mission2 |= hasNobodyFallen ? 1 : 0;
        stars.mission3 |= moves <= stage.move_cnt_mission ? 1 : 0;
    }

    /// <summary>The first win over an opponent is worth a prize.</summary>
    public void GiveArena(int exp, Prize? prize)
    {
        TeachParty(exp, evolution: 0);
        if (prize == null)
            return;
        call.Goods.Give(prize);
        drops.Add(Describe(prize));
    }

    public void Write()
    {
        var extra = call.Answer.Extra;
        extra["before_member"] = memberBefore;
        extra["before_cards"] = partyBefore;
        extra["is_first_clear"] = isFirstClear ? 1 : 0;
        extra["first_clear_stage_reward_items"] = stageRewards;
        extra["first_clear_episode_reward_items"] = episodeRewards;
        extra["drop_reward_items"] = drops;
        extra["get_card_exp"] = unitExp;
        extra["get_card_evo_exp"] = evolutionExp;
        extra["member_exp_bonus"] = call.Campaigns.TeachesMore ? 1 : 0;
        extra["card_exp_bonus_all"] = IsBoosted(ItemType.UnitExpBoost) ? 1 : 0;
        extra["card_evo_exp_bonus_all"] = IsBoosted(ItemType.EvolutionExpBoost) ? 1 : 0;
        extra["card_exp_bonus_ids"] = new JsonArray();
        extra["card_exp_evo_bonus_ids"] = new JsonArray();
        extra["level_up_message"] = RankMessages;
        extra["message"] = News;
        extra["t_member_stage_missions"] = new JsonObject
        {
            ["mission1"] = stars?.mission1 ?? 0,
            ["mission2"] = stars?.mission2 ?? 0,
            ["mission3"] = stars?.mission3 ?? 0,
        };
        call.Answer.Turn(call.Player.Stars);
        // The result's pages read the party, the coins and the mana from the answer, changed or not.
        call.Answer.Send(call.Player.Cards, call.Player.Items);
    }

    void TeachParty(int exp, int evolution)
    {
        exp = Boost(ItemType.UnitExpBoost, exp);
        evolution = Boost(ItemType.EvolutionExpBoost, evolution);
        foreach (var card in party)
        {
            Strengthening.Teach(call.Master, card, exp);
            card.exp_evo += evolution;
        }
        unitExp += exp;
        evolutionExp += evolution;
    }

    // A boost adds half as much again.
    int Boost(int type, int exp) => IsBoosted(type) ? exp * 3 / 2 : exp;

    bool IsBoosted(int type) =>
        call.Player.Activations.All.Any(active => active.item_type == type && ServerClock.Read(active.end_date) > call.Clock.Now);

    void GiveFirst(Prize reward, JsonArray shown)
    {
        if (reward.item_num <= 0)
            return;
        call.Goods.Give(reward);
        shown.Add(Describe(reward));
    }

    // Equipment that is sold at once is shown without a number of its own, and with what it brought.
    JsonNode GiveDrop(Prize prize)
    {
        if (prize.item_type != ItemType.Equipment)
        {
            call.Goods.Give(prize);
            return Describe(prize);
        }
        var piece = call.Goods.GiveEquipment(prize.item_id);
        if (!AutoSale.Takes(call.Player, piece))
            return Describe(prize, int.Parse(piece.id), piece.rank);
        call.Player.Equips.Remove(piece);
        call.Goods.GiveItem(ItemId.Mana, piece.price);
        sold++;
        soldFor += piece.price;
        return Describe(new Prize(prize.item_type, prize.item_id, piece.price), rank: piece.rank);
    }

    JsonObject Describe(Prize prize, int number = 0, int rank = 0)
    {
        var thing = prize.ToJson();
        thing["id"] = number;
        thing["item_name"] = call.Master.NameOf(prize.item_type, prize.item_id);
        thing["rank"] = rank;
        return thing;
    }
}
