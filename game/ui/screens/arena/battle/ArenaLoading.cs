/*
 * Shows both parties and their names while an arena battle loads. Create turns the first wave of
 * the battle into a deck for the opponent, and SetDeck shows both decks and guards their portraits
 * against unloading. The guards last as long as this picture: OnDestroyed lifts them. Loading may
 * go on once HasArrived finds the animator in its end state.
 */
using Game.UI.Screens.Decks;

namespace Game.UI.Screens.Arena;

/// <summary>While a fight in the arena loads, both parties face each other.</summary>
public sealed class ArenaLoading : LoadingPicture
{
    const string TemplatePath = "UI/Arena/Prefabs/ArenaLoading";

    List<string> portraits = [];

    public Animator ArenaLoadAnimator = null!;
    public DeckMemberController DeckMemberObj = null!;
    public DeckMemberController DeckOpponentObj = null!;
    public Text MemberName = null!;
    public Text OpponentName = null!;

    public override bool HasArrived => ArenaLoadAnimator.IsIn("ArenaLoadingEnd");

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public static ArenaLoading Create(DeckData party, ArenaDefender opponent, BattleReady battle)
    {
        var picture = Template.Create<ArenaLoading>(TemplatePath);
        var me = MemberData.CreateMine();
        picture.MemberName.Value = $"Rank.{me.Rank} {me.Name}";
        picture.OpponentName.Value = $"Rank.{opponent.lv} {opponent.name}";
        var other = MakeDeck(battle.waves[0]);
        picture.SetDeck(party, other);
        // An ace that isn't among the opponent's cards gives a negative index, which becomes 0:
        // the first place is marked.
        if (Home.Arena.ArenaAceFlg)
            picture.SetDeckAce(AceSelectWindow.FindAce(party), Math.Max(0, other.GetIndex(battle.e_member_ace_card_id)));
        return picture;
    }

    /// <summary>The battle shows the same portraits: they stay until this is gone.</summary>
    protected override void OnDestroyed()
    {
        foreach (var path in portraits)
        {
            AssetBundleLoadManager.Instance?.RemoveUnloadGuardKeyword(path);
            AssetBundleLoadManager.Instance?.UnloadKeywordAssets(path);
        }
    }

    static DeckData MakeDeck(BattleReady.Wave wave)
    {
        // The list is shared, so it starts empty here, or units of an earlier opponent would
        // remain in it.
        Home.ArenaUnitList = [];
        var deck = new MemberDeck();
        // Take keeps a wave with more cards than the deck has places from running past the end of
        // the array.
        foreach (var (place, card) in wave.e_member_cards.Take(deck.t_member_card_id.Length).Index())
        {
            deck.t_member_card_id[place] = card.id;
            // A card without a master keeps its id in the deck but gets no entry in the list.
            if (DataBaseManagerUtility.GetData<Unit>(card.m_card_id) is { } master)
                Home.ArenaUnitList[card.id] = new UICharacter(master, card, wave.e_member_card_rebirth.Find(rebirth => rebirth.id == card.id), equipment: ReferToDatabase.None);
        }
        var formations = FormationData.CreateAllListFromDB(DatabaseUser.CreateAsMyAccount());
        return new DeckData(deck, []) { FormationData = formations.Find(formation => formation.mFormation.id == wave.e_member_formation?.m_formation_id) };
    }

    void SetDeck(DeckData party, DeckData other)
    {
        DeckMemberObj.SetData(party);
        DeckOpponentObj.SetArenaEnemyData(other);
        // Places without a character add no path, and a portrait found in both parties is listed
        // once, so each guard is set once and lifted once.
        portraits = [.. DeckMemberObj.Cards.Concat(DeckOpponentObj.Cards).Select(card => card.CharaData?.ShortImagePath).OfType<string>().Distinct()];
        foreach (var path in portraits)
            AssetBundleLoadManager.Instance?.AddUnloadGuardKeyword(path);
    }

    void SetDeckAce(int mine, int theirs)
    {
        DeckMemberObj.SetAce(mine);
        DeckOpponentObj.SetAce(theirs);
    }
}
