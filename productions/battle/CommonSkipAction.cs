/*
 * Plays in a short form what is left of an action's result. Action copies the hits that are still
 * open, then goes through them in a fixed order: pushes together with damage, cures, cool time,
 * the states of the table, and at last what strengthens and what weakens. Steps that concern
 * nobody are passed over together with their wait. Hits come from the copy in rest, states from
 * the outcome that the manager holds, and both are asked through Any and Where for the targets
 * present.
 */
using Game.Battle;
using Game.Data.Battle.Tactical;

namespace Productions;

/// <summary>
/// Shows what an action has done as far as nobody has seen it yet: who is pushed, hit or healed, and the states that came.
/// It follows every other production, and stands for those that the player skips.
/// </summary>
public class CommonSkipAction : CommonAttackBase
{
    /// <summary>How each state is seen when it comes, in the order in which they follow one another.</summary>
    static readonly (Group.Id Group, string Effect, int Sound, float Pitch, Action<CommonSkipAction, ObjectListID> Adjust)[] States =
    [
        (Group.Id.Poison, "E032_0012", 4011, 1, FaceCamera),
        (Group.Id.Palsy, "E032_0016", 5011, 1, static (show, state) =>
        {
            FaceCamera(show, state);
            show.ScaleAbs(state, V(0.75f, 1, 0.75f));
            show.SetPosition(state, V(0, 0.3f, 0.35f));
        }),
        (Group.Id.Sleep, "E032_0014", 9106, 1, FollowEyes),
        (Group.Id.Seal, "E032_0018", 57, 0.5f, FaceCamera),
        (Group.Id.Confusion, "E032_0015", 7038, 1, FollowEyes),
        (Group.Id.Blind, "E032_0019", 7053, 1, FaceCamera),
        (Group.Id.Slow, "E032_0020", 9024, 2, FaceCamera),
        (Group.Id.Burn, "E032_0013", 3010, 1, FaceCamera),
        (Group.Id.Stun, "E032_0017", 9072, 1, FaceCamera),
        (Group.Id.CureInhibition, "E032_0021", 7052, 1, static (show, state) =>
        {
            // ShowState has already set an offset of 0.5 when it calls this, so the zero here
            // replaces it.
            show.SetEffectZOffset(state, 0);
            show.SetPosition(state, V(0, -0.1f, 0));
        }),
        (Group.Id.Shield, "E032_0022", 9101, 1, FaceCamera),
        (Group.Id.Barrier, "E032_0023", 4001, 0.7f, static (show, state) =>
        {
            show.SetPosition(state, V(0, 0.5f, 0.55f));
            FaceCamera(show, state);
        }),
        (Group.Id.Immunity, "E032_0024", 7049, 1, static (show, state) => show.SetScale(state, S(0.5f))),
    ];

    /// <summary>What makes stronger rises in a colour; what makes weaker is the same colour sinking.</summary>
    static readonly (Group.Id[] Up, Group.Id[] Down, string Effect)[] Colours =
    [
        ([Group.Id.ATKUp], [Group.Id.ATKDown], "E031_0014"),
        ([Group.Id.DEFUp], [Group.Id.DEFDown], "E031_0013"),
        ([Group.Id.SPDUp, Group.Id.MOVUp], [Group.Id.SPDDown, Group.Id.MOVDown], "E031_0011"),
        ([Group.Id.CRIPUp], [Group.Id.CRIPDown], "E031_0012"),
        ([Group.Id.CRIDUp], [Group.Id.CRIDDown], "E031_0015"),
    ];

    /// <summary>
    /// Heals and skid smoke add an index for each target, while the effects for states and colours
    /// use their one number for all targets in turn.
    /// </summary>
    readonly ObjectListID ef_buff_0 = EFFECT + 50, ef_debuff_0 = EFFECT + 60, ef_heal_0 = EFFECT + 70, par_smoke_0 = PARTICLE + 10;

    /// <summary>What nobody has seen when it begins.</summary>
    Hit[] rest = [];

