namespace Engine;

/// <summary>A number drawn anew each time between two others; written "3" or "2 5".</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static Spread Parse(string text)
    {
        var numbers = NodeAttributes.Read(text);
        return numbers.Length is 1 or 2 ? new Spread(numbers[0], numbers[^1]) : throw new FormatException("neither one number nor two");
    }

    public float Draw(Random chance) => From + (To - From) * chance.NextSingle();
}
