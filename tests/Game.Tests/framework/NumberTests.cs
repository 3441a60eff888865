using Korvid;
using Korvid.Math;

namespace Tests;

public class NumberTests
{
    [Theory]
    [InlineData(3, 1, 1, 0)]
    [InlineData(2, -2, 1, -1)]
    [InlineData(0, -5, 0, -1)]
    [InlineData(0, 0, 0, 0)]
    public void A_direction_is_one_step_along_its_larger_axis(int x, int y, int stepX, int stepY) =>
        Assert.Equal(new Point(stepX, stepY), new Point(x, y).Normalize());

    [Fact]
    public void Digits_are_written_last_one_first_and_never_past_the_array()
    {
        var digits = new int[3];

        Assert.Equal(3, Utility.GetNumbers(51203, digits));
        Assert.Equal([3, 0, 2], digits);
        Assert.Equal(0, Utility.GetNumbers(0, digits));
    }

    [Fact]
    public void The_same_seed_rolls_the_same_numbers()
    {
        int[] Roll()
        {
            nsRandom.InitState(7);
            return [nsRandom.Random(), nsRandom.Range(3, 5), .. new List<int> { 1, 2, 3, 4 }.Shuffle()];
        }

        Assert.Equal(Roll(), Roll());
    }
}
