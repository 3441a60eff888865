/*
 * Fills a unit's status for battle in layers. Fill takes the base values from the unit's master
 * data and card, adds the gains of formation and items, and then applies either a monster's own
 * data or the bonus of an arena opponent. The order matters: the first two gains are shares of the
 * base values, while the opponent bonus is a share of what has been reached by then. The gains go
 * through Add, which also sets HP to the new maximum.
 */
namespace Game.Battle;

/// <summary>Works out the values with which a unit enters a battle.</summary>
sealed class BattleStatus(Character_status status, CharaSetupInfo info, BattleController battle)
{
    readonly BattleData data = battle.Data;

    /// <summary>
    /// An enemy without monster data belongs to an arena party, so the opponent bonus and the
    /// monster data in Fill can't both apply.
    /// </summary>
    bool IsOpponent => info is { Faction: FACTION.ENEMY, Monster: null };

    /// <summary>A unit that the game's data doesn't know keeps the values of nobody.</summary>
    public void Fill()
    {
        if (DataBaseManagerUtility.GetData<Unit>(info.CharaId) is not { } master)
        {
            Log.Warn($"There is no unit {info.CharaId} for the battle.");
            return;
        }
        FillFromCard(master);

        // Both count from what the unit is by itself.
        var own = new Character_status { maxHp = status.maxHp, atk = status.atk, def = status.def, spd = status.spd };
        // The copy keeps gains from building on each other: from 1000 HP, 10% by formation and 20%
        // by items add 100 and 200, giving 1300 and not 1320.
        AddFormation(own);
        if (info.Faction != FACTION.GIMMICK)
            AddItems(own);

        if (info.Monster != null)
            StatusBuilder.Set(status, info.Monster);
        if (IsOpponent && data.Replace.battle.e_status_bonus is { } bonus)
            AddOpponentBonus(bonus);
    }

    /// <summary>
    /// Rounds down, also below zero: a tenth of 155 gives 15, and a tenth of -155 gives -16.
    /// </summary>
    static int Share(long value, float share) => (int)MathF.Floor((float)value * share);

    void FillFromCard(Unit master)
    {
        var (card, rebirth) = FindCard();
        // The ace is told by the id of the card, not of the unit, and each side has its own ace.
        var isAce = data.IsArenaAce && card?.id == (info.Faction == FACTION.PLAYER ? data.Replace.battle.t_member_ace_card_id : data.Replace.battle.e_member_ace_card_id);
        var wave = data.Waves.FirstOrDefault();
        StatusBuilder.Set(
            status, info.Faction, master, card, rebirth, status.currentPosIndex, isAce ? data.GetArenaAceBonus(master.rare) : null,
            IsOpponent && wave != null ? new ReferToDatabase(wave.e_member_eqs, wave.e_member_soul_eqs) : null);
    }

    // What a wave describes has no card, even if the player has one of the same kind.
    (MemberCard?, MemberCardRebirth?) FindCard()
    {
        if (IsOpponent)
        {
            // The card is found by the kind of unit, but its rebirth by the id of the card itself.
            var theirs = data.ArenaCards.Find(card => card.m_card_id == info.CharaId);
            return (theirs, data.ArenaRebirth.Find(rebirth => rebirth.id == theirs?.id));
        }
        if (info.Faction != FACTION.PLAYER)
            return (null, null);
        // Comes before the player's own cards, so a follower wins over an owned card of the same
        // kind.
        if (data.IsFollowMember && data.Replace.t_follow_member_card!.m_card_id == info.CharaId)
            return (data.Replace.t_follow_member_card, data.Replace.t_follow_member_card_rebirth);
        var card = data.MemberCards.Find(card => card.m_card_id == info.CharaId && card.IsOwnerYourself());
        return (card, card == null ? null : DataBaseManagerUtility.GetData<MemberCardRebirth>(card.id));
    }

    void AddFormation(Character_status own)
    {
        // Formation gains are in hundredths of a percent: 1250 / 10000 is a share of 0.125.
        var gain = battle.GetFormationController().FindFormationEffect(info.Faction, info.isFormationFront).GetStatusParam();
        Add(Share(own.maxHp, gain.hp / 10000f), Share(own.atk, gain.atk / 10000f), Share(own.def, gain.def / 10000f), Share(own.spd, gain.spd / 10000f));
    }

    void AddItems(Character_status own)
    {
        if (data.getKraftData(info.Faction) is not { } items || status.attribute is not { } element)
            return;
        var gain = items.GetDataByAttribute(element.GetElementAttributeType());
        // HP, attack and defence gain whole percents, but speed gains a plain amount: 20 adds 200
        // to 1000 HP, while 5 adds just 5 speed.
        Add(Share(own.maxHp, gain.Hp / 100f), Share(own.atk, gain.Atk / 100f), Share(own.def, gain.Def / 100f), gain.Spd);
        status.criDmg += gain.CriDmg;
    }

    void AddOpponentBonus(ArenaAceBonus bonus)
    {
        // Counts from the current values, with formation and items included: 10% of 1300 HP adds
        // 130.
        Add(Share(status.maxHp, bonus.hp_bonus / 100f), Share(status.atk, bonus.atk_bonus / 100f), Share(status.def, bonus.def_bonus / 100f), Share(status.spd, bonus.spd_bonus / 100f));
        status.criPer += bonus.cri_per_bonus;
        status.criDmg += bonus.cri_damage_bonus;
    }

    void Add(int hp, int atk, int def, int spd)
    {
        // The maximum is raised first and then copied, so the unit enters with full HP. As the
        // formation step calls this even with gains of zero, that holds without a formation too.
        status.hp = status.maxHp += hp;
        status.atk += atk;
        status.def += def;
        status.spd += spd;
    }
}
