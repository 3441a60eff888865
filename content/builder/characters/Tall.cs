namespace Builder.Characters;

/// <summary>
/// The standing figure of the illustrations, about 6.5 heads. Standing straight, the pit of the neck is 0,0, the belt lies on y = 280,
/// the soles on 1165. Chest and hips are drawn straight and tilted by the stance; a breeze comes from the left.
/// </summary>
sealed partial class Tall(Ink ink, Hero hero, Mood mood, Twitch twitch)
{
    const float BeltLine = 280;
    const float Ground = 1165;

    readonly Build build = hero.Build;
    readonly Outfit wears = hero.Outfit;
    readonly Stance stands = hero.Stance;
    readonly HairStyle hair = HairStyles.All[hero.Hair];

    Tone HandTone => wears.Glove ?? hero.Features.Skin;

    /// <summary>The part of the figure that a crop shows.</summary>
    public static SKRect View(Hero hero, Crop crop)
    {
        var head = Turn(HeadOf(hero), hero.Stance, hero.Stance.Chest);
        head = new(head.X * hero.Build.Stature, Ground + (head.Y - Ground) * hero.Build.Stature);
        var rise = Headgear.Rise(hero);
        return crop switch
        {
            Crop.Face => SKRect.Create(head.X - 154 - rise / 2, head.Y - 164 - rise, 316 + rise, 316 + rise),
            Crop.Bust => SKRect.Create(head.X - 326, head.Y - 175 - rise, 660, 660),
            Crop.Armed => SKRect.Create(head.X - 356, head.Y - 285, 720, 720),
            _ => new(-390, -392, 390, 1185),
        };
    }

    /// <summary>How much lower the figure's head is than a grown person's, as a share of the whole view.</summary>
    public static float MissingHeight(Hero hero) => (1 - hero.Build.Stature) * (Ground - HeadOf(hero).Y) / View(hero, Crop.Full).Height;

    /// <summary>The middle between the eyes, in the units of the view.</summary>
    public static SKPoint EyesOf(Hero hero)
    {
        var (head, size, bearing) = (HeadOf(hero), 1.07f * HeadSize(hero), hero.Bearing);
        var eyes = new SKPoint(-14 * bearing.Turn * (bearing.Mirrored ? -size : size), 36 * size);
        eyes = SKMatrix.CreateRotationDegrees(bearing.Tilt - hero.Stance.Chest * 0.6f).MapPoint(eyes);
        eyes = Turn(head + eyes, hero.Stance, hero.Stance.Chest);
        return new(eyes.X * hero.Build.Stature, Ground + (eyes.Y - Ground) * hero.Build.Stature);
    }

    /// <summary>The head's middle: the chin stays above the neck, however large the head is on its body.</summary>
    static SKPoint HeadOf(Hero hero) => new(-4, -42 - 128 * HeadSize(hero));

    static float HeadSize(Hero hero) => hero.Build.Head / hero.Build.Stature;

    /// <summary>Where a point of the straight body lies when its part is tilted.</summary>
    static SKPoint Turn(SKPoint point, Stance stance, float degrees) =>
        SKMatrix.CreateRotationDegrees(degrees, 0, BeltLine).PostConcat(SKMatrix.CreateTranslation(stance.Shift, 0)).MapPoint(point);

    public void Draw()
    {
        // one layer of its own: shadows and the air's colour fall only on the figure
        ink.Canvas.SaveLayer();
        ink.At(0, Ground * (1 - build.Stature), 0, build.Stature, build.Stature, () => ink.Contoured(1.5f, Layers));
        Air();
        ink.Canvas.Restore();
    }

    void Layers()
    {
        OnChest(() =>
        {
            BackGear.Draw(ink, hero);
            WeaponsBehind();
            if (wears.Cape is { } cape)
                CapeBehind(cape);
            // long hair follows the breeze, wherever the face looks
            OnHead(false, () =>
            {
                Extras.Behind(ink, hero);
                Hair.Back(ink, hair, hero.HairTone, true);
            });
        });
        if (wears.Coat is { } coat && wears.CoatHem > 300)
            OnCloth(() => TailsBehind(coat));
        Legs();
        OnChest(Torso);
        OnCloth(() => ink.Casting(6, 22, () =>
        {
            if (wears.Skirt is { } skirt)
                Skirt(skirt);
            if (wears.Coat is { } tails && wears.CoatHem > 300)
                Tails(tails);
            if (wears.Plate is { } plate)
                HipPlates(plate);
        }));
        OnChest(() =>
        {
            if (wears.Coat is { } jacket)
                ink.Casting(5, 6, () => Jacket(jacket));
            if (wears.Plate is { } breast)
                BreastPlate(breast);
            ChestDetails();
        });
        OnHips(() => ink.Casting(3, 8, Belt));
        OnChest(() =>
        {
            Arms(false);
            if (wears.Plate is { } shoulders)
                ink.Casting(4, 12, () => Pauldrons(shoulders));
            Neck();
            if (wears.Cape is { } clasp)
                ink.Casting(4, 10, () => CapeCollar(clasp));
            if (wears.Mantle != null)
                ink.Casting(5, 14, () => Mantles.Draw(ink, wears, build.Shoulder));
            if (wears.Scarf is { } tail)
                ink.Casting(6, 12, () => ScarfTail(tail));
            ink.Casting(10, 26, () => OnHead(hero.Bearing.Mirrored, DrawHead));
            if (wears.Scarf is { } scarf)
                ink.Casting(4, 14, () => Scarf(scarf));
            Arms(true);
        });
    }

    void DrawHead()
    {
        var portrait = new Portrait(ink, hero.Features, mood, twitch, hero.HairTone.Flat, hero.Bearing);
        portrait.Draw(hair.Mass);
        Extras.Beyond(ink, hero);
        Extras.Under(ink, hero, hero.Bearing.Turn);
        Hair.Front(ink, hair, hero.HairTone);
        portrait.Brows(mood == Mood.Calm ? (byte)110 : (byte)210);
        Headgear.Draw(ink, hero);
    }

    /// <summary>Cooler, darker air towards the ground: the face stays the brightest place.</summary>
    void Air()
    {
        var view = View(hero, Crop.Full);
        using var shader = SKShader.CreateLinearGradient(new(-60, 150), new(60, view.Bottom),
            [SKColor.Parse("#3b2f78").WithAlpha(0), SKColor.Parse("#3b2f78").WithAlpha(54)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        ink.Canvas.DrawRect(SKRect.Inflate(view, 400, 100), paint);
    }

    /// <summary>A coat without sleeves lies over the shoulders; a coat with sleeves grows into them.</summary>
    bool Vest => wears.Coat is { } coat && (wears.Sleeve is Sleeve.Bare or Sleeve.Puff || wears.SleeveTone != coat);

    void OnChest(Action draw) => Tilted(stands.Chest, draw);

    void OnHips(Action draw) => Tilted(stands.Hips, draw);

    // what hangs from the belt follows its own weight and the breeze more than the hips
    void OnCloth(Action draw) => Tilted(stands.Hips * 0.35f - 1.5f, draw);

    void Tilted(float degrees, Action draw) => ink.At(stands.Shift, BeltLine, degrees, 1, 1, () => ink.At(0, -BeltLine, 0, 1, 1, draw));

    // the head answers the chest: it stays nearly upright
    void OnHead(bool mirrored, Action draw)
    {
        var (head, size) = (HeadOf(hero), 1.07f * HeadSize(hero));
        ink.At(head.X, head.Y, hero.Bearing.Tilt - stands.Chest * 0.6f, mirrored ? -size : size, size, draw);
    }
}
