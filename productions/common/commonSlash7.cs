/*
 * Runs the two cuts of commonSlash1 with other motions.
 */
namespace Productions;

public class commonSlash7 : commonSlash1
{
    protected override string FirstMotion => "attack3";

    protected override string SecondMotion => "attack1";
}
