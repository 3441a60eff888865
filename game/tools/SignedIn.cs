using Game.UI.Screens.Title;

namespace Game.Tools;

/// <summary>
/// For scenes that are opened by themselves: signs in as the title does, loads what the server knows of the player, and
/// then shows the page.
/// </summary>
public sealed class SignedIn : Component
{
    public SceneNode Page = null!;

    /// <summary>Only what isn't there yet: a page may open over the running game.</summary>
    /// <param name="keeper">Holds what pages share, unless somebody does already.</param>
    public static IEnumerator Enter(SceneNode keeper)
    {
        var isNew = !DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Any();
        if (isNew)
            yield return Load();
        var shared = DataStorageWhenChangeScenePrefab.Instance;
        if (shared != null && !isNew)
            yield break;
        (shared ?? keeper.AddComponent<DataStorageWhenChangeScenePrefab>()).Reload();
        QuestProgressMapper.MapAll();
    }

    public static IEnumerator Load()
    {
        FullScreenProgressDisplay.Show();
        bool? isIn = null;
        TemporaryRegistration.Execute(hasSucceeded => isIn = hasSucceeded);
        yield return Delay.Until(() => isIn != null);
        yield return new DatabaseSetup().StartMasterLoad();
        yield return PlayerDataSetup.Fetch();
        FullScreenProgressDisplay.Hide();
    }

    protected override IEnumerator? StartSteps()
    {
        yield return Enter(Node);
        Page.Active = true;
    }
}
