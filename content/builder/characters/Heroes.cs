namespace Builder.Characters;

/// <summary>Everybody with a human shape: the people of the travelling guild, and what looks like one.</summary>
static class Heroes
{
    public static readonly Hero[] All =
    [
        .. Wayfarers.All, .. Tidefolk.All, .. Townsfolk.All, .. Legends.All,
        // the ruined tower's guard: armour that nobody wears any more
        new("9003", Element.Light, 2, new(Tone.Of("#2c2f4c"), "#6af0e0", Male: true), "none", Tone.Of("#4a5070"), Build.Strong,
            new(Tone.Of("#3d4260"), Tone.Of("#3d4260"), Tone.Of("#7b84a0")) { Plate = Tone.Of("#8c96b2"), Cape = Tone.Of("#6b3b4c"), Lining = Tone.Of("#4a2c44"), Glove = Tone.Of("#7b84a0"), BootTop = 790, Trim = Tone.Of("#b08a58"), Belt = Tone.Of("#6b3b4c"), Details = ["tabard"] },
            "spear", Tone.Of("#3fd8c8")) { Stance = Stance.Braced, Left = Reach.Upright, Extras = ["helmet"] },
    ];

    /// <summary>鐵苓 at her anvil, where she strengthens the guild's equipment.</summary>
    public const string Smith = "smith";

    /// <summary>Some of them once more, with the tools of their trade.</summary>
    static readonly Hero[] AtWork = [All.First(hero => hero.Id == "3004") with { Id = Smith, Weapon = "sledge" }];

    static readonly Dictionary<string, Hero> ById = All.Concat(AtWork).ToDictionary(hero => hero.Id);

    public static Hero? Find(string id) => ById.GetValueOrDefault(id);
}
