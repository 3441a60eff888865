using Game.Production;

namespace Game.UI.Screens.WorldBoss;

/// <summary>What an attack has done so far; the number grows with every hit.</summary>
public sealed class WorldBossTotalDamageCanvas : BaseCanvas, ITotalDamage
{
    long total;

    public ClipPlayer Motion = null!;
    public DigitRow Sum = null!;

    public void Show(long damage, bool isFixed)
    {
        var before = total;
        total = isFixed ? damage : total + damage;
        if (isFixed && total == before)
            return;
        if (!IsDisp)
        {
            Disp();
            Motion.Play("total_damage_root_in");
        }
        Sum.Play(total);
        // The row grows to the left; it stays in the middle.
        var digit = Sum.Digit.Node.AddRect();
        Sum.Node.AddRect().Anchored = new Vector2(digit.Width * total.ToString().Length / 2 - Sum.Node.AddRect().Width / 2 - digit.Anchored.X, 0);
    }

    /// <summary>The attack is over, and this is what it has done.</summary>
    public void ComeForward() => Motion.Play("total_damage_sum");
}
