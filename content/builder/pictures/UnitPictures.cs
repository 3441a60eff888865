using Builder.Characters;
using Builder.Interface;

namespace Builder.Pictures;

/// <summary>Every unit at the sizes that lists, cards, battles and pages show it.</summary>
static class UnitPictures
{
    /// <summary>Illustrations are also drawn in a quarter of their size, where pictures must not run into each other.</summary>
    const int GapOfSmallCopies = 16;

    public static IEnumerable<Step> All => UnitLook.All.SelectMany(Of);

    static IEnumerable<Step> Of(UnitLook unit)
    {
        yield return new Atlas($"Chara/Illust/{unit.Code}", Code.Characters, () => Illustration.Of(unit), gap: GapOfSmallCopies);
        if (Figures.IsPerson(unit.Member.Id))
            yield return new IllustrationTemplate(unit);
        yield return Picture($"Chara/Textures/chara_icon/chara_icon_{unit.Code}", 80, 80, (canvas, box) => unit.Draw(canvas, box, Crop.Face));
        yield return Picture($"Chara/Textures/chara_battle/chara_battle_{unit.Code}", 176, 176, (canvas, box) => Bust(canvas, box, unit));
        yield return Picture($"Chara/Textures/chara_short/chara_short_{unit.Code}", 80, 104, (canvas, box) => unit.Draw(canvas, box, Crop.Bust));
        yield return Picture($"Chara/Textures/chara_middle/chara_middle_{unit.Code}", 160, 240, (canvas, box) => unit.Draw(canvas, Figures.IsPerson(unit.Member.Id) ? new(box.Left, box.Top, box.Right, box.Top + 420) : box, Crop.Full));
        yield return Picture($"Chara/Textures/chara_long/chara_long_{unit.Code}", 240, 480, (canvas, box) =>
        {
            // The pages of a unit hide its lower half.
            box.Offset(0, -box.Height * unit.MissingHeight(box.Width / box.Height));
            unit.Draw(canvas, MakeRoom(box, unit), Crop.Full);
        });
        if (!unit.IsHero)
            yield break;
        yield return new Picture($"UI/Item/Textures/Icon/item_icon{unit.Number}", 64, 64, Code.Interface, (canvas, box) => Kit.SummonStone(canvas, box, unit.Member));
        yield return new Picture($"UI/SoulEquip/Textures/Icon/icon_soul_equip_{unit.Member.Id}", 64, 64, Code.Interface, (canvas, box) => Kit.SoulPicture(canvas, box, unit.Member));

        Picture Picture(string path, int width, int height, Action<SKCanvas, SKRect> draw) => new(path, width, height, Code.Characters, draw);
    }

    /// <summary>Whoever holds or wears something wide stands aside, and if need be a little further away, so that nothing is cut off.</summary>
    static SKRect MakeRoom(SKRect box, UnitLook unit)
    {
        const float least = 0.8f, edge = 4;
        // Measured at twice the size, around the middle of the box.
        var whole = new Part(unit.Code, null, default, canvas => unit.Draw(canvas, Shapes.Box(-box.Width, -box.Height, box.Width * 2, box.Height * 2), Crop.Full)).Bounds;
        var half = box.Width / 2 - edge;
        var size = Math.Clamp(half * 4 / whole.Width, least, 1);
        var (left, right) = (whole.Left / 2 * size, whole.Right / 2 * size);
        var aside = right - left > half * 2 ? -(left + right) / 2 : Math.Max(0, -half - left) - Math.Max(0, right - half);
        return Shapes.Box(box.MidX + aside - box.Width / 2 * size, box.Top, box.Width * size, box.Height * size);
    }

    /// <summary>It stands before a battlefield: a blade that is longer still fades out, and so does a wing.</summary>
    static void Bust(SKCanvas canvas, SKRect box, UnitLook unit)
    {
        const float fade = 14;
        canvas.SaveLayer();
        unit.Draw(canvas, box, Crop.Armed);
        Brush.Fade(canvas, Shapes.Round(box, 0), [SKColors.Transparent, SKColors.Black, SKColors.Black], [0, fade / box.Height, 1], SKBlendMode.DstIn);
        Brush.Fade(canvas, Shapes.Round(box, 0), [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 1 - fade / box.Width, 1], SKBlendMode.DstIn, across: true);
        canvas.Restore();
    }
}
