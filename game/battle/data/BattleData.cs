namespace Game.Battle;

/// <summary>What a battle is made of: its stage, its waves and the units that fight it. It is read once, before the battle begins.</summary>
public sealed partial class BattleData
{
    readonly Dictionary<FACTION, KraftData> m_kraftDataDict = [];

    public enum StageType
    {
        Quest = 1,
        Event = 2,
        Arena = 3,
    }

    public int Rows { get; set; } = 5;

    public int Columns { get; set; } = 6;

    public BattleSetup Replace { get; set; } = new();

    /// <summary>The patterns of chain attacks by type. With fewer than all of them there are no chains.</summary>
    public List<Chain> Chains { get; set; } = [];

    /// <summary>The battle's own stage; null for one that was made by hand.</summary>
    public StageInfo? Stage { get; private set; }

    /// <summary>Gimmicks that were broken so far, for the server.</summary>
    public List<long> BreakGimmicks { get; private set; } = [];

    public long StageId => Replace.battle.stage_id;

    public long BattleId => Replace.battle.battle_id;

    public List<BattleReady.Wave> Waves => Replace.battle.waves;

    public int WaveNum => Waves.Count;

    public List<MemberCard> MemberCards => Replace.t_member_cards;

    /// <summary>Whether somebody has lent a unit.</summary>
    public bool IsFollowMember => Replace.battle.follow_member_id is not ("" or "0") && Replace.t_follow_member_card != null;

    /// <summary>The lent unit's place in the deck, from 0.</summary>
    public int FollowPosition => Replace.battle.card_position - 1;

    public List<MemberCard> ArenaCards => Opponent?.e_member_cards ?? [];

    public List<MemberCardRebirth> ArenaRebirth => Opponent?.e_member_card_rebirth ?? [];

    public bool IsArenaAce => Replace.battle.m_ace_bonuses.Count > 0;

    /// <summary>The first day's battles: they are played again until they are won, and no server hears of them.</summary>
    public bool IsTutorialBattle => StageId is >= 1 and <= 3;

    BattleReady.Wave? Opponent => Waves.FirstOrDefault();

    public StageType getStageType() => (StageType)Replace.battle.category;

    public bool IsArena => getStageType() == StageType.Arena;

    public BattleReady.Wave GetWaveData(int wave) => Waves[wave];

    /// <summary>The units that a wave brings; in the arena always the opponent's.</summary>
    public List<long> GetMonsterCardIdList(int wave) => IsArena
        ? ArenaCards.ConvertAll(card => (long)card.m_card_id)
        : Waves[wave].monsters.ConvertAll(monster => Ids.Number(monster.m_card_id));

    public List<Point> GetMonsterPosisionList(int wave) => Waves[wave].monsters.ConvertAll(monster => new Point(monster.px, monster.py));

    public ArenaAceBonus? GetArenaAceBonus(int rare) => Replace.battle.m_ace_bonuses.Find(bonus => bonus.target_rare == rare);

    public KraftData? getKraftData(FACTION faction) => m_kraftDataDict.GetValueOrDefault(faction);

    /// <summary>The deck that fights for the player; null for a party that is no deck.</summary>
    public MemberDeck? GetMemberDeck(FACTION faction) =>
        faction == FACTION.PLAYER ? DataBaseManagerUtility.GetData<MemberDeck>(Replace.battle.deck_no) : null;

    /// <summary>Null for enemies that stand where their wave says.</summary>
    public FormationData? GetFormationData(FACTION faction) => faction switch
    {
        FACTION.PLAYER => MakeFormation(Replace.t_member_formation),
        FACTION.ENEMY when IsArena => MakeFormation(Opponent?.e_member_formation),
        _ => null,
    };

    /// <summary>The cards of the party by their places in the deck; null for an empty one.</summary>
    public List<MemberCard?> MakeBattleMemberList()
    {
        if (GetMemberDeck(FACTION.PLAYER) is not { } deck)
            return [.. MemberCards];
        return [.. deck.t_member_card_id.Select((id, place) => IsFollowMember && place == FollowPosition
            ? Replace.t_follow_member_card
            : MemberCards.Find(card => id != 0 && card.id == id && card.IsOwnerYourself()))];
    }

    /// <summary>What the battle makes of every attack: a text that is no percentage changes nothing.</summary>
    public float GetSkillAttackValueRate() =>
        int.TryParse(Replace.battle.atk_command_rate, out var percent) && percent >= -100 ? (percent + 100) / 100f : 1;

    /// <summary>What it makes of the attacks of one kind of unit.</summary>
    public float GetSkillAttackValueRate(long charaId)
    {
        if (Replace.battle.hosei_list.Count == 0 || DataBaseManagerUtility.GetData<Unit>(charaId) is not { } unit)
            return GetSkillAttackValueRate();
        int[] traits = [0, unit.id, unit.sex, unit.attribute, unit.atk_type];
        var sum = Replace.battle.hosei_list
            .Where(bonus => bonus.category > 0 && bonus.category < traits.Length && traits[bonus.category] > 0 && bonus.value == traits[bonus.category])
            .Sum(bonus => bonus.rate);
        return sum / 100f + GetSkillAttackValueRate();
    }

    static FormationData? MakeFormation(MemberFormation? member)
    {
        member ??= new MemberFormation { lv = 1 };
        var id = member.m_formation_id == 0 ? 1 : member.m_formation_id;
        return DataBaseManagerUtility.GetData<Formation>(id) is { } master
            ? new FormationData(master, member, DataBaseManagerUtility.GetFormationLvsDataList(id))
            : null;
    }
}
