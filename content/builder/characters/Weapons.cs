/*
 * Maps each weapon name to the motions, trace and drawing function that belong to it, and draws
 * some of the weapons itself. Draw looks the name up in Kinds and calls its function with the
 * accent, shaft and blade; the entry decides which of the two lengths its weapon uses, and caps or
 * defaults it. The drawing functions paint from back to front into the given Ink, so later calls
 * cover the joints and raw ends of earlier ones. The hand is at 0,0 and up is negative y. Shaft is
 * the shared helper for long handles.
 */
namespace Builder.Characters;

/// <summary>One kind of weapon: the kind whose motions its bearer has, and where it leaves its trace, from and to above the hand of a small figure.</summary>
sealed record Weapon(string Held, (float From, float To)? Trace, Action<Ink, Tone, float, float?>? Draw)
{
    /// <summary>Where a shot leaves it, seen from the hand of a small figure.</summary>
    public (float X, float Y) Muzzle { get; init; } = (14, 134);
}

/// <summary>Weapons around the gripping hand at 0,0, pointing up, in the units of the tall figure.</summary>
static partial class Weapons
{
    /// <summary>
    /// Trace and Muzzle are in the small figure's units, about half of those used for drawing: a
    /// sword of 452 ends its trace at 232, and the gun's top edge at -262 matches the default
    /// Muzzle height of 134. A new default length therefore needs a new Trace. Names must match
    /// exactly, as Draw throws KeyNotFoundException for an unknown one, while a null function, as
    /// for fists, draws nothing. The lambdas read Paper and Iron only when they run, so the
    /// undefined initialisation order of static fields across a partial class doesn't matter.
    /// </summary>
    public static readonly Dictionary<string, Weapon> Kinds = new()
    {
        ["sword"] = new("sword", (90, 232), (ink, accent, _, blade) => Sword(ink, accent, blade ?? 452)),
        ["rapier"] = new("sword", (90, 256), (ink, accent, _, blade) => Rapier(ink, accent, blade ?? 500)),
        ["katana"] = new("sword", (80, 248), (ink, accent, _, blade) => Katana(ink, accent, blade ?? 480)),
        ["dao"] = new("greatsword", (110, 262), (ink, accent, _, blade) => Dao(ink, accent, blade ?? 500)),
        ["scales"] = new("sword", (90, 244), (ink, accent, _, blade) => Scales(ink, accent, blade ?? 470)),
        ["umbrella"] = new("sword", (110, 220), (ink, accent, _, _) => Umbrella(ink, accent)),
        ["greatsword"] = new("greatsword", (110, 282), (ink, accent, _, blade) => GreatSword(ink, accent, blade ?? 540)),
        ["eyesword"] = new("greatsword", (110, 290), (ink, accent, _, blade) => EyeSword(ink, accent, blade ?? 560)),
        ["axe"] = new("greatsword", (120, 214), (ink, accent, shaft, _) => Axe(ink, accent, MathF.Min(shaft, 300))),
        ["pick"] = new("greatsword", (120, 214), (ink, accent, shaft, _) => Pick(ink, accent, MathF.Min(shaft, 300))),
        ["hammer"] = new("greatsword", (140, 220), (ink, accent, shaft, _) => Hammer(ink, accent, MathF.Min(shaft, 300))),
        // she strikes iron with it, nobody else
        ["sledge"] = new("smith", null, (ink, accent, shaft, _) => Hammer(ink, accent, MathF.Min(shaft, 90))),
        ["glaive"] = new("spear", (170, 314), (ink, accent, shaft, _) => Glaive(ink, accent, shaft)),
        ["spear"] = new("spear", (190, 314), (ink, accent, shaft, _) => Spear(ink, accent, shaft)),
        ["lance"] = new("spear", (150, 330), (ink, accent, shaft, _) => Lance(ink, accent, MathF.Min(shaft, 240))),
        ["trident"] = new("spear", (190, 314), (ink, accent, shaft, _) => Trident(ink, accent, shaft)),
        ["parasol"] = new("spear", (150, 250), (ink, accent, _, _) => Umbrella(ink, accent)),
        ["harpoon"] = new("spear", (190, 314), (ink, accent, shaft, _) => Harpoon(ink, accent, shaft)),
        ["watch"] = new("spear", (150, 270), (ink, accent, shaft, _) => WatchAxe(ink, accent, shaft)),
        ["bow"] = new("bow", null, (ink, accent, _, _) => Bow(ink, accent)),
        ["cometbow"] = new("bow", null, (ink, accent, _, _) => CometBow(ink, accent)),
        ["gun"] = new("gun", null, (ink, accent, _, _) => Gun(ink, accent)),
        ["heartgun"] = new("gun", null, (ink, accent, _, _) => HeartGun(ink, accent)),
        ["rifle"] = new("gun", null, (ink, accent, _, _) => Rifle(ink, accent)) { Muzzle = (10, 232) },
        ["staff"] = new("staff", (150, 262), (ink, accent, shaft, _) => Staff(ink, accent, shaft)),
        ["branch"] = new("staff", (150, 262), (ink, accent, shaft, _) => Branch(ink, accent, shaft)),
        ["dipper"] = new("staff", (130, 220), (ink, accent, shaft, _) => Dipper(ink, accent, MathF.Min(shaft, 420))),
        ["sundae"] = new("staff", (130, 250), (ink, accent, shaft, _) => Sundae(ink, accent, MathF.Min(shaft, 420))),
        ["beater"] = new("staff", (110, 216), (ink, accent, _, _) => Beater(ink, accent)),
        ["ruler"] = new("staff", (120, 240), (ink, accent, _, _) => Ruler(ink, accent)),
        ["oar"] = new("staff", (130, 250), (ink, accent, shaft, _) => Oar(ink, accent, shaft)),
        ["orb"] = new("orb", (20, 46), (ink, accent, _, _) => Orb(ink, accent)),
        ["book"] = new("orb", (20, 60), (ink, accent, _, _) => Book(ink, accent)),
        ["fan"] = new("orb", (20, 90), (ink, accent, _, _) => Fan(ink, accent)),
        ["fists"] = new("fists", (-24, 0), null),
        // gloves as large as the head
        ["mitts"] = new("fists", (-34, 10), null),
    };

