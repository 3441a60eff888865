/*
 * Turns a hero's drawn parts into a Body: bones, pieces that are held by them, and strands that
 * hang loose. Of first works out where each part's joint lies, then lists the bones, gathers the
 * strands from the tables by hair, extras and outfit, and at last binds each part to its bones.
 * Drawings count y downwards and bones upwards from the ground, so JointOf and OnHead flip y,
 * while On takes its points as they are. Bones, parts and strands find each other by name, so a
 * name changed in one place must be changed in all.
 */
using System.Numerics;
using Builder.Characters;

namespace Builder.Skeletons;

/// <summary>Puts bones into the small figure of a person.</summary>
static class PersonBody
{
    /// <summary>The middle of a bow's string.</summary>
    public const string BowString = "string";

    /// <summary>The skull's middle in the drawings, from which hair is measured.</summary>
    static readonly Vector2 Skull = new(2, 378);

    /// <summary>Places that effects and signs hang on.</summary>
    static readonly (string Name, string Parent, Vector2 Place)[] Marks =
    [
        ("core", "chest", new(0, 215)), ("pos-buff", "chest", new(0, 230)),
        ("pos-head-top", "head", new(0, 500)), ("pos-eye", "head", new(-15, 336)), ("eye-back", "head", new(30, 336)), ("ear-back1", "head", new(96, 330)),
        ("face3", "head", new(-23, 294)), ("chin", "head", new(-14, 264)), ("finger-middle23", "arm-weapon-lower", new(-40, 70)),
        ("arm1", "arm-weapon-lower", new(-40, 90)), ("arm-back1", "arm-free-lower", new(40, 90)),
        ("weapon-front", "weapon", new(-40, 200)), ("weapon-back", "weapon", new(-40, 130)),
        ("weapon-front-rotate", "weapon", new(-40, 200)), ("weapon-back-rotate", "weapon", new(-40, 130)), ("fx-bomb", "arm-free-lower", new(40, 70)),
    ];

    /// <summary>What hangs loose, by the style of the hair, measured from the skull's middle, y downwards as it is drawn.</summary>
    static readonly Dictionary<string, (string Piece, string Name, string Joints, float Reach, Feel Feel)[]> HairStrands = new()
    {
        ["long"] = [("hair-back", "hair-a", "-84,40 -96,120 -80,190 -66,252", 130, Feel.Hair), ("hair-back", "hair-b", "70,40 96,120 108,190 110,250", 140, Feel.Hair)],
        ["wavy"] = [("hair-back", "hair-a", "-84,40 -100,120 -96,200 -70,276", 130, Feel.Hair), ("hair-back", "hair-b", "70,40 110,120 120,200 140,260", 140, Feel.Hair)],
        ["swept"] = [("hair-back", "hair-a", "-84,30 -80,90 -40,146", 120, Feel.Lock), ("hair-back", "hair-b", "70,30 96,90 100,150", 120, Feel.Lock)],
        ["bob"] = [("hair-back", "hair-a", "-84,10 -90,60 -90,116", 120, Feel.Lock), ("hair-back", "hair-b", "80,10 100,60 90,116", 120, Feel.Lock)],
        ["twintails"] = [("hair-back", "hair-a", "-92,-74 -150,-20 -156,80 -160,214", 100, Feel.Tail), ("hair-back", "hair-b", "104,-74 168,-20 172,80 182,236", 100, Feel.Tail)],
        ["ponytail"] = [("hair-back", "hair-b", "76,-104 160,-86 176,20 178,120 180,222", 110, Feel.Tail)],
        ["tied"] = [("hair-back", "hair-b", "74,70 112,110 120,170 138,236", 100, Feel.Tail)],
        ["knot"] = [("hair-back", "hair-b", "84,-100 124,-120 168,-96", 100, Feel.Stiff)],
        ["braid"] = [("hair-front", "hair-b", "92,62 84,130 76,190 70,290", 80, Feel.Tail)],
        ["braids"] = [("hair-front", "hair-a", "-84,72 -86,130 -88,190 -90,250", 60, Feel.Tail), ("hair-front", "hair-b", "96,72 94,130 92,190 90,254", 60, Feel.Tail)],
        ["ringlets"] = [("hair-front", "hair-a", "-92,40 -98,110 -104,206", 60, Feel.Tail), ("hair-front", "hair-b", "106,40 112,110 116,212", 60, Feel.Tail)],
        ["curtain"] = [("hair-back", "hair-a", "-84,40 -92,120 -90,216", 130, Feel.Hair), ("hair-back", "hair-b", "76,40 100,120 106,216", 140, Feel.Hair)],
        ["jelly"] = [("hair-back", "hair-a", "-80,20 -90,90 -86,160 -90,244", 110, Feel.Tail), ("hair-back", "hair-b", "90,20 96,90 92,160 100,236", 110, Feel.Tail)],
        ["ropes"] = [("hair-back", "hair-a", "-70,20 -84,90 -80,180", 100, Feel.Tail), ("hair-back", "hair-b", "70,20 96,90 100,190", 100, Feel.Tail)],
        ["topknot"] = [("hair-back", "hair-b", "60,-150 130,-176 162,-80 160,20 164,120", 110, Feel.Tail)],
        ["crest"] = [("hair-back", "hair-b", "76,-96 140,-80 146,20 144,100 160,186", 100, Feel.Tail)],
        ["slant"] = [("hair-front", "hair-a", "-90,20 -100,100 -92,206", 80, Feel.Lock)],
    };

