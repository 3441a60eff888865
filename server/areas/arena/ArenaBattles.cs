/*
 * Takes an arena battle through three calls: Prepare checks the player's choices and writes out
 * both sides, Start spends the battle point, and Finish closes the battle, gives rewards and hands
 * the outcome to Arena.Count. The running battle in the player's Battles carries opponent, deck
 * and formation from one call to the next, and its is_started and is_over flags keep the order.
 * The fight itself isn't reckoned here; its result, losses and moves come with the call to Finish.
 */
namespace Server.Areas;

/// <summary>A battle against another guild master's party, for battle points and honour.</summary>
static class ArenaBattles
{
    /// <summary>
    /// Prepare writes it into the battle, and Start and Finish look for the battle with it, so they
    /// have to agree.
    /// </summary>
    const int Category = 3;
    const int Won = 1;
    const int ExpABattle = 50;

    /// <summary>Kinds of things that strengthen everybody in the arena while they are owned.</summary>
    static readonly int[] Monuments = [90, 92];

    public static void Prepare(Call call)
    {
        Refusal.If(ArenaCalendar.State(call) != ArenaCalendar.Open, ErrorCode.OutsidePeriod);
        var player = call.Player;
        var defender = call.Master.ArenaDefenders.Find(call.Payload.Text("defender_id")) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        var deck = Parties.Find(call, call.Payload.Int("deck_no"));
        var party = Parties.Cards(call, deck.deck_no);
        var formation = player.Formations.Find(call.Payload.Int("t_member_formation_id")) ?? throw new Refusal(ErrorCode.NoFormation);
        // Asking through Result first begins a new standing if the arena has changed, so an old
        // arena's open rank doesn't count here.
        Refusal.If(defender.rank > Arena.Result(call).open_rank, ErrorCode.StageNotOpen);
        // Only checked here and spent in Start, so a battle that is prepared but never started
        // costs nothing.
        Refusal.If(Stamina.BattlePoints(player.Member, call.Clock.Now) < 1, ErrorCode.NotEnoughPoints);

        // One more than the last battle's number, or 1 for the first.
        var number = (player.Battles.Only?.battle_id ?? 0) + 1;
        // Here stage_id holds the opponent's id, by which Finish finds them again. The answer
        // below gives the arena's ground under the same name instead.
        player.Battles.Put(new RunningBattle
        {
            battle_id = number,
            stage_id = defender.id.ToString(),
            category = Category,
            deck_no = deck.deck_no,
            t_member_formation_id = formation.id,
        });
        // Without a chosen ace the first of the party leads, so the party mustn't be empty.
        var ace = player.DeckAces.Find(deck.id)?.t_member_card_id ?? party[0].id;
        Parties.WriteEquipped(call, party);
        call.Answer.Replace["t_member_formation"] = Json.Write(formation);
        call.Answer.Replace["battle"] = new JsonObject
        {
            ["t_member_id"] = player.Id,
            ["stage_id"] = int.Parse(Arena.Ground),
            ["category"] = Category,
            ["deck_no"] = deck.deck_no,
            ["t_member_formation_id"] = formation.id,
            ["battle_id"] = number,
            ["waves"] = new JsonArray(WriteWave(call, defender, formation)),
            ["atk_command_rate"] = "",
            ["hosei_list"] = new JsonArray(),
            ["m_ace_bonuses"] = call.Master.ArenaAceBonuses.Rows,
            ["t_member_ace_card_id"] = ace,
            ["e_member_ace_card_id"] = defender.ace_defender_card_id,
            ["e_member_id"] = defender.id,
            ["t_arena_defender_id"] = defender.id.ToString(),
        };
        call.Answer.Extra["t_member_items"] = Json.Write(player.Items.All.Where(item => Monuments.Contains(item.item_type)));
    }

    // The opponent stands as the player does.
    static JsonObject WriteWave(Call call, ArenaDefender defender, Formation formation)
    {
        // The ground lends only its turns, clear type and background. The opponents go into
        // e_member_cards, which is why the monsters stay empty.
        var ground = call.Master.EventWaves.Find(call.Master.EventStages.Find(Arena.Ground)!.m_event_wave_map_id1)!;
        return new JsonObject
        {
            ["no"] = 1,
            ["turn"] = ground.turn,
            ["clear_type"] = ground.clear_type,
            ["background_id"] = ground.background_id,
            ["monsters"] = new JsonArray(),
            ["gimmicks"] = new JsonArray(),
            ["e_member_cards"] = Json.Write(Arena.CardsOf(call, defender).Select(card => ToCard(call, defender, card))),
            ["e_member_eqs"] = new JsonArray(),
            ["e_member_soul_eqs"] = new JsonArray(),
            ["e_member_items"] = new JsonArray(),
            ["e_member_card_rebirth"] = new JsonArray(),
            ["e_member_formation"] = new JsonObject { ["id"] = defender.id, ["m_formation_id"] = formation.m_formation_id, ["lv"] = 1 },
        };
    }

