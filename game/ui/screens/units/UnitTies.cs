namespace Game.UI.Screens.Units;

/// <summary>What keeps a unit from being given away for good.</summary>
public enum UnitTie
{
    None,
    Favorite,
    Party,
    WorldBossParty,
}

public static class UnitTies
{
    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>The first that there is; the player has to loosen it.</summary>
    public static UnitTie FindTie(this UICharacter unit)
    {
        var id = unit.MemberId;
        if (id == MemberData.CreateMine().Member?.t_member_card_id)
            return UnitTie.Favorite;
        if (Mine.GetAll<MemberDeck>().Values.Any(deck => deck.IsId(id)) || DataStorageWhenChangeScenePrefab.Instance!.DeckInProgress?.IsId(id) == true)
            return UnitTie.Party;
        return Mine.GetOrNull<WorldBossInSession>("0") is { world_boss_in_session: true } boss
            && Mine.GetOrNull<MemberDeckWorldBoss>(boss.m_world_boss_id)?.GetDeckCardIds().Contains(id.ToString()) == true
                ? UnitTie.WorldBossParty
                : UnitTie.None;
    }
}
