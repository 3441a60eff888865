/*
 * Raises one skill of a unit by one level for one orb. The category picks the list of skills,
 * their levels, their limit and the orb, and the rest is the same for both kinds.
 */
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
        Func<int, int> highest;
        (var skills, var levels, highest, var orb) = call.Payload.Int("category") switch
        {
            Command => (unit.Commands, card.acommands, id => call.Master.Commands.Find(id)!.lv_max, RedOrb),
            Passive => (unit.Passives, card.pcommands, (Func<int, int>)(id => call.Master.Passives.Find(id)!.lv_max), BlueOrb),
            _ => throw new Refusal(ErrorCode.ParametersInvalid),
        };
        // The request counts from 1, the lists from 0. A 0 in the list is an empty place, and all
        // refusals come before the orb is paid.
        var place = call.Payload.Int("no") - 1;
        Refusal.If(place < 0 || place >= skills.Count || skills[place] == 0, ErrorCode.ParametersInvalid);
        Refusal.If(levels[place] >= highest(skills[place]), ErrorCode.SkillAtHighest);
        call.Goods.Pay([orb], 1);
        levels[place]++;
    }
}
