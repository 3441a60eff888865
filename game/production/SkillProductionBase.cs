namespace Game.Production;

/// <summary>
/// One production: how a command, a death or a draw of the lottery is shown. It is a timeline of operations on numbered
/// places, written for somebody who faces left, and mirrored for others. Characters' own timelines are classes of their
/// own; scripts use the same operations.
/// </summary>
public partial class SkillProductionBase : Component
{
    protected const float SE_VOLUME_MAX = 1;
    protected const float TILE_SPACE = 1 + Define.GROUND_TILE_MARGIN;
    protected const float CHARA_DEFAULT_SCALE = IStageFigure.Size;

    protected static readonly Vector3 SKEL_DEFAULT_SCALE = new(CHARA_DEFAULT_SCALE);

    const float FramesPerSecond = 60;
    const int FramesToFocus = 20;

    readonly List<Routine> coroutineStack = [];
    readonly List<SkillProductionBase> partners = [];
    bool isPrepared;
    bool hasActed;
    bool hasExited;
    bool isMainProduction = true;
    bool finishedFlag = true;
    float attackerScale = 1;

    /// <summary>The place of who acts; a chain's partners have others than the first.</summary>
    protected ObjectListID attackerID { get; private set; }

    /// <summary>Which partner of a chain this is.</summary>
    protected int attackerIndex { get; private set; }

    /// <summary>Whether the field grows and turns towards who acts.</summary>
    protected bool isScaleProduction { get; private set; }

    /// <summary>Whether all is mirrored.</summary>
    protected bool isDirectionRight { get; private set; }

    /// <summary>The stage that has made this, and on which it plays.</summary>
    protected internal ProductionObjectManager Manager { get; internal set; } = null!;

    /// <summary>Played and over, or not played yet.</summary>
    public bool IsFinished() => finishedFlag;

    /// <summary>Whether it has shown how the action takes its targets to other squares. Otherwise that is shown after it.</summary>
    public virtual bool MovesTargets => false;

    /// <summary>Its end clears the stage.</summary>
    public bool IsMainProduction() => isMainProduction;

    /// <summary>Starts steps that run beside the timeline and end with it. The first one runs inside this call.</summary>
    public virtual Routine StartSubCoroutine(IEnumerator steps)
    {
        var routine = StartRoutine(steps);
        coroutineStack.Add(routine);
        return routine;
    }

    public virtual void StopSubCoroutine(Routine routine) => routine.Stop();

    public virtual void StopAllSubCoroutine()
    {
        foreach (var routine in coroutineStack)
            routine.Stop();
        coroutineStack.Clear();
    }

    /// <summary>A wait in game time, to be yielded; 0 is the next frame.</summary>
    /// <param name="unscale">It takes no longer in slow motion.</param>
    public virtual Delay WaitFrame(int frame, bool unscale = false) =>
        Delay.Seconds(frame / (double)FramesPerSecond * (unscale ? BattleHelper.GetTimeRate() : 1));

    /// <summary>Frames as seconds.</summary>
    public static float Frame(float frame) => frame / FramesPerSecond;

    /// <summary>Ends the production with the next frame. The present step still runs on; what moves by itself comes to its end.</summary>
    public virtual void Exit(bool isStopSE = false)
    {
        StopAllRoutines();
        foreach (var partner in partners)
            Manager.ExitProduction(partner);
        hasExited = true;
        // Where the whole scene goes, nothing runs any more.
        finishedFlag = !Node.ActiveInHierarchy;
        if (!finishedFlag)
            StartRoutine(End());
        if (isStopSE)
            StopAllSE();

        IEnumerator End()
        {
            yield return null;
            finishedFlag = true;
        }
    }

    internal void Play(
        ObjectListID attacker, int index, bool isMain, bool isScale, IReadOnlyDictionary<ObjectListID, SpecialSkillInfo>? specialSkillInfoList)
    {
        (attackerID, attackerIndex, isMainProduction, isScaleProduction) = (attacker, index, isMain, isScale);
        if (isMain)
            Manager.SpecialSkillInfoList = specialSkillInfoList ?? new Dictionary<ObjectListID, SpecialSkillInfo>();
        setupProductionCharacter();
        if (isMain && isScale && Manager.GetSceneNode(attacker) is { } node)
            attackerScale = node.Transform.LocalScale.Y;
        finishedFlag = false;
        // Where nothing runs, because the stage is switched off, nobody has to wait for it either.
        finishedFlag = StartRoutine(Run()).IsDone && !hasExited;
    }

