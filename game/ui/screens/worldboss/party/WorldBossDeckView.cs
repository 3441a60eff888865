namespace Game.UI.Screens.WorldBoss;

/// <summary>All places of a party against the world boss, the first row above, as the boss sees them.</summary>
public sealed class WorldBossDeckView : Component
{
    const int Row = 5;

    readonly List<WorldBossDeckCharaIcon> icons = [];

    public SceneNode iconList = null!;
    public SceneNode Icon = null!;

    /// <summary>Of the faces; 0 leaves them as their template has them.</summary>
    public float FaceScale;

    public bool ShowsLevels;

    /// <param name="tap">Told who was tapped.</param>
    public void SetDeck(IReadOnlyList<UICharacter?> party, Action<UICharacter>? tap = null)
    {
        while (icons.Count < WorldBossVisit.Places)
            icons.Add(Make(icons.Count));
        for (var place = 0; place < icons.Count; place++)
            icons[place].SetData(party.ElementAtOrDefault(place), ShowsLevels, tap);
    }

    WorldBossDeckCharaIcon Make(int place)
    {
        var icon = Live.Instantiate(Icon, iconList)!.GetComponent<WorldBossDeckCharaIcon>()!;
        icon.Place.Sprite = WorldBossSprites.Places[place / Row];
        if (FaceScale > 0)
            icon.iconParent.Transform.LocalScale = new Vector3(FaceScale);
        return icon;
    }
}
