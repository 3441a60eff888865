using System.Numerics;
using Game.App;

namespace Tests;

/// <summary>The game's services with the real templates, without a server, and a finger to touch the screen.</summary>
public sealed class FrameStage : IDisposable
{
    readonly ScreenView view;

    public FrameStage(IResourceStore? resources = null)
    {
        Stage = new TestStage(resources ?? TestStage.BuiltResources);
        SharedObject.Init();
        Stage.Step();
        view = new ScreenView(Stage);
    }

    public TestStage Stage { get; }

    /// <summary>Puts a finger on a node, takes it away, or both; each takes a frame.</summary>
    public void Press(string node) => Send(RawInputKind.PointerDown, PlaceOf(node));

    public void Release(string node) => Send(RawInputKind.PointerUp, PlaceOf(node));

    public void Tap(string node)
    {
        Press(node);
        Release(node);
    }

    public void Send(RawInputKind kind, Vector2 place)
    {
        Stage.Input.Add(new RawInput(kind) { Position = place });
        Stage.Step();
    }

    public void PressBackKey()
    {
        Stage.Input.Add(new RawInput(RawInputKind.KeyDown) { Key = Key.Escape });
        Stage.Input.Add(new RawInput(RawInputKind.KeyUp) { Key = Key.Escape });
        Stage.Step();
    }

    public void Dispose() => Stage.Dispose();

    Vector2 PlaceOf(string node) => view.PlaceOf(Live.Find(node) ?? throw new InvalidOperationException($"There is no {node}.\n{view.Describe()}"));
}
