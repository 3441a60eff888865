namespace Engine;

/// <summary>All canvases and layouts of a stage, and what every canvas shares.</summary>
public sealed class UserInterface
{
    readonly List<Canvas> canvases = [];
    readonly List<CanvasContent> contents = [];
    readonly Stage stage;
    readonly Action<Canvas, UiScope?> collect;
    int changes;
    int collectedVersion = -1;

    internal UserInterface(Stage stage)
    {
        this.stage = stage;
        collect = Collect;
        stage.During(Phase.Layout, stage.Fonts.Atlas.MakeRoom);
        stage.During(Phase.Layout, Hang);
        stage.During(Phase.Layout, Layouts.Run);
    }

    /// <summary>What canvases hang before unless they are given another camera.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Canvases with a lower order that hang before that camera are neither seen nor touched: something hides them.</summary>
    public int Floor { get; set; } = int.MinValue;

    /// <summary>The field that letters go to.</summary>
    public InputField? Focused { get; internal set; }

    internal LayoutList Layouts { get; } = new();

    internal Material Material { get; } = new() { Name = "Interface" };

    /// <summary>The canvases that stand for themselves, back to front, with what belongs to them.</summary>
    List<CanvasContent> Contents
    {
        get
        {
            var version = changes + stage.Nodes.OrderChanges;
            if (version != collectedVersion)
                CollectAll();
            collectedVersion = version;
            foreach (var content in contents)
                content.Refresh();
            return contents;
        }
    }

    /// <summary>Something that canvases draw, or that changes how, has come or gone.</summary>
    internal void NoteChange() => changes++;

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <summary>Adds everything that hangs before a camera to its list.</summary>
    internal void Draw(Camera camera, DrawList list)
    {
        foreach (var content in Contents)
            if (content.Canvas.Viewer == camera && !IsHidden(content.Canvas))
                content.Draw(list, camera.Mask);
        stage.Fonts.Atlas.Paint();
    }

    /// <summary>Finds the nodes under a screen point that take touches, topmost first.</summary>
    internal void FindAt(Vector2 screenPoint, List<SceneNode> found, int most = int.MaxValue)
    {
        found.Clear();
        var all = Contents;
        for (var i = all.Count - 1; i >= 0 && found.Count < most; i--)
            if (!IsHidden(all[i].Canvas))
                all[i].FindAt(screenPoint, found, most);
    }

    bool IsHidden(Canvas canvas) => canvas.SortingOrder < Floor && canvas.Viewer == Camera;

    void Hang()
    {
        foreach (var canvas in canvases)
            if (canvas.IsAwake)
                canvas.Hang();
    }

    void CollectAll()
    {
        contents.Clear();
        canvases.Sort(static (a, b) => ReferenceEquals(a, b) ? 0 : Live.Stage.Nodes.IsBefore(a.Node, b.Node) ? -1 : 1);
        foreach (var canvas in canvases)
            if (canvas.IsAwake && canvas.Outer is null)
                Collect(canvas, null);
        contents.Sort(static (a, b) => a.CompareTo(b));
    }

    void Collect(Canvas canvas, UiScope? outer)
    {
        canvas.Content.Place = contents.Count;
        contents.Add(canvas.Content);
        canvas.Content.Collect(outer, collect);
    }
}
