/*
 * Builds a fixed table of eleven characters as plain data, with no methods and no logic of its
 * own. Each entry nests a face, hair, build, outfit and weapon inside one Hero constructor call,
 * then an object initializer adds the pose and any extras. The bare name White resolves through
 * the static import of Dyes, while other colours come from Tone members or are made from hex
 * strings by Tone.Of. Callers read the single array All, whose contents are created once, when the
 * class is initialised.
 */
using static Builder.Characters.Dyes;

namespace Builder.Characters;

/// <summary>People of the coasts and the islands in the water.</summary>
static class Tidefolk
{
    /// <summary>
    /// Entries keep their written order in the array, with ids rising from 4001 to 4011. Optional
    /// face arguments are passed by name, so an entry can skip some: 4001 gives only Slant and
    /// leaves Lid, BrowWeight and Mouth at the constructor's defaults. Where an entry sets Coat it
    /// also sets Lining and CoatHem, and Skirt comes with SkirtHem. A with expression makes a
    /// changed copy, so 4008 gets Stature 0.78 while 4004, which uses Build.Child directly, keeps
    /// the preset's value. The field is readonly, but that fixes only the reference; a caller could
    /// still replace an element.
    /// </summary>
    public static readonly Hero[] All =
    [
        // 汐音
        new("4001", Element.Water, 4, new(Tone.Fair, "#3f8fe8", Slant: -3), "long", Tone.Of("#9fcdf2"), Build.Slim,
            new(White, White, White) { Skirt = White, SkirtHem = 1040, Coat = Tone.Of("#2f9fb0"), Lining = Tone.Of("#e8f7f6"), CoatHem = 620, Sleeve = Sleeve.Wide, SleeveTone = White, Belt = Tone.Of("#2f9fb0"), Details = ["tabard", "cravat"] },
            "staff", Tone.Of("#49b6f0")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Light, Bearing = new(0.3f, 5), Extras = ["circlet"] },
        // 桅杉
        new("4002", Element.Wood, 3, new(Tone.Tan, "#5fa04c", Lid: 0.88f, BrowWeight: 1.5f, Slant: 5, Mouth: "grin"), "crest", Tone.Of("#c8642c"), Build.Strong,
            new(Tone.Of("#e0b06a"), Tone.Of("#4f6a5c"), Tone.Leather) { Sleeve = Sleeve.Bare, Glove = Tone.Leather, Belt = Tone.Of("#4f9a6c"), Baggy = true, Details = ["strap", "sash", "pouch"], Trim = Tone.Of("#d8a04c") },
            "axe", Tone.Of("#5fa86c")) { Stance = Stance.Braced, Left = Reach.OnShoulder, Right = Reach.Hip, Bearing = new(0.5f, -3), Extras = ["bandana"] },
        // 驚蟄
        new("4003", Element.Light, 3, new(Tone.Fair, "#e0b02c", Male: true, Lid: 0.9f, Slant: 2, Mouth: "smirk"), "static", Tone.Of("#f5e27a"), Build.Lean,
            new(Tone.Of("#6fb8c0"), Tone.Of("#5a7a94"), White) { Coat = White, Lining = Tone.Of("#dfeaf0"), CoatHem = 820, SleeveTone = White, Trim = Tone.Of("#f0c53c"), Glove = Tone.Of("#f0c53c"), Belt = Tone.Of("#4f6a84"), Details = ["pouch", "lace"] },
            "rapier", Tone.Of("#f6d83c")) { Stance = Stance.Stride, Left = Reach.Lowered, Right = Reach.Greeting, Bearing = new(0.5f, -3), Extras = ["fins", "head mirror"] },
        // 海月
        new("4004", Element.Water, 2, new(Tone.Fair, "#6f8fe8", Slant: -5), "jelly", Tone.Of("#c4d4fa"), Build.Child,
            new(Tone.Of("#f4d4ea"), Tone.Of("#eef2ff"), Tone.Of("#7f8fe0")) { Skirt = Tone.Of("#8f9cf0"), SkirtHem = 720, Flare = 0.5f, Sleeve = Sleeve.Wide, SleeveTone = Tone.Of("#8f9cf0"), Trim = Tone.Of("#f4b8d8"), Belt = Tone.Of("#f08ac0"), Details = ["frill"] },
            "orb", Tone.Of("#f4a8d8")) { Stance = Stance.Modest, Left = Reach.Raised, Right = Reach.Scarf, Bearing = new(0.2f, 8) },
        // 滄鉤
        new("4005", Element.Water, 2, new(Tone.Tan, "#4f8fb0", Male: true, Lid: 0.86f, BrowWeight: 2, Slant: -3, Mouth: "grin"), "tousled", Tone.Of("#dfe3e8"), Build.Sturdy,
            new(Tone.Of("#e6edf2"), Tone.Of("#4a5674"), Tone.Of("#5c4a44")) { Coat = Tone.Of("#2f5a84"), Lining = Tone.Of("#d8b04c"), CoatHem = 640, SleeveTone = Tone.Of("#2f5a84"), Belt = Tone.Leather, Details = ["buttons", "pouch"] },
            "harpoon", Tone.Of("#5fa8c8")) { Stance = Stance.Ease, Left = Reach.Upright, Right = Reach.Explain with { Hand = Hand.Offer }, Bearing = new(0.4f, -4), Extras = ["wrinkles", "beard", "eyepatch", "captain's cap"] },
        // 漁火
        new("4006", Element.Fire, 3, new(Tone.Fair, "#e07a3c", Lid: 0.76f, Slant: -4, Mouth: "still"), "braids", Tone.Of("#5a4468"), Build.Short,
            new(Tone.Of("#f0e4d4"), Tone.Of("#4a4468"), Tone.Of("#e8a05c")) { Coat = Tone.Of("#e88a3c"), Lining = Tone.Of("#f6d8a0"), CoatHem = 760, SleeveTone = Tone.Of("#e88a3c"), Sleeve = Sleeve.Wide, Trim = Tone.Of("#f6e0b0"), Belt = Tone.Of("#5a4468"), Details = ["buttons"] },
            "book", Tone.Of("#f08a3c")) { Stance = Stance.Modest, Left = Reach.Raised, Right = Reach.Scarf, Bearing = new(0.5f, 9), Extras = ["sleepless", "reading lamp"] },
        // 沉淵
        new("4007", Element.Darkness, 3, new(Tone.Warm, "#7a6ad8", Male: true, Lid: 0.9f, Slant: -2), "none", Tone.Of("#4a4668"), Build.Strong,
            new(Tone.Of("#5f5a7a"), Tone.Of("#5f5a7a"), Tone.Of("#4a4660")) { Baggy = true, Plate = Tone.Of("#c9964a"), Glove = Tone.Of("#4a4660"), SleeveTone = Tone.Of("#5f5a7a"), Belt = Tone.Leather, BootTop = 940, Trim = Tone.Of("#c9964a"), Details = ["pouch", "lantern"] },
            "orb", Tone.Of("#8a6ae0")) { Stance = Stance.Braced, Left = Reach.Raised, Right = Reach.Hanging, Bearing = new(0.2f, 2), Extras = ["diving helmet"] },
        // 旗語
        new("4008", Element.Fire, 4, new(Tone.Fair, "#d8483c", BrowWeight: 1.3f, Slant: 6, Mouth: "grin"), "ringlets", Tone.Of("#e8a45c"), Build.Child with { Stature = 0.78f },
            new(White, White, Tone.Of("#34407a")) { Coat = Tone.Of("#34407a"), Lining = Tone.Of("#d8483c"), CoatHem = 620, Skirt = White, SkirtHem = 520, SleeveTone = Tone.Of("#34407a"), Glove = White, Belt = Tone.Of("#d8483c"), BootTop = 800, Details = ["cravat", "cord", "buttons"] },
            "gun", Tone.Of("#d8483c")) { Stance = Stance.Braced, Left = Reach.Aimed, Right = Reach.Hip, Bearing = new(0.4f, -6), Extras = ["bicorne"] },
        // 啟明
        new("4009", Element.Light, 3, new(Tone.Warm, "#b8863c", Lid: 0.82f, BrowWeight: 1.3f, Slant: 6, Mouth: "still"), "chignon", Tone.Of("#6a4a5c"), Build.Slim,
            new(Tone.Of("#f4e8d4"), Tone.Of("#5a4a54"), Tone.Of("#4a3a44")) { Coat = Tone.Of("#c8593f"), Lining = Tone.Of("#e8a07a"), CoatHem = 280, Skirt = Tone.Of("#5a7a8c"), SkirtHem = 780, SleeveTone = Tone.Of("#c8593f"), Belt = Tone.Of("#5a4a54"), BootTop = 960, Details = ["buttons", "cravat"] },
            "ruler", Tone.Of("#f0c04c")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Explain, Bearing = new(0.3f, 0), Extras = ["square glasses", "pencil"] },
        // 夜航
        new("4010", Element.Darkness, 3, new(Tone.Tan, "#4fc0b0", Male: true, Lid: 0.84f, Slant: 6, Mouth: "grin"), "ropes", Tone.Of("#3f3a54"), Build.Lean,
            new(Tone.Of("#e4dccf"), Tone.Of("#3d3a58"), Tone.Of("#5a463c")) { Coat = Tone.Of("#4a5474"), Lining = Tone.Of("#8a6ac0"), CoatHem = 700, Sleeve = Sleeve.Bare, Glove = Tone.Leather, Belt = Tone.Of("#8a6ac0"), Details = ["wrap", "sash", "strap", "pouch"] },
            "sword", Tone.Of("#8a6ac0")) { Stance = Stance.Crossed, Left = Reach.OnShoulder, Right = Reach.Hip, Bearing = new(0.7f, -4), Extras = ["stubble", "shark hood"] },
        // 磐洲
        new("4011", Element.Wood, 4, new(Tone.Tan, "#7a8a3c", Male: true, Lid: 0.7f, BrowWeight: 2.2f, Slant: -6), "sprout", Tone.Of("#7fae5c"), Build.Round,
            new(Tone.Of("#e6d6a8"), Tone.Of("#7a6a4c"), Tone.Of("#8a6a4c")) { Baggy = true, Sleeve = Sleeve.Bare, Belt = Tone.Of("#8a5a3c"), Trim = Tone.Of("#c9a86a"), BootTop = 1010, Back = ["shell"], Details = ["wrap", "sash"] },
            "fists", Tone.Of("#7fb85c")) { Stance = Stance.Braced, Left = Reach.Hanging, Right = Reach.Greeting, Bearing = new(0.3f, 3), Extras = ["wrinkles", "beard", "snail"] },
    ];
}
