/*
 * Lets the player move a marker over the party's board, previews the marked unit with the arena
 * bonus for its rarity, and sends the choice to the server. Open hands over the deck, which Start
 * needs to fill the board and put the marker on the current ace. Each later move of the marker
 * runs Show, and Decide reads the marker's Place, so the choice isn't stored anywhere else here.
 * Leaving by BackBtn sends nothing.
 */
using Game.Net.Api.Arenaj;
using Game.UI.Screens.Units;

namespace Game.UI.Screens.Decks;

/// <summary>Chooses who leads a party into the arena. The ace is stronger there, by their rarity.</summary>
public sealed class AceSelectWindow : GameWindow
{
    const string TemplatePath = "UI/Arena/Prefabs/AceSelectWindow";
    const float GaugeSeconds = 1;

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.TITLE_REGISTER_NAME_ERROR_FAILURE };

    DeckData deck = null!;

    public PartyBoard CharaSelect = null!;
    public PlaceMarker AceDeckMember = null!;
    public UnitCharacterImage CharaImage = null!;
    public UnitStatusFrame CharaStatus = null!;

    /// <summary>In the order of <see cref="ArenaAceBonus.GetDataList"/>.</summary>
    public List<AceBonusText> AceBonus = [];

    public AceBonusText SkillBonus = null!;
    public Button DecisionBtn = null!;
    public Button BackBtn = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <param name="deck">A party with somebody in it.</param>
    public static AceSelectWindow Open(DeckData deck)
    {
        var window = Open<AceSelectWindow>(TemplatePath);
        window.deck = deck;
        return window;
    }

    /// <summary>The place of a party's ace: the one that was chosen, as long as they are in it, or else the first.</summary>
    public static int FindAce(DeckData deck)
    {
        var ace = Mine.Find<MemberDeckAce>(ace => ace.t_member_deck_id == deck.memberDeck.id);
        var place = ace is null or { t_member_card_id: 0 } ? -1 : deck.GetIndex(ace.t_member_card_id);
        // With ids 0, 0, 57 and no valid ace this gives 2; in an empty party FindIndex gives -1,
        // which Max lifts to 0 so that the result can still index a place.
        return place >= 0 ? place : Math.Max(0, deck.GetDeckIdList.ToList().FindIndex(id => id != 0));
    }

    protected override void Start()
    {
        DecisionBtn.SetButtonOnClick(() => StartRoutine(Decide()));
        BackBtn.SetButtonOnClick(Close);
        CharaSelect.Show(deck);
        AceDeckMember.Fits = place => deck.GetDeckMember(place) != null;
        AceDeckMember.Moved.Add(Show);
        // PutOn doesn't invoke Moved, so the first preview has to be asked for by the call of Show
        // below.
        AceDeckMember.PutOn(FindAce(deck));
        Show(AceDeckMember.Place);
    }

    void Show(int place)
    {
        if (deck.GetDeckMember(place) is not { } unit)
            return;
        var bonus = Mine.GetOrNull<ArenaAceBonus>(unit.StatusData.rare) ?? new ArenaAceBonus();
        // The bonus goes onto a clone, so the unit's own data stays as the "before" side of the
        // comparison.
        var ace = unit.charaData.Clone();
        ace.SetAceBonus(bonus);
        CharaImage.UpdateCharaImage(unit, UnitCharacterImage.LoadImageType.Short);
        CharaStatus.UpdateUnitStatus(unit, GaugeSeconds);
        CharaStatus.UpdateUnitBeforeAndAfterStatus(unit.StatusDataInEquip, ace.statusInEquip);
        foreach (var (line, value) in AceBonus.Zip(bonus.GetDataList()))
            line.Show(TextManager.GetFormat(TextId.PERCENT, value), value > 0);
        SkillBonus.Show(TextManager.Get(TextId.MAX), isGained: true);
    }

    IEnumerator Decide()
    {
        yield return Connection.Ask<SetAce.Response>(
            answer => SetAce.Request.Fetch(answer, deck.GetDeckNo(), deck.GetDeckIdList[AceDeckMember.Place]),
            out var chosen, Refusals);
        // After a failure the window stays open with the marker where it was, so the player can
        // try again.
        if (chosen.HasSucceeded)
            Close();
    }
}
