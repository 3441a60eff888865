namespace Game.Production;

public sealed partial class ProductionObjectManager
{
    /// <param name="lifeTime">0: it stays.</param>
    /// <param name="parent">None is the world of the productions.</param>
    public SceneNode CreateEmptyObject(string name, float lifeTime = 0, SceneNode? parent = null)
    {
        var node = new SceneNode(name);
        if (lifeTime > 0)
            node.AddComponent<TimeSuicide>().timeleft = lifeTime;
        node.SetParent(parent ?? WorldObject);
        return node;
    }

    public SceneNode? CloneObject(SceneNode? origin, SceneNode? parent = null) => Live.Instantiate(origin, parent ?? WorldObject);

    public void SetParentObject(SceneNode instance) => instance.SetParent(WorldObject);

    /// <summary>Copies something below a node of its own that stands where the model stands.</summary>
    public SceneNode? CloneObjectWithEmptyObject(SceneNode origin, float lifeTime = 0, string newObjName = "", SceneNode? parent = null)
    {
        var holder = CreateEmptyObject(newObjName == "" ? origin.Name + "clone" : newObjName, lifeTime, parent);
        (holder.Transform.Position, holder.Transform.Rotation) = (origin.Transform.Position, origin.Transform.Rotation);
        holder.Transform.LocalScale = origin.Transform.LocalScale;
        return CloneObject(origin, holder);
    }
}
