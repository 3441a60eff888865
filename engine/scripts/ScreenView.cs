using System.Text;

namespace Engine;

/// <summary>The screen as a player sees it: what can be read, what lies where, and what a finger would reach.</summary>
public sealed class ScreenView(Stage stage)
{
    const int MostLines = 400;

    /// <summary>
    /// An active node by its name, "Row/Button" for one of many that have the same, or, in double quotes, by a text that can
    /// be read on it.
    /// </summary>
    public SceneNode? Find(string what) => what.StartsWith('"')
        ? Texts().FirstOrDefault(text => text.Value.Contains(what.Trim('"')))?.Node
        : what.Split('/', 2) is [var outer, var inner] ? stage.Nodes.Find(outer)?.Find(inner) : stage.Nodes.Find(what);

    /// <summary>The middle of a node in screen points.</summary>
    public Vector2 PlaceOf(SceneNode node)
    {
        if (Canvas.Of(node) is not { } canvas)
            return stage.Cameras.All.Where(camera => camera.IsAwake && camera.Mask.Has(node.Layer))
                .Select(camera => camera.ToScreen(node.Transform.Position)).FirstOrDefault();
        var middle = node.Rect is { } rect ? new Vector3((rect.Min + rect.Max) / 2, 0) : Vector3.Zero;
        return canvas.ToScreen(node.Transform.ToWorld(middle));
    }

    /// <summary>Why a finger can't tap a node now; nothing if it can.</summary>
    public string? WhyNot(SceneNode node)
    {
        if (!stage.Events.IsOn)
            return "input is switched off";
        if (node.GetUpward<Control>() is { } control && (!control.Interactable || !control.IsAwake))
            return $"{control.Node.Name} is switched off";
        var place = PlaceOf(node);
        if (Vector2.Clamp(place, Vector2.Zero, stage.Screen.Size) != place)
            return "it lies outside the screen";
        return stage.Events.TopAt(place) switch
        {
            null => "nothing there takes touches",
            var top when top.IsInside(node) || node.IsInside(top) => null,
            var top => $"{top.Path} lies over it",
        };
    }

    /// <summary>The texts and buttons on screen, for whoever looks for something else.</summary>
    public string Describe()
    {
        var texts = Texts().Select(text => text.Value.ReplaceLineEndings(" ")).Distinct();
        var buttons = Alive<Button>().Select(button => button.Node.Name).Distinct();
        return $"scene {stage.Scenes.ActiveName}; texts: {string.Join(" | ", texts)}; buttons: {string.Join(' ', buttons)}";
    }

    /// <summary>All active nodes with their places and sizes.</summary>
    public string Tree()
    {
        var tree = new StringBuilder();
        var lines = 0;
        foreach (var root in Roots())
            Write(root, 0);
        return tree.ToString();

        void Write(SceneNode node, int depth)
        {
            if (!node.ActiveInHierarchy || lines++ > MostLines)
                return;
            var place = node.Rect is { } rect ? $" {rect.Width:0} x {rect.Height:0} at {PlaceOf(node):0}" : "";
            var text = node.GetComponent<Text>() is { } label ? $" \"{label.Value.ReplaceLineEndings(" ")}\"" : "";
            tree.AppendLine($"{new string(' ', depth * 2)}{node.Name}{place}{text}");
            foreach (var child in node.Children)
                Write(child, depth + 1);
        }
    }

    IEnumerable<Text> Texts() => Alive<Text>().Where(text => text.Value != "" && text.Color.A > 0);

    /// <summary>All components of a kind that can be seen.</summary>
    internal IEnumerable<T> Alive<T>() where T : Component =>
        Roots().SelectMany(root => root.GetAllInTree<T>()).Where(component => component.IsAwake && component.Enabled && IsShown(component.Node));

    SceneNode[] Roots() => [.. stage.Nodes.ActiveScene.Roots, .. stage.Nodes.Kept.Roots];

    /// <summary>Hidden canvases and groups that have faded out keep their nodes active.</summary>
    static bool IsShown(SceneNode node)
    {
        for (var up = node; up is not null; up = up.Parent)
            if (up.GetComponent<Canvas>() is { IsAwake: false } || up.GetComponent<CanvasGroup>() is { Alpha: 0 })
                return false;
        return true;
    }
}
