/*
 * Supplies sixteen character definitions through one static array, each a self-contained
 * constructor call plus initializer that can be edited without touching its neighbours. Hair
 * styles, weapons, outfit details and extras are chosen by plain strings, so a misspelt one still
 * compiles, whereas elements, stances, reaches and builds are members the compiler checks. Nothing
 * here looks up or validates those strings; the table only passes them to the Hero being built.
 * The presets it draws on are read while this class initialises, so their own initialisers must
 * not depend on All, which could still be null at that point.
 */
using static Builder.Characters.Dyes;

namespace Builder.Characters;

/// <summary>Who is at home on the road: the guild's own travellers.</summary>
static class Wayfarers
{
    /// <summary>
    /// The first id is 1001 and the rest run from 3001 to 3015, so an array index cannot be turned
    /// into an id by adding a constant; look entries up by id instead. 3006 starts both arms from
    /// Reach.Guard and changes one value on each, WristY to 262 on the left and Weapon to 180 on
    /// the right, which gives two separate copies of the same preset. Its hair also lists three
    /// explicit shades where the others derive theirs from one hex string through Tone.Of. Only
    /// 1001 and 3011 pass a third argument to Bearing; the rest take its default.
    /// </summary>
    public static readonly Hero[] All =
    [
        // 緋鈴
        new("1001", Element.Fire, 3, new(Tone.Fair, "#e8962e", Slant: 4, Mouth: "grin"), "twintails", Tone.Of("#f2876f"), Build.Light,
            new(Cream, Coal, Tone.Of("#8c4a3c")) { Coat = Tone.Of("#b23a44"), Lining = Cream, CoatHem = 280, Skirt = Coal, SkirtHem = 560, Glove = Tone.Of("#e2b781"), SleeveTone = Tone.Of("#b23a44"), BootTop = 800, Details = ["lace", "frill", "pouch"] },
            "gun", Tone.Of("#b23a44")) { Stance = Stance.Ease, Left = Reach.Aimed, Right = Reach.Explain, Bearing = new(0.6f, -6, true), Extras = ["ribbons", "goggles"] },
        // 白翎
        new("3001", Element.Light, 3, new(Tone.Fair, "#4f9fd8", Male: true, Slant: 5, Mouth: "grin"), "feathery", Tone.Of("#f3dfa2"), Build.Short,
            new(White, Tone.Of("#4f5f8c"), Tone.Of("#b8743c")) { Coat = Tone.Of("#f4f1ea"), Lining = Tone.Of("#e8a83c"), CoatHem = 420, Scarf = Tone.Of("#e8a83c"), SleeveTone = Tone.Of("#f4f1ea"), Glove = Tone.Leather, BootTop = 900, Details = ["buttons", "strap", "pouch"] },
            "sword", Tone.Of("#e8a83c")) { Stance = Stance.Stride, Left = Reach.Lowered, Right = Reach.Explain, Bearing = new(0.6f, -5), Extras = ["temple wings"] },
        // 凌霜
        new("3002", Element.Water, 3, new(Tone.Fair, "#2aa6a8", Lid: 0.95f, Mouth: "still"), "bob", Tone.Of("#b9dcee"), Build.Light,
            new(Cream, Tone.Of("#3f5a86"), White) { Coat = Tone.Of("#4f86c6"), Lining = White, CoatHem = 520, SleeveTone = Tone.Of("#4f86c6"), Skirt = White, SkirtHem = 550, Scarf = White, Glove = Tone.Of("#3f5a86"), Details = ["buttons"] },
            "bow", Tone.Of("#5fc2e8")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Scarf, Bearing = new(0.5f, 7), Extras = ["ears"] },
        // 葉月
        new("3003", Element.Wood, 2, new(Tone.Warm, "#58a84c", Slant: -1), "braid", Tone.Of("#b97b4c"), Build.Slim,
            new(Cream, Tone.Of("#5a4a44"), Tone.Of("#7a5a3e")) { Skirt = Tone.Of("#5aa653"), SkirtHem = 600, Coat = Tone.Of("#5aa653"), Lining = Tone.Of("#e9b44c"), CoatHem = 280, Sleeve = Sleeve.Puff, SleeveTone = Cream, Glove = Tone.Leather, Details = ["lace", "frill", "sash"], Belt = Tone.Of("#c4553c") },
            "spear", Tone.Of("#5aa653")) { Stance = Stance.Ease.Mirrored, Left = Reach.Upright, Right = Reach.Hip, Bearing = new(0.4f, 4), Extras = ["beret"] },
        // 鐵苓
        new("3004", Element.Fire, 3, new(Tone.Warm, "#d0702c", Lid: 0.84f, BrowWeight: 1.5f, Slant: 4, Mouth: "smirk"), "knot", Tone.Of("#8c2f3a"), Build.Sturdy,
            new(Cream, Tone.Of("#4f4a60"), Tone.Of("#5c4038")) { Sleeve = Sleeve.Rolled, SleeveTone = Cream, Belt = Tone.Leather, BootTop = 830, Details = ["apron", "lantern"] },
            "greatsword", Tone.Of("#f08a3c")) { Stance = Stance.Ease, Left = Reach.Planted, Right = Reach.Hip, Bearing = new(0.5f, -2), Extras = ["soot"] },
        // 谷聲
        new("3005", Element.Wood, 2, new(Tone.Tan, "#6f9a3c", Male: true, Lid: 0.9f, BrowWeight: 1.8f, Slant: -3, Mouth: "grin"), "curls", Tone.Of("#8a5a3c"), Build.Strong,
            new(Tone.Of("#e9dcc0"), Tone.Of("#5c5346"), Tone.Leather) { Mantle = ("fur", Tone.Of("#f1e6d0")), Coat = Tone.Of("#6f8a4c"), Lining = Tone.Of("#c98a54"), CoatHem = 460, SleeveTone = Tone.Of("#6f8a4c"), Baggy = true, Belt = Tone.Of("#8a4a3c"), Trim = Tone.Of("#b08a58"), Details = ["sash", "pouch"] },
            "spear", Tone.Of("#7fa84c")) { Stance = Stance.Braced, Left = Reach.Upright, Right = Reach.Explain with { Hand = Hand.Offer }, Bearing = new(0.5f, -4), Extras = ["fur hat", "beard"] },
        // 曜華
        new("3006", Element.Light, 4, new(Tone.Fair, "#3d7fe0", Lid: 0.9f, Slant: 3), "ponytail", new("#fff4c6", "#f8d272", "#dc9a52"), Build.Slim,
            new(White, White, Tone.Of("#eef1f8")) { Plate = Tone.Of("#dde5f4"), Skirt = Tone.Of("#3f62b4"), SkirtHem = 610, Cape = Tone.Of("#3f62b4"), Lining = Tone.Of("#f0b64a"), Glove = Tone.Of("#eef1f8"), SleeveTone = Tone.Of("#3f62b4"), BootTop = 790, Details = ["frill"] },
            "sword", Tone.Of("#3f8fe8")) { Stance = Stance.Braced, Left = Reach.Guard with { WristY = 262 }, Right = Reach.Guard with { Weapon = 180 }, Bearing = new(0.4f, 2) },
        // 雪盞
        new("3007", Element.Water, 3, new(Tone.Fair, "#4fb8e0", Slant: -1, Mouth: "grin"), "buns", Tone.Of("#dcecf8"), Build.Light,
            new(White, Tone.Of("#5f7fb0"), Tone.Of("#f2f6fa")) { Coat = Tone.Of("#8fd0ea"), Lining = Tone.Of("#f2a0b0"), CoatHem = 280, Skirt = Tone.Of("#f7fbfd"), SkirtHem = 540, Flare = 0.5f, Sleeve = Sleeve.Puff, SleeveTone = White, Belt = Tone.Of("#f2a0b0"), Trim = Tone.Of("#f2a0b0"), Details = ["frill", "lace", "pouch"] },
            "sundae", Tone.Of("#8fe0f6")) { Stance = Stance.Ease, Left = Reach.Upright, Right = Reach.Light, Bearing = new(0.4f, 6), Extras = ["ice crown"] },
        // 丹鳶
        new("3008", Element.Fire, 3, new(Tone.Warm, "#c8642c", Lid: 0.84f, BrowWeight: 1.2f, Slant: -2, Mouth: "grin"), "bun", Tone.Of("#e4e2ea"), Build.Short,
            new(Tone.Of("#3f4f84"), Tone.Of("#e2683c"), White) { Baggy = true, Coat = Tone.Of("#e2683c"), Lining = Tone.Of("#f6d8a8"), CoatHem = 280, SleeveTone = Tone.Of("#e2683c"), Trim = White, Belt = Tone.Of("#37447a"), BootTop = 1010, Details = ["buttons"] },
            "fists", Tone.Of("#f07a3c")) { Stance = Stance.Crane, Left = Reach.Up, Right = Reach.Hip, Bearing = new(0.4f, -4), Extras = ["wrinkles", "sweatband"] },
        // 濯纓
        new("3009", Element.Water, 3, new(Tone.Warm, "#3f8fc0", Male: true, Lid: 0.84f, Slant: 3, Mouth: "still"), "topknot", Tone.Of("#3f5a78"), Build.Lean,
            new(Tone.Of("#e9f1f5"), Tone.Of("#47648c"), Tone.Of("#7a6a58")) { Baggy = true, Scarf = null, Sleeve = Sleeve.Rolled, SleeveTone = Tone.Of("#e9f1f5"), Belt = Tone.Of("#2f4468"), Trim = Tone.Of("#a8c4d8"), Details = ["crossed", "obi"] },
            "katana", Tone.Of("#5fb0e0")) { Stance = Stance.Ease.Mirrored, Left = Reach.OnShoulder, Right = Reach.Hip, Bearing = new(0.7f, 4), Extras = ["cone hat"] },
        // 幻帷
        new("3010", Element.Darkness, 3, new(Tone.Fair, "#d04f9c", Lid: 0.88f, Slant: 7, Mouth: "smirk"), "slant", Tone.Of("#4a3f6e"), Build.Slim,
            new(White, Tone.Of("#37305a"), Tone.Of("#37305a")) { Coat = Tone.Of("#37305a"), Lining = Tone.Of("#c03a7c"), CoatHem = 900, SleeveTone = Tone.Of("#37305a"), Glove = White, Belt = Tone.Of("#c03a7c"), BootTop = 770, Details = ["cravat", "buttons"] },
            "gun", Tone.Of("#d04f9c")) { Stance = Stance.Crossed, Left = Reach.Aimed, Right = Reach.Spread, Bearing = new(0.5f, 5), Extras = ["half mask", "small hat"] },
        // 夜璃
        new("3011", Element.Darkness, 4, new(Tone.Fair, "#c04fb4", Lid: 0.82f, Slant: 6, Mouth: "smirk"), "wavy", Tone.Of("#7c58b6"), Build.Slim,
            new(Tone.Of("#463c6e"), Tone.Of("#2f2a4c"), Tone.Of("#3d3560")) { Skirt = Tone.Of("#463c6e"), SkirtHem = 1040, Coat = Tone.Of("#33305a"), Lining = Tone.Of("#b04a8c"), CoatHem = 800, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#33305a"), Belt = Tone.Of("#b04a8c"), Details = ["tabard", "lace", "high collar"] },
            "orb", Tone.Of("#c06af0")) { Stance = Stance.Ease, Left = Reach.Raised, Right = Reach.Hip, Bearing = new(0.8f, 4, true), Extras = ["horns"] },
        // 朔夜
        new("3012", Element.Darkness, 4, new(Tone.Fair, "#8f7fe0", Male: true, Lid: 0.66f, Slant: 1, Mouth: "still"), "curtain", Tone.Of("#3b3a58"), Build.Lean,
            new(Tone.Of("#5c5a84"), Tone.Of("#34334f"), Tone.Of("#2f2e48")) { Coat = Tone.Of("#45436a"), Lining = Tone.Of("#b9b4e0"), CoatHem = 860, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#45436a"), Trim = Tone.Of("#c8c4ea"), Belt = Tone.Of("#8a84c8"), Details = ["crossed", "obi"] },
            "greatsword", Tone.Of("#a89cf0")) { Stance = Stance.Ease, Left = Reach.Planted, Right = Reach.BehindHead, Bearing = new(0.5f, 11), Extras = ["sleep mask"] },
        // 火漆
        new("3013", Element.Fire, 2, new(Tone.Warm, "#a85a34", Male: true, Lid: 0.78f, BrowWeight: 1.8f, Slant: 3, Mouth: "still"), "slick", Tone.Of("#5a3a34"), Build.Sturdy,
            new(White, Tone.Of("#3d4468"), Tone.Of("#4a3a40")) { Coat = Tone.Of("#3f6a54"), Lining = Tone.Of("#d8a84c"), CoatHem = 280, Sleeve = Sleeve.Rolled, SleeveTone = White, Glove = Tone.Of("#d9b48a"), Belt = Tone.Of("#4a3a40"), Details = ["buttons", "pouch"] },
            "fists", Tone.Of("#b8442f")) { Stance = Stance.Braced, Left = Reach.Greeting with { Hand = Hand.Grip }, Right = Reach.Hip, Bearing = new(0.3f, 0), Extras = ["moustache", "post cap"] },
        // 暄和
        new("3014", Element.Light, 4, new(Tone.Warm, "#e09a2c", Lid: 0.94f, Slant: -4), "chignon", Tone.Of("#c8783c"), Build.Plump,
            new(White, White, Tone.Of("#c98a5c")) { Coat = Tone.Of("#e8824c"), Lining = Tone.Of("#f6d27a"), CoatHem = 280, Skirt = Tone.Of("#f6c84a"), SkirtHem = 940, Flare = 0.36f, Sleeve = Sleeve.Puff, SleeveTone = White, Belt = Tone.Of("#e87a4c"), Trim = White, Details = ["frill", "lace"] },
            "parasol", Tone.Of("#f6a83c")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Light, Bearing = new(0.3f, 6), Extras = ["sun hat"] },
        // 青嵐
        new("3015", Element.Wood, 3, new(Tone.Warm, "#3fa35a", Male: true, Lid: 0.92f, Slant: -2), "tied", Tone.Of("#3d8f7a"), Build.Lean,
            new(Cream, Tone.Of("#6b5a4a"), Tone.Leather) { Cape = Tone.Of("#3f7d52"), Lining = Tone.Of("#8a6a48"), Glove = Tone.Leather, SleeveTone = Cream, Skirt = Tone.Of("#4f9a5c"), SkirtHem = 500, Details = ["lace", "strap", "pouch"] },
            "bow", Tone.Of("#4fb457")) { Stance = Stance.Crossed, Left = Reach.Upright, Right = Reach.BehindHead, Bearing = new(0.7f, 8), Extras = ["quiver"] },
    ];
}
