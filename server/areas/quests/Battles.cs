namespace Server.Areas;

/// <summary>A battle from its preparation to its reward. The fight itself is the game's; what it can bring is settled here.</summary>
static class Battles
{
    const int Won = 1;
    const int PriceOfContinuing = 50;

    /// <summary>Kinds of things that strengthen everybody in quests while they are owned.</summary>
    static readonly int[] QuestMonuments = [90, 91];

    public static void Prepare(Call call)
    {
        var player = call.Player;
        var venue = Venue.Find(call, call.Payload.Int("category"), call.Payload.Text("stage_id"));
        var party = Parties.Cards(call, call.Payload.Int("deck_no"));
        var formation = player.Formations.Find(call.Payload.Int("t_member_formation_id")) ?? throw new Refusal(ErrorCode.NoFormation);
        Refusal.If(Stamina.ActPoints(player.Member, call.Clock.Now) < venue.ActPoints, ErrorCode.NotEnoughPoints);

        var setUp = new BattleSetUp(call.Master, call.Random);
        var battle = new JsonObject
        {
            ["t_member_id"] = player.Id,
            ["stage_id"] = long.Parse(venue.Id),
            ["category"] = venue.Category,
            ["type"] = venue.Type,
            ["level"] = venue.Level,
            ["deck_no"] = call.Payload.Int("deck_no"),
            ["t_member_formation_id"] = formation.id,
            ["waves"] = setUp.Write(venue.Waves),
            ["battle_id"] = Remember(call, venue, setUp),
            ["atk_command_rate"] = "",
            ["hosei_list"] = new JsonArray(),
            ["m_ace_bonuses"] = new JsonArray(),
        };
        var replace = call.Answer.Replace;
        Parties.WriteEquipped(call, party);
        replace["t_member_formation"] = Json.Write(formation);
        replace["battle"] = battle;
        var fighters = Helpers.Join(call, party, battle);
        Refusal.If(!fighters.TrueForAll(venue.Admits), ErrorCode.DeckDoesNotFitStage);
        // What the player's records gain goes with the answer: the scene is told now, and never again by itself.
        if (venue.Opening > 0 && !venue.IsCleared && player.SeenStories.Find(venue.Id) == null)
            player.SeenStories.Put(new SeenStory { id = venue.Id, story_no = venue.Opening });
        call.Answer.Extra["t_member_items"] = Json.Write(player.Items.All.Where(item => QuestMonuments.Contains(item.item_type)));
    }

    static int Remember(Call call, Venue venue, BattleSetUp setUp)
    {
        var number = (call.Player.Battles.Only?.battle_id ?? 0) + 1;
        call.Player.Battles.Put(new RunningBattle
        {
            battle_id = number,
            stage_id = venue.Id,
            category = venue.Category,
            deck_no = call.Payload.Int("deck_no"),
            t_member_formation_id = call.Payload.Int("t_member_formation_id"),
            helper_id = call.Payload.Text("help_member_id"),
            spoils = setUp.Spoils,
            chests = setUp.Chests,
        });
        return number;
    }

    public static void Start(Call call)
    {
        var battle = Find(call);
        Refusal.If(battle.is_over, ErrorCode.BattleCannotStart);
        // A game that didn't hear the answer asks again. It has paid already.
        if (battle.is_started)
            return;
        var venue = Venue.Find(call, battle.category, battle.stage_id);
        Stamina.SpendActPoints(call.Player.Member, venue.ActPoints, call.Clock.Now);
        call.Counters.Add(MissionType.ActPoints, venue.ActPoints);
        venue.Enter(1);
        Helpers.NoteHelp(call, battle.helper_id);
        battle.is_started = true;
    }

    /// <summary>A lost fight goes on for diamonds.</summary>
    public static void Continue(Call call)
    {
        var battle = FindStarted(call);
        // A game that ended before it heard the answer asks again, at the place where it lost. It has paid already.
        if (battle.continued > call.Payload.Int("continued"))
            return;
        call.Goods.Pay(ItemId.Diamonds, PriceOfContinuing);
        battle.continued++;
    }

    public static void Finish(Call call)
    {
        var battle = FindStarted(call);
        (battle.is_started, battle.is_over) = (false, true);
        var rewards = new BattleRewards(call, Parties.Cards(call, battle.deck_no));
        if (call.Payload.Int("result") == Won)
        {
            var venue = Venue.Find(call, battle.category, battle.stage_id);
            var fallen = call.Payload.Longs("kills");
            rewards.Give(venue, battle.spoils.FindAll(spoils => fallen.Contains(spoils.monster_id)));
            rewards.Open(battle.chests, call.Payload.Longs("breaks"));
            if (venue is StoryVenue story)
                rewards.GiveStars(story.Stage, hasNotContinued: battle.continued == 0, call.Payload.Int("dead_count") == 0, call.Payload.Int("move_count"));
            if (venue.Category == Venue.Event)
                call.Counters.Add(MissionType.EventBattles);
            Quests.OpenSkips(call);
        }
        rewards.Write();
        call.Answer.Extra["deck_no"] = battle.deck_no;
        call.Answer.Extra["t_member_formation_id"] = battle.t_member_formation_id;
    }

    static RunningBattle Find(Call call) => Find(call, Venue.Story, Venue.Event);

    static RunningBattle FindStarted(Call call) => FindStarted(call, Venue.Story, Venue.Event);

    /// <summary>The battle that the request names, if it is the player's last one and of the right kind.</summary>
    public static RunningBattle Find(Call call, params ReadOnlySpan<int> categories)
    {
        var battle = call.Player.Battles.Only;
        return battle != null && battle.battle_id == call.Payload.Int("battle_id") && categories.Contains(battle.category)
            ? battle
            : throw new Refusal(ErrorCode.BattleNotFound);
    }

    public static RunningBattle FindStarted(Call call, params ReadOnlySpan<int> categories)
    {
        var battle = Find(call, categories);
        Refusal.If(!battle.is_started, ErrorCode.BattleNotFound);
        return battle;
    }
}
