/*
 * Breaks the screen with the shatter effect and checks that its pieces fill it exactly, then that
 * the effect removes itself once it has been set falling.
 */
using Game.UI;

namespace Tests;

public sealed class ShatteredScreenTests
{
    [Fact]
    public void The_pieces_cover_the_screen_until_they_fall()
    {
        using var stage = new TestStage();
        GameLayers.Register();
        var effect = ShatteredScreenEffect.Create();
        stage.StepUntil(() => effect.IsStandby);

        // Half the cross product of two edges is a triangle's area. The whole texture measures 1
        // by 1, so triangles without gaps add up to 1.
        var area = effect.Node.GetAllInTree<MeshRenderer>().Select(piece => piece.Mesh.Uvs).Sum(uvs =>
            Math.Abs((uvs[1].X - uvs[0].X) * (uvs[2].Y - uvs[0].Y) - (uvs[2].X - uvs[0].X) * (uvs[1].Y - uvs[0].Y)) / 2);
        Assert.InRange(area, 0.9999f, 1.0001f);

        effect.AddPower();
        stage.Step(60 * 3 + 2);
        Assert.True(effect == null);
    }
}
