/*
 * Lets targets and attacker sleep through three ever shorter days, then wakes the targets one
 * after another. Action prepares the anchors and goes on only once LetDaysPass has ended.
 * LetDaysPass turns the oth_sky anchor, with sun and moon hanging from it, and calls Sprout once
 * per night. Sprouts are created on the first night and only scaled afterwards, so the nights have
 * to run in order from 0.
 */
using Game.Framework;

namespace Productions;

/// <summary>They sit together for a while. Days go by over their heads; when somebody wakes up, everybody has grown leaves, and feels like jumping.</summary>
public class ch6003_command2 : CommandProduction
{
    /// <summary>
    /// Room is the distance between the id blocks handed to At: offsets 10, 35 and 60 lie 25 apart,
    /// so they change together. Days can go up to 6; a seventh would have (48 - 48) / 4 = 0 frames
    /// per quarter.
    /// </summary>
    const int Room = 25, Days = 3, FramesPerDay = 48;

    static readonly Color Evening = C(0.85f, 0.55f, 0.45f), Night = C(0.22f, 0.26f, 0.5f), Dawn = C(0.8f, 0.7f, 0.8f), Noon = C(0.85f, 0.9f, 0.85f);

    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_sun_0 = EFFECT + 2, ef_moon_0 = EFFECT + 3, ef_healA_0 = EFFECT + 10,
        ef_healB_0 = EFFECT + 35, ef_sprout_0 = EFFECT + 60, par_leaves_0 = PARTICLE, dmy_target_center = OTHER + 1, oth_sky = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 6002, 7001, 7004, 7006, 7023, 7025);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E013_0010", "E013_0011", "E062_0013", "E062_0023", "E091_0046");
        PutAnchorAmongTargets(dmy_target_center);
        PutAnchor(oth_sky, dmy_target_center, V(0, 0, 7));
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 40, 8, F(24), Down30);
        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, attacker);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 1.4f, 0), F(30), UpToDown);
        CameraSetRotatePivot(V(14, 0, 0), F(30), UpToDown);
        CameraSetDistance(9.5f, F(30), UpToDown);
        SetMapColor(Noon, F(30));
        foreach (var sitting in PresentTargets().Select(i => target + i).Append(attacker))
            PlaySkelAnime(sitting, "base-sleep", loop: true, mixDuration: F(20));
        yield return WaitFrame(30);

        yield return LetDaysPass();

        PlaySE(7006, 0.5f, 1.6f);
        SetMapColor(white, F(15));
        // ch6003_command1 uses the same particle asset, so a change to it shows in both scenes.
        CreateParticle(par_leaves_0, dmy_target_center, "ch6003/ch6003_1_leaves", V(0, 3.2f, 0));
        PlaySkelAnime(attacker, "emo-happy", loop: true, mixDuration: F(5));
        foreach (var i in PresentTargets())
        {
            WakeUp(i);
            yield return WaitFrame(4);
        }
        yield return WaitFrame(55);

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: F(15));
        yield return Finish();
    }

    /// <summary>Sun and moon take turns, each time in a greater hurry. Every night something grows.</summary>
    IEnumerator LetDaysPass()
    {
        foreach (var (light, name, high, size) in new[] { (ef_sun_0, "E062_0013", 4.6f, 0.9f), (ef_moon_0, "E062_0023", -4.6f, 0.4f) })
        {
            CreateEffect(light, oth_sky, name, V(0, high, 0), scale: S(size), startColor: C(1, 1, 1, 0), loop: true, isBillboard: true, isParent: true);
            SetEffectSortingOrder(light, SortingOrderList.SKEL_CHARA - 1);
        }
        for (var day = 0; day < Days; day++)
        {
            // Quarters last 12, 10 and 8 frames, so the days take 48, 40 and 32. The full turn
            // below uses 4 * quarter to end together with the four waits.
            var quarter = (FramesPerDay - 8 * day) / 4;
            PlaySE(7006, 0.4f, 0.8f + 0.2f * day);
            RotateAdd(oth_sky, V(0, 0, 360), F(4 * quarter));
            foreach (var (i, light) in new[] { Evening, Night, Dawn, Noon }.Index())
            {
                SetMapColor(light, F(quarter));
                // Quarters 1 and 2 span 90 to 270 degrees of an even turn. The moon, hung at y
                // -4.6, is then in the upper half and the sun in the lower, so their alphas swap
                // at the horizon.
                var isNight = i is 1 or 2;
                SetEffectColorA(ef_sun_0, isNight ? 0 : 1, F(3));
                SetEffectColorA(ef_moon_0, isNight ? 1 : 0, F(3));
                if (i == 1)
                    Sprout(day);
                yield return WaitFrame(quarter);
            }
        }
        DestroyObject(ef_moon_0);
    }

    void Sprout(int night)
    {
        PlaySE(6002, 0.3f, 1.4f + 0.2f * night);
        foreach (var i in PresentTargets())
        {
            var sprout = At(ef_sprout_0, i, Room);
            // The first night creates the sprout at 0.22; the next two multiply it by 1.35, to
            // about 0.30 and 0.40.
            if (night > 0)
            {
                ScaleMul(sprout, S(1.35f), F(10), Down30);
                continue;
            }
            CreateEffect(sprout, target + i, "E091_0046", scale: S(0.22f), loop: true, isBillboard: true);
            SetFollowBone(sprout, target + i, "pos-head-top");
            SetEffectZOffset(sprout, 1);
        }
    }

    void WakeUp(int index)
    {
        var (ef_healA, ef_healB, friend) = (At(ef_healA_0, index, Room), At(ef_healB_0, index, Room), target + index);
        PlaySE(27, 0.5f, 1.2f);
        PlaySE(7023, 0.4f);
        PlaySE(7025, 0.4f);
        PlaySE(7001, 0.6f, 1 + 0.06f * index);
        CreateEffect(ef_healA, friend, "E013_0010", V(0, 0.5f, 0), scale: S(0.3f), isBillboard: true);
        CreateEffect(ef_healB, friend, "E013_0011", V(0, 0.5f, 0), scale: S(0.3f), speed: 0.6f, isBillboard: true);
        Dye(ef_healB);
        PlaySkelAnime(friend, "emo-happy", loop: true, mixDuration: F(5));
        // A move of zero length with isJump is a hop on the spot. It lasts 20 frames, and the next
        // friend starts after 4, so the hops overlap like a wave.
        Move(friend, V(0, 0, 0), F(20), isJump: true, jumpHeight: 0.8f);
    }
}
