using Game.Chara;
using Game.Data.DataGroup;
using Game.Data.Model;
using static Game.Battle.Character;

namespace Game.Battle;

/// <summary>Works out the values with which a unit enters a battle.</summary>
static class BattleStatus
{
    /// <summary>A unit that the game's data doesn't know keeps the values of nobody.</summary>
    public static void Fill(Character_status status, CharaSetupInfo info, BattleController battle)
    {
        if (DataBaseManagerUtility.GetData<Unit>(info.CharaId) is not { } master)
        {
            Log.Warn($"There is no unit {info.CharaId} for the battle.");
            return;
        }
        var data = battle.GetBattleStateProcessor().GetParam().BattleData;
        var isOpponent = info is { Faction: FACTION.ENEMY, Monster: null };
        var (card, rebirth) = isOpponent ? FindOpponent(data, info.CharaId) : FindCard(data, info);
        var wave = data.Replace.battle.waves.FirstOrDefault();
        status.Set(
            info.Faction, master, card, rebirth, status.currentPosIndex, FindAceBonus(data, info.Faction, master, card),
            isOpponent && wave != null ? new ReferToDatabase(wave.e_member_eqs, wave.e_member_soul_eqs) : null);
        if (info.Monster != null)
            status.Set(info.Monster);
    }

    static (MemberCard?, MemberCardRebirth?) FindOpponent(BattleData data, long unit)
    {
        var wave = data.Replace.battle.waves.FirstOrDefault();
        var card = wave?.e_member_cards.Find(card => card.m_card_id == unit);
        return (card, wave?.e_member_card_rebirth.Find(rebirth => rebirth.id == card?.id));
    }

    // Whoever lends a unit lends it as it is, even if the player has one of the same kind.
    static (MemberCard?, MemberCardRebirth?) FindCard(BattleData data, CharaSetupInfo info)
    {
        var lent = data.Replace.t_follow_member_card;
        if (info.Faction == FACTION.PLAYER && lent?.m_card_id == info.CharaId)
            return (lent, data.Replace.t_follow_member_card_rebirth);
        var card = data.Replace.t_member_cards.Find(card => card.m_card_id == info.CharaId && card.IsOwnerYourself());
        return (card, card == null ? null : DataBaseManagerUtility.GetData<MemberCardRebirth>(card.id));
    }

    static ArenaAceBonus? FindAceBonus(BattleData data, FACTION side, Unit master, MemberCard? card)
    {
        var battle = data.Replace.battle;
        var ace = side == FACTION.PLAYER ? battle.t_member_ace_card_id : battle.e_member_ace_card_id;
        return card?.id == ace ? battle.m_ace_bonuses.Find(bonus => bonus.target_rare == master.rare) : null;
    }
}
