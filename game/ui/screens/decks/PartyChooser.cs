using Game.Net.Api.Deckj;

namespace Game.UI.Screens.Decks;

/// <summary>Leafs through the player's parties, and for each through the formations. What is chosen here counts at once.</summary>
public sealed class PartyChooser : Component
{
    List<DeckData> decks = [];

    public DeckListViewController DeckList = null!;
    public FormationListViewController FormationList = null!;
    public Button EquipSaveBtn = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>Has a party fight in another formation. The server is told; nothing waits for it.</summary>
    public static void ChangeFormation(DeckData deck, FormationData formation)
    {
        deck.FormationData = formation;
        deck.memberDeck.t_member_formation_id = formation.memberFormation.id;
        Mine.Register(deck.memberDeck);
        Formationset.Request.Fetch(deck.GetDeckNo(), formation.memberFormation.id);
    }

    /// <summary>Nobody leaves for a battle while the guild holds more equipment than it has room for. Null if there is room.</summary>
    public static MessageDialogCanvas? TellOfTooMuchEquipment()
    {
        var me = MemberData.CreateMine();
        return me.IsOverLimitNumOfEquipment()
            ? MessageDialogCanvas.Tell(TextManager.GetFormat(
                TextId.QUEST_DECK_SELECT_OVER_LIMIT_EQUIP, TextManager.ColoringText(ColorCodeConst.STRING_RED, me.EquipNum), me.EquipNumMax))
            : null;
    }

    /// <summary>Begins with the party that was shown last.</summary>
    public void Show()
    {
        var formations = FormationData.CreateListFromDB(Mine);
        decks = DeckData.CreateListByMember(Mine.GetAll<MemberDeck>().Values, formations);
        DeckList.SetDeck(decks, DeckSelectLocalSaveData.GetDeckNo(), ChangeDeck);
        FormationList.SetFormation(formations, DeckList.Shown.FormationData, ChangeFormation);
    }

    protected override void OnCreated() => EquipSaveBtn.SetButtonOnClick(() => StartRoutine(OpenEquipmentSet()));

    IEnumerator OpenEquipmentSet()
    {
        yield return EquipSetWindow.Open(DeckList.Shown);
        DeckList.Reload();
    }

    void ChangeDeck(DeckData deck)
    {
        DeckSelectLocalSaveData.SetData(deck.GetDeckNo() - 1);
        FormationList.OnChangeDeck(deck);
    }

    void ChangeFormation(FormationData formation)
    {
        if (DeckList.Shown.FormationData == formation)
            return;
        ChangeFormation(DeckList.Shown, formation);
        DeckList.OnChangeFormation();
    }
}
