namespace Builder.Characters;

/// <summary>What a person wears on the head or carries on the back, in the head's units.</summary>
static class Extras
{
    public static void Behind(Ink ink, Hero hero)
    {
        if (hero.Extras.Contains("quiver"))
        {
            foreach (var x in new[] { 96, 114, 132 })
            {
                ink.Cel(Curve.Tube($"{x},60 {x + 18},-6", 3.5f, 3.5f), Tone.Wood, 2, 0);
                ink.Cel($"{x + 12},14! {x + 8},-18! {x + 22},-34! {x + 34},-12! {x + 26},16!", hero.Accent, 5, 2);
            }
            ink.Cel("64,190! 84,50! 136,66! 118,220!", Tone.Leather, 9, 3);
        }
    }

    /// <summary>What stands out from the head and moves by itself: its root lies under the hair or the helmet.</summary>
    public static void Beyond(Ink ink, Hero hero)
    {
        if (hero.Extras.Contains("ears"))
        {
            Ear(ink, -62, -76, -1, hero.HairTone);
            Ear(ink, 70, -76, 1, hero.HairTone);
        }
        if (hero.Extras.Contains("helmet"))
            ink.Cel("14,-116! 30,-166 90,-190 150,-160 176,-90 160,-20! 134,-60 100,-90 50,-104!", Tone.Of("#a83f4c"), 12, 4);
    }

    /// <summary>Between the face and the front hair; turn is the head's, as its bearing has it.</summary>
    public static void Under(Ink ink, Hero hero, float turn = 1)
    {
        if (hero.Extras.Contains("horns"))
        {
            Horn(ink, -66, -88, -1);
            Horn(ink, 76, -88, 1);
        }
        if (hero.Extras.Contains("glasses"))
        {
            var (near, far, half) = (42 - 13 * turn, -42 - 15 * turn, 30 - 5 * turn);
            ink.Line(FormattableString.Invariant($"{near + 30},34 76,28 92,26"), 4, null, 0.8f, 0.6f);
            foreach (var (x, width) in new[] { (near, 31), (far, half) })
            {
                ink.Edge(Shapes.Oval(x, 38, width, 27), Palette.Ink, ink.Large ? 3 : 4);
                ink.Line(FormattableString.Invariant($"{x - width * 0.5f},26 {x - width * 0.3f},20 {x},17"), 3, SKColors.White.WithAlpha(150));
            }
            ink.Line(FormattableString.Invariant($"{far + half},34 {(near + far) / 2},28 {near - 31},34"), 4, null, 0.8f, 0.8f);
        }
        if (hero.Extras.Contains("soot"))
            foreach (var (x, y, length) in new[] { (50, 64, 22), (56, 74, 26), (46, 82, 16) })
                ink.Line(FormattableString.Invariant($"{x - length / 2},{y + 2} {x},{y - 2} {x + length / 2},{y - 6}"), 9, Palette.Ink.WithAlpha(90), 0.4f, 0.2f);
        if (hero.Extras.Contains("headband"))
            ink.Cel("-90,-34! -60,-22 0,-20 60,-30 96,-46! 96,-72! 60,-58 0,-48 -60,-50 -94,-60!", Tone.Of("#c4453c"), 7, 3);
    }

