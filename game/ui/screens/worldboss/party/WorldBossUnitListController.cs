using Game.UI.Screens.Decks;

namespace Game.UI.Screens.WorldBoss;

/// <summary>All who may go against the world boss, to choose from.</summary>
public sealed class WorldBossUnitListController : SortedUnitList
{
    const int LeastRarity = 5;

    UICharacter?[] party = [];

    /// <summary>Families that may come whatever their rarity.</summary>
    public List<int> ignorePhylonsWhenConditionOfRare = [];

    public Signal<UICharacter> Tapped { get; } = new();

    /// <summary>Told who was held for a while.</summary>
    public Signal<UICharacter> Held { get; } = new();

    /// <param name="party">Who is chosen; what changes in it shows with the next <see cref="SortedUnitList.Refill"/>.</param>
    public void SetData(IEnumerable<UICharacter> units, UICharacter?[] party)
    {
        this.party = party;
        Show([.. units.Where(unit => unit.StatusData.rare >= LeastRarity || ignorePhylonsWhenConditionOfRare.Contains(unit.StatusData.phylon))], keepsPosition: true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        infiniteScroll.Bind<WorldBossUnitItem>((index, item) =>
        {
            var isChosen = party.Contains(Units[index]);
            item.UpdateItem(index, Units[index], isChosen, isCovered: !isChosen && !party.Contains(null), Tapped.Invoke, Held.Invoke);
        });
    }
}
