/*
 * Turns a master record, with a card and its rebirth where there are any, into a new CharaStatus.
 * Compute starts from the birth values, then either adds the gains of level and rarity or takes
 * the highest values outright. Awakenings follow and rebirths come last, because their percentages
 * are taken from the totals reached by then. No state is kept between calls.
 */
namespace Game.Data;

/// <summary>Works out what a unit is worth without equipment: by level, rarity, awakenings and rebirths.</summary>
static class Growth
{
    const int MaxRare = 6;

    // The shares of a value's range, from the first level to the last, that levels and rarity bring.
    const double LvRateSum = 0.65;
    /// <summary>
    /// With LvRateSum this makes 0.9, so level and rarity alone leave a tenth of the range open.
    /// </summary>
    const double RareRateSum = 0.25;

    // The weight of each level; together they make 100. Every twentieth one is a leap.
    static readonly double[] LvRate =
    [
        0, .. Twenty(0.2, 1.15).Skip(1), .. Twenty(0.25, 2), .. Twenty(0.5, 3), .. Twenty(0.5, 4), .. Twenty(0.5, 5),
        .. Twenty(1, 5), .. Twenty(1, 5),
    ];

    // The share that each rarity from 2 to 5 brings, by the rarity that a unit is born with.
    static readonly Dictionary<int, double[]> RareRate = new()
    {
        [1] = [0.01, 0.03, 0.04, 0.05],
        [2] = [0, 0.02, 0.04, 0.06],
        [3] = [0, 0, 0.05, 0.07],
        [4] = [0, 0, 0, 0.10],
    };

    public static CharaStatus Compute(Unit master, MemberCard? card, MemberCardRebirth? rebirth)
    {
        var status = AtBirth(master);
        if (card == null)
            return status;

        status.UserCharId = card.id;
        status.rare = card.rare;
        status.lv = card.lv;
        status.lv_max = card.lv_max;
        // Compared with the master's last level, not with card.lv_max.
        status.created = ServerDate.Read(ref card.created);
        // The highest values are final: rarity and awakenings only shorten the way to them.
        var isFullGrown = card.lv == master.lv_max;
        if (isFullGrown)
            (status.maxHp, status.atk, status.def) = (master.hp_max, master.atk_max, master.def_max);
        else
            Grow(status, master, card);
        Awake(status, master, card, isFullGrown);
        if (rebirth != null)
            Reborn(status, rebirth);
        // Comes last because the steps before it raise only maxHp.
        status.hp = status.maxHp;
        return status;
    }

    /// <summary>
    /// Adds the weights of all levels up to this one; level 1 weighs 0, and levels past the table's
    /// 140 entries add nothing. For a range of 1000 at level 20 the share is 6.5 and the weights
    /// sum to 4.75, which gives 30.875 before rounding.
    /// </summary>
    internal static int OfLevel(int level, int min, int max)
    {
        var share = ((double)max - (double)min) * LvRateSum / 100;
        var sum = 0.0;
        for (var i = 0; i < level && i < LvRate.Length; i++)
            sum += share * LvRate[i];
        return Rounding.Floor(sum);
    }

    /// <summary>
    /// Rarity 6 brings the whole quarter, whatever the unit was born with. Below that, the shares
    /// above the birth rarity add up: born with 3 and now 5, a range of 1000 gives 50 + 70 = 120. A
    /// birth rarity without a row gains nothing before 6.
    /// </summary>
    internal static int OfRarity(int rare, int rareAtBirth, int min, int max)
    {
        var range = (double)max - (double)min;
        if (rare == MaxRare)
            return Rounding.Floor(range * RareRateSum);
        var sum = 0.0;
        if (RareRate.TryGetValue(rareAtBirth, out var shares))
            for (var i = rareAtBirth + 1; i <= rare && i < MaxRare; i++)
                sum += range * shares[i - 2];
        return Rounding.Floor(sum);
    }

    static CharaStatus AtBirth(Unit master) => new()
    {
        nickname = master.nickname,
        name = master.name,
        CharId = master.id,
        UserCharId = master.id,
        ai_id = master.ai_id,
        phylon = master.phylon,
        version = master.version,
        rare = master.rare,
        maxHp = master.hp_def,
        hp = master.hp_def,
        atk = master.atk_def,
        def = master.def_def,
        spd = master.spd,
        criPer = master.cri_per,
        criDmg = master.cri_damage,
        move = master.move,
        range = master.range,
        atktype = master.AtkType,
        attribute = master.attribute,
        hitPer = 100,
    };

    static void Grow(CharaStatus status, Unit master, MemberCard card)
    {
        int Gain(int min, int max) => OfLevel(card.lv, min, max) + OfRarity(card.rare, master.rare, min, max);
        status.maxHp += Gain(master.hp_def, master.hp_max);
        status.atk += Gain(master.atk_def, master.atk_max);
        status.def += Gain(master.def_def, master.def_max);
    }

    /// <summary>
    /// Percentages refer to the master's highest values, not to the current ones, so the order of
    /// steps does not matter. They are summed first and rounded once. A "command" step matches no
    /// case here; CharacterData.UpdateStatus handles it.
    /// </summary>
    static void Awake(CharaStatus status, Unit master, MemberCard card, bool isFullGrown)
    {
        double hp = 0, atk = 0, def = 0;
        for (var step = 1; step <= card.limit_break_num; step++)
        {
            var (name, value) = master.GetAwakeStatus(step) ?? default;
            switch (name)
            {
                case "hp": hp += master.hp_max * (value / 100.0); break;
                case "atk": atk += master.atk_max * (value / 100.0); break;
                case "def": def += master.def_max * (value / 100.0); break;
                case "spd": status.spd += value; break;
                case "cri_per": status.criPer += value; break;
                case "cri_damage": status.criDmg += value; break;
                case "move": status.move += value; break;
            }
        }
        // Checked only after the loop, so that a full-grown unit still gets its speed, critical
        // and move bonuses.
        if (isFullGrown)
            return;
        status.maxHp += Rounding.Floor(hp);
        status.atk += Rounding.Floor(atk);
        status.def += Rounding.Floor(def);
    }

    static void Reborn(CharaStatus status, MemberCardRebirth rebirth)
    {
        // Set before the config is looked up, so the counts are there even without one.
        status.rebirthCnts = RebirthConfig.Types.ToDictionary(type => type, rebirth.GetEnhCnt);
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0") is not { } config)
            return;

        // The count picks one entry, not a sum of entries: 3 reads index 2. A count of 0 asks for
        // index -1, which gives null and so 0.
        int Value(string type) => config.RebirthParamList.GetValueOrDefault(type)?.ElementAtOrDefault(rebirth.GetEnhCnt(type) - 1)?.enh_value ?? 0;
        int Share(string type, int now) => Rounding.Floor(now * (Value(type) / 100.0));
        status.maxHp += Share(RebirthConfig.TypeHP, status.maxHp);
        status.atk += Share(RebirthConfig.TypeATK, status.atk);
        status.def += Share(RebirthConfig.TypeDEF, status.def);
        status.spd += Value(RebirthConfig.TypeSPD);
        status.criPer += Value(RebirthConfig.TypeCRI_PER);
        status.criDmg += Value(RebirthConfig.TypeCRI_DMG);
        status.move += Value(RebirthConfig.TypeMOVE);
    }

    /// <summary>
    /// Nineteen equal weights and the leap. The first band skips one because the 0 of level 1 takes
    /// its place, which keeps the leaps on levels 20, 40 and so on.
    /// </summary>
    static IEnumerable<double> Twenty(double each, double last) => Enumerable.Repeat(each, 19).Append(last);
}
