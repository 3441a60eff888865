namespace Server.Areas;

/// <summary>The first hour's steps. The server says where a new player stands, and the client follows.</summary>
static class Tutorial
{
    const int FirstStep = 1;
    const int LotteryStep = 6;
    const int FinishStep = 10;
    const int CompleteStep = 99;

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
            preMember.state = call.Server.Options.NewPlayer != NewPlayer.New ? CompleteStep : step;
        call.Answer.Send(call.Player.PreMembers);
    }

    public static void TellLottery(Call call)
    {
        // Who may come stays a surprise.
        foreach (var (key, value) in call.Master.TutorialLottery.Rows[0]!.AsObject().Where(field => field.Key is not ("units" or "party")))
            call.Answer.Extra[key] = value!.DeepClone();
    }

    /// <summary>Every draw brings somebody else. Whoever has drawn once keeps that.</summary>
    public static void Draw(Call call)
    {
        var preMember = call.Player.PreMember;
        Refusal.If(preMember.state != LotteryStep, ErrorCode.ParametersInvalid);
        if (preMember.unit_id.Length == 0)
        {
            var units = Lottery(call).units.ToArray();
            call.Random.Shuffle(units);
            units = units[..Lottery(call).gacha_num];
            foreach (var unit in units)
                call.Goods.GiveUnit(unit);
            preMember.unit_id = string.Join(',', units);
            FillFirstDeck(call);
        }
        call.Answer.Send(call.Player.PreMembers);
    }

    public static void TellParty(Call call)
    {
        var drawn = call.Player.PreMember.unit_id.Split(',', StringSplitOptions.RemoveEmptyEntries);
        call.Answer.Extra["party"] = Json.Texts([.. Lottery(call).party.Select(unit => unit.ToString()), .. drawn]);
    }

    public static void Finish(Call call)
    {
        Refusal.If(call.Player.PreMember.state < FinishStep, ErrorCode.TutorialNotFinished);
        call.Player.PreMember.state = CompleteStep;
        call.Answer.Send(call.Player.PreMembers);
    }

    // Those who answered stand beside the guide from the first day on.
    static void FillFirstDeck(Call call)
    {
        var deck = Parties.Find(call, number: 1);
        var cards = call.Player.Cards.All.Select(card => card.id).Take(deck.t_member_card_id.Length).ToList();
        deck.t_member_card_id = [.. cards, .. new int[deck.t_member_card_id.Length - cards.Count]];
    }

    static TutorialLottery Lottery(Call call) => call.Master.TutorialLottery.All.Single();
}
