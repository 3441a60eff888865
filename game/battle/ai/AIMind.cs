using static Game.Battle.CharaSituation;

namespace Game.Battle;

/// <summary>By what a unit decides: when it wakes up and what it tries first, and how it weighs its choices.</summary>
sealed class AIMind
{
    const int FirstPersonality = 1;
    const int LastStand = 100;

    // Commands from this chance on come first, whatever the order says.
    const int Favourite = 9000;

    // Minds that the game's data lacks; each is worth one line in the log.
    static readonly HashSet<long> Unknown = [];

    readonly Character unit;

    public AIMind(Character unit)
    {
        this.unit = unit;
        Row = DataBaseManagerUtility.GetData<AI>(unit.Status.ai_id) ?? MakeSimple(unit.Status.ai_id);
        Weights = FindPersonality(Row.personal_id);

        // Whoever keeps away from enemies goes forward when nobody is left to do so.
        if (unit.IsPlayer && Weights.move_far != 0 && unit.Battle.GetCharaManager().GetPlayerFaction().Count <= 1)
            Weights = FindPersonality(LastStand);
    }

    public AI Row { get; }

    public Personal Weights { get; }

    /// <summary>An enemy may wait for something to happen. Once awake it stays so until the wave is over.</summary>
    public bool IsAwake()
    {
        if (!unit.State.CanAction())
            return false;
        var situation = unit.CharaSituation;
        if (unit.IsPlayer || Row.first != 0
            || (Row.in_range != 0 && situation.Data.HasFlag(SituationType.InRangeTarget))
            || (Row.atk_receive != 0 && situation.Data.HasFlag(SituationType.ImRecieveAttacked))
            || (Row.mikata_receive != 0 && situation.Data.HasFlag(SituationType.FriendRrecieveAttacked))
            || (Row.mikata_action != 0 && situation.Data.HasFlag(SituationType.FriendActed)))
            return true;
        if (Row.turn > 0 && unit.Status.turn >= Row.turn)
            situation.Data |= SituationType.ProgressTurn;
        return Row.turn > 0 && situation.Data.HasFlag(SituationType.ProgressTurn);
    }

    /// <summary>The slots of the commands in the order in which they are tried, each with its chance in percent.</summary>
    public List<(int Slot, int Chance)> GetOrder()
    {
        int[] chances = [Row.skill1_per, Row.skill2_per, Row.skill3_per, Row.skill4_per, Row.skill5_per];
        var order = Row.skill_priority.ToString().Select(digit => digit - '1').Where(slot => slot >= 0 && slot < chances.Length).ToList();
        var favourites = Enumerable.Range(0, chances.Length).Where(slot => chances[slot] >= Favourite).ToList();
        if (favourites.Count > 1)
            order = [.. unit.Battle.Dice.Shuffle(favourites), .. order.Except(favourites)];
        return order.ConvertAll(slot => (slot, chances[slot]));
    }

    static Personal FindPersonality(long id) =>
        DataBaseManagerUtility.GetData<Personal>(id) ?? DataBaseManagerUtility.GetData<Personal>(FirstPersonality) ?? new Personal { atk_damage = 1, move_near = 1 };

    static AI MakeSimple(long id)
    {
        lock (Unknown)
            if (Unknown.Add(id))
                Log.Warn($"There is no mind {id}.");
        return new AI { personal_id = FirstPersonality, first = 1, skill_priority = 1, skill1_per = 100 };
    }
}
