namespace Game.Data;

/// <summary>One of the player's decks with its formation. What is changed here is changed in the record itself.</summary>
public sealed class DeckData
{
    public DeckData(MemberDeck deck, List<FormationData> formations)
    {
        memberDeck = deck;
        FormationData = formations.Find(formation => formation.memberFormation.id == deck.t_member_formation_id);
    }

    /// <summary>A copy to try things with.</summary>
    public DeckData(DeckData source) => (memberDeck, FormationData) = (new MemberDeck(source.memberDeck), source.FormationData);

    public MemberDeck memberDeck { get; }

    public FormationData? FormationData { get; set; }

    /// <summary>The card at each place, 0 where there is none.</summary>
    public IReadOnlyList<int> GetDeckIdList => memberDeck.t_member_card_id;

    static DataStorageWhenChangeScenePrefab Cache => DataStorageWhenChangeScenePrefab.Instance!;

    public static List<DeckData> CreateListByMember(IEnumerable<MemberDeck> decks, List<FormationData> formations) =>
        decks.Select(deck => new DeckData(deck, formations)).OrderBy(deck => deck.GetDeckNo()).ToList();

    public int GetDeckNo() => memberDeck.deck_no;

    public UICharacter? GetDeckMember(int place) => Cache.HaveUnitList.GetValueOrDefault(GetDeckIdList[place]);

    public UICharacter? GetDeckMemberFromSelectedArenaEnemy(int place) => Cache.ArenaUnitList.GetValueOrDefault(GetDeckIdList[place]);

    /// <summary>The place of a card, -1 for one that isn't in the deck.</summary>
    public int GetIndex(int cardId) => Array.IndexOf(memberDeck.t_member_card_id, cardId);

    public int CheckDeckEntry(UICharacter unit) => GetIndex(unit.MemberId);

    /// <summary>The first free place, -1 in a full deck.</summary>
    public int GetFreeSpaceNum() => GetIndex(0);

    public bool CheckFullMember() => GetFreeSpaceNum() < 0;

    public void SetDeckMemberId(int place, int cardId) => memberDeck.t_member_card_id[place] = cardId;

    public void RemoveDeckMember(int place) => SetDeckMemberId(place, 0);

    public void ChangeDeckMemberPos(int one, int other)
    {
        var cards = memberDeck.t_member_card_id;
        (cards[one], cards[other]) = (cards[other], cards[one]);
    }

    /// <summary>The line in which a place fights: 0 in front, 1 behind.</summary>
    public int GetFormationPosition(int place) => FormationData?.formationPositionsToOffset.ElementAtOrDefault(place).x ?? 0;

    public bool CheckDeckEquals(DeckData other) => GetDeckIdList.SequenceEqual(other.GetDeckIdList);
}
