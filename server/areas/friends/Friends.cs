/*
 * Lets the player follow others and like them once a day. What stands between the player and
 * somebody else is kept in a Relation: flags for who follows whom, and the days of the last like
 * and of the last one thanked for. Like and LikeAll share one private method, which settles old
 * thanks, marks today's likes, pays friend points and settles again. TakeThanks turns answered
 * likes into a present, and the Counters hold how many of the day's likes are used.
 */
namespace Server.Areas;

/// <summary>Following other guild masters and liking what they do.</summary>
static class Friends
{
    const int Page = 20;
    const int LikesADay = 100;
    const int PointsALike = 10;
    const int PointsAThank = 5;
    const int ById = 1;
    const int MostFound = 50;

    /// <summary>Recommended are some of so many whose rank is near.</summary>
    const int Near = 60;

    /// <summary>
    /// Key of the day's count, which the limit is measured against; the mission count in Like is
    /// kept apart from it.
    /// </summary>
    const string LikeCount = "likes";

    public static void ListFollowed(Call call)
    {
        Write(call, call.People.With(Relation.Follows));
        WriteLikes(call, points: 0);
    }

    /// <summary>Page after page, each beginning behind the last one that the client knows.</summary>
    public static void ListFollowers(Call call)
    {
        var followers = call.People.With(Relation.IsFollowed);
        // FindIndex gives -1 for an unknown or missing id, which the addition turns into 0 and so
        // into the first page. With the known person at index 19, the next page skips 20.
        var after = followers.FindIndex(person => person.id == call.Payload.Text("t_member_id")) + 1;
        Write(call, [.. followers.Skip(after).Take(Page)]);
        WriteLikes(call, points: 0);
        call.Answer.Extra["total_num"] = followers.Count;
        // Only counts the client's pages up; where a page begins depends on the id alone.
        call.Answer.Extra["next_num"] = call.Payload.Int("next_num") + 1;
    }

    public static void Recommend(Call call)
    {
        var rank = call.Player.Member.lv;
        // The nearest are picked before the shuffle, so chance chooses among these 60 and not
        // among everybody. Levels above and below count alike: for rank 30, both 28 and 32 are 2
        // away.
        var near = call.People.All.Except(call.People.With(Relation.Follows)).OrderBy(person => Math.Abs(person.lv - rank)).Take(Near).ToArray();
        call.Random.Shuffle(near);
        Write(call, [.. near.Take(Page)]);
    }

    public static void Search(Call call)
    {
        var input = call.Payload.Text("input");
        if (call.Payload.Int("type") == ById)
        {
            Refusal.If(input == call.Player.Member.id, ErrorCode.IsOneself);
            Write(call, call.People.Find(input) is { } found ? [found] : []);
            return;
        }
        // Every name contains the empty text, so without the first test an empty input would list
        // everybody.
        var named = call.People.All.Where(person => input != "" && person.name.Contains(input, StringComparison.OrdinalIgnoreCase));
        // The shorter the name, the larger the share of it that the input matches, so close
        // matches survive the cut.
        Write(call, [.. named.OrderBy(person => person.name.Length).Take(MostFound)]);
    }

    public static void Follow(Call call)
    {
        var (person, relation) = Find(call);
        Refusal.If((relation.relation & Relation.Follows) != 0, ErrorCode.AlreadyFollowed);
        Refusal.If(call.People.With(Relation.Follows).Count >= call.Player.Member.friend_max, ErrorCode.FollowsMost);
        // Sets one flag and leaves the others, so a person who follows the player still does.
        // Unfollow clears it in the same way.
        relation.relation |= Relation.Follows;
        relation.followed = call.Clock.Today;
        FinishFollowing(call, person);
    }

    public static void Unfollow(Call call)
    {
        var (person, relation) = Find(call);
        Refusal.If((relation.relation & Relation.Follows) == 0, ErrorCode.NotFollowed);
        relation.relation &= ~Relation.Follows;
        FinishFollowing(call, person);
    }

    public static void Like(Call call) => Like(call, [Find(call).Person]);

    public static void LikeAll(Call call) => Like(call, call.People.With(Relation.Follows));

    /// <summary>Whether somebody whom the player follows waits for today's like.</summary>
    public static bool CanLike(Call call) =>
        call.Counters.Today(LikeCount) < LikesADay && call.Player.Relations.All.Any(relation => (relation.relation & Relation.Follows) != 0 && relation.liked != call.Clock.Today);

