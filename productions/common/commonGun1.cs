/*
 * Fires one shot at the end of a leap backwards and four more while sliding on. Five shares of 20
 * make up the whole damage.
 */
namespace Productions;

/// <summary>A shot in the leap, and four on landing.</summary>
public class commonGun1 : GunAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetDir = FindDirection();
        Move(attacker, -(TILE_SPACE * 0.3f) * toTargetDir, F(10), isJump: true, jumpHeight: 0.5f);
        PlaySkelAnime(attacker, "attack4", speed: 2.5f);
        yield return WaitFrame(10);

        HitEffect(30);
        BlowTargetAll();
        ShowShare(20);
        yield return WaitFrame(5);

        // With the leap this makes half a tile, which GoBack undoes.
        Move(attacker, -(TILE_SPACE * 0.2f) * toTargetDir, F(15), Down30);
        PlaySkelAnime(attacker, "attack3", mixDuration: F(2));
        for (var shot = 0; shot < 4; shot++)
        {
            yield return WaitFrame(5);
            // Turns each hit further: 0, 60, 120, 180 degrees.
            HitEffect(60 * shot);
            ShowShare(20);
        }
        yield return WaitFrame(20);

        Rest(mix: 10);
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
