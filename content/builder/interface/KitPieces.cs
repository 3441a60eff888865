/*
 * Paints a piece of equipment from an icon's outline in two materials. Piece gets the outline from
 * PieceShape, fills it with the first material, then fills it again with the second inside the
 * area that PartOf cuts out. Glows go down before the outline and Mist comes after it, so the
 * order of calls decides what lies in front. Names of materials, parts and icons arrive as plain
 * text and are looked up while painting.
 */
namespace Builder.Interface;

/// <summary>Pieces of equipment, each in two materials.</summary>
static partial class Kit
{
    /// <summary>
    /// Three colours for each material, from the lightest to the darkest. Piece indexes this table
    /// directly for both materials, so a name that isn't a key throws a KeyNotFoundException.
    /// </summary>
    static readonly Dictionary<string, Tone> Materials = new()
    {
        ["oak"] = new("#f4d59a", "#c9935a", "#8a5a48"), ["wood"] = new("#c9986a", "#8f6048", "#5c3c40"),
        ["leather"] = new("#e0a070", "#a8623f", "#6c3a38"), ["cloth"] = new("#ffffff", "#efe2cc", "#b8a4a4"),
        ["skin"] = new("#fff1e0", "#fbd9bd", "#e3a48d"), ["rust"] = new("#f0b48a", "#b8775a", "#7a4a4c"),
        ["iron"] = new("#dfe4ee", "#98a2b8", "#646c8c"), ["steel"] = new("#ffffff", "#b9cdea", "#7088bc"),
        ["gold"] = new("#fff2b4", "#f4b945", "#b8702c"), ["light"] = new("#ffffff", "#ffe07a", "#f09a3c"),
        ["coral"] = new("#ffb8a0", "#ee6a56", "#a83c50"), ["diamond"] = new("#f0fdff", "#7fd4ff", "#3f8cd0"),
        ["raven"] = new("#8f9ede", "#47538f", "#2b3262"), ["mist"] = new("#ffffff", "#aab4f0", "#6468bc"),
        ["dream"] = new("#f4c8ff", "#a85fe6", "#5f34a4"),
    };

    /// <summary>What the collection of icons has not, or not so that it can be told at this size.</summary>
    static readonly Dictionary<string, string> OwnPieces = new()
    {
        ["own-pole"] = "M36 432L124 344L168 388L80 476ZM138 330L374 94L418 138L182 374ZM388 80L432 36L476 80L432 124Z",
        ["own-spear"] = "M494 18L440 186L376 218L294 136L326 72ZM282 150L362 230L336 256L256 176ZM252 200L312 260L84 488L24 428Z",
        ["own-earring"] = "M228 168V124C228 44 346 36 356 118L320 124C314 84 266 86 266 126V168ZM247 178A32 32 0 1 1 246.9 178ZM247 256C286 326 336 362 336 412A89 89 0 1 1 158 412C158 362 208 326 247 256Z",
        ["own-partisan"] = "M489 23L383 69L348 122L390 164L443 129L489 23ZM348 141L322 119L320 42L276 112L296 157L355 216L400 236L470 192L393 190L371 164ZM298 180L279 199L313 233L332 214ZM272 212L27 457L55 485L300 240Z",
        ["own-shell"] = "M52 40C60 190 150 250 226 262L230 240C170 226 84 180 78 36ZM460 40C452 190 362 250 286 262L282 240C342 226 428 180 434 36ZM209 440L110 378Q107 336 150 335L221 426ZM225 423L150 312Q167 271 209 286L242 416ZM246 415L222 275Q256 244 290 275L266 415ZM270 416L303 286Q345 271 362 312L287 423ZM291 426L362 335Q405 336 402 378L303 440ZM206 440H306L290 488H222Z",
        ["own-lamp-belt"] = "M14 190Q90 216 158 222V312Q90 306 14 280ZM498 190Q422 216 354 222V312Q422 306 498 280ZM256 146A120 120 0 1 1 255.9 146ZM256 184A82 82 0 1 0 256.1 184ZM256 200L272 250L322 266L272 282L256 332L240 282L190 266L240 250Z",
        ["own-sash"] = "M14 168Q90 194 176 200L150 244L176 288Q90 282 14 256ZM498 168Q422 194 336 200L362 244L336 288Q422 282 498 256ZM256 136L340 244L256 352L172 244ZM256 190L214 244L256 298L298 244ZM196 330L236 378L190 486L150 450L120 470ZM316 330L276 378L322 486L362 450L392 470Z",
        ["own-cracked-glasses"] = "M138 160A112 112 0 1 1 137.9 160ZM138 196A76 76 0 1 0 138.1 196ZM374 160A112 112 0 1 1 373.9 160ZM374 196A76 76 0 1 0 374.1 196ZM238 236Q256 218 274 236V272Q256 254 238 272ZM392 192L340 264L376 280L350 352L420 268L382 254L410 200Z",
        ["own-monocle"] = "M226 40A150 150 0 1 1 225.9 40ZM226 80A110 110 0 1 0 226.1 80ZM158 176L246 104L266 116L166 202ZM360 300A22 22 0 1 1 359.9 300ZM398 346A20 20 0 1 1 397.9 346ZM414 396A18 18 0 1 1 413.9 396ZM402 444A16 16 0 1 1 401.9 444ZM364 468A14 14 0 1 1 363.9 468Z",
    };

