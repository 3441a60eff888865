using Korvid;

namespace Game;

/// <summary>The root of everything that survives scene changes. Every scene that is started by itself sets it up too.</summary>
public static class SharedObject
{
    const string Name = nameof(SharedObject);

    /// <summary>Creates the services, once.</summary>
    public static void Init()
    {
        if (World.Find(Name) != null)
            return;
        nsRandom.InitState((int)UnixTime.Now);
        var root = new SceneNode(Name);
        ServiceGroup.Setup("Systems", ServiceGroup.Systems, root);
        ServiceGroup.Setup("Games", ServiceGroup.Games, root);
        World.Scenes.Keep(root);
    }
}
