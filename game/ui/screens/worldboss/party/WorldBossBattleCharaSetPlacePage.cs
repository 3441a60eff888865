/*
 * Arranges a chosen party on its places and describes whoever is in focus. The place view reports
 * lifts, taps, holds and exchanges through signals bound in OnCreated; these move the focus, open
 * the unit's details or swap two entries of Party. Show must run before Focus, since the view
 * builds its icons on the first SetDeck and the cursor is hung on one of them.
 */
using Game.UI.Screens.Shops;
using Game.UI.Screens.Units;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Who stands where. The boss strikes places, not people: its pattern is one touch away.</summary>
public sealed class WorldBossBattleCharaSetPlacePage : Component
{
    /// <summary>
    /// Index into Party of whoever is described, or -1 for nobody.
    /// </summary>
    int focus = -1;

    public WorldBossDeckPlaceView worldBossDeckPlaceView = null!;

    /// <summary>What whoever was touched last is worth, and can do.</summary>
    public DescriptionController description = null!;

    /// <summary>Lies on him.</summary>
    public SceneNode TargetCursor = null!;

    public Button attackPatternButton = null!;
    public Button EquipSetBtn = null!;
    public Button shopButton = null!;
    public Toggle DispEquipIconBtn = null!;
    public Button decisionButton = null!;

    /// <summary>By places.</summary>
    public UICharacter?[] Party { get; private set; } = new UICharacter?[WorldBossVisit.Places];

    public void SetListData(UICharacter?[] party)
    {
        Party = [.. party];
        Show();
        Focus(-1);
    }

    /// <summary>Units and what they wear may have changed elsewhere.</summary>
    public void Reload()
    {
        Party = WorldBossVisit.Renew(Party);
        Show();
        Focus(focus);
    }

    protected override void OnCreated()
    {
        worldBossDeckPlaceView.Lifted.Add(place => Focus(place));
        worldBossDeckPlaceView.Exchanged.Add(places => Exchange(places.From, places.To));
        worldBossDeckPlaceView.Tapped.Add(Touch);
        worldBossDeckPlaceView.Held.Add(GoTo);
        DispEquipIconBtn.SetToggleOnClick(Show);
        shopButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.MONOLITH));
        // The button is hidden when the user's data has no such banner.
        shopButton.Node.Active = DatabaseUser.CreateAsMyAccount().GetOrNull<ShopBanner>((int)ShopBanner.Type.MONOLITH) != null;
    }

    static void GoTo(UICharacter unit) => ChangeScenePrefabController.Instance!.ChangeScene(ScenePrefab.CharDetaill, given: unit);

    /// <summary>The second tap tells all about somebody.</summary>
    void Touch(UICharacter unit)
    {
        var place = Array.IndexOf(Party, unit);
        if (place == focus)
            GoTo(unit);
        else
            Focus(place);
    }

    /// <summary>
    /// Either end may be empty: carrying somebody from 0 to a free 3 leaves 0 free.
    /// </summary>
    void Exchange(int from, int to)
    {
        (Party[from], Party[to]) = (Party[to], Party[from]);
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        Show();
        // The focus goes along with whoever was carried.
        Focus(to);
    }

    void Show() => worldBossDeckPlaceView.SetDeck(Party, DispEquipIconBtn.IsOn);

    /// <summary>
    /// A negative or empty place ends in -1, which clears the description and hides the cursor. So
    /// Reload can pass the old focus even if that unit has gone.
    /// </summary>
    void Focus(int place)
    {
        focus = place >= 0 && Party[place] != null ? place : -1;
        description.SetCharaData(focus >= 0 ? Party[focus] : null);
        // The explanation has done its work.
        if (focus >= 0 && description.Arrows.Page == 0)
            description.Arrows.Turn(1);
        TargetCursor.Active = focus >= 0;
        // The cursor becomes a child of the icon, keeping its local position, and so lies on the
        // new icon as it did on the last.
        if (focus >= 0)
            TargetCursor.SetParent(worldBossDeckPlaceView.GetIcon(focus).Node, keepWorld: false);
    }
}
