/*
 * Plays an attack as a timed coroutine: Action moves the attacker aside, gathers light around an
 * anchor, looses the arrows in volleys and brings the attacker home. DrawRings runs beside Action
 * as a sub-coroutine, while TakeBreath and LooseArrow are yielded, so Action waits for them to
 * end. LooseArrow draws one shot and then calls Hit, which makes the struck targets hop and hands
 * the blow to StrikeInTurn. The methods share oth_charge_center, which Action must create and
 * place before rings or arrows start from it, and the numbered effect slots.
 */
namespace Productions;

/// <summary>Twelve arrows in two breaths.</summary>
public class ch6005_command1 : Archer
{
    /// <summary>
    /// Arrows has to divide evenly by Breaths. The volley length is an integer division, so 13
    /// arrows in 2 breaths would loose only 12, while Hit would still count towards 13.
    /// </summary>
    const int Arrows = 12, Breaths = 2;

    /// <summary>
    /// Several ids are the first of a run: charges take EFFECT + 1 to 3, rings 10 to 13, and
    /// arrows, impacts and hits twelve each from 20, 40 and 60. More than 15 arrows would run the
    /// hits into ef_breath_0 at 75.
    /// </summary>
    readonly ObjectListID ef_smoke_0 = EFFECT, ef_charge_0 = EFFECT + 1, ef_line_0 = EFFECT + 4, ef_line_1 = EFFECT + 5, ef_charge_repeat_0 = EFFECT + 10,
        ef_arrow_0 = EFFECT + 20, ef_impact_0 = EFFECT + 40, ef_hit_0 = EFFECT + 60, ef_breath_0 = EFFECT + 75, oth_charge_center = OTHER;

    protected override void Preparation_Se() => LoadSE(28, 30, 2006, 6001, 6004, 6008, 7007, 7012, 9001);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0004", "E002_0007", "E041_0003", "E061_0002", "E011_0005", "E013_0003", "E012_0004");
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        // Hung on the attacker, the anchor goes along with the jump and the slide that follow, so
        // the arrows start from the right place afterwards.
        SetParent(oth_charge_center, attacker);
        yield return WaitFrame(0);

        MoveToRelativePos(oth_charge_center, attacker, V(-0.783f, 0.329f, 0.55f));
        RotateAbs(oth_charge_center, V(-30, 0, 0));
        // Loading began before the anchor was made; it has to be over before the first dust effect
        // is created.
        yield return load;

        SetMapColor(gray, F(15), Down30);
        CameraSetDistance(6, F(15), Down30);
        CameraMovePivotAndCamera(V(-0.6f, 0.3f, 0), F(15), Down30);
        yield return WaitFrame(15);

        CameraMovePivotAndCamera(V(0.3f, 0.2f, 0), F(15), Down30);
        MoveToRelativePos(attacker, attacker, V(0.3f, 0, 0), F(10), isJump: true, jumpHeight: 0.25f);
        PlaySkelAnime(attacker, "attack-unique20", speed: 1.5f);
        yield return WaitFrame(10);

        PlaySE(30, 0.3f);
        RaiseDust(0.5f, 1.6f, 1);
        MoveToRelativePos(attacker, attacker, V(0.15f, 0, 0), F(20), Down20);
        yield return WaitFrame(20);

        PlaySE(6008, pitch: 1.8f);
        var hums = new[] { PlaySE(6004, 0.6f, 1.2f), PlaySE(7007, 0.3f, 1.8f), PlaySE(7007, 0.3f, 0.3f) };
        PlaySE(9001, 0.4f, 1.7f);
        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        // The two neighbouring colours come first and the element's own last. For k = 0, 1, 2 the
        // turn is 0, 45, 90 degrees, the start 0, 10, 20 frames in, and the speed 1.6, 1.4, 1.2.
        foreach (var (k, color) in new[] { GetAnalogousColor(elementColor, -1), GetAnalogousColor(elementColor, 1), elementColor }.Index())
        {
            CreateEffect(ef_charge_0 + k, attacker, "E022_0004", V(-0.65f, 0.27f, 0.45f), V(0, 0, 45 * k), V(0.9f, 0.25f, 0.9f), color, startTime: F(10 * k),
                speed: 1.6f - 0.2f * k);
            SetEffectGrayScale(ef_charge_0 + k);
        }
        // Not yielded, so the rings close during the 60 frames below. The last is made at frame 15
        // and has shrunk by frame 35.
        StartSubCoroutine(DrawRings());
        yield return WaitFrame(60);

        foreach (var hum in hums)
            SetVolumeSEFade(hum, 0, F(20));
        DrawLine(ef_line_0, 0, 1.2f);
        DrawLine(ef_line_1, -90, 1);
        CameraMovePivotAndCamera(V(-0.6f, 0, 0), F(10), Down30);
        CameraMove(V(0, 0, -1), F(10), Down30);
        yield return WaitFrame(5);

        for (var breath = 0; breath < Breaths; breath++)
        {
            if (breath > 0)
                yield return TakeBreath();

            PlaySkelAnime(attacker, "attack-unique22", speed: 2.7f, mixDuration: F(2));
            // The arrow number runs on across the volleys: the second breath starts at 1 * 12 / 2
            // = 6 and ends at 11. Slots and the choice of targets depend on that number.
            for (var i = 0; i < Arrows / Breaths; i++)
                yield return LooseArrow(breath * Arrows / Breaths + i);
        }
        yield return WaitFrame(15);

        SetEffectColorA(ef_line_0, 0, F(15));
        SetEffectColorA(ef_line_1, 0, F(15));
        PlaySkelAnime(attacker, "attack-unique23", mixDuration: F(10));
        yield return WaitFrame(40);

