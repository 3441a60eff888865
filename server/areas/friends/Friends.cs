namespace Server.Areas;

/// <summary>Following other guild masters and liking what they do.</summary>
static class Friends
{
    const int Page = 20;
    const int LikesADay = 100;
    const int PointsALike = 10;
    const int ById = 1;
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
        var after = followers.FindIndex(person => person.id == call.Payload.Text("t_member_id")) + 1;
        Write(call, [.. followers.Skip(after).Take(Page)]);
        WriteLikes(call, points: 0);
        call.Answer.Extra["total_num"] = followers.Count;
        call.Answer.Extra["next_num"] = call.Payload.Int("next_num") + 1;
    }

    public static void Recommend(Call call)
    {
        var rank = call.Player.Member.lv;
        var strangers = call.People.All.Except(call.People.With(Relation.Follows));
        Write(call, [.. strangers.OrderBy(person => Math.Abs(person.lv - rank)).Take(Page)]);
    }

    public static void Search(Call call)
    {
        var input = call.Payload.Text("input");
        Write(call, [.. call.People.All.Where(person => call.Payload.Int("type") == ById ? person.id == input : input.Length > 0 && person.name.Contains(input))]);
    }

    public static void Follow(Call call)
    {
        var (person, relation) = Find(call);
        Refusal.If((relation.relation & Relation.Follows) != 0, ErrorCode.AlreadyFollowed);
        Refusal.If(call.People.With(Relation.Follows).Count >= call.Player.Member.friend_max, ErrorCode.FollowsMost);
        relation.relation |= Relation.Follows;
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
        call.Counters.Today(LikeCount) < LikesADay && call.People.With(Relation.Follows).Exists(person => call.People.RelationTo(person).liked != call.Clock.Today);

    /// <summary>The units that somebody shows.</summary>
    public static void ShowProfile(Call call)
    {
        var id = call.Payload.Text("t_member_id");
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

    static void Like(Call call, List<Member> people)
    {
        var today = call.Clock.Today;
        var liked = people.FindAll(person => call.People.RelationTo(person).liked != today).Take(LikesADay - call.Counters.Today(LikeCount)).ToList();
        foreach (var person in liked)
            call.People.RelationTo(person).liked = today;
        if (liked.Count > 0)
        {
            call.Counters.Add(LikeCount, liked.Count);
            call.Counters.Add(MissionType.Likes, liked.Count);
            call.Goods.GiveItem(ItemId.FriendPoints, PointsALike * liked.Count);
        }
        call.Answer.Replace["targets"] = new JsonArray([.. people.Select(call.People.Describe)]);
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
        call.Player.Member.friend_now = call.Player.Member.friend_num = call.People.With(Relation.Follows).Count;
        call.Answer.Replace["targets"] = new JsonArray(call.People.Describe(person));
    }

    static (Member Person, Relation Relation) Find(Call call)
    {
        var person = call.People.Find(call.Payload.Text("t_member_id")) ?? throw new Refusal(ErrorCode.MemberNotFound);
        return (person, call.People.RelationTo(person));
    }
}
