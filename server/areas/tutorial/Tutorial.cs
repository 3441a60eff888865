namespace Server.Areas;

/// <summary>The first hour's steps. The server says where a new player stands, and the client follows.</summary>
static class Tutorial
{
    const int FirstStep = 1;
    const int LotteryStep = 6;
    const int ClosingStoryStep = 8;
    const int FilmStep = 9;
    const int FinishStep = 10;
    public const int CompleteStep = 99;

    public static void RegisterName(Call call)
    {
        var name = call.Payload.Text("name");
        NameRule.Check(name);
        call.Player.Member.name = name;
        call.Answer.Send(call.Player.PreMembers);
    }

    public static void MoveTo(Call call)
    {
        var isStep = int.TryParse(call.Payload.Segment(0), out var step) && step is >= FirstStep and <= FinishStep;
        Refusal.If(!isStep, ErrorCode.ParametersInvalid);
        var preMember = call.Player.PreMember;
        if (preMember.state != CompleteStep)
            preMember.state = preMember.knows_the_game ? CompleteStep : StepAfter(preMember.state, step);
        call.Answer.Send(call.Player.PreMembers);
    }

    public static void TellLottery(Call call)
    {
        // Who may come stays a surprise.
        foreach (var (key, value) in call.Master.TutorialLottery.Rows[0]!.AsObject().Where(field => field.Key is not ("units" or "stars" or "party")))
            call.Answer.Extra[key] = value!.DeepClone();
    }

    /// <summary>Every draw brings others, and those of the draw before leave again: the player keeps whom he goes on with.</summary>
    public static void Draw(Call call)
    {
        var preMember = call.Player.PreMember;
        Refusal.If(preMember.state != LotteryStep, ErrorCode.ParametersInvalid);
        var before = Drawn(preMember);
        FillFirstDeck(call, call.Player.Cards.All.Where(card => !before.Contains(card.m_card_id)));
        foreach (var card in call.Player.Cards.All.Where(card => before.Contains(card.m_card_id)).ToList())
            Roster.Remove(call, card);

        var lottery = Lottery(call);
        int[] units = [.. Answering(lottery.units, lottery.gacha_num - 1), .. Answering(lottery.stars, 1)];
        foreach (var unit in units)
            call.Goods.GiveUnit(unit);
        // The same lanterns burn again, so they count once.
        if (before.Length == 0)
            call.Counters.Add(MissionType.Draws, units.Length);
        preMember.unit_id = string.Join(',', units);
        FillFirstDeck(call, call.Player.Cards.All);
        call.Answer.Send(call.Player.PreMembers);

        // Who answered before stands back, unless there are too few others.
        IEnumerable<int> Answering(List<int> known, int number)
        {
            var all = known.ToArray();
            call.Random.Shuffle(all);
            return all.OrderBy(before.Contains).Take(number);
        }
    }

    public static void TellParty(Call call)
    {
        call.Answer.Extra["party"] = Json.Texts([.. Lottery(call).party.Concat(Drawn(call.Player.PreMember)).Select(unit => unit.ToString())]);
    }

    public static void Finish(Call call)
    {
        Refusal.If(call.Player.PreMember.state < FinishStep, ErrorCode.TutorialNotFinished);
        call.Player.PreMember.state = CompleteStep;
        call.Answer.Send(call.Player.PreMembers);
    }

    /// <summary>After the last story the game shows its film, of which the client knows nothing.</summary>
    static int StepAfter(int state, int wanted) => state == ClosingStoryStep && wanted == FinishStep ? FilmStep : wanted;

    static int[] Drawn(PreMember player) => [.. player.unit_id.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    // Those who answered stand beside the guide from the first day on.
    static void FillFirstDeck(Call call, IEnumerable<Card> members)
    {
        var deck = Parties.Find(call, number: 1);
        var cards = members.Select(card => card.id).Order().Take(deck.t_member_card_id.Length).ToList();
        deck.t_member_card_id = [.. cards, .. new int[deck.t_member_card_id.Length - cards.Count]];
    }

    static TutorialLottery Lottery(Call call) => call.Master.TutorialLottery.All.Single();
}
