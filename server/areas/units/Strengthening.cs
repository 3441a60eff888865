using System.Text.Json;

namespace Server.Areas;

/// <summary>
/// Makes a unit grow. The game shows each step at once and sends the list of steps later: they are done again here, in
/// the same order and by the same tables.
/// </summary>
static class Strengthening
{
    const int Learn = 1;
    const int Evolve = 2;
    const int Awaken = 3;
    const int HighestRarity = 6;
    const int MostAwakenings = 10;

    /// <summary>By rarity: the level that a unit must have reached to rise to the next one, and what that costs in coins.</summary>
    static readonly int[] EvolutionLevels = [0, 0, 40, 60, 80, 100];
    static readonly int[] EvolutionPrices = [0, 5000, 10000, 25000, 50000, 100000];

    /// <summary>For a unit that has reached the highest rarity.</summary>
    static readonly Prize RarestReward = new(ItemType.FreeDiamonds, ItemId.FreeDiamonds, 50);

    public static void Grow(Call call)
    {
        var card = Roster.Find(call, "t_member_card_id");
        foreach (var step in call.Payload.List("ops").ConvertAll(ReadStep))
        {
            switch (step)
            {
                case [Learn, ItemId.Coins, var levels]:
                    BuyLevels(call, card, levels);
                    break;
                case [Learn, var item, var number]:
                    Feed(call, card, item, number);
                    break;
                case [Evolve, _, 1]:
                    DoEvolve(call, card);
                    break;
                case [Awaken, var item, 1]:
                    DoAwaken(call, card, item);
                    break;
                default:
                    throw new Refusal(ErrorCode.ParametersInvalid);
            }
        }
    }

    static int[] ReadStep(JsonElement step)
    {
        Refusal.If(step.ValueKind != JsonValueKind.Array || step.GetArrayLength() != 3, ErrorCode.ParametersInvalid);
        int[] numbers = [.. step.EnumerateArray().Select(Payload.ToInt)];
        Refusal.If(numbers[2] < 1, ErrorCode.ParametersInvalid);
        return numbers;
    }

    // A coin buys a point of experience, and only whole levels are sold.
    static void BuyLevels(Call call, Card card, int levels)
    {
        Refusal.If(card.lv + levels > card.lv_max, ErrorCode.ParametersInvalid);
        var exp = call.Master.Curves.UnitLevelBegins(card.lv + levels);
        call.Goods.Pay(ItemId.Coins, exp - card.exp);
        Teach(call.Master, card, exp - card.exp);
    }

    static void Feed(Call call, Card card, int item, int number)
    {
        var kind = call.Master.Items.Find(item);
        var exp = (int)Math.Min((long)(kind?.value1 ?? 0) * number, int.MaxValue / 2);
        call.Goods.Pay([item], number);
        if (kind?.item_type == ItemType.UnitExp)
            Teach(call.Master, card, exp);
        else if (kind?.item_type == ItemType.EvolutionExp)
            card.exp_evo += exp;
        else
            throw new Refusal(ErrorCode.ParametersInvalid);
    }

    /// <summary>Experience beyond the unit's highest level is lost.</summary>
    public static void Teach(MasterData master, Card card, int exp)
    {
        card.exp = Math.Min(card.exp + exp, master.Curves.UnitLevelBegins(card.lv_max));
        card.lv = Math.Min(master.Curves.UnitLevelAt(card.exp), card.lv_max);
    }

    static void DoEvolve(Call call, Card card)
    {
        var master = call.Master;
        var needed = master.Curves.Evolution(card.rare + 1);
        Refusal.If(card.rare >= HighestRarity || card.lv < EvolutionLevels[card.rare] || card.exp_evo < needed, ErrorCode.CannotEvolve);
        call.Goods.Pay(ItemId.Coins, EvolutionPrices[card.rare]);
        card.rare++;
        card.exp_evo = 0;
        SetLimits(master, card);
        if (card.rare == HighestRarity)
            GiveRarestReward(call);
    }

    static void DoAwaken(Call call, Card card, int item)
    {
        Refusal.If(card.limit_break_num >= MostAwakenings, ErrorCode.ParametersInvalid);
        var unit = call.Master.Units.Find(card.m_card_id)!;
        if (item == ItemId.AwakeningBook)
            call.Goods.Pay([item], 1);
        else
            call.Goods.Pay([unit.id, Roster.RainbowStone(unit.rare)], unit.piece_num);
        card.limit_break_num++;
        SetLimits(call.Master, card);
    }

    static void SetLimits(MasterData master, Card card)
    {
        var rule = master.Rarities.Find(card.rare)!;
        card.lv_max = rule.lv_max + rule.lv_awakening * card.limit_break_num;
        card.price = rule.price;
    }

    static void GiveRarestReward(Call call)
    {
        call.Goods.Give(RarestReward);
        call.Answer.Extra["max_rare_reward"] = new JsonArray(RarestReward.ToJson());
    }

    /// <summary>What the highest rarity will bring, or has brought.</summary>
    public static void TellRarestReward(Call call)
    {
        var unit = call.Payload.Int("id");
        Refusal.If(call.Master.Units.Find(unit) == null, ErrorCode.NoUnit);
        var isThere = call.Player.Cards.All.Any(card => card.m_card_id == unit && card.rare == HighestRarity);
        call.Answer.Extra["is_rare_reward"] = isThere ? 1 : 0;
        call.Answer.Extra["max_rare_reward"] = new JsonArray(RarestReward.ToJson());
    }
}
