/*
 * Plays a command in which eight fires light up in a ring around the targets' centre and then fly
 * in one after another. Action builds the ring from pivots and anchors, calls Light for each fire
 * and starts a Strike for each, seven frames apart, so that several are in flight at once. The
 * fires are children of their anchors, so Strike moves the anchor and the fire comes along.
 */
namespace Productions;

/// <summary>Lights go on one by one, as at sea at night, and come in to land.</summary>
public class ch4006_command2 : CommandProduction
{
    /// <summary>
    /// Eight anchors fill OTHER + 2 to OTHER + 9 exactly; a ninth would take OTHER + 10, the id of
    /// the first pivot.
    /// </summary>
    readonly ObjectListID par_explosion_0 = PARTICLE, par_fire_0 = PARTICLE + 10, oth_target_center = OTHER + 1, oth_fire_0 = OTHER + 2,
        oth_fire_rot_0 = OTHER + 10;

    static readonly Color night = C(0.32f, 0.34f, 0.62f);

    /// <summary>In which order the fires strike, scattered as lights are at sea.</summary>
    static readonly int[] Strikes = [3, 7, 1, 5, 2, 6, 4, 0];

    protected override void Preparation_Se() => LoadSE(3001, 3023, 6007, 9038);

    protected override IEnumerator Action()
    {
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        for (var i = 0; i < Strikes.Length; i++)
        {
            PutAnchorOn(oth_fire_rot_0 + i, oth_target_center, name: "oth_fire_rot");
            PutAnchorOn(oth_fire_0 + i, oth_fire_rot_0 + i, V(0, 0.25f, 0), "oth_fire");
            // The pivot is turned before the anchor moves, so the same step of 2 leads each fire
            // another way. Eight times 45 closes the circle, so another number of fires needs
            // another angle.
            RotateAbs(oth_fire_rot_0 + i, V(0, -45 * i, 0));
            Move(oth_fire_0 + i, V(2, 0, 0));
        }
        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(24);

        var humming = PlaySE(9038, 0.5f);
        Vanish(24);
        SetMapColor(night, F(30));
        yield return WaitFrame(16);

        Light(0);
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(24), Down30);
        CameraSetDistance(8, F(24), Down30);
        for (var i = 1; i < Strikes.Length; i++)
        {
            Light(i);
            // The pauses shrink from 9 frames to 3.
            yield return WaitFrame(10 - i);
        }
        yield return WaitFrame(18);

        for (var i = 0; i < Strikes.Length; i++)
        {
            StartSubCoroutine(Strike(i));
            yield return WaitFrame(7);
        }
        // The last Strike started 7 frames ago and hits after 20, which leaves 33 for its
        // explosion.
        yield return WaitFrame(46);

        SetVolumeSEFade(humming, 0, F(30));
        StartSubCoroutine(Reappear(24));
        yield return Finish();
    }

    void Light(int fire)
    {
        PlaySE(3001);
        CreateParticle(par_fire_0 + fire, oth_fire_0 + fire, $"ch4006/ch4006_2_fire_ball_{elementName}", isParent: true);
        StartSubCoroutine(Hover(par_fire_0 + fire));
    }

    IEnumerator Strike(int blow)
    {
        // blow counts in order of time, fire names the place in the ring: blow 0 sends fire 3. Ids
        // go by fire, the sharing out of targets by blow.
        var fire = Strikes[blow];
        PlaySE(6007, 0.1f, 0.8f);
        // Aims at the first target this blow strikes, or at the centre if it strikes nobody.
        MoveToRelativePos(oth_fire_0 + fire, StruckBy(blow, Strikes.Length) is [var first, ..] ? target + first : oth_target_center, V(0, 0, 0), F(20), Up30);
        yield return WaitFrame(20);

        PlaySE(3023);
        EndEmission(par_fire_0 + fire);
        CreateParticle(par_explosion_0 + fire, oth_fire_0 + fire, $"ch4006/ch4006_2_{elementName}", V(0, 0.5f, 0), scale: S(0.7f));
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        StrikeInTurn(blow, Strikes.Length);
    }
}
