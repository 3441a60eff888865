using Game.Chara;

namespace Game.App;

/// <summary>
/// The services that live as long as the game. Their order matters: each is reachable as soon as it is created, and
/// later ones use earlier ones.
/// </summary>
public static class ServiceGroup
{
    public static readonly Type[] Systems =
    [
        typeof(InputManager),
        typeof(Pauser),
        typeof(BackButtonController),
        typeof(ResourceManager),
        typeof(SceneLoader),
        typeof(AudioManager),
        typeof(Http.Http),
        typeof(SubdivisionABManager),
        typeof(AssetBundleLoadManager),
        typeof(ResourceLoader),
    ];

    public static readonly Type[] Games =
    [
        typeof(ApplicationManager),
        typeof(TextManager),
        typeof(NowLoading),
        typeof(DatabaseManager),
        typeof(LocalSaveDataManager),
        typeof(ShareObjectManager),
        typeof(SkelCharaInstanceManager),
        typeof(Authentication),
        typeof(ServerSyncTime),
        typeof(NotificationController),
        typeof(PurchaseManager),
        typeof(HomeAPIChecker),
        typeof(WayOut),
    ];

    /// <summary>Makes a node for the group and, under it, one for each service.</summary>
    public static void Setup(string name, Type[] services, SceneNode parent)
    {
        var group = new SceneNode(name);
        group.SetParent(parent, keepWorld: false);
        foreach (var service in services)
            Add(service, group);
    }

    /// <summary>Makes one thing on a node of its own, which bears its name.</summary>
    public static void Add(Type service, SceneNode parent)
    {
        var node = new SceneNode(service.Name);
        node.SetParent(parent, keepWorld: false);
        node.AddComponent(service);
    }
}