    protected override IEnumerator Action()
    {
        // The copy keeps the answers of IsHurt, IsCured and IsQuickened the same to the end, even
        // if the manager's list changes while damage is shown. Without hits it is empty, and those
        // steps fall away.
        rest = [.. Manager.Hits?.Rest.Select(static left => left.Hit) ?? []];
        // This is started before the damage and waited for after it, so that push and blow are
        // seen together and take about 30 frames, not 60.
        var knockback = StartSubCoroutine(Knockback());
        if (Any(IsHurt))
        {
            HitEffect();
            BlowTargetAll();
            ShowDamageTargetAll(100);
            yield return WaitFrame(30);
            ReturnBlowTargetAll();
        }
        yield return knockback;

        if (Any(IsCured))
        {
            Heal(IsCured);
            ShowDamageTargetAll(100);
            yield return WaitFrame(30);
        }
        if (Any(IsQuickened))
        {
            Heal(IsQuickened);
            yield return WaitFrame(30);
        }
        // The wait is paid only for states that somebody got: two of them take 60 frames, and none
        // takes no time.
        foreach (var state in States)
            if (ShowState(state.Group, state.Effect, state.Sound, state.Pitch, state.Adjust))
                yield return WaitFrame(30);
        if (Any(unit => HasGot(unit, Group.BuffList)))
            yield return Rise();
        if (Any(unit => HasGot(unit, Group.DebuffList)))
            yield return Sink();
        Exit();
    }

    static void FaceCamera(CommonSkipAction show, ObjectListID state)
    {
        show.SetEffectBillboardEnable(state, true);
        show.SetEffectBillboardType(state, true);
    }

    /// <summary>
    /// This relies on target, which ShowState sets to the struck unit just before it calls the
    /// adjustment.
    /// </summary>
    static void FollowEyes(CommonSkipAction show, ObjectListID state) => show.SetFollowBone(state, show.target, "pos-eye");

    IEnumerator Knockback()
    {
        // Only targets for which a move is recorded slide. The array serves both for starting the
        // slides and for ending early, without sound or wait, when there are none.
        var pushed = PresentTargets().Where(i => GetObjectSpecialSkillInfoEnable(TARGET + i)).ToArray();
        foreach (var i in pushed)
            StartSubCoroutine(Slide(i));
        if (pushed.Length == 0)
            yield break;
        PlaySE(9004, SE_VOLUME_MAX, 1.5f);
        // The slides run on their own for 25 frames, and these 30 outlast them.
        yield return WaitFrame(30);
    }

    IEnumerator Slide(int i)
    {
        BlowTarget(i);
        MoveToPosition(TARGET + i, GetObjectSpecialSkillMovePosition(TARGET + i), F(25), Down30);
        CreateParticle(par_smoke_0 + i, TARGET + i, "common_brake_smoke", isParent: true);
        yield return WaitFrame(25);

        EndEmission(par_smoke_0 + i);
        ReturnBlowTarget(i);
    }

    void HitEffect()
    {
        PlaySE(1023, SE_VOLUME_MAX, 0.9f);
        foreach (var hit in Where(IsHurt))
        {
            CreateEffect(ef_hit_0, hit, "E012_0010", V(0, 0.7f, 0.2f), scale: S(0.75f), duration: F(30), speed: 2, isBillboard: true);
            CreateParticle(par_hit_0, hit, elementHitEffectName, V(0, 0.7f, 0.2f), scale: S(1.25f), duration: F(30));
        }
    }

    /// <summary>
    /// Serves cures and shortened cool times alike. The index counts those healed, not their
    /// places: if only the third target is healed, it still gets the first number. The light starts
    /// invisible and rises to half strength in 10 frames.
    /// </summary>
    void Heal(Func<Character, bool> isHealed)
    {
        PlaySE(7009, SE_VOLUME_MAX);
        PlaySE(7001, 0.3f * SE_VOLUME_MAX, 1.2f);
        foreach (var (i, healed) in Where(isHealed).Index())
        {
            CreateEffect(ef_heal_0 + i, healed, "E031_0002", rotDeg: V(20, 0, 0), scale: S(0.8f), startColor: C(1, 1, 1, 0), duration: F(30), speed: 1.5f);
            SetEffectZOffset(ef_heal_0 + i, 2);
            SetEffectColorA(ef_heal_0 + i, 0.5f, F(10));
        }
    }

