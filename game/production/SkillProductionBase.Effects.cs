namespace Game.Production;

// Effects, which are animated, and particles: how they come, and how they look while they play.
public partial class SkillProductionBase
{
    const string EffectFolder = "Effect/3DEffect/Prefabs/";
    const string ParticleFolder = "Effect/Particle/Prefabs/";

    /// <summary>What strikes, bursts and shines is painted in strokes, whose materials are named so.</summary>
    const string StrokeMaterial = "strike_";

    /// <summary>So are those of particles that are nothing but the light of whoever acts.</summary>
    const string LightMaterial = "Own_";

    readonly List<ILoad> corList = [];

    /// <summary>The hue of strokes and lights to which a timeline gives no other colour. Without one they are as they were painted.</summary>
    protected virtual float? OwnHue => null;

    /// <summary>Loads an effect beside the timeline, so that its moment doesn't wait for it.</summary>
    public virtual void preloadEffect(ObjectListID id, string name) => Preload<SceneNode>(EffectFolder + name);

    public virtual void preloadParticle(params string[] names) => Preload<SceneNode>(names.Select(name => ParticleFolder + name));

    public virtual void preloadTexture(params string[] names) => Preload<Texture>(names);

    /// <summary>To be yielded: until all that was asked for is there, or has failed.</summary>
    public virtual IEnumerator waitLoadEffect()
    {
        foreach (var load in corList.ToArray())
            yield return load;
        corList.Clear();
    }

    /// <summary>Places an effect at something else, or ties it to that.</summary>
    /// <param name="duration">0: as long as its animation plays.</param>
    /// <param name="isBillboard">Whether it turns to the camera.</param>
    public virtual void CreateEffect(
        ObjectListID newId, ObjectListID baseId, string effectName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null,
        Color? startColor = null, float duration = 0, float startTime = 0, float speed = 1, bool loop = false, bool isBillboard = false, bool isParent = false)
    {
        if (Show(EffectFolder, effectName, duration) is not { } effect)
            return;
        effect.SetLayerForEffect(EffectLayer);
        Manager.SetObject(newId, effect);
        Animate(effect, startTime, speed, loop);
        var body = isBillboard && effect.Children is [{ } child, ..] ? child : null;
        effect.Transform.LocalScale = Vector3.One;
        PutAt(effect, body ?? effect, newId, baseId, pos, rotDeg, scale ?? Vector3.One, isParent, isMirrored: true);
        if (body is not null)
            TurnToCamera(body, isEffect: true);
        Paint(effect, newId, startColor ?? Color.White);
        TakeOwnHue(effect);
    }

    /// <summary>Places particles at something else, or ties them to that.</summary>
    /// <param name="duration">0: until the production ends.</param>
    public virtual void CreateParticle(
        ObjectListID newId, ObjectListID baseId, string effectName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, float duration = 0,
        bool isParent = false)
    {
        // Some timelines leave a part of the name open, for elements that have no particles.
        if (effectName == "" || Show(ParticleFolder, effectName, duration) is not { } particles)
            return;
        particles.SetLayerRecursively(EffectLayer);
        Manager.SetObject(newId, particles);
        var size = scale is { } given && given != Vector3.Zero ? given : Vector3.One;
        PutAt(particles, particles, newId, baseId, pos, rotDeg, size, isParent, isMirrored: false);
        TakeOwnHue(particles);
    }

    /// <summary>Turns something to the camera from now on.</summary>
    public virtual void SetEffectBillboardType(ObjectListID objectId, bool isEffectType) => Manager.OnSlot(objectId, place =>
    {
        if (place.SceneNode!.Children is [{ } body, ..])
            TurnToCamera(body, isEffectType);
    });

    public virtual void SetEffectBillboardEnable(ObjectListID objectId, bool enable) => Manager.OnSlot(objectId, place =>
    {
        if (place.SceneNode!.Children is not [{ } body, ..] || body.GetComponent<ObjectBillboard>() is not { } billboard)
            return;
        billboard.Enabled = enable;
        if (!enable)
            body.Transform.LocalAngles = Vector3.Zero;
    });

