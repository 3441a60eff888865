using Game.Chara;

namespace Game.Production;

// Figures: their motions, colours and copies.
public partial class SkillProductionBase
{
    const string CharaLayer = "CharaLayer";
    const string ShaderFolder = "Shaders/Skel/";

    /// <summary>A copy that is asked for without a length lives for two frames.</summary>
    const float ShortestLife = 0.032f;

    /// <summary>Makes a figure of somebody whose drawing has been loaded.</summary>
    public virtual void CreateSkelObject(ObjectListID objectId, int charId) => PutFigure(objectId, charId, Manager.CreateEmptyObject("newCharacter"));

    /// <summary>The same over the screen.</summary>
    public virtual void CreateSkelObject2D(ObjectListID objectId, int charId)
    {
        var holder = Manager.CreateEmptyObject("newCharacter");
        holder.SetParent(FrontCanvas);
        holder.AddRect();
        holder.Transform.LocalPosition = Vector3.Zero;
        PutFigure(objectId, charId, holder);
    }

    /// <summary>To be yielded: loads the drawing first, if need be.</summary>
    public virtual IEnumerator CreateSkelObjectWithLoadResource(ObjectListID objectId, int charId)
    {
        if (SkelCharaInstanceManager.Instance?.GetCharaData(charId, useFlg: true) is null)
            yield return LoadSkelResource(charId);
        CreateSkelObject(objectId, charId);
    }

    /// <summary>To be yielded: until the drawing is there.</summary>
    public virtual IEnumerator LoadSkelResource(int charId)
    {
        if (SkelCharaInstanceManager.Instance is not { } figures)
            yield break;
        figures.LoadRequest(charId);
        yield return Delay.Until(() => figures.IsLoadEnd);
    }

    /// <summary>Leaves a copy that keeps the pose of this moment.</summary>
    public virtual void CloneSkelObject(ObjectListID objectId, ObjectListID cloneNewId, float lifeTime = 0)
    {
        if (FindSkeleton(objectId) is not { Tracks: { } tracks } source)
            return;
        var holder = Manager.CreateEmptyObject(source.Name + "clone", lifeTime);
        var copy = holder.AddComponent<SkeletonRenderer>();
        (copy.Plan, copy.SharedMaterial, copy.SortingOrder) = (source.Plan, source.SharedMaterial, source.SortingOrder);
        (copy.Skeleton!.Skin, copy.Skeleton.Tint) = (source.Skeleton!.Skin, source.Skeleton.Tint);
        if (tracks.Current(0) is { } shown)
        {
            var motion = copy.Tracks!.Set(0, shown.Name);
            (motion.Time, motion.MixSeconds) = (shown.Time, 0);
            copy.Tracks.Advance(0);
        }
        copy.Tracks!.TimeScale = 0;
        (holder.Transform.Position, holder.Transform.Rotation) = (source.Transform.Position, source.Transform.Rotation);
        holder.Transform.LocalScale = source.Transform.WorldScale;
        holder.Layer = source.Node.Layer;
        Manager.SetObject(cloneNewId, holder);
    }

    /// <summary>Lets a figure leave copies of itself behind for a while; each fades.</summary>
    public virtual void TracingSkelObject(ObjectListID objectId, float interval, float lifeTime, float duration, Color startColor)
    {
        var life = lifeTime > 0 ? lifeTime : ShortestLife;
        if (AddGhosts(objectId, (int)(life / Math.Max(interval, 1 / FramesPerSecond)) + 1, interval, 1 / life, startColor) is { } ghosts)
            Manager.StartRoutine(End());

        IEnumerator End()
        {
            yield return Delay.Seconds(duration);
            ghosts.Interval = float.PositiveInfinity;
            yield return Delay.Seconds(life);
            ghosts.Destroy();
        }
    }

