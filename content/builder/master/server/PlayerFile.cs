/*
 * Turns the description of one player into the JSON text of the server's records. Read builds the
 * units and equipment first, lets the sections on awakening, infusing, wearing, locking and souls
 * look those records up and change them in place, and only then writes them out. The two lists
 * made in Read are the state that the helpers share, and the ids in them are places counted from
 * 1. Units, equipment, stages, levels, rules and members come from the tables, so these have to be
 * filled before.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>What a new player owns, written out as the records in which the server keeps it.</summary>
sealed class PlayerFile(Tables tables, Units units, Rewards rewards)
{
    /// <summary>
    /// Ten decks are written even when the source describes fewer.
    /// </summary>
    const int Decks = 10;
    /// <summary>
    /// Names past the fifth in a deck are dropped without a message.
    /// </summary>
    const int DeckSlots = 5;
    const int HighestSoul = 15;

    /// <summary>
    /// The default encoder would write Chinese names as Unicode escapes; this one leaves them
    /// legible.
    /// </summary>
    static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The status that a mana stone raises, by its type.</summary>
    static readonly Dictionary<int, int> StoneEnchantments = new() { [51] = 1, [52] = 3, [53] = 5, [54] = 7, [55] = 2, [56] = 8, [57] = 9 };

    public string Read(Node source)
    {
        // ToList matters: later steps change these very records, and a lazy query would build
        // fresh ones each time it was walked.
        var cards = source.List("units").Select(Card).ToList();
        // The first unit becomes the leader in the member's record, so the order of "units"
        // counts.
        var leader = cards.FirstOrDefault() ?? source.Wrong("a player needs a unit", new MemberCard());
        foreach (var (unit, times) in source.Find("awakened")?.Entries ?? [])
            Find(unit, cards).limit_break_num = times.Number;
        // Has to follow the awakenings, since each of them raises lv_max.
        foreach (var card in cards)
            SetLimits(card);
        // Replaces the partial exp_evo from Card with the whole amount for the next rarity: a unit
        // of rarity 3 gets the UnitEvoExp value of 4.
        foreach (var unit in source.List("ripe"))
            Find(unit, cards).exp_evo = LevelValue(LevelsType.UnitEvoExp, Find(unit, cards).rare + 1);
        var equipment = source.List("equipment").Select(Equip).ToList();
        // The hoard continues the ids of the listed pieces: after 4 of those its first piece gets
        // id 5. Standing behind them, it also leaves them the first match when a piece is looked
        // up by name.
        equipment.AddRange(Hoard(equipment.Count, source.Get("hoard", 0)));
        foreach (var (piece, times) in source.Find("infused")?.Entries ?? [])
            Find(piece, equipment).enchant_enh_nums = [.. times.Items.Select(place => place.Number)];
        // Order counts: PutOn hands out free pieces, so if two units name the same kind, the one
        // listed first gets the earlier piece.
        foreach (var (wearer, pieces) in source.Find("worn")?.Entries ?? [])
            foreach (var piece in pieces.Items)
                PutOn(piece, Find(wearer, cards).id.ToString(), equipment);
        foreach (var piece in source.List("locked"))
            Find(piece, equipment).lock_flg = 1;
        // Before the units are written: whoever wears one has a place for it.
        var souls = source.List("souls").Select((soul, index) => Soul(soul, index, cards)).ToList();
        // Only stages in normal mode offer their name to the lookup, so a name shared between
        // modes leads to the normal one.
        var stage = source.Find("cleared") is { } name ? tables.Find<Stage>(name, stage => stage.IsNormalMode() ? stage.name : "") : null;
        var rank = source.Get("member").Get("lv", 1);
        var friends = Friends(source);
        // The counts come from the finished lists, so eq_num includes the hoard. People who merely
        // follow the player are not counted as friends.
        var member = Row.Fill(new Game.Data.Model.Member
        {
            act_max = LevelValue(LevelsType.UserMaxAp, rank),
            friend_max = LevelValue(LevelsType.UserMaxFriend, rank),
            exp_sum = LevelValue(LevelsType.UserExp, rank),
            friend_now = friends.Count(IsFollowed),
            friend_num = friends.Count(IsFollowed),
            card_num = cards.Count,
            eq_num = equipment.Count,
            m_quest_stage_id = int.Parse(stage?.id ?? "0"),
            t_member_card_id = leader.id,
            m_card_id = leader.m_card_id,
            t_member_card_lv = leader.lv,
            deck_no = 1,
        }, source.Get("member"));

        // Json copies each record as it stands now; a change to a unit or piece after this point
        // would not reach the result.
        var player = new JsonObject
        {
            ["t_members"] = Json(member),
            ["t_member_cards"] = List(cards),
            ["t_member_eqs"] = List(equipment),
            ["t_member_soul_eqs"] = List(souls),
            ["t_member_card_rebirth"] = List((source.Find("reborn")?.Entries ?? []).Select(unit => Rebirth(Find(unit.Key, cards), unit.Value.Number))),
            ["t_member_items"] = List(source.List("items").Select(Item)),
            ["t_member_presents"] = List(source.List("presents").Select(Present)),
            ["t_member_formations"] = List(source.List("formations").Select(Formation)),
            ["t_member_deck_eqs"] = List((source.Find("sets")?.Entries ?? []).Select(set => EquipmentSet(set.Key.Number, set.Value, equipment, cards))),
            ["t_member_decks"] = List(Enumerable.Range(1, Decks).Select(number => Deck(number, source, cards))),
        };
        if (friends.Count > 0)
            player["relations"] = new JsonArray([.. friends.Select(friend => new JsonObject { ["id"] = friend.Id, ["relation"] = (int)friend.Relation })]);
        if (stage != null)
        {
            // Ids are compared as numbers, since as text "10" sorts before "9". Every normal stage
            // up to and including the cleared one counts as won, so ids have to rise in the order
            // of play. Stars goes by the position in this list: index 2 misses missions 2 and 3,
            // index 5 only mission 2.
            player["t_member_stage_missions"] = List(tables.All<Stage>().Where(won => won.IsNormalMode() && int.Parse(won.id) <= int.Parse(stage.id)).Select(Stars));
            player["t_member_stage"] = Json(new MemberStage
            {
                id = "1",
                type = stage.type,
                lv = stage.lv,
                m_quest_chapter_id = stage.m_quest_chapter_id,
                m_quest_episode_id = stage.m_quest_episode_id,
                m_quest_stage_id = stage.id,
                is_cleared = 1,
                num_play = 1,
                num_win = 1,
            });
        }
        return player.ToJsonString(Readable);
    }

    // "緋鈴 12": a unit and its level. One beyond the highest of its rarity has evolved.
    MemberCard Card(Node source, int index)
    {
        // The third value, an amount for other rewards, is the level here.
        var (_, id, level) = rewards.Read(source);
        var unit = tables.All<Unit>().FirstOrDefault(unit => unit.id == id) ?? source.Wrong("this is no unit", new Unit { rare = 1 });
        // Takes the lowest rarity, from the unit's own upward, whose lv_max reaches the level.
        // With limits of 40 for rarity 3 and 50 for rarity 4, a rarity 3 unit at level 45 gets
        // rarity 4. Awakenings don't count here, and First throws when no rule goes that high.
        var rule = tables.All<RarityRule>().Where(rule => rule.rare >= unit.rare).OrderBy(rule => rule.rare).First(rule => rule.lv_max >= level);
        // Level 1 has no experience of either kind. Above it Between goes some tenths of the way
        // to the next step: place 4 gives 3 * 4 % 10 = 2 tenths, so 120 between 100 and 200.
        // exp_evo uses the following place, which keeps the two fractions apart.
        return new MemberCard
        {
            id = index + 1,
            m_card_id = unit.id,
            rare = rule.rare,
            attribute = unit.attribute,
            lv = level,
            exp = level == 1 ? 0 : Between(LevelValue(LevelsType.UnitExp, level), LevelValue(LevelsType.UnitExp, level + 1), index),
            exp_evo = level == 1 ? 0 : Between(0, LevelValue(LevelsType.UnitEvoExp, rule.rare + 1), index + 1),
        };
    }

    void SetLimits(MemberCard card)
    {
        // Card took the rarity from a rule, so there is one to find. With lv_max 40 and
        // lv_awakening 5, a unit awakened twice may reach 50.
        var rule = tables.All<RarityRule>().First(rule => rule.rare == card.rare);
        (card.lv_max, card.price) = (rule.lv_max + rule.lv_awakening * card.limit_break_num, rule.price);
    }

    /// <summary>Units are on their way to the next step, each as far as its place in the list has it.</summary>
    static int Between(int now, int next, int place) => now + (next - now) * (3 * place % 10) / 10;

    /// <summary>
    /// Of two units of the same kind only the first can be reached by name.
    /// </summary>
    MemberCard Find(Node name, List<MemberCard> cards) =>
        cards.Find(card => card.m_card_id == units.Find(name)?.id) ?? name.Wrong($"the player doesn't own {name.Text}", new MemberCard());

    /// <summary>
    /// Takes the first piece of the kind, worn or not, unlike PutOn, which wants one that is still
    /// free.
    /// </summary>
    MemberEquip Find(Node piece, List<MemberEquip> equipment) =>
        equipment.Find(own => own.m_eq_id == rewards.Read(piece).Id.ToString()) ?? piece.Wrong("the player has no such piece", new MemberEquip());

    // Of two pieces of a kind the second is for whoever comes second; mana stones have three places.
    void PutOn(Node name, string wearer, List<MemberEquip> equipment)
    {
        var id = rewards.Read(name).Id.ToString();
        var piece = equipment.Find(own => own.m_eq_id == id && own.position == 0) ?? name.Wrong("the player has no such piece left", new MemberEquip());
        // Pieces of this category that the wearer already has push the new one onward: a third
        // mana stone gets the first stone place plus 2. The places of a category therefore have to
        // be consecutive numbers.
        var worn = equipment.Count(other => other.t_member_card_id == wearer && other.eq_category == piece.eq_category);
        (piece.t_member_card_id, piece.position) = (wearer, (int)PlaceOf(piece) + worn);
    }

    /// <summary>
    /// Where several places share a category, this is the first in the table, from which PutOn
    /// counts on.
    /// </summary>
    static EquipPosition PlaceOf(MemberEquip piece) =>
        Game.Data.Equip.CategoryTableByPosition.First(place => (int)place.Value == piece.eq_category).Key;

    /// <summary>What a party wore when its equipment was saved.</summary>
    MemberDeckEquip EquipmentSet(int deck, Node source, List<MemberEquip> equipment, List<MemberCard> cards)
    {
        var set = new MemberDeckEquip { id = deck, t_member_deck_id = deck };
        foreach (var (name, pieces) in source.Entries)
        {
            var card = Find(name, cards).id.ToString();
            set.t_member_card_ids.Add(card);
            set.t_member_soul_eq_list.Add("0");
            set.t_member_soul_eq_command_list.Add(0);
            // Keyed by place, so a unit can list one piece per category: a second one yields the
            // same key, and ToDictionary throws.
            set.EquipSaveParamList[card] = pieces.Items.Select(piece => Find(piece, equipment)).ToDictionary(PlaceOf, piece => int.Parse(piece.id));
        }
        return set;
    }

    // "旅人長劍 3": a piece and how often it has been built up.
    MemberEquip Equip(Node source, int index)
    {
        // The name ends at the first space, so it can't contain one itself. Without a second word
        // that is a number the level is 0.
        var words = source.Text.Split(' ');
        var piece = tables.All<Equipment>().FirstOrDefault(piece => piece.name == words[0])
            ?? source.Wrong($"there is no equipment {words[0]}", new Equipment());
        return Own(piece, words.Length > 1 && int.TryParse(words[1], out var level) ? level : 0, index);
    }

    /// <summary>What has been brought home in years: every kind in turn, most of it as it was found.</summary>
    IEnumerable<MemberEquip> Hoard(int before, int number)
    {
        var kinds = tables.All<Equipment>().Where(piece => piece.eq_category != (int)Game.Data.Equip.CATEGORY.SoulEquip).ToList();
        // Goes round the kinds again and again. Every third piece is built up to place % 13: place
        // 3 has level 3, place 15 level 2, place 39 level 0.
        return Enumerable.Range(0, number).Select(place => Own(kinds[place % kinds.Count], place % 3 == 0 ? place % 13 : 0, before + place));
    }

    MemberEquip Own(Equipment piece, int level, int index)
    {
        // A piece carries the cost and odds of its next level, so one at level 3 uses the rule for
        // 4. Past the last rule the blank record makes them 0.
        var next = tables.All<BuildUpRule>().FirstOrDefault(rule => rule.lv == level + 1) ?? new BuildUpRule();
        // Nobody has drawn these: mana stones are the plainest there are.
        var rarity = Math.Max(piece.rare, 1);
        return new MemberEquip
        {
            id = (index + 1).ToString(),
            m_eq_id = piece.id,
            eq_category = piece.eq_category,
            eq_type = piece.eq_type,
            rare = rarity,
            rank = Math.Max(piece.rank, 1),
            enh_num = level,
            price = 100 * rarity,
            enh_mana = next.mana,
            enh_rate = next.rate.ToString(),
            premium_enh_rate = next.premium_rate.ToString(),
            enchant_type_base = StoneEnchantments.GetValueOrDefault(piece.eq_type),
        };
    }

    /// <summary>Whom the player follows, by name, or how many; and how many follow the player.</summary>
    List<(string Id, MemberFriend.RelationType Relation)> Friends(Node source)
    {
        var people = tables.All<Game.Data.Model.Member>().Select(person => person.id).ToList();
        // A plain number takes people from the end of the member table, followers come from its
        // start, and the overlap is mutual. Of 10 people, 6 followed are the 5th to 10th and 7
        // followers the 1st to 7th, so the 5th, 6th and 7th are both.
        var followed = source.Find("follows") is { IsPlain: true } number
            ? people.TakeLast(number.Number).ToHashSet()
            : [.. source.List("follows").Select(name => tables.Find<Game.Data.Model.Member>(name, person => person.name)?.id ?? "")];
        var followers = people.Take(source.Get("followers", 0)).ToHashSet();
        return [.. followed.Union(followers).Select(id => (id, (followed.Contains(id), followers.Contains(id)) switch
        {
            (true, true) => MemberFriend.RelationType.Murual,
            (true, false) => MemberFriend.RelationType.Follow,
            _ => MemberFriend.RelationType.Follower,
        }))];
    }

    static bool IsFollowed((string Id, MemberFriend.RelationType Relation) friend) => friend.Relation != MemberFriend.RelationType.Follower;

    /// <summary>"得獎的蘿蔔 3", and who wears it.</summary>
    MemberSoulEquip Soul(Node source, int index, List<MemberCard> cards)
    {
        var (_, id, level) = rewards.Read(source.Get("soul"));
        var wearer = source.Find("wearer") is { } name ? Find(name, cards) : null;
        // Changes the unit as well, which is why Read runs this to the end with ToList before any
        // unit becomes JSON.
        wearer?.soul_eq_flg = 1;
        return new MemberSoulEquip
        {
            id = (index + 1).ToString(),
            m_eq_id = id.ToString(),
            t_member_card_id = wearer?.id.ToString() ?? "",
            lv = level,
            lv_max = HighestSoul,
            command_lv = 1,
            price = tables.All<Equipment>().First(piece => piece.id == id.ToString()).rare * 100,
        };
    }

    static MemberCardRebirth Rebirth(MemberCard card, int points) => new() { id = card.id, rebirth_num = 1, enh_pt_max = points, enh_pt_now = points };

    /// <summary>Some stages were won as they should be, some only just.</summary>
    static MemberStageMission Stars(Stage stage, int index) => new()
    {
        id = stage.id,
        m_quest_stage_id = stage.id,
        mission1 = 1,
        mission2 = index % 3 == 2 ? 0 : 1,
        mission3 = index % 2,
    };

    MemberItem Item(Node source)
    {
        var (type, id, number) = rewards.Read(source);
        return new MemberItem { item_type = type, item_id = id, item_num = number };
    }

    MemberPresents Present(Node source, int index)
    {
        var (type, id, number) = rewards.Read(source.Get("gives"));
        return new MemberPresents { id = index + 1, type = 1, item_type = type, item_id = id, item_num = number, message = source.Get("message").Text };
    }

    MemberFormation Formation(Node source, int index) =>
        new() { id = index + 1, m_formation_id = tables.Find<Formation>(source, formation => formation.name)?.id ?? 0, lv = 1 };

    MemberDeck Deck(int number, Node source, List<MemberCard> cards)
    {
        var deck = new MemberDeck { id = number, deck_no = number, t_member_formation_id = 1 };
        // Decks count from 1, the list from 0. A deck that the source lacks keeps the slots of a
        // fresh record.
        if (source.List("decks").ElementAtOrDefault(number - 1) is { } members)
            foreach (var (slot, name) in members.Items.Take(DeckSlots).Index())
                deck.t_member_card_id[slot] = Find(name, cards).id;
        return deck;
    }

    /// <summary>
    /// A missing row gives 0 instead of failing, for instance when there is no next rarity.
    /// </summary>
    int LevelValue(LevelsType type, int level) =>
        tables.All<Levels>().FirstOrDefault(row => row.type == (int)type && row.param1 == level)?.param2 ?? 0;

    /// <summary>
    /// Parsing gives each call a node of its own; a JsonNode can have only one parent.
    /// </summary>
    static JsonNode Json(IModel row) => JsonNode.Parse(RecordJson.Write(row))!;

    static JsonArray List(IEnumerable<IModel> rows) => [.. rows.Select(Json)];
}
