/*
 * Shows one ranking entry above the units of its party. Open only stores the entry and the party
 * on the new window; Start reads both later, so they must be set before it runs. A tap on a unit
 * opens its detail window over this one, with the party's other units at hand.
 */
using Game.UI.Screens.Units;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Whom somebody sent against the boss, and where they stood.</summary>
public sealed class WorldBossRankingDeckController : GameWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossRankingDeckWindow";

    WorldBossRanking.RankingList player = null!;
    WorldBossRankingDeck party = null!;

    public Text titleText = null!;
    public WorldBossRankingItem worldBossRankingItem = null!;
    public WorldBossDeckView Party = null!;
    public Button CloseButton = null!;

    public static WorldBossRankingDeckController Open(WorldBossRanking.RankingList player, WorldBossRankingDeck party)
    {
        var window = Open<WorldBossRankingDeckController>(TemplatePath);
        (window.player, window.party) = (player, party);
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        titleText.Value = player.name;
        worldBossRankingItem.SetData(player, isMine: false, tellMore: null);
        var units = party.deck_cards.Select(card => UICharacter.CreateForShow(card.m_card_id, card.rare, card.lv)).ToList();
        // OfType drops units that are null, so this list can be shorter than the deck. That is why
        // a tapped unit is looked up by itself and not by its position.
        var shown = units.OfType<UICharacter>().Select(unit => new SupportData(new MemberFriend { t_members = { name = player.name } }, unit)).ToList();
        Party.SetDeck(units, unit => UnitDetailWindow.Open(shown.Find(entry => entry.CharacterData == unit)!, shown, SortingOrderList.UI_009));
    }
}
