/*
 * Fires two shots, 25 frames apart, from one motion that is rewound for each of them, and then
 * brings the attacker back.
 */
namespace Productions;

/// <summary>Two heavy shots.</summary>
public class commonGun5 : GunAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack2", speed: 0.2f, mixDuration: F(1));
        yield return WaitFrame(10);

        for (var shot = 0; shot < 2; shot++)
        {
            SetSkelPlaySpeed(attacker, 2);
            // The motion is already running slowly, so going back to 0 lets both shots play the
            // same 15 frames before firing.
            SetSkelPlayTime(attacker, 0);
            yield return WaitFrame(15);

            Shoot(shot, 50, toTargetDir, recoil: 0.05f);
            yield return WaitFrame(10);
        }
        yield return WaitFrame(20);

        Rest(mix: 10);
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }
}