    /// <summary>The same for what is worn on the head. What lies over the skull belongs to the skull, or it would dent.</summary>
    static readonly Dictionary<string, (string Piece, string Name, string Joints, float Reach, Feel Feel)[]> ExtraStrands = new()
    {
        ["helmet"] = [("hair-back", "plume", "40,-140 110,-170 160,-110 160,-20", 90, Feel.Lock)],
        ["ears"] = [("hair-back", "ear-a", "-62,-80 -66,-130 -84,-180", 80, Feel.Stiff), ("hair-back", "ear-b", "70,-80 76,-130 92,-180", 80, Feel.Stiff)],
        ["beret"] = [("hair-front", "plume", "82,-120 120,-160 170,-196", 76, Feel.Stiff)],
        ["fins"] = [("hair-back", "fin-a", "-84,20 -120,0 -156,-30", 70, Feel.Stiff), ("hair-back", "fin-b", "90,20 130,0 170,-30", 70, Feel.Stiff)],
        ["nightcap"] = [("hair-front", "tip", "136,-110 162,-50 168,24", 60, Feel.Tail)],
    };

    /// <summary>What moves by itself behind a back, measured from the ground.</summary>
    static readonly Dictionary<string, (string Name, string Joints, float Reach, Feel Feel)[]> BackStrands = new()
    {
        ["fox tails"] = [("tail-a", "-20,186 -90,172 -170,196 -206,256", 150, Feel.Raised), ("tail-b", "28,186 98,172 178,196 214,256", 150, Feel.Raised)],
        ["wings"] = [("wing-a", "-30,256 -80,320 -150,370 -196,380", 200, Feel.Raised), ("wing-b", "38,256 88,320 158,370 204,380", 200, Feel.Raised)],
        ["dragon tail"] = [("tail", "24,150 86,78 150,42 192,90", 80, Feel.Raised)],
        ["lizard tail"] = [("tail", "24,140 80,104 134,96 180,120", 80, Feel.Raised)],
        ["lion cloth"] = [("train", "30,266 74,200 116,116 148,34", 110, Feel.Cloth)],
    };

