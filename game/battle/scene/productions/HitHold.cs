using Game.Production;

namespace Game.Battle.Scene;

/// <summary>
/// Gives a blow its weight: as it lands, time almost stands still, and whoever is struck flashes. Hails of small hits go on
/// without that.
/// </summary>
sealed class HitHold(BattleProductions productions)
{
    const int SmallestShare = 25;
    const float Slowness = 0.06f;
    const double Usual = 0.05, Critical = 0.12;

    static readonly Color Flash = new(2.4f, 2.4f, 2.4f);

    Routine? holding;

    /// <summary>A share of a hit is shown.</summary>
    public void Strike(Hit hit, int percent)
    {
        if (hit.Kind != HitKind.Damage || hit.IsMiss || percent < SmallestShare)
            return;
        if (productions.Field.FindFigure(hit.On)?.GetInTree<SkeletonRenderer>()?.Skeleton is { } struck && struck.Tint == Color.White)
            productions.StartRoutine(Brighten(struck));
        // Several may be struck at once, and a production may have a pace of its own.
        if (holding is null or { IsDone: true } && BattleHelper.GetTimeRate() == 1)
            holding = productions.StartRoutine(Hold(hit.IsCritical ? Critical : Usual));
    }

    static IEnumerator Hold(double seconds)
    {
        BattleHelper.SetHold(Slowness);
        yield return Delay.RealSeconds(seconds / BattleHelper.GetBattleSpeed());
        BattleHelper.SetHold(1);
    }

    static IEnumerator Brighten(Skeleton struck)
    {
        struck.Tint = Flash;
        yield return Delay.RealSeconds(Usual / BattleHelper.GetBattleSpeed());
        if (struck.Tint == Flash)
            struck.Tint = Color.White;
    }
}
