/*
 * Draws legs with boots, and arms with sleeves, gloves, hands and weapons. Legs puts the two legs
 * in order, and each passes through Leg, Boot and Foot. Arms draws the arms of one layer, chosen
 * by its flag; Arm sets the weapon and lets Limb order hand, skin and cloth. Leg joints come as
 * positions in the figure, arm joints as offsets from Shoulder with positive x pointing outwards
 * on both sides. Weapon and Arm both rely on Grip, so hand and hilt meet. The point helpers and
 * Fold at the end serve the limbs, and Fold the gear too.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>The tall figure's arms and legs, along the joints that its stance and its reach give.</summary>
partial class Tall
{
    /// <summary>
    /// The far leg must be drawn first, since the near one covers it where they cross. Only the
    /// near leg goes through Casting, with the other already beneath it.
    /// </summary>
    void Legs()
    {
        void Left() => Leg(new(-44, 392), stands.Left);
        void Right() => Leg(new(44, 392), stands.Right);
        var (far, near) = stands.RightInFront ? ((Action)Left, (Action)Right) : (Right, Left);
        far();
        ink.Casting(10, 4, near);
    }

    void Leg(SKPoint straight, Step step)
    {
        var thick = build.Leg;
        // Only the hip is turned with the pelvis; knee and ankle are taken from the step as they
        // are.
        var hip = Turn(straight, stands, stands.Hips);
        var (knee, ankle) = (new SKPoint(step.KneeX, step.KneeY), new SKPoint(step.AnkleX, step.AnkleY));
        // the calf swings outwards, the thigh's front swells
        var side = MathF.Sign(straight.X);
        // The outer side comes from the unturned hip, so a leg that crosses over still bulges to
        // its own side. A left knee at 735 and ankle at 1080 put the calf near 880, moved 7
        // outwards.
        var calf = Between(knee, ankle, 0.42f) + new SKPoint(side * 7, 0);
        SKPoint[] joints = [hip, Between(hip, knee, 0.5f) + new SKPoint(side * 8, 0), knee, calf, ankle];
        // These are half widths from hip to ankle, more of them than there are joints, so the
        // outline can swell between joints. A build.Leg of 1.2 turns 44 into 52.8.
        float[] halves = wears.Baggy ? [50, 72, 78, 80, 78, 74, 68, 56, 26] : [44, 57, 48, 39, 34, 36, 29, 20, 17];
        ink.Cel(Curve.Tube(Curve.Smooth(joints, false), [.. halves.Select(half => half * thick)]), wears.Legs, 15, 3, 1, () =>
        {
            // Four shares on the thigh and the same four on the shin make eight stripes. Each
            // sinks 22 in the middle to follow the round leg, and reaches 100 to both sides,
            // beyond the widest plain half of 57.
            if (wears.Details.Contains("stripes"))
                foreach (var share in new[] { 0.14f, 0.38f, 0.62f, 0.86f })
                    foreach (var (from, to) in new[] { (hip, knee), (knee, ankle) })
                        ink.Edge(Curve.Smooth([Between(from, to, share) - new SKPoint(100, 12), Between(from, to, share) + new SKPoint(0, 10), Between(from, to, share) + new SKPoint(100, -12)], false), wears.Trim.Flat, 22);
            if (wears.Baggy)
            {
                // cloth that hangs from the hip and is gathered above the ankle
                foreach (var aside in new[] { -34, 6, 44 })
                {
                    Fold(wears.Legs, ankle + new SKPoint(aside * 0.5f, -36), Between(ankle, knee, 0.62f) + new SKPoint(aside * 1.3f, 0), 15);
                    Fold(wears.Legs, hip + new SKPoint(aside * 0.8f, 20), Between(hip, knee, 0.7f) + new SKPoint(aside, 0), 13);
                }
                // This leaves only the drawing callback, skipping the folds of a tight leg; the
                // boot below is still drawn.
                return;
            }
            Fold(wears.Legs, hip + new SKPoint(-side * 30, 26), hip + new SKPoint(side * 20, 70), 12);
            Fold(wears.Legs, hip + new SKPoint(-side * 34, 60), hip + new SKPoint(side * 4, 130), 9);
            Fold(wears.Legs, knee + new SKPoint(34, -22), knee + new SKPoint(-18, -4), 10);
            Fold(wears.Legs, knee + new SKPoint(34, 6), knee + new SKPoint(-12, 18), 8);
        });
        Boot(knee, calf, ankle, step, thick);
    }

    void Boot(SKPoint knee, SKPoint calf, SKPoint ankle, Step step, float thick)
    {
        var tone = wears.Boots;
        // BootTop is a height on a straight leg with its knee at 735 and ankle at 1080, turned
        // here into a share of the bent shin. 735 gives 0, the knee; 1000, the highest a boot may
        // reach under baggy cloth, gives about 0.77. Smaller heights give a negative share and a
        // point beyond the knee.
        var top = Between(knee, ankle, ((wears.Baggy ? MathF.Max(wears.BootTop, 1000) : wears.BootTop) - 735) / 345);
        // A tall shaft passes through the calf to follow its bulge. A top near or below the calf
        // skips that point, or the curve would run up and back down.
        var shaft = Curve.Tube(Curve.Smooth(top.Y < calf.Y - 20 ? [top, calf, ankle] : [top, ankle], false), 38 * thick, 39 * thick, 31 * thick, 23 * thick);
        var foot = Foot(ankle, step);
        // Shaft and foot are united first, so no outline runs across the ankle. The sole is cut to
        // what lies more than 40 below the ankle, which keeps other undersides of the foot from
        // being darkened.
        ink.Cel(shaft.Op(foot, SKPathOp.Union), tone, 12, 3, 1, () =>
        {
            // the sole is what the foot leaves when it is lifted a little
            ink.Flat(foot.Op(foot.Moved(0, -10), SKPathOp.Difference).Op(Curve.Closed(Invariant($"-400,{ankle.Y + 40}! 400,{ankle.Y + 40}! 400,1300! -400,1300!")), SKPathOp.Intersect), tone.Shade.Mix(Palette.Ink, 0.6f));
            Fold(tone, ankle + new SKPoint(26, -30), ankle + new SKPoint(-14, -14), 9);
            Fold(tone, ankle + new SKPoint(26, -62), ankle + new SKPoint(-8, -50), 8);
            Fold(tone, ankle + new SKPoint(-24, -100), ankle + new SKPoint(8, -84), 7);
            ink.Band(Curve.Open(Invariant($"{ankle.X - 40},{ankle.Y - 8} {ankle.X},{ankle.Y + 8} {ankle.X + 40},{ankle.Y - 10}")), wears.Trim, 8);
        });
        var half = 42 * thick;
        var hem = Curve.Open(Invariant($"{top.X - half},{top.Y + 26} {top.X},{top.Y + 42} {top.X + half},{top.Y + 24}"));
        // The cuff's tone is built without the boot's shade, so it looks lighter than the shaft it
        // is drawn over.
        ink.Casting(2, 8, () => ink.Cel(Invariant($"{top.X - half + 2},{top.Y - 16}! {top.X},{top.Y - 2} {top.X + half - 2},{top.Y - 18}! {top.X + half},{top.Y + 24}! {top.X},{top.Y + 42} {top.X - half},{top.Y + 26}!"),
            new(tone.Light, tone.Flat.Mix(tone.Light, 0.3f), tone.Flat), 9, 3, 1, () => ink.Band(hem, wears.Trim, 12)));
    }

    /// <summary>A shoe around the ankle, turned to one side or to us; a lifted heel turns it on its toes.</summary>
    static SKPath Foot(SKPoint ankle, Step step)
    {
        var foot = new SKPath();
        // The side view has its toes at negative x and is flipped when Toes is positive; values up
        // to 0.5 either way take the front view. The matrices act from last to first: flip, turn,
        // move to the ankle. Heel 20 with Toes 1 turns 20 degrees clockwise, which lowers the toes
        // and raises the heel; Toes 0 gives no turn.
        Curve.Closed(MathF.Abs(step.Toes) > 0.5f
            ? "0,-24 -22,-12 -34,22 -62,46 -76,66 -70,85! -14,87! -6,78! 4,77! 8,85! 27,83! 31,50 22,-10"
            : "0,-24 -21,-10 -35,34 -42,64 -32,88 -5,94 22,88 33,64 28,34 21,-10")
            .Transform(SKMatrix.CreateTranslation(ankle.X, ankle.Y)
                .PreConcat(SKMatrix.CreateRotationDegrees(step.Heel * MathF.Sign(step.Toes)))
                .PreConcat(SKMatrix.CreateScale(step.Toes > 0 ? -1 : 1, 1)), foot);
        return foot;
    }

    /// <summary>
    /// Each arm belongs to one layer by its Over, so a call with false and one with true together
    /// draw both arms, once each.
    /// </summary>
    void Arms(bool over)
    {
        // the arm that holds nothing lies behind the one with the weapon
        foreach (var (reach, side) in new[] { (hero.Right, 1), (hero.Left, -1) })
            if (reach.Over == over)
            {
                // The clip cuts the arm away where the coat covers it. Save and Restore keep it
                // from reaching the other arm or anything drawn later.
                ink.Canvas.Save();
                if (wears.Coat != null)
                    ink.Canvas.ClipPath(CoatOver(reach, side), SKClipOperation.Difference, true);
                ink.Casting(8, 10, () => Arm(reach, side));
                ink.Canvas.Restore();
            }
    }

    /// <summary>Near the shoulder the arm comes out from under a vest or a lapel; a forearm that crosses the chest lies before them.</summary>
    SKPath CoatOver(Reach reach, int side)
    {
        var shoulder = Shoulder(side);
        var over = (Vest ? JacketSide(side) : Lapel(side)).Op(Shapes.Oval(shoulder.X, shoulder.Y, 72, 122), SKPathOp.Intersect);
        // WristX counts outwards on both sides, so a negative value means a hand in front of the
        // body. Down to -20 the coat simply keeps its whole piece near the shoulder.
        if (reach.WristX > -20)
            return over;
        var (elbow, wrist) = (shoulder + new SKPoint(side * reach.ElbowX, reach.ElbowY), shoulder + new SKPoint(side * reach.WristX, reach.WristY));
        // Taking the forearm out of the covering piece lets the arm show there. The tube runs on
        // past the wrist by 0.8 of the forearm and widens to 70, to leave room for the hand.
        return over.Op(Curve.Tube(Curve.Smooth([elbow, wrist, wrist + Times(wrist - elbow, 0.8f)], false), 48, 48, 70), SKPathOp.Difference);
    }

    SKPoint Shoulder(int side) => new(side * (build.Shoulder - 20), 62);

    /// <summary>
    /// Draws the weapons that Arm leaves out, so each weapon appears once; it has to run before
    /// whatever should cover them.
    /// </summary>
    void WeaponsBehind()
    {
        foreach (var (reach, side) in new[] { (hero.Right, 1), (hero.Left, -1) })
            if (reach.Behind)
                Weapon(reach, side);
    }

    void Weapon(Reach reach, int side)
    {
        var (grip, lean) = Grip(reach, side);
        // a blade that points straight down stands on the ground
        float? blade = reach.Weapon == 180 ? 1145 - grip.Y : null;
        ink.At(grip.X, grip.Y, lean, 1, 1, () => Weapons.Draw(ink, hero.Weapon, hero.Accent, reach.Behind ? 330 : 780, blade));
    }

    /// <summary>Where a closed hand holds its weapon, and how that leans.</summary>
    (SKPoint Grip, float Lean) Grip(Reach reach, int side)
    {
        // The grip lies 26 beyond the wrist in the forearm's direction. Elbow and wrist must
        // differ, since the code divides by their distance.
        var way = new SKPoint(side * (reach.WristX - reach.ElbowX), reach.WristY - reach.ElbowY);
        // The lean is mirrored by side, then the chest's turn is taken off: side -1, Weapon 30 and
        // Chest 4 give -34.
        return (Shoulder(side) + new SKPoint(side * reach.WristX + way.X / way.Length * 26, reach.WristY + way.Y / way.Length * 26), side * (reach.Weapon ?? 0) - stands.Chest);
    }

    void Arm(Reach reach, int side)
    {
        var shoulder = Shoulder(side);
        var elbow = shoulder + new SKPoint(side * reach.ElbowX, reach.ElbowY);
        var wrist = shoulder + new SKPoint(side * reach.WristX, reach.WristY);
        // A forearm that hangs straight down has an angle of 90, so taking off 90 leaves an open
        // hand unturned in that pose.
        var along = MathF.Atan2(wrist.Y - elbow.Y, wrist.X - elbow.X) * 180 / MathF.PI - 90;
        var size = MathF.Sqrt(build.Arm) * (hero.Weapon == "mitts" ? 1.75f : 1);
        // The weapon comes before the limb, so that the fingers close over it.
        if (reach.Weapon != null && !reach.Behind)
            Weapon(reach, side);
        Limb(shoulder, elbow, wrist, () =>
        {
            if (reach.Hand == Hand.Grip)
            {
                var (grip, lean) = Grip(reach, side);
                // Beyond 90 degrees the hand is turned by another half circle, so it does not hold
                // the hilt upside down: a weapon at 180 gives 360, an upright hand.
                ink.At(grip.X, grip.Y, MathF.Abs(lean) > 90 ? lean + 180 : lean, size * -side, size, () => Hands.Draw(ink, Hand.Grip, HandTone));
            }
            else
                ink.At(wrist.X, wrist.Y, along + side * reach.Bend, size * side, size, () => Hands.Draw(ink, reach.Hand, HandTone));
        });
        if (reach == Reach.Light)
            ink.At(wrist.X + side * 24, wrist.Y - 150, 0, 1, 1, () => Extras.Spark(ink, hero.Accent));
    }

    /// <summary>A sleeve or a bare arm, the glove and the hand; a wide sleeve opens around the hand.</summary>
    void Limb(SKPoint shoulder, SKPoint elbow, SKPoint wrist, Action hand)
    {
        var thick = build.Arm;
        var skin = hero.Features.Skin;
        var sleeve = wears.SleeveTone ?? wears.Top;
        if (wears.Sleeve == Sleeve.Wide)
        {
            // A wide sleeve reverses the usual order: cloth, then its dark opening, then the hand
            // coming out of it. Its widths ignore build.Arm, and the return means that no glove is
            // drawn.
            Grown(sleeve, 31, 29, 31, 34, 46, 60);
            var turn = MathF.Atan2(wrist.Y - elbow.Y, wrist.X - elbow.X) * 180 / MathF.PI;
            ink.At(wrist.X, wrist.Y, turn, 1, 1, () =>
            {
                ink.Cel(Shapes.Oval(0, 0, 17, 60), new(sleeve.Flat, sleeve.Shade.Mix(Palette.Ink, 0.35f), sleeve.Shade), 0, 0);
                ink.Edge(Shapes.Oval(0, 0, 19, 61), wears.Trim.Flat, 6);
            });
            hand();
            return;
        }
        // Here the hand comes first, so that the arm and any glove cover its wrist.
        hand();
        var bare = wears.Sleeve is not Sleeve.Tight;
        // Apart from a tight sleeve, the whole arm is drawn as skin; puffed and rolled sleeves are
        // laid over its upper part further down.
        Grown(bare ? skin : sleeve, 31 * thick + 1, 30 * thick, 26 * thick, 25 * thick, 23 * thick, 16 * thick);
        if (wears.Glove is { } glove)
        {
            var from = Between(elbow, wrist, 0.34f);
            ink.Casting(3, 6, () => ink.Cel(Curve.Tube(Curve.Smooth([from, wrist], false), 29 * thick, 24 * thick, 17 * thick), glove, 9, 3, 1, () =>
            {
                Fold(glove, Between(from, wrist, 0.9f) + new SKPoint(16, -4), Between(from, wrist, 0.8f) + new SKPoint(-12, 2), 7);
                Fold(glove, Between(from, wrist, 0.66f) + new SKPoint(20, 0), Between(from, wrist, 0.56f) + new SKPoint(-8, 4), 6);
            }));
            ink.Cel(Curve.Tube(Curve.Smooth([from, Between(from, wrist, 0.2f)], false), 30 * thick, 29 * thick), wears.Trim, 7, 2);
        }
        if (wears.Sleeve is Sleeve.Puff or Sleeve.Rolled)
        {
            // A puff ends at 0.56 of the upper arm and never gets narrower than its base widths,
            // even on a thin arm. A rolled sleeve reaches 0.84 and follows the arm: thickness 0.8
            // turns 32 into 25.6.
            var (end, halves) = wears.Sleeve == Sleeve.Puff ? (Between(shoulder, elbow, 0.56f), new[] { 32f, 46, 44, 28 }.Select(half => half * MathF.Max(1, thick)).ToArray())
                : (Between(shoulder, elbow, 0.84f), [32 * thick, 33 * thick, 32 * thick, 31 * thick]);
            ink.Cel(Curve.Tube(Curve.Smooth([shoulder, end], false), halves).Op(Shapes.Oval(shoulder.X, shoulder.Y, halves[0], halves[0]), SKPathOp.Union), sleeve, 12, 3, 1, () =>
            {
                foreach (var aside in new[] { -18, 2, 20 })
                    Fold(sleeve, end + new SKPoint(aside, 6), Between(end, shoulder, 0.6f) + new SKPoint(aside * 1.3f, 0), 8);
            }, Root(shoulder, halves[0]));
            ink.Cel(Curve.Tube(Curve.Smooth([end, Between(end, elbow, 0.24f)], false), halves[3] + 3, halves[3] + 3), wears.Sleeve == Sleeve.Puff ? wears.Trim : sleeve, 6, 2);
        }

        // above the armpit the arm is one with the body
        void Grown(Tone tone, params float[] halves)
        {
            // The elbow's radius comes from the middle width: 25 gives 23.5. The joint moves a
            // third of that into the bend, and an oval is united there so the tube does not pinch.
            var joint = halves[halves.Length / 2] * 0.94f;
            var bend = elbow + Times(Bend(shoulder, elbow, wrist), joint * 0.34f);
            var spine = Curve.Smooth([shoulder, Between(shoulder, elbow, 0.68f), bend, Between(elbow, wrist, 0.32f), wrist], false);
            var shape = Curve.Tube(spine, halves).Op(Shapes.Oval(shoulder.X, shoulder.Y, halves[0], halves[0]), SKPathOp.Union)
                .Op(Shapes.Oval(bend.X, bend.Y, joint, joint), SKPathOp.Union).Solid();
            ink.Cel(shape, tone, 12, 3, 1, () =>
            {
                // Tone tells cloth from skin: cloth gets folds, and bare skin gets muscles only on
                // arms thicker than 1.3.
                if (tone != skin)
                    SleeveFolds(tone, shoulder, elbow, wrist, joint);
                else if (thick > 1.3f)
                    Muscles(shoulder, elbow);
            }, Root(shoulder, halves[0]));
        }
    }

    /// <summary>Where an arm grows out of the body.</summary>
    static SKPath Root(SKPoint shoulder, float half) =>
        Shapes.Oval(shoulder.X - MathF.Sign(shoulder.X) * half * 1.2f, shoulder.Y - 6, half * 1.5f, half * 1.4f);

    void Muscles(SKPoint shoulder, SKPoint elbow)
    {
        var side = MathF.Sign(shoulder.X);
        var skin = hero.Features.Skin;
        Fold(skin, Between(shoulder, elbow, 0.5f) + new SKPoint(side * 44, -8), Between(shoulder, elbow, 0.36f) + new SKPoint(-side * 16, 10), 10);
        Fold(skin, Between(shoulder, elbow, 0.9f) + new SKPoint(-side * 20, -6), Between(shoulder, elbow, 0.55f) + new SKPoint(-side * 4, 6), 8);
    }

    /// <summary>Cloth is pressed together in the bend and pulled at the armpit.</summary>
    void SleeveFolds(Tone tone, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float half)
    {
        // The three folds start on the inner side of the elbow and fan out along the arm. The
        // middle one has a negative reach, so it runs past the joint to the outer side.
        var hollow = Bend(shoulder, elbow, wrist);
        var along = new SKPoint(-hollow.Y, hollow.X);
        foreach (var (held, loose, reach) in new[] { (-16f, -34f, 0.2f), (0f, 2f, -0.3f), (14f, 34f, 0.1f) })
            Fold(tone, elbow + Times(hollow, half) + Times(along, held), elbow + Times(hollow, half * reach) + Times(along, loose), 8);
        var side = MathF.Sign(shoulder.X);
        Fold(tone, new(shoulder.X - side * 20, shoulder.Y + 40), Between(shoulder, elbow, 0.6f) + new SKPoint(side * 6, 0), 9);
    }

    /// <summary>The direction in which a bent limb is hollow.</summary>
    static SKPoint Bend(SKPoint from, SKPoint joint, SKPoint to)
    {
        var middle = Between(from, to, 0.5f) - joint;
        // A nearly straight limb has no clear hollow, so a fixed direction is used, which also
        // avoids dividing by zero. From 0,0 over 30,50 to 0,100 the result is -1,0.
        return middle.Length < 8 ? new(1, 0) : new(middle.X / middle.Length, middle.Y / middle.Length);
    }

    static SKPoint Times(SKPoint way, float length) => new(way.X * length, way.Y * length);

    /// <summary>
    /// The share is not limited to 0 to 1; values outside continue the line past its ends, which
    /// Boot can make use of.
    /// </summary>
    static SKPoint Between(SKPoint from, SKPoint to, float share) => new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);

    /// <summary>A fold: a wedge of shade that starts where the cloth is held, with a fine line at its upper edge.</summary>
    void Fold(Tone tone, SKPoint held, SKPoint loose, float width, float start = 0.6f)
    {
        // The middle is pushed sideways by 0.12 of the length, so folds are never quite straight:
        // from 0,0 to 0,100 it lies at 12,50. Swapping held and loose flips the curve and the
        // taper.
        var middle = Between(held, loose, 0.5f) + new SKPoint((loose.Y - held.Y) * 0.12f, (held.X - loose.X) * 0.12f);
        var spine = Curve.Smooth([held, middle, loose], false);
        ink.Flat(Curve.Brush(spine, width, start, 0), tone.Shade);
        ink.Flat(Curve.Brush(spine.Moved(0, -width * 0.32f * start), 2, start, 0), tone.Shade.Mix(Palette.Ink, 0.5f));
    }
}
