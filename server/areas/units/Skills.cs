namespace Server.Areas;

/// <summary>Raises a unit's commands and passive skills: an orb a level.</summary>
static class Skills
{
    const int Command = 1;
    const int Passive = 2;
    const int BlueOrb = 2401;
    const int RedOrb = 2402;

    public static void Raise(Call call)
    {
        var card = Roster.Find(call, "t_member_card_id");
        var unit = call.Master.Units.Find(card.m_card_id)!;
        var (skills, levels, master, orb) = call.Payload.Int("category") switch
        {
            Command => (unit.Commands, card.acommands, call.Master.Commands, RedOrb),
            Passive => (unit.Passives, card.pcommands, call.Master.Passives, BlueOrb),
            _ => throw new Refusal(ErrorCode.ParametersInvalid),
        };
        var place = call.Payload.Int("no") - 1;
        Refusal.If(place < 0 || place >= skills.Count || skills[place] == 0, ErrorCode.ParametersInvalid);
        Refusal.If(levels[place] >= master.Find(skills[place])!.lv_max, ErrorCode.SkillAtHighest);
        call.Goods.Pay([orb], 1);
        levels[place]++;
    }
}
