/*
 * Gives a skill production its vocabulary of operations: objects, effects, skeletons, camera,
 * world, background, sound, damage and screen overlays. Each is virtual with a neutral body: one
 * that returns nothing does nothing, and one with a result throws NotImplementedException, so a
 * script can skip a visual step but can't go on with an invented answer. These bodies share no
 * state and call nothing, so order matters only to bodies that do work. The class also holds such
 * bodies for objects and motion, working through Manager, and the notes on those operations
 * describe them. A call through this type takes omitted arguments from these declarations,
 * whatever defaults an override states.
 */
using Game.Data.Model;

namespace Game.Production;

public partial class SkillProductionBase
{
    // Objects
    public virtual void CreateEmptyObject(ObjectListID newObjId, string name, float duration = 0) { }
    /// <summary>
    /// In the working body a null scale becomes Vector3.One and a null colour becomes white, which
    /// is why both are nullable: a plain default would mean size zero. A duration of 2.5 attaches a
    /// timer of 2.5 seconds, while zero or less attaches none. A template that doesn't load leaves
    /// the place as it was. Painting comes after SetObject because the colour is set through the
    /// id.
    /// </summary>
    public virtual void CreateObject(ObjectListID newObjId, string filePath, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, Color? startColor = null, float duration = 0) { }
    /// <summary>
    /// Valid indexes run from 0 to buTextureList.Count - 1; with two textures, 2 or -1 places
    /// nothing. The sprite's density is texture height over 960, so a texture 1920 high gets
    /// density 2 and still stands 960 units tall.
    /// </summary>
    public virtual void CreateBuObject(ObjectListID newObjId, int chaptureIndex, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, Color? startColor = null, float duration = 0) { }
    /// <summary>
    /// Throws rather than answering false, so a guard built on it stops the script instead of
    /// taking the other branch. The working body answers whether the place has a scene node.
    /// </summary>
    public virtual bool ObjectIsExist(ObjectListID objectId) => throw new NotImplementedException();
    public virtual bool ObjectIsExistByName(string objName) => throw new NotImplementedException();
    public virtual SceneNode? GetFindChildObject(ObjectListID objectId, string childName) => throw new NotImplementedException();
    public virtual SceneNode? GetWorld() => throw new NotImplementedException();
    public virtual void DestroyObject(ObjectListID objectId, float duration = 0) { }
    public virtual void DestroySceneNode(SceneNode? sceneNode, float duration = 0) { }
    public virtual void RemoveManageObject(ObjectListID objectId) { }
    /// <summary>
    /// The position is local to the parent. When the production faces right and the object may be
    /// mirrored, (2, 0, 1) is stored as (-2, 0, 1).
    /// </summary>
    public virtual void SetPosition(ObjectListID objectId, Vector3 pos) { }
    public virtual void SetAnchor(ObjectListID objectId, Vector2 anchorMax, Vector2 anchorMin) { }
    public virtual void SetAnchoredPosition(ObjectListID objectId, Vector2 pos) { }
    /// <summary>
    /// A null curve turns into CustomCurveSet.LINEAR in the working body; it is nullable because a
    /// default argument must be a compile-time constant.
    /// </summary>
    public virtual void Move(ObjectListID objectId, Vector3 addVec, float duration = 0, Ease? easingCurve = null, bool isJump = false, float jumpHeight = 0) { }
    public virtual void MoveToPosition(ObjectListID objectId, Vector3 pos, float duration = 0, Ease? easingCurve = null, bool isJump = false, float jumpHeight = 0) { }
    /// <summary>
    /// Whether relativePos is mirrored depends on objectId, not on relativeBaseId, so an object
    /// tied to another can read the same offset differently from a free one.
    /// </summary>
    public virtual void MoveToRelativePos(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null, bool isDefaultPos = false, bool isJump = false, float jumpHeight = 0, bool isSavePos = false) { }
    /// <summary>
    /// The working coroutine steps by v, then by -2v, then by 2v and so on, so the object stands at
    /// v, -v, v. The last step takes back the current side, which returns it to its start after any
    /// number of swings, even with a duration of zero. Because it goes through Move, vec is
    /// mirrored there.
    /// </summary>
    public virtual void ObjectMoveShake(ObjectListID objectId, Vector3 vec, float duration) { }
    /// <summary>
    /// Unlike the moves, this hands vec to Manager without mirroring it.
    /// </summary>
    public virtual void ObjectShake(ObjectListID objectId, Vector3 vec, float duration, float interval, Ease? easingCurve = null) { }
    public virtual void MoveB_Sprine(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 point, Vector3 endPos, float duration = 0, Ease? easingCurve = null) { }
    public virtual void MoveBezier(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 point1, Vector3 point2, Vector3 endPos, float duration = 0, Ease? easingCurve = null) { }
    /// <summary>
    /// Mirroring a turn keeps X and negates Y and Z, so (10, 20, 30) becomes (10, -20, -30).
    /// Negating X alone, as for positions, would not give the mirrored turn.
    /// </summary>
    public virtual void SetRotate(ObjectListID objectId, Vector3 degreeVec) { }
    public virtual void RotateAdd(ObjectListID objectId, Vector3 degreeVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void RotateAbs(ObjectListID objectId, Vector3 degreeVec, float duration = 0, Ease? easingCurve = null) { }
    /// <summary>
    /// Chains GetRotateToPosition into RotateAbs, which does the mirroring for the object. The
    /// angles must therefore go in as that method returns them; mirroring them beforehand would
    /// cancel it out.
    /// </summary>
    public virtual void RotateToPosition(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null) { }
    /// <summary>
    /// Works from the axis and angle between -X and the way to the point. A way of +X has no cross
    /// product with -X, so the Y axis stands in and the angle is 180 degrees. The dot product is
    /// clamped because rounding just past 1 would make Acos return NaN. A missing object or a way
    /// of zero length gives zero angles, before anything is normalized.
    /// </summary>
    public virtual Vector3 GetRotateToPosition(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos) => throw new NotImplementedException();
    /// <summary>
    /// Mirroring a size means a negative X: (1, 1, 1) is stored as (-1, 1, 1) on a mirrored object.
    /// </summary>
    public virtual void SetScale(ObjectListID objectId, Vector3 scaleVec) { }
    public virtual void ScaleAdd(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) { }
    /// <summary>
    /// The factor is passed on unmirrored, unlike in the other scale operations. A stored X of -1
    /// times 2 is -2 and stays mirrored; a negated factor would give 2 and lose the mirroring.
    /// </summary>
    public virtual void ScaleMul(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void ScaleAbs(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) { }
    /// <summary>
    /// Undoes the mirroring of SetScale, so a stored X of -1 reads as 1. An empty place gives a
    /// zero vector, not a size of one.
    /// </summary>
    public virtual Vector3 GetScale(ObjectListID objectId) => throw new NotImplementedException();
    public virtual void FlipObjectX(ObjectListID objectId) { }
    public virtual void SetIsReverseEnable(ObjectListID objectId, bool enable) { }
    /// <summary>
    /// Naming the same id twice unties the object, and a missing parent changes nothing. Tying
    /// replaces the object's own mirror flag with the parent's billboard flag, since the parent's
    /// negative X already flips what hangs below it.
    /// </summary>
    public virtual void SetParent(ObjectListID objectId, ObjectListID parentId) { }
    public virtual void SetParentToNode(ObjectListID objectId, ObjectListID parentId, string nodeName) { }
    public virtual void SetParentTargetAll(ObjectListID parentId) { }
    /// <summary>
    /// Always switches the object's mirror flag back on in the working body, so an earlier
    /// SetIsReverseEnable with false has to be repeated afterwards.
    /// </summary>
    public virtual void RemoveParent(ObjectListID objectId) { }
    public virtual void RemoveParentTargetAll() { }
    /// <summary>
    /// Both the skeleton and the object must exist before a follower is added. It follows once
    /// straight away, so the object is put on the bone without waiting for a later update.
    /// </summary>
    public virtual void SetFollowBone(ObjectListID objectId, ObjectListID followId, string followBoneName) { }
    public virtual void SetFollowBoneReverse(ObjectListID objectId) { }
    public virtual void RemoveFollowBone(ObjectListID objectId) { }
    public virtual void SetObjectEnable(ObjectListID objId, bool enable) { }
    /// <summary>
    /// The search includes the object itself and collects its matches before changing any.
    /// Otherwise, hiding an outer node would make a nested one of the same name inactive and drop
    /// it from the search.
    /// </summary>
    public virtual void SetObjectChildEnable(ObjectListID objId, string childName, bool enable) { }
    /// <summary>
    /// Skips the object itself and looks only below it, but includes inactive nodes, so it can also
    /// show what is hidden.
    /// </summary>
    public virtual void SetObjectChildEnableDeep(ObjectListID objId, string childName, bool enable) { }
    /// <summary>
    /// Subtracts world positions, then mirrors. Zero can mean that one of the two is missing as
    /// well as that they stand on the same spot.
    /// </summary>
    public virtual Vector3 GetToTargetRelativePos(ObjectListID objectId, ObjectListID targetId) => throw new NotImplementedException();
    /// <summary>
    /// Averages world positions, then mirrors: targets at (0, 0, 0) and (4, 0, 2) give (2, 0, 1),
    /// or (-2, 0, 1) when facing right.
    /// </summary>
    public virtual Vector3 GetTargetsCenterPos() => throw new NotImplementedException();
    /// <summary>
    /// Range squares are flat, so y becomes negative Z: square (1, 2) gives (1, 0, -2) times
    /// TILE_SPACE before mirroring. An index outside the range, or no range at all, gives zero.
    /// </summary>
    public virtual Vector3 GetRangePosPosOffset(int index) => throw new NotImplementedException();
    public virtual bool GetObjectSpecialSkillInfoEnable(ObjectListID objectId) => throw new NotImplementedException();
    /// <summary>
    /// Missing information gives a zero vector, the same as a real position at zero, so
    /// GetObjectSpecialSkillInfoEnable is what tells the two apart.
    /// </summary>
    public virtual Vector3 GetObjectSpecialSkillMovePosition(ObjectListID objectId) => throw new NotImplementedException();
    public virtual int GetObjectSpecialSkillNeedTurn(ObjectListID objectId) => throw new NotImplementedException();

    // Loading
    public virtual void preloadEffect(ObjectListID id, string name) { }
    /// <summary>
    /// Contains no yield, so it throws at the call itself and not at the first step of a coroutine.
    /// </summary>
    public virtual IEnumerator waitLoadEffect() => throw new NotImplementedException();
    /// <summary>
    /// Called without names it receives an empty array, but a bare null arrives as a null array.
    /// </summary>
    public virtual void preloadParticle(params string[] names) { }
    public virtual void preloadUIEffect(params string[] names) { }
    public virtual void preloadTexture(params string[] names) { }

    // Effects and particles
    public virtual void CreateEffect(ObjectListID newId, ObjectListID baseId, string effectName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, Color? startColor = null, float duration = 0, float startTime = 0, float speed = 1, bool loop = false, bool isBillboard = false, bool isParent = false) { }
    public virtual void CreateParticle(ObjectListID newId, ObjectListID baseId, string effectName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, float duration = 0, bool isParent = false) { }
    public virtual void SetEffectBillboardType(ObjectListID objectId, bool isEffectType) { }
    public virtual void SetEffectBillboardEnable(ObjectListID objectId, bool enable) { }
    public virtual void SetEffectGrayScale(ObjectListID objectId) { }
    public virtual void SetEffectHue(ObjectListID objectId, float hue) { }
    /// <summary>
    /// Shares its name with the float form, so the type of the second argument picks the overload.
    /// </summary>
    public virtual void SetEffectHue(ObjectListID objectId, Color baseColor) { }
    public virtual void SetEffectHueOffset(ObjectListID objectId, float hue) { }
    public virtual void SetEffectColor(ObjectListID objectId, Color color, float duration = 0) { }
    public virtual void SetEffectColorA(ObjectListID objectId, float alpha, float duration = 0) { }
    /// <summary>
    /// Entries may be null. The array has the type that ReplaceEffectTextures takes, so a result
    /// can be handed over as it is, gaps included.
    /// </summary>
    public virtual Texture?[] CloneEffectTextures(string effectName, float hue, bool isOffset = false) => throw new NotImplementedException();
    public virtual Texture SetTextureHue(Texture texture, float hue) => throw new NotImplementedException();
    public virtual Texture SetTextureHueOffset(Texture texture, float hueOffset) => throw new NotImplementedException();
    public virtual void ReplaceEffectTextures(ObjectListID objectId, Texture?[] textures) { }
    public virtual void ChangeEffectLayer(ObjectListID objectId, string layerName) { }
    public virtual void ChangeEffectBlendType(ObjectListID objectId, BlendType type) { }
    public virtual void SetEffectRenderQueueOffset(ObjectListID objectId, int queueOffset) { }
    public virtual void SetEffectSortingOrder(ObjectListID objectId, int order) { }
    public virtual void SetEffectZOffset(ObjectListID objectId, float zOffset) { }
    public virtual void SetEffectNodePosition(ObjectListID objectId, string nodeName, Vector3 pos) { }
    public virtual void SetEffectNodeScale(ObjectListID objectId, string nodeName, Vector3 scale) { }
    public virtual void SetParticleSpeed(ObjectListID objectId, float speed) { }
    public virtual void SetParticleTime(ObjectListID objectId, float time) { }
    public virtual void SetParticleReverse(ObjectListID objectId) { }
    public virtual void SetParticleSortingOrder(ObjectListID objectId, int order) { }
    public virtual void EndEmission(ObjectListID objectId) { }
    public virtual void SetEffectAnimeTime(ObjectListID objectId, float startTime) { }
    public virtual void SetEffectAnimeSpeed(ObjectListID objectId, float speed) { }

    // Skeletons
    public virtual void CreateSkelObject(ObjectListID objectId, int charId) { }
    public virtual void CreateSkelObject2D(ObjectListID objectId, int charId) { }
    /// <summary>
    /// Takes the same arguments as CreateSkelObject but returns a routine to be run. As it is no
    /// iterator, the exception comes at the call.
    /// </summary>
    public virtual IEnumerator CreateSkelObjectWithLoadResource(ObjectListID objectId, int charId) => throw new NotImplementedException();
    public virtual IEnumerator LoadSkelResource(int charId) => throw new NotImplementedException();
    /// <summary>
    /// The source comes first and the new id second, the reverse of CreateEffect, where the new id
    /// leads. Both have one type, so the compiler won't catch a swap.
    /// </summary>
    public virtual void CloneSkelObject(ObjectListID objectId, ObjectListID cloneNewId, float lifeTime = 0) { }
    public virtual void TracingSkelObject(ObjectListID objectId, float interval, float lifeTime, float duration, Color startColor) { }
    public virtual void StartSkelGhost(ObjectListID objectId, int maxGhost, float interval, float fadeTime, Color startColor) { }
    public virtual void EndSkelGhost(ObjectListID objectId) { }
    public virtual void SetSkelColor(ObjectListID objectId, Color endColor, float duration = 0) { }
    public virtual void SetSkelColorA(ObjectListID objectId, float alpha, float duration = 0) { }
    public virtual void SetSkelColorTargetAll(Color endColor, float duration = 0) { }
    public virtual bool isSkelDefaultShader(ObjectListID objectId) => throw new NotImplementedException();
    /// <summary>
    /// GetTargetsCenterPos relies on this and takes the smaller of the count and
    /// ObjectListIDBankMax.TARGET, so a larger count can't reach past the targets' places. An
    /// exception from here also ends that method.
    /// </summary>
    public virtual int GetTargetCount() => throw new NotImplementedException();
    public virtual void ChangeSkelDefaultShader(ObjectListID objectId) { }
    public virtual void ChangeSkelFillShader(ObjectListID objectId) { }
    public virtual void SetSkelFillColor(ObjectListID objectId, Color endColor, float duration = 0) { }
    public virtual void SetSkelFillAlpha(ObjectListID objectId, float alpha, float duration = 0) { }
    public virtual void ChangeSkelZOffsetShader(ObjectListID objectId) { }
    public virtual void SetSkelZOffset(ObjectListID objectId, float zOffset) { }
    public virtual void SetSkelSortingOrder(ObjectListID objectId, int order) { }
    public virtual void PlaySkelAnime(ObjectListID objectId, string animeName, bool loop = false, float startTime = 0, float speed = 1, float mixDuration = 0) { }
    public virtual void SetSkelPlaySpeed(ObjectListID objectId, float speed) { }
    public virtual void SetSkelPlayTime(ObjectListID objectId, float startTime) { }
    public virtual void SetSkelSlotAttachment(ObjectListID objectId, string slotName, string attachmentName) { }
    public virtual void ResetSkelSlotAttachment(ObjectListID objectId, string slotName) { }
    public virtual void SetSkelSkin(ObjectListID objectId, int index) { }
    public virtual void SetSkelVisible(ObjectListID objectId, bool visible) { }
    public virtual void SetCharacterShasowVisible(ObjectListID objectId, bool visible) { }
    public virtual void SetCharacterShasowVisibleTargetAll(bool visible) { }
    public virtual int GetCharacterPhylon(ObjectListID objectId) => throw new NotImplementedException();
    public virtual ElementAttribute.Type GetCharacterElementType(ObjectListID objectId) => throw new NotImplementedException();

    // Camera
    public virtual void CameraSetDefaultPosition(Vector3 defaultPos) { }
    public virtual void CameraSetPivotPoisition(Vector3 pos) { }
    public virtual void CameraSetPoisition(Vector3 pos) { }
    public virtual void CameraSetDistance(float distance, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMove(Vector3 addVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMovePivot(Vector3 addVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMovePivotAndCamera(Vector3 addVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMovePivotAndCameraToPoint(Vector3 vec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMovePivotAndCameraToRelativePos(ObjectListID targetId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null, bool isDefaultPos = false, bool isSavePos = false) { }
    public virtual void CameraMoveReset(float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMoveInitializePos(float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraMoveLockOnTarget(ObjectListID targetId, float duration = 0) { }
    public virtual void CameraMoveUnLockTarget() { }
    public virtual void CameraRotate(Vector3 addVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraRotatePivot(Vector3 addVec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraSetRotatePivot(Vector3 vec, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraRotateReset(float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraRotateLockOnTarget(ObjectListID targetId) { }
    public virtual void CameraRotateUnLockTarget() { }
    public virtual void CameraShake(float x, float y, float duration, float interval, Ease? easingCurve = null) { }
    public virtual void CameraBlur(bool enable, float alpha = 1) { }
    public virtual void CameraStartProduction(ObjectListID targetId, Vector3 pos, Vector3 rot, float distance, float duration = 0, Ease? easingCurve = null) { }
    public virtual void CameraEndProduction(float duration = 0, Ease? easingCurve = null, bool isRotOnly = false) { }
    /// <summary>
    /// Throws instead of returning a placeholder ratio, so camera distances can't be worked out
    /// from a false one.
    /// </summary>
    public virtual float CameraGetAspect() => throw new NotImplementedException();

    // World
    public virtual void SetupWorldScale(float duration = 0, Ease? easingCurve = null, bool withRotate = true) { }
    public virtual void ResetWorldScale(float duration = 0, Ease? easingCurve = null, bool withRotate = true) { }
    public virtual void SetupWorldRotate(float duration = 0, Ease? easingCurve = null) { }
    public virtual void ResetWorldRotate(float duration = 0, Ease? easingCurve = null) { }
    public virtual void SetTimeScale(float timeRate) { }
    public virtual void ResetTimeScale() { }
    public virtual void SetMapColor(Color color, float duration = 0, Ease? easingCurve = null, bool isSave = true) { }
    public virtual void ToDifferentDimension(params ObjectListID[] targetIds) { }
    public virtual void ToOriginalWorld(params ObjectListID[] targetIds) { }
    public virtual void SetIsDepthCameraMaskAddOpacityEffect(bool enable) { }
    public virtual void DeleteAllEffects() { }
    public virtual void CreateGround(ObjectListID newId, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null) { }

    // Background and fades
    public virtual void SetupDefaultBgColor(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom) { }
    public virtual void SetDefaultBgColor() { }
    /// <summary>
    /// Corners go row by row, top before bottom and left before right. All four are plain colours,
    /// so a wrong order still compiles. Passing a single colour selects the other overload.
    /// </summary>
    public virtual void SetBgColor(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom, float rotZ = 0, float scaleX = 1, bool isReverseX = false) { }
    public virtual void SetBgColor(Color bgColor) { }
    /// <summary>
    /// Returns a routine that may be null, so a caller that waits on it has to allow for null.
    /// SetBgColor, with the same four corners, returns nothing to wait for.
    /// </summary>
    public virtual Routine? SetBgColorFade(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom, float duration = 0) => throw new NotImplementedException();
    public virtual void SetBgImage(string? bgName) { }
    public virtual void SetBgImageFromAsset(string? bgName) { }
    public virtual void FadeStart(Color startColor, Color endColor, float duration = 0, Ease? easingCurve = null) { }
    public virtual void FadeStartFromCurrent(Color endColor, float duration = 0, Ease? easingCurve = null) { }
    public virtual void FadeFlash(Color flashColor, float startDuration, float interval, float endDuration) { }
    public virtual Color GetComplementaryColor(Color baseColor) => throw new NotImplementedException();
    public virtual Color GetAnalogousColor(Color baseColor, float offsetHue) => throw new NotImplementedException();

    // Sound
    public virtual void LoadSE(params int[] seIds) { }
    public virtual bool LoadVoice(int phylon, int index) => throw new NotImplementedException();
    /// <summary>
    /// The returned source is the handle for StopSE and the volume and pitch operations. Those
    /// accept null, so a result can be passed on without a check.
    /// </summary>
    public virtual SoundSource? PlaySE(int seId, float volume = 1, float pitch = 1, bool isLoop = false) => throw new NotImplementedException();
    public virtual SoundSource? PlayVoice(ObjectListID objectId, int index, float volume = 1) => throw new NotImplementedException();
    public virtual SoundSource? PlayVoiceByPhylon(int phylon, int index, float volume = 1) => throw new NotImplementedException();
    /// <summary>
    /// Returns no source, so the caller has no handle here to stop or adjust a single repeat.
    /// </summary>
    public virtual void PlaySERepeat(int seId, int count, float interval, float volume = 1, float pitch = 1) { }
    public virtual void StopSE(SoundSource? audioSource) { }
    public virtual void StopAllSE() { }
    public virtual void SetVolumeSE(SoundSource? audioSource, float volume) { }
    public virtual void SetVolumeSEFade(SoundSource? audioSource, float volume, float duration = 0) { }
    public virtual void SetPitchSE(SoundSource? audioSource, float pitch) { }

    // Damage and knock-back
    public virtual void ShowDamage(int index, int per, Vector3 offset = default) { }
    /// <summary>
    /// Inside this overload attackerID is the argument and hides the class member that
    /// GetRangePosPosOffset mirrors by. Without the leading id, as in ShowDamage(2, 50), the other
    /// overload is chosen with index 2 and per 50.
    /// </summary>
    public virtual void ShowDamage(ObjectListID attackerID, int index, int per, Vector3 offset = default) { }
    public virtual void ShowDamageTargetAll(int per, bool isRandom = false) { }
    public virtual void ShowWorldBossTotalDamage(int damage, bool isFixed = false) { }
    public virtual void BlowTarget(int index) { }
    public virtual void BlowTargetAll() { }
    public virtual void ReturnBlowTarget(int index) { }
    public virtual void ReturnBlowTargetAll() { }

    // What lies over the screen
    public virtual float CreateUIEffect(ObjectListID newId, string effectName, string? clipName = null, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, float alpha = 1, float duration = 0, float startTime = 0, float speed = 1, bool loop = false) => throw new NotImplementedException();
    public virtual void FitToScreenSize(ObjectListID objId) { }
    public virtual float ChangeUIEffectClip(ObjectListID objId, string? clipName, float startTime = 0, float speed = 1, bool loop = false) => throw new NotImplementedException();
    public virtual void SetUIEffectTexture(ObjectListID objId, string childName, string textureName, bool isLoadAssetBundle = true) { }
    public virtual void SetUIEffectTextureFromAtlas(ObjectListID objId, string childName, string atlasName, string spriteName) { }
    public virtual void SetUIEffectColorA(ObjectListID objId, float alpha, float duration = 0) { }
    public virtual void SetUIEffectString(ObjectListID objId, string childName, string newText) { }
    public virtual void SetUIEffectButton(ObjectListID objId, string childName, int functionindex) { }
    public virtual void SetUIEffectButtonEnable(ObjectListID objId, bool enable) { }
    public virtual void SetUIEffectButtonInteractable(ObjectListID objId, bool interactable) { }
    public virtual void SetUIEffectSortingOrder(ObjectListID objId, int order) { }
    public virtual void ChangeMaterial(ObjectListID objId, Material material) { }
    public virtual void SetUIScrollVerticalPosition(ObjectListID objId, float pos) { }
    /// <summary>
    /// Its routine is declared as never null, unlike that of SetBgColorFade, so an override has to
    /// return one even if nothing needs loading.
    /// </summary>
    public virtual Routine LoadGachaCharacterIllust(string illustName) => throw new NotImplementedException();
    public virtual void CreateGachaCharacterIllust(ObjectListID newId, string illustName, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null, float alpha = 1) { }
    /// <summary>
    /// CreateBuObject shows pictures by their index in buTextureList. This body adds none, so the
    /// range of valid indexes stays as it was.
    /// </summary>
    public virtual void CaptureBU(int characterId) { }
    public virtual void NowLoadingStart() { }
    public virtual void NowLoadingEnd() { }
    public virtual string GetText(TextId textId) => throw new NotImplementedException();
    public virtual void SetupUICamera() { }
    /// <summary>
    /// Throws rather than reporting false, so a loop that polls for the button ends at its first
    /// check.
    /// </summary>
    public virtual bool IsBackButtonPress() => throw new NotImplementedException();
}
