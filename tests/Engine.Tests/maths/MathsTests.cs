/*
 * Checks the conversions of angles and colours and the values of a curve, mostly by going there
 * and back.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class MathsTests
{
    [Theory]
    [InlineData(0, 0, 30)]
    [InlineData(350, 20, 270)]
    [InlineData(90, 45, 0)]
    [InlineData(10, 200, 355)]
    public void Angles_survive_the_way_through_a_rotation(float x, float y, float z)
    {
        // The angles are compared as plain numbers, so they must come back within the same turn,
        // 350 and not -10. At x = 90 the turns about y and z fall together, and the answer with z
        // = 0 is expected.
        var back = Angles.FromRotation(Angles.ToRotation(new Vector3(x, y, z)));

        Assert.True(Vector3.Distance(new Vector3(x, y, z), back) < 0.1f, back.ToString());
    }

    [Theory]
    [InlineData("#f00", 1, 0, 0, 1)]
    [InlineData("#00ff0080", 0, 1, 0, 0.5f)]
    [InlineData("blue", 0, 0, 1, 1)]
    public void Colours_are_read_from_text(string text, float r, float g, float b, float a)
    {
        Assert.True(Color.TryParse(text, out var color));
        Assert.True(Vector4.Distance(new Vector4(r, g, b, a), color) < 0.01f);
        var (hue, saturation, value) = color.ToHsv();
        // Hue, saturation and value carry no alpha, so it is put back before comparing.
        Assert.True(Vector4.Distance(color, Color.FromHsv(hue, saturation, value).WithAlpha(color.A)) < 0.01f);
    }

    [Theory]
    [InlineData("#12345")]
    [InlineData("#xyz")]
    [InlineData("nocolour")]
    public void Unreadable_colours_are_refused(string text) => Assert.False(Color.TryParse(text, out _));

    [Fact]
    public void A_curve_is_level_outside_its_keys_and_smooth_between_them()
    {
        var curve = new Curve(new CurveKey(0, 0), new CurveKey(1, 2));

        // Times before 0 and after 1 take the value of the nearest key; halfway gives half of 2.
        Assert.Equal([0, 0, 1, 2, 2], new[] { -1f, 0, 0.5f, 1, 5 }.Select(curve.Evaluate));
    }
}
