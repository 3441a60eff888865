/*
 * Draws a circle at the target, freezes it after 20 frames and lets an impact break out of it 5
 * frames later, with one hit for the full share. Action runs the sequence, and derived classes
 * replace the two caster motions through Motions.
 */
namespace Productions;

/// <summary>Light breaks out of a magic circle under the target.</summary>
public class commonMagic2 : MagicAttack
{
    /// <summary>
    /// The circle and the impact use neighbouring IDs, so both can exist at once.
    /// </summary>
    ObjectListID ef_magic_circle_0 => ef_hit_0 + 5;

    ObjectListID ef_magic_impact_0 => ef_hit_0 + 6;

    protected override float Shake => 0.2f;

    protected virtual (string Invoke, string Cast) Motions => ("attack2", "attack3");

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        Invoke(Motions.Invoke);
        CreateEffect(ef_magic_circle_0, target, "E015_0003", rotDeg: V(30, 0, 0), scale: S(0.3f), startColor: effectBaseColor, speed: 2.5f);
        SetEffectGrayScale(ef_magic_circle_0);
        yield return WaitFrame(20);

        // Speed 0 keeps the circle standing as it is until it fades out at the end.
        SetEffectAnimeSpeed(ef_magic_circle_0, 0);
        PlaySkelAnime(attacker, Motions.Cast, speed: 2, mixDuration: F(5));
        yield return WaitFrame(5);

        CreateEffect(ef_magic_impact_0, target, "E021_0014", rotDeg: V(30, 0, 0), scale: S(0.8f), startColor: effectBaseColor, speed: 1.5f);
        SetEffectGrayScale(ef_magic_impact_0);
        SetEffectSortingOrder(ef_magic_impact_0, -1);
        // Removes twelve children by name, with two-digit numbers: i = 1 gives the ending 01, i =
        // 12 gives 12.
        DestroyChildren(ef_magic_impact_0, [.. Enumerable.Range(1, 12).Select(i => $"E021_0014XYZ_e024a_{i:00}")]);
        HitEffect(90);
        BlowTargetAll();
        ShowShare(100);
        yield return WaitFrame(30);

        SetEffectColorA(ef_magic_circle_0, 0, F(5));
        Rest();
        yield return WaitFrame(13);

        Exit();
    }
}
