/// <summary>A breath of the own element sweeps over everybody.</summary>
public class ch6013_command1 : CommandProduction
{
    readonly ObjectListID par_breath_0 = PARTICLE, oth_attack_center = OTHER, oth_target_center = OTHER + 1, oth_smoke_rot = OTHER + 2;

    protected override IEnumerator Action()
    {
        CreateEmptyObject(oth_attack_center, "oth_attack_center");
        MoveToRelativePos(oth_attack_center, attacker, V(0, 0.6f, 0));
        RotateAbs(oth_attack_center, V(45, 0, 0));
        yield return WaitFrame(0);

        CreateEmptyObject(oth_target_center, "oth_target_center");
        MoveToRelativePos(oth_target_center, base_point, V(0, 0, 0));
        CreateEmptyObject(oth_smoke_rot, "oth_smoke_rot");
        MoveToRelativePos(oth_smoke_rot, attacker, V(0, 0, 0), 0, NO_CURVE, isDefaultPos: true);
        yield return WaitFrame(0);

        SetMapColor(gray, F(24), LINEAR);
        CameraMovePivotAndCamera(V(0, 0.5f, 0), F(24), Down30);
        CameraSetRotatePivot(V(45, 0, 0), F(24), Down30);
        CameraSetDistance(7, F(24), Down30);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique21", loop: true, speed: 2, mixDuration: F(5));
        yield return WaitFrame(5);

        CameraMovePivotAndCamera(V(-1.5f, 0, 0), F(15), Down30);
        CameraShake(0, 0.05f, F(90), F(2), NO_CURVE);
        CreateParticle(par_breath_0, attacker, $"ch6013/ch6013_1_breath_{hueName}", V(-0.9f, 0.8f, 0), V(65, 0, 0), S(1));
        BlowTargetAll();
        yield return WaitFrame(90);

        EndEmission(par_breath_0);
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(5));
        CameraMoveReset(F(30), Down20);
        CameraRotateReset(F(30), Down20);
        SetMapColor(white, F(30), LINEAR);
        yield return WaitFrame(30);

        DestroyObject(oth_attack_center);
        DeleteAllEffects();
        CameraMoveReset(0, LINEAR);
        CameraRotateReset(0, LINEAR);
        Exit();
    }
}
