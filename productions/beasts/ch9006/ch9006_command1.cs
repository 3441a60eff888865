/*
 * Sends three rings of light out from the attacker, each stronger than the last, and lets one blow
 * follow them. Kindle and Darken of LampCommand frame the scene; the rings only build up, and
 * damage is shown once, after the loop.
 */
namespace Productions;

/// <summary>"Is anybody there?" The lamp asks in all directions, ring after ring.</summary>
public class ch9006_command1 : LampCommand
{
    const int Rings = 3;

    /// <summary>
    /// Rings take EFFECT + 10 to 12 and flashes start at 20, so Rings can't exceed 10 without
    /// running into them.
    /// </summary>
    readonly ObjectListID ef_ring = EFFECT + 10, ef_flash = EFFECT + 20;

    protected override void Preparation_Se() => LoadSE(134, 7005, 7025, 9069, 9092);

    protected override IEnumerator Action()
    {
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.4f, 0.2f), F(30), Down30);
        yield return Kindle();

        for (var ring = 0; ring < Rings; ring++)
        {
            PlaySE(9092, SE_VOLUME_MAX, 0.7f + 0.15f * ring);
            CreateEffect(ef_ring + ring, attacker, "E013_0005", V(0, 0.1f + 0.25f * ring, 0), scale: S(0.25f), startColor: Light, startTime: F(8));
            // Grows for 26 frames while the next ring starts after 14, so the rings overlap.
            ScaleAbs(ef_ring + ring, V(1.3f, 0.5f, 1.3f), F(26), Down30);
            // The shake climbs 0.06, 0.12, 0.18, ahead of 0.3 for the blow.
            CameraShake(0, 0.06f + 0.06f * ring, F(14), F(1), ShakeLimitedDown);
            yield return WaitFrame(14);
        }
        PlaySE(7025, SE_VOLUME_MAX, 0.8f);
        PlaySE(7005, SE_VOLUME_MAX);
        FadeFlash(Light.WithAlpha(0.7f), F(2), F(2), F(14));
        CameraShake(0, 0.3f, F(24), F(1), ShakeLimitedDown);
        BlowTargetAll();
        SetSkelColorTargetAll(C(1, 0.85f, 0.5f));
        foreach (var i in PresentTargets())
            CreateEffect(ef_flash + i, target + i, "E012_0010", V(0, 0.6f, -0.1f), scale: S(0.7f), startColor: Light, speed: 1.5f, isBillboard: true);
        ShowDamageTargetAll(100);
        for (var ring = 0; ring < Rings; ring++)
            SetEffectColorA(ef_ring + ring, 0, F(30));
        yield return WaitFrame(36);

        yield return Darken();
        Exit();
    }
}
