namespace Builder.Sound;

/// <summary>A room: eight echoes that feed one another and grow duller each time round.</summary>
public sealed class Reverb(double seconds, double brightness = 0.6, double size = 1)
{
    // Prime lengths, so that no two echoes ever fall together and ring.
    static readonly int[] Lengths = [1123, 1301, 1481, 1667, 1877, 2053, 2239, 2437];
    static readonly int[] Smears = [149, 223, 347, 521];

    readonly float[][] lines = Lengths.Select(l => new float[(int)(l * size)]).ToArray();
    readonly float[][] smears = Smears.Select(l => new float[l]).ToArray();
    readonly float[] keep = Lengths.Select(l => (float)Pcm.Gain(-60 * l * size / (seconds * Pcm.Rate))).ToArray();
    readonly float[] dull = new float[8];
    long now;

    public (float Left, float Right) Next(float input)
    {
        input = Smear(input);
        Span<float> heard = stackalloc float[8];
        var shared = 0f;
        for (var i = 0; i < 8; i++)
        {
            heard[i] = lines[i][now % lines[i].Length];
            shared += heard[i] / 4;
        }
        for (var i = 0; i < 8; i++)
        {
            dull[i] += (float)brightness * (heard[i] - shared - dull[i]);
            lines[i][now % lines[i].Length] = input + dull[i] * keep[i];
        }
        now++;
        return (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);
    }

    // Without this, single echoes of a drum could be counted.
    float Smear(float input)
    {
        foreach (var line in smears)
        {
            var at = now % line.Length;
            var old = line[at];
            line[at] = input + old * 0.6f;
            input = old - line[at] * 0.6f;
        }
        return input;
    }
}
