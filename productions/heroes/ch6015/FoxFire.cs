namespace Productions;

/// <summary>Fires that leave the field as it was, only black.</summary>
public abstract class FoxFire : CommandProduction
{
    protected readonly ObjectListID oth_target_center = OTHER + 1;

    /// <summary>The light goes, dust sinks on everybody, and they notice.</summary>
    protected IEnumerator LetDustSettle(ObjectListID dust)
    {
        CreateParticle(dust, oth_target_center, $"ch6015/ch6015_2_dust_{hueName}", V(0, 1.5f, 0));
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        FadeStartFromCurrent(noGlare, F(20));
        yield return WaitFrame(12);

        PlaySE(1004);
        PlaySE(3005);
        EndEmission(dust);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);
    }
}
