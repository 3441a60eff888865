/*
 * Finish first halts what still runs, then undoes world, time, colours and the acting figure. The
 * main production goes on to ClearStage, which resets the others and the camera before it empties
 * the slots. ResetCharacter and ResetOnlooker do the work for one slot each, and both end in Show.
 */
namespace Game.Production;

// How a production puts back what it has moved, wherever it was when it ended.
public partial class SkillProductionBase
{
    /// <summary>Restores the scene. Only the main production clears the stage: others may still play on it.</summary>
    internal void Finish()
    {
        StopAllRoutines();
        // A PlayCommand stopped above never reaches its own ReleaseGuest, so its guest is ended
        // here.
        Manager.EndGuests();
        foreach (var partner in partners)
            Manager.RemoveProduction(partner);
        ToOriginalWorld([attackerID, .. Manager.Occupied(ObjectListID.TARGET, ObjectListIDBankMax.TARGET)]);
        SetIsDepthCameraMaskAddOpacityEffect(false);
        ResetTimeScale();
        SetMapColor(Color.White);
        // Asked first because FindFader would otherwise create a fader only to clear it.
        if (Live.Find(FaderName) is not null)
            FadeStartFromCurrent(Color.Clear);
        ResetCharacter(attackerID);
        if (isMainProduction)
            ClearStage();
        foreach (var picture in buTextureList)
            picture.Destroy();
        finishedFlag = true;
    }

    void ClearStage()
    {
        Manager.ResetWorld();
        foreach (var character in Characters())
            ResetCharacter(character);
        foreach (var other in Manager.Occupied(ObjectListID.NON_TARGET, ObjectListIDBankMax.NON_TARGET))
            ResetOnlooker(other);
        CameraMoveInitializePos(easingCurve: CustomCurveSet.NO_CURVE);
        CameraRotateReset(easingCurve: CustomCurveSet.NO_CURVE);
        CameraShake(0, 0, 0, 0);
        CameraBlur(false);
        DeleteAllEffects();
        DestroyAll(ObjectListID.OTHER, ObjectListIDBankMax.OTHER);
        // The resets above find their objects by slot, so the slots are emptied only after them.
        Manager.Clear();
        // With null, GetTargetCount counts the squares of the range again.
        Manager.TargetCountFromSource = null;
    }

    /// <summary>
    /// Gathered in full before the caller's loop starts, so a reset can't disturb the walk.
    /// </summary>
    IEnumerable<ObjectListID> Characters() =>
        [.. Manager.Occupied(ObjectListID.HELPER, ObjectListIDBankMax.HELPER), .. Manager.Occupied(ObjectListID.TARGET, ObjectListIDBankMax.TARGET)];

    void ResetCharacter(ObjectListID id)
    {
        RemoveParent(id);
        ObjectShake(id, Vector3.Zero, 0, 0);
        Manager.ResetObjectTransform(id);
        if (FindSkeleton(id) is not { Skeleton: { } skeleton, Tracks: { } tracks })
            return;
        ChangeSkelDefaultShader(id);
        EndSkelGhost(id);
        Show(id);
        skeleton.ResetPictures();
        SetSkelSkin(id, 1);
        // Whoever idles in a loop already is left alone, so that the loop doesn't start over.
        if (tracks.Current(0) is not { Name: "base-idling", Loops: true })
            PlaySkelAnime(id, "base-idling", loop: true);
        tracks.TimeScale = 1;
    }

    void ResetOnlooker(ObjectListID id)
    {
        Show(id);
        RemoveParent(id);
        Manager.ResetObjectTransform(id);
    }

    void Show(ObjectListID id)
    {
        // The slot must be occupied. Something without a figure counts as not disabled and is
        // shown.
        Manager.GetSceneNode(id)!.SetVisible(FindFigure(id) is not { IsShowDisabled: true });
        SetSkelColor(id, Color.White);
    }
}
