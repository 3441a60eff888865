using Game.Framework;

namespace Productions;

/// <summary>Twenty-six rounds without a pause. The last one isn't a fist.</summary>
public class ch5015_command1 : FireworkMaker
{
    const int Blows = 25, MostRate = 20;

    readonly ObjectListID ef_impact_0 = EFFECT, ef_impact_1 = EFFECT + 1, ef_impact_2 = EFFECT + 2, ef_impact_3 = EFFECT + 3, ef_rush_0 = EFFECT + 10, ef_flower_0 = EFFECT + 40;

    static readonly Color Spark = C(1, 0.8f, 0.3f);

    /// <summary>The sparks of the blows, in turn; the first blows have the first of them.</summary>
    static readonly (string Name, float Size, Color Color, float Speed)[] Sparks =
        [("E012_0005", 0.5f, Spark, 1.5f), ("E012_0003", 0.7f, Spark, 1.5f), ("E012_0009", 1, Spark, 2), ("E012_0010", 0.8f, white, 3)];

    protected override void Preparation_Se() => LoadSE(1001, 1018, 1023, 1027, 3002, 3008, 3021, 6005, 6006);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0006", "E012_0004", "E013_0004", "E012_0015", "E012_0005", "E012_0003", "E012_0009", "E012_0010", "E091_0053");
        Approach(V(0, 0.75f, 0), 35, 8, F(26), Down30);
        yield return WaitFrame(13);

        yield return load;

        PlaySE(6005);
        CameraMovePivotAndCameraToRelativePos(attacker, 0.5f * GetToTargetRelativePos(attacker, target) + V(0, 0.75f, 0), F(26), Down30);
        MoveToRelativePos(attacker, target, V(0.9f, 0, 0), F(26), isJump: true, jumpHeight: 0.25f);
        PlaySkelAnime(attacker, "attack2");
        yield return WaitFrame(26);

        PlaySE(1001);
        ShowDamageTargetAll(10);
        BlowTargetAll();
        CameraSetDistance(7.5f, F(10), Down30);
        CameraShake(0, 0.3f, F(10), F(1), NO_CURVE);
        CreateEffect(ef_impact_0, target, "E051_0006", scale: S(0.8f), startTime: F(20), speed: 0);
        SetEffectSortingOrder(ef_impact_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_impact_0, -10);
        CreateEffect(ef_impact_1, target, "E012_0004", V(0, 0.5f, 0), V(-90, 0, 0), S(0.8f));
        CreateEffect(ef_impact_2, target, "E013_0004", scale: S(0.45f), speed: 2);
        yield return WaitFrame(24);

        for (var i = 0; i < Blows; i++)
        {
            var rate = Math.Min(i + 2, MostRate);
            PlaySkelAnime(attacker, "attack2", speed: rate);
            yield return WaitFrame(26 / rate);

            Punch(i, rate);
            yield return WaitFrame(Math.Max(24 / rate, 2));
        }

        PlaySE(6006);
        PlaySkelAnime(attacker, "attack3", speed: 2);
        CameraSetDistance(8, F(20), Down30);
        yield return WaitFrame(26);

        PlaySE(1023);
        PlaySE(3002);
        PlaySE(3008);
        CameraSetDistance(6, F(5), Down30);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        DestroyObject(ef_impact_0);
        CreateEffect(ef_impact_0, target, "E051_0006", scale: S(1.5f), speed: 2);
        SetEffectSortingOrder(ef_impact_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_impact_0, -3);
        CreateEffect(ef_impact_1, target, "E012_0004", V(0, 0.1f, 0), V(-90, 0, 0));
        CreateEffect(ef_impact_2, target, "E013_0004", scale: S(0.9f), speed: 2);
        CreateEffect(ef_impact_3, target, "E012_0015", rotDeg: V(30, 0, 0), scale: S(1.2f));
        SetEffectSortingOrder(ef_impact_3, 1);
        yield return WaitFrame(8);

        yield return LightUp(ef_flower_0, 7, target, V(0, 1.4f, 0.5f), V(1.5f, 0.8f, 0), 1.3f);
        yield return WaitFrame(25);

        yield return LeapBack(0.25f);
    }

    /// <summary>The faster they come, the higher they sound; every fifth carries a number that can be read.</summary>
    void Punch(int i, int rate)
    {
        PlaySE(i % 2 == 0 ? 1027 : 1018, 0.7f, 0.9f + 0.025f * i);
        if (i % 5 == 4)
            ShowDamageTargetAll(10, isRandom: true);
        if (i <= 2)
        {
            CameraMove(V(0, 0, 0.2f), F(10) / rate, Down30);
            CameraShake(0, 0.15f, F(10) / rate, F(1), NO_CURVE);
        }
        else if (i == 3)
        {
            CameraSetDistance(4, F(100), Up30);
            CameraShake(0, 0.08f, F(100), F(1), NO_CURVE);
        }
        var (name, size, color, speed) = Sparks[i > 3 ? i % 4 : 0];
        CreateEffect(ef_rush_0 + i, target, name, V(Between(-0.5f, 0.5f), Between(0.1f, 1.1f), 0), V(0, 0, Between(-180, 180)), S(0.7f * size), color,
            speed: speed, isBillboard: true);
        SetEffectZOffset(ef_rush_0 + i, 5);
    }
}
