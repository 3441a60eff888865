/*
 * Runs one fixed scene for all plain attacks and leaves the gaps to derived classes. Action starts
 * the motion, calls Begin, waits for Swing, then shows the damage and calls Strike for sound and
 * effect. Everything is placed on the target directly, so neither the anchor nor the hit counter
 * of CommonAttackBase is used.
 */
namespace Productions;

/// <summary>The plainest attacks: a single blow from where one stands. It is white, whoever strikes; only its sparks tell the element.</summary>
public abstract class PlainAttack : CommonAttackBase
{
    /// <summary>Frames until the blow falls.</summary>
    protected virtual int Swing => 15;

    protected override float? OwnHue => null;

    protected override IEnumerator Action()
    {
        PlaySkelAnime(attacker, "attack1", speed: 1.25f);
        // Comes before the wait, so whatever it shows has the whole swing to be seen.
        Begin();
        yield return WaitFrame(Swing);

        SetSkelPlaySpeed(attacker, 3);
        // Skips ahead in the motion so that the blow snaps: to frame 25 with the usual swing of
        // 15, to 35 with the heavy one of 25.
        SetSkelPlayTime(attacker, F(Swing + 10));
        BlowTargetAll();
        ShowShare(100);
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        Strike();
        // Takes par_hit_0, so a Strike that adds particles needs another id.
        CreateParticle(par_hit_0, target, elementHitEffectName, V(0, 0.7f, 0), V(65, 0, 0), S(1.25f));
        yield return WaitFrame(30);

        Rest();
        yield return WaitFrame(13);

        Exit();
    }

    /// <summary>
    /// Empty by default; only attacks that show something before the blow fill it.
    /// </summary>
    protected virtual void Begin() { }

    /// <summary>
    /// Runs once, after the damage is already shown, so it must not show damage again.
    /// </summary>
    protected abstract void Strike();

    /// <param name="turn">The angle of a cut.</param>
    protected void Stroke(string name, Vector3 pos, float size, float speed, float turn = 0)
    {
        CreateEffect(ef_hit_0, target, name, pos, V(0, 0, turn), S(size), speed: speed, isBillboard: true);
        // Takes the colour out of the effect, which keeps the blow white for every element.
        SetEffectGrayScale(ef_hit_0);
    }
}

public class commonSlash : PlainAttack
{
    protected override void Strike()
    {
        PlaySE(2005, SE_VOLUME_MAX);
        Stroke("E011_0004", V(1, 1.75f, 0.7f), 0.5f, 1.5f, turn: 45);
    }
}

public class commonStab : PlainAttack
{
    protected override void Strike()
    {
        PlaySE(2006, SE_VOLUME_MAX);
        Stroke("E011_0004", V(2, 0.7f, 0), 0.75f, 1.5f);
    }
}

public class commonStrike : PlainAttack
{
    protected override void Strike()
    {
        PlaySE(1018, SE_VOLUME_MAX);
        Stroke("E012_0001", V(0, 0.7f, 0), 0.9f, 1.5f);
    }
}

public class commonHeavyStrike : PlainAttack
{
    /// <summary>
    /// Delays blow and damage by ten frames, and moves the jump in the motion along with them.
    /// </summary>
    protected override int Swing => 25;

    protected override void Strike()
    {
        PlaySE(1020, SE_VOLUME_MAX);
        PlaySE(1022, SE_VOLUME_MAX);
        Stroke("E012_0010", V(0, 0.7f, 0), 0.7f, 2);
        // Stroke has already taken ef_hit_0, so the ring needs the next id to appear beside it.
        CreateEffect(ef_hit_0 + 1, target, "E013_0004", V(0, 0.7f, 0), V(-90, 0, 0), S(0.35f), speed: 5, isBillboard: true);
    }
}

public class commonGun : PlainAttack
{
    protected override void Strike()
    {
        PlaySE(3027, SE_VOLUME_MAX);
        Stroke("E012_0010", V(0, 0.7f, 0), 0.75f, 2);
    }
}

/// <summary>A light gathers over whoever casts, and lights break out of the target.</summary>
public class commonMagic : PlainAttack
{
    /// <summary>
    /// par_hit_1 keeps the burst apart from the sparks that Action creates right after Strike.
    /// </summary>
    readonly ObjectListID ef_invocation_0 = EFFECT + 1, par_hit_1 = PARTICLE + 1;

    protected override void Begin()
    {
        PlaySE(7004, SE_VOLUME_MAX);
        PlaySE(7001, 0.5f * SE_VOLUME_MAX, 1.8f);
        CreateEffect(ef_invocation_0, attacker, "E021_0002", V(0, 1.25f, 0), scale: S(0.28f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_invocation_0, 2);
        SetEffectGrayScale(ef_invocation_0);
    }

    protected override void Strike()
    {
        PlaySE(3016, 0.6f * SE_VOLUME_MAX, 2);
        PlaySE(6006, SE_VOLUME_MAX);
        // Bypasses Stroke, which knows only one size for all axes; this light is twice as high as
        // wide, and isn't turned grey.
        CreateEffect(ef_hit_0, target, "E013_0003", scale: V(0.6f, 1.2f, 0.6f));
        CreateParticle(par_hit_1, target, "normalAttackMagic", scale: S(1.2f));
    }
}
