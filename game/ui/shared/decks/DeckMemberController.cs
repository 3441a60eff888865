using Game.Data.DataGroup;

namespace Game.UI;

/// <summary>A party on its board: five cards, each on the square that the formation gives it.</summary>
public sealed class DeckMemberController : Component
{
    const double GlideSeconds = 0.25;

    readonly List<CharStatusController> cards = [];
    FormationData? formation;

    /// <summary>What each member's card hangs on, in the order of the deck.</summary>
    public List<SceneNode> charPosList = [];

    /// <summary>The ten squares: one lane after the other, first its front, then its back.</summary>
    public List<SceneNode> Places = [];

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
        var isFirst = this.formation == null;
        this.formation = formation;
        foreach (var card in cards)
            card.SetFormation(formation);
        for (var member = 0; member < charPosList.Count && formation != null; member++)
        {
            var square = formation.formationPositionsToOffset[member];
            var (place, goal) = (charPosList[member].AddRect(), Places[square.x + 2 * square.y].AddRect().Anchored);
            if (isFirst)
                place.Anchored = goal;
            else if (place.Anchored != goal)
                place.SlideTo(goal, GlideSeconds, Ease.InOutQuad).InRealTime();
        }
    }

    /// <summary>Sets the ace off from the others.</summary>
    /// <param name="aceIcon">Something that goes with the ace, above the card.</param>
    public void SetAce(int place, SceneNode? aceIcon = null)
    {
        for (var member = 0; member < cards.Count; member++)
            cards[member].ChangeFrameForAce(member == place);
        if (aceIcon == null)
            return;
        aceIcon.SetParent(cards[place].Node, keepWorld: false);
        aceIcon.AddRect().Anchored = new Vector2(0, aceIcon.AddRect().Height);
    }

    void Show(DeckData deck, Func<int, UICharacter?> findUnit, IReadOnlyList<int> admitted)
    {
        while (cards.Count < charPosList.Count)
            cards.Add(CharStatusController.Create(charPosList[cards.Count], NoExp));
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