    public static Body Of(string id)
    {
        // The id must belong to a hero, since weapon, hair, outfit and accent are all read from
        // the result.
        var hero = Heroes.Find(id)!;
        var weapon = Weapons.Kinds[hero.Weapon];
        // Part names must be unique within a figure, or this throws; joints, and most bones, are
        // looked up by them.
        var parts = Figures.Parts(id).ToDictionary(part => part.Name);
        var joints = new Dictionary<string, Vector2>();
        // A joint is given relative to the parent part, so the places are summed up along the
        // parents and each is remembered. With the parent at 0,150 a joint drawn at 10,-40 lies at
        // 10,190.
        Vector2 JointOf(string name) => joints.TryGetValue(name, out var known) ? known
            : joints[name] = (parts[name].Parent is { } parent ? JointOf(parent) : Vector2.Zero) + new Vector2(parts[name].Joint.X, -parts[name].Joint.Y);

        var hips = JointOf("torso");
        // Each bone in this list comes after the one it hangs on, and the additions below keep to
        // that. The chest has no joint in the drawings and is put 40 above the hips.
        var bones = new List<Bone> { new("root", null, Vector2.Zero), new("hips", "root", hips), new("chest", "hips", hips + new Vector2(0, 40)), new("head", "chest", JointOf("head")) };
        foreach (var side in (string[])["far", "near"])
        {
            bones.Add(new($"leg-{side}-upper", "hips", JointOf($"leg-{side}-upper")));
            bones.Add(new($"leg-{side}-lower", $"leg-{side}-upper", JointOf($"leg-{side}-lower")));
            // Feet are not parts of their own: the ankle is placed straight below the knee, at the
            // length of shin that the poser reckons with.
            bones.Add(new($"foot-{side}", $"leg-{side}-lower", JointOf($"leg-{side}-lower") - new Vector2(0, PersonPoser.Shin)));
        }
        foreach (var arm in (string[])["free", "weapon"])
        {
            bones.Add(new($"arm-{arm}-upper", "chest", JointOf($"arm-{arm}-upper")));
            bones.Add(new($"arm-{arm}-lower", $"arm-{arm}-upper", JointOf($"arm-{arm}-lower")));
        }
        bones.Add(new("weapon", "arm-weapon-lower", JointOf("weapon")));
        // Only a bow gets this bone. WithString and Arrow name it and count on the same offset of
        // 21,-4 from the hand.
        if (weapon.Held == "bow")
            bones.Add(new(BowString, "weapon", JointOf("weapon") + new Vector2(21, -4)));
        // This is 84 below the skull's middle, at -23,294, inside the band of heights 268 to 302
        // that Face gives to this bone.
        bones.Add(new("mouth", "head", Skull - new Vector2(25, 84)));
        bones.AddRange(Marks.Select(mark => new Bone(mark.Name, mark.Parent, mark.Place)));

        // A hair style or an extra that is missing from its table adds no strands; the lock at the
        // front is added for everybody.
        var hair = (HairStrands.GetValueOrDefault(hero.Hair) ?? []).Concat(hero.Extras.SelectMany(extra => ExtraStrands.GetValueOrDefault(extra) ?? []))
            .Select(entry => (entry.Piece, Strand: OnHead(entry.Name, entry.Joints, entry.Reach, entry.Feel)))
            .Append((Piece: "hair-front", Strand: OnHead("lock-a", "-84,20 -96,80 -92,140", 60, Feel.Lock)))
            .ToArray();
        // A strand may bend only the piece it was written for, so that hair at the back does not
        // pull at the front.
        Strand[] StrandsOf(string piece) => [.. hair.Where(entry => entry.Piece == piece).Select(entry => entry.Strand)];
        // Whatever is worn on the back shares the "cape" piece with the cloth, so both sets of
        // strands have to hold it, and either may be there without the other.
        Strand[] cloak =
        [
            .. hero.Outfit.Cape == null ? [] : new[] { On("chest", "cape-a", "-30,262 -44,210 -50,160 -50,125", 100, Feel.Cloth), On("chest", "cape-b", "44,262 70,210 92,160 104,125", 130, Feel.Cloth) },
            .. hero.Outfit.Back.SelectMany(thing => BackStrands.GetValueOrDefault(thing) ?? []).Select(entry => On("chest", entry.Name, entry.Joints, entry.Reach, entry.Feel)),
        ];
        var scarf = hero.Outfit.Scarf == null ? [] : new[] { On("chest", "scarf", "44,274 84,280 122,276 162,262", 90, Feel.Cloth) };
        // These two are made for every person, whether or not a skirt is drawn.
        var skirt = new[] { On("hips", "skirt-a", "-26,158 -44,118 -56,70", 90, Feel.Skirt), On("hips", "skirt-b", "26,158 46,118 60,70", 90, Feel.Skirt) };
        var strands = hair.Select(entry => entry.Strand).Concat(cloak).Concat(scarf).Concat(skirt).ToArray();
        // The strands hang on head, chest and hips, which are in the list by now.
        bones.AddRange(strands.SelectMany(strand => strand.Bones));

        // The figure is asked for its parts once for each mood, and only the face is kept. Its
        // pictures are named in lower case, as "calm", and "closed" is put together from two of
        // them.
        var moods = Enum.GetValues<Mood>().ToDictionary(mood => mood, mood => Figures.Parts(id, mood).First(part => part.Name == "face"));
        (string, Part)[] faces = [.. moods.Select(entry => (entry.Key.ToString().ToLowerInvariant(), entry.Value)), ("closed", CloseEyes(moods[Mood.Calm], moods[Mood.Happy]))];
        // Parts that draw nothing are dropped here, but JointOf still knows them, as others may
        // hang on them. A part without a case of its own goes to the bone of the same name, so a
        // new part needs either such a bone or a case. The torso passes from hips to chest between
        // 6 and 64 above the hip joint, a stretch that has the chest bone at 40 within it.
        var pieces = parts.Values.Where(part => !part.Bounds.IsEmpty).Select(part => part.Name switch
        {
            "torso" => Make(part, "chest", Holdings.Between("hips", hips.Y + 6, "chest", hips.Y + 64).With(scarf)),
            "skirt" => Make(part, "hips", Holdings.By("hips").With(skirt)),
            "mantle" => Make(part, "chest"),
            "cape" => Make(part, "chest", Holdings.By("chest").With(cloak)),
            "hair-back" or "hair-front" => Make(part, "head", Holdings.By("head").With(StrandsOf(part.Name))),
            "face" => new Piece("face", "head", JointOf("face"), faces, Face) { Cell = new(240, 6) },
            "leg-far-lower" or "leg-near-lower" => Make(part, part.Name, Ankle(part.Name)),
            _ => Make(part, part.Name),
        }).ToArray();
        // One piece may become two without disturbing the order of the rest: the arrow follows the
        // bow, and the flash goes ahead of the pistol. The muzzle is measured from the weapon's
        // joint with y upwards, so it is not flipped.
        pieces = [.. pieces.SelectMany(piece => (piece.Name, weapon.Held) switch
        {
            ("weapon", "bow") => new[] { WithString(piece), Arrow(JointOf("weapon")) },
            ("weapon", "gun") => [MuzzleFlash.Before(JointOf("weapon") + new Vector2(weapon.Muzzle.X, weapon.Muzzle.Y)), piece],
            _ => [piece],
        })];
        // Weapons without a trace get a body without a trail.
        if (weapon.Trace is not { } trace)
            return new Body([.. bones], pieces, strands);
        var trail = new Trail("weapon", trace.From, trace.To, hero.Accent);
        // The trail's bones are added behind the weapon they hang on, while its piece goes ahead
        // of all others.
        return new Body([.. bones, .. trail.BonesOn(JointOf(trail.Bone))], [trail.PieceOn(JointOf(trail.Bone)), .. pieces], strands) { Trail = trail };

        Piece Make(Part part, string bone, Holding? holds = null) => new(part.Name, bone, JointOf(part.Name), [(part.Name, part)], holds);
    }

