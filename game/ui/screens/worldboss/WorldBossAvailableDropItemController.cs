/*
 * Shows a boss's possible drops as a scrolling list. Open creates the window and hands it the
 * items; Start then binds each row to the entry at its index, so the list has to be in place
 * before Start runs.
 */
using Game.Data.Model;
using Game.UI.Extensions;

namespace Game.UI;

/// <summary>All that the boss may leave.</summary>
public sealed class WorldBossAvailableDropItemController : GameWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossAvailableDropItemCanvas";

    /// <summary>
    /// Rows look their entry up here by index whenever they are bound, so the list must not shrink
    /// while the window is open.
    /// </summary>
    List<WorldBossAvailableDropItem> items = [];

    public InfiniteScrollCustom infiniteScroll = null!;
    public Button CloseButton = null!;

    public static WorldBossAvailableDropItemController Open(List<WorldBossAvailableDropItem> items)
    {
        var window = Open<WorldBossAvailableDropItemController>(TemplatePath);
        window.items = items;
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        infiniteScroll.Bind<WorldBossDropItem>((index, row) => row.UpdatePanel(items[index]));
        infiniteScroll.Count = items.Count;
        infiniteScroll.Reload();
    }
}