    /// <summary>Shaft is how far a staff or a spear reaches below the hand, blade how far a sword reaches above it.</summary>
    public static void Draw(Ink ink, string kind, Tone accent, float shaft = 780, float? blade = null) => Kinds[kind].Draw?.Invoke(ink, accent, shaft, blade);

    /// <summary>
    /// The blade comes first, then grip, guard, stone and pommel, so that the guard hides where
    /// steel and leather meet. Only the blade follows the length; the hilt has fixed coordinates.
    /// </summary>
    static void Sword(Ink ink, Tone accent, float blade)
    {
        // The height of the shoulders, 72 below the point: a blade of 452 gives -380. The
        // highlight runs from -60 up to low + 10, so a blade needs to be longer than 142 or the
        // highlight turns upside down.
        var low = 72 - blade;
        ink.Cel($"-16,-48! -20,{low} 0,{-blade}! 20,{low} 16,-48!", Tone.Steel, 0, 0, 1, () =>
        {
            // Covers the right half out to x 30 although the blade is only 20 wide there. It
            // relies on Cel keeping the callback's drawing inside the outline, as do the oversized
            // shapes in the other blades.
            ink.Flat($"0,{-blade}! 0,-40! 30,-40! 30,{-blade}!", Tone.Steel.Shade.Mix(Tone.Steel.Flat, 0.35f));
            ink.Flat($"-9,-60! -12,{low + 10}! -2,{low - 40}! -3,-60!", SKColors.White);
        });
        ink.Line($"0,-56 0,{low - 10}", 3, Tone.Steel.Shade.Mix(Palette.Ink, 0.5f), 0.6f, 0);
        ink.Cel(Curve.Tube("0,-40 0,40", 8, 7, 8), Tone.Leather, 4, 1);
        ink.Cel("-62,-62! -30,-42 0,-62 30,-42 62,-62! 44,-24 0,-30 -44,-24", Tone.Gold, 6, 3);
        ink.Cel(Shapes.Oval(0, -44, 10, 11), accent, 4, 2);
        ink.Cel(Shapes.Oval(0, 46, 12, 12), Tone.Gold, 5, 2);
    }