    /// <summary>The units that somebody shows.</summary>
    public static void ShowProfile(Call call)
    {
        var id = call.Payload.Text("t_member_id");
        // The player's own profile shows the first party, and is refused while that is empty.
        var units = id == call.Player.Member.id
            ? Parties.Cards(call, number: 1).ConvertAll(card => card.m_card_id)
            : call.People.UnitsOf(Find(call).Person);
        call.Answer.Extra["m_card_id"] = Json.Texts(units.Select(unit => unit.ToString()));
    }

    /// <summary>Sends other players with the units that they lend.</summary>
    public static void Write(Call call, List<Member> people)
    {
        call.Answer.Replace["targets"] = new JsonArray([.. people.Select(call.People.Describe)]);
        call.Answer.Replace["t_member_cards"] = Json.Write(people.Select(call.People.CardOf));
    }

    /// <summary>
    /// Whoever has got a like gives one back: some at once, most on the next day. What that is worth waits in the present box, one present a day.
    /// </summary>
    public static void TakeThanks(Call call)
    {
        // The list has to be made before the loop below, which changes the very dates that the
        // filter compares.
        var thankful = call.Player.Relations.All.Where(relation => relation.liked != relation.thanked && call.People.Answers(relation, relation.liked)).ToList();
        if (thankful.Count == 0)
            return;
        // Equal dates mark a like as settled, so it is not paid for again.
        foreach (var relation in thankful)
            relation.thanked = relation.liked;
        // A thanks present that is still there grows instead of getting a second one beside it.
        var present = Presents.FindThanks(call) ?? new Present
        {
            id = call.Player.Presents.NextNumber(),
            type = Present.Thanks,
            item_type = call.Master.Items.Find(ItemId.FriendPoints)!.item_type,
            item_id = ItemId.FriendPoints,
        };
        // The number of people is not stored but read back from the points: 3 thanks make 15, 2
        // more make 25, and the message says 25 / 5 = 5.
        present.item_num += PointsAThank * thankful.Count;
        present.message = $"{present.item_num / PointsAThank}位會長也為你按了讚！";
        Presents.Put(call.Player, present, call.Clock.Now);
    }

    static void Like(Call call, List<Member> people)
    {
        // What they still owe for an earlier day would be forgotten with a new like.
        TakeThanks(call);
        var today = call.Clock.Today;
        // Whoever has had today's like is passed over, so sending the request again costs and
        // earns nothing.
        var waiting = people.FindAll(person => call.People.RelationTo(person).liked != today);
        var left = LikesADay - call.Counters.Today(LikeCount);
        // Refuses only if somebody is still waiting; when all have been liked already, the answer
        // goes out as usual.
        Refusal.If(waiting.Count > 0 && left <= 0, ErrorCode.DailyLimit);
        // With 97 likes used and 8 people waiting, the first 3 are liked and the other 5 are left
        // out without a refusal.
        var liked = waiting.Take(left).ToList();
        foreach (var person in liked)
            call.People.KeepRelationTo(person).liked = today;
        if (liked.Count > 0)
        {
            call.Counters.Add(LikeCount, liked.Count);
            call.Counters.Add(MissionType.Likes, liked.Count);
            call.Goods.GiveItem(ItemId.FriendPoints, PointsALike * liked.Count);
            // The second call catches those who answer at once, now that today's date is written.
            TakeThanks(call);
        }
        call.Answer.Replace["targets"] = new JsonArray([.. people.Select(call.People.Describe)]);
        // Comes after the counter has risen, as it reports the day's count: 3 likes bring 30
        // points.
        WriteLikes(call, PointsALike * liked.Count);
    }

    /// <param name="points">What the player has just got for them.</param>
    static void WriteLikes(Call call, int points) => call.Answer.Extra["like"] = new JsonObject
    {
        ["daily_now"] = call.Counters.Today(LikeCount),
        ["daily_max"] = LikesADay,
        ["get_point"] = points,
    };

    static void FinishFollowing(Call call, Member person)
    {
        // Counted anew from the relations, so the flag must be changed before this is called.
        call.Player.Member.friend_now = call.Player.Member.friend_num = call.People.With(Relation.Follows).Count;
        call.Answer.Replace["targets"] = new JsonArray(call.People.Describe(person));
    }

    /// <summary>
    /// Callers write straight to the relation they get, which is why it comes from KeepRelationTo,
    /// as in Like where a date is set, and not from RelationTo, which Like uses for reading.
    /// </summary>
    static (Member Person, Relation Relation) Find(Call call)
    {
        var person = call.People.Find(call.Payload.Text("t_member_id")) ?? throw new Refusal(ErrorCode.MemberNotFound);
        return (person, call.People.KeepRelationTo(person));
    }
}
