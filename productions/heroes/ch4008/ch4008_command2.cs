/*
 * Plays a broadside in two scenes: aiming, charging and firing on the boat's stage, then a beam
 * that passes the targets and a chain of explosions along its way. Action sets the pace of both,
 * and Explode turns an index into the place, sound and damage of one blast. The stage has to be
 * left before the beam is shot at the targets.
 */
namespace Productions;

/// <summary>All guns of the starboard side fire, and what their broadside has passed goes up in turn. It is a small fleet.</summary>
public class ch4008_command2 : FleetProduction
{
    /// <summary>
    /// Explosions is odd, so that the halved index is a true middle. The ids from EFFECT + 20 leave
    /// room for ten before the muzzles begin.
    /// </summary>
    const int Guns = 3, Explosions = 7;

    readonly ObjectListID ef_explosion_0 = EFFECT + 20, ef_muzzle_0 = EFFECT + 30, oth_bomb_chain_start = OTHER + 4;

    protected override string Boat => "E091_0059";

    protected override void Preparation_Se()
    {
        base.Preparation_Se();
        LoadSE(3020, 6008, 6013, 7004);
    }

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0005", "E041_0003", "E004_0003", "E091_0059", "E022_0005", "E041_0010", "E021_0008", "E014_0012", "E014_0014",
            "E013_0001", "E071_0005", "E002_0013");
        PutStage();
        PutAnchorOn(oth_charge_center, attacker, V(-1, 0.6f, 0));
        // With seven blasts 1.5 apart, a start 4.5 to the right puts number 3 on the centre and
        // number 6 at -4.5.
        PutAnchor(oth_bomb_chain_start, oth_target_center, V(4.5f, 0, 0));
        yield return WaitFrame(0);

        yield return load;

        yield return GoToStage();

        PlaySkelAnime(attacker, "attack-unique30", speed: 2);
        yield return TakeAim();

        CameraShake(0, 0.1f, F(60), F(1), ShakeLimitedUpToDown);
        Charge();
        yield return WaitFrame(40);

        for (var i = 0; i < Guns; i++)
        {
            PlaySE(9070, 0.6f, 1.2f + 0.1f * i);
            CreateEffect(ef_muzzle_0 + i, ef_boat_0, "E041_0003", V(-0.8f + 0.43f * i, 0.55f, -0.2f), scale: S(0.5f), speed: 2, isBillboard: true);
            // The recoil takes 5 of the 7 frames between shots, so one push ends before the next;
            // three of them add up to 0.3.
            Move(attacker, V(0.1f, 0, 0), F(5), Down50);
            yield return WaitFrame(7);
        }

        yield return Fire();

        LeaveStage();
        yield return WaitFrame(0);

        yield return AnnounceShot();
        PlaySE(6013, pitch: 0.5f);
        yield return WaitFrame(17);

        ShootRay(oth_target_center, V(5, 0.6f, 0), 2.5f, V(5, 0.6f, 0), -4, 1.5f);
        Move(ef_beam_0, V(-25, 0, 0), F(40), Up75);
        yield return WaitFrame(3);

        BlowTargetAll();
        SetSkelColorTargetAll(C(0.2f, 0.2f, 0.2f));
        PlaySE(6008, pitch: 1.5f);
        // The with expression changes a copy, so glare itself keeps its alpha.
        FadeFlash(glare with { A = 0.6f }, F(1), F(1), F(8));
        ShowDamageTargetAll(20);
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_light_0, 0, F(10));
        SetEffectColorA(ef_beam_1, 0, F(20));
        yield return WaitFrame(24);

        CameraShake(0, 0.6f, F(70), F(1), ShakeLimitedUpToDown);
        for (var i = 0; i < Explosions; i++)
        {
            Explode(i);
            yield return WaitFrame(4);
        }
        yield return WaitFrame(24);

        yield return LeapHome();
    }

    /// <summary>What the broadside has passed goes up, from here to there; the middle one is theirs.</summary>
    void Explode(int i)
    {
        // Sounds go with 0, 2, 4 and 6, four for seven blasts.
        if (i % 2 == 0)
            PlaySE(3020, 0.8f, 1.25f);
        CreateEffect(ef_explosion_0 + i, oth_bomb_chain_start, "E002_0013", V(-1.5f * i, 0.6f, Between(-0.5f, 0.5f)), V(0, 0, Between(0, 360)),
            S(0.4f), speed: 2, isBillboard: true);
        // Integer division gives 7 / 2 = 3, the blast that stands at the targets' centre.
        if (i == Explosions / 2)
            ShowDamageTargetAll(100);
    }
}
