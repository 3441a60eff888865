using Game.UI.Screens.Units;

namespace Game.UI.Screens.Decks;

/// <summary>A party on its board: five cards, each on the square that the formation gives it.</summary>
public sealed class DeckMemberController : Component
{
    readonly List<CharStatusController> cards = [];

    public FormationSquares Squares = null!;

    /// <summary>For boards on which nobody grows.</summary>
    public bool NoExp;

    /// <summary>The cards in the order of the deck; empty until a party was shown.</summary>
    public IReadOnlyList<CharStatusController> Cards => cards;

    /// <param name="onlyAttribute">The elements that may take part; none for all.</param>
    public void SetData(DeckData deck, IReadOnlyList<int>? onlyAttribute = null) => Show(deck, deck.GetDeckMember, onlyAttribute ?? []);

    /// <summary>The party of the chosen opponent.</summary>
    public void SetArenaEnemyData(DeckData deck) => Show(deck, deck.GetDeckMemberFromSelectedArenaEnemy, []);

    /// <summary>Everybody changes to their new squares.</summary>
    public void SetFormation(FormationData? formation)
    {
        foreach (var card in cards)
            card.SetFormation(formation);
        Squares.SetFormation(formation);
    }

    /// <summary>Sets the ace off from the others.</summary>
    /// <param name="aceIcon">Something that goes with the ace, around the card.</param>
    public void SetAce(int place, SceneNode? aceIcon = null)
    {
        for (var member = 0; member < cards.Count; member++)
            cards[member].ChangeFrameForAce(member == place);
        if (aceIcon == null)
            return;
        aceIcon.SetParent(cards[place].Node, keepWorld: false);
        aceIcon.AddRect().Anchored = Vector2.Zero;
    }

    void Show(DeckData deck, Func<int, UICharacter?> findUnit, IReadOnlyList<int> admitted)
    {
        while (cards.Count < Squares.Members.Count)
            cards.Add(CharStatusController.Create(Squares.Members[cards.Count], NoExp));
        for (var member = 0; member < cards.Count; member++)
        {
            var card = cards[member];
            card.SetData(member, findUnit(member), deck.FormationData);
            if (card.AttributeDisableObject != null)
                card.AttributeDisableObject.ChangeAttribute(admitted, card.GetAttribute(), card.IsCharaData());
        }
        SetFormation(deck.FormationData);
    }
}
