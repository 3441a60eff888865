/*
 * Shows the party before an arena fight and sends it off. StartScene puts the chosen opponent into
 * the shared arena storage and shows the party; afterwards the signals of the deck list and of the
 * battle point display redraw the ace frame and the start button. Depart checks the equipment,
 * runs the setup of the battle and hands its result to ArenaLoading. If the setup fails, the page
 * goes back instead.
 */
using Game.Battle.Scene;
using Game.UI.Screens.Decks;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Arena;

/// <summary>The last page before a fight in the arena: who goes, whom they follow, and off.</summary>
public sealed class ArenaDeckSelectCanvas : BasePagePrefab<ArenaData.DEFENDER_INFO>
{
    public PartyChooser Party = null!;
    public Button StartButton = null!;
    public Button DeckOrganizationButton = null!;
    public ArenaBPController BpController = null!;
    public Button AceSetButton = null!;

    /// <summary>Lies around the card of the ace.</summary>
    public SceneNode AceObj = null!;

    /// <summary>Glows behind the button as long as the party can go.</summary>
    public SceneNode Ready = null!;

    /// <summary>Tells where new battle points are to be had.</summary>
    public SceneNode TiredText = null!;

    public Text PageTitle = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    DeckListViewController DeckList => Party.DeckList;

    protected override IEnumerator? StartScene(ArenaData.DEFENDER_INFO given)
    {
        // Depart takes the opponent from this storage, so it has to be set before anybody can
        // start.
        Home.Arena.SelectedDefender = given;
        PageTitle.Value = Home.Arena.ArenaTitle;
        AceSetButton.Node.Active = Home.Arena.ArenaAceFlg;
        Party.Show();
        return null;
    }

    protected override void Start()
    {
        BpController.Changed.Add(ShowReadiness);
        DeckList.MembersShown.Add(ShowMembers);
        StartButton.SetButtonOnClick(() => StartRoutine(Depart()));
        DeckOrganizationButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.DeckCustom, given: DeckList.Shown));
        AceSetButton.SetButtonOnClick(() => StartRoutine(ChooseAce()));
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    void ShowMembers()
    {
        // FindAce is asked only when the arena has aces and the party has fighters.
        AceObj.Active = Home.Arena.ArenaAceFlg && DeckList.HasFighters;
        if (AceObj.Active)
            DeckList.Members.SetAce(AceSelectWindow.FindAce(DeckList.Shown), AceObj);
        AceSetButton.Interactable = DeckList.HasFighters;
        ShowReadiness();
    }

    void ShowReadiness()
    {
        var me = MemberData.CreateMine();
        me.ReloadBpNow();
        TiredText.Active = me.BpNow < 1;
        // Both signals end up here, as either half of the condition can change while the page is
        // open: at least 1 battle point, and a party with fighters.
        StartButton.Interactable = Ready.Active = me.BpNow > 0 && DeckList.HasFighters;
    }

    IEnumerator ChooseAce()
    {
        yield return AceSelectWindow.Open(DeckList.Shown);
        ShowMembers();
    }

    IEnumerator Depart()
    {
        if (PartyChooser.TellOfTooMuchEquipment() is { } telling)
        {
            // Waits for the telling to end and stays on the page, before any battle has been set
            // up.
            yield return telling;
            yield break;
        }
        var (deck, opponent) = (DeckList.Shown, Home.Arena.SelectedDefender!.Defender);
        var battle = new ArenaSetupProcessToBattle(opponent.id, deck.GetDeckNo(), deck.memberDeck.t_member_formation_id);
        // Nobody spends all battle points by looking away.
        MainLocalSaveData.Instance.SetBattleRepeatType(MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF);
        // Scene control is off for the run alone, and on again before either way out is taken.
        Pages.DisableSceneControl();
        yield return battle.Run();
        Pages.EnableSceneControl();
        if (battle.IsSuccess)
        {
            NowLoading.Instance!.LeaveFor(SceneList.BATTLESCENE, ArenaLoading.Create(deck, opponent, battle.Setup!.battle));
            yield break;
        }
        // What the player knows of this arena is out of date.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        OnBack();
    }
}
