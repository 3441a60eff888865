using Game.Tools;

namespace Game.App;

/// <summary>The root of everything that survives scene changes. Every scene that is started by itself sets it up too.</summary>
public static class SharedObject
{
    const string Name = nameof(SharedObject);

    /// <summary>Creates the services, once.</summary>
    public static void Init()
    {
        if (Live.Find(Name) != null)
            return;
        GameLayers.Register();
        nsRandom.InitState((int)UnixTime.Now);
        var root = new SceneNode(Name);
        Live.Scenes.Keep(root);
        ServiceGroup.Setup("Systems", ServiceGroup.Systems, root);
        Live.Instantiate(Live.Resources.Load<SceneNode>("Camera/UICamera"), root);
        ServiceGroup.Setup("Games", ServiceGroup.Games, root);
        var bundles = AssetBundleLoadManager.Instance!;
        bundles.Transport.Questions = new DownloadQuestions(bundles.Node);
        ChosenServer.LeaveBy(PlayEnvironments.ReturnHome);
        SoundPlayer.LoadSE(SoundPlayer.SE_ENTER);
        SoundPlayer.LoadSE(SoundPlayer.SE_CANCEL);
        SoundPlayer.LoadSE(SoundPlayer.SE_WINDOW);
        ServiceGroup.Add(typeof(TouchEffect), root);
    }
}