    /// <summary>Lets a figure leave copies of itself behind until somebody ends it.</summary>
    public virtual void StartSkelGhost(ObjectListID objectId, int maxGhost, float interval, float fadeTime, Color startColor)
    {
        if (Manager.GetSceneNode(objectId)?.GetInTree<SkeletonGhosts>() is null)
            AddGhosts(objectId, maxGhost, interval, fadeTime, startColor);
    }

    public virtual void EndSkelGhost(ObjectListID objectId) => Manager.GetSceneNode(objectId)?.GetInTree<SkeletonGhosts>()?.Destroy();

    public virtual void SetSkelColor(ObjectListID objectId, Color endColor, float duration = 0)
    {
        if (FindSkeleton(objectId)?.Skeleton is { Tint: var from } skeleton)
            Fade(duration, share => skeleton.Tint = Color.Lerp(from, endColor, share));
    }

    public virtual void SetSkelColorA(ObjectListID objectId, float alpha, float duration = 0)
    {
        if (FindSkeleton(objectId)?.Skeleton is { } skeleton)
            SetSkelColor(objectId, skeleton.Tint.WithAlpha(alpha), duration);
    }

    public virtual void SetSkelColorTargetAll(Color endColor, float duration = 0) => OnTargets(target => SetSkelColor(target, endColor, duration));

    public virtual bool isSkelDefaultShader(ObjectListID objectId) => FindSkeleton(objectId)?.SharedMaterial?.Shader == Shader.Common;

    /// <summary>The figure looks as it was drawn; whatever filled it or brought it nearer is gone.</summary>
    public virtual void ChangeSkelDefaultShader(ObjectListID objectId) => FindSkeleton(objectId)?.SharedMaterial = null;

    /// <summary>From now on the figure can be filled with one colour.</summary>
    public virtual void ChangeSkelFillShader(ObjectListID objectId) => ChangeSkelShader(objectId, "SkeletonFill");

    public virtual void SetSkelFillColor(ObjectListID objectId, Color endColor, float duration = 0)
    {
        // It sets out from the figure's own colour, usually white, whatever filled it before.
        if (FindSkeleton(objectId) is { Material: { } material, Skeleton.Tint: var from })
            Fade(duration, share => material.Set("_FillColor", Color.Lerp(from, endColor, share)));
    }

    /// <summary>How much of the figure the colour covers, 0 to 1.</summary>
    public virtual void SetSkelFillAlpha(ObjectListID objectId, float alpha, float duration = 0)
    {
        if (FindSkeleton(objectId)?.Material is { } material && material.GetFloat("_FillAlpha") is var from)
            Fade(duration, share => material.Set("_FillAlpha", float.Lerp(from, alpha, share)));
    }

    /// <summary>From now on the figure can be brought nearer to the camera.</summary>
    public virtual void ChangeSkelZOffsetShader(ObjectListID objectId) => ChangeSkelShader(objectId, "SkeletonZOffset");

    public virtual void SetSkelZOffset(ObjectListID objectId, float zOffset) => OnMaterials(objectId, material => material.Set("_ZOffset", zOffset));

    public virtual void SetSkelSortingOrder(ObjectListID objectId, int order)
    {
        if (FindSkeleton(objectId) is not null)
            SetEffectSortingOrder(objectId, order);
    }

    public virtual void PlaySkelAnime(
        ObjectListID objectId, string animeName, bool loop = false, float startTime = 0, float speed = 1, float mixDuration = 0) => OnTracks(objectId, tracks =>
    {
        var motion = tracks.Set(0, animeName, loop);
        (motion.Time, motion.MixSeconds, tracks.TimeScale) = (startTime, mixDuration, speed);
    });

    /// <summary>0 keeps the pose. It stays so for the next motion, too, until that says otherwise.</summary>
    public virtual void SetSkelPlaySpeed(ObjectListID objectId, float speed) => OnTracks(objectId, tracks => tracks.TimeScale = speed);

