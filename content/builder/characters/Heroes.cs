namespace Builder.Characters;

/// <summary>The people of the travelling guild.</summary>
static class Heroes
{
    static readonly Tone Cream = Tone.Of("#fbf1dd");
    static readonly Tone White = Tone.Of("#f7f4f2");
    static readonly Tone Coral = Tone.Of("#ee6a56");
    static readonly Tone Night = Tone.Of("#37447a");
    static readonly Tone Coal = Tone.Of("#454a68");

    public static readonly Hero[] All =
    [
        new("5001", new(Tone.Fair, "#f08a2c", Male: true, Slant: 3), "tousled", Tone.Of("#b8433a"), Build.Lean,
            new(Cream, Coal, Tone.Leather) { Coat = Night, Lining = Coral, CoatHem = 730, Scarf = Coral, Glove = Tone.Leather, SleeveTone = Night, Details = ["buttons", "strap", "pouch"] },
            "sword", Coral) { Stance = Stance.Stride, Left = Reach.OnShoulder, Right = Reach.Hip },
        new("3004", new(Tone.Warm, "#d0702c", Lid: 0.84f, BrowWeight: 1.5f, Slant: 4, Mouth: "smirk"), "knot", Tone.Of("#8c2f3a"), Build.Sturdy,
            new(Cream, Tone.Of("#4f4a60"), Tone.Of("#5c4038")) { Sleeve = Sleeve.Rolled, SleeveTone = Cream, Belt = Tone.Leather, BootTop = 830, Details = ["apron", "lantern"] },
            "greatsword", Tone.Of("#f08a3c")) { Stance = Stance.Ease, Left = Reach.Planted, Right = Reach.Hip, Bearing = new(0.5f, -2), Extras = ["soot"] },
        new("4001", new(Tone.Fair, "#3f8fe8", Slant: -3), "long", Tone.Of("#9fcdf2"), Build.Slim,
            new(White, White, White) { Skirt = White, SkirtHem = 1040, Coat = Tone.Of("#2f9fb0"), Lining = Tone.Of("#e8f7f6"), CoatHem = 620, Sleeve = Sleeve.Wide, SleeveTone = White, Belt = Tone.Of("#2f9fb0"), Details = ["tabard", "cravat"] },
            "staff", Tone.Of("#49b6f0")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Light, Bearing = new(0.3f, 5), Extras = ["circlet"] },
        new("1001", new(Tone.Fair, "#e8962e", Slant: 4, Mouth: "grin"), "twintails", Tone.Of("#f2876f"), Build.Light,
            new(Cream, Coal, Tone.Of("#8c4a3c")) { Coat = Tone.Of("#b23a44"), Lining = Cream, CoatHem = 280, Skirt = Coal, SkirtHem = 560, Glove = Tone.Of("#e2b781"), SleeveTone = Tone.Of("#b23a44"), BootTop = 800, Details = ["lace", "frill", "pouch"] },
            "gun", Tone.Of("#b23a44")) { Stance = Stance.Ease, Left = Reach.Aimed, Right = Reach.Explain, Bearing = new(0.6f, -6, true), Extras = ["ribbons", "goggles"] },
        new("3015", new(Tone.Warm, "#3fa35a", Male: true, Lid: 0.92f, Slant: -2), "tied", Tone.Of("#3d8f7a"), Build.Lean,
            new(Cream, Tone.Of("#6b5a4a"), Tone.Leather) { Cape = Tone.Of("#3f7d52"), Lining = Tone.Of("#8a6a48"), Glove = Tone.Leather, SleeveTone = Cream, Skirt = Tone.Of("#4f9a5c"), SkirtHem = 500, Details = ["lace", "strap", "pouch"] },
            "bow", Tone.Of("#4fb457")) { Stance = Stance.Crossed, Left = Reach.Upright, Right = Reach.BehindHead, Bearing = new(0.7f, 8), Extras = ["quiver"] },
        new("3003", new(Tone.Warm, "#58a84c", Slant: -1), "braid", Tone.Of("#b97b4c"), Build.Slim,
            new(Cream, Tone.Of("#5a4a44"), Tone.Of("#7a5a3e")) { Skirt = Tone.Of("#5aa653"), SkirtHem = 600, Coat = Tone.Of("#5aa653"), Lining = Tone.Of("#e9b44c"), CoatHem = 280, Sleeve = Sleeve.Puff, SleeveTone = Cream, Glove = Tone.Leather, Details = ["lace", "frill", "sash"], Belt = Tone.Of("#c4553c") },
            "spear", Tone.Of("#5aa653")) { Stance = Stance.Ease.Mirrored, Left = Reach.Upright, Right = Reach.Hip, Bearing = new(0.4f, 4), Extras = ["beret"] },
        new("5004", new(Tone.Tan, "#d99a2b", Male: true, Lid: 0.88f, BrowWeight: 1.35f, Slant: 4, Mouth: "grin"), "cropped", Tone.Of("#4a4258"), Build.Strong,
            new(Cream, Tone.Of("#4b4f6d"), Tone.Leather) { Coat = Tone.Of("#d98a35"), Lining = Tone.Of("#8a4030"), CoatHem = 460, Sleeve = Sleeve.Bare, Glove = Tone.Gold, Belt = Tone.Of("#c4453c"), Details = ["wrap", "sash"] },
            "fists", Tone.Gold) { Stance = Stance.Braced, Left = Reach.Greeting with { Hand = Hand.Grip }, Right = Reach.Greeting, Bearing = new(0.1f, 3), Extras = ["headband"] },
        new("3006", new(Tone.Fair, "#3d7fe0", Lid: 0.9f, Slant: 3), "ponytail", new("#fff4c6", "#f8d272", "#dc9a52"), Build.Slim,
            new(White, White, Tone.Of("#eef1f8")) { Plate = Tone.Of("#dde5f4"), Skirt = Tone.Of("#3f62b4"), SkirtHem = 610, Cape = Tone.Of("#3f62b4"), Lining = Tone.Of("#f0b64a"), Glove = Tone.Of("#eef1f8"), SleeveTone = Tone.Of("#3f62b4"), BootTop = 790, Details = ["frill"] },
            "sword", Tone.Of("#3f8fe8")) { Stance = Stance.Braced, Left = Reach.Guard with { WristY = 262 }, Right = Reach.Guard with { Weapon = 180 }, Bearing = new(0.4f, 2) },
        new("3011", new(Tone.Fair, "#c04fb4", Lid: 0.82f, Slant: 6, Mouth: "smirk"), "wavy", Tone.Of("#7c58b6"), Build.Slim,
            new(Tone.Of("#463c6e"), Tone.Of("#2f2a4c"), Tone.Of("#3d3560")) { Skirt = Tone.Of("#463c6e"), SkirtHem = 1040, Coat = Tone.Of("#33305a"), Lining = Tone.Of("#b04a8c"), CoatHem = 800, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#33305a"), Belt = Tone.Of("#b04a8c"), Details = ["tabard", "lace", "high collar"] },
            "orb", Tone.Of("#c06af0")) { Stance = Stance.Ease, Left = Reach.Raised, Right = Reach.Hip, Bearing = new(0.8f, 4, true), Extras = ["horns"] },
        new("5002", new(Tone.Fair, "#8a5bd0", Male: true, Lid: 0.86f, Slant: 7, Mouth: "still"), "swept", Tone.Of("#d5daea"), Build.Lean,
            new(Tone.Of("#3a3f63"), Tone.Of("#34385a"), Tone.Of("#5b6288")) { Plate = Tone.Of("#6a7199"), Cape = Tone.Of("#5a3f8c"), Lining = Tone.Of("#8a3f6c"), Glove = Tone.Of("#6a7199"), SleeveTone = Tone.Of("#3a3f63"), BootTop = 790, Belt = Tone.Of("#5a3f8c"), Details = ["tabard"] },
            "spear", Tone.Of("#8a5bd0")) { Stance = Stance.Stride, Left = Reach.Lowered with { Weapon = 158, Behind = true }, Bearing = new(1, 4) },
        new("3002", new(Tone.Fair, "#2aa6a8", Lid: 0.95f, Mouth: "still"), "bob", Tone.Of("#b9dcee"), Build.Light,
            new(Cream, Tone.Of("#3f5a86"), White) { Coat = Tone.Of("#4f86c6"), Lining = White, CoatHem = 520, SleeveTone = Tone.Of("#4f86c6"), Skirt = White, SkirtHem = 550, Scarf = White, Glove = Tone.Of("#3f5a86"), Details = ["buttons"] },
            "bow", Tone.Of("#5fc2e8")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Scarf, Bearing = new(0.5f, 7), Extras = ["ears"] },
        new("5005", new(Tone.Fair, "#b5743c", Male: true, Slant: -2), "neat", Tone.Of("#6b4a3c"), Build.Lean,
            new(Tone.Of("#d9a860"), Tone.Of("#5c4a56"), Tone.Of("#4a3a40")) { Coat = Tone.Of("#8a4a3c"), Lining = Tone.Of("#5c3340"), CoatHem = 660, SleeveTone = Tone.Of("#8a4a3c"), Glove = Cream, Belt = Tone.Of("#4a3a40"), Details = ["buttons", "cravat", "cord"] },
            "gun", Coral) { Stance = Stance.Crossed, Left = Reach.Lowered with { Weapon = 172 }, Right = Reach.TipHat, Bearing = new(0.6f, -3), Extras = ["glasses", "hat"] },
        // the ruined tower's guard: armour that nobody wears any more
        new("9003", new(Tone.Of("#2c2f4c"), "#6af0e0", Male: true), "none", Tone.Of("#4a5070"), Build.Strong,
            new(Tone.Of("#3d4260"), Tone.Of("#3d4260"), Tone.Of("#7b84a0")) { Plate = Tone.Of("#8c96b2"), Cape = Tone.Of("#6b3b4c"), Lining = Tone.Of("#4a2c44"), Glove = Tone.Of("#7b84a0"), BootTop = 790, Trim = Tone.Of("#b08a58"), Belt = Tone.Of("#6b3b4c"), Details = ["tabard"] },
            "spear", Tone.Of("#3fd8c8")) { Stance = Stance.Braced, Left = Reach.Upright, Extras = ["helmet"] },
    ];

    static readonly Dictionary<string, Hero> ById = All.ToDictionary(hero => hero.Id);

    public static Hero? Find(string id) => ById.GetValueOrDefault(id);
}
