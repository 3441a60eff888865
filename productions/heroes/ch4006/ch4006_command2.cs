public class ch4006_command2 : CommandProduction
{
    readonly ObjectListID par_explosion_0 = PARTICLE, par_fire_0 = PARTICLE + 10, oth_target_center = OTHER + 1, oth_fire_0 = OTHER + 2,
        oth_fire_rot_0 = OTHER + 10;

    /// <summary>In which order the fires strike, scattered as lights are at sea, and what each takes.</summary>
    static readonly (int Fire, int Share)[] Strikes = [(3, 10), (7, 30), (1, 10), (5, 10), (2, 10), (6, 10), (4, 10), (0, 10)];

    string element => ByElement("fire", "water", "tree", "light", "dark", "fire");

    protected override void Preparation_Se() => LoadSE(3001, 3023, 6007, 9038);

    protected override IEnumerator Action()
    {
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        for (var i = 0; i < Strikes.Length; i++)
        {
            PutAnchorOn(oth_fire_rot_0 + i, oth_target_center, name: "oth_fire_rot");
            PutAnchorOn(oth_fire_0 + i, oth_fire_rot_0 + i, V(0, 0.25f, 0), "oth_fire");
            RotateAbs(oth_fire_rot_0 + i, V(0, -45 * i, 0));
            Move(oth_fire_0 + i, V(2, 0, 0));
        }
        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(30);

        var humming = PlaySE(9038, 0.5f);
        SetSkelColorA(attacker, 0, F(30));
        SetCharacterShasowVisible(attacker, false);
        yield return WaitFrame(30);

        Light(0);
        yield return WaitFrame(30);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(24), Down30);
        CameraSetDistance(8, F(24), Down30);
        for (var i = 1; i < Strikes.Length; i++)
        {
            Light(i);
            yield return WaitFrame(10 - i);
        }
        yield return WaitFrame(30);

        foreach (var (fire, share) in Strikes)
        {
            StartSubCoroutine(Strike(fire, share));
            yield return WaitFrame(5);
        }
        yield return WaitFrame(60);

        SetVolumeSEFade(humming, 0, F(30));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        SetSkelColorA(attacker, 1, F(30));
        SetCharacterShasowVisible(attacker, true);
        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    void Light(int fire)
    {
        PlaySE(3001);
        CreateParticle(par_fire_0 + fire, oth_fire_0 + fire, $"ch4006/ch4006_2_fire_ball_{element}", isParent: true);
        StartSubCoroutine(Hover(par_fire_0 + fire));
    }

    IEnumerator Strike(int fire, int share)
    {
        PlaySE(6007, 0.1f, 0.8f);
        Move(oth_fire_0 + fire, V(-1.25f, 0, 0), F(20), Down30);
        yield return WaitFrame(20);

        PlaySE(3023);
        EndEmission(par_fire_0 + fire);
        CreateParticle(par_explosion_0 + fire, oth_fire_0 + fire, $"ch4006/ch4006_2_{element}", V(0, 0.5f, 0));
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(share, isRandom: true);
        if (fire == Strikes[0].Fire)
            BlowTargetAll();
    }
}