    /// <summary>On top of the hair.</summary>
    public static void Over(Ink ink, Hero hero)
    {
        foreach (var extra in hero.Extras)
            switch (extra)
            {
                case "circlet":
                    ink.Line("-84,-44 -40,-56 -12,-46 30,-58 92,-52", 6, Palette.Ink, 0.9f, 0.9f);
                    ink.Line("-84,-44 -40,-56 -12,-46 30,-58 92,-52", 3, Tone.Gold.Flat, 0.9f, 0.9f);
                    ink.Cel("-14,-66! 0,-46! -14,-20! -28,-46!", hero.Accent, 5, 3);
                    break;
                case "ribbons":
                    Ribbon(ink, -92, -66, hero.Accent);
                    Ribbon(ink, 102, -66, hero.Accent);
                    break;
                case "goggles":
                    ink.Cel(Curve.Tube("-92,-66 -20,-92 40,-94 102,-70", 9, 9, 9), Tone.Leather, 5, 2);
                    foreach (var (x, y) in new[] { (-32, -94), (34, -98) })
                        ink.Cel(Shapes.Oval(x, y, 30, 24), Tone.Gold, 6, 3, 1, () =>
                        {
                            ink.Flat(Shapes.Oval(x, y, 21, 16), SKColor.Parse("#3f6f9a"));
                            ink.Flat($"{x - 14},{y + 6}! {x - 2},{y - 14}! {x + 6},{y - 14}! {x - 6},{y + 10}!", SKColors.White.WithAlpha(170));
                        });
                    break;
                case "beret":
                    ink.Cel("-88,-72! -110,-112 -60,-158 20,-164 92,-140 116,-96 98,-66! 40,-92 -30,-94", Tone.Of("#3f7f4a"), 14, 4);
                    ink.Cel(Curve.Tube("-90,-72 -30,-98 40,-96 100,-68", 8, 8, 8), Tone.Of("#7a5a3e"), 4, 2);
                    ink.Cel("70,-112! 92,-170 150,-206 176,-196! 160,-150 116,-110!", Tone.Of("#fbf1dd"), 8, 3);
                    ink.Line("76,-114 112,-152 160,-192", 2.6f);
                    break;
                case "helmet":
                    Helmet(ink, hero.Accent);
                    break;
                case "hat":
                    ink.Cel("-66,-104! -60,-182! -10,-196 50,-190 84,-174! 80,-98!", Tone.Of("#4f3a48"), 14, 4, 1,
                        () => ink.Flat("-80,-146! 10,-126 100,-140! 100,-96! 0,-80 -80,-100!", hero.Accent.Flat));
                    ink.Cel("-134,-78! -70,-122 20,-126 90,-116 148,-74! 80,-92 0,-98 -70,-92", Tone.Of("#4f3a48"), 8, 4);
                    break;
            }
    }

    /// <summary>A closed helmet; behind the slit something still looks out.</summary>
    static void Helmet(Ink ink, Tone glow)
    {
        var steel = Tone.Of("#8c96b2");
        ink.Cel("-96,-20 -92,-70 -50,-112 6,-126 64,-112 102,-66 108,0 98,70 60,112 -10,136! -60,108 -88,60", steel, 24, 6, 1, () =>
        {
            ink.Flat("-110,16! -20,34! 110,10! 110,52! -18,68! -110,50!", Palette.Ink);
            ink.Flat("-72,32! -36,40! -36,52! -68,46!", glow.Light);
            ink.Flat("46,34! 2,42! 2,54! 42,48!", glow.Light);
            ink.Line("-18,72 -16,100 -10,130", 5);
            foreach (var x in new[] { -52, 14, 42 })
                ink.Line($"{x},82 {x + 1},94 {x + 2},104", 6, null, 0.8f, 0.8f);
        });
        ink.Cel("-34,-122! -30,34! -18,44! -4,34! 4,-126!", Tone.Of("#b08a58"), 7, 3);
        ink.Cel(Shapes.Oval(96, 8, 15, 17), Tone.Of("#b08a58"), 5, 3);
    }

    static void Horn(Ink ink, float x, float y, int side) => ink.At(x, y, 0, side, 1, () =>
    {
        ink.Cel("-18,10! 6,-30 30,-46 58,-92! 66,-44 50,-6 18,20!", Tone.Of("#3d3456"), 9, 4);
        ink.Line("10,-26 24,-14 30,4", 2.6f);
        ink.Line("26,-42 40,-30 46,-14", 2.6f);
    });

    static void Ear(Ink ink, float x, float y, int side, Tone tone) => ink.At(x, y, 0, side, 1, () =>
    {
        ink.Cel("-36,22! -22,-44 22,-104! 50,-40 46,30!", tone, 8, 4, 1, () => ink.Flat("-16,20! -2,-34 21,-78! 34,-30 30,24!", SKColor.Parse("#f6c3bd")));
    });

    static void Ribbon(Ink ink, float x, float y, Tone tone) => ink.At(x, y, 0, 1, 1, () =>
    {
        ink.Cel("0,0! -30,-30 -40,-6 -30,18!", tone, 6, 3);
        ink.Cel("0,0! 30,-30 42,-6 30,18!", tone, 6, 3);
        ink.Cel(Shapes.Oval(0, -2, 10, 11), tone, 4, 2);
    });

    /// <summary>A small light over an open hand.</summary>
    public static void Spark(Ink ink, Tone tone)
    {
        using var glow = SKShader.CreateRadialGradient(new(0, 0), 70, [tone.Light.WithAlpha(210), tone.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, 0, 70, 70), glow);
        ink.Flat("0,-44! ^-0.2 44,0! ^-0.2 0,44! ^-0.2 -44,0! ^-0.2", SKColors.White.WithAlpha(235));
        ink.Flat("40,-44! ^-0.2 54,-30! ^-0.2 40,-16! ^-0.2 26,-30! ^-0.2", SKColors.White.WithAlpha(200));
    }
}
