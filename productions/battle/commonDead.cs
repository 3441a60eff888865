/*
 * Plays an ordinary death and lends its tools to derived ones. Preparation_Other works out slots,
 * colour and particle name, and has to run before Action, TurnWhite or Drop use them. Drop starts
 * a Hop coroutine for each piece and returns at once, so Action learns from its answer only how
 * long to wait before Exit.
 */
namespace Productions;

/// <summary>Somebody falls, dissolves in the colour of his element, and leaves behind what he had.</summary>
public class commonDead : CommandProduction
{
    /// <summary>So many things fall out of one; there is room for as many deaths at once.</summary>
    const int Drops = 5, PlacesOfDrops = 2 * Drops + 1, MostDeaths = 18;

    /// <summary>
    /// Without a usable value until Preparation_Other has run; a derived class can count its own
    /// slots from them only after that.
    /// </summary>
    protected ObjectListID ef_impact_0, ef_light_0, par_mana_0, par_drop_mana_0, mana_obj_0, coin_obj_0, item_obj_0;
    protected Color effectBaseColor = white;
    protected string elementParticleName = "";

    protected virtual string Particles => "common_dead";

    protected override void Preparation_Camera() { }

    protected override void Preparation_Other()
    {
        attacker = attackerID;
        // Wraps round: attackerIndex 20 gives n = 2 and shares the places of attackerIndex 2.
        var n = attackerIndex % MostDeaths;
        (ef_impact_0, ef_light_0) = (EFFECT + 5 * n, EFFECT + 1 + 5 * n);
        (par_mana_0, par_drop_mana_0) = (PARTICLE + 5 * n, PARTICLE + 1 + 5 * n);
        // With n = 2, mana takes MANA + 22 to 26, the coins 27 to 31 and the single item 32; n = 3
        // begins at MANA + 33, so neighbours do not touch.
        mana_obj_0 = MANA + PlacesOfDrops * n;
        (coin_obj_0, item_obj_0) = (mana_obj_0 + Drops, mana_obj_0 + 2 * Drops);
        effectBaseColor = elementColor;
        // The stem comes from the virtual property, so a derived death only has to name its own
        // family, and that family needs the same five suffixes. The first and the last choice
        // share "_red".
        elementParticleName = Particles + ByElement("_red", "_blue", "_green", "_yellow", "_purple", "_red");
    }

    protected override IEnumerator Action()
    {
        PlaySkelAnime(attacker, "base-dead");
        TurnWhite(F(10));
        yield return WaitFrame(10);

        PlaySE(3010, SE_VOLUME_MAX);
        PlaySE(7025, SE_VOLUME_MAX);
        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        CreateParticle(par_mana_0, attacker, elementParticleName, duration: F(60));
        CreateEffect(ef_impact_0, attacker, "E013_0003", scale: S(0.5f), startColor: effectBaseColor);
        ChangeEffectBlendType(ef_impact_0, BlendType.BLEND);
        CreateEffect(ef_light_0, attacker, "E021_0008", V(0, 0.6f, 0), scale: S(3), startColor: effectBaseColor.WithAlpha(0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_light_0);
        SetEffectColorA(ef_light_0, 0.2f, F(5));
        SetSkelColorA(attacker, 0, F(5));
        var isDrop = Drop();
        yield return WaitFrame(10);

        SetEffectColorA(ef_light_0, 0, F(30));
        // With the 10 frames before, 80 make up the 90 that dropped things last. If nothing fell,
        // 40 are enough for the light, which needs 30 to fade.
        yield return WaitFrame(isDrop ? 80 : 40);

        Exit();
    }

    protected void TurnWhite(float duration)
    {
        // Touches only the fill; the figure's own transparency is set apart from it with
        // SetSkelColorA, so a white figure can still fade away.
        ChangeSkelFillShader(attacker);
        SetSkelFillColor(attacker, white);
        SetSkelFillAlpha(attacker, 1, duration);
    }

    /// <summary>Lets fall what it had; false if that was nothing. Whoever is about to rise again keeps it.</summary>
    protected bool Drop()
    {
        // The pattern refuses a missing figure, a missing Unit and one that will be resurrected,
        // all in one test.
        if (FindFigure(attacker)?.Unit is not { IsResurrection: false, Status: var left })
            return false;
        // The loop does not lower left.mana, so it is all or nothing: 1 mana and 500 both throw
        // five pieces.
        for (var k = 0; k < Drops && left.mana > 0; k++)
        {
            var mana = mana_obj_0 + k;
            CreateEffect(mana, attacker, "E051_0029", scale: V(0.25f, 0.25f, 0.5f), duration: F(90), startTime: F(5), speed: 0, isBillboard: true);
            SetEffectSortingOrder(mana, -1);
            CreateParticle(par_drop_mana_0 + k, mana, "common_drop_mana", V(0, 0.07f, 0.095f), duration: F(90), isParent: true);
            // Started without waiting, so that the pieces fly together, each with its own chance.
            StartSubCoroutine(Hop(mana, 1.5f));
        }
        for (var k = 0; k < Drops && left.point > 0; k++)
        {
            var coin = coin_obj_0 + k;
            CreateEffect(coin, attacker, "E051_0028", scale: V(0.25f, 0.25f, 0.5f), duration: F(90), speed: 0, isBillboard: true);
            // 1800 degrees are five full turns, spread over the 90 frames the coin lasts.
            RotateAdd(coin, V(0, 1800, 0), F(90));
            StartSubCoroutine(Hop(coin, 1.5f));
        }
        // One piece stands for the whole list, however long it is.
        if (left.dropDataList.Count > 0)
        {
            CreateEffect(item_obj_0, attacker, "E051_0030", rotDeg: V(30, 0, 0), duration: F(90), speed: 0);
            StartSubCoroutine(Hop(item_obj_0, 0.3f));
        }
        return left.mana > 0 || left.point > 0 || left.dropDataList.Count > 0;
    }

    /// <summary>Hops away, lower each time, and is gone in a line of light.</summary>
    IEnumerator Hop(ObjectListID thing, float reach)
    {
        var way = V(reach * Between(-1, 1), 0, reach * Between(-1, 1));
        // Next(20) gives 0 to 19, so the first hop takes 30 to 49 frames.
        var (first, height) = (30 + Random.Shared.Next(20), Between(1, 2));
        Move(thing, way, F(first), isJump: true, jumpHeight: height);
        yield return WaitFrame(first);

        Move(thing, 0.3f * way, F(10), isJump: true, jumpHeight: 0.3f * height);
        yield return WaitFrame(10);

        Move(thing, 0.1f * way, F(5), isJump: true, jumpHeight: 0.1f * height);
        // The last hop needs 5 of these frames, then the thing lies still for 20. At the longest,
        // 49 + 10 + 25 = 84 frames have passed by now, still within the 90 of its effect.
        yield return WaitFrame(25);

        ScaleMul(thing, V(0.001f, 5, 0.001f), F(15), Down30);
        PlaySE(22, 0.5f * SE_VOLUME_MAX);
        RemoveManageObject(thing);
    }
}
