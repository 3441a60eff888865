/*
 * Runs an expedition that is never simulated in the background: the floors due are worked out when
 * the player asks. Show turns the time since base_date_time into steps, GoForward takes them from
 * a purchase, and both pass them to Advance, which calls Fight once a floor and writes the answer.
 * The Exploration record carries everything between requests: the party, the next floor, the best
 * floor and the time up to which floors are settled. Find creates it on first use, so the entry
 * points fetch it there.
 */
namespace Server.Areas;

/// <summary>A party that goes down by itself, a floor every three hours, whether the player is there or not.</summary>
static class Explorations
{
    /// <summary>
    /// Floors fought in one visit at most, however long the player stayed away.
    /// </summary>
    const int MostWaiting = 10;
    const int NormalFloor = 1;
    const int TreasureFloor = 2;
    const int FloorsToTreasure = 5;
    const int ExpAFloor = 60;
    const int EvolutionExpAFloor = 15;

    /// <summary>How many a ranking lists, and how slowly the others get on.</summary>
    const int Ranked = 100, LevelsOfAFloor = 3;

    static readonly TimeSpan Step = TimeSpan.FromHours(3);

    /// <summary>Diamonds for so many floors at once; going on by oneself costs nothing.</summary>
    static readonly Dictionary<int, int> Prices = new() { [0] = 0, [5] = 100, [11] = 200, [20] = 300 };

    public static void Show(Call call)
    {
        var exploration = Find(call);
        // Whole steps only: after 7 hours this is 2. An expedition that has not set out has none.
        var steps = exploration.starting == 0 ? 0 : (int)((call.Clock.Now - ServerClock.Read(exploration.base_date_time)) / Step);
        // Moves on by the steps counted and not to the present, so the seventh hour still counts
        // towards the next floor. The cap below does not apply here: after 33 hours the date moves
        // by all 11 steps, 10 are fought and the last one lapses.
        if (steps > 0)
            exploration.base_date_time = ServerClock.Write(ServerClock.Read(exploration.base_date_time) + steps * Step);
        Advance(call, exploration, Math.Min(steps, MostWaiting));
    }

    public static void ChangeParty(Call call)
    {
        var exploration = Find(call);
        // Called for its refusal alone: a deck that is missing or empty must not be stored,
        // because Fight would then refuse later.
        Parties.Cards(call, call.Payload.Int("deck_no"));
        exploration.deck_no = call.Payload.Int("deck_no");
        // No floor is fought, but the client still gets the exploration, a new hint and an empty
        // list of results.
        Advance(call, exploration, steps: 0);
    }

    /// <summary>Sets out, or pays for some floors at once.</summary>
    public static void GoForward(Call call)
    {
        var exploration = Find(call);
        var steps = call.Payload.Int("skip_num");
        // Only the keys of Prices are accepted, so a count of 0, 5, 11 or 20.
        if (!Prices.TryGetValue(steps, out var price))
            throw new Refusal(ErrorCode.ParametersInvalid);
        call.Goods.Pay(ItemId.Diamonds, price);
        Parties.Cards(call, call.Payload.Int("deck_no"));
        exploration.deck_no = call.Payload.Int("deck_no");
        // Only the first departure starts the clock; buying floors later leaves the current three
        // hours running.
        if (exploration.starting == 0)
        {
            exploration.starting = 1;
            exploration.base_date_time = ServerClock.Write(call.Clock.Now);
        }
        Advance(call, exploration, steps, isPaidFor: true);
    }

    public static void Rank(Call call)
    {
        var member = call.Player.Member;
        // Other players have no record of their own here, so their floor follows from their level:
        // level 30 gives 30 / 3 + 1 = 11. The player is appended last and the sort is stable, so
        // at equal floors the player stands behind the others.
        var all = call.People.All.Select(person => (Person: person, Floor: person.lv / LevelsOfAFloor + 1)).Append((Person: member, Floor: Find(call).floor_record))
            .OrderByDescending(entry => entry.Floor);
        // Whoever isn't among the first stands below them, at their own place.
        var seen = all.Select((entry, index) => (entry.Person, entry.Floor, Rank: index + 1)).Where(place => place.Rank <= Ranked || place.Person == member);
        call.Answer.Extra["ranking"] = new JsonArray([.. seen.Select(place => new JsonObject
        {
            ["rank"] = place.Rank,
            ["floor_no"] = place.Floor,
            ["t_member_id"] = int.Parse(place.Person.id),
            ["name"] = place.Person.name,
            ["lv"] = place.Person.lv,
            ["m_card_id"] = place.Person.m_card_id,
        })]);
    }

