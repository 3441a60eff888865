using Game.UI.Screens.Decks;

namespace Game.UI.Screens.WorldBoss;

/// <summary>The places of the party. Whoever is carried to another one changes places with who stands there.</summary>
public sealed class WorldBossDeckPlaceView : Component
{
    const int Row = 5;

    readonly List<WorldBossPlaceIcon> icons = [];

    public SceneNode IconPos = null!;
    public SceneNode Icon = null!;

    /// <summary>Told from which place to which somebody was carried.</summary>
    public Signal<(int From, int To)> Exchanged { get; } = new();

    /// <summary>Told whom a finger has lifted.</summary>
    public Signal<int> Lifted { get; } = new();

    public Signal<UICharacter> Tapped { get; } = new();

    /// <summary>Told who was held for a while.</summary>
    public Signal<UICharacter> Held { get; } = new();

    public void SetDeck(IReadOnlyList<UICharacter?> party, bool showsPieces)
    {
        if (icons.Count == 0)
            Build();
        for (var place = 0; place < icons.Count; place++)
        {
            icons[place].Place.Show(place, 0, party[place], UnitOrder.SortType.Rare, Tapped.Invoke, Held.Invoke);
            icons[place].Place.Unit.HideLabel();
            icons[place].Show(party[place], showsPieces);
        }
    }

    public MemberPlace GetIcon(int place) => icons[place].Place;

    void Build()
    {
        for (var place = 0; place < WorldBossVisit.Places; place++)
        {
            var (icon, number) = (Live.Instantiate(Icon, IconPos)!.GetComponent<WorldBossPlaceIcon>()!, place);
            icon.Name = $"Place{place + 1}";
            icon.GetComponent<Image>()!.Sprite = WorldBossSprites.Places[place / Row];
            icon.Place.Icon.Lifted.Add(() => Lifted.Invoke(number));
            icons.Add(icon);
        }
        MemberPlace.Join([.. icons.Select(icon => icon.Place)], (carried, place) => Exchanged.Invoke((carried.Place, place)));
    }
}
