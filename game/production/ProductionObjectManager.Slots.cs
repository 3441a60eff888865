namespace Game.Production;

public sealed partial class ProductionObjectManager
{
    bool isDifferentDimension;

    /// <summary>Puts a node into a place, where it stands now and on the layers of the present world. False if there is no such place.</summary>
    public bool SetObject(ObjectListID id, SceneNode? node)
    {
        if (getManageObject(id) is not { } place)
            return false;
        place.Initialize(node);
        setLayerAuto(node);
        return true;
    }

    /// <summary>Empties a place; the node stays as it is.</summary>
    public bool RemoveObject(ObjectListID id)
    {
        getManageObject(id)?.Reset();
        return getManageObject(id) is not null;
    }

    public void Clear()
    {
        foreach (var place in manageObjects)
            place.Reset();
    }

    public SceneNode? GetSceneNode(ObjectListID id) => getManageObject(id)?.SceneNode;

    /// <summary>Null beyond the table.</summary>
    public ProductionManageObject? getManageObject(ObjectListID id) => id >= 0 && (int)id < manageObjects.Length ? manageObjects[(int)id] : null;

    public bool getObjectIsCurve(ObjectListID id) => getManageObject(id) is { IsCurve: true };

    /// <summary>What has no place is always mirrored, as the camera is.</summary>
    public bool getObjectIsReverseEnable(ObjectListID id) => getManageObject(id) is not { IsReverseEnable: false };

    public void setObjectIsReverseEnable(ObjectListID id, bool enable)
    {
        if (getManageObject(id) is { } place)
            place.IsReverseEnable = enable;
    }

    public Vector3 getObjectDefaultPos(ObjectListID id) => getManageObject(id)?.DefaultPos ?? default;

    public void setObjectDefaultPos(ObjectListID id, Vector3 pos)
    {
        if (getManageObject(id) is { } place)
            place.DefaultPos = pos;
    }

    public Vector3 getObjectSavePos(ObjectListID id) => getManageObject(id)?.SavePos ?? default;

    public void SetObjectSavePos(ObjectListID id) => OnSlot(id, static place => place.SetSavePos());

    public Vector3 getObjectDefaultScale(ObjectListID id) => getManageObject(id)?.DefaultScale ?? default;

    public void ResetObjectTransform(ObjectListID id) => OnSlot(id, static place => place.ToDefaultTransform());

    public bool getObjectIsBillboard(ObjectListID id) => getManageObject(id) is { IsBillboard: true };

    /// <summary>Acts on what stands in a place; an empty one is passed over.</summary>
    public void OnSlot(ObjectListID id, Action<ProductionManageObject> action)
    {
        if (getManageObject(id) is { SceneNode: not null } place)
            action(place);
    }

    /// <summary>The places of a bank in which something stands.</summary>
    public IEnumerable<ObjectListID> Occupied(ObjectListID bank, int count) =>
        Enumerable.Range((int)bank, count).Select(id => (ObjectListID)id).Where(id => GetSceneNode(id) is not null);

    /// <summary>Goes over to the empty world, or back; what stands in places follows by <see cref="setLayerAuto"/>.</summary>
    public void setDifferentDimensionMode(bool isDifferent) => isDifferentDimension = isDifferent;

    public bool getIsDifferentDimensionMode() => isDifferentDimension;

    public void setLayer(SceneNode node, int layer)
    {
        foreach (var below in node.WithDescendants())
            below.Layer = layer;
    }

    /// <summary>Brings all that is drawn below a node into the present world.</summary>
    public void setLayerAuto(SceneNode? node)
    {
        foreach (var renderer in node?.GetAllInTree<Renderer>() ?? [])
            renderer.Node.Layer = StageLayers.Translate(renderer.Node.Layer, isDifferentDimension);
    }
}