    static Exploration Find(Call call)
    {
        var now = call.Clock.Now;
        var exploration = call.Player.Explorations.Only ?? call.Player.Explorations.Put(new Exploration { base_date_time = ServerClock.Write(now), floor_no = 1 });
        // A later date was written while the machine's clock was ahead.
        exploration.base_date_time = ServerClock.NotAfter(exploration.base_date_time, now);
        return exploration;
    }

    static void Advance(Call call, Exploration exploration, int steps, bool isPaidFor = false)
    {
        var results = new JsonArray();
        for (var i = 0; i < steps; i++)
            results.Add(Fight(call, exploration, isPaidFor));
        // A JSON node can have just one parent, and these items already belong to the results,
        // hence the clones.
        Unseen.Keep(call, things: [.. results.SelectMany(result => result!["items"]!.AsArray()).Select(thing => thing!.DeepClone())]);
        // Drawn after the fights, so it fits the floor that comes next.
        exploration.hint = Pick(call, PlaceOf(call, exploration.floor_no).hints);
        call.Answer.Send(call.Player.Explorations);
        call.Answer.Replace["results"] = results;
    }

    /// <summary>Who pays finds one thing more on every floor. Who loses comes up, and begins again at the top.</summary>
    static JsonNode Fight(Call call, Exploration exploration, bool isPaidFor)
    {
        var party = Parties.Cards(call, exploration.deck_no);
        var floor = exploration.floor_no;
        var place = PlaceOf(call, floor);
        var isTreasure = floor % FloorsToTreasure == 0;
        // A treasure floor is won without a roll. Elsewhere an average level of 12 on floor 7
        // gives 50 + 5 * 5 = 75, so rolls 0 to 74 win; the chance stays between 5 and 95.
        var hasWon = isTreasure || call.Random.Next(100) < ChanceOf(party, floor);
        var items = new JsonArray();
        // Victory and payment count separately: a paid floor yields two things when won and one
        // when lost, an unpaid one yields one or none.
        for (var i = 0; i < (hasWon ? 1 : 0) + (isPaidFor ? 1 : 0); i++)
        {
            var prize = new PrizePool { prizes = place.prizes }.Draw(call.Random);
            call.Goods.Give(prize);
            items.Add(prize.ToJson());
        }
        if (hasWon)
        {
            foreach (var card in party)
            {
                Strengthening.Teach(call.Master, card, ExpAFloor);
                card.exp_evo += EvolutionExpAFloor;
            }
            exploration.floor_no++;
        }
        else
        {
            exploration.floor_no = 1;
        }
        // Compares the floor just fought, as floor_no has already moved on. The record is raised
        // before the result is built, because the result reports it.
        var isNew = hasWon && floor > exploration.floor_record;
        if (isNew)
            exploration.floor_record = floor;
        // Enemies take turns by floor: with four of them, floor 10 shows the one at index 2. The
        // list must not be empty.
        return new JsonObject
        {
            ["exp"] = hasWon ? ExpAFloor : 0,
            ["exp_evo"] = hasWon ? EvolutionExpAFloor : 0,
            ["is_win"] = hasWon ? 1 : 0,
            ["is_new"] = isNew ? 1 : 0,
            ["floor_no"] = floor,
            ["floor_type"] = isTreasure ? TreasureFloor : NormalFloor,
            ["enemy_id"] = place.enemies[floor % place.enemies.Count],
            ["bg_no"] = place.bg_no,
            ["message"] = Pick(call, hasWon ? place.won : place.lost),
            ["record"] = exploration.floor_record,
            ["items"] = items,
        };
    }

    // A party is at its limit where the floor's number is its own level.
    static int ChanceOf(List<Card> party, int floor) => Math.Clamp(50 + 5 * ((int)party.Average(card => card.lv) - floor), 5, 95);

    /// <summary>
    /// Takes the place with the highest starting floor not above this one: with places from 1, 10
    /// and 20, floor 15 belongs to 10. Master data needs one that starts at floor 1 or lower.
    /// </summary>
    static ExplorationPlace PlaceOf(Call call, int floor) => call.Master.ExplorationPlaces.All.Where(place => place.floor <= floor).MaxBy(place => place.floor)!;

    static string Pick(Call call, List<string> texts) => texts.Count > 0 ? texts[call.Random.Next(texts.Count)] : "";
}
