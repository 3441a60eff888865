namespace Productions;

/// <summary>A single shot that bursts in the colour of the element.</summary>
public class commonGun4 : CommonAttackBase
{
    /// <summary>Frames until the hit, and the frame of the motion in which the shot is fired.</summary>
    const int Hit = 35, Shot = 25;

    protected override IEnumerator Action()
    {
        // Turns of the colour circle, from the red of the burst.
        var hueOffset = ByElement(0, -0.44444445f, 0.33333334f, 0.11111111f, -0.16666667f, 0);
        PlaceAnchor();
        yield return WaitFrame(0);

        PlaySkelAnime(attacker, "attack1", speed: (float)Shot / Hit, mixDuration: F(5));
        yield return WaitFrame(Hit);

        BlowTargetAll();
        HitEffect(hueOffset);
        ShowShare(100);
        yield return WaitFrame(30);

        Rest(mix: 10);
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }

    void HitEffect(float hueOffset)
    {
        PlaySE(3027, SE_VOLUME_MAX);
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        CreateImpact(45, 30);
        CreateEffect(ef_hit_impact_0 + 5, oth_hit_rot, "E013_0006", rotDeg: V(45, 0, -30), scale: S(0.5f), startColor: effectBaseColor, speed: 7);
        CreateEffect(ef_hit_0, oth_hit_rot, "E002_0013", scale: S(0.1f), startTime: F(30), speed: 2, isBillboard: true);
        SetEffectHueOffset(ef_hit_0, hueOffset);
        EndHit(0);
    }
}
