/*
 * Lists the boss's commands with the number of each in its order. Open hands over the boss before
 * Start runs; Start looks up each command id in the player's records and binds the rows to what it
 * found.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>What the boss does, in its order.</summary>
public sealed class WorldBossEnemyCommandController : GameWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossEnemyCommandWindow";

    WorldBossData boss = null!;

    public Text titleText = null!;
    public InfiniteScrollCustom infiniteScroll = null!;
    public Button CloseButton = null!;

    public static WorldBossEnemyCommandController Open(WorldBossData boss)
    {
        var window = Open<WorldBossEnemyCommandController>(TemplatePath);
        window.boss = boss;
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        titleText.Value = boss.name;
        var mine = DatabaseUser.CreateAsMyAccount();
        // Numbered before unknown commands are dropped, so the others keep their true position: of
        // three ids with the second unknown, the rows show 1 and 3.
        List<(int Number, WorldBossCommand Command)> commands =
            [.. boss.commandIds.Select((id, index) => (index + 1, mine.GetOrNull<WorldBossCommand>(id))).Where(command => command.Item2 != null).Select(command => (command.Item1, command.Item2!))];
        infiniteScroll.Bind<WorldBossEnemyCommandItem>((index, row) => row.UpdatePanel(commands[index].Number, commands[index].Command));
        infiniteScroll.Count = commands.Count;
        infiniteScroll.Reload();
    }
}
