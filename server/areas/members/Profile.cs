namespace Server.Areas;

/// <summary>The player's own figures.</summary>
static class Profile
{
    /// <summary>For answers with which the client renews the player's figures.</summary>
    public static Handler Renewed(Handler handler) => call =>
    {
        handler(call);
        Renew(call.Player);
        call.Answer.Send(call.Player.Members);
    };

    static void Renew(Player player)
    {
        var member = player.Member;
        member.card_num = player.Cards.All.Count;
        member.eq_num = player.Pieces;
        member.t_member_card_lv = player.Cards.Find(member.t_member_card_id)?.lv ?? 0;
    }

    /// <summary>Experience raises the rank; with each rank the act points are full again. Returns whether there was one.</summary>
    public static bool Teach(MasterData master, Member member, int exp, DateTime now)
    {
        member.exp_sum += exp;
        var rank = master.Curves.RankAt(member.exp_sum);
        var hasRisen = rank > member.lv;
        if (hasRisen)
        {
            member.lv = rank;
            member.act_max = master.Curves.ActPoints(rank);
            member.friend_max = master.Curves.Friends(rank);
            Stamina.AddActPoints(member, member.act_max, now);
        }
        member.exp = member.exp_sum - master.Curves.RankBegins(member.lv);
        return hasRisen;
    }
}