    /// <summary>The string bends where the hand holds it; the bow's wood stays as it is.</summary>
    static Piece WithString(Piece bow) => bow with
    {
        Cell = new(5, 16),
        Holds = point =>
        {
            var place = point - bow.Joint;
            // The first factor rises from 0 to 1 between x 13 and 18, which spares the wood; the
            // second falls from 1 at the hand's height, y -4, to 0 at 150 above and below it. A
            // point at 21,71 gets 1 * (1 - 75 / 150) = 0.5, half string and half weapon.
            var share = Math.Clamp((place.X - 13) / 5, 0, 1) * Math.Max(0, 1 - MathF.Abs(place.Y + 4) / 150);
            return share > 0 ? [(BowString, share), ("weapon", 1 - share)] : [("weapon", 1)];
        },
    };

    /// <summary>Lies on the string, pointing forward; scores show it while the bow is drawn.</summary>
    static Piece Arrow(Vector2 hand)
    {
        // The origin is the nock on the string and forward is towards negative x, so the tip lies
        // at -150.
        var part = new Part("arrow", null, default, canvas =>
        {
            var ink = new Ink(canvas, 4);
            ink.Cel(Curve.Tube("0,0 -128,0", 3, 3), Tone.Wood, 2, 0);
            ink.Cel("-126,-9! -150,0! -126,9!", Tone.Steel, 4, 1);
            ink.Cel("-2,-8! 14,-10! 8,0! 14,10! -2,8! -18,0!", Tone.Of("#fbf1dd"), 3, 1);
        });
        // It hangs on the string's bone and not on the weapon, so it goes back with the string
        // when that is drawn.
        return new Piece("arrow", BowString, hand + new Vector2(21, -4), [("arrow", part)]) { IsHidden = true };
    }