    /// <summary>A slab of steel with a glowing seam, as long as its smith is tall.</summary>
    static void GreatSword(Ink ink, Tone accent, float length)
    {
        var dark = Tone.Of("#7c86a6");
        // Turns a share of the blade into a height: 0 is the root at -70, 1 the point at -length.
        // With a length of 540, a share of 0.16 gives -145.2, so all details stretch with the
        // blade. Invariant keeps the decimal point, since a comma already parts x from y.
        string At(float x, float share) => FormattableString.Invariant($"{x},{-70 - (length - 70) * share}");
        ink.Cel($"{At(-30, 0)}! {At(-44, 0.1f)}! {At(-38, 0.16f)}! {At(-42, 0.86f)}! {At(8, 1)}! {At(42, 0.82f)}! {At(38, 0.16f)}! {At(44, 0.1f)}! {At(30, 0)}!", Tone.Steel, 0, 0, 1, () =>
        {
            // A share of 1.1 lies above the point, at -587 for a length of 540, so the shaded half
            // leaves no bright sliver at the slanted tip.
            ink.Flat($"{At(0, 0)}! {At(0, 1.1f)}! {At(80, 1.1f)}! {At(80, 0)}!", Tone.Steel.Shade.Mix(Tone.Steel.Flat, 0.3f));
            ink.Flat($"{At(-34, 0.2f)}! {At(-37, 0.84f)}! {At(-30, 0.86f)}! {At(-27, 0.2f)}!", SKColors.White);
        });
        ink.Cel($"{At(-14, 0.02f)}! {At(-15, 0.7f)}! {At(0, 0.8f)}! {At(15, 0.7f)}! {At(14, 0.02f)}!", dark, 6, 0, 1, () =>
            ink.Line($"{At(0, 0.06f)} {At(0, 0.4f)} {At(0, 0.74f)}", 7, accent.Light, 0.6f, 0.1f));
        ink.Cel(Curve.Tube("0,-60 0,50", 9, 8, 9), Tone.Leather, 4, 1);
        ink.Cel("-66,-84! -60,-52! -20,-46 20,-46 60,-52! 66,-84! 20,-72 -20,-72", Tone.Gold, 7, 3);
        ink.Cel(Shapes.Oval(0, -62, 11, 12), accent, 4, 2);
        ink.Cel("-15,44! 15,44! 11,68! -11,68!", Tone.Gold, 5, 2);
    }

    /// <summary>
    /// Upper and lower limb mirror each other around the hand, in the path as well as in the
    /// numbers after it, so change them in pairs.
    /// </summary>
    static void Bow(Ink ink, Tone accent)
    {
        // The string goes first, so that the limbs, which end at 46,-300 and 46,300, cover its
        // ends.
        ink.Line("46,-290 40,0 46,290", 3, SKColor.Parse("#f4ead2"), 1, 1);
        ink.Cel(Curve.Tube("46,-300 8,-262 -14,-150 2,-40 2,40 -14,150 8,262 46,300", 3, 8, 14, 15, 10, 10, 15, 14, 8, 3), accent, 7, 3);
        ink.Cel(Curve.Tube("2,-46 4,0 2,46", 12, 10, 12), Tone.Leather, 5, 2);
        // The bands follow the bend of the limbs: at 172 above or below the hand they span x -28
        // to 2, at 66 they span -14 to 18.
        foreach (var y in new[] { -172, -66, 66, 172 })
            ink.Cel(Curve.Tube($"{(Math.Abs(y) > 100 ? -28 : -14)},{y} {(Math.Abs(y) > 100 ? 2 : 18)},{y}", 8, 8), Tone.Gold, 4, 2);
    }

    /// <summary>A hunting pistol with a wide muzzle; the barrel points up, so that the arm's direction is the shot's direction.</summary>
    static void Gun(Ink ink, Tone accent)
    {
        ink.Cel("34,-6! 22,34! -30,54 -64,72! -90,38! -78,18 -34,6 -14,-34!", Tone.Wood, 9, 3);
        ink.Cel("-62,74! -92,36! -104,46 -100,66 -78,82!", Tone.Gold, 5, 2);
        // The same line twice, dark at 15 and gold at 7, leaves a dark rim of 4 on either side. It
        // must precede the barrel and the wood, which cover its two ends.
        foreach (var (tone, width) in new[] { (Palette.Ink, 15f), (Tone.Gold.Flat, 7f) })
            ink.Edge(Curve.Open("-6,-92! -44,-88 -46,-50 -18,-28!"), tone, width);
        ink.Cel("2,-20! 4,-200! -10,-246! 66,-246! 52,-200! 56,14! 30,20!", Tone.Steel, 15, 5);
        ink.Cel("-14,-30! -12,-128 0,-150! 22,-138! 28,-60! 40,18! 8,14!", Tone.Wood, 8, 3);
        ink.Cel(Shapes.Oval(34, -34, 15, 17), accent, 6, 3);
        ink.Cel("-14,-262! -12,-236! 66,-236! 68,-262!", Tone.Gold, 7, 3);
        ink.Cel("0,-184! 0,-166! 54,-166! 54,-184!", Tone.Gold, 6, 2);
        ink.Cel("50,-22! 80,-34! 84,-16! 64,14! 50,14!", Tone.Gold, 5, 2);
    }

