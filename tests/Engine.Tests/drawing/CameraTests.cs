/*
 * Tests how a Camera converts between world, picture and screen, and in which order it collects
 * renderers. Both use the nodes of a TestStage, which is made before the camera and disposed after
 * each test. Patch is a minimal renderer whose single vertex shows by its Z when it was drawn.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class CameraTests : IDisposable
{
    readonly TestStage stage = new();
    readonly Camera camera = new SceneNode("camera").AddComponent<Camera>();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(480)]
    public void A_point_of_the_world_is_found_again_from_its_place_in_the_picture(float flatWidth)
    {
        camera.FlatWidth = flatWidth;
        camera.Transform.Position = new Vector3(3, 2, -10);
        // The camera is moved and turned, so an error in either transform would show.
        camera.Transform.LocalAngles = new Vector3(20, 30, 0);
        var place = new Vector3(4, 1, 5);

        var found = camera.ToWorld(camera.ToPoint(place));

        Assert.True(Vector3.Distance(place, found) < 0.01f, found.ToString());
    }

    [Fact]
    public void Points_are_pixels_of_the_cameras_own_target()
    {
        // The middle of the picture, 384 by 640, implies a screen of 768 by 1280; Z carries the
        // depth.
        Assert.Equal(new Vector3(384, 640, 5), camera.ToPoint(new Vector3(0, 0, 5)));

        // With a target half as large, the middle moves to 192 by 320, while ToScreen still
        // answers in pixels of the screen.
        camera.ColorTarget = new RenderTarget(384, 640);
        camera.Enabled = false;

        Assert.Equal(new Vector3(192, 320, 5), camera.ToPoint(new Vector3(0, 0, 5)));
        Assert.Equal(new Vector2(192, 320), camera.FromScreen(new Vector2(384, 640)));
        Assert.Equal(new Vector2(384, 640), camera.ToScreen(new Vector3(0, 0, 5)));
    }

    sealed class Patch : Renderer
    {
        /// <summary>
        /// Patches share one material, so only order and depth tell their keys apart.
        /// </summary>
        static readonly Material Shared = new();
        readonly Texture texture = new(1, 1);

        public override void Draw(DrawList list, Camera camera) =>
            list.Add(SortKey.InWorld(SortingOrder, Shared.Queue, camera.DepthOf(Transform.Position)), Shared, texture, [new Vertex(Transform.Position, default, 0)], [0]);
    }

    [Fact]
    public void Higher_orders_are_drawn_later_and_equal_ones_from_far_to_near()
    {
        foreach (var (order, z) in new[] { (502, 1), (500, 9), (501, 3), (501, 7), (-1000, 0) })
        {
            var patch = new SceneNode("patch").AddComponent<Patch>();
            patch.SortingOrder = order;
            patch.Transform.Position = new Vector3(0, 0, z);
        }
        // This one lies at Z 0 too; if the mask let it through, the list below would hold a second
        // 0.
        new SceneNode("unseen") { Layer = 3 }.AddComponent<Patch>();
        camera.Mask = 1;

        var list = stage.Cameras.Collect(camera);

        var drawn = new List<float>();
        // The drawing order is in the indices, so the vertices are read through them.
        foreach (var index in list.Indices)
            drawn.Add(list.Vertices[(int)index].Position.Z);
        // Orders -1000 and 500 come first, then 501 with 7 before 3, then 502.
        Assert.Equal([0, 9, 7, 3, 1], drawn);
    }
}
