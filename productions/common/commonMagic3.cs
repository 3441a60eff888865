/*
 * Runs the sequence of commonMagic2 with two other caster motions.
 */
namespace Productions;

public class commonMagic3 : commonMagic2
{
    protected override (string Invoke, string Cast) Motions => ("base-idling-magic", "base-power-up");
}
