/*
 * Runs as a coroutine: it loads the bomb and the smoke, hangs the bomb on a bone of the thrower,
 * then lets go of it and brings it to base_point in three ever shorter moves. The move calls don't
 * hold the coroutine up, so a wait follows each of them. Bounce adds sound and smoke at the two
 * landings. After loading, the whole takes 33 + 30 + 15 + 30 + 30 = 138 frames, and the effects
 * are deleted before Exit.
 */
namespace Productions;

/// <summary>Somebody beside the field throws a bomb onto it; it rolls to its square.</summary>
public class ch7004_command0 : CommandProduction
{
    const int Bomb = 7003010;

    readonly ObjectListID ef_smoke_0 = EFFECT, ef_smoke_1 = EFFECT + 1, oth_bomb_0 = OTHER, oth_bomb_center_0 = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(1003, 2010);

    protected override IEnumerator Action()
    {
        yield return LoadSkelResource(Bomb);

        // This empty object follows the bone and the bomb becomes its child, so the bomb can keep
        // an offset of its own while the bone moves.
        CreateEmptyObject(oth_bomb_center_0, "oth_bomb_center_0");
        SetFollowBone(oth_bomb_center_0, attacker, "fx-bomb");
        yield return Preload("E041_0002");

        CreateSkelObject(oth_bomb_0, Bomb);
        SetParent(oth_bomb_0, oth_bomb_center_0);
        SetPosition(oth_bomb_0, V(0.15f, -0.3f, 0));
        SetScale(oth_bomb_0, SKEL_DEFAULT_SCALE);
        PlaySkelAnime(attacker, "attack1");
        yield return WaitFrame(33);

        PlaySE(2010, SE_VOLUME_MAX);
        // Without this the bomb would go on following the thrower's bone during its flight. The
        // rotation is then set to zero, so that no tilt from the bone stays.
        RemoveParent(oth_bomb_0);
        SetRotate(oth_bomb_0, V(0, 0, 0));
        // The distance left to base_point shrinks with each move: 0.4, then 0.1, then 0.
        MoveToRelativePos(oth_bomb_0, base_point, V(0, 0, 0.4f), F(30), isJump: true, jumpHeight: 3);
        yield return WaitFrame(30);

        Bounce(ef_smoke_0, 0.5f);
        MoveToRelativePos(oth_bomb_0, base_point, V(0, 0, 0.1f), F(15), isJump: true, jumpHeight: 0.5f);
        yield return WaitFrame(15);

        Bounce(ef_smoke_1, 0.4f);
        // The roll takes 15 frames but the wait 30, so the bomb lies still for 15 before the
        // thrower returns to idling.
        MoveToRelativePos(oth_bomb_0, base_point, V(0, 0, 0), F(15), Down30);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        yield return WaitFrame(30);

        DeleteAllEffects();
        Exit();
    }

    void Bounce(ObjectListID smoke, float size)
    {
        // One number sets both loudness and scale, so the second landing, with 0.4 after 0.5, is
        // quieter and raises less smoke.
        PlaySE(1003, size);
        CreateEffect(smoke, oth_bomb_0, "E041_0002", scale: S(size), startTime: F(10), isBillboard: true);
    }
}