        // Both steps home are measured from the default position, not from where the attacker
        // stands, so the earlier 0.3 and 0.15 need not be subtracted.
        MoveToRelativePos(attacker, attacker, V(0.25f, 0, 0), F(15), isDefaultPos: true, isJump: true, jumpHeight: 0.5f);
        yield return WaitFrame(15);

        PlaySE(28, 0.3f);
        RaiseDust(0.3f, 2, 0.25f);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), Down20, isDefaultPos: true);
        yield return Finish();
    }

    /// <summary>
    /// Both calls use the one slot ef_smoke_0. The landing comes long after the 50 frame drift of
    /// the first cloud has ended.
    /// </summary>
    void RaiseDust(float size, float speed, float way)
    {
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(size), speed: speed, isBillboard: true);
        SetEffectZOffset(ef_smoke_0, 3);
        Move(ef_smoke_0, V(way, 0, 0), F(50), Up30);
    }

    /// <summary>Rings close around the tip of the arrow.</summary>
    IEnumerator DrawRings()
    {
        // A ring starts every 5 frames but takes 20 to shrink, so up to four are visible together
        // and each needs its own slot. Starting at alpha 0, they fade in while they close.
        for (var i = 0; i < 4; i++)
        {
            var ef_ring = ef_charge_repeat_0 + i;
            CreateEffect(ef_ring, oth_charge_center, "E002_0007", scale: V(0.48f, 0.0008f, 0.48f), startColor: C(1, 1, 1, 0), startTime: F(60), isParent: true);
            DestroyChildren(ef_ring, "Null_2");
            SetEffectHue(ef_ring, elementColor);
            SetEffectColorA(ef_ring, 0.5f, F(10));
            RotateAdd(ef_ring, V(0, -1080, 0), F(120));
            ScaleMul(ef_ring, S(0.001f), F(20), Up20);
            yield return WaitFrame(5);
        }
    }

    void DrawLine(ObjectListID line, float turn, float speed)
    {
        CreateEffect(line, attacker, "E061_0002", V(1, 0.5f, 0), V(turn, 0, 0), V(-1, 0.8f, 0.8f), C(1, 1, 1, 0.4f), speed: speed);
        SetEffectHue(line, GetComplementaryColor(elementColor));
        SetEffectZOffset(line, -5);
    }

    /// <summary>
    /// Runs only between volleys, never before the first. Its wait equals the 24 frames of the
    /// puff's drift, so the next volley starts when the puff has come to rest.
    /// </summary>
    IEnumerator TakeBreath()
    {
        PlaySkelAnime(attacker, "attack-unique21", startTime: F(10), mixDuration: F(4));
        PlaySE(6001, 0.5f, 1.8f);
        CreateEffect(ef_breath_0, attacker, "E041_0003", V(-0.3f, 0.6f, 0), scale: S(0.25f), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_breath_0, 3);
        Move(ef_breath_0, V(-0.4f, 0.15f, 0), F(24), Down30);
        yield return WaitFrame(24);
    }

    IEnumerator LooseArrow(int i)
    {
        // Side goes 0, 1, -1 and round again; stray is a whole number from -5 to 4, as the upper
        // bound is excluded. For i = 1 and stray 3 the streak turns by 3 - 15 = -12 degrees and
        // drifts 3 - 0.6 = 2.4 along z, while the impact turns by the opposite 12.
        var (side, stray) = ((i + 1) % 3 - 1, Random.Shared.Next(-5, 5));
        PlaySE(7012, 0.3f, 1.7f);
        PlaySE(2006, 0.5f);
        LooseStreak(ef_arrow_0 + i, oth_charge_center, turn: V(0, 0, stray - 15 * side));
        SetEffectSortingOrder(ef_arrow_0 + i, 1);
        Move(ef_arrow_0 + i, V(-10, 0, 3 * side - stray / 5f), F(10), Down20);
        CreateEffect(ef_impact_0 + i, oth_charge_center, "E013_0003", V(-0.7f, 0, 0.3f * side), V(0, 15 * side - stray, -90), S(0.5f),
            GetAnalogousColor(elementColor, -2), speed: 3);
        SetEffectZOffset(ef_impact_0 + i, 5);
        // The hit falls after 2 frames although the streak travels for 10, and the next arrow
        // leaves one frame later. Shots therefore overlap, which is why each has its own slots.
        yield return WaitFrame(2);

        Hit(i);
        yield return WaitFrame(1);
    }

    /// <summary>Each arrow finds the next of the targets.</summary>
    void Hit(int arrow)
    {
        CameraShake(0, 0.1f, F(3), F(1));
        foreach (var struck in StruckBy(arrow, Arrows))
        {
            // Struck is an offset from target, not an id. The hop ends at the default position, so
            // a target hit again in mid-air does not wander off.
            MoveToRelativePos(target + struck, target + struck, V(0, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: Between(0.2f, 0.6f));
            var ef_hit = ef_hit_0 + arrow;
            CreateEffect(ef_hit, target + struck, "E012_0004", V(Between(-0.3f, 0.3f), Between(0.3f, 0.7f), Between(0.3f, 0.7f)), V(0, 0, Between(-180, 180)),
                S(0.8f), GetAnalogousColor(elementColor, 1).WithAlpha(0.8f), speed: 3, isBillboard: true);
            SetEffectZOffset(ef_hit, 6);
            SetEffectGrayScale(ef_hit);
            SetEffectSortingOrder(ef_hit, 1);
        }
        StrikeInTurn(arrow, Arrows);
    }
}
