namespace Builder.Characters;

/// <summary>A hair style: masses behind the head and layers in front of it, as closed curves; stars mark where strand lines start.</summary>
sealed record HairStyle(string[] Back, string[] Front)
{
    /// <summary>How much longer the hair behind hangs on a tall figure than on a small one.</summary>
    public float Fall { get; init; } = 1;
    /// <summary>Lines that run down the masses behind.</summary>
    public string[] Flow { get; init; } = [];
    /// <summary>Long hair of a tall figure has its own masses behind, which the breeze moves to the right, and their lines.</summary>
    public (string[] Back, string[] Flow)? Long { get; init; }
}

static class Hair
{
    static readonly SKPoint Whorl = new(20, -112);

    public static readonly Dictionary<string, HairStyle> Styles = new()
    {
        ["none"] = new([], ["-60,-84 0,-104 60,-84 90,-40! 0,-60 -86,-40!"]),
        ["tousled"] = new(
            ["-80,-40 -98,30 -92,84! ^0.1 -66,66! -50,100! 0,80! 30,112! 50,86! 84,114! 88,80! 112,92! 116,20 90,-60"],
            ["-82,74! ^0.1 -106,14! ^-0.1 -124,24! ^0.2 -110,-50! ^-0.1 -126,-56! ^0.2 -74,-106! ^-0.1 -84,-128! ^0.15 -16,-126! ^-0.15 -2,-150! ^0.15 44,-124! ^-0.1 78,-136! ^0.2 98,-80! ^-0.1 128,-78! ^0.2 114,-16! ^-0.1 134,4! ^0.15 110,44! ^-0.1 112,78! ^0.1 88,40! 84,-2* ^0.16 62,26! ^-0.04 50,-26* ^0.18 14,22! ^-0.06 8,-36* ^0.18 -26,38! ^-0.06 -30,-30* ^0.16 -60,20! ^-0.04 -62,-22* ^0.1 -80,20!"]),
        ["long"] = new(
            ["-60,-80 -108,-20 -114,60 -108,140 -94,196 -62,252! ^0.1 -30,200! ^0.1 4,266! ^0.1 40,206! ^0.1 78,258! ^0.1 100,196! ^0.1 134,246! 136,160 124,60 116,-10 80,-90"],
            ["-84,20 -102,-40 -66,-101 -10,-125 48,-119 93,-79 106,-20 96,30! 84,-4* ^0.14 62,20! ^-0.02 50,-26* ^0.16 20,14! ^-0.04 10,-34* ^0.16 -20,30! ^-0.04 -30,-28* ^0.14 -54,12! ^0 -60,-20* ^0.06 -76,24!",
             "-66,-96! -98,-56 -110,10 -106,74 -92,136! -82,80 -84,30 -76,-20 -60,-64!",
             "78,-94! 108,-40 118,30 114,90 104,148! 92,100 90,50 86,0 70,-60!"])
        {
            Flow = ["-82,90 -86,140 -70,200", "-36,120 -38,166 -30,200", "44,120 46,170 40,206", "104,80 110,140 100,196"],
            Long = (["-60,-80 -108,-20 -116,70 -114,190 -98,310 -52,430! -58,370 -50,330! -20,420 44,490! 24,410 22,350! 56,430 128,482! 104,410 96,340! 130,400 196,430! 150,350 136,240 130,130 124,40 116,-20 80,-90"],
                ["-92,90 -96,200 -82,300 -62,380", "-60,110 -62,220 -50,330", "-30,120 -28,230 0,390", "30,120 22,230 22,350", "66,110 66,230 96,400", "102,80 96,200 96,340", "118,60 120,200 160,390"]),
        },
        ["twintails"] = new(
            ["96,-76! 146,-104 188,-44 190,50 168,150 192,236! 138,196 128,110 138,40 122,-6 98,-36!",
             "-84,-76! -132,-98 -170,-44 -172,50 -150,140 -172,214! -120,176 -114,90 -126,30 -110,-10 -88,-36!",
             "-70,-70 -94,0 -66,62! 0,70 76,72! 104,0 80,-80"],
            ["-92,30! -108,-14 -98,-56 -66,-101 -10,-125 48,-119 93,-79 112,-24 108,40! 86,0* ^0.14 64,24! ^-0.04 48,-22* ^0.18 8,20! ^-0.06 0,-40* ^0.14 -16,20! ^0 -26,-34* ^0.06 -58,18! ^-0.14 -56,-18* ^0.02 -78,28!",
             "-74,-90! -104,-46 -110,10 -98,60 -104,104! -82,66 -84,20 -74,-20!",
             "82,-90! 108,-40 116,20 106,66 114,112! 92,74 90,30 82,-10!"])
        {
            Flow = ["130,-70 160,-20 162,50 150,130", "-116,-64 -146,-20 -146,50 -134,130"],
            Long = (["96,-76! 150,-112 204,-50 212,60 188,170 206,270 256,356! 196,336 168,270! 158,310 168,350! 126,280 142,180 150,80 142,0 124,-20 98,-36!",
                    "-84,-76! -136,-102 -182,-40 -190,60 -166,170 -180,260 -140,344! -138,290 -130,260! -116,300 -88,326! -108,230 -124,150 -122,70 -128,10 -112,-10 -88,-36!",
                    "-70,-70 -94,0 -66,62! 0,70 76,72! 104,0 80,-80"],
                ["126,-74 172,-20 178,70 160,170 168,270", "150,-70 190,20 186,100 176,190 206,310", "-114,-68 -154,-10 -156,70 -140,170 -134,270", "-130,-66 -172,10 -172,80 -154,180 -158,270"]),
        },
        ["tied"] = new(
            ["-80,-40 -94,10 -62,70! 0,80 84,90! 110,20 90,-60", "60,70! 110,66 138,110 124,180 140,236! 96,206 92,150 78,112 56,96!"],
            ["-76,70! ^0.1 -104,10! ^0.14 -100,-58! ^0.16 -60,-108! ^0.1 10,-127! ^0.16 84,-94! ^0.14 114,-20! ^0.08 106,54! ^-0.1 108,84! ^0.1 86,44! 82,0* ^0.18 44,30! ^-0.14 46,-28* ^0.2 -8,8! ^-0.14 8,-46* ^0.2 -40,34! ^-0.12 -30,-40* ^0.16 -74,32!",
             "10,-120! -10,-152 -50,-146! -26,-138 -14,-116!"]) { Fall = 1.5f },
        ["braid"] = new(
            ["-80,-40 -96,10 -64,76! 0,100 80,100! 110,20 90,-60"],
            ["-86,60! -106,10 -100,-54 -66,-102 -10,-126 48,-120 94,-80 114,-18 108,50! 88,8* ^0.12 76,34! ^0 62,-14* ^0.2 26,20! ^-0.06 20,-40* ^0.2 -28,22! ^-0.1 -14,-52* ^0.12 -62,16! ^-0.08 -58,-16* ^0.06 -78,40!",
             "-70,-90! -102,-46 -108,14 -94,62 -100,112! -80,70 -84,20 -74,-20!",
             .. Braid(new(92, 62), new(70, 236), 6, 25)]) { Fall = 1 },
        ["cropped"] = new(
            ["-70,-60 -90,20 -74,60! 0,70 84,76! 104,10 80,-70"],
            ["-84,22! ^0.08 -102,-30! ^-0.08 -114,-40! ^0.14 -92,-84! ^-0.06 -106,-106! ^0.1 -54,-112! ^-0.1 -56,-138! ^0.12 0,-124! ^-0.1 14,-148! ^0.12 50,-120! ^-0.1 80,-134! ^0.14 98,-76! ^-0.06 120,-72! ^0.12 108,-10! ^0.02 102,40! 88,6! 78,-40* ^0.1 56,-22! ^0 40,-56* ^0.1 12,-34! ^0 -4,-62* ^0.1 -30,-30! ^0 -44,-56* ^0.1 -66,-22! ^0 -76,-36!"]),
        ["knot"] = new(
            ["56,-92! 84,-156 140,-160 160,-126! 150,-122 178,-96! 160,-94 174,-58! 144,-66 146,-34! 116,-54 88,-62!", "-70,-60 -92,20 -74,58! 0,70 80,66! 104,10 84,-66"],
            ["-82,44! ^0.1 -102,-4! ^0.1 -102,-56! ^0.14 -62,-106! ^0.1 -4,-128! ^0.14 60,-116! ^0.1 102,-68! ^0.1 108,-4! ^0.06 98,52! 88,14! 84,-26* ^0.12 66,-10! ^0 62,-52* ^0.2 26,-18! ^-0.1 30,-70* ^0.22 -18,8! ^-0.16 -2,-66* ^0.2 -62,18! ^-0.1 -50,-44* ^0.1 -76,8!"]),
        ["ponytail"] = new(
            ["36,-96! 104,-160 182,-120 198,-10 176,90 200,206! ^0.08 162,170! ^0.08 158,222! 122,150 114,60 128,-20 96,-66 50,-70!", "-70,-60 -92,20 -80,80! 0,70 84,84! 106,10 80,-70"],
            ["-86,40! -106,-6 -98,-56 -64,-103 -10,-126 48,-120 94,-80 112,-24 106,40! 86,4* ^0.14 74,26! ^0 62,-20* ^0.2 26,6! ^-0.14 18,-60* ^0.02 -4,-6! ^0.14 -12,-70* ^-0.04 -44,16! ^0.14 -52,-22* ^0.02 -76,34!",
             "-74,-84! -104,-44 -108,16 -98,70 -90,122! -78,70 -84,16 -72,-24!",
             "84,-84! 110,-34 116,30 104,80 100,128! 90,76 90,24 80,-14!"])
        {
            Flow = ["80,-110 140,-100 164,-30 150,70 162,170", "70,-96 118,-80 142,-20 134,40"],
            Long = (["36,-96! 90,-166 176,-146 214,-50 200,60 214,170 196,290 246,392! 186,360 162,280! 160,340 180,400! 126,330 128,220 148,110 140,0 116,-70 50,-70!", "-70,-60 -92,20 -80,80! 0,70 84,84! 106,10 80,-70"],
                ["70,-104 140,-110 178,-30 168,70 172,180 162,280", "64,-94 124,-86 156,-10 152,90 146,200 150,300", "90,-120 164,-120 198,-30 186,70 196,180 186,290"]),
        },
        ["wavy"] = new(
            ["-60,-84 -118,-30 -128,40 -112,96 -116,146 -100,200 -68,276! ^0.1 -30,222! ^0.12 16,282! ^0.1 54,220! ^0.12 100,274! ^0.1 122,212! ^0.08 164,246! 142,190 152,130 124,90 134,20 112,-50 70,-96"],
            ["-92,78! -116,40 -106,-6 -104,-56 -66,-104 -10,-128 48,-122 96,-82 114,-24 124,36 102,92! 96,40 88,4* ^0.16 64,30! ^-0.16 52,-20* ^0.24 -2,-8! ^-0.1 -2,-82! ^-0.1 -34,2! ^0.2 -58,-14* ^0 -76,34!",
             "-66,-96! -106,-58 -118,0 -102,50 -122,96 -106,156! -86,110 -92,70 -84,24 -82,-20 -56,-66!",
             "78,-94! 114,-44 126,16 108,64 130,112 112,172! 94,120 98,76 88,30 88,-10 68,-60!"])
        {
            Flow = ["-90,80 -98,130 -78,200", "-30,130 -44,180 -30,222", "44,130 62,180 54,220", "104,100 132,150 122,212"],
            Long = (["-60,-84 -118,-30 -134,50 -112,130 -136,220 -112,310 -124,370 -70,450! -88,390 -70,340! -40,410 14,480! -4,410 18,350! 52,420 112,486! 96,410 112,340! 148,396 214,420! 160,350 172,270 140,190 158,110 132,30 114,-50 70,-96"],
                ["-104,60 -90,130 -112,220 -88,320", "-76,100 -60,180 -84,260 -70,340", "-40,120 -22,210 -40,300 -14,400", "10,120 28,200 4,280 18,350", "52,120 72,200 48,290 80,410", "96,90 112,170 92,260 112,340", "126,70 130,150 132,250 160,360"]),
        },
        ["swept"] = new(
            ["-80,-40 -108,40 -100,124! -60,108 -30,146! 10,116 50,150! 80,120 120,150! 122,40 90,-60"],
            ["-80,84! ^0.1 -108,10! ^0.12 -104,-56! ^0.14 -62,-108! ^0.1 10,-128! ^0.14 86,-96! ^0.14 118,-20! ^-0.06 130,20! ^0.1 112,64! ^-0.08 116,112! ^0.12 88,44! 84,-4* ^0.2 56,54! ^-0.2 50,-30* ^0.22 10,40! ^-0.2 18,-48* ^0.22 -32,16! ^-0.16 -14,-60* ^0.14 -62,20! ^-0.1 -60,-24* ^0.06 -78,30!"]) { Fall = 1.2f },
        ["bob"] = new(
            ["-80,-40 -110,30 -100,108! -40,116 20,120 80,116! 118,50 100,-50"],
            ["-78,30! -106,-30 -66,-102 -10,-126 48,-120 94,-80 106,-20 92,30! 84,-4* ^0.1 66,12! ^0.04 54,-26* ^0.1 32,10! ^0.04 22,-34* ^0.1 0,14! ^0.04 -10,-34* ^0.1 -30,12! ^0.04 -38,-28* ^0.1 -56,14! ^0.04 -62,-18* ^0.06 -76,24!",
             "-66,-98! -104,-56 -116,10 -112,72 -66,116! -80,70 -86,20 -76,-20 -58,-60!",
             "78,-96! 112,-46 126,20 118,84 66,126! 88,84 92,40 86,0 68,-60!"]),
        ["neat"] = new(
            ["-76,-50 -94,20 -78,72! 0,76 86,84! 108,10 84,-66"],
            ["-80,50! ^0.1 -102,0! ^0.12 -100,-56! ^0.14 -62,-108! ^0.1 10,-127! ^0.14 84,-94! ^0.14 112,-20! ^0.08 102,56! 88,20! 82,-20* ^0.12 66,8! ^-0.04 58,-44* ^0.24 -8,-20! ^-0.1 30,-76* ^0.2 -40,-6! ^-0.2 -18,-66* ^0.16 -68,-4! ^0 -76,-20!",
             "30,-78! 0,-50 -44,-40 -78,-2! -92,-44 -60,-96 0,-116 40,-100!"]),
    };