    /// <summary>
    /// Shows one state on all who got it, with a single sound however many they are, and returns
    /// whether there was anybody, by which Action decides to wait.
    /// </summary>
    bool ShowState(Group.Id group, string effect, int sound, float pitch, Action<CommonSkipAction, ObjectListID> adjust)
    {
        // The targets are gathered into an array first, as the loop changes target while it goes
        // through them.
        var struck = Where(unit => HasGot(unit, [group])).ToArray();
        foreach (var unit in struck)
        {
            target = unit;
            CreateEffect(ef_buff_0, unit, effect, V(0, 0, 0.1f), duration: F(120), isParent: true);
            SetEffectZOffset(ef_buff_0, 0.5f);
            adjust(this, ef_buff_0);
            // The number is given up only after the adjustment, which still reaches the effect by
            // it. The next unit and the next state use the same number.
            RemoveManageObject(ef_buff_0);
        }
        if (struck.Length > 0)
            PlaySE(sound, SE_VOLUME_MAX, pitch);
        return struck.Length > 0;
    }

    /// <summary>
    /// Every colour shown adds 10 frames, and 35 follow at the end. For the last colour that makes
    /// 45, just the duration of its effect. The 35 are also waited if a state of BuffList has no
    /// colour here.
    /// </summary>
    IEnumerator Rise()
    {
        foreach (var (up, _, effect) in Colours)
            if (Colour(up, effect, ef_buff_0, 7026, 1, startTime: 0, speed: 1.5f))
                yield return WaitFrame(10);

        var regenerating = Where(unit => HasGot(unit, [Group.Id.AutoHeal])).ToArray();
        foreach (var unit in regenerating)
            CreateEffect(ef_buff_0, unit, "E031_0018", V(0, 0.7f, 0.1f), scale: S(0.8f), speed: 1.25f, isBillboard: true);
        if (regenerating.Length > 0)
        {
            PlaySE(7001, 0.8f * SE_VOLUME_MAX, 1.5f);
            yield return WaitFrame(10);
        }
        yield return WaitFrame(35);
    }

    IEnumerator Sink()
    {
        // The effect starts at its frame 60 and runs backwards at speed 1.5, so it is back at its
        // beginning after 40 of the 45 frames it lasts.
        foreach (var (_, down, effect) in Colours)
            if (Colour(down, effect, ef_debuff_0, 7039, 1.25f, startTime: F(60), speed: -1.5f))
                yield return WaitFrame(10);
        yield return WaitFrame(35);
    }

    /// <summary>
    /// Several groups can share a colour, as speed and movement do. A unit with both is still found
    /// once and gets one effect.
    /// </summary>
    bool Colour(Group.Id[] groups, string effect, ObjectListID place, int sound, float pitch, float startTime, float speed)
    {
        var changed = Where(unit => HasGot(unit, groups)).ToArray();
        foreach (var unit in changed)
            CreateEffect(place, unit, effect, V(0, 0, 0.1f), scale: S(2.5f), duration: F(45), startTime: startTime, speed: speed);
        if (changed.Length > 0)
            PlaySE(sound, SE_VOLUME_MAX, pitch);
        return changed.Length > 0;
    }

    bool IsHurt(Character unit) => Array.Exists(rest, hit => hit.On == unit && hit.Kind == HitKind.Damage);

    bool IsCured(Character unit) => Array.Exists(rest, hit => hit.On == unit && hit.Kind == HitKind.Cure);

    /// <summary>
    /// A cool time entry with amount 0 changes nothing, and so is not shown as a healing.
    /// </summary>
    bool IsQuickened(Character unit) => Array.Exists(rest, hit => hit.On == unit && hit.Kind == HitKind.CoolTime && hit.Amount != 0);

    /// <summary>Nobody sees what comes over the fallen.</summary>
    bool HasGot(Character unit, IReadOnlyList<Group.Id> groups) =>
        !unit.IsDead && Manager.Hits?.Outcome.States.Exists(change => change.On == unit && groups.Any(change.State.IsEqual)) == true;

    bool Any(Func<Character, bool> condition) => Where(condition).Any();

    /// <summary>The places of all targets of which something holds.</summary>
    IEnumerable<ObjectListID> Where(Func<Character, bool> condition) => PresentTargets()
        .Select(i => TARGET + i)
        .Where(place => FindFigure(place)?.Unit is { } unit && condition(unit));
}