    public virtual void SetEffectGrayScale(ObjectListID objectId) => OnMaterials(objectId, material => material.Switch("GRAYSCALE", true));

    /// <summary>Gives everything the same hue, 0 to 1 around the colour circle.</summary>
    public virtual void SetEffectHue(ObjectListID objectId, float hue) => OnMaterials(objectId, material => SetHue(material, hue));

    public virtual void SetEffectHue(ObjectListID objectId, Color baseColor) => SetEffectHue(objectId, baseColor.ToHsv().Hue);

    /// <summary>Turns all hues by a share of the colour circle.</summary>
    public virtual void SetEffectHueOffset(ObjectListID objectId, float hue) => OnMaterials(objectId, material =>
    {
        material.Switch("SET_HUE", false);
        material.Switch("OFFSET_HUE", true);
        material.Set("_Hue", hue);
    });

    /// <summary>Fades the colour with which everything is multiplied.</summary>
    public virtual void SetEffectColor(ObjectListID objectId, Color color, float duration = 0) => Manager.SetEffectColor(objectId, color, duration);

    public virtual void SetEffectColorA(ObjectListID objectId, float alpha, float duration = 0) => Manager.SetEffectColorA(objectId, alpha, duration);

    public virtual void ChangeEffectLayer(ObjectListID objectId, string layerName) =>
        Manager.OnSlot(objectId, place => place.SceneNode!.SetLayerRecursively(layerName));

    public virtual void ChangeEffectBlendType(ObjectListID objectId, BlendType type)
    {
        ChangeEffectLayer(objectId, StageLayers.OfEffects(Manager.getIsDifferentDimensionMode()));
        OnMaterials(objectId, material => material.Shader = BlendShader.Of(type, material) ?? material.Shader);
    }

    public virtual void SetEffectRenderQueueOffset(ObjectListID objectId, int queueOffset) => OnMaterials(objectId, material => material.Queue += queueOffset);

    public virtual void SetEffectSortingOrder(ObjectListID objectId, int order) => Manager.OnTree<Renderer>(objectId, renderer => renderer.SortingOrder = order);

    /// <summary>Brings it nearer to the camera, or further away, without moving the picture.</summary>
    public virtual void SetEffectZOffset(ObjectListID objectId, float zOffset) => OnMaterials(objectId, material => material.Set("_DepthOffset", zOffset));

    public virtual void SetEffectNodePosition(ObjectListID objectId, string nodeName, Vector3 pos) =>
        OnNodes(objectId, nodeName, node => node.Transform.LocalPosition = pos);

    public virtual void SetEffectNodeScale(ObjectListID objectId, string nodeName, Vector3 scale) =>
        OnNodes(objectId, nodeName, node => node.Transform.LocalScale = scale);

    public virtual void SetParticleSpeed(ObjectListID objectId, float speed) =>
        Manager.OnTree<ParticleSystem>(objectId, particles => particles.TimeScale = speed);

    /// <summary>Lets so much of their time pass at once.</summary>
    public virtual void SetParticleTime(ObjectListID objectId, float time) => Manager.OnTree<ParticleSystem>(objectId, particles =>
    {
        particles.Advance(time);
        particles.Play();
    });

    /// <summary>Mirrors what the placing of particles can't: their depth, and the side on which they trail.</summary>
    public virtual void SetParticleReverse(ObjectListID objectId)
    {
        if (!IsMirrored(objectId))
            return;
        Manager.OnSlot(objectId, place => place.SceneNode!.Transform.LocalScale *= new Vector3(1, 1, -1));
        Manager.OnTree<ParticleSystem>(objectId, particles => particles.LengthScale = -particles.LengthScale);
    }

