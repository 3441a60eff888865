namespace Productions;

/// <summary>Commands whose blow takes somebody to another square.</summary>
public abstract class PushProduction : CommandProduction
{
    protected readonly ObjectListID ef_impact_0 = EFFECT, ef_impact_1 = EFFECT + 1, ef_hit_0 = EFFECT + 10, par_smoke_0 = PARTICLE;

    bool hasPushed;

    /// <summary>Not if the player has seen enough before the push.</summary>
    public override bool MovesTargets => hasPushed;

    /// <summary>A step forward, and whoever stands there goes back.</summary>
    protected IEnumerator Push()
    {
        CameraSetDistance(6.5f, F(10), Down30);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, attacker, "E013_0004", scale: S(0.25f));
        ScaleAbs(ef_impact_0, S(0.4f), F(20), Down30);
        SetEffectColorA(ef_impact_0, 0, F(25));
        CameraMovePivotAndCamera(V(-0.8f, 0, 0), F(10), Down30);
        CreateEffect(ef_impact_1, attacker, "E013_0006", V(-0.3f, 0.6f, 0), V(0, 55, 90), S(0.5f), speed: 2.25f);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
        {
            var (pushed, ef_hit) = (target + i, At(ef_hit_0, i, 10));
            CreateEffect(ef_hit, pushed, "E012_0010", V(0, 0.5f, 0), scale: S(0.6f), startColor: elementColor, speed: 1.5f, isBillboard: true);
            SetEffectZOffset(ef_hit, 3);
        }
        yield return Skid();

        yield return WaitFrame(25);
    }

    /// <summary>Those whom the command moves skid to their new square, the others stay.</summary>
    protected IEnumerator Skid()
    {
        hasPushed = true;
        foreach (var i in PresentTargets().Where(i => GetObjectSpecialSkillInfoEnable(target + i)))
        {
            PlaySE(9004, pitch: 1.5f);
            MoveToPosition(target + i, GetObjectSpecialSkillMovePosition(target + i), F(25), Down30);
            CreateParticle(par_smoke_0 + i, target + i, "common_brake_smoke", isParent: true);
        }
        yield return WaitFrame(25);

        foreach (var i in PresentTargets())
            EndEmission(par_smoke_0 + i);
    }
}
