/*
 * Runs commonStrike4 with another motion.
 */
namespace Productions;

public class commonStrike5 : commonStrike4
{
    protected override string Motion => "attack2";
}
