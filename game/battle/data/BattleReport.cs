/*
 * Takes a snapshot of a battle and writes it as JSON. Create sorts the units by side and turns
 * each into a nested Character with its CharacterStatus, whose values become text at once, so
 * later changes to a unit don't reach the report. MakeJson then writes the whole object, and the
 * field names serve as its keys.
 */
namespace Game.Battle;

/// <summary>How a battle was won or lost, for whoever watches over fairness: everybody's values as they were at its end.</summary>
public sealed class BattleReport
{
    public string battle_id = "0";
    public string result = "";
    public int move_count;
    public List<Character> party = [];
    public List<Character> enemy = [];
    public DamageRate damage_rate = new();

    public static BattleReport Create(BattleController battle, int result)
    {
        // The sides are compared exactly below, not with HasFlag, so a unit whose faction is
        // neither just PLAYER nor just ENEMY is in neither list. The turns are the total count,
        // which new waves don't lower. The list of conditions is the battle's own and not a copy.
        var (data, units) = (battle.Data, battle.GetCharaManager().GetAll());
        return new BattleReport
        {
            battle_id = $"{data.BattleId}",
            result = $"{result}",
            move_count = battle.GetBehaviourCountController().GetTotalCount(),
            party = [.. units.Where(unit => unit.Faction == FACTION.PLAYER).Select(unit => new Character(unit))],
            enemy = [.. units.Where(unit => unit.Faction == FACTION.ENEMY).Select(unit => new Character(unit))],
            damage_rate = new DamageRate { all = data.Replace.battle.atk_command_rate, conditions = data.Replace.battle.hosei_list },
        };
    }

    public string MakeJson() => RecordJson.Write(this);

    public sealed class Character
    {
        public string m_card_id = "";
        public string t_member_card_id = "";
        public int turn;
        public CharacterStatus status = new();

        public Character()
        {
        }

        /// <summary>
        /// Battle.Character is the unit on the field; the bare name would mean this nested class.
        /// </summary>
        public Character(Battle.Character unit)
        {
            (m_card_id, t_member_card_id, turn) = ($"{unit.Status.CharId}", $"{unit.Status.UserCharId}", unit.Status.turn);
            status = new CharacterStatus(unit);
        }
    }

    /// <summary>Each value as it was in the battle, then the unit's own.</summary>
    public sealed class CharacterStatus
    {
        public string hp = "";
        public string hp_max = "";
        public string atk = "";
        public string def = "";
        public string spd = "";
        public string cri_per = "";
        public string cri_dmg = "";
        public string move = "";

        /// <summary>
        /// The initial value of Character.status needs this, since the other constructor takes away
        /// the implicit one.
        /// </summary>
        public CharacterStatus()
        {
        }

        public CharacterStatus(Battle.Character unit)
        {
            // Texts have the form "total/own": an attack of 150.9 with bonuses over a base of 120
            // becomes "150/120", as the casts cut fractions off instead of rounding.
            var (own, total) = (unit.Status, unit.Enhanced);
            hp = $"{own.hp}/{own.hp}";
            hp_max = $"{total.TotalHpMax()}/{own.maxHp}";
            atk = $"{(int)total.TotalAttack(unit)}/{own.atk}";
            def = $"{(int)total.TotalDefense(unit)}/{own.def}";
            spd = $"{(int)total.TotalSpeed(unit)}/{own.spd}";
            cri_per = $"{(int)total.TotalCriticalPercentage(unit)}/{own.criPer}";
            cri_dmg = $"{(int)total.TotalCriticalDamage(unit)}/{own.criDmg}";
            move = $"{total.TotalMove(unit)}/{own.move}";
        }
    }

    /// <summary>What the battle made of attacks.</summary>
    public sealed class DamageRate
    {
        public string all = "";
        public List<BattleReady.HoseiData> conditions = [];
    }
}
