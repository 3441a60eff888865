namespace Engine;

/// <summary>All cameras of a stage and everything that they may see.</summary>
public sealed class CameraList
{
    readonly List<Camera> cameras = [];
    readonly List<Renderer> renderers = [];
    readonly List<Action<Camera, DrawList>> sources = [];
    readonly Material?[] materials = new Material?[Enum.GetValues<BlendMode>().Length];

    /// <summary>Without one, nothing is drawn.</summary>
    public IDrawingDevice? Device { get; set; }

    /// <summary>Whether the player sees what cameras draw. If not, only pictures that somebody asks for are drawn.</summary>
    public bool AreSeen { get; set; } = true;

    internal List<PickArea> PickAreas { get; } = [];

    /// <summary>All cameras in the order in which they draw.</summary>
    public IReadOnlyList<Camera> All
    {
        get
        {
            // Few and nearly always in order: insertion keeps equals as they were created.
            for (var i = 1; i < cameras.Count; i++)
                for (var at = i; at > 0 && cameras[at - 1].Order > cameras[at].Order; at--)
                    (cameras[at - 1], cameras[at]) = (cameras[at], cameras[at - 1]);
            return cameras;
        }
    }

    /// <summary>Serves everything that has no material of its own, so that it can be drawn together.</summary>
    internal Material MaterialOf(BlendMode blend) => materials[(int)blend] ??= new Material { Name = blend.ToString(), Blend = blend };

    /// <summary>Asks for triangles whenever a camera draws, beside what renderers give.</summary>
    public void AddSource(Action<Camera, DrawList> source) => sources.Add(source);

    /// <summary>Everything that a camera sees now, back to front.</summary>
    public DrawList Collect(Camera camera)
    {
        var list = camera.List;
        list.Clear();
        foreach (var renderer in renderers)
            if (renderer.Enabled && camera.Mask.Has(renderer.Node.Layer))
                // One that fails is missing from the picture; the others are there.
                Guard.Run(renderer, (renderer, list, camera), static job => job.renderer.Draw(job.list, job.camera));
        foreach (var source in sources)
            source(camera, list);
        list.Finish();
        return list;
    }

    /// <summary>Draws one camera out of turn, also one that is off.</summary>
    public void DrawNow(Camera camera)
    {
        // A target that is gone is not the screen.
        if (Device is null || camera.ColorTarget is { IsDestroyed: true })
            return;
        Device.Draw(camera, Collect(camera));
        camera.NotifyDrawn();
    }

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    internal void Add(Renderer renderer) => renderers.Add(renderer);

    internal void Remove(Renderer renderer) => renderers.Remove(renderer);

    internal void Draw()
    {
        if (Device is null || !AreSeen)
            return;
        // By number: whoever is told of a finished picture may add cameras and destroy them.
        for (var i = 0; i < All.Count; i++)
            if (cameras[i].IsAwake)
                DrawNow(cameras[i]);
    }
}