    /// <summary>Plaited lumps that grow smaller to the end, and the tuft.</summary>
    static IEnumerable<string> Braid(SKPoint from, SKPoint to, int count, float width)
    {
        for (var index = count; index >= 0; index--)
        {
            var share = index / (float)count;
            var (x, y) = (from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);
            var half = width * (1 - share * 0.35f);
            var lean = index % 2 == 0 ? 7 : -7;
            yield return index == count
                ? FormattableString.Invariant($"{x - 10:0},{y - 6:0}! {x - 18:0},{y + 20:0} {x - 4:0},{y + 58:0}! {x + 16:0},{y + 22:0} {x + 10:0},{y - 6:0}!")
                : FormattableString.Invariant($"{x - half:0},{y + lean:0} {x:0},{y - 18:0} {x + half:0},{y - lean:0} {x - lean:0},{y + 29:0}!");
        }
    }

    /// <summary>What lies in front of the face, as one shape: it throws the shadow on the forehead.</summary>
    public static SKPath Mass(HairStyle style)
    {
        var mass = Curve.Closed(style.Front[0]);
        foreach (var more in style.Front.Skip(1))
            mass = mass.Op(Curve.Closed(more), SKPathOp.Union);
        return mass;
    }

    public static void Back(Ink ink, HairStyle style, Tone tone, bool tall = false)
    {
        var dark = new Tone(tone.Flat, tone.Flat.Mix(tone.Shade, 0.75f), tone.Shade.Mix(Palette.Ink, 0.3f));
        var (masses, flow) = tall && style.Long is { } falling ? falling : (style.Back, style.Flow);
        var fall = tall ? style.Fall : 1;
        foreach (var mass in masses)
            ink.Cel(Curve.Closed(mass, fall), dark, 14, 3);
        if (flow.Length > 0)
            ink.Inside(masses.Select(mass => Curve.Closed(mass, fall)).Aggregate((all, mass) => all.Op(mass, SKPathOp.Union)), () =>
            {
                foreach (var spine in flow.Select(strand => Curve.Open(strand, fall)))
                {
                    ink.Flat(Curve.Brush(spine, 16, 0, 0.1f).Moved(6, 0), dark.Shade);
                    ink.Flat(Curve.Brush(spine, tall ? 2.6f : 4.5f, 0, 0.4f), Palette.Ink);
                    if (tall)
                        Strands.Beside(ink, spine, dark);
                }
            });
    }

