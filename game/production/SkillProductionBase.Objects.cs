namespace Game.Production;

// What stands in the places: how it comes, goes, and hangs together.
public partial class SkillProductionBase
{
    const string EffectLayer = "EffectLayer";

    /// <summary>In canvas units.</summary>
    const float IllustrationHeight = 960;

    /// <summary>A point to which others can be tied, or around which they turn.</summary>
    public virtual void CreateEmptyObject(ObjectListID newObjId, string name, float duration = 0)
    {
        var node = Manager.CreateEmptyObject(name, duration);
        Manager.SetObject(newObjId, node);
        node.Transform.LocalScale = Mirror(Vector3.One, newObjId);
    }

    /// <summary>Places a copy of any template.</summary>
    public virtual void CreateObject(
        ObjectListID newObjId, string filePath, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, Color? startColor = null,
        float duration = 0)
    {
        if (LoadTemplate(filePath) is not { } template)
            return;
        var node = Manager.CloneObject(template)!;
        Place(node, Mirror(pos, newObjId), MirrorTurn(rotDeg, newObjId), Mirror(scale ?? Vector3.One, newObjId));
        LiveFor(node, duration > 0 ? duration : null);
        Manager.SetObject(newObjId, node);
        Paint(node, newObjId, startColor ?? Color.White);
    }

    /// <summary>Places an illustration that <see cref="CaptureBU"/> has taken.</summary>
    public virtual void CreateBuObject(
        ObjectListID newObjId, int chaptureIndex, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, Color? startColor = null,
        float duration = 0)
    {
        if (chaptureIndex < 0 || chaptureIndex >= buTextureList.Count)
            return;
        CreateObject(newObjId, "UI/Prefabs/Gacha/CharaIllust/GachaBU_Common", pos, rotDeg, scale, startColor, duration);
        var picture = new Sprite(buTextureList[chaptureIndex]) { Density = buTextureList[chaptureIndex].Height / IllustrationHeight };
        Manager.OnTree<SpriteRenderer>(newObjId, renderer => renderer.Sprite = picture);
    }

    public virtual bool ObjectIsExist(ObjectListID objectId) => Manager.GetSceneNode(objectId) is not null;

    public virtual bool ObjectIsExistByName(string objName) => Live.Find(objName) is not null;

    public virtual SceneNode? GetFindChildObject(ObjectListID objectId, string childName) => Manager.GetSceneNode(objectId)?.Find(childName);

    public virtual SceneNode? GetWorld() => Manager.WorldObject;

    /// <summary>Ends what stands in a place, at the end of the frame or some seconds later.</summary>
    public virtual void DestroyObject(ObjectListID objectId, float duration = 0) => Manager.DestroyObject(objectId, duration);

    public virtual void DestroySceneNode(SceneNode? sceneNode, float duration = 0) => sceneNode?.Destroy(duration);

    /// <summary>Empties a place without touching what stood in it.</summary>
    public virtual void RemoveManageObject(ObjectListID objectId) => Manager.RemoveObject(objectId);

    /// <summary>Ties one thing to another, where it is. From now on it is mirrored as a part of that, not by itself.</summary>
    public virtual void SetParent(ObjectListID objectId, ObjectListID parentId)
    {
        if (objectId == parentId)
            RemoveParent(objectId);
        else if (Manager.GetSceneNode(parentId) is { } parent)
            Tie(objectId, parent, parentId);
    }

    public virtual void SetParentToNode(ObjectListID objectId, ObjectListID parentId, string nodeName)
    {
        if (GetFindChildObject(parentId, nodeName) is { } parent)
            Tie(objectId, parent, parentId);
    }

    public virtual void SetParentTargetAll(ObjectListID parentId) => OnTargets(target => SetParent(target, parentId));

    public virtual void RemoveParent(ObjectListID objectId) => Manager.OnSlot(objectId, place =>
    {
        place.IsReverseEnable = true;
        Manager.SetParentObject(place.SceneNode!);
    });

    public virtual void RemoveParentTargetAll() => OnTargets(RemoveParent);

    /// <summary>Keeps something on a bone of a figure.</summary>
    public virtual void SetFollowBone(ObjectListID objectId, ObjectListID followId, string followBoneName)
    {
        if (FindSkeleton(followId) is not { } skeleton || Manager.GetSceneNode(objectId) is not { } node)
            return;
        var follower = node.AddComponent<BoneFollower>();
        (follower.Target, follower.Bone) = (skeleton, followBoneName);
        follower.Follow();
    }

    public virtual void SetFollowBoneReverse(ObjectListID objectId) =>
        Manager.OnTree<BoneFollower>(objectId, follower => follower.FollowsMirror = !follower.FollowsMirror);

    public virtual void RemoveFollowBone(ObjectListID objectId) => Manager.GetSceneNode(objectId)?.GetInTree<BoneFollower>()?.DestroyNow();

    public virtual void SetObjectEnable(ObjectListID objId, bool enable) => Manager.OnSlot(objId, place => place.SceneNode!.Active = enable);

    /// <summary>Finds only what is switched on: it can hide, but not show.</summary>
    public virtual void SetObjectChildEnable(ObjectListID objId, string childName, bool enable) =>
        OnNodes(objId, childName, node => node.Active = enable);

    public virtual void SetObjectChildEnableDeep(ObjectListID objId, string childName, bool enable) => Manager.OnSlot(objId, place =>
    {
        foreach (var node in place.SceneNode!.WithDescendants().Skip(1).Where(node => node.Name == childName).ToArray())
            node.Active = enable;
    });

    void Tie(ObjectListID id, SceneNode parent, ObjectListID parentId) => Manager.OnSlot(id, place =>
    {
        place.IsReverseEnable = Manager.getObjectIsBillboard(parentId);
        place.SceneNode!.SetParent(parent);
    });

    void OnTargets(Action<ObjectListID> action)
    {
        foreach (var target in Manager.Occupied(ObjectListID.TARGET, ObjectListIDBankMax.TARGET))
            action(target);
    }

    /// <summary>Acts on all active nodes of a name on and below what stands in a place.</summary>
    void OnNodes(ObjectListID id, string name, Action<SceneNode> action) => Manager.OnSlot(id, place =>
    {
        foreach (var node in place.SceneNode!.WithDescendants().Where(node => node.Name == name && node.ActiveInHierarchy).ToArray())
            action(node);
    });

    static SceneNode? LoadTemplate(string path) => Live.Resources.Load<SceneNode>(path);

    static void Place(SceneNode node, Vector3 pos, Vector3 rotDeg, Vector3 scale) =>
        (node.Transform.LocalPosition, node.Transform.LocalAngles, node.Transform.LocalScale) = (pos, rotDeg, scale);

    /// <param name="seconds">0: as long as its animation plays. Null: until somebody takes it away.</param>
    static void LiveFor(SceneNode node, float? seconds)
    {
        if (seconds is { } time)
            node.AddComponent<TimeSuicide>().timeleft = time;
    }

    void Paint(SceneNode node, ObjectListID id, Color color)
    {
        foreach (var renderer in node.GetAllInTree<Renderer>())
            renderer.Material!.Set("_SecondaryColor", color);
        Manager.SetEffectColor(id, color, 0);
    }
}
