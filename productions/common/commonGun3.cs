/*
 * Fires four shots, one every five frames, and then lets the attacker rest, go back and exit. The
 * aim is taken once, so the shots share one direction.
 */
namespace Productions;

/// <summary>Four shots from the hip.</summary>
public class commonGun3 : GunAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack-unique30", speed: 2, mixDuration: F(5));
        yield return WaitFrame(13);

        PlaySkelAnime(attacker, "attack-unique31");
        for (var shot = 0; shot < 4; shot++)
        {
            yield return WaitFrame(5);
            // Four shots of 25 make 100.
            Shoot(shot, 25, toTargetDir, recoil: 0.1f);
        }
        yield return WaitFrame(10);
        yield return WaitFrame(20);

        Rest(mix: 10);
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
