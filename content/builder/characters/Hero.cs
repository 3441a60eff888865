namespace Builder.Characters;

enum Sleeve { Tight, Wide, Puff, Rolled, Bare }

/// <summary>Half widths of a body; the arms' and legs' thickness as a share of a slim body's.</summary>
sealed record Build(float Shoulder, float Chest, float Waist, float Hip, float Arm, float Leg)
{
    public static readonly Build Slim = new(98, 77, 54, 86, 1, 1);
    public static readonly Build Light = new(92, 72, 52, 82, 0.94f, 0.95f);
    public static readonly Build Lean = new(126, 98, 74, 82, 1.2f, 1.1f);
    public static readonly Build Sturdy = new(116, 94, 70, 94, 1.25f, 1.15f);
    public static readonly Build Strong = new(152, 124, 96, 98, 1.5f, 1.3f);
    public static readonly Build Child = new(84, 70, 62, 78, 1, 1.05f) { Stature = 0.7f, Head = 0.95f };
    public static readonly Build Short = new(94, 78, 60, 88, 1, 1.05f) { Stature = 0.86f, Head = 0.97f };
    public static readonly Build Plump = new(112, 106, 92, 122, 1.3f, 1.3f) { Stature = 0.93f };
    public static readonly Build Round = new(160, 176, 224, 196, 1.6f, 1.5f) { Stature = 0.92f };

    /// <summary>How tall the body is, and how large the head on it, beside the others.</summary>
    public float Stature { get; init; } = 1;
    public float Head { get; init; } = 1;
}

/// <summary>Clothes in layers, from the skin outwards. What is null is not worn.</summary>
sealed record Outfit(Tone Top, Tone Legs, Tone Boots)
{
    public Tone Trim { get; init; } = Tone.Gold;
    public Tone? Coat { get; init; }
    public Tone? Lining { get; init; }
    /// <summary>Where the coat ends; at the belt (280) it is a jacket.</summary>
    public float CoatHem { get; init; } = 700;
    public Tone? Skirt { get; init; }
    public float SkirtHem { get; init; } = 600;
    /// <summary>How fast the skirt grows wider: 0.24 falls softly, 0.6 stands out like a bell.</summary>
    public float Flare { get; init; } = 0.24f;
    /// <summary>The coat's right half, if it differs from the left one.</summary>
    public Tone? Half { get; init; }
    /// <summary>Trousers as wide as bags, gathered above the ankle.</summary>
    public bool Baggy { get; init; }
    public Tone? Plate { get; init; }
    public Tone? Cape { get; init; }
    public Tone? Scarf { get; init; }
    /// <summary>What lies over the shoulders: poncho, fur, feathers, leaves, straw, collar (of lace), cloud (a quilt), eyes.</summary>
    public (string Kind, Tone Tone)? Mantle { get; init; }
    /// <summary>On the back: flags, swords, boiler, pillows, ice, rocket, censer, scrolls, wings, fox tails, dragon tail, lizard tail, lion cloth, shell.</summary>
    public string[] Back { get; init; } = [];
    public Tone? Glove { get; init; }
    public Tone? SleeveTone { get; init; }
    public Sleeve Sleeve { get; init; } = Sleeve.Tight;
    public Tone Belt { get; init; } = Tone.Leather;
    public float BootTop { get; init; } = 850;
    /// <summary>Small things: buttons, cravat, lace, wrap, strap, cord, pouch, sash, tabard, frill, apron, lantern, high collar, crossed (a robe's collar), obi (a broad sash), stripes (on the legs).</summary>
    public string[] Details { get; init; } = [];
}

/// <summary>Everything that makes one person.</summary>
sealed record Hero(string Id, Element Element, int Rarity, Features Features, string Hair, Tone HairTone, Build Build, Outfit Outfit, string Weapon, Tone Accent)
{
    public string[] Extras { get; init; } = [];
    public Stance Stance { get; init; } = Stance.Ease;
    /// <summary>The arms at the left and the right of the picture.</summary>
    public Reach Left { get; init; } = Reach.Hanging;
    public Reach Right { get; init; } = Reach.Hanging;
    public Bearing Bearing { get; init; } = new();

    /// <summary>Anger takes the whole body: the fist that holds nothing closes, the chest goes forward.</summary>
    public Hero In(Mood mood) => mood != Mood.Angry ? this
        : this with { Stance = Stance.Charge, Right = Right.Weapon == null ? Reach.Clenched : Right, Bearing = Bearing with { Tilt = Bearing.Tilt - 3 } };
}
