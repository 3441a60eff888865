/*
 * Fires four shots through Shoot and a last one by hand, each worth 20 percent.
 */
namespace Productions;

/// <summary>Four shots in a row, and one with the other hand.</summary>
public class commonGun2 : GunAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetDir = FindDirection();
        // At a tenth of the speed the pose barely moves, so the gun is held level until the motion
        // restarts below.
        PlaySkelAnime(attacker, "attack3", speed: 0.1f, mixDuration: F(1));
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 1);
        SetSkelPlayTime(attacker, 0);
        for (var shot = 0; shot < 4; shot++)
        {
            yield return WaitFrame(5);
            Shoot(shot, 20, toTargetDir, recoil: 0.05f);
        }
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        yield return WaitFrame(20);

        Move(attacker, -(TILE_SPACE * 0.3f) * toTargetDir, F(10), Down30);
        // Avoids Shoot, whose shot 0 would start the blow again.
        HitEffect(0);
        ShowShare(20);
        yield return WaitFrame(20);

        Rest(mix: 10);
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }
}