    /// <summary>A lamp's light lies behind the third rarity, mist around the fourth.</summary>
    public static void Piece(SKCanvas canvas, SKRect box, string icon, string material, string second, string part, int rarity)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        // The glow has to come before the shape, or it would wash over it. Rarities other than 3
        // and 4 get neither light nor mist.
        if (rarity == 3)
            Brush.Glow(canvas, middle, box.Width / 2, SKColor.Parse("#ffd27a").WithAlpha(170));
        if (rarity == 4)
            Brush.Glow(canvas, middle, box.Width / 2, SKColor.Parse("#b58cff").WithAlpha(210));
        using var shape = PieceShape(icon, Shapes.Inset(box, 6));
        Brush.Cel(canvas, shape, Materials[material], 2.4f, 1.2f, 2);
        // Measured on the bounds of the fitted shape, not on the box, so that a share counts from
        // the picture's own edges even where a slim icon leaves much of the box empty.
        using var area = PartOf(part, shape.Bounds);
        // The whole shape is painted once more and the area only clips it. That way contour and
        // shading of both materials lie on the same lines.
        Brush.Inside(canvas, area, () => Brush.Cel(canvas, shape, Materials[second], 2.4f, 1.2f));
        if (rarity == 4)
            Mist(canvas, box);
    }

    /// <summary>
    /// Gives back a new path for Piece to dispose of. A name in OwnPieces wins over the same name
    /// in the collection of icons.
    /// </summary>
    static SKPath PieceShape(string icon, SKRect box)
    {
        if (!OwnPieces.TryGetValue(icon, out var own))
            return Shapes.Fit(Assets.Icon(icon), new(0, 0, 512, 512), box);
        using var outline = Shapes.Path(own);
        // Even-odd filling turns a contour inside another into a hole. In "own-monocle" the circle
        // of radius 110 opens the one of 150 into a ring, and the bar across the glass, inside
        // both, is filled again.
        outline.FillType = SKPathFillType.EvenOdd;
        return Shapes.Fit(outline, new(0, 0, 512, 512), box);
    }

    /// <summary>Where the second material is, as "grip-40": so many percent from the lower left, the top, the foot, or the core.</summary>
    static SKPath PartOf(string part, SKRect box)
    {
        // "grip-40" becomes the place "grip" and the share 0.4. Exactly one hyphen is needed:
        // "grip" or "grip-4-0" throws an ArgumentException, and a share that isn't a whole number
        // makes int.Parse throw a FormatException.
        var (place, share) = part.Split('-') is [var name, var percent] ? (name, int.Parse(percent) / 100f) : throw new ArgumentException($"{part} is no part of a picture.");
        var (wide, high) = (box.Width * share, box.Height * share);
        // The legs of the grip's triangle are twice the share, so that its slanted side crosses
        // the diagonal from the lower left at the share itself: "grip-40" at 40 percent, while
        // "grip-50" takes half the box. The core halves its measures because they count from the
        // middle.
        return place switch
        {
            "grip" => Shapes.Polygon(new(box.Left, box.Bottom - high * 2), new(box.Left + wide * 2, box.Bottom), new(box.Left, box.Bottom)),
            "top" => Shapes.Block(box.Left, box.Top, box.Width, high),
            "foot" => Shapes.Block(box.Left, box.Bottom - high, box.Width, high),
            "core" => Shapes.Oval(box.MidX, box.MidY, wide / 2, high / 2),
            _ => throw new ArgumentException($"{place} is no place on a picture."),
        };
    }

    /// <summary>Two thin veils that drift over a thing's foot, and a glint.</summary>
    static void Mist(SKCanvas canvas, SKRect box)
    {
        // The veils are drawn on a field 64 units wide. One scale, taken from the width, serves
        // both directions, so a box 128 wide doubles everything, and in a box taller than wide the
        // mist hangs above the foot.
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / 64);
        Brush.Fill(canvas, Shapes.Path("M1 53C12 46 20 54 32 50C44 46 52 53 63 48C56 57 44 54 34 56C22 59 10 58 1 53Z"), SKColor.Parse("#f4f6ff").WithAlpha(165));
        Brush.Fill(canvas, Shapes.Path("M14 60C22 57 30 61 40 59C48 57 52 59 56 58C50 63 40 61 32 62.5C24 64 18 63 14 60Z"), SKColor.Parse("#e4dcff").WithAlpha(150));
        foreach (var (x, y, size) in new[] { (53f, 12f, 7f), (10f, 22f, 4.5f) })
            Brush.Fill(canvas, Scenery.Sky.Star(x, y, size, 0.16f), SKColors.White);
        canvas.Restore();
    }
}
