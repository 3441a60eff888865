using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A stage with one canvas of 480 x 800 units on a screen of as many points, and a finger to touch it.</summary>
public sealed class UiStage : IDisposable
{
    public UiStage(params IResourceStore[] stores)
    {
        Stage = new TestStage(stores);
        Stage.Screen.Size = Stage.Screen.Pixels = new Vector2(480, 800);
        Canvas = new SceneNode("Canvas").AddComponent<Canvas>();
    }

    public TestStage Stage { get; }

    public Canvas Canvas { get; }

    /// <summary>Adds a plain picture; the place counts from the canvas's lower left corner.</summary>
    public SceneNode Add(string name, float x, float y, float width, float height, SceneNode? parent = null)
    {
        var node = new SceneNode(name);
        node.SetParent(parent ?? Canvas.Node, keepWorld: false);
        var rect = node.AddRect();
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (rect.Anchored, rect.Size) = (new Vector2(x, y), new Vector2(width, height));
        node.AddComponent<Image>();
        return node;
    }

    /// <summary>Each of these takes a frame.</summary>
    public void Press(float x, float y) => Send(Pointer(RawInputKind.PointerDown, x, y));

    public void Move(float x, float y) => Send(Pointer(RawInputKind.PointerMoved, x, y));

    public void Release(float x, float y) => Send(Pointer(RawInputKind.PointerUp, x, y));

    public void Tap(float x, float y) => Send(Pointer(RawInputKind.PointerDown, x, y), Pointer(RawInputKind.PointerUp, x, y));

    public void Type(string text) => Send(new RawInput(RawInputKind.Text) { Text = text });

    public void Press(Key key) => Send(new RawInput(RawInputKind.KeyDown) { Key = key }, new RawInput(RawInputKind.KeyUp) { Key = key });

    public void Send(params RawInput[] inputs)
    {
        foreach (var input in inputs)
            Stage.Input.Add(input);
        Stage.Step();
    }

    static RawInput Pointer(RawInputKind kind, float x, float y) => new(kind) { Position = new Vector2(x, y) };

    public void Dispose() => Stage.Dispose();
}
