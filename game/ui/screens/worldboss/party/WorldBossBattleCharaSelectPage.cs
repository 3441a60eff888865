/*
 * Lets the player choose a party by tapping units in a list. SetListData takes a party and shows
 * it; after that each tap comes through the list's signal to Change, which edits Party and
 * redraws. The list holds the same Party array, so edits made in place reach it with a Refill.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>Who goes against the boss. Whoever is tapped takes the first free place, or leaves his.</summary>
public sealed class WorldBossBattleCharaSelectPage : Component
{
    /// <summary>
    /// Only fills in the explanation; the list filters by a constant of its own, so the two must
    /// change together.
    /// </summary>
    const int LeastRarity = 5;

    public WorldBossDeckView worldBossDeckView = null!;
    public Text deckCountText = null!;
    public Text supplementText = null!;
    public WorldBossUnitListController unitList = null!;
    public Button ResetButton = null!;
    public Button selectButton = null!;

    /// <summary>The choice so far, by places.</summary>
    public UICharacter?[] Party { get; private set; } = new UICharacter?[WorldBossVisit.Places];

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void SetListData(UICharacter?[] party)
    {
        // A copy, so that taps here leave the caller's array as it was.
        Party = [.. party];
        Show();
    }

    /// <summary>Units may have changed elsewhere, or gone.</summary>
    public void Reload() => SetListData(WorldBossVisit.Renew(Party));

    protected override void OnCreated()
    {
        supplementText.Value = TextManager.GetFormat(TextId.WORLDBOSS_CHARA_SELECT_DECK_SUP_TEXT, LeastRarity);
        ResetButton.SetButtonOnClick(() => StartRoutine(Reset()));
        unitList.Tapped.Add(Change);
    }

    void Change(UICharacter unit)
    {
        // With A, nobody, C in the places, tapping A frees the first, and D tapped next goes
        // there, not to the end. When no place is free, a tap on somebody new changes nothing.
        var place = Array.IndexOf(Party, unit);
        if (place >= 0)
            Party[place] = null;
        else if (Array.IndexOf(Party, null) is >= 0 and var free)
            Party[free] = unit;
        ShowParty();
        unitList.Refill();
    }

    IEnumerator Reset()
    {
        var question = MessageDialogCanvas.Ask(TextId.WORLDBOSS_PT_RESET);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // Emptied in place, because a new array would leave the list ticking the old choice.
        Array.Clear(Party);
        ShowParty();
        unitList.Refill();
    }

    void Show()
    {
        ShowParty();
        unitList.SetData(Home.HaveUnitList.Values, Party);
    }

    void ShowParty()
    {
        var count = Party.Count(unit => unit != null);
        worldBossDeckView.SetDeck(Party);
        deckCountText.Value = $"{count}/{Party.Length}";
        // A party of nobody can't be confirmed.
        selectButton.Interactable = count > 0;
    }
}
