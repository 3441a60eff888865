/*
 * Puts copies of interface templates and unit illustrations on the front canvas and lets a scene
 * script alter them afterwards by ObjectListID. Creation runs from LoadTemplate to LayOver, which
 * stores the copy with Manager under the given id; Play then starts its clip if it is an animated
 * effect. Later calls look the id up again, so an object has to be created before it can be
 * changed, and they act on whatever holds the id at that moment. Buttons report back through
 * OnCommandSelect, and captured pictures gather in buTextureList.
 */
using Game.Chara;

namespace Game.Production;

// What lies over the screen in the presentations of a menu's scenes: animated parts of the interface, illustrations, buttons.
public partial class SkillProductionBase
{
    const string StandInIllustration = "1001_01_01";

    /// <summary>
    /// Kept in the order of capture. CaptureBU adds nothing when it gets no picture, so after three
    /// calls of which the second failed, the third picture is at index 1.
    /// </summary>
    readonly List<Texture> buTextureList = [];

    /// <summary>
    /// Uses the same "UI/" path as CreateUIEffect, so both take the same bare effect names.
    /// </summary>
    public virtual void preloadUIEffect(params string[] names)
    {
        foreach (var name in names)
            ResourceLoader.Instance?.LoadRequest<SceneNode>("UI/" + name, isLoadAssetBundle: false);
    }

    /// <summary>Lays an animated template over the screen and returns how long its clip takes.</summary>
    /// <param name="clipName">None is the template's default clip.</param>
    /// <param name="duration">0: as long as its animation plays.</param>
    public virtual float CreateUIEffect(
        ObjectListID newId, string effectName, string? clipName = null, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null,
        float alpha = 1, float duration = 0, float startTime = 0, float speed = 1, bool loop = false)
    {
        // Without a template the id keeps what it had, and the caller gets 0 as the time to wait.
        if (LoadTemplate("UI/" + effectName) is not { } template)
            return 0;
        // The scale is nullable because a default Vector3 would be zero and shrink the effect to
        // nothing.
        var effect = LayOver(template, newId, pos, rotDeg, scale ?? Vector3.One);
        LiveFor(effect, duration);
        // An effect without a CanvasGroup ignores alpha; none is added here, unlike for
        // illustrations.
        if (effect.GetInTree<CanvasGroup>() is { } group)
            group.Alpha = alpha;
        return Play(effect, clipName, startTime, speed, loop);
    }

