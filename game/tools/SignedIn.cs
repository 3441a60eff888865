using Game.Data.DataGroup;
using Game.Member;
using Game.UI;

namespace Game.Tools;

/// <summary>
/// For scenes that are opened by themselves: signs in as the title does, loads what the server knows of the player, and
/// then shows the page.
/// </summary>
public sealed class SignedIn : Component
{
    public SceneNode Page = null!;

    public static IEnumerator Load()
    {
        bool? isIn = null;
        TemporaryRegistration.Execute(hasSucceeded => isIn = hasSucceeded);
        yield return Delay.Until(() => isIn != null);
        FullScreenProgressDisplay.Show();
        yield return new DatabaseSetup().StartMasterLoad();
        yield return PlayerDataSetup.Fetch();
        FullScreenProgressDisplay.Hide();
    }

    protected override IEnumerator? StartSteps()
    {
        yield return Load();
        Node.AddComponent<DataStorageWhenChangeScenePrefab>().Reload();
        QuestProgressMapper.MapAll();
        Page.Active = true;
    }
}
