/*
 * Runs commonMagic1 with other motions and a longer blend into the second.
 */
namespace Productions;

public class commonMagic4 : commonMagic1
{
    protected override string Motion => "base-idling-magic";

    protected override void Cast() => PlaySkelAnime(attacker, "base-power-up", speed: 2, mixDuration: F(10));
}
