/*
 * Plays a burst of gunfire: the attacker leaps aside, takes aim, fires fifty shots and leaps back
 * after the bills have begun to fall. Action runs the loop and calls Fire, then two frames later
 * Hit with the same shot number. Both work out effect number, sound and damage from that number
 * alone, so they share no counter.
 */
namespace Productions;

/// <summary>A reminder of payment, in fifty copies. The bills come down by themselves.</summary>
public class ch5005_command1 : CommandProduction
{
    /// <summary>So many shots share a number: fifty could not be read.</summary>
    const int Volley = 5;

    /// <summary>
    /// Effect numbers come round again after Places shots, which is 50 frames. Bullets, hits and
    /// impacts start 30 numbers apart, so Places cannot exceed 30. Shots has to be a multiple of
    /// Volley, or the last shots would show no damage.
    /// </summary>
    const int Shots = 50, Places = 25;

    readonly ObjectListID ef_gun_flash_0 = EFFECT, ef_gun_bullet_0 = EFFECT + 10, ef_gun_hit_0 = EFFECT + 40, ef_gun_hit_impact_0 = EFFECT + 70,
        par_brake_0 = PARTICLE, par_bills_0 = PARTICLE + 1, oth_muzzle = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 30, 102, 3025, 9071);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0015", "E011_0005", "E012_0003", "E012_0005", "E005_0015");
        CreateEmptyObject(oth_muzzle, "oth_muzzle");
        SetParent(oth_muzzle, attacker);
        SetPosition(oth_muzzle, V(-1.4f, 0.445f, 0));
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        yield return LeapAside(GetToTargetRelativePos(attacker, target) + V(2.3f, 0, 0), par_brake_0);

        PlaySE(9071);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        yield return WaitFrame(20);

        yield return load;

        CameraMovePivotAndCameraToRelativePos(target, V(1.1f, 0.5f, 0), F(20), Down30);
        CameraSetDistance(8, F(20), Down30);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique21", loop: true, speed: 2, mixDuration: F(5));
        // One looping flash serves the whole burst, so it must be destroyed after the loop.
        CreateEffect(ef_gun_flash_0, oth_muzzle, "E021_0015", rotDeg: V(0, 0, 90), scale: S(0.1f), speed: 3, loop: true, isBillboard: true, isParent: true);
        BlowTargetAll();
        for (var i = 0; i < Shots; i++)
        {
            Fire(i);
            yield return WaitFrame(2);

            Hit(i);
        }
        DestroyObject(ef_gun_flash_0);
        PlaySE(102);
        CreateParticle(par_bills_0, target, "ch5005/ch5005_1_bills", V(0, 1.7f, 0));
        PlaySkelAnime(attacker, "attack-unique20", startTime: F(30), mixDuration: F(5));
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique22", loop: true, mixDuration: F(5));
        yield return WaitFrame(25);

        yield return LeapBack();
    }

    void Fire(int shot)
    {
        // Shots 0, 3, 6 and so on up to 48 are heard, 17 of the fifty.
        if (shot % 3 == 0)
            PlaySE(3025, 0.5f, Between(0.9f, 1.2f));
        CameraShake(0, 0.2f, F(5), F(1), ShakeLimitedDown);
        CreateEffect(ef_gun_bullet_0 + shot % Places, oth_muzzle, "E011_0005", rotDeg: V(0, 0, Between(-10, 10)), scale: V(-1, 0.1f, 0.1f),
            speed: 3, isBillboard: true, isParent: true);
    }

    void Hit(int shot)
    {
        var (hit, impact) = (ef_gun_hit_0 + shot % Places, ef_gun_hit_impact_0 + shot % Places);
        CreateEffect(hit, target, shot % 2 == 0 ? "E012_0003" : "E012_0005", V(Between(-0.5f, 0.5f), Between(0, 1), 0), V(0, 0, Between(0, 360)), S(0.5f),
            speed: 1.5f, isBillboard: true);
        // Shots 4, 9, 14 and so on up to 49 get past this, ten in all.
        if (shot % Volley != Volley - 1)
            return;
        CreateEffect(impact, hit, "E005_0015", scale: S(0.5f), startColor: C(1, 1, 1, 0.3f), speed: 3, isBillboard: true, isParent: true);
        DestroyChildren(impact, "null3", "null4");
        // Multiplied before dividing: 500 / 50 = 10, and ten volleys make 100. Volley / Shots on
        // its own would be 0 in integers.
        ShowDamageTargetAll(100 * Volley / Shots, isRandom: true);
    }
}
