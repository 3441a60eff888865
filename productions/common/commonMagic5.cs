/*
 * Runs commonMagic1 without a second motion, so attack1 plays on.
 */
namespace Productions;

public class commonMagic5 : commonMagic1
{
    protected override string Motion => "attack1";

    protected override void Cast() { }
}
