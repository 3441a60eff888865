namespace Server.Areas;

/// <summary>A unit before a world boss. All that its master has put into it counts: levels, awakenings, rebirths, skills, equipment, monuments.</summary>
sealed class WorldBossFighter
{
    /// <summary>No blow is quite like the last, so that another attack can always be the best. In percent.</summary>
    const int WorstBlow = 75, BestBlow = 125;

    const int HighestLevel = 140, HighestBuildUp = 15, HighestSoulLevel = 120;

    /// <summary>What an awakening brings to each value, in percent.</summary>
    const int Awakening = 2;

    readonly Random luck;
    readonly int attack;
    readonly int defence;

    public WorldBossFighter(int place, Card card, Call call)
    {
        (Place, Card, luck) = (place, card, call.Random);
        var unit = call.Master.Units.Find(card.m_card_id)!;
        Health = Grown(unit.hp_def, unit.hp_max, "enh_hp", ItemId.MonumentOfHealth);
        attack = Grown(unit.atk_def, unit.atk_max, "enh_atk", ItemId.MonumentOfAttack, ItemId.MonumentOfFire + unit.attribute - 1);
        defence = Grown(unit.def_def, unit.def_max, "enh_def", ItemId.MonumentOfDefence);
        var owner = card.id.ToString();
        var pieces = call.Player.Equips.All.Where(piece => piece.t_member_card_id == owner).Select(piece => (piece.m_eq_id, Share: (float)piece.enh_num / HighestBuildUp));
        var souls = call.Player.SoulEquips.All.Where(soul => soul.t_member_card_id == owner).Select(soul => (soul.m_eq_id, Share: (float)soul.lv / HighestSoulLevel));
        foreach (var (id, share) in pieces.Concat(souls))
        {
            var kind = call.Master.Equipment.Find(id)!;
            Health += Between(kind.hp_def, kind.hp_max, share);
            attack += Between(kind.atk_def, kind.atk_max, share);
            defence += Between(kind.def_def, kind.def_max, share);
        }
        var skills = unit.Commands.Select((id, slot) => new Skill(call.Master.Commands.Find(id)!, card.acommands[slot])).ToList();
        Usual = skills[0];
        Best = skills.Skip(1).Where(skill => skill.Command.Power > 0).MaxBy(skill => skill.Power);

        int Grown(int first, int highest, string rebirth, params int[] monuments)
        {
            var percent = 100 + Awakening * card.limit_break_num + Reborn(rebirth) + monuments.Sum(id => call.Player.Items.Find(id)?.item_num ?? 0);
            return Between(first, highest, (float)card.lv / HighestLevel) * percent / 100;
        }

        int Reborn(string status) => call.Player.Rebirths.Find(card.id)?.Steps(status) is > 0 and var steps
            ? call.Master.Rebirth.rebirth_params.param_list.Find(row => row.key == status && row.enh_num == steps)?.enh_value ?? 0
            : 0;
    }

    public int Place { get; }
    public Card Card { get; }
    public Skill Usual { get; }

    /// <summary>Null for who only knows how to help.</summary>
    public Skill? Best { get; }

    public int Health { get; private set; }

    /// <summary>What it has done so far.</summary>
    public int Damage { get; private set; }

    public int Hit(Skill skill, int defence)
    {
        var damage = Strike(attack, defence) * skill.Power / 100 * luck.Next(WorstBlow, BestBlow + 1) / 100;
        Damage += damage;
        return damage;
    }

    public void Suffer(int attack) => Health -= Strike(attack, defence);

    /// <summary>Nobody is too weak to be felt, and nobody so well protected as to feel nothing.</summary>
    static int Strike(int attack, int defence) => attack * attack / Math.Max(attack + defence, 1);

    static int Between(int first, int highest, float share) => first + (int)((highest - first) * share);

    /// <summary>A command at the level that the unit has learnt.</summary>
    public sealed record Skill(Command Command, int Level)
    {
        public int Power => Command.PowerAt(Level);
    }
}
