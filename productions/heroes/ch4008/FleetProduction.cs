namespace Productions;

/// <summary>The admiral's fleet, all one rowing boat of it: how it puts to sea, takes aim and fires, for all commands that need one.</summary>
public abstract class FleetProduction : StageProduction
{
    protected readonly ObjectListID ef_charge_0 = EFFECT + 1, ef_smoke_1 = EFFECT + 4, ef_ambient_light_0 = EFFECT + 6, ef_beam_0 = EFFECT + 7,
        ef_beam_1 = EFFECT + 8, ef_impact_0 = EFFECT + 9, ef_shadow_0 = EFFECT + 12, ef_boat_0 = EFFECT + 97, par_charge_0 = PARTICLE,
        oth_charge_center = OTHER + 3;

    /// <summary>The picture of the ship.</summary>
    protected abstract string Boat { get; }

    protected override void Preparation_Se() => LoadSE(27, 30, 57, 1009, 4005, 5007, 7006, 9069, 9070);

    /// <summary>From the field to the stage, and into the boat.</summary>
    /// <param name="company">Who is taken along, unseen.</param>
    protected IEnumerator GoToStage(params ObjectListID[] company)
    {
        yield return LeaveField();

        if (company.Length > 0)
        {
            SetSkelColorTargetAll(clear);
            SetCharacterShasowVisibleTargetAll(false);
        }
        LeapOntoStage(company);
        PlaySkelAnime(attacker, "attack-unique30", speed: 0);
        yield return WaitFrame(20);

        SkidToHalt();
        yield return WaitFrame(16);
    }

    /// <summary>Whoever fires is seen from the side, with room before the muzzle.</summary>
    protected IEnumerator TakeAim()
    {
        CameraSetDistance(5, F(20), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.75f, 0.3f, 0), F(20), Down30);
        yield return WaitFrame(20);
    }

    /// <summary>Power gathers before the muzzle.</summary>
    protected void Charge()
    {
        PlaySE(9069, pitch: 1.5f);
        PlaySE(5007, pitch: 0.5f);
        CreateParticle(par_charge_0, oth_charge_center, $"ch4008/ch4008_2_charge_{elementName}", isParent: true);
        RotateAdd(par_charge_0, V(720, 0, 0), F(60));
        CreateEffect(ef_charge_0, oth_charge_center, "E022_0005", scale: S(1.1f), duration: F(80), speed: 2, isBillboard: true,
            isParent: true);
        CreateEffect(ef_ambient_light_0, oth_charge_center, "E021_0008", scale: S(0.5f), startTime: F(9), speed: 0, isBillboard: true,
            isParent: true);
        Dye(ef_charge_0, ef_ambient_light_0);
        ScaleAbs(ef_ambient_light_0, S(2), F(50));
    }

    /// <summary>The shot throws who fires it back; then all grows dark.</summary>
    protected IEnumerator Fire()
    {
        PlaySE(9070);
        CameraShake(0, 0.3f, F(90), F(1), ShakeLimitedDown);
        CameraSetDistance(9, F(5), Down30);
        Move(attacker, V(1, 0, 0), F(15), Down50);
        CreateEffect(ef_smoke_1, attacker, "E041_0010", V(1, -0.15f, -0.1f), scale: V(-1, 1, 1), isBillboard: true);
        ScaleAbs(ef_ambient_light_0, S(3), F(5));
        ShootRay(oth_charge_center, V(0, 0, 0), 3, V(-1.5f, 0, 0), -6, 2);
        for (var k = 0; k < 3; k++)
            CreateEffect(ef_impact_0 + k, oth_charge_center, "E013_0001", V(1 - 1.5f * k, 0, 0), V(0, 80 - 10 * k, 0), S(1.5f + 0.5f * k),
                startTime: F(-5 - 3 * k), speed: 2, isBillboard: true);
        CreateEffect(ef_shadow_0, attacker, "E071_0005", V(0, 0.7f, 0), scale: V(0.3f, 6, 1), loop: true, isBillboard: true, isParent: true);
        Dye(ef_shadow_0);
        yield return WaitFrame(6);

        SetEffectAnimeSpeed(ef_beam_1, 0);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(-10, 0, 0), F(15), Up50);
        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);
    }

    /// <summary>A ray, and the mantle around it.</summary>
    protected void ShootRay(ObjectListID at, Vector3 ray, float rayScale, Vector3 mantle, float mantleScale, float mantleSpeed)
    {
        CreateEffect(ef_beam_0, at, "E014_0012", ray, scale: S(rayScale), loop: true, isBillboard: true, isParent: true);
        DestroyChildren(ef_beam_0, "E014_0012XYZ_beam_03_01", "E014_0012XYZ_beam_03_02");
        CreateEffect(ef_beam_1, at, "E014_0014", mantle, scale: S(mantleScale), speed: mantleSpeed, isBillboard: true, isParent: true);
    }

    /// <summary>Home from the sky, with a last skid. The eye is there as well, and with that the command is over.</summary>
    protected IEnumerator LeapHome()
    {
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(20));
        Retreat(F(20), Down20);
        PlaySkelAnime(attacker, "base-jump", startTime: F(20));
        MoveToRelativePos(attacker, attacker, V(0.25f, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: 2);
        yield return WaitFrame(10);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), Down30, isDefaultPos: true);
        PlaySE(30, 0.5f, 0.8f);
        StirDust(2);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(10);

        End();
    }

    /// <summary>At sea, in a boat with room for one.</summary>
    protected override void LayFloor()
    {
        CreateEffect(ef_ground_0, oth_world_center, "E004_0003", scale: V(3, 1, 1.5f), loop: true);
        CreateEffect(ef_boat_0, oth_world_center, Boat, V(-0.5f, 0.1f, -0.1f), scale: S(0.7f), isBillboard: true);
        SetEffectSortingOrder(ef_boat_0, 1);
    }

    /// <summary>It takes them on, and goes wherever they go.</summary>
    protected override void SkidToHalt()
    {
        PlaySE(4005, 0.8f);
        SetParent(ef_boat_0, attacker);
        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
    }
}
