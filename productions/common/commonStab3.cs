/*
 * Runs commonStab2 with a faster motion for the last thrust.
 */
namespace Productions;

public class commonStab3 : commonStab2
{
    protected override float LastSpeed => 3;
}
