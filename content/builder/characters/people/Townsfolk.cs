/*
 * Declares sixteen characters as one static array, covering all five elements that its entries
 * name, with Wood used only by the last. Shared colours such as Cream, Coal, Night and Coral come
 * unqualified from Dyes, so changing one there recolours every entry that names it. Poses start
 * from Stance and Reach presets, which an entry either uses as they are or adjusts through a with
 * copy. Building the array reads those other types' static members during initialisation, so an
 * exception in any one entry makes the whole class fail to initialise, not just that character.
 */
using static Builder.Characters.Dyes;

namespace Builder.Characters;

/// <summary>Who left a trade, a post or a past in a town for the guild.</summary>
static class Townsfolk
{
    /// <summary>
    /// Ids run from 5001 to 5016 in array order. A property left out keeps Hero's own default, as
    /// with Bearing in 5001 and Right in 5002; writing null, as for Glove in 5009 or Weapon on the
    /// right arm of 5016, sets it explicitly and is not the same as omitting it. In 5004 both arms
    /// start from Reach.Greeting, but only the left copy gets Hand.Grip, so the right arm and the
    /// shared preset stay unchanged. 5010 spells out three skin shades, lightest first, where the
    /// others pass a Tone member. Lining can accompany a Cape without a Coat, as in 5002.
    /// </summary>
    public static readonly Hero[] All =
    [
        // 燼羽
        new("5001", Element.Fire, 3, new(Tone.Fair, "#f08a2c", Male: true, Slant: 3), "tousled", Tone.Of("#b8433a"), Build.Lean,
            new(Cream, Coal, Tone.Leather) { Coat = Night, Lining = Coral, CoatHem = 730, Scarf = Coral, Glove = Tone.Leather, SleeveTone = Night, Details = ["buttons", "strap", "pouch"] },
            "sword", Coral) { Stance = Stance.Stride, Left = Reach.OnShoulder, Right = Reach.Hip },
        // 玄霄
        new("5002", Element.Darkness, 4, new(Tone.Fair, "#8a5bd0", Male: true, Lid: 0.86f, Slant: 7, Mouth: "still"), "swept", Tone.Of("#d5daea"), Build.Lean,
            new(Tone.Of("#3a3f63"), Tone.Of("#34385a"), Tone.Of("#5b6288")) { Plate = Tone.Of("#6a7199"), Cape = Tone.Of("#5a3f8c"), Lining = Tone.Of("#8a3f6c"), Glove = Tone.Of("#6a7199"), SleeveTone = Tone.Of("#3a3f63"), BootTop = 790, Belt = Tone.Of("#5a3f8c"), Details = ["tabard"] },
            "spear", Tone.Of("#8a5bd0")) { Stance = Stance.Stride, Left = Reach.Lowered with { Weapon = 158, Behind = true }, Bearing = new(1, 4) },
        // 沐煙: her bath-house's boiler came along
        new("5003", Element.Fire, 3, new(Tone.Warm, "#d9743a", Slant: -3), "knot", Tone.Of("#7a4438"), Build.Short,
            new(Cream, Tone.Of("#f1e6da"), Tone.Of("#8a5a42")) { Coat = Tone.Of("#d2553f"), Lining = Night, CoatHem = 470, Skirt = Cream, SkirtHem = 640, Sleeve = Sleeve.Rolled, SleeveTone = Tone.Of("#d2553f"), Belt = Night, Trim = Tone.Of("#f6e7cf"), BootTop = 1000, Back = ["boiler"], Details = ["crossed", "obi"] },
            "dipper", Tone.Of("#7fd0e6")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Waving, Bearing = new(0.3f, 5), Extras = ["towel"] },
        // 岳磊
        new("5004", Element.Fire, 3, new(Tone.Tan, "#d99a2b", Male: true, Lid: 0.88f, BrowWeight: 1.35f, Slant: 4, Mouth: "grin"), "cropped", Tone.Of("#4a4258"), Build.Strong,
            new(Cream, Tone.Of("#4b4f6d"), Tone.Leather) { Coat = Tone.Of("#d98a35"), Lining = Tone.Of("#8a4030"), CoatHem = 460, Sleeve = Sleeve.Bare, Glove = Tone.Gold, Belt = Tone.Of("#c4453c"), Details = ["wrap", "sash"] },
            "fists", Tone.Gold) { Stance = Stance.Braced, Left = Reach.Greeting with { Hand = Hand.Grip }, Right = Reach.Greeting, Bearing = new(0.1f, 3), Extras = ["headband"] },
        // 洛書
        new("5005", Element.Water, 3, new(Tone.Fair, "#b5743c", Male: true, Slant: -2), "neat", Tone.Of("#6b4a3c"), Build.Lean,
            new(Tone.Of("#d9a860"), Tone.Of("#5c4a56"), Tone.Of("#4a3a40")) { Coat = Tone.Of("#8a4a3c"), Lining = Tone.Of("#5c3340"), CoatHem = 660, SleeveTone = Tone.Of("#8a4a3c"), Glove = Cream, Belt = Tone.Of("#4a3a40"), Details = ["buttons", "cravat", "cord"] },
            "gun", Coral) { Stance = Stance.Crossed, Left = Reach.Lowered with { Weapon = 172 }, Right = Reach.TipHat, Bearing = new(0.6f, -3), Extras = ["glasses", "hat"] },
        // 霓生: a general, every evening at eight
        new("5006", Element.Light, 4, new(Tone.Fair, "#c8542c", Male: true, Lid: 0.92f, BrowWeight: 1.5f, Slant: 10, Mouth: "grin"), "tied", Tone.Of("#2f2b42"), Build.Lean,
            new(Cream, Tone.Of("#d8453c"), Tone.Of("#f4efe4")) { Coat = Tone.Of("#e9a92f"), Lining = Tone.Of("#d8453c"), CoatHem = 520, SleeveTone = Tone.Of("#e9a92f"), Glove = White, Belt = Tone.Of("#d8453c"), Baggy = true, Back = ["flags"], Details = ["tabard", "obi"] },
            "fists", Tone.Of("#d8453c")) { Stance = Stance.Crane, Left = Reach.Spread, Right = Reach.Up with { Hand = Hand.Palm }, Bearing = new(0.5f, -5), Extras = ["pheasant"] },
        // 更鳴
        new("5007", Element.Darkness, 3, new(Tone.Warm, "#e2b23a", Lid: 0.84f, Slant: 2, Mouth: "still"), "braid", Tone.Of("#4b4566"), Build.Sturdy,
            new(Tone.Of("#8d7f9c"), Coal, Tone.Of("#4a3f4c")) { Mantle = ("feathers", Tone.Of("#7a6a8c")), Trim = Tone.Of("#c9b48a"), Coat = Tone.Of("#4f4a74"), Lining = Tone.Of("#c9b48a"), CoatHem = 820, SleeveTone = Tone.Of("#4f4a74"), Glove = Tone.Leather, Details = ["buttons", "pouch"] },
            "watch", Tone.Of("#ffc94c")) { Stance = Stance.Ease.Mirrored, Left = Reach.Upright, Right = Reach.Hanging, Bearing = new(0.4f, 2), Extras = ["owl"] },
        // 寄雲: keeps what others forgot
        new("5008", Element.Light, 4, new(Tone.Fair, "#6f8fb0", Male: true, Lid: 0.84f, BrowWeight: 1.3f, Slant: -4), "slick", Tone.Of("#8b8794"), Build.Lean,
            new(White, Tone.Of("#4c5674"), Tone.Leather) { Coat = Tone.Of("#5d7ea6"), Lining = Tone.Of("#3d5478"), CoatHem = 760, SleeveTone = Tone.Of("#5d7ea6"), Glove = White, Back = ["swords"], Details = ["buttons", "strap", "cord"] },
            "sword", Tone.Of("#f0c95c")) { Stance = Stance.Stride, Left = Reach.Planted, Right = Reach.Folded, Bearing = new(0.5f, 4), Extras = ["moustache"] },
        // 蝶衣
        new("5009", Element.Water, 3, new(Tone.Fair, "#3f9fb8", Lid: 0.9f, Slant: 3, Mouth: "smirk"), "chignon", Tone.Of("#cfd6e4"), Build.Slim,
            new(Tone.Of("#4aa7b4"), Tone.Of("#e9f2f4"), Tone.Of("#2f6f80")) { Skirt = Tone.Of("#4aa7b4"), SkirtHem = 940, Flare = 0.1f, Sleeve = Sleeve.Rolled, SleeveTone = Tone.Of("#4aa7b4"), Glove = null, Belt = Tone.Of("#2f6f80"), Trim = Tone.Of("#e8f6f4"), BootTop = 1010, Details = ["high collar", "cord"] },
            "fists", Tone.Of("#8fe0f0")) { Stance = Stance.Ease, Left = Reach.Fist with { Hand = Hand.Palm }, Right = Reach.Hip, Bearing = new(0.5f, -4), Extras = ["butterfly"] },
        // 絳牙
        new("5010", Element.Darkness, 4, new(new("#ffffff", "#f2ecf4", "#cdbcd6"), "#d8304a", Male: true, Lid: 0.84f, Slant: 9, Mouth: "grin"), "swept", Tone.Of("#3a3048"), Build.Lean,
            new(White, Tone.Of("#3a3048"), Tone.Of("#2c2438")) { Coat = White, Lining = Tone.Of("#a82840"), CoatHem = 800, SleeveTone = White, Cape = Tone.Of("#3a3048"), Glove = Tone.Of("#a82840"), Belt = Tone.Of("#3a3048"), Details = ["high collar", "cravat", "buttons"] },
            "rapier", Tone.Of("#d8304a")) { Stance = Stance.Crossed, Left = Reach.Upright with { Weapon = 12 }, Right = Reach.Explain, Bearing = new(0.6f, 5), Extras = ["fangs"] },
        // 栗火
        new("5011", Element.Fire, 2, new(Tone.Warm, "#d87a2a", Slant: -5, Mouth: "grin"), "bob", Tone.Of("#8a4a34"), Build.Child,
            new(Cream, Tone.Of("#e8703c"), Tone.Of("#e8703c")) { Coat = Tone.Of("#e8703c"), Lining = Tone.Of("#fbe3b0"), CoatHem = 420, SleeveTone = Tone.Of("#e8703c"), Glove = Tone.Of("#e8703c"), Trim = Tone.Of("#fbe3b0"), Baggy = true, Back = ["lizard tail"], Details = ["buttons"] },
            "mitts", Tone.Of("#e8703c")) { Stance = Stance.Braced, Left = Reach.Up with { Hand = Hand.Grip }, Right = Reach.Waving with { Hand = Hand.Grip }, Bearing = new(0.3f, 6), Extras = ["salamander"] },
        // 枕霞
        new("5012", Element.Light, 3, new(Tone.Fair, "#7a8fd8", Lid: 0.72f, Slant: -6), "wavy", Tone.Of("#f0c8a0"), Build.Plump,
            new(White, White, Tone.Of("#f4b8c4")) { Skirt = Tone.Of("#f7e3c4"), SkirtHem = 900, Flare = 0.2f, Mantle = ("cloud", Tone.Of("#fdf6ea")), Trim = Tone.Of("#f4b8c4"), Sleeve = Sleeve.Wide, SleeveTone = White, Belt = Tone.Of("#f4b8c4"), BootTop = 1010, Back = ["pillows"], Details = ["frill"] },
            "beater", Tone.Of("#f7d27a")) { Stance = Stance.Modest, Left = Reach.Upright, Right = Reach.Chin, Bearing = new(0.4f, 11), Extras = ["nightcap"] },
        // 鏤冰
        new("5013", Element.Water, 3, new(Tone.Tan, "#4fc3e8", Slant: 6, Mouth: "smirk"), "crest", Tone.Of("#2f6f9c"), Build.Sturdy,
            new(Tone.Of("#e9eef4"), Tone.Of("#3d4f78"), Tone.Of("#5c4a52")) { Sleeve = Sleeve.Bare, Glove = Tone.Of("#6fc8e8"), Belt = Tone.Of("#d8654a"), Back = ["ice"], Baggy = true, Details = ["sash"], Trim = Tone.Of("#d8654a") },
            "mitts", Tone.Of("#8fdcf4")) { Stance = Stance.Rooted, Left = Reach.Fist, Right = Reach.Clenched, Bearing = new(0.7f, -3) },
        // 紅妁
        new("5014", Element.Darkness, 3, new(Tone.Fair, "#b04a8c", Lid: 0.88f, Slant: 4, Mouth: "smirk"), "bun", Tone.Of("#54304a"), Build.Plump,
            new(Tone.Of("#b02f5c"), Tone.Of("#54304a"), Tone.Of("#54304a")) { Skirt = Tone.Of("#b02f5c"), SkirtHem = 1030, Flare = 0.46f, Coat = Tone.Of("#7a2f5c"), Lining = Tone.Of("#f2a0b8"), CoatHem = 280, SleeveTone = Tone.Of("#7a2f5c"), Glove = Tone.Of("#fbe3e8"), Belt = Tone.Of("#f2a0b8"), Details = ["lace", "frill"] },
            "heartgun", Tone.Of("#e85a8c")) { Stance = Stance.Ease, Left = Reach.Aimed, Right = Reach.Chin, Bearing = new(0.5f, 4), Extras = ["heart comb"] },
        // 滿堂
        new("5015", Element.Fire, 3, new(Tone.Tan, "#c8682a", Male: true, Lid: 0.9f, BrowWeight: 1.9f, Slant: 2, Mouth: "grin"), "static", Tone.Of("#8a4a34"), Build.Round,
            new(Tone.Of("#f4e2c0"), Tone.Of("#4b4f6d"), Tone.Leather) { Coat = Tone.Of("#c03a34"), Lining = Tone.Gold, CoatHem = 420, Sleeve = Sleeve.Bare, Glove = Tone.Leather, Belt = Tone.Of("#37447a"), Back = ["rocket"], Details = ["sash"] },
            "fists", Tone.Of("#e2483c")) { Stance = Stance.Braced, Left = Reach.Fist, Right = Reach.Hip, Bearing = new(0.3f, -3), Extras = ["beard", "soot"] },
        // 持衡: sees both sides
        new("5016", Element.Wood, 3, new(Tone.Fair, "#4fa06a", Male: true, Lid: 0.94f, Slant: -1), "slant", Tone.Of("#59604f"), Build.Lean,
            new(Cream, Tone.Of("#4a4f4a"), Tone.Of("#3d423d")) { Coat = Tone.Of("#c9503f"), Half = Tone.Of("#3f7fb4"), Lining = Cream, CoatHem = 900, SleeveTone = Tone.Of("#4f7f5c"), Belt = Tone.Of("#4f7f5c"), Details = ["crossed", "tabard"] },
            "scales", Tone.Of("#58a86a")) { Stance = Stance.Braced, Left = Reach.Upright, Right = Reach.Raised with { Weapon = null }, Bearing = new(0f, 0) },
    ];
}
