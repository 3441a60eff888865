/*
 * Supplies the larger circle spell on the course set by Action in ElementSpell, which runs the
 * magic of the caster's element and then Conclude. The magics leave the targets around the middle,
 * or in the air after Whirl, and Conclude gathers them from there: it shrinks them into the book,
 * shuts it, opens it again and drops them out. PutSpokes makes anchors around the middle for the
 * water and tree magics, and has to run before anything is created on them. SetBook replaces the
 * book the base class opened, under the same id.
 */
namespace Productions;

/// <summary>The last reminder: the circle calls everything that the element has. Then everybody is put back between the pages, and the book is shut. Gently.</summary>
public class ch6002_command2 : ElementSpell
{
    readonly ObjectListID ef_landing_0 = EFFECT + 60, ef_dust_0 = EFFECT + 70, oth_shelf = OTHER + 2, oth_element_magic_0 = OTHER + 10;

    protected override (string Effect, Vector3 Turn, float Size, int Frames) Circle => ("E015_0003", V(0, 0, 0), 0.8f, 60);

    /// <summary>
    /// Conclude reads this place again for the shelf and the shut book, so moving it also moves
    /// where everybody vanishes and where the shut book comes to rest.
    /// </summary>
    protected override (Vector3 Place, float Size) Book => (V(0, 1.5f, 2.2f), 0.75f);

    /// <summary>
    /// The lists stand in the order in which the base class picks the magic: fire, water, tree,
    /// light, dark, and a sixth case without any.
    /// </summary>
    protected override string[] Effects => ByElement<string[]>(
        ["E002_0007"], ["E003_0007", "E003_0001", "E013_0005"], ["E005_0011", "E005_0004", "E013_0004"],
        ["E021_0008_red", "E014_0002"], ["E013_0006", "E013_0004"], []);

    protected override void Preparation_Se() =>
        LoadSE(102, 1003, 1004, 1009, 3003, 3014, 3016, 3018, 3020, 4002, 4007, 4008, 6002, 6004, 6008, 7001, 7004, 7006, 7017, 7026, 7033, 7042, 7046, 9070);

    protected override IEnumerator Conclude()
    {
        PutAnchor(oth_shelf, oth_target_center, Book.Place);
        // With the shelf as parent, one turn and one shrinking carry the whole group into the
        // book, whatever places the magic left them in.
        SetParentTargetAll(oth_shelf);
        for (var k = 0; k < 4; k++)
            PlaySE(102, 0.8f, 0.8f + 0.15f * k);
        RotateAdd(oth_shelf, V(0, 0, -360), F(24), Up30);
        ScaleAbs(oth_shelf, S(0.05f), F(24), Up50);
        yield return WaitFrame(24);

        PlaySE(1004);
        PlaySE(1003, pitch: 0.7f);
        CameraShake(0, 0.6f, F(40), F(1), ShakeLimitedDown);
        // Alpha 0 hides the targets while the book is shut. They are moved and brought back to
        // size unseen, and shown again once they stand before the open page.
        SetSkelColorTargetAll(C(1, 1, 1, 0));
        SetBook("E091_0045", Book.Place - V(0, 0, 1.2f), 0.75f);
        // The dust is placed on the book, so it must come after SetBook, which destroys the old
        // object and makes a new one under that id.
        CreateEffect(ef_dust_0, ef_book_0, "E013_0004", rotDeg: V(-90, 0, 0), scale: S(0.5f), speed: 2, isBillboard: true);
        ShowDamageTargetAll(40);
        yield return WaitFrame(35);

        // From (0, 1.5, 1) the shut book sinks forward to (0, 0.9, 0).
        Move(ef_book_0, V(0, -0.6f, -1), F(30), UpToDown);
        yield return WaitFrame(30);

        PlaySE(1009, 0.15f, 1.4f);
        yield return WaitFrame(12);

        PlaySE(102);
        SetBook("E091_0023", V(0, 1.3f, 0), 0.6f);
        MoveToRelativePos(oth_shelf, oth_target_center, V(0, 1.3f, 0));
        // Undoes the shrinking to 0.05 while the targets still hang on the shelf. It has to stand
        // before RemoveParentTargetAll, since nothing later gives them their size back.
        ScaleAbs(oth_shelf, S(1));
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, oth_target_center, V(0, 1, -0.1f));
        yield return WaitFrame(10);

