/*
 * Plays a roar that strikes the targets in two waves by their distance from the attacker. Action
 * lets him sleep, wakes him, sorts the targets into a near and a far group and calls BlowOff for
 * each group as its ring goes out. WayTo serves both the sorting and the direction of the push.
 */
namespace Productions;

/// <summary>He was asleep. Whoever woke him hears about it, and so does everybody else.</summary>
public class ch6011_command3 : CommandProduction
{
    readonly ObjectListID ef_impact_0 = EFFECT, ef_ring_0 = EFFECT + 1, par_roar_0 = PARTICLE, par_sleep_0 = PARTICLE + 1;

    protected override void Preparation_Se() => LoadSE(6001, 6008, 9028, 9092);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0005", "E013_0004");
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-sleep", loop: true, mixDuration: F(15));
        CreateParticle(par_sleep_0, attacker, "ch6008/ch6008_5_sleep", V(0.3f, 1.1f, 0), scale: S(0.35f));
        yield return WaitFrame(30);

        EndEmission(par_sleep_0);
        yield return WaitFrame(30);

        PlaySE(9028, 0.6f);
        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(4));
        CameraSetDistance(4, F(34), Up30);
        yield return WaitFrame(34);

        CameraSetDistance(9.5f, F(10), Down30);
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(3));
        yield return WaitFrame(5);

        PlaySE(9028, pitch: 0.7f);
        PlaySE(9092, 0.5f, 0.6f);
        PlaySE(6001, pitch: 0.7f);
        CameraShake(0, 0.3f, F(120), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, attacker, "E013_0005", V(0, 1, 0), V(90, 0, 0), S(1.2f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_impact_0, 10);
        CreateParticle(par_roar_0, attacker, "ch6011/ch6011_3_roar", V(0, 1, 0), V(45, 0, 0));
        SetParticleSpeed(par_roar_0, 2);
        // Targets nearer than 1.6 tiles go to ring 1, the rest to ring 2: a diagonal neighbour at
        // about 1.41 tiles is near, one two tiles off is far. ToLookup sorts them at once, before
        // a push can change a distance, and gives an empty group for a ring that reaches nobody.
        var reached = PresentTargets().ToLookup(i => WayTo(i).Length() < 1.6f * TILE_SPACE ? 1 : 2);
        for (var ring = 1; ring <= 2; ring++)
        {
            CreateEffect(ef_ring_0 + ring, attacker, "E013_0004", scale: S(0.5f * ring), speed: 2);
            yield return WaitFrame(6);

            PlaySE(6008, 0.6f, 1.2f - 0.2f * ring);
            foreach (var i in reached[ring])
                BlowOff(i);
        }
        yield return WaitFrame(60);

        EndEmission(par_roar_0);
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        PlaySkelAnime(attacker, "base-sleep", loop: true, mixDuration: F(20));
        yield return WaitFrame(40);

        yield return Finish();
    }

    /// <summary>
    /// Normalising makes the push 0.3 units long however far off the target is. It needs some flat
    /// distance between the two, as a way of length zero has no direction.
    /// </summary>
    void BlowOff(int index)
    {
        BlowTarget(index);
        ShowDamage(index, 100);
        Move(target + index, 0.3f * Vector3.Normalize(WayTo(index)), F(20), Down50);
    }

    /// <summary>
    /// Height is dropped, so it neither counts towards the distance nor lifts the target when it is
    /// pushed.
    /// </summary>
    Vector3 WayTo(int index) => GetToTargetRelativePos(attacker, target + index) with { Y = 0 };
}
