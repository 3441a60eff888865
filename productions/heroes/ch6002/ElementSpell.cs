using Game.Framework;

namespace Productions;

/// <summary>A spell in a circle around those it strikes. What comes out of the circle is up to the element of whoever casts it.</summary>
public abstract class ElementSpell : CommandProduction
{
    protected readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_book_0 = EFFECT + 1, ef_magic_circle_0 = EFFECT + 2, ef_element_magic_0 = EFFECT + 10,
        par_element_magic_0 = PARTICLE, par_pages_0 = PARTICLE + 9, oth_center = OTHER, oth_target_center = OTHER + 1;

    /// <summary>The circle, and how far it opens.</summary>
    protected abstract (string Effect, Vector3 Turn, float Size, int Frames) Circle { get; }

    protected abstract string[] Effects { get; }

    /// <summary>Where the book opens from which she reads, seen from the middle of the targets, and how large it is.</summary>
    protected abstract (Vector3 Place, float Size) Book { get; }

    protected abstract IEnumerator FireMagic();

    protected abstract IEnumerator WaterMagic();

    protected abstract IEnumerator TreeMagic();

    protected abstract IEnumerator LightMagic();

    protected abstract IEnumerator DarkMagic();

    protected override IEnumerator Action()
    {
        var load = Preload(["E021_0002", "E091_0023", Circle.Effect, .. Effects]);
        PutAnchor(oth_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 35, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(ef_invocation_light_0, oth_center, "E021_0002", V(0, 1.5f, 0), scale: S(0.25f), isBillboard: true);
        SetEffectZOffset(ef_invocation_light_0, 2);
        Dye(ef_invocation_light_0);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(24), Down30);
        PlaySE(7017);
        CreateEffect(ef_magic_circle_0, oth_target_center, Circle.Effect, rotDeg: Circle.Turn, scale: S(Circle.Size), speed: 2);
        SetEffectZOffset(ef_magic_circle_0, -5);
        OpenBook();
        yield return WaitFrame(Circle.Frames);

        EndEmission(par_pages_0);

        SetEffectAnimeSpeed(ef_magic_circle_0, 0);
        yield return ByElement<Func<IEnumerator>?>(FireMagic, WaterMagic, TreeMagic, LightMagic, DarkMagic, null)?.Invoke();

        for (var magic = par_element_magic_0; magic < par_pages_0; magic++)
            EndEmission(magic);
        yield return Conclude();

        yield return Finish();
    }

    /// <summary>What becomes of everybody after the spell.</summary>
    protected virtual IEnumerator Conclude()
    {
        yield break;
    }

    /// <summary>Behind everybody a book opens, and its pages go looking for them.</summary>
    void OpenBook()
    {
        CreateEffect(ef_book_0, oth_target_center, "E091_0023", Book.Place, scale: S(Book.Size), isBillboard: true);
        SetEffectSortingOrder(ef_book_0, SortingOrderList.SKEL_CHARA - 1);
        CreateParticle(par_pages_0, oth_target_center, "ch6002/ch6002_pages", V(0, 0.3f, 0));
    }

    /// <summary>What was called breaks out, and the circle has done its work.</summary>
    protected void BreakOut(float shake, float frames, Color? tint = null)
    {
        BlowTargetAll();
        SetSkelColorTargetAll(tint ?? white, F(5));
        CameraShake(0, shake, F(frames), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_magic_circle_0, 0, F(2));
    }

    /// <summary>One sound in several pitches at once is a greater thing.</summary>
    protected void PlayChord(int se, params float[] pitches)
    {
        foreach (var pitch in pitches)
            PlaySE(se, pitch: pitch);
    }

    /// <summary>A storm takes everybody around in the air, and leaves them there.</summary>
    protected IEnumerator Whirl(int turns)
    {
        BreakOut(0.2f, 100);
        CreateParticle(par_element_magic_0 + 5, oth_target_center, "ch6012/ch6012_eruption_tree_2", scale: S(0.6f));
        SetParentTargetAll(oth_target_center);
        RotateAdd(oth_target_center, V(0, -360 * turns, 0), F(90), UpToDown);
        foreach (var i in PresentTargets())
            Move(target + i, V(0, 1 + 0.4f * (i % 4), 0), F(30 + 5 * i), Down30);
        yield return WaitFrame(90);

        EndEmission(par_element_magic_0 + 5);
        RemoveParentTargetAll();
    }
}