        SetSkelColorTargetAll(white, F(6));
        yield return DropTargets(ef_landing_0);
        yield return WaitFrame(25);
    }

    /// <summary>The book as it is now, before everybody.</summary>
    void SetBook(string book, Vector3 place, float size)
    {
        // The id is used again at once, so the old book must go first. The new object knows
        // nothing of the old sorting order, which is why it is set again below.
        DestroyObject(ef_book_0);
        CreateEffect(ef_book_0, oth_target_center, book, place, scale: Readable(size), loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_book_0, 1);
    }

    /// <summary>Points that turn with the middle of the targets, each looking elsewhere.</summary>
    void PutSpokes(params float[] angles)
    {
        // The position in the list gives the id: twelve angles take OTHER + 10 to OTHER + 21.
        // Something created on a spoke at Z 4 stands 4 away from the middle, in the direction of
        // its angle.
        foreach (var (j, angle) in angles.Index())
        {
            PutAnchor(oth_element_magic_0 + j, oth_target_center, name: "oth_element_magic_0");
            SetParent(oth_element_magic_0 + j, oth_target_center);
            RotateAbs(oth_element_magic_0 + j, V(0, angle, 0));
        }
    }

    protected override IEnumerator FireMagic()
    {
        PlaySE(3014);
        PlaySE(3003, pitch: 1.25f);
        CameraSetDistance(12, F(15), Down30);
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_2_fire", V(0, 0.1f, 0));
        // Ten turns in 150 frames, which is the sum of the waits of 25, 25 and 100 before the
        // emission ends.
        RotateAdd(par_element_magic_0, V(0, -3600, 0), F(150));
        yield return WaitFrame(25);

        CreateEffect(ef_element_magic_0, oth_target_center, "E002_0007", V(0, -0.6f, 0), scale: S(1.25f));
        yield return WaitFrame(25);

        PlaySE(3018, pitch: 1.25f);
        PlaySE(3020, pitch: 1.25f);
        BreakOut(0.3f, 120, gray);
        ShowDamageTargetAll(40);
        yield return WaitFrame(100);

        EndEmission(par_element_magic_0);
        yield return WaitFrame(40);
    }

    protected override IEnumerator WaterMagic()
    {
        PlaySE(7026, pitch: 1.5f);
        // The first six angles are the outer ring and the last six the inner one, turned by 30
        // degrees to stand in its gaps. The loop below tells them apart by j < 6, so order and
        // count must agree with it.
        PutSpokes(30, 90, 150, 210, 270, 330, 0, 60, 120, 180, 240, 300);
        CameraMovePivotAndCamera(V(0, 4, 0), F(35), Up30);
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_2_water", V(0, 0.1f, 0));
        RotateAdd(par_element_magic_0, V(0, -720, 0), F(30));
        ScaleAbs(par_element_magic_0, S(0.01f), F(30));
        Move(par_element_magic_0, V(0, 5, 0), F(30));
        yield return WaitFrame(30);

        EndEmission(par_element_magic_0);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        PlayChord(4007, 0.8f, 1, 1.2f);
        CreateEffect(ef_element_magic_0, oth_target_center, "E003_0007", V(0, 5, 0), scale: S(0.1f));
        ScaleAbs(ef_element_magic_0, V(0.3f, 0.39f, 0.3f), F(10), Down30);
        yield return WaitFrame(30);

        Move(ef_element_magic_0, V(0, -5, 0), F(15), Up100);
        // Takes back the rise of 4 from the start of the magic, in the same 15 frames in which the
        // ice falls from 5 to the ground.
        CameraMovePivotAndCamera(V(0, -4, 0), F(15), Up100);
        yield return WaitFrame(15);

        CameraSetDistance(12, F(5), Down30);
        CameraSetRotatePivot(V(55, 0, 0), F(5), Down30);
        PlayChord(4008, 0.8f, 1, 1.2f);
        for (var j = 0; j < 12; j++)
        {
            var outer = j < 6;
            CreateEffect(ef_element_magic_0 + j + 1, oth_element_magic_0 + j, "E003_0007", outer ? V(0, 1, 4) : V(0, 2, 2), V(outer ? 70 : 60, 0, 0),
                V(1.25f, 1, 0.5f) * (outer ? 0.75f : 0.6f), isParent: true);
        }
        // The spokes are children of this middle and the ice hangs on the spokes, so one scaling
        // draws both rings in to three quarters.
        ScaleAbs(oth_target_center, S(0.75f));
        CreateEffect(ef_element_magic_0 + 15, ef_magic_circle_0, "E003_0001", V(0, 0.1f, 0), V(90, 0, 0), S(3), C(1, 1, 1, 0.7f));
        CreateEffect(ef_element_magic_0 + 16, ef_magic_circle_0, "E013_0005", V(0, 0.1f, 0), startTime: F(10), speed: 2);
        BreakOut(0.5f, 30, C(0.5f, 0.5f, 1));
        yield return WaitFrame(60);

        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        PlayChord(4002, 0.8f, 1, 1.2f);
        // Counts from 1 because the ring was created at j + 1; the id at 0 is the piece that fell.
        for (var k = 1; k <= 12; k++)
            SetEffectColorA(ef_element_magic_0 + k, 0, F(3));
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_2_ice_brake", V(0, 0.1f, 0));
        ShowDamageTargetAll(40);
        yield return WaitFrame(40);
    }

    protected override IEnumerator TreeMagic()
    {
        PlaySE(6002);
        PutSpokes(0, 120, 240);
        CameraSetDistance(10, F(15), Down30);
        CreateEffect(ef_element_magic_0, oth_target_center, "E005_0011", V(0, -0.03f, 0), scale: S(0.6f), speed: 1.5f);
        // Takes a child out of the effect just created, so it can't stand before the line above.
        DestroyChildren(ef_element_magic_0, "tornade1");
        yield return WaitFrame(40);

        PlayChord(6004, 1, 1.25f, 1.5f);
        PlaySE(6008);
        for (var j = 0; j < 3; j++)
            CreateEffect(ef_element_magic_0 + j + 1, oth_element_magic_0 + j, "E005_0004", V(2.2f, -0.3f, 0), scale: V(0.6f, 0.8f, 0.6f),
                startColor: C(1, 1, 1, 0.7f), startTime: F(50), speed: 1.5f, isParent: true);
        // Whirl turns the middle three times in 90 frames, and the three spokes go round with it.
        // The targets are still in the air when it returns; Conclude collects them there and drops
        // them at its end.
        yield return Whirl(3);
    }

    protected override IEnumerator LightMagic()
    {
        PlaySE(7026, pitch: 0.7f);
        CameraSetDistance(12, F(40), Down50);
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_2_light", V(0, 0.1f, 0), V(0, 45, 0));
        RotateAdd(par_element_magic_0, V(0, -720, 0), F(50), Up30);
        ScaleAbs(par_element_magic_0, S(0.01f), F(50), Up30);
        // The offset is zero, so the light rises 5 and comes down where it began, while it turns
        // twice and shrinks to almost nothing.
        Move(par_element_magic_0, V(0, 0, 0), F(50), Up30, isJump: true, jumpHeight: 5);
        yield return WaitFrame(30);

        CameraSetDistance(6, F(40), Up50);
        yield return WaitFrame(30);

        CreateEffect(ef_element_magic_0, oth_target_center, "E021_0008_red", rotDeg: V(90, 0, 0), scale: S(3));
        // A hue of 50 degrees as a fraction of the full circle, about 0.14. The f matters: 50 /
        // 360 in whole numbers would be 0.
        SetEffectHueOffset(ef_element_magic_0, 50 / 360f);
        yield return WaitFrame(15);

        PlaySE(9070);
        PlaySE(7006);
        PlaySE(7046);
        CameraSetDistance(12, F(5), Down30);
        CreateParticle(par_element_magic_0 + 1, oth_target_center, "ch6002/ch6002_2_up_light", V(0, 0.1f, 0));
        CreateEffect(ef_element_magic_0 + 1, oth_target_center, "E014_0002", scale: S(2.5f), speed: 2.75f);
        BreakOut(0.3f, 90);
        ShowDamageTargetAll(40);
        yield return WaitFrame(130);
    }

    protected override IEnumerator DarkMagic()
    {
        PlayChord(7033, 0.5f, 0.7f, 0.9f);
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_2_dark", V(0, 1, -1), V(25, 0, 0));
        yield return WaitFrame(90);

        var par_ball = par_element_magic_0 + 1;
        PlayChord(7042, 0.8f, 1, 1.2f);
        CameraSetDistance(15, F(25), Down30);
        CreateParticle(par_ball, oth_target_center, "ch6002/ch6002_2_dark_ball", V(0, 1, -1), V(0, 45, 0), S(0.01f));
        ScaleAbs(par_ball, S(1.5f), F(25), Down50);
        // The arc lasts 60 frames, split by the waits of 25 and 35: the ball grows during the
        // first and shrinks during the second, and is down when the rings break out.
        Move(par_ball, V(0, 0, 0), F(60), DownToUp, isJump: true, jumpHeight: 5);
        yield return WaitFrame(25);

        CameraSetDistance(6, F(35), Up30);
        // One frame shorter than the wait, so the ball has finished shrinking before the explosion
        // starts.
        ScaleAbs(par_ball, S(0.01f), F(34), Up30);
        yield return WaitFrame(35);

        CameraSetDistance(12, F(5), Down30);
        PlayChord(3016, 0.4f, 0.6f, 0.8f);
        Darken(0, "E013_0006", V(0, 1.3f, -0.1f), V(15, 0, 30), 3, isBillboard: false);
        Darken(1, "E013_0006", V(0, 1.3f, -0.1f), V(15, 0, -30), 3, isBillboard: false);
        Darken(2, "E013_0006", V(0, 0.3f, -0.1f), V(90, 0, 0), 3, isBillboard: true);
        Darken(3, "E013_0004", V(0, 0.3f, -0.1f), V(90, 0, 0), 2, isBillboard: true);
        CreateParticle(par_element_magic_0 + 2, oth_target_center, "ch6002/ch6002_2_dark_explosion", V(0, 1, -1));
        BreakOut(0.4f, 60, gray);
        ShowDamageTargetAll(40);
        yield return WaitFrame(70);
    }

    /// <summary>A ring that takes light away.</summary>
    void Darken(int k, string ring, Vector3 at, Vector3 turn, float speed, bool isBillboard)
    {
        CreateEffect(ef_element_magic_0 + k, oth_target_center, ring, at, turn, startColor: C(0.3f, 1, 1), speed: speed, isBillboard: isBillboard);
        // The colour is subtracted, not added: (0.3, 1, 1) takes away less red than green or blue,
        // so what remains leans towards red.
        ChangeEffectBlendType(ef_element_magic_0 + k, BlendType.SUB);
    }
}