    /// <summary>
    /// A joint written as -84,40 ends up at 2 - 84, 378 - 40, which is -82,338.
    /// </summary>
    static Strand OnHead(string name, string joints, float reach, Feel feel) =>
        new(name, "head", [.. Read(joints).Select(joint => Skull + new Vector2(joint.X, -joint.Y))], reach, feel);

    static Strand On(string parent, string name, string joints, float reach, Feel feel) => new(name, parent, Read(joints), reach, feel);

    /// <summary>
    /// Joints are parted by single spaces and x from y by a comma; a doubled space would leave an
    /// empty piece that cannot be parsed.
    /// </summary>
    static Vector2[] Read(string joints) => [.. joints.Split(' ').Select(joint => joint.Split(',')).Select(pair => new Vector2(float.Parse(pair[0]), float.Parse(pair[1])))];

    /// <summary>Boots bend above the ankle: the sole can stay on the ground.</summary>
    static Holding Ankle(string leg)
    {
        var foot = leg.Contains("far") ? "foot-far" : "foot-near";
        // Up to a height of 22 the boot follows the foot, from 46 on the leg, with a passage
        // between them.
        return Holdings.Between(foot, 22, leg, 46);
    }

    /// <summary>A calm face with the closed eyes of a happy one, for blinking and sleep.</summary>
    static Part CloseEyes(Part calm, Part happy) => calm with
    {
        Draw = canvas =>
        {
            // The two clips complete each other: everything outside this band comes from the calm
            // face, everything inside from the happy one. Clips can only narrow, so without the
            // Restore between them the second would leave nothing to draw on.
            var eyes = new SKRect(-200, -92, 200, -27);
            canvas.Save();
            canvas.ClipRect(eyes, SKClipOperation.Difference);
            calm.Draw(canvas);
            canvas.Restore();
            canvas.Save();
            canvas.ClipRect(eyes);
            happy.Draw(canvas);
            canvas.Restore();
        },
    };

    /// <summary>The mouth can open wider: it is stretched by a bone of its own.</summary>
    static IReadOnlyList<(string Bone, float Share)> Face(Vector2 point) => Skull.Y - point.Y is > 76 and < 110 ? [("mouth", 1)] : [("head", 1)];
}