    /// <summary>Lets who acts look at the target, and the whole production with them.</summary>
    protected virtual void setupProductionCharacter()
    {
        if (FindFigure(attackerID) is not { FacesRight: var facesRight })
            return;
        var isBehind = isMainProduction ? Manager.WorldData.ShouldReverseCharacterDirection() : IsTargetBehind(facesRight);
        if (isBehind)
            FlipObjectX(attackerID);
        isDirectionRight = facesRight != isBehind;
    }

    /// <summary>Loads the sounds that will be heard.</summary>
    protected virtual void Preparation_Se() { }

    protected virtual void Preparation_Bg()
    {
        defaultBGColors = DefaultBackground;
        PaintBackground(defaultBGColors);
    }

    protected virtual void Preparation_Character() { }

    /// <summary>The camera finds back to who acts. A special command begins there: its timeline leads the eye on from him.</summary>
    protected virtual void Preparation_Camera()
    {
        if (ProductionCamera.Find() is not { } camera || Manager.GetSceneNode(ObjectListID.ATTACKER) is not { } attacker)
            return;
        camera.setDefaultTransform(attacker.Transform.Position);
        if (isScaleProduction)
            StartRoutine(Focus(camera, attacker.Transform.Position));
    }

    protected virtual void Preparation_Other() { }

    protected virtual IEnumerator Preparation()
    {
        Preparation_Se();
        Preparation_Bg();
        Preparation_Character();
        Preparation_Camera();
        Preparation_Other();
        yield break;
    }

    /// <summary>The timeline. Its last step calls <see cref="Exit"/>.</summary>
    protected virtual IEnumerator Action()
    {
        yield return null;
    }

    /// <summary>Plays another production as a part of this one, with which it ends.</summary>
    protected void PlayPartner(SkillProductionBase? partner, ObjectListID attacker, int index)
    {
        if (partner is null)
            return;
        partners.Add(partner);
        Manager.PlayProduction(partner, attacker, index, isMain: false);
    }

    /// <summary>Moves something by and by, from share 0 to 1 of its way, as long as the production lasts. Without a duration it is there at once.</summary>
    protected Routine? Fade(float duration, Action<float> show, Ease? ease = null)
    {
        if (duration > 0)
            return StartSubCoroutine(Steps());
        show(1);
        return null;

        IEnumerator Steps()
        {
            for (var time = 0f; time < duration - Clock.Tolerance; time += Live.Clock.Delta)
            {
                show(Or(ease).At(time / duration));
                yield return null;
            }
            show(1);
        }
    }

    bool IsTargetBehind(bool facesRight)
    {
        var way = GetToTargetRelativePos(attackerID, ObjectListID.TARGET).X;
        return facesRight ? way < 0 : way > 0;
    }

    IEnumerator Run()
    {
        yield return StartRoutine(Prepare());
        if (isPrepared)
            yield return StartRoutine(Act());
        // Whoever comes here has failed, which has been logged, or leaves the end to what runs beside the timeline.
        foreach (var routine in hasActed ? coroutineStack.ToArray() : [])
            yield return routine;
        if (hasActed)
            Log.Warn($"{Name} has not come to its end.");
        Exit();
    }

    IEnumerator Prepare()
    {
        yield return Preparation();
        if (ResourceLoader.Instance is { } loader)
            yield return Delay.Until(() => loader.IsLoadEnd(isLoadAssetBundle: true));
        isPrepared = true;
    }

    /// <summary>
    /// The eye goes to who acts, and those whom the action doesn't concern leave the picture until it is over. The timeline
    /// begins meanwhile, so that nobody stands and waits for the camera.
    /// </summary>
    IEnumerator Focus(ProductionCamera camera, Vector3 place)
    {
        var duration = Frame(FramesToFocus);
        var others = Manager.Occupied(ObjectListID.NON_TARGET, ObjectListIDBankMax.NON_TARGET).ToArray();
        camera.SetOutTo(place, duration, Ease.OutCubic);
        foreach (var other in others)
            FadeOther(other, shows: false, duration);
        yield return Delay.Seconds(duration);
        foreach (var other in others)
            Manager.GetSceneNode(other)?.SetVisible(false);
    }

    IEnumerator Act()
    {
        yield return Action();
        hasActed = true;
    }
}
