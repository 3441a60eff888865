/*
 * Checks point steps, digit splitting, view planes and seeded random numbers against values worked
 * out by hand. The tests share no fields, but the random one works on static generator state and
 * therefore sets its own seed first.
 */
using System.Numerics;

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
        // With room for three digits, 51203 gives 3, 0, 2, and its 1 and 5 are dropped. Zero has
        // no digits, so the count is 0.
        var digits = new int[3];

        Assert.Equal(3, Utility.GetNumbers(51203, digits));
        Assert.Equal([3, 0, 2], digits);
        Assert.Equal(0, Utility.GetNumbers(0, digits));
    }

    [Theory]
    [InlineData(0, 0, 5, true)]
    [InlineData(6, 0, 5, false)]
    [InlineData(0, -6, 5, false)]
    [InlineData(0, 0, 0.5, false)]
    [InlineData(0, 0, 11, false)]
    public void What_a_camera_sees_lies_in_front_of_all_six_planes(float x, float y, float z, bool isSeen)
    {
        // The angle is 90 degrees, so at z = 5 the view reaches 5 to each side and 6 lies outside.
        // Depth runs from 1 to 10, which shuts out 0.5 and 11.
        Span<Plane> planes = stackalloc Plane[6];
        nsGeometryUtility.CalculateFrustumPlanes(Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(MathF.PI / 2, 1, 1, 10), planes);

        var isInside = true;
        foreach (var plane in planes)
            isInside &= Plane.DotCoordinate(plane, new Vector3(x, y, z)) >= 0;
        Assert.Equal(isSeen, isInside);
    }

    [Fact]
    public void The_same_seed_rolls_the_same_numbers()
    {
        int[] Roll()
        {
            // Without the new seed the second roll would go on from where the first one stopped.
            nsRandom.InitState(7);
            return [nsRandom.Random(), nsRandom.Range(3, 5), .. new List<int> { 1, 2, 3, 4 }.Shuffle()];
        }

        Assert.Equal(Roll(), Roll());
    }
}
