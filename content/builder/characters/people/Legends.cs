/*
 * Holds the table of fourteen legendary heroes as plain data, with no drawing code of its own.
 * Each entry joins an id, an element and a face with hair, build, clothes and a weapon, and its
 * initialiser then sets the pose and the extras. Cream and White come from Dyes through the static
 * import, while other cloth colours are made on the spot with Tone.Of. The ids run from 6001 to
 * 6015 without 6006, which belongs to the raven in Creature.All.
 */
using static Builder.Characters.Dyes;

namespace Builder.Characters;

/// <summary>Who swore by a lantern so long ago that stories are told about it.</summary>
static class Legends
{
    /// <summary>
    /// Built once, when the class is first used; if one entry throws, the whole class fails to
    /// initialise. Hair, weapons, Details, Back and Extras are named by text, so the compiler will
    /// not catch a misspelt one. A with expression, such as Reach.OnShoulder with { Weapon = 30 },
    /// makes a changed copy, so 6012, which takes OnShoulder as it is, does not get the 30 of 6001.
    /// Entries may leave properties at their defaults: 6009 and 6010 set no Extras. The readonly
    /// keyword protects the array reference, not its slots.
    /// </summary>
    public static readonly Hero[] All =
    [
        // 斷流
        new("6001", Element.Water, 4, new(Tone.Tan, "#3f7fb4", Male: true, Lid: 0.8f, BrowWeight: 1.9f, Slant: 4, Mouth: "still"), "topknot", Tone.Of("#dfe4ee"), Build.Strong,
            new(Tone.Of("#4f7fb4"), Tone.Of("#3f5f94"), Tone.Of("#5c4a44")) { Mantle = ("straw", Tone.Of("#d8b56a")), Trim = Tone.Of("#34486e"), Sleeve = Sleeve.Bare, Glove = Tone.Of("#e6e2d8"), Baggy = true, Belt = Tone.Of("#e6e2d8"), Details = ["crossed", "obi"] },
            "dao", Tone.Of("#3f8fd0")) { Stance = Stance.Rooted, Left = Reach.OnShoulder with { Weapon = 30 }, Right = Reach.Hip, Bearing = new(0.7f, 3), Extras = ["beard"] },
        // 千頁
        new("6002", Element.Wood, 3, new(Tone.Fair, "#4f9a5c", Lid: 0.88f, Slant: 2, Mouth: "still"), "braid", Tone.Of("#d8dcc4"), Build.Slim,
            new(Tone.Of("#f2ead6"), Tone.Of("#3f5a44"), Tone.Of("#4a3a34")) { Skirt = Tone.Of("#3f6b4c"), SkirtHem = 1040, Coat = Tone.Of("#2f5240"), Lining = Tone.Of("#d8b56a"), CoatHem = 880, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#2f5240"), Belt = Tone.Of("#d8b56a"), Back = ["scrolls"], Details = ["high collar", "tabard"] },
            "book", Tone.Of("#4f9a5c")) { Stance = Stance.Modest, Left = Reach.Raised, Right = Reach.Explain, Bearing = new(0.4f, -4), Extras = ["glasses"] },
        // 苔衣
        new("6003", Element.Wood, 3, new(Tone.Warm, "#6a9a3c", Male: true, Lid: 0.74f, Slant: -7), "long", Tone.Of("#8fae6a"), Build.Short,
            new(Tone.Of("#b9a07a"), Tone.Of("#7a6248"), Tone.Of("#6b4f3c")) { Skirt = Tone.Of("#b9a07a"), SkirtHem = 1040, Flare = 0.2f, Mantle = ("leaves", Tone.Of("#6fa84c")), Trim = Tone.Of("#4f7f3c"), Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#b9a07a"), Belt = Tone.Of("#7a6248"), Details = ["crossed"] },
            "branch", Tone.Of("#7fc04c")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Prayer, Bearing = new(0.2f, 4), Extras = ["sprouts", "wrinkles", "beard"] },
        // 逐日
        new("6004", Element.Light, 4, new(Tone.Tan, "#e0a62c", Lid: 0.8f, Slant: 5, Mouth: "smirk"), "wavy", Tone.Of("#c98a3c"), Build.Slim,
            new(Cream, Tone.Of("#5c4a44"), Tone.Of("#7a4a34")) { Mantle = ("poncho", Tone.Of("#d9763a")), Trim = Tone.Of("#f3c95a"), SleeveTone = Cream, Glove = Tone.Leather, Details = ["pouch"] },
            "rifle", Tone.Of("#ffd25a")) { Stance = Stance.Ease, Left = Reach.OnShoulder with { Weapon = 36 }, Right = Reach.Hip, Bearing = new(0.6f, -4), Extras = ["wide hat"] },
        // 墜星
        new("6005", Element.Fire, 3, new(Tone.Fair, "#f0803c", Male: true, Slant: 1), "tousled", Tone.Of("#3f3a66"), Build.Lean,
            new(Tone.Of("#4b4478"), Tone.Of("#34305a"), Tone.Of("#8a5a4c")) { Cape = Tone.Of("#34305a"), Lining = Tone.Of("#f0803c"), Skirt = Tone.Of("#4b4478"), SkirtHem = 520, SleeveTone = Tone.Of("#4b4478"), Glove = Tone.Of("#8a5a4c"), Details = ["strap"] },
            "cometbow", Tone.Of("#ff9a4c")) { Stance = Stance.Stride, Left = Reach.Upright, Right = Reach.Up, Bearing = new(0.5f, -10), Extras = ["quiver", "falling star"] },
        // 採青
        new("6007", Element.Wood, 3, new(Tone.Warm, "#3f9a4c", Slant: 2, Mouth: "grin"), "twintails", Tone.Of("#3a3a48"), Build.Light,
            new(Cream, Tone.Of("#e9dfc4"), Tone.Of("#3f8f4c")) { Baggy = true, Sleeve = Sleeve.Wide, SleeveTone = Cream, Mantle = ("fur", Tone.Of("#f7f2e4")), Belt = Tone.Of("#d8453c"), Trim = Tone.Of("#d8453c"), Back = ["lion cloth"], Details = ["sash", "stripes"] },
            "axe", Tone.Of("#4faa5a")) { Stance = Stance.Crane, Left = Reach.Upright with { Weapon = 10 }, Right = Reach.Up, Bearing = new(0.4f, 5), Extras = ["lion"] },
        // 香塵
        new("6008", Element.Darkness, 4, new(Tone.Fair, "#9a6ad0", Male: true, Lid: 0.78f, Slant: 5, Mouth: "still"), "knot", Tone.Of("#4b3f5c"), Build.Lean,
            new(Tone.Of("#b08ab4"), Tone.Of("#54405e"), Tone.Of("#3f3650")) { Scarf = Tone.Of("#e0a63c"), Sleeve = Sleeve.Rolled, SleeveTone = Tone.Of("#b08ab4"), Glove = Tone.Of("#3f3650"), Baggy = true, Belt = Tone.Of("#c9a24a"), Trim = Tone.Of("#c9a24a"), Back = ["censer"], Details = ["crossed", "obi"] },
            "fists", Tone.Of("#b48ae0")) { Stance = Stance.Rooted, Left = Reach.Prayer, Right = Reach.Clenched, Bearing = new(0.8f, 3), Extras = ["incense"] },
        // 踏索
        new("6009", Element.Light, 3, new(Tone.Fair, "#4f7fd0", Male: true, Slant: -2, Mouth: "grin"), "tousled", Tone.Of("#f2d27a"), Build.Light,
            new(Tone.Of("#f7f2e4"), Tone.Of("#f7f2e4"), Tone.Of("#4f5fa8")) { Mantle = ("collar", White), Trim = Tone.Of("#e2574a"), Coat = Tone.Of("#e2574a"), Lining = Tone.Of("#f3c95a"), CoatHem = 280, Skirt = Tone.Of("#4f5fa8"), SkirtHem = 430, Flare = 1.1f, Sleeve = Sleeve.Puff, SleeveTone = Tone.Of("#f7f2e4"), Glove = White, BootTop = 1010, Details = ["stripes"] },
            "umbrella", Tone.Of("#e2574a")) { Stance = Stance.Crane, Left = Reach.Aimed with { Weapon = 34 }, Right = Reach.Spread, Bearing = new(0.3f, -6) },
        // 扶搖
        new("6010", Element.Wood, 4, new(Tone.Warm, "#d0a03a", Lid: 0.86f, Slant: 9, Mouth: "smirk"), "swept", Tone.Of("#e9efe0"), Build.Slim,
            new(Tone.Of("#2f6b5c"), Tone.Of("#2f5248"), Tone.Of("#c9a24a")) { Sleeve = Sleeve.Bare, Mantle = ("feathers", Tone.Of("#e9efe0")), Trim = Tone.Of("#4fa88a"), Skirt = Tone.Of("#2f6b5c"), SkirtHem = 560, Glove = Tone.Of("#c9a24a"), Belt = Tone.Of("#c9a24a"), Back = ["wings"], Details = ["tabard"] },
            "katana", Tone.Of("#4fb48c")) { Stance = Stance.Leap, Left = Reach.Lowered, Right = Reach.Spread, Bearing = new(0.8f, 4) },
        // 蒼虯
        new("6011", Element.Wood, 4, new(Tone.Fair, "#e0b03a", Male: true, Lid: 0.74f, BrowWeight: 1.6f, Slant: 8, Mouth: "still"), "swept", Tone.Of("#4f9a7c"), Build.Strong,
            new(Tone.Of("#e9e2cc"), Tone.Of("#2f5a4c"), Tone.Of("#2f4a44")) { Coat = Tone.Of("#2f6b5a"), Lining = Tone.Of("#e0b03a"), CoatHem = 960, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#2f6b5a"), Belt = Tone.Of("#8a3f3c"), Back = ["dragon tail"], Details = ["crossed", "obi"] },
            "glaive", Tone.Of("#e0b03a")) { Stance = Stance.Ease.Mirrored, Left = Reach.Upright, Right = Reach.Folded, Bearing = new(0.6f, 5), Extras = ["antlers", "whiskers"] },
        // 穿泉
        new("6012", Element.Water, 3, new(Tone.Tan, "#3fa8c8", BrowWeight: 1.5f, Slant: 1, Mouth: "grin"), "braid", Tone.Of("#c9683c"), Build.Strong,
            new(Tone.Of("#e4ecf0"), Tone.Of("#3f7fa0"), Tone.Of("#e0a63c")) { Coat = Tone.Of("#3f7fa0"), Lining = Tone.Of("#2f5f7c"), CoatHem = 280, Sleeve = Sleeve.Bare, Glove = Tone.Of("#e0a63c"), Belt = Tone.Leather, Baggy = true, Details = ["strap", "pouch", "lantern"], Trim = Tone.Of("#e4ecf0") },
            "pick", Tone.Of("#5fc8e8")) { Stance = Stance.Braced, Left = Reach.OnShoulder, Right = Reach.Hip, Bearing = new(0.4f, -4), Extras = ["miner"] },
        // 伏櫪
        new("6013", Element.Light, 3, new(Tone.Warm, "#8a6a3c", Male: true, Lid: 0.86f, BrowWeight: 1.9f, Slant: -3, Mouth: "still"), "neat", Tone.Of("#d4d4dc"), Build.Strong,
            new(Tone.Of("#f2e4c4"), Tone.Of("#d9dde8"), Tone.Of("#a8b0c8")) { Plate = Tone.Of("#e2e6f0"), Cape = Tone.Of("#e9a92f"), Lining = Tone.Of("#b06a2c"), Glove = Tone.Of("#a8b0c8"), SleeveTone = Tone.Of("#c8cede"), BootTop = 770, Details = ["tabard"], Belt = Tone.Of("#e9a92f") },
            "lance", Tone.Of("#e9a92f")) { Stance = Stance.Braced, Left = Reach.Upright, Right = Reach.Clenched, Bearing = new(0.5f, 0), Extras = ["crested helmet", "moustache", "wrinkles"] },
        // 凝眸
        new("6014", Element.Darkness, 4, new(Tone.Tan, "#b06af0", Male: true, Lid: 0.8f, Slant: 6, Mouth: "still"), "ropes", Tone.Of("#3a3050"), Build.Lean,
            new(Tone.Of("#4a4460"), Tone.Of("#3b3558"), Tone.Of("#2f2b42")) { Mantle = ("eyes", Tone.Of("#4a3f78")), Coat = Tone.Of("#d9d0ea"), Lining = Tone.Of("#7a4fb0"), CoatHem = 1000, SleeveTone = Tone.Of("#d9d0ea"), Glove = Tone.Of("#3b3558"), Belt = Tone.Of("#7a4fb0"), Trim = Tone.Of("#9a5ae0") },
            "eyesword", Tone.Of("#b06af0")) { Stance = Stance.Crossed, Left = Reach.Planted, Right = Reach.Hanging, Bearing = new(0.7f, 6), Extras = ["eyepatch"] },
        // 九燐
        new("6015", Element.Darkness, 4, new(Tone.Fair, "#e85a9c", Lid: 0.82f, Slant: 11, Mouth: "smirk"), "long", Tone.Of("#f1e6ee"), Build.Slim,
            new(Tone.Of("#f7f0f4"), Tone.Of("#6a3f8c"), Tone.Of("#54305c")) { Skirt = Tone.Of("#7a3f9c"), SkirtHem = 1000, Flare = 0.16f, Coat = Tone.Of("#54305c"), Lining = Tone.Of("#e88ab8"), CoatHem = 620, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#54305c"), Belt = Tone.Of("#e8b04a"), Back = ["fox tails"], Details = ["crossed", "obi"] },
            "fan", Tone.Of("#a05ad8")) { Stance = Stance.Ease, Left = Reach.Raised, Right = Reach.Chin, Bearing = new(0.7f, 6), Extras = ["ears"] },
    ];
}
