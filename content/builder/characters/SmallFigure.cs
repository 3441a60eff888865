/*
 * Turns a hero and a mood into the list of parts of the small battle figure. Parts only describes
 * them; the drawing happens when a part's action is called with a canvas moved to its joint, and
 * On then gives it an Ink of its own. The outfit decides the colours and which layers appear,
 * often with a fallback from one tone to the next. Torso and skirt are scaled by broad and the
 * arms by thick, in width only, so joints keep their heights. Garments that span several joints,
 * such as coat, apron and plate, are split over several parts and have to match there.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>The battle figure of a person, about 2.5 heads, facing left, as parts for a skeleton of bones.</summary>
sealed class SmallFigure(Hero hero, Mood mood)
{
    /// <summary>
    /// The outline's width on the finished figure; drawings that are scaled down divide it by their
    /// scale to keep it.
    /// </summary>
    const float Line = 5;
    /// <summary>
    /// Puts the soles on the ground: the knee lies 66 below the hip and the sole 106 below the
    /// knee, together 172. Change it with the legs.
    /// </summary>
    const float HipHeight = 172;

    /// <summary>
    /// Shared by the bib in Torso and the lower half in Skirt, so that both look like one piece.
    /// </summary>
    public static readonly Tone Apron = Tone.Of("#8a5a42");

    readonly Outfit wears = hero.Outfit;
    readonly HairStyle hair = HairStyles.All[hero.Hair];
    // a strong man is broader, but the small body stays small
    readonly float broad = 0.72f + MathF.Max(hero.Build.Shoulder, hero.Build.Waist) / 360;
    /// <summary>
    /// Only a fifth of the arm's build counts: an Arm of 1 gives 1 and 1.5 gives 1.1.
    /// </summary>
    readonly float thick = 0.8f + hero.Build.Arm * 0.2f;

    /// <summary>
    /// The order is the order of drawing, not of the tree: a part may stand before its parent,
    /// which is found by name. The weapon lies between the upper and lower arm, so that the hand
    /// covers its grip. The arms' joints are multiplied by broad because Torso is stretched by it;
    /// otherwise they would come off the shoulders.
    /// </summary>
    public List<Part> Parts() =>
    [
        new("cape", "torso", new(4, -104), On(Cape)),
        new("hair-back", "head", new(0, 0), On(HairBack)),
        new("leg-far-upper", "torso", new(-21, 0), On(UpperLeg)),
        new("leg-far-lower", "leg-far-upper", new(0, 66), On(LowerLeg)),
        new("leg-near-upper", "torso", new(21, 0), On(UpperLeg)),
        new("leg-near-lower", "leg-near-upper", new(0, 66), On(LowerLeg)),
        new("torso", null, new(0, -HipHeight), On(Torso)),
        new("skirt", "torso", new(0, -14), On(Skirt)),
        new("arm-free-upper", "torso", new(40 * broad, -92), On(UpperArm)),
        new("arm-free-lower", "arm-free-upper", new(0, 42), On(LowerArm)),
        new("arm-weapon-upper", "torso", new(-40 * broad, -92), On(UpperArm)),
        new("weapon", "arm-weapon-lower", new(0, 48), On(Weapon)),
        new("arm-weapon-lower", "arm-weapon-upper", new(0, 42), On(LowerArm)),
        new("mantle", "torso", new(0, -108), On(Mantle)),
        new("head", "torso", new(0, -108), On(Head)),
        new("face", "head", new(0, 0), On(FaceOnly)),
        new("hair-front", "head", new(0, 0), On(HairFront)),
    ];

    /// <summary>Drawn in the units of the tall figure.</summary>
    void Mantle(Ink ink)
    {
        const float size = 0.42f;
        // Dividing the line by the size cancels the shrinking: about 11.9 times 0.42 is 5 again. A
        // Shoulder of 100 gives a half of 122, which is about 51 on the small figure.
        ink.At(0, 4, 0, size, size, () => Mantles.Draw(new Ink(ink.Canvas, Line / size), wears, hero.Build.Shoulder * 0.6f + 62));
    }

    /// <summary>
    /// The Ink is made at each call, so a part can be drawn again on another canvas.
    /// </summary>
    static Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, Line));

    /// <summary>The head's drawings are centred on the skull; their joint is the neck.</summary>
    static void OnSkull(Ink ink, Action draw) => ink.At(2, -98, 0, 1, 1, draw);

    void Head(Ink ink) => OnSkull(ink, () => Face.Skull(ink, hero.Features, hair.Mass));

    /// <summary>
    /// A part of its own between head and hair-front, so that the hair falls over the expression.
    /// </summary>
    void FaceOnly(Ink ink) => OnSkull(ink, () => Face.Expression(ink, hero.Features, mood, hero.HairTone.Flat));

    void HairBack(Ink ink) => OnSkull(ink, () =>
    {
        // Before the hair, so that it lies behind it.
        Extras.Beyond(ink, hero);
        Hair.Back(ink, hair, hero.HairTone);
    });

    void HairFront(Ink ink) => OnSkull(ink, () =>
    {
        // From the skin outwards: extras, then the front hair over them, then the headgear on top.
        Extras.Under(ink, hero);
        Hair.Front(ink, hair, hero.HairTone);
        Headgear.Draw(ink, hero);
    });

    /// <summary>
    /// Layers from the inside out: top, coat, plate, apron, bands, belt, and last the scarf or the
    /// cape's collar. Each is optional except the top and the belt.
    /// </summary>
    void Torso(Ink ink) => ink.At(0, 0, 0, broad, 1, () =>
    {
        ink.Cel("-22,-116 -46,-106 -50,-76 -40,-34 -44,6! 0,20 44,6! 40,-34 50,-76 46,-106 22,-116", wears.Top, 10, 3);
        // The coat is two fronts with a gap that shows the top. The right one may have a colour of
        // its own, and a missing lining takes the coat's tone.
        if (wears.Coat is { } coat)
        {
            ink.Cel("-20,-118 -48,-108 -52,-76 -42,-34 -46,-6! -16,0! -20,-60 -8,-116!", coat, 6, 3);
            ink.Cel("20,-118 48,-108 52,-76 42,-34 46,-6! 14,0! 20,-60 8,-116!", wears.Half ?? coat, 10, 3);
            var lining = wears.Lining ?? coat;
            ink.Cel("-12,-118! -34,-96 -32,-72! -18,-50! -14,-90!", lining, 4, 2);
            ink.Cel("12,-118! 34,-96 34,-72! 18,-50! 14,-90!", lining, 5, 2);
        }
        if (wears.Plate is { } plate)
        {
            ink.Cel("-26,-112! -48,-90 -46,-54 -40,-22! 0,-12 40,-22! 46,-54 48,-90 26,-112! 0,-98", plate, 14, 4);
            ink.Cel("0,-84! 12,-66! 0,-48! -12,-66!", hero.Accent, 4, 2);
        }
        if (wears.Details.Contains("apron"))
            ink.Cel("-22,-112! -28,-78! -40,-34 -42,-6! 42,-6! 40,-34 28,-78! 22,-112! 16,-78! -16,-78!", Apron, 8, 3);
        if (wears.Details.Contains("crossed"))
        {
            ink.Cel(Curve.Tube("22,-116 12,-80 -40,-30", 9, 9, 9), wears.Lining ?? wears.Trim, 4, 2);
            ink.Cel(Curve.Tube("-22,-116 -10,-80 40,-30", 9, 9, 9), wears.Lining ?? wears.Trim, 4, 2);
        }
        if (wears.Details.Contains("strap"))
            ink.Cel(Curve.Tube("34,-108 0,-62 -40,-22", 7, 7, 7), Tone.Leather, 4, 2);
        // The obi takes the place of the belt and its buckle.
        if (wears.Details.Contains("obi"))
        {
            ink.Cel(Curve.Tube("-43,-18 0,-8 43,-20", 17, 18, 17), wears.Belt, 7, 3);
            ink.Cel(Curve.Tube("-44,-18 0,-8 44,-20", 4, 4, 4), wears.Trim, 2, 0);
        }
        else
        {
            ink.Cel(Curve.Tube("-43,-12 0,-4 43,-14", 9, 10, 9), wears.Belt, 5, 2);
            ink.Cel("-12,-14! -12,8! 8,8! 8,-14!", Tone.Gold, 4, 2);
        }
        // The scarf wins over the cape's collar, as both lie around the neck; the cape itself
        // hangs from its own part regardless.
        if (wears.Scarf is { } scarf)
        {
            ink.Cel("20,-112! 70,-126 110,-92 160,-104! 146,-86! 158,-66! 110,-62 60,-86 30,-84!", scarf, 7, 3);
            ink.Cel("-48,-114 -40,-90 0,-80 42,-90 48,-114 0,-126", scarf, 7, 3);
        }
        else if (wears.Cape is { } cape)
        {
            ink.Cel("-16,-120! -50,-108 -56,-80! -24,-84 0,-74! 24,-84 56,-80! 50,-108 16,-120!", cape, 7, 3);
            ink.Cel(Shapes.Oval(0, -78, 9, 9), Tone.Gold, 4, 2);
        }
    });

    void Skirt(Ink ink)
    {
        var tone = wears.Skirt ?? wears.Coat ?? wears.Top;
        // Heights come from the tall figure: a hem at 900 becomes 30 + 500 * 0.175 = 117.5 here.
        var hem = Hem(wears.Skirt != null ? wears.SkirtHem : 400);
        // Half the width at the hem, which grows with length and flare: a hem of 117.5 with a
        // Flare of 0.2 gives about 80.
        var wide = 54 + hem * (wears.Flare + 0.02f);
        ink.At(0, 0, 0, broad, 1, () =>
        {
            // Without a skirt this part still carries what hangs below the belt: coat tails, hip
            // plates and apron. A CoatHem of 300 or less gives no tails, and the coat ends with
            // the torso.
            if (wears.Skirt == null)
            {
                if (wears.Coat is { } only && wears.CoatHem > 300)
                    CoatTails(only);
                if (wears.Plate is { } plate)
                    HipPlates(plate);
                if (wears.Details.Contains("apron"))
                    ink.Cel("-42,0! -50,40 -52,78! 0,88 52,78! 50,40 42,0!", Apron, 10, 3);
                return;
            }
            // Drawn before the skirt and a little longer, 16 below the hem in the middle against
            // the skirt's 10, so that only its edge peeks out.
            if (wears.Details.Contains("frill"))
                ink.Cel(Invariant($"-40,2! {-wide - 4},{hem}! {-wide * 0.5f},{hem + 20}! 0,{hem + 16}! {wide * 0.5f},{hem + 20}! {wide + 4},{hem}! 40,2!"), Tone.Of("#fffaf0"), 6, 2);
            ink.Cel(Invariant($"-42,0! -50,{hem * 0.4f} {-wide},{hem - 6}! {-wide * 0.5f},{hem + 6} 0,{hem + 10} {wide * 0.5f},{hem + 6} {wide},{hem - 6}! 50,{hem * 0.4f} 42,0!"), tone, 12, 3, 1, () =>
            {
                // The folds start close together at the waist and spread with the hem; they end at
                // hem + 14, lower than the skirt's own edge.
                foreach (var share in new[] { -0.6f, -0.2f, 0.2f, 0.6f })
                    ink.Flat(Invariant($"{share * 40},8! {share * wide},{hem + 14}! {share * wide + 13},{hem + 14}!"), tone.Shade);
                ink.Edge(Curve.Open(Invariant($"{-wide - 4},{hem - 14} 0,{hem} {wide + 4},{hem - 14}")), wears.Trim.Flat, 7);
            });
            // Over the skirt, and the tabard over both.
            if (wears.Coat is { } coat && wears.CoatHem > 300)
                CoatTails(coat);
            if (wears.Details.Contains("tabard"))
                ink.Cel(Invariant($"-16,6! -20,{hem * 0.7f}! 0,{hem * 0.7f + 16}! 20,{hem * 0.7f}! 14,6!"), wears.Belt, 6, 3);
        });

        void HipPlates(Tone plate)
        {
            ink.Cel("-18,6! -20,50! 0,72! 20,50! 16,6!", wears.Belt, 6, 3);
            foreach (var side in new[] { -1, 1 })
            {
                // The lower edge is written once and used for the outline as well as for the trim,
                // so the two cannot drift apart.
                var low = $"{side * 62},38! {side * 38},56! {side * 16},34!";
                ink.Cel($"{side * 12},0! {side * 46},-4! " + low, plate, 6, 3, 1, () => ink.Edge(Curve.Open(low), wears.Trim.Flat, 13));
            }
        }

        void CoatTails(Tone coat)
        {
            var low = Hem(wears.CoatHem);
            // Half the spread of the tails, wider the longer the coat is; the right one reaches 12
            // further.
            var reach = 52 + low * 0.3f;
            Panel(Invariant($"-44,-4! -52,{low * 0.4f} {-reach},{low - 4}!"), Invariant($"{-reach},{low - 4}! {-reach * 0.5f},{low + 10} -28,{low}! -14,{low * 0.5f} -12,2!"));
            Panel(Invariant($"44,-4! 54,{low * 0.4f} {reach + 12},{low - 10}!"), Invariant($"{reach + 12},{low - 10}! {reach * 0.6f},{low + 8} 30,{low}! 16,{low * 0.5f} 12,2!"));

            // Outer ends with the point that inner begins with. The outline drops inner's first
            // point so that it is not doubled, while the trim needs all of inner. The sign at the
            // start of outer tells the side: a minus is the left, in the coat's tone, and the
            // right takes Half if there is one.
            void Panel(string outer, string inner) =>
                ink.Cel(outer + " " + inner[(inner.IndexOf(' ') + 1)..], outer[0] == '-' ? coat : wears.Half ?? coat, 8, 3, 1, () =>
                {
                    // The dark stroke is 19 wide and the trim over it 13, which leaves a dark rim
                    // of 3 on either side.
                    ink.Edge(Curve.Open(inner), Palette.Ink, 19);
                    ink.Edge(Curve.Open(inner), wears.Trim.Flat, 13);
                });
        }
    }

    /// <summary>From a height on the tall figure to the same place on the small one.</summary>
    static float Hem(float tall) => 30 + (tall - 400) * 0.175f;

    void Cape(Ink ink)
    {
        // Quiver and back gear come before the test for a cape: they appear without one and lie
        // beneath it.
        if (hero.Extras.Contains("quiver"))
            ink.At(-46, -30, 0, 0.9f, 0.9f, () => Extras.Behind(ink, hero));
        BackGear.DrawSmall(ink, hero, Line);
        if (wears.Cape is not { } cape)
            return;
        // The inside shows the lining in shade, or the cape's own shade when there is no lining.
        ink.Cel("-34,-8! -58,60 -62,140! -36,128 -10,150! 20,134 56,156! 78,136 120,146! 96,70 60,10 34,-8!", cape, 14, 4, 1,
            () => ink.Flat("-40,10! -44,160! 40,170! 50,60 30,0!", (wears.Lining ?? cape).Shade));
    }

    void UpperArm(Ink ink) => ink.At(0, 0, 0, thick, 1, () =>
    {
        // A bare arm is the same shape in skin colour; otherwise the sleeve's tone counts and,
        // without one, the top's.
        var bare = wears.Sleeve == Sleeve.Bare;
        var tone = bare ? hero.Features.Skin : wears.SleeveTone ?? wears.Top;
        if (wears.Sleeve == Sleeve.Puff)
            ink.Cel("-18,-10 -24,14 -16,38 14,40 24,14 16,-12", tone, 7, 3);
        else
            ink.Cel("-15,-8 -18,16 -15,46 0,54 15,46 18,16 14,-10 0,-18", tone, 7, 3);
        // Last, so that the shoulder plate covers the sleeve; the gold follows the same three
        // points as its lower border.
        if (wears.Plate is { } plate)
            ink.Cel("-24,-16 0,-28 24,-14 28,18! 0,12 -28,20!", plate, 7, 3, 1, () => ink.Edge(Curve.Open("28,18! 0,12 -28,20!"), Tone.Gold.Flat, 12));
    });

    void LowerArm(Ink ink) => ink.At(0, 0, 0, thick, 1, () =>
    {
        var skin = hero.Features.Skin;
        var hand = wears.Glove ?? skin;
        // Bare, puffed and rolled sleeves end above the elbow, so the forearm is skin.
        var sleeve = wears.Sleeve is Sleeve.Bare or Sleeve.Puff or Sleeve.Rolled ? skin : wears.SleeveTone ?? wears.Top;
        // The hand comes first so that the end of the sleeve covers the wrist.
        ink.Cel("-17,36 -19,52 -8,66 10,66 19,52 16,36 0,28", hand, 6, 0);
        // A wide sleeve ends the drawing here; the glove's cuff and the gear for fists and mitts
        // belong to the narrow forearm below.
        if (wears.Sleeve == Sleeve.Wide)
        {
            ink.Joined("-16,0! -20,14 -30,44! 0,52 30,42! 20,12 16,0!", sleeve, 14, 8, 0, () => ink.Edge(Curve.Open("-30,44! 0,52 30,42!"), wears.Trim.Flat, 12));
            return;
        }
        ink.Joined("-16,0! -16,16 -14,38! 0,42 14,38! 16,16 16,0!", sleeve, 14, 6, 0);
        if (wears.Glove is { } glove)
            ink.Cel("-19,12! -15,42! 0,46 15,42! 19,10! 0,16", glove, 6, 2);
        // Fists and mitts are worn, not held, so they belong to the forearm and appear on both
        // arms.
        if (hero.Weapon == "fists")
            ink.Cel("-24,24! -26,56 -14,74 14,74 26,56 24,24! 0,32", wears.Glove ?? Tone.Gold, 8, 4);
        if (hero.Weapon == "mitts")
            ink.Cel("-24,20! -42,44 -38,78 -12,94 20,92 40,70 38,40 24,20! 0,28", wears.Glove ?? hero.Accent, 12, 5, 1, () => ink.Line("-36,56 -16,64 -8,84", 5, Palette.Ink, 0.4f, 0.2f));
    });

    /// <summary>
    /// Baggy legs are wider and 6 longer, and their stripes use the same heights.
    /// </summary>
    void UpperLeg(Ink ink) => ink.Cel(wears.Baggy ? "-20,-8 -30,26 -30,70 0,82 30,70 30,26 20,-8 0,-16" : "-20,-8 -21,26 -18,64 0,76 18,64 21,26 20,-8 0,-16", wears.Legs, 8, 2, 1, () => Stripes(ink, 10, 36, 62));

    /// <summary>
    /// Does nothing unless the outfit has stripes. Each one sags by 8 in the middle and runs to 40
    /// on both sides, wider than the leg.
    /// </summary>
    void Stripes(Ink ink, params int[] heights)
    {
        if (wears.Details.Contains("stripes"))
            foreach (var y in heights)
                ink.Edge(Curve.Open($"-40,{y - 4} 0,{y + 4} 40,{y - 4}"), wears.Trim.Flat, 12);
    }

    void LowerLeg(Ink ink)
    {
        // Joined to the upper leg at the knee; only the narrow leg repeats the stripes here.
        if (wears.Baggy)
            ink.Joined("-28,2! -32,30 -20,64! 20,64! 32,30 28,2!", wears.Legs, 26, 9, 0);
        else
            ink.Joined("-18,2! -18,20 -14,50! 14,50! 17,20 18,2!", wears.Legs, 16, 7, 0, () => Stripes(ink, 10, 34));
        // trousers that are gathered, and shoes, leave the shin free
        if (wears.Baggy || wears.BootTop > 950)
        {
            // A BootTop above 950 counts as a shoe, because heights on the tall figure grow
            // downwards. Baggy trousers also get a band where they are gathered.
            ink.Cel("-18,60! -24,78 -38,90 -38,102! 0,106 18,102! 20,84 19,60! 0,66", wears.Boots, 7, 3);
            if (wears.Baggy)
                ink.Cel("-21,52! 0,60 21,52! 20,66 0,72 -20,66", wears.Trim, 4, 2);
            return;
        }
        ink.Cel("-19,18! -17,60 -36,84 -38,102! 0,106 18,102! 20,74 20,18! 0,26", wears.Boots, 8, 3);
        // The cuff lies over the boot's upper edge, so it is drawn after it.
        ink.Cel("-23,8! 0,16 23,8! 22,26 0,34 -22,26", wears.Trim, 5, 2);
    }

    void Weapon(Ink ink) => ink.At(0, 4, 0, 0.52f, 0.52f, () =>
    {
        // A kind without a drawing leaves the hand empty. The line is divided by 0.56 but the
        // scale is 0.52, so the weapon's outline comes out at about 4.6, slightly finer than the
        // body's 5.
        if (Weapons.Kinds[hero.Weapon].Draw != null)
            Weapons.Draw(new Ink(ink.Canvas, Line / 0.56f), hero.Weapon, hero.Accent, 230);
    });
}
