namespace Game.Data;

/// <summary>A formation at the level that the player has brought it to.</summary>
public sealed class FormationData
{
    const int FrontLine = 0;
    const int BackLine = 1;

    /// <summary>Takes all levels of the formation, the lowest first.</summary>
    public FormationData(Formation master, MemberFormation member, List<FormationLvs> levels)
    {
        mFormation = master;
        memberFormation = member;
        MaxLv = levels.Count;
        formationStatus = levels.Find(level => level.lv == member.lv);
        NextFormationStatus = levels.Find(level => level.lv == Math.Min(member.lv + 1, MaxLv)) ?? formationStatus;
        formationPositions = master.GetPositions();
        formationPositionsToOffset = master.GetPositionsToOffset();
        GetVanguard = EffectOf(FrontLine);
        GetRearguard = EffectOf(BackLine);
    }

    public Formation mFormation { get; }

    public MemberFormation memberFormation { get; }

    public int MaxLv { get; }

    public FormationLvs? formationStatus { get; }

    /// <summary>At the highest level the same as now.</summary>
    public FormationLvs? NextFormationStatus { get; }

    /// <summary>The square of each place in the deck.</summary>
    public List<Point> formationPositions { get; }

    /// <summary>The same with x as the line: 0 in front, 1 behind.</summary>
    public List<Point> formationPositionsToOffset { get; }

    /// <summary>What the units of the front line gain.</summary>
    public FormationEffect GetVanguard { get; }

    /// <summary>What the units of the back line gain.</summary>
    public FormationEffect GetRearguard { get; }

    /// <summary>The formations that a player owns.</summary>
    public static List<FormationData> CreateListFromDB(DatabaseUser user)
    {
        var owned = new List<FormationData>();
        foreach (var member in user.GetAll<MemberFormation>().Values)
            if (user.GetOrNull<Formation>(member.m_formation_id) is { } master)
                owned.Add(new FormationData(master, member, LevelsOf(user, master)));
        return InOrder(owned);
    }

    /// <summary>All formations there are, each at its lowest level.</summary>
    public static List<FormationData> CreateAllListFromDB(DatabaseUser user)
    {
        // Nobody owns them, so one record stands for all.
        var nobodys = new MemberFormation { lv = 1 };
        var all = new List<FormationData>();
        foreach (var master in user.GetAll<Formation>().Values)
        {
            var levels = LevelsOf(user, master);
            if (levels.Count == 0)
                continue;
            nobodys.lv = levels[0].lv;
            all.Add(new FormationData(master, nobodys, levels));
        }
        return InOrder(all);
    }

    /// <summary>What the formation would be with one level more; at the highest the same.</summary>
    public FormationData AtNextLevel(DatabaseUser user)
    {
        var next = memberFormation.Clone();
        next.lv = Math.Min(next.lv + 1, MaxLv);
        return new FormationData(mFormation, next, LevelsOf(user, mFormation));
    }

    static List<FormationData> InOrder(List<FormationData> formations) => formations.OrderBy(formation => formation.mFormation.sort).ToList();

    static List<FormationLvs> LevelsOf(DatabaseUser user, Formation master) =>
        user.GetAll<FormationLvs>().Values.Where(level => level.m_formation_id == master.id).OrderBy(level => level.lv).ToList();

    // The last place of a line speaks for it.
    FormationEffect EffectOf(int line)
    {
        var place = formationPositionsToOffset.FindLastIndex(square => square.x == line);
        return formationStatus == null || place < 0 || place >= formationStatus.status.Length
            ? default
            : new FormationEffect(formationStatus.status[place], formationStatus.value[place]);
    }

    /// <summary>One status that a line gains, in ten-thousandths.</summary>
    public readonly record struct FormationEffect(string? type, int value)
    {
        public StatusParam GetStatusParam()
        {
            if (type == null)
                return default;
            if (type.Contains("atk"))
                return new StatusParam(atk: value);
            if (type.Contains("def"))
                return new StatusParam(def: value);
            if (type.Contains("hp"))
                return new StatusParam(hp: value);
            return type.Contains("spd") ? new StatusParam(spd: value) : default;
        }

        public readonly record struct StatusParam(int hp = 0, int atk = 0, int def = 0, int spd = 0);
    }
}
