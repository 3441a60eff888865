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
        if (hero.Extras.Contains("fins"))
            foreach (var (x, side) in new[] { (-88, -0.9f), (94, 1) })
                ink.At(x, 20, 0, side, 1, () => ink.Cel("-10,-30! 40,-66 78,-84! 68,-46! 88,-34! 70,-6! 82,14! 50,20 -8,28!", hero.Accent, 8, 3, 1, () =>
                {
                    ink.Line("0,-16 34,-44 62,-66", 3);
                    ink.Line("2,-2 38,-18 68,-28", 3);
                    ink.Line("2,12 34,8 62,8", 3);
                }));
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
        FaceDetails.Draw(ink, hero, turn);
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

    /// <summary>A small light over an open hand.</summary>
    public static void Spark(Ink ink, Tone tone)
    {
        using var glow = SKShader.CreateRadialGradient(new(0, 0), 70, [tone.Light.WithAlpha(210), tone.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, 0, 70, 70), glow);
        ink.Flat("0,-44! ^-0.2 44,0! ^-0.2 0,44! ^-0.2 -44,0! ^-0.2", SKColors.White.WithAlpha(235));
        ink.Flat("40,-44! ^-0.2 54,-30! ^-0.2 40,-16! ^-0.2 26,-30! ^-0.2", SKColors.White.WithAlpha(200));
    }
}