    /// <summary>A crook that carries a floating lantern, the sign of the travelling guild.</summary>
    static void Staff(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -330, shaft);
        ink.Cel(Curve.Tube("0,-318 -4,-380 -50,-430 -20,-500 50,-490 70,-440", 10, 11, 12, 11, 9, 3), Tone.Gold, 6, 3);
        ink.Cel("-14,-306! -18,-336 18,-336 14,-306!", Tone.Gold, 6, 2);
        // The gradient reaches full transparency at 80, the radius of the oval it fills, so the
        // glow has no visible border. It is painted over the crook but under the stone. The shader
        // is disposed when the method returns, so it can't be kept for later.
        using var glow = SKShader.CreateRadialGradient(new(20, -428), 80, [accent.Light.WithAlpha(190), accent.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(20, -428, 80, 80), glow);
        ink.Cel("20,-468! 44,-428! 20,-384! -4,-428!", accent, 8, 4, 1, () => ink.Flat("20,-462! 8,-428! 20,-428!", SKColors.White.WithAlpha(200)));
    }

    /// <summary>
    /// The ball floats 84 above the hand, with the glow behind it. The gold cradle comes last and
    /// passes in front of the ball's lower part, its dark line twice as wide as the gold one.
    /// </summary>
    static void Orb(Ink ink, Tone accent)
    {
        using var glow = SKShader.CreateRadialGradient(new(0, -84), 100, [accent.Light.WithAlpha(180), accent.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, -84, 100, 100), glow);
        ink.Cel(Shapes.Oval(0, -84, 36, 36), accent, 12, 5, 1, () => ink.Flat(Shapes.Oval(-12, -98, 9, 7), SKColors.White));
        ink.Edge(Curve.Open("-58,-70! -30,-50 30,-56 60,-100!"), Palette.Ink, 9);
        ink.Edge(Curve.Open("-58,-70! -30,-50 30,-56 60,-100!"), Tone.Gold.Flat, 4.5f);
    }

    /// <summary>
    /// The shaft ends at -380, ten units inside the blade, whose root is at -370, and the gold
    /// collar from -382 to -350 then hides the joint. The pennant is last, so it hangs in front of
    /// the collar.
    /// </summary>
    static void Spear(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -380, shaft);
        ink.Cel("-10,-370! -56,-400 -50,-450! -26,-424 -24,-470 0,-600! 24,-470 26,-424 50,-450! 56,-400 10,-370!", Tone.Steel, 0, 0, 1, () =>
        {
            ink.Flat("0,-600! 0,-360! 70,-360! 70,-600!", Tone.Steel.Shade.Mix(Tone.Steel.Flat, 0.3f));
            ink.Flat("-12,-470! -4,-560! -4,-440!", SKColors.White);
        });
        ink.Cel("-13,-350! -13,-382! 13,-382! 13,-350!", Tone.Gold, 6, 2);
        ink.Cel("8,-352! 52,-340 74,-300 70,-250! 50,-286 34,-296 40,-250! 22,-290 6,-330!", accent, 7, 3);
    }

    /// <summary>
    /// Top is a height and so mostly negative, bottom a depth below the hand and positive. Callers
    /// draw their weapon's head afterwards, because the upper end is cut off square.
    /// </summary>
    static void Shaft(Ink ink, float top, float bottom)
    {
        ink.Cel(FormattableString.Invariant($"-8,{top}! -8,{bottom}! 8,{bottom}! 8,{top}!"), Tone.Wood, 6, 2);
        // The metal tip starts 34 above the end of the wood and reaches 14 beyond it: a shaft of
        // 780 really ends at 794, one of 90 at 104.
        ink.Cel(FormattableString.Invariant($"-11,{bottom - 34}! 0,{bottom + 14}! 11,{bottom - 34}!"), Tone.Gold, 5, 2);
    }
}
