namespace Game.Production;

public sealed partial class ProductionObjectManager
{
    SceneNode? carrier;
    SceneNode? groundHome;

    /// <summary>The tiles of the field, which grow and turn with the figures. None where there is no field.</summary>
    public SceneNode? Ground { get; set; }

    /// <summary>
    /// The node that carries all figures while the field grows or turns. It stands where the acting one stood when that
    /// began, so that all find back to their squares.
    /// </summary>
    /// <param name="isNew">Otherwise there is none unless the field has been moved before.</param>
    public SceneNode? FindCarrier(ObjectListID attacker, bool isNew)
    {
        if (isNew)
        {
            if (carrier != null)
                carrier.Destroy();
            carrier = CreateEmptyObject("scaler");
            carrier.Transform.Position = GetSceneNode(attacker)?.Transform.Position ?? Vector3.Zero;
        }
        return carrier != null ? carrier : null;
    }

    public void Carry(IReadOnlyList<ObjectListID> ids)
    {
        foreach (var id in ids)
            GetSceneNode(id)?.SetParent(carrier);
        if (Ground == null || Ground.Parent == carrier)
            return;
        groundHome = Ground.Parent;
        Ground.SetParent(carrier);
    }

    public void PutDownGround()
    {
        if (Ground != null)
            Ground.SetParent(groundHome);
    }

    /// <summary>Puts the field back to its size and direction.</summary>
    public void ResetWorld()
    {
        if (carrier == null)
            return;
        foreach (var child in carrier.Children.ToArray())
            child.SetParent(child == Ground ? groundHome : WorldObject);
        carrier.Destroy();
        if (Ground != null)
            (Ground.Transform.LocalPosition, Ground.Transform.LocalScale, Ground.Transform.LocalAngles) = (Vector3.Zero, Vector3.One, Vector3.Zero);
    }
}
