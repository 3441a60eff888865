/// <summary>He stamps once, and asks to be let through.</summary>
public class ch6013_command3 : PushProduction
{
    protected override void Preparation_Se() => LoadSE(1002, 1009, 6008, 9004);

    protected override IEnumerator Action()
    {
        yield return Preload("E013_0004", "E013_0006", "E012_0010", "E041_0003");

        Approach(V(0, 0.5f, 0), 45, 7, F(24), Down30);
        yield return WaitFrame(24);

        // A hoof would paw the ground like this.
        for (var i = 0; i < 2; i++)
        {
            PlaySkelAnime(attacker, "base-step-in", speed: 1.5f, mixDuration: F(3));
            PlaySE(1009, 0.5f, 1.3f);
            CreateEffect(ef_hit_0 + i, attacker, "E041_0003", V(0.2f, 0, 0), scale: S(0.4f), speed: 2, isBillboard: true);
            CameraSetDistance(6 - i, F(20), Up40);
            yield return WaitFrame(20);
        }

        PlaySkelAnime(attacker, "attack-unique22", startTime: F(15), speed: 1.5f, mixDuration: F(3));
        Move(attacker, V(-0.35f, 0, 0), F(5), Up30);
        yield return WaitFrame(5);

        PlaySE(1002);
        PlaySE(6008, 0.8f, 1.2f);
        yield return Push();

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        yield return Finish();
    }
}
