using Korvid;

namespace Game;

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
        typeof(Korvid.Network.Http.Http),
        typeof(Korvid.Asset.SubdivisionABManager),
        typeof(Korvid.Asset.AssetBundleLoadManager),
        typeof(ResourceLoader),
    ];

    public static readonly Type[] Games =
    [
        typeof(ApplicationManager),
        typeof(TextManager),
        typeof(NowLoading),
        typeof(DatabaseManager),
        typeof(Data.Local.LocalSaveDataManager),
        typeof(ShareObjectManager),
        typeof(Chara.Skel.SkelCharaInstanceManager),
        typeof(Network.Trellis.Authentication),
        typeof(ServerSyncTime),
        typeof(NotificationController),
        typeof(Purchase.PurchaseManager),
        typeof(Network.HomeAPIChecker),
        typeof(Network.Http.ErrorHandling.WayOut),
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
