/*
 * Checks how WindowFrame fits a screen of fixed shape into a window, both for points and for
 * pixels.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class WindowFrameTests
{
    [Theory]
    [InlineData(1536, 2560, 768, 1280)]
    [InlineData(1536, 1280, 768, 640)]      // with borders on the left and right
    [InlineData(384, 2000, 192, 1000)]      // above and below
    public void The_middle_of_the_window_is_the_middle_of_the_screen(float width, float height, float x, float y)
    {
        // The smaller of the two scales counts: 1536 by 1280 gives 1, leaving borders of 384 left
        // and right.
        var frame = new WindowFrame(new Vector2(768, 1280), new Vector2(width, height), new Vector2(width, height));

        Assert.Equal(new Vector2(384, 640), frame.ToScreen(new Vector2(x, y)));
    }

    [Fact]
    public void The_screen_takes_the_pixels_that_fit_its_shape_and_none_of_a_minimised_window()
    {
        var screen = new Vector2(768, 1280);

        // In pixels the scale is the smaller of 2000 / 768 and 1600 / 1280 = 1.25, hence 960 by
        // 1600.
        Assert.Equal(new Vector2(960, 1600), new WindowFrame(screen, new Vector2(1000, 800), new Vector2(2000, 1600)).Pixels);
        Assert.False(new WindowFrame(screen, Vector2.Zero, Vector2.Zero).HasRoom);
    }
}
