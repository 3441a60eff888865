/*
 * Turns units into soul equipment and improves it. Change pays, removes the unit and stores a soul
 * in its place; OpenPlace sets the flag without which Armoury.WearSoul refuses a unit. Strengthen
 * and RaiseSkill then raise the soul's two separate levels, and ChooseSkill works on the soul that
 * a unit is wearing at that moment. Payment comes before the change it pays for throughout, so a
 * refusal during payment leaves the unit or soul as it was.
 */
namespace Server.Areas;

/// <summary>Units that have become equipment, and the places on other units that take them.</summary>
static class SoulForge
{
    const int Highest = 15;
    const int WithStones = 1;
    const int WithBook = 2;
    const int WithSoul = 3;
    const int YellowOrb = 2403;

    /// <summary>What strengthens a soul of rarity 2, 3 and 4.</summary>
    static readonly int[] Souls = [4401, 4402, 4403];

    public static void Change(Call call)
    {
        var card = Roster.Find(call, "id");
        var unit = call.Master.Units.Find(card.m_card_id)!;
        // A unit whose m_eq_id leads to no equipment cannot become a soul.
        var kind = call.Master.Equipment.Find(unit.m_eq_id) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        var config = call.Master.SoulEquipment;
        // Stones depend on the attribute and rarity of the equipment; the book costs one whatever
        // the rarity.
        if (call.Payload.Int("type") == WithStones)
            call.Goods.Pay([config.stone_ids.Find(stone => stone.attribute == kind.attribute)!.stone_id], NumberFor(config.stone_nums, kind.rare));
        else if (call.Payload.Int("type") == WithBook)
            call.Goods.Pay([config.book_id], 1);
        else
            throw new Refusal(ErrorCode.ParametersInvalid);

        Roster.Remove(call, card);
        // The card is gone from the roster but still read here: its limit breaks become the soul's
        // first level, so 3 of them start it at 3 with 12 levels left to Highest.
        call.Player.SoulEquips.Put(new SoulEquip
        {
            id = call.Player.SoulEquips.NextNumber().ToString(),
            m_eq_id = kind.id,
            lv = card.limit_break_num,
            lv_max = Highest,
            price = card.price,
            created = ServerClock.Write(call.Clock.Now),
        });
        call.Player.Member.eq_num = call.Player.Pieces;
    }

    public static void OpenPlace(Call call)
    {
        var card = Roster.Find(call, "id");
        Refusal.If(card.soul_eq_flg != 0, ErrorCode.ParametersInvalid);
        var config = call.Master.SoulEquipment;
        call.Goods.Pay([config.orb_id], NumberFor(config.orb_nums, call.Master.Units.Find(card.m_card_id)!.rare));
        card.soul_eq_flg = 1;
    }

    public static void Strengthen(Call call)
    {
        var soul = Find(call);
        Refusal.If(soul.lv >= soul.lv_max, ErrorCode.BuildUpAtHighest);
        // A soul knows only its kind of equipment, so the unit it came from is found backwards
        // through m_eq_id. Master data must hold such a unit, or First throws.
        var unit = call.Master.Units.All.First(unit => unit.m_eq_id == soul.m_eq_id);
        var kind = call.Master.Equipment.Find(soul.m_eq_id)!;
        switch (call.Payload.Int("type"))
        {
            case WithStones:
                call.Goods.Pay([unit.id, Roster.RainbowStone(kind.rare)], unit.piece_num);
                break;
            case WithBook:
                call.Goods.Pay([ItemId.AwakeningBook], 1);
                break;
            // The guard keeps the index inside Souls: rarity 3 takes Souls[1], which is 4402,
            // while a rarity outside 2 to 4 falls through to the refusal.
            case WithSoul when kind.rare is >= 2 and <= 4:
                call.Goods.Pay([Souls[kind.rare - 2]], 1);
                break;
            default:
                throw new Refusal(ErrorCode.ParametersInvalid);
        }
        soul.lv++;
    }

    public static void RaiseSkill(Call call)
    {
        var soul = Find(call);
        var skill = call.Master.Passives.Find(call.Master.Equipment.Find(soul.m_eq_id)!.m_pcommand_id) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        Refusal.If(soul.command_lv >= skill.lv_max, ErrorCode.SkillAtHighest);
        call.Goods.Pay([YellowOrb], 1);
        soul.command_lv++;
    }

    /// <summary>The soul's skill takes the place of one of the wearer's; 0 takes it off again.</summary>
    public static void ChooseSkill(Call call)
    {
        var card = Roster.Find(call, "t_member_card_id");
        var place = call.Payload.Int("no");
        var skills = call.Master.Units.Find(card.m_card_id)!.Passives;
        // Places count from 1, so a unit with three passives accepts 0 to 3.
        Refusal.If(place < 0 || place > skills.Count, ErrorCode.ParametersInvalid);
        // Found by its wearer, not by an id from the client; a unit without a soul is refused.
        var soul = call.Player.SoulEquips.All.FirstOrDefault(soul => soul.t_member_card_id == card.id.ToString());
        (soul ?? throw new Refusal(ErrorCode.NoEquipment)).set_command_no = place;
    }

    static SoulEquip Find(Call call) => call.Player.SoulEquips.Find(call.Payload.Text("id")) ?? throw new Refusal(ErrorCode.NoEquipment);

    /// <summary>
    /// Runs while the arguments of Pay are being worked out, so a rarity without an entry is
    /// refused before anything is paid.
    /// </summary>
    static int NumberFor(List<SoulEquipConfig.Need> needs, int rarity) =>
        needs.Find(need => need.rare == rarity)?.num ?? throw new Refusal(ErrorCode.ParametersInvalid);
}
