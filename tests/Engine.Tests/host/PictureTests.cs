/*
 * Draws real frames in a hidden window of 40 by 20 pixels and compares single pixels of the
 * result. The constructor makes a host and a camera that sees two units by one, so a unit is 20
 * pixels and a plain square in the middle covers x from 10 to 30 over the full height. Tests add
 * squares, change cameras or materials, then call See, which runs the host for a few frames and
 * reads a colour back. Colours are compared through AssertNear with a little room for rounding.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Looks at pictures that were really drawn, without a window.</summary>
public sealed class PictureTests : IDisposable
{
    static readonly Vector2 Size = new(40, 20);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("korvid-test-");
    readonly Host host;
    readonly Camera camera;

    public PictureTests()
    {
        // Store is filled by its initialiser, which runs before this body, so the host gets a
        // ready store. Tests can still add files to it later.
        host = new Host(new HostOptions { Title = "Test", DataFolder = folder.FullName, WindowSize = Size, IsHidden = true }, Store);
        camera = AddCamera();
    }

    MemoryStore Store { get; } = new();

    public void Dispose()
    {
        // The host goes first, as the folder is its data folder.
        host.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>Two units wide and one high, in front of everything else.</summary>
    static Camera AddCamera()
    {
        var camera = new SceneNode("camera").AddComponent<Camera>();
        (camera.FlatWidth, camera.Background) = (2, new Color(0.2f, 0.4f, 0.6f));
        camera.Transform.Position = new Vector3(0, 0, -10);
        return camera;
    }

    static MeshRenderer AddSquare(Color color, float x = 0, float z = 0)
    {
        var square = new SceneNode("square").AddComponent<MeshRenderer>();
        square.Color = color;
        square.Transform.Position = new Vector3(x, 0, z);
        return square;
    }

    /// <summary>Runs some frames and reads a point of the picture, counted from its upper left.</summary>
    Vector3 See(int x = 20, int y = 10, RenderTarget? target = null)
    {
        var frames = 0;
        // The condition turns true at its third call, which ends the run.
        host.Run(() => frames++ == 2);
        var picture = host.Stage.Cameras.Device!.Read(target);
        // Four bytes a pixel, rows from the top; without a target the screen is read.
        var at = (y * picture.Width + x) * 4;
        return new Vector3(picture.Pixels![at], picture.Pixels[at + 1], picture.Pixels[at + 2]) / 255;
    }

    static void AssertNear(Vector3 expected, Vector3 seen) => Assert.True(Vector3.Distance(expected, seen) < 0.01f, $"{seen} in place of {expected}");

    [Theory]
    [InlineData(BlendMode.Alpha, 0.6f, 0.2f, 0.3f)]
    [InlineData(BlendMode.Opaque, 0.6f, 0.2f, 0.3f)]
    [InlineData(BlendMode.Add, 0.7f, 0.4f, 0.6f)]
    [InlineData(BlendMode.Subtract, 0, 0.4f, 0.6f)]
    [InlineData(BlendMode.Multiply, 0.2f, 0.2f, 0.3f)]
    [InlineData(BlendMode.Negative, 0.5f, 0.4f, 0.6f)]
    public void Half_a_red_mixes_with_the_ground(BlendMode blend, float red, float green, float blue)
    {
        // Red at half alpha over (0.2, 0.4, 0.6). Alpha gives 0.5 + 0.2 / 2 = 0.6, Add 0.2 + 0.5 =
        // 0.7, and Subtract stops at 0. Multiply scales the ground by (1, 0.5, 0.5). Negative
        // gives 0.5 * 0.8 + 0.2 * 0.5 = 0.5.
        AddSquare(new Color(1, 0, 0, 0.5f)).Blend = blend;

        AssertNear(new Vector3(red, green, blue), See());
        // Column 2 lies outside the square and must still show the bare ground.
        AssertNear(new Vector3(0.2f, 0.4f, 0.6f), See(x: 2));
    }

    [Fact]
    public void Values_of_a_material_change_what_is_seen()
    {
        var material = AddSquare(new Color(1, 0.5f, 0)).Material!;

        void AssertSeen(Vector3 expected, params (string Name, Vector4 Value)[] values)
        {
            foreach (var (name, value) in values)
                material.Set(name, value);
            AssertNear(expected, See());
        }
        // The tint multiplies the square's colour: 1 * 0.5, 0.5 * 1, 0. It stays set for the next
        // check, where a full _FillAlpha puts the fill colour in its place.
        AssertSeen(new Vector3(0.5f, 0.5f, 0), ("_TintColor", new Vector4(0.5f, 1, 1, 1)));
        AssertSeen(new Vector3(0, 0, 1), ("_FillColor", new Vector4(0, 0, 1, 1)), ("_FillAlpha", Vector4.One));
    }

    [Fact]
    public void What_is_nearer_hides_what_is_behind_unless_it_can_be_seen_through()
    {
        AddSquare(new Color(1, 0, 0)).Blend = BlendMode.Opaque;
        var behind = AddSquare(new Color(0, 1, 0), z: 5);
        // The higher order draws the green square later, so only the depth comparison can keep it
        // hidden. From the camera the squares are 10 and 15 away; an offset of 6 brings the green
        // one to 9, in front.
        behind.SortingOrder = 1;

        AssertNear(new Vector3(1, 0, 0), See());

        // Pulled towards the camera for the comparison alone.
        behind.Material!.Set("_DepthOffset", 6);
        AssertNear(new Vector3(0, 1, 0), See());
    }

    [Fact]
    public void What_is_drawn_with_another_shader_can_hide_without_being_seen()
    {
        (camera.ReplacementShader, camera.Mask) = (new Shader("""
            #pragma blend Opaque
            out vec4 result;
            void main() { result = vec4(0.0); }
            """), 1);
        // Covers the left half, columns 0 to 20. The replacement shader writes a fully transparent
        // colour, so the ground stays as it was while the square's depth is kept.
        AddSquare(Color.White, x: -0.5f);
        // Draws after the first camera and clears nothing, so that depth still counts. Mask bits
        // stand for layers: 1 is layer 0 and 2 is layer 1.
        var second = AddCamera();
        (second.Order, second.Mask, second.Clear) = (1, 2, ClearMode.Nothing);
        // Twice as wide, it spans the whole picture behind the white square: hidden at column 10,
        // seen at column 30.
        var behind = AddSquare(new Color(1, 0, 0), z: 5);
        (behind.Node.Layer, behind.Transform.LocalScale) = (1, new Vector3(2, 1, 1));

        AssertNear(new Vector3(0.2f, 0.4f, 0.6f), See(x: 10));
        AssertNear(new Vector3(1, 0, 0), See(x: 30));
    }

    [Fact]
    public void A_camera_draws_into_a_target_that_another_one_shows()
    {
        var target = new RenderTarget(10, 10);
        // Order -1 lets this camera fill the target before the main one shows it. The target is
        // square, so it sees two units by two.
        var inner = AddCamera();
        (inner.ColorTarget, inner.Mask, inner.Background, inner.Order) = (target, 2, new Color(0, 0, 1), -1);
        // The square fills the lower half of the target.
        var half = AddSquare(new Color(1, 1, 0));
        (half.Node.Layer, half.Transform.LocalScale, half.Transform.Position) = (1, new Vector3(4, 1, 1), new Vector3(0, -0.5f, 0));
        // Keeps the yellow square, on layer 1, out of the main picture; it may appear only through
        // the target.
        camera.Mask = 1;
        AddSquare(Color.White).Texture = target;

        AssertNear(new Vector3(0, 0, 1), See(y: 5));
        AssertNear(new Vector3(1, 1, 0), See(y: 15));
        AssertNear(new Vector3(0, 0, 1), See(x: 5, y: 2, target));
    }

    [Fact]
    public void What_was_drawn_into_a_buffer_can_be_brought_to_the_screen()
    {
        var buffer = new RenderTarget(20, 10);
        camera.ColorTarget = buffer;
        var half = new Material { Color = new Color(0.5f, 0.5f, 0.5f) };
        // The camera draws into the buffer, and copying to null brings it to the screen. The
        // material's colour halves it: white becomes 0.5 and the ground (0.1, 0.2, 0.3).
        camera.Drawn += () => host.Stage.Cameras.Device!.Copy(buffer, null, half);
        // Raised by half a unit, the square covers the upper half of the picture.
        AddSquare(Color.White).Transform.Position = new Vector3(0, 0.5f, 0);

        AssertNear(new Vector3(0.5f), See(y: 5));
        AssertNear(new Vector3(0.1f, 0.2f, 0.3f), See(y: 15));
    }

    [Fact]
    public void The_finished_picture_goes_through_a_material()
    {
        AddSquare(new Color(1, 0, 0), x: -0.5f);
        camera.AfterDrawing = new Material();
        camera.AfterDrawing.Switch("GRAYSCALE", true);

        // Grey is the weighted sum of the parts, so pure red gives its weight 0.299 and the ground
        // about 0.363.
        AssertNear(new Vector3(0.299f), See(x: 5));
        AssertNear(new Vector3(0.2f * 0.299f + 0.4f * 0.587f + 0.6f * 0.114f), See(x: 35));
    }

    [Fact]
    public void A_picture_that_was_asked_for_is_on_the_card_and_can_still_be_read()
    {
        Store.Add("Big.png", PngWriter.Write(new Texture(2000, 1000, [.. Enumerable.Repeat(new byte[] { 10, 20, 30, 255 }, 2_000_000).SelectMany(pixel => pixel)])));
        host.RunFrame(0);
        var asked = host.Stage.Resources.Request<Texture>("Big");
        // Requests finish while frames run, so the host keeps going until this one is done.
        host.Run(() => asked.IsDone);

        // Once on the card the texture holds no bytes of its own; CopyPixels must still deliver
        // them, checked here on the last pixel.
        Assert.Null(asked.Result!.Pixels);
        Assert.Equal([10, 20, 30, 255], asked.Result.CopyPixels()[^4..]);
        AddSquare(Color.White).Texture = asked.Result;
        AssertNear(new Vector3(10, 20, 30) / 255, See());
    }

    [Theory]
    [InlineData(160, 40)]
    [InlineData(165, 5)] // halves of odd lengths
    public void Fine_lines_blend_when_a_picture_is_drawn_small(int width, int height)
    {
        // White in every fourth column, so an even blend is a quarter. The square is 20 pixels
        // wide, so 160 columns shrink eightfold, and picking single columns would give black or
        // white instead.
        var oneInFour = Enumerable.Range(0, width * height).SelectMany(i => i % width % 4 == 0 ? new byte[] { 255, 255, 255, 255 } : [0, 0, 0, 255]);
        Store.Add("Lines.png", PngWriter.Write(new Texture(width, height, [.. oneInFour])));
        AddSquare(Color.White).Texture = host.Stage.Resources.Load<Texture>("Lines");

        AssertNear(new Vector3(0.25f), See());
    }

    [Fact]
    public void Every_shader_of_the_project_can_be_used()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        // Climbs from the folder of the tests to the one that holds content/templates, so the
        // tests must run from inside the project.
        while (!Directory.Exists(Path.Combine(root.FullName, "content", "templates")))
            root = root.Parent!;
        // Capturing starts before the shaders are made, so that their complaints while being made
        // or drawn are caught.
        var log = Log.Capture();
        var files = new[] { "content/templates", "tests/demo" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(root.FullName, folder), "*.glsl", SearchOption.AllDirectories)).ToArray();
        foreach (var file in files)
            AddSquare(Color.White).SharedMaterial = new Material(new Shader(File.ReadAllText(file)) { Name = file });

        See();

        // Without this, a search that finds no file would pass with an empty log.
        Assert.NotEmpty(files);
        Assert.Empty(log);
    }
}
