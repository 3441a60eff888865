namespace Builder.Characters;

/// <summary>Where a leg stands. Toes: -1 to the left of the picture, 0 to us, 1 to the right. Heel: degrees by which it is lifted.</summary>
sealed record Step(float KneeX, float KneeY, float AnkleX, float AnkleY, float Toes, float Heel = 0)
{
    public Step Mirrored => this with { KneeX = -KneeX, AnkleX = -AnkleX, Toes = -Toes };
}

/// <summary>
/// How a body carries its weight. Hips and chest tilt (degrees, clockwise) around the belt, which is moved sideways by Shift.
/// The foot that carries stands below the pit of the neck; the far leg is drawn first.
/// </summary>
sealed record Stance(float Shift, float Hips, float Chest, Step Left, Step Right, bool RightInFront = false)
{
    public Stance Mirrored => new(-Shift, -Hips, -Chest, Right.Mirrored, Left.Mirrored, !RightInFront);

    /// <summary>All weight on one leg, the other one idle.</summary>
    public static readonly Stance Ease = new(-4, -7, 5, new(-106, 722, -158, 1070, -1), new(56, 736, 22, 1082, 0.3f), true);
    /// <summary>Coming towards us.</summary>
    public static readonly Stance Stride = new(0, 4, -4, new(-62, 742, -92, 1098, -0.4f), new(66, 716, 108, 1026, 0.4f, 12));
    /// <summary>One foot before the other, on its toes.</summary>
    public static readonly Stance Crossed = new(2, -6, 5, new(-6, 738, 92, 1056, 0.6f, 24), new(46, 736, 18, 1080, 0));
    /// <summary>Both feet wide apart: nobody pushes this one over.</summary>
    public static readonly Stance Braced = new(0, 0, -1.5f, new(-108, 730, -140, 1080, -1), new(104, 730, 138, 1080, 1));
    /// <summary>Ready to rush forward, to the left.</summary>
    public static readonly Stance Charge = new(-10, 3, -8, new(-130, 712, -176, 1074, -1), new(98, 734, 152, 1066, 0.4f, 8));
    /// <summary>Deep in the knees, like somebody who has learned to fight.</summary>
    public static readonly Stance Rooted = new(-6, 3, -5, new(-150, 690, -172, 1078, -1), new(118, 704, 176, 1072, 1));
    /// <summary>On one leg, the other knee drawn up.</summary>
    public static readonly Stance Crane = new(-4, -8, 6, new(-132, 600, -66, 800, -1, -24), new(42, 736, 14, 1084, 0.2f), true);
    /// <summary>In the air, both feet behind.</summary>
    public static readonly Stance Leap = new(0, 6, -7, new(-92, 668, -34, 940, -0.7f, 40), new(70, 700, 150, 880, -0.7f, 52));
    /// <summary>Knees together, toes in.</summary>
    public static readonly Stance Modest = new(0, 4, -4, new(-40, 736, -52, 1082, 0.3f), new(36, 726, 62, 1074, -0.3f));
}

enum Hand { Rest, Grip, Offer, Point, Palm }

/// <summary>
/// How an arm is held: elbow and wrist seen from the shoulder, x outwards from the body. Weapon is how far the weapon in this hand
/// leans outwards (degrees); it may lie behind the back. Over draws the arm before the head.
/// </summary>
sealed record Reach(float ElbowX, float ElbowY, float WristX, float WristY, Hand Hand = Hand.Rest, float Bend = 0, float? Weapon = null, bool Over = false, bool Behind = false)
{
    public static readonly Reach Hanging = new(26, 166, 36, 330);
    public static readonly Reach Hip = new(104, 146, 40, 258, Bend: 6);
    public static readonly Reach Scarf = new(62, 146, -50, 76, Bend: -10);
    public static readonly Reach Light = new(62, 156, 124, 20, Hand.Offer, 14);
    public static readonly Reach Explain = new(74, 140, 128, 4, Hand.Point, -10);
    public static readonly Reach BehindHead = new(96, -78, 0, -180);
    public static readonly Reach TipHat = new(116, -50, 62, -238, Bend: -16, Over: true);
    public static readonly Reach Greeting = new(56, 164, -84, 108, Hand.Palm);
    public static readonly Reach Guard = new(30, 160, -62, 292, Hand.Grip);

    public static readonly Reach Folded = new(50, 158, -96, 150, Bend: -8);
    public static readonly Reach Prayer = new(48, 168, -78, 92, Hand.Palm, -30);
    public static readonly Reach Waving = new(96, 40, 108, -128, Hand.Offer, 6);
    public static readonly Reach Chin = new(44, 166, -60, 14, Hand.Point, 10);
    public static readonly Reach Spread = new(118, 90, 236, 60, Hand.Offer, 20);
    public static readonly Reach Up = new(76, -70, 66, -220, Hand.Offer, 0);

    public static readonly Reach Clenched = new(66, 146, 60, 288, Hand.Grip);

    public static readonly Reach Upright = new(52, 150, 88, 256, Hand.Grip, Weapon: 2);
    public static readonly Reach Lowered = new(34, 168, 56, 322, Hand.Grip, Weapon: 150);
    public static readonly Reach Planted = new(76, 136, 96, 262, Hand.Grip, Weapon: 180);
    public static readonly Reach OnShoulder = new(74, 138, 44, 4, Hand.Grip, Weapon: 17);
    public static readonly Reach Aimed = new(58, 148, 74, 26, Hand.Grip, Weapon: 6);
    public static readonly Reach Thrust = new(96, 110, 190, 24, Hand.Grip, Weapon: 60);
    public static readonly Reach Fist = new(84, 128, 120, 10, Hand.Grip);
    public static readonly Reach Raised = new(54, 158, 108, 40, Hand.Offer, 10, 0);
}
