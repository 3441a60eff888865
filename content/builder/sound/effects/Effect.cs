namespace Builder.Sound;

/// <summary>One effect: its name, how loud its peak is, and how it is made.</summary>
public sealed record Effect(string Name, double Peak, Func<Clip> Make)
{
    public static readonly Effect[] All =
    [
        .. Buttons.All, .. Rewards.All, .. Workshop.All, .. Lottery.All, .. Field.All, .. Moves.All, .. Weapons.All, .. Hits.All,
        .. Blasts.All, .. Weather.All, .. Elements.All, .. Magic.All, .. Spells.All, .. Battle.All, .. Calls.All,
    ];

    /// <summary>In seconds. Only what swells under a whole scene is given more.</summary>
    public double Longest { get; init; } = 2.5;

    /// <summary>Goes round without an end, as a whole.</summary>
    public bool IsEndless { get; init; }

    public static Effect Find(string name) =>
        Array.Find(All, effect => effect.Name == name) ?? throw new ArgumentException($"No effect is called \"{name}\".");

    public Recording Render() => new([IsEndless ? Make().Close(Peak) : Make().Finish(Peak, Longest)]);
}
