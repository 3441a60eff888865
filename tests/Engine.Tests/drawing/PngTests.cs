using Engine;

namespace Tests;

public class PngTests
{
    [Fact]
    public void A_picture_survives_its_file()
    {
        var pixels = new byte[5 * 3 * 4];
        new Random(1).NextBytes(pixels);
        for (var i = 0; i < pixels.Length; i += 4)
            for (var part = 0; part < 3; part++)
                pixels[i + part] = (byte)(pixels[i + part] * pixels[i + 3] / 255);

        var back = PngReader.Read(PngWriter.Write(new Texture(5, 3, pixels)));

        Assert.Equal((5, 3), (back.Width, back.Height));
        Assert.All(pixels.Zip(back.Pixels!), pair => Assert.InRange(Math.Abs(pair.First - pair.Second), 0, 1));
    }

    [Fact]
    public void A_damaged_picture_is_refused() =>
        Assert.ThrowsAny<Exception>(() => PngReader.Read(PngWriter.Write(new Texture(64, 64, new byte[64 * 64 * 4]))[..60]));
}
