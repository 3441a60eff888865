namespace Game.UI.Kit;

/// <summary>A number written with pictures. Its last digit stands where the pattern stands, the others before it.</summary>
public sealed class DigitRow : Component
{
    readonly List<Image> digits = [];
    Routine? appearing;
    long number;

    /// <summary>What each digit is a copy of. One with a clip moves whenever the number is written.</summary>
    public Image Digit = null!;

    /// <summary>The pictures of 0 to 9.</summary>
    public List<Sprite> Pictures = [];

    /// <summary>From one digit to the next; the pattern's own width unless said otherwise.</summary>
    public float Pitch;

    /// <summary>Whether 0 is written, or leaves the place empty.</summary>
    public bool ShowsZero = true;

    /// <summary>Game time between digits that appear, see <see cref="Play"/>.</summary>
    public float SecondsBetween;

    /// <summary>Writes a number at once.</summary>
    public long Value
    {
        get => number;
        set
        {
            appearing?.Stop();
            for (var place = Write(value) - 1; place >= 0; place--)
                digits[place].Node.Active = true;
        }
    }

    /// <summary>Writes a number; digits that it didn't have before appear one after the other. What is returned can be waited for.</summary>
    public Routine Play(long value)
    {
        appearing?.Stop();
        return appearing = StartRoutine(Appear(Write(value)));
    }

    protected override void OnCreated() => Digit.Node.Active = false;

    IEnumerator Appear(int count)
    {
        for (var place = count - 1; place >= 0; place--)
        {
            if (digits[place].Node.Active)
                continue;
            digits[place].Node.Active = true;
            if (SecondsBetween > 0)
                yield return Delay.Seconds(SecondsBetween);
        }
    }

    /// <summary>Puts the pictures on the digits and returns how many there are.</summary>
    int Write(long value)
    {
        number = value;
        var count = 0;
        for (var rest = Math.Max(0, value); rest > 0 || count == 0 && ShowsZero; rest /= 10)
            Put(count++, (int)(rest % 10));
        for (var place = count; place < digits.Count; place++)
            digits[place].Node.Active = false;
        return count;
    }

    void Put(int place, int digit)
    {
        if (place == digits.Count)
            digits.Add(Make(place));
        digits[place].Sprite = Pictures[digit];
        if (digits[place].GetComponent<ClipPlayer>() is not { } clip)
            return;
        clip.Stop();
        clip.Play();
    }

    Image Make(int place)
    {
        var digit = Live.Instantiate(Digit, Digit.Node.Parent)!;
        var pattern = Digit.Node.AddRect();
        digit.Node.AddRect().Anchored = pattern.Anchored - new Vector2(place * (Pitch > 0 ? Pitch : pattern.Width), 0);
        return digit;
    }
}
