/*
 * Checks what renderers, materials and pick areas yield before anything reaches the screen. The
 * stage serves a shader and two materials from memory, and Draw collects the camera's draw list,
 * whose vertices and batches are then compared. Materials are loaded through the stage's
 * resources, and picking asks the camera directly.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class SurfaceTests : IDisposable
{
    readonly TestStage stage = new(new MemoryStore()
        .Add("Shaders/Glow.glsl", "#pragma blend Add\n#pragma queue 3100\n#pragma value _Glow 0.5\n")
        .Add("Materials/Warm.material", """<material shader="Shaders/Glow" queue="3101" _TintColor="#ff8000" GRAYSCALE="yes"/>""")
        .Add("Materials/Broken.material", """<material shader="Shaders/None"/>"""));
    readonly Camera camera = new SceneNode("camera").AddComponent<Camera>();

    public void Dispose() => stage.Dispose();

    DrawList Draw() => stage.Cameras.Collect(camera);

    [Fact]
    public void A_sprite_stands_on_its_pivot_a_hundred_units_long()
    {
        var renderer = new SceneNode("sprite").AddComponent<SpriteRenderer>();
        // The cut is 200 by 100 pixels; at density 2 and a hundred to the unit that is 1 by 0.5
        // units, standing with its lower middle on (5, 1). Its top edge is the texture's top, so v
        // runs from 0.75 to 1.
        renderer.Sprite = new Sprite(new Texture(400, 400), new Vector2(100, 0), new Vector2(200, 100)) { Density = 2, Pivot = new Vector2(0.5f, 0) };
        renderer.Transform.Position = new Vector3(5, 1, 0);

        Assert.Equal(new Bounds(new Vector3(4.5f, 1, 0), new Vector3(5.5f, 1.5f, 0)), renderer.Bounds);
        Assert.Equal(new Vector2(0.25f, 0.75f), Draw().Vertices[0].Uv);
        Assert.Equal(new Vector2(0.75f, 1), Draw().Vertices[2].Uv);
    }

    [Fact]
    public void A_square_shows_the_cell_it_is_told_to_and_follows_its_node()
    {
        var renderer = new SceneNode("square").AddComponent<MeshRenderer>();
        renderer.Cell = new Vector4(0.25f, 0.5f, 0.25f, 0.25f);
        // Collecting once before the move means that a position kept from the first list would
        // show up below.
        Draw();
        renderer.Transform.Position = new Vector3(1, 0, 0);

        // The first corner is the lower left one and takes the cell's origin; the third adds the
        // cell's size, 0.25 + 0.25 and 0.5 + 0.25.
        Assert.Equal(new Vertex(new Vector3(0.5f, -0.5f, 0), new Vector2(0.25f, 0.5f), uint.MaxValue), Draw().Vertices[0]);
        Assert.Equal(new Vector2(0.5f, 0.75f), Draw().Vertices[2].Uv);
    }

    [Fact]
    public void Renderers_without_materials_are_drawn_together_by_their_way_of_mixing()
    {
        foreach (var blend in new[] { BlendMode.Alpha, BlendMode.Alpha, BlendMode.Add })
            new SceneNode("square").AddComponent<MeshRenderer>().Blend = blend;

        Assert.Equal(2, Draw().Batches.Length);
    }

    [Fact]
    public void A_material_brings_its_shaders_values_and_a_copy_changes_alone()
    {
        var renderer = new SceneNode("square").AddComponent<MeshRenderer>();
        renderer.SharedMaterial = stage.Resources.Load<Material>("Materials/Warm");
        // Material gives this renderer its own copy, so 0.75 must not reach the shared one, which
        // keeps the shader's 0.5.
        renderer.Material!.Set("_Glow", 0.75f);

        var shared = stage.Resources.Load<Material>("Materials/Warm")!;
        // Blend and _Glow come from the shader, while the material's queue 3101 overrides the
        // shader's 3100 and "yes" reads as 1.
        Assert.Equal((BlendMode.Add, 3101, 0.5f, 1f), (shared.Blend, shared.Queue, shared.GetFloat("_Glow"), shared.GetFloat("GRAYSCALE")));
        Assert.Equal(("Warm", 0.75f, 1f), (renderer.Material.Name, renderer.Material.GetFloat("_Glow"), renderer.Material.GetFloat("GRAYSCALE")));

        // A new shader replaces blend and queue, but values the material already holds stay.
        renderer.Material.Shader = Shader.Common;
        Assert.Equal((BlendMode.Alpha, 3001), (renderer.Material.Blend, renderer.Material.Queue));
        Assert.True(renderer.Material.Has("_Glow"));
        Assert.False(shared.Has("_ElapsedTime"));
    }

    [Fact]
    public void A_material_with_an_unknown_shader_is_a_log_line_with_file_and_line()
    {
        Assert.Null(stage.Resources.Load<Material>("Materials/Broken"));
        Assert.Contains(stage.LogLines, line => line.Contains("Broken.material(1)") && line.Contains("Shaders/None"));
    }

    [Fact]
    public void A_pointer_meets_the_nearest_marked_area()
    {
        camera.Transform.Position = new Vector3(0, 0, -10);
        var box = new SceneNode("box").AddComponent<PickArea>();
        var floor = new SceneNode("floor").AddComponent<PickArea>();
        floor.Size = new Vector3(100, 0, 100);
        floor.Transform.Position = new Vector3(0, -2, 0);
        floor.Transform.LocalScale = new Vector3(2, 2, 2);
        var middle = camera.PixelSize / 2;

        Assert.Equal(box.Node, camera.Pick(middle));
        // Pixel heights count from the bottom, so Y = 0 looks down onto the floor and twice the
        // middle looks over it.
        Assert.Equal(floor.Node, camera.Pick(middle with { Y = 0 }));
        Assert.Null(camera.Pick(middle with { Y = 2 * middle.Y }));

        // The box now lies behind the camera at z = -10, and the level ray passes above the floor.
        box.Transform.Position = new Vector3(0, 0, -20);
        Assert.Null(camera.Pick(middle));
    }
}
