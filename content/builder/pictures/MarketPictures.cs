/*
 * Lists the steps for the shop's background and awning and for the two pictures of the descent, of
 * which one is painted at a scale of its own.
 */
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>The shop, and the way down that explorers take.</summary>
static class MarketPictures
{
    public static IEnumerable<Step> All =>
    [
        new Picture("UI/Shop/Textures/shop_bg", 480, 800, Code.Scenery, (canvas, box) => World.Place(canvas, "store", box)),
        new Picture("UI/Exploration/Textures/descent", Descent.Width / 2, Descent.Height / 2, Code.Scenery, (canvas, _) =>
        {
            // Picture has already scaled the canvas by 2, so this brings one unit of Descent to
            // exactly one pixel; the halved sizes above belong to it.
            canvas.Scale(0.5f);
            Descent.Paint(canvas);
        }),
        new Picture("UI/Exploration/Textures/depth", 480, 800, Code.Scenery, (canvas, box) => Scenery.Places.Paint(canvas, Descent.PaintDepth, box)),
        new Atlas("UI/Shop/Atlas/ShopAtlas", Code.Interface, () =>
        [
            new("awning", 204, 28, Kit.AwningFrame),
            new("awning-cloth", 204, 28, Kit.AwningCloth),
        ]),
    ];
}
