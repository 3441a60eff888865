namespace Game.Tools;

/// <summary>The first number that jumped out of somebody: a row of pictures, in the middle over its place, gone after a moment.</summary>
public sealed class Damage : Component
{
    /// <summary>Of real time.</summary>
    const double ShownSeconds = 2;

    static readonly Color Cure = new(0, 1, 0);

    Routine? showing;

    public DigitRow Digits = null!;

    public void Play(int value, bool isCure)
    {
        showing?.Stop();
        Digits.Node.Active = true;
        Digits.Value = value;
        foreach (var digit in Digits.Node.GetAllInTree<Image>())
            digit.Color = isCure ? Cure : Color.White;
        // The last digit keeps its place: the row moves, until its middle is there.
        Digits.Node.Rect!.Anchored = new Vector2(($"{value}".Length - 1) * Digits.Digit.Node.Rect!.Width / 2, 0);
        showing = StartRoutine(Hide());
    }

    IEnumerator Hide()
    {
        yield return Delay.RealSeconds(ShownSeconds);
        Digits.Node.Active = false;
    }
}
