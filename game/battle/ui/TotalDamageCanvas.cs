/*
 * Adds up hits and damage from the first Add until End, which plays the canvas out and sets both
 * back to zero.
 */
namespace Game.Battle.UI;

/// <summary>Hits so far, and what they did together.</summary>
public sealed class TotalDamageCanvas : BaseCanvas
{
    int hits;
    long total;

    public DigitRow Hits = null!, Damage = null!;

    public void Add(long damage)
    {
        (hits, total) = (hits + 1, total + damage);
        Hits.Play(hits);
        Damage.Play(total);
        // The first hit alone brings the canvas in; later ones just update the digits.
        if (hits > 1)
            return;
        Disp();
        GetComponent<ClipPlayer>()!.Play("total_damage_root_in");
    }

    /// <summary>The action is over.</summary>
    public void End()
    {
        if (hits > 0)
            StartRoutine(Leave());
        (hits, total) = (0, 0);
    }

    protected override void Start() => Hide();

    IEnumerator Leave()
    {
        var clip = GetComponent<ClipPlayer>()!;
        clip.Play("total_damage_root_out");
        yield return Delay.Until(() => !clip.IsPlaying);
        // A new action may have begun while the clip played; its hits keep the canvas on screen.
        if (hits == 0)
            Hide();
    }
}
