/*
 * Lets the figures from the attacker's place onward jump 10 aside and vanish, up to the first
 * empty place. Action loads the two take-off effects and starts MoveToNextArea for one figure
 * after another, 2 frames apart. As these routines take equally long, waiting for the last is
 * enough before Exit.
 */
namespace Productions;

/// <summary>The party leaps off the field, one after another, on its way to the next wave.</summary>
public class CommonNextArea : CommandProduction
{
    readonly ObjectListID ef_jump_impact_A_0 = EFFECT, ef_jump_impact_B_0 = EFFECT + 20;

    protected override void Preparation_Se() => LoadSE(27);

    protected override void Preparation_Camera() { }

    protected override IEnumerator Action()
    {
        SetIsDirectionRight(false);
        preloadEffect(ef_jump_impact_A_0, "E013_0001");
        preloadEffect(ef_jump_impact_B_0, "E011_0005");
        yield return waitLoadEffect();

        Routine? last = null;
        for (var i = 0; ObjectIsExist(attacker + i); i++)
        {
            last = StartSubCoroutine(MoveToNextArea(i));
            yield return WaitFrame(2);
        }
        if (last is not null)
            yield return last;
        Exit();
    }

    IEnumerator MoveToNextArea(int i)
    {
        var c = attacker + i;
        PlaySkelAnime(c, "base-jump", mixDuration: F(10));
        ScaleAbs(c, SKEL_DEFAULT_SCALE);
        yield return WaitFrame(18);

        PlaySE(27, SE_VOLUME_MAX, 1.5f);
        MoveToRelativePos(c, c, V(-10, 0, 0), F(20), isJump: true, jumpHeight: 3);
        LeaveBehind(ef_jump_impact_A_0 + i, c, "E013_0001", V(90, 0, 0), V(0.6f, 0.4f, 0.6f), speed: 2, isBillboard: false);
        LeaveBehind(ef_jump_impact_B_0 + i, c, "E011_0005", V(0, 0, 135), S(0.4f), speed: 1, isBillboard: true);
        yield return WaitFrame(20);

        // The jump takes the 20 frames just waited for, so the figure is hidden only when it has
        // arrived outside.
        SetSeen(c, false);
        yield return null;
    }

    /// <summary>
    /// The effect is created on the figure and then loses its parent, so it stays at the point of
    /// take-off while the figure flies on.
    /// </summary>
    void LeaveBehind(ObjectListID id, ObjectListID c, string effect, Vector3 turn, Vector3 scale, float speed, bool isBillboard)
    {
        CreateEffect(id, c, effect, rotDeg: turn, scale: scale, speed: speed, isBillboard: isBillboard, isParent: true);
        SetEffectZOffset(id, 0.1f);
        RemoveParent(id);
    }
}