    public virtual void SetParticleSortingOrder(ObjectListID objectId, int order) =>
        Manager.OnTree<ParticleSystem>(objectId, particles => particles.SortingOrder = order);

    /// <summary>No new particles come; those that are there live on.</summary>
    public virtual void EndEmission(ObjectListID objectId) => Manager.OnTree<ParticleSystem>(objectId, particles => particles.Stop());

    public virtual void SetEffectAnimeTime(ObjectListID objectId, float startTime) => OnClips(objectId, state => state.Time = startTime);

    public virtual void SetEffectAnimeSpeed(ObjectListID objectId, float speed) => OnClips(objectId, state => state.Speed = speed);

    SceneNode? Show(string folder, string name, float duration)
    {
        if (LoadTemplate(folder + name) is not { } template)
            return null;
        var node = Manager.CloneObject(template)!;
        LiveFor(node, duration);
        return node;
    }

    /// <summary>What isn't tied to anything is placed in the world, and mirrored with it.</summary>
    /// <param name="sized">The node that gets the size.</param>
    /// <param name="isMirrored">Whether it is mirrored, too, when it is tied to something.</param>
    void PutAt(
        SceneNode node, SceneNode sized, ObjectListID id, ObjectListID baseId, Vector3 pos, Vector3 rotDeg, Vector3 scale, bool isTied, bool isMirrored)
    {
        if (!isTied)
            (pos, rotDeg, scale) = (Mirror(pos), MirrorTurn(rotDeg), Mirror(scale));
        else if (Manager.GetSceneNode(baseId) is { } parent)
        {
            Manager.setObjectIsReverseEnable(id, Manager.getObjectIsBillboard(baseId));
            node.SetParent(parent, keepWorld: false);
            if (isMirrored)
                (pos, rotDeg, scale) = (Mirror(pos, id), MirrorTurn(rotDeg, id), Mirror(scale, id));
        }
        (node.Transform.LocalPosition, node.Transform.LocalAngles, sized.Transform.LocalScale) = (pos, rotDeg, scale);
        if (!isTied && Manager.GetSceneNode(baseId) is { } at)
            node.Transform.LocalPosition += at.Transform.Position;
    }

    static void Animate(SceneNode effect, float startTime, float speed, bool loop)
    {
        if (effect.GetInTree<ClipPlayer>() is not { } clips)
            return;
        if (loop)
            clips.Loops = true;
        foreach (var state in clips.States)
            (state.Time, state.Speed) = (startTime, speed);
    }

    static void TurnToCamera(SceneNode body, bool isEffect)
    {
        var billboard = body.AddComponentWithCheck<ObjectBillboard>();
        (billboard.isEffect, billboard.Enabled) = (isEffect, true);
        billboard.TurnToCamera();
    }

    void TakeOwnHue(SceneNode effect)
    {
        if (OwnHue is not { } hue)
            return;
        foreach (var renderer in effect.GetAllInTree<Renderer>())
            if (renderer.SharedMaterial is { } shared && (shared.Name.StartsWith(StrokeMaterial) || shared.Name.StartsWith(LightMaterial)))
                SetHue(renderer.Material!, hue);
    }

    static void SetHue(Material material, float hue)
    {
        material.Switch("SET_HUE", true);
        material.Set("_Hue", hue);
    }

    void OnMaterials(ObjectListID id, Action<Material> action) => Manager.OnTree<Renderer>(id, renderer => action(renderer.Material!));

    void OnClips(ObjectListID id, Action<ClipState> action)
    {
        foreach (var state in Manager.GetSceneNode(id)?.GetInTree<ClipPlayer>()?.States ?? [])
            action(state);
    }

    void Preload<T>(params IEnumerable<string> paths) where T : EngineObject
    {
        if (ResourceLoader.Instance is { } loader)
            corList.AddRange(paths.Select(path => loader.LoadRequest<T>(path, isLoadAssetBundle: true)));
    }
}
