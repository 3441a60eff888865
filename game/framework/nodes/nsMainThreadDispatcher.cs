namespace Game.Framework;

/// <summary>Runs routines for plain objects, on a node of its own that survives every scene change.</summary>
public sealed class nsMainThreadDispatcher : BaseBehaviour
{
    [ThreadStatic] static nsMainThreadDispatcher? dispatcher;

    /// <summary>Made at first use, and again should somebody have destroyed it.</summary>
    public static nsMainThreadDispatcher Instance
    {
        get
        {
            if (dispatcher == null)
            {
                var node = new SceneNode(nameof(nsMainThreadDispatcher));
                Live.Scenes.Keep(node);
                dispatcher = node.AddComponent<nsMainThreadDispatcher>();
            }
            return dispatcher;
        }
    }
}