    /// <summary>
    /// Gives an opponent's card the form of a player's. The highest level is raised to the card's
    /// own where the rarity allows less: level 90 with a limit of 80 gives 90. The experience is
    /// what that level begins with.
    /// </summary>
    static Card ToCard(Call call, ArenaDefender defender, ArenaDefenderCard card) => new()
    {
        id = card.id,
        t_member_id = defender.id.ToString(),
        m_card_id = card.m_card_id,
        rare = card.rare,
        attribute = call.Master.Units.Find(card.m_card_id)!.attribute,
        lv = card.lv,
        lv_max = Math.Max(card.lv, call.Master.Rarities.Find(card.rare)!.lv_max),
        exp = call.Master.Curves.UnitLevelBegins(card.lv),
        limit_break_num = card.limit_break_num,
    };

    public static void Start(Call call)
    {
        var battle = Battles.Find(call, Category);
        Refusal.If(battle.is_over, ErrorCode.BattleCannotStart);
        // Asking again for a battle under way changes nothing, so the point is spent and the
        // mission counted once.
        if (battle.is_started)
            return;
        Stamina.SpendBattlePoints(call.Player.Member, 1, call.Clock.Now);
        call.Counters.Add(MissionType.ArenaBattles);
        battle.is_started = true;
    }

    public static void Finish(Call call)
    {
        // Closing the battle at once means that Start refuses it from now on, until Prepare puts a
        // new one.
        var battle = Battles.FindStarted(call, Category);
        (battle.is_started, battle.is_over) = (false, true);
        var defender = call.Master.ArenaDefenders.Find(battle.stage_id)!;
        var hasWon = call.Payload.Int("result") == Won;
        // Whoever was interrupted may come back when the arena has been counted. The next one begins with nothing for all.
        var isLate = ArenaCalendar.State(call) == ArenaCalendar.Closed;
        var rewards = new BattleRewards(call, Parties.Cards(call, battle.deck_no));
        // Has to be settled before Count, which notes the win and thereby makes the opponent a
        // beaten one. Only the first win over each brings the prize.
        var prize = hasWon && !isLate && Arena.IsUnbeaten(call, defender) ? PrizeOf(call, defender) : null;
        // A late win still brings experience and counts for missions; only the prize and the
        // standing are withheld. While the arena is being counted a battle isn't late yet.
        if (hasWon)
        {
            call.Counters.Add(MissionType.ArenaWins);
            rewards.GiveArena(ExpABattle, prize);
        }
        if (isLate)
            rewards.News.Add("這屆競技場已經結束，\n這場戰鬥不列入成績。");
        else
            Count(call, battle, defender, hasWon, prize, rewards.News);
        // Comes after Count and the late notice, as both still add to the news.
        rewards.Write();
        call.Answer.Extra["deck_no"] = battle.deck_no;
        call.Answer.Extra["t_member_formation_id"] = battle.t_member_formation_id;
    }

    static void Count(Call call, RunningBattle battle, ArenaDefender defender, bool hasWon, Prize? prize, JsonArray news)
    {
        var standing = Arena.Result(call);
        // The ranking shows the deck that fought last, and finds it by this number.
        standing.deck_no = battle.deck_no;
        // Copied beforehand, because Arena.Count changes the standing itself and the news below
        // needs the difference. Repeating a battle without doing better adds no points and so
        // tells nothing.
        var (points, openRank) = (standing.point, standing.open_rank);
        call.Answer.Extra["arena_missions"] = Arena.Count(call, defender, hasWon, call.Payload.Int("dead_count"), call.Payload.Int("move_count"));
        if (standing.point > points)
            news.Add($"勝利pt +{standing.point - points}" + (prize == null ? "" : $"\n{call.Master.NameOf(prize.item_type, prize.item_id)} +{prize.item_num:N0}"));
        if (standing.open_rank > openRank)
            news.Add("更高階級的對手\n願意接受你的挑戰了！");
    }

    // What a rank gives is spread over its ten opponents.
    static Prize PrizeOf(Call call, ArenaDefender defender)
    {
        // Whole numbers only: 55 items give 5 for each opponent, and fewer than 10 give 0.
        var rank = call.Master.ArenaRanks.Find(defender.rank)!;
        return new Prize(ItemType.Other, rank.m_item_id, rank.item_num / 10);
    }
}