    /// <summary>
    /// Anchors in opposite corners and no offsets make the rectangle fill its parent, which for
    /// objects from LayOver is the front canvas.
    /// </summary>
    public virtual void FitToScreenSize(ObjectListID objId) => OnRect(objId, static rect =>
        (rect.AnchorMin, rect.AnchorMax, rect.OffsetMin, rect.OffsetMax) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero));

    public virtual float ChangeUIEffectClip(ObjectListID objId, string? clipName, float startTime = 0, float speed = 1, bool loop = false) =>
        Manager.GetSceneNode(objId) is { } effect ? Play(effect, clipName, startTime, speed, loop) : 0;

    /// <summary>
    /// The id is looked up only when the picture has arrived, so the picture goes to whatever holds
    /// the id by then.
    /// </summary>
    public virtual void SetUIEffectTexture(ObjectListID objId, string childName, string textureName, bool isLoadAssetBundle = true) =>
        ResourceLoader.Instance?.LoadCoroutine<Sprite>(textureName, isLoadAssetBundle, picture => SetPicture(objId, childName, picture));

    public virtual void SetUIEffectTextureFromAtlas(ObjectListID objId, string childName, string atlasName, string spriteName) =>
        SetPicture(objId, childName, Live.Resources.Load<Sprite>(atlasName, spriteName));

    public virtual void SetUIEffectColorA(ObjectListID objId, float alpha, float duration = 0)
    {
        // The fade starts from the present alpha: from 1 to 0, a share of 0.25 gives 0.75. It
        // holds on to this group, even if the id passes to another object meanwhile.
        if (Manager.GetSceneNode(objId)?.GetInTree<CanvasGroup>() is { Alpha: var from } group)
            Fade(duration, share => group.Alpha = float.Lerp(from, alpha, share));
    }

    public virtual void SetUIEffectString(ObjectListID objId, string childName, string newText) =>
        OnNodes(objId, childName, node => node.GetComponent<Text>()?.Value = newText);

    /// <summary>Makes a button of it, whose taps the script hears of by a number.</summary>
    /// <param name="childName">The picture that looks pressed.</param>
    public virtual void SetUIEffectButton(ObjectListID objId, string childName, int functionindex) => Manager.OnSlot(objId, place =>
    {
        var button = place.SceneNode!.AddComponentWithCheck<Button>();
        button.SetButtonOnClick(() => OnCommandSelect(functionindex));
        // If several pictures bear the name, the last one counts; if none does, the button keeps
        // the target it has.
        if (place.SceneNode!.WithDescendants().LastOrDefault(node => node.Name == childName && node.GetComponent<Image>() is not null) is { } picture)
            button.Target = picture.GetComponent<Image>();
    });

    public virtual void SetUIEffectButtonEnable(ObjectListID objId, bool enable) => OnButton(objId, button => button.Enabled = enable);

    public virtual void SetUIEffectButtonInteractable(ObjectListID objId, bool interactable) => OnButton(objId, button => button.Interactable = interactable);

    public virtual void SetUIEffectSortingOrder(ObjectListID objId, int order) =>
        Manager.OnSlot(objId, place => place.SceneNode!.AddComponentWithCheck<Canvas>().Order = order);

    public virtual void ChangeMaterial(ObjectListID objId, Material material) =>
        Manager.OnSlot(objId, place => place.SceneNode!.GetComponent<Renderer>()?.SharedMaterial = material);

    /// <summary>0 is the lower end, 1 the upper one.</summary>
    public virtual void SetUIScrollVerticalPosition(ObjectListID objId, float pos) => Manager.OnSlot(objId, place =>
    {
        if (place.SceneNode!.GetComponent<ScrollView>() is { } view)
            view.Share = view.Share with { Y = pos };
    });

    /// <summary>Loads a unit's illustration; the routine can be waited for.</summary>
    public virtual Routine LoadGachaCharacterIllust(string illustName) => StartSubCoroutine(
        ResourceLoader.Instance!.LoadCoroutineImpl<SceneNode>($"Chara/Prefab/{illustName}", isLoadAssetBundle: true, static _ => { }));

    /// <summary>
    /// Falls back on StandInIllustration when the wanted one can't be had; if that is missing too,
    /// nothing is created and the id is left alone.
    /// </summary>
    public virtual void CreateGachaCharacterIllust(
        ObjectListID newId, string illustName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, float alpha = 1)
    {
        if ((LoadTemplate($"Chara/Prefab/{illustName}") ?? LoadTemplate($"Chara/Prefab/{StandInIllustration}")) is { } template)
            LayOver(template, newId, pos, rotDeg, scale ?? Vector3.One).AddComponentWithCheck<CanvasGroup>().Alpha = alpha;
    }

    /// <param name="face">0 is the plain one, 1 the happy one.</param>
    public virtual void SetGachaCharacterFace(ObjectListID objId, int face) => Manager.GetSceneNode(objId)?.GetInTree<CharaIllustController>()?.SetFace(face);

    /// <summary>Takes a picture of a unit's illustration, for <see cref="CreateBuObject"/>.</summary>
    public virtual void CaptureBU(int characterId)
    {
        if (CaptureBu.Run(characterId) is { } picture)
            buTextureList.Add(picture);
    }

    public virtual void NowLoadingStart() => NowLoading.Instance?.StartLoading();

    public virtual void NowLoadingEnd() => NowLoading.Instance?.EndLoading();

    public virtual string GetText(TextId textId) => TextManager.Get(textId);

    /// <summary>Lets the interface lie over what is on the screen already.</summary>
    public virtual void SetupUICamera() => UICamera.Instance?.setClearFlags(ClearMode.Nothing);

    public virtual bool IsBackButtonPress() => BackButtonControllerUtility.IsBackButtonPress;

    /// <summary>Somebody has tapped a button that <see cref="SetUIEffectButton"/> has made.</summary>
    protected virtual void OnCommandSelect(int functionIndex) { }

    static SceneNode? FrontCanvas => Live.Find("FrontCanvas");

    SceneNode LayOver(SceneNode template, ObjectListID id, Vector3 pos, Vector3 rotDeg, Vector3 scale)
    {
        var node = Live.Instantiate(template, FrontCanvas)!;
        Place(node, pos, rotDeg, scale);
        // Has to follow Place: on a node with a rectangle, x and y count from its anchors and not
        // as a plain position.
        node.Rect?.Anchored = new Vector2(pos.X, pos.Y);
        Manager.SetObject(id, node);
        return node;
    }

    static float Play(SceneNode effect, string? clipName, float startTime, float speed, bool loop)
    {
        if (effect.GetInTree<ClipPlayer>() is not { } clips)
            return 0;
        clips.Loops = loop ? true : null;
        // Every state is set, since with no clip name it isn't known here which one will play.
        foreach (var state in clips.States)
            (state.Time, state.Speed) = (startTime, speed);
        if (clipName is null)
            clips.Play();
        else
            clips.Play(clipName);
        // The length is passed on without allowing for startTime or speed, so a caller that
        // changes these must reckon the real time itself. An unknown clip name gives 0.
        return clipName is null ? clips.Length : clips[clipName]?.Length ?? 0;
    }

    void SetPicture(ObjectListID id, string childName, Sprite? picture)
    {
        // A picture that failed to load leaves the old one showing.
        if (picture != null)
            OnNodes(id, childName, node => node.GetComponent<Image>()?.Sprite = picture);
    }

    /// <summary>
    /// Looks on the object's own node, where SetUIEffectButton puts the button; without one the
    /// action is skipped.
    /// </summary>
    void OnButton(ObjectListID id, Action<Button> action) => Manager.OnSlot(id, place =>
    {
        if (place.SceneNode!.GetComponent<Button>() is { } button)
            action(button);
    });
}