    public virtual void SetSkelPlayTime(ObjectListID objectId, float startTime) => OnTracks(objectId, tracks =>
    {
        if (tracks.Current(0) is { } motion)
            motion.Time = startTime;
    });

    /// <summary>Puts another thing into a figure's hand, for example.</summary>
    public virtual void SetSkelSlotAttachment(ObjectListID objectId, string slotName, string? attachmentName) =>
        FindSkeleton(objectId)?.Skeleton?.SetPicture(slotName, attachmentName);

    public virtual void ResetSkelSlotAttachment(ObjectListID objectId, string slotName) => FindSkeleton(objectId)?.Skeleton?.ResetPicture(slotName);

    public virtual void SetSkelSkin(ObjectListID objectId, int index)
    {
        if (FindSkeleton(objectId)?.Skeleton is { Plan.Skins.Count: > 1 } skeleton)
            skeleton.Skin = index;
    }

    public virtual void SetSkelVisible(ObjectListID objectId, bool visible)
    {
        if (FindFigure(objectId) is not null)
            FindSkeleton(objectId)!.Node.SetVisible(visible);
    }

    /// <summary>All of a figure, with its shadow. A hidden one still moves and can be coloured.</summary>
    public virtual void SetSeen(ObjectListID objectId, bool isSeen) => Manager.OnSlot(objectId, place => place.SceneNode!.SetVisible(isSeen));

    public virtual void SetCharacterShasowVisible(ObjectListID objectId, bool visible) => FindFigure(objectId)?.SetShadowVisible(visible);

    public virtual void SetCharacterShasowVisibleTargetAll(bool visible) => OnTargets(target => SetCharacterShasowVisible(target, visible));

    public virtual int GetCharacterPhylon(ObjectListID objectId) => FindFigure(objectId)?.Status.phylon ?? 0;

    public virtual ElementAttribute.Type GetCharacterElementType(ObjectListID objectId) =>
        FindFigure(objectId)?.Status.attribute?.GetElementAttributeType() ?? ElementAttribute.Type.Normal;

    protected IStageFigure? FindFigure(ObjectListID id) => Manager.GetSceneNode(id)?.GetComponent<IStageFigure>();

    SkeletonRenderer? FindSkeleton(ObjectListID id) => Manager.GetSceneNode(id)?.GetInTree<SkeletonRenderer>();

    /// <summary>Figures on a page move, too.</summary>
    void OnTracks(ObjectListID id, Action<MotionTracks> action)
    {
        if ((FindSkeleton(id)?.Tracks ?? Manager.GetSceneNode(id)?.GetInTree<SkeletonImage>()?.Tracks) is { } tracks)
            action(tracks);
    }

    void PutFigure(ObjectListID id, int charId, SceneNode holder)
    {
        if (SkelCharaInstanceManager.Instance?.GetCharaData(charId, useFlg: true) is null)
        {
            Log.Warn($"The drawing of {charId} has not been loaded.");
            return;
        }
        var sprite = CharaSprite.Create(charId, holder);
        sprite.PlayMotion(Motion.Id.FX_WEAPON);
        sprite.PlayMotion(Motion.Id.FLUTTER);
        sprite.Node.SetLayerRecursively(CharaLayer);
        Manager.SetObject(id, holder);
    }

    SkeletonGhosts? AddGhosts(ObjectListID id, int most, float interval, float fadeSpeed, Color color)
    {
        if (FindSkeleton(id) is not { } skeleton)
            return null;
        var ghosts = skeleton.Node.AddComponent<SkeletonGhosts>();
        (ghosts.Most, ghosts.Interval, ghosts.FadeSpeed, ghosts.Color) = (most, interval, fadeSpeed, color);
        return ghosts;
    }

    void ChangeSkelShader(ObjectListID id, string name)
    {
        if (FindSkeleton(id)?.Material is { } material && Live.Resources.Load<Shader>(ShaderFolder + name) is { } shader)
            material.Shader = shader;
    }
}