    public static void Front(Ink ink, HairStyle style, Tone tone)
    {
        // the layers grow out of one mass: their lines and shades fade towards the crown, only the mass has a whole outline
        using var line = SKShader.CreateLinearGradient(new(0, -60), new(0, 0), [Palette.Ink.WithAlpha(0), Palette.Ink], SKShaderTileMode.Clamp);
        using var fade = SKShader.CreateLinearGradient(new(0, -50), new(0, 20), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        foreach (var layer in style.Front)
        {
            var shape = Curve.Closed(layer);
            var first = layer == style.Front[0];
            ink.Cel(shape, tone, 0, 0, 0, () =>
            {
                if (ink.Large)
                    Strands.Draw(ink, tone);
                Gaps(ink, layer, tone, 0.46f);
                ink.Canvas.SaveLayer();
                ink.Except(shape.Moved(-8, -4.4f), tone.Shade);
                if (!first)
                    ink.Canvas.DrawPaint(mask);
                ink.Canvas.Restore();
            });
            ink.Edge(shape, line);
        }
        var mass = Mass(style);
        ink.Inside(mass, () =>
        {
            if (ink.Large)
                ink.Except(ink.Shifted(mass, 3.2f, 2), tone.Light.WithAlpha(190));
            else
                Gloss(ink, tone);
        });
        ink.Edge(mass, Palette.Ink);
    }

    /// <summary>From the gaps between the locks a line runs up to the whorl, with a wedge of shade beside it.</summary>
    static void Gaps(Ink ink, string text, Tone tone, float length)
    {
        foreach (var gap in Curve.Stars(text))
        {
            var way = Whorl - gap;
            SKPoint Up(float share, float aside) => new(gap.X + way.X * share * length - way.Y * aside, gap.Y + way.Y * share * length + way.X * aside);
            var bow = gap.X < Whorl.X ? -0.05f : 0.05f;
            ink.Flat(Curve.Brush(Curve.Smooth([Up(0, 0.03f), Up(0.6f, bow + 0.05f), Up(1.3f, 0.02f)], false), 13, 0.15f, 0), tone.Shade);
            ink.Flat(Curve.Brush(Curve.Smooth([gap, Up(0.5f, bow), Up(1, 0)], false), ink.Large ? 2.6f : 4.5f, 0.75f, 0), Palette.Ink);
        }
    }

    static readonly SKPath[] Shine = [Ring(192, 298, 8), Ring(308, 334, 2)];

    /// <summary>The ring of light around the crown, drawn as tongues that follow the strands.</summary>
    static void Gloss(Ink ink, Tone tone)
    {
        foreach (var piece in Shine)
            ink.Flat(piece, tone.Light);
    }

    static SKPath Ring(float from, float to, int tongues)
    {
        var upper = new List<string>();
        var lower = new List<string>();
        for (var step = 0; step <= tongues; step++)
        {
            var share = step / (float)tongues;
            var thick = MathF.Sin(MathF.PI * share);
            upper.Add(Point(share, 88 + thick * 6));
            lower.Add(Point(share, 88 - thick * (step % 2 == 0 ? 26 : 16)) + (step == 0 ? "" : " ^0.2"));
        }
        lower.Reverse();
        return Curve.Closed(string.Join(' ', upper.Select(point => point.TrimEnd('!')).Concat(lower)));

        string Point(float share, float radius)
        {
            var angle = (from + (to - from) * share) * MathF.PI / 180;
            return FormattableString.Invariant($"{4 + radius * 1.08f * MathF.Cos(angle):0.0},{2 + radius * MathF.Sin(angle):0.0}!");
        }
    }
}
