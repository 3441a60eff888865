/*
 * Lets a camera collect what the canvases of a UiStage draw and checks order, cutting, fading and
 * failures. Draw turns the collected triangles back into canvas units and red values, and Paint
 * gives a picture a red value that serves as its name in the result. Fields are set in the order
 * they stand, so the stage inside ui exists before the camera's node is made; the constructor then
 * joins the two and runs one step.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class CanvasTests : IDisposable
{
    readonly UiStage ui = new();
    readonly Camera camera = new SceneNode("camera").AddComponent<Camera>();

    public CanvasTests()
    {
        (camera.FlatWidth, ui.Stage.Interface.Camera) = (48, camera);
        ui.Stage.Step();
    }

    public void Dispose() => ui.Dispose();

    /// <summary>Corners of what the camera sees, back to front, in canvas units from the lower left, with the red share of their colours.</summary>
    List<(Vector2 Place, int Red)> Draw()
    {
        // Goes by the indices, since they hold the order of drawing; a corner used by two
        // triangles turns up twice.
        var list = ui.Stage.Cameras.Collect(camera);
        var seen = new List<(Vector2, int)>();
        foreach (var index in list.Indices)
        {
            var corner = list.Vertices[(int)index];
            var place = camera.ToPoint(corner.Position);
            seen.Add((new Vector2(MathF.Round(place.X), MathF.Round(place.Y)), (int)(corner.Color & 0xFF)));
        }
        return seen;
    }

    static void Paint(SceneNode node, float red) => node.GetComponent<Image>()!.Color = new Color(red / 255, 0, 0);

    sealed class Spark : Renderer
    {
        static readonly Material Shared = new();

        /// <summary>
        /// One triangle without size, whose packed colour 3 reads as a red of 3.
        /// </summary>
        public override void Draw(DrawList list, Camera camera) =>
            list.Add(SortKey.InWorld(SortingOrder, Shared.Queue, 1), Shared, Texture.White, [new Vertex(default, default, 3)], [0, 0, 0]);
    }

    [Fact]
    public void A_picture_on_a_layer_that_the_camera_does_not_see_is_hidden()
    {
        ui.Add("hidden", 0, 0, 10, 10).Layer = 3;
        Assert.NotEmpty(Draw());

        camera.Mask = 1;

        Assert.Empty(Draw());
    }

    [Fact]
    public void Canvases_and_things_of_the_world_share_one_order()
    {
        Paint(ui.Add("low", 0, 0, 10, 10), 1);
        var high = ui.Add("high", 0, 0, 10, 10);
        Paint(high, 4);
        var late = ui.Add("late", 0, 0, 10, 10);
        Paint(late, 2);
        ui.Canvas.SortingOrder = 500;
        high.AddComponent<Canvas>().SortingOrder = 502;
        high.AddComponent<Canvas>().SortingOrder = 400;     // a second one has nothing to add
        // Has no order of its own, so it stays at its parent's 500 and is drawn between low and
        // spark.
        late.AddComponent<Canvas>();
        new SceneNode("spark").AddComponent<Spark>().SortingOrder = 501;

        Assert.Equal([1, 2, 3, 4], Draw().Select(corner => corner.Red).Distinct());

        late.GetComponent<Canvas>()!.Enabled = false;
        // Moves low to the end of its siblings. The order of the canvases counts first, so it is
        // still drawn before spark and high; late is missing because its canvas is off.
        ui.Canvas.Node.Children[0].SiblingIndex = 2;
        Assert.Equal([1, 3, 4], Draw().Select(corner => corner.Red).Distinct());
    }

    [Fact]
    public void A_mask_cuts_what_reaches_over_its_sides_and_a_group_fades_it()
    {
        var mask = ui.Add("mask", 100, 100, 100, 100);
        mask.GetComponent<Image>()!.Enabled = false;
        mask.AddComponent<Mask>();
        ui.Add("outside", 150, 0, 100, 100, mask);
        var crossing = ui.Add("crossing", 50, 20, 100, 20, mask);
        crossing.AddComponent<CanvasGroup>().Alpha = 0.5f;

        var drawn = Draw();
        // Crossing starts at 100 + 50 and 100 + 20 and would reach x = 250, but the mask ends at
        // 200. Outside begins at 250 and leaves nothing.
        Assert.Equal((new Vector2(150, 120), new Vector2(200, 140)), (drawn.MinBy(corner => corner.Place.X + corner.Place.Y).Place, drawn.MaxBy(corner => corner.Place.X + corner.Place.Y).Place));
        // The group's alpha is worked into the colour: 255 x 0.5, rounded, is 128.
        Assert.All(drawn, corner => Assert.Equal(128, corner.Red));

        // Lists that open lie over everything.
        crossing.AddComponent<Canvas>().SortingOrder = 9;
        Assert.Equal(250, Draw().Max(corner => corner.Place.X));
    }

    sealed class Broken : MeshEffect
    {
        protected override void Change(Span<UiVertex> corners, Vector2 min, Vector2 max) => throw new InvalidOperationException("broken effect");
    }

    [Fact]
    public void A_picture_that_fails_is_told_and_leaves_the_others_alone()
    {
        Paint(ui.Add("whole", 0, 0, 10, 10), 7);
        ui.Add("failing", 0, 0, 10, 10).AddComponent<Broken>();
        Paint(ui.Add("after", 0, 0, 10, 10), 9);

        Assert.Equal([7, 9], Draw().Select(corner => corner.Red).Distinct());
        Assert.Contains("Image on Canvas/failing", ui.Stage.LogLines.Single());
    }

    [Fact]
    public void A_steady_interface_takes_no_memory()
    {
        var list = ui.Add("list", 0, 0, 200, 300);
        list.AddComponent<Mask>();
        list.AddComponent<ScrollView>().Content = ui.Add("content", 0, 0, 200, 600, list);
        var content = list.Children[0];
        content.AddComponent<Column>();
        for (var i = 0; i < 20; i++)
        {
            var row = ui.Add("row", 0, 0, 200, 40, content);
            row.AddComponent<Button>();
            row.AddComponent<CanvasGroup>().Alpha = 0.5f;
            row.AddComponent<Text>().Value = "燈火";
        }
        // Pressing, stepping and drawing beforehand gets the work of first use done, so the loop
        // measures a steady state. It calls Collect and not Draw, which makes a list of its own.
        ui.Press(100, 100);
        ui.Stage.Step(frames: 5);
        Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();

        for (var i = 0; i < 50; i++)
        {
            ui.Stage.Step();
            ui.Stage.Cameras.Collect(camera);
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_canvas_is_480_wide_and_as_high_as_the_screen_asks_for_at_once()
    {
        // The new canvas has its size without a step: 480 wide, and 480 x 2160 / 1080 = 960 high.
        ui.Stage.Screen.Size = new Vector2(1080, 2160);

        Assert.Equal(new Vector2(480, 960), new SceneNode("new").AddComponent<Canvas>().Node.Rect!.Size);
    }
}
