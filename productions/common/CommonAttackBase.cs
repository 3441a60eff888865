namespace Productions;

/// <summary>
/// What all normal attacks share: places of their own for each partner of a chain, so that several can strike at once, and
/// looks by the element of who strikes.
/// </summary>
public abstract class CommonAttackBase : CommandProduction
{
    /// <summary>A bank has room for so many partners; later ones share places with the first.</summary>
    const int Partners = 5;

    protected ObjectListID ef_hit_0 = EFFECT, ef_hit_impact_0 = EFFECT + 10, par_hit_0 = PARTICLE, oth_hit_rot = OTHER;

    protected Color effectBaseColor = white;
    protected string elementHitEffectName = "common_hit";

    /// <summary>Hits so far.</summary>
    protected int hitEffectIndex;

    /// <summary>A normal attack leaves the camera where it is, and so never the field. What beasts make of one as their special command doesn't.</summary>
    protected override void Preparation_Camera()
    {
        if (isScaleProduction)
            base.Preparation_Camera();
    }

    protected override void Preparation_Bg() { }

    protected override void Preparation_Other()
    {
        attacker = attackerID;
        if (attackerID > ATTACKER)
            ShiftPlaces(attackerIndex % Partners);
        SetupElementParams(attacker);
    }

    /// <summary>From now on hits look as the element of somebody does.</summary>
    protected void SetupElementParams(ObjectListID striker)
    {
        effectBaseColor = ColorOf(striker);
        elementHitEffectName = "common_hit" + ByElement(striker, "_fire", "_water", "_tree", "_light", "_dark", "");
    }

    /// <summary>Marks where the target is hit.</summary>
    protected void PlaceAnchor()
    {
        CreateEmptyObject(oth_hit_rot, "oth_hit_rot");
        MoveToRelativePos(oth_hit_rot, target, V(0, 0.7f, 0.2f));
    }

    /// <summary>The way to the target, one unit long.</summary>
    protected Vector3 FindDirection() => FindDirection(attacker);

    protected Vector3 FindDirection(ObjectListID striker) =>
        GetToTargetRelativePos(striker, target) is var way && way.Length() > 0.00001f ? Vector3.Normalize(way) : Vector3.Zero;

    /// <summary>Shows a share of the damage, each number a little beside the last.</summary>
    protected void ShowShare(int percent) => ShowDamageTargetAll(percent, isRandom: true);

    /// <summary>A ring in the colour of the element opens around the anchor.</summary>
    protected void CreateImpact(float tilt, float rot, Vector3 pos = default) =>
        CreateEffect(ef_hit_impact_0 + hitEffectIndex, oth_hit_rot, "E013_0006", pos, V(tilt, 0, rot), S(0.5f), effectBaseColor, speed: 7);

    /// <summary>Sparks of the element end a hit; the anchor turns with all that is tied to it.</summary>
    protected void EndHit(float rot, Vector3 pos = default)
    {
        CreateParticle(par_hit_0 + hitEffectIndex, oth_hit_rot, elementHitEffectName, pos, V(65, 0, 0), S(1.25f));
        RotateAbs(oth_hit_rot, V(65, 0, rot), easingCurve: NO_CURVE);
        hitEffectIndex++;
    }

    /// <summary>Everybody recovers.</summary>
    /// <param name="mix">Frames in which who acts comes to rest.</param>
    protected void Rest(float mix = 20)
    {
        ReturnBlowTargetAll();
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(mix));
    }

    protected void GoBack(bool isJump) =>
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true, isJump: isJump, jumpHeight: isJump ? 1 : 0);

    void ShiftPlaces(int partner)
    {
        ef_hit_0 += 20 * partner;
        ef_hit_impact_0 += 20 * partner;
        par_hit_0 += 10 * partner;
        oth_hit_rot += 10 * partner;
    }
}
