namespace Engine;

/// <summary>
/// One choice of a list that opens on a tap. The list is a copy of a hidden node, which holds "Content", whose first
/// child is the model of all rows; a row's first text shows its option. A long one opens where the present choice stands.
/// </summary>
public class DropDown : Button
{
    /// <summary>Name of the list while it is open.</summary>
    public const string ListName = "Dropdown List";

    SceneNode? list;
    SceneNode? around;
    int value;

    /// <summary>Says the new choice whenever it changes, whoever changed it.</summary>
    public Signal<int> Changed { get; } = new();

    [Setting]
    public List<string> Options { get; set; } = [];

    [Setting]
    public int Value
    {
        get => value;
        set
        {
            var allowed = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            if (allowed == this.value)
                return;
            this.value = allowed;
            if (!Node.IsLive)
                return;
            ShowChoice();
            Changed.Invoke(allowed);
        }
    }

    /// <summary>Shows the present choice.</summary>
    [Setting]
    public Text? Label { get; set; }

    /// <summary>The model of the list.</summary>
    [Setting]
    public SceneNode? Model { get; set; }

    public bool IsOpen => list != null;

    /// <summary>Writes the present choice anew; for who has changed the options.</summary>
    public void ShowChoice()
    {
        if (Label != null)
            Label.Value = value < Options.Count ? Options[value] : "";
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        if (Interactable)
            Open();
    }

    public void Close()
    {
        if (list != null)
            list.DestroyNow();
        if (around != null)
            around.DestroyNow();
        (list, around) = (null, null);
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowChoice();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    void Open()
    {
        if (IsOpen || Live.Instantiate(Model, Node) is not { } opened)
            return;
        list = opened;
        list.Name = ListName;
        LieOverAll(list);
        CatchTouchesAround();
        if (list.FindPath("Content") is { Children: [var row, ..] } content)
            Fill(content, row);
        list.Active = true;
        StayOnScreen(list.AddRect());
        if (Options.Count > 0 && list.FindPath("Content") is { } filled)
            ScrollToChoice(filled);
    }

    /// <summary>A list that would hang out of the screen lies above its box.</summary>
    void StayOnScreen(UiRect rect)
    {
        var (canvas, box) = (Canvas.Of(Node), Node.AddRect());
        if (canvas == null || canvas.ToScreen(Transform.Position).Y > Live.Stage.Screen.Size.Y / 2 || canvas.ToScreen(rect.Node.Transform.ToWorld(new Vector3(rect.Min, 0))).Y >= 0)
            return;
        var (size, gap) = (rect.Size, box.Min.Y - rect.Node.Transform.LocalPosition.Y - rect.Max.Y);
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (rect.AnchorMin with { Y = 1 }, rect.AnchorMax with { Y = 1 }, rect.Pivot with { Y = 0 });
        (rect.Size, rect.Anchored) = (size, rect.Anchored with { Y = gap });
    }

    void ScrollToChoice(SceneNode content)
    {
        if (list!.GetInTree<ScrollView>() is not { } scroll)
            return;
        // It has its length before the next frame only if it is asked now.
        content.GetComponent<FitContent>()?.Run();
        var (length, seen) = (content.AddRect().Height, scroll.ViewLength);
        scroll.Scrolled = Math.Clamp((value + 0.5f) * length / Options.Count - seen / 2, 0, Math.Max(0, length - seen));
    }

    void Fill(SceneNode content, SceneNode row)
    {
        for (var i = 0; i < Options.Count; i++)
        {
            var choice = i;
            var copy = Live.Instantiate(row, content)!;
            copy.Active = true;
            if (copy.GetInTree<Text>(includeInactive: true) is { } text)
                text.Value = Options[i];
            copy.GetInTree<Button>(includeInactive: true)?.Clicked.Add(() =>
            {
                Close();
                Value = choice;
            });
        }
        row.DestroyNow();
    }

    /// <summary>A tap beside the list closes it.</summary>
    void CatchTouchesAround()
    {
        around = new SceneNode("Around");
        around.SetParent(Node, keepWorld: false);
        around.AddRect().Size = new Vector2(4 * Canvas.Width, 8 * Canvas.Width);
        around.AddComponent<Image>().Color = Color.Clear;
        around.AddComponent<Button>().Clicked.Add(Close);
        LieOverAll(around);
        around.SiblingIndex = list!.SiblingIndex;
    }

    static void LieOverAll(SceneNode node) =>
        (node.GetComponent<Canvas>() ?? node.AddComponent<Canvas>()).SortingOrder = short.MaxValue;
}
