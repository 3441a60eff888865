namespace Game.Tools;

/// <summary>The form of developers' pages: each control is a line of code, and a row below the one before. It stands on the node that holds the rows.</summary>
public sealed class ToolForm : Component
{
    const int MostLines = 200;

    /// <summary>What a row has for its controls.</summary>
    const float Width = 426;

    readonly List<string> log = [];
    Text? lines;

    public void Section(string name) => Add("Section", name);

    public DropDown Choice(string name, IEnumerable<string> options, Action<int>? changed = null)
    {
        var choice = Add<DropDown>("Choice", name);
        choice.Options = [.. options];
        choice.ShowChoice();
        if (changed != null)
            choice.Changed.Add(changed);
        return choice;
    }

    public InputField Field(string name, string text = "", Action<string>? changed = null)
    {
        var field = Add<InputField>("Field", name);
        field.Value = text;
        if (changed != null)
            field.Changed.Add(changed);
        return field;
    }

    /// <summary>Something to be taken from a list, or typed by whoever knows it.</summary>
    public InputField Pick(string list, string name, IReadOnlyList<(string Value, string Label)> options)
    {
        InputField field = null!;
        var choice = Choice(list, ["…", .. options.Select(option => option.Label)], index =>
        {
            if (index > 0)
                field.Value = options[index - 1].Value;
        });
        field = Field(name, changed: text => choice.Value = 1 + options.ToList().FindIndex(option => option.Value == text));
        field.Value = options.Count > 0 ? options[0].Value : "";
        return field;
    }

    public Toggle Switch(string name, bool isOn, Action<bool>? changed = null)
    {
        var toggle = Add<Toggle>("Switch", name);
        toggle.IsOn = isOn;
        if (changed != null)
            toggle.Changed.Add(changed);
        return toggle;
    }

    public Slider Amount(string name, float least, float most, float value, Action<float>? changed = null)
    {
        var slider = Add<Slider>("Amount", name);
        var text = slider.Node.Parent!.Find("ControlValue")!.GetComponent<Text>()!;
        (slider.Min, slider.Max, slider.Value) = (least, most, value);
        text.Value = $"{value:0.##}";
        slider.Changed.Add(now =>
        {
            text.Value = $"{now:0.##}";
            changed?.Invoke(now);
        });
        return slider;
    }

    /// <summary>Buttons side by side.</summary>
    public IReadOnlyList<Button> Actions(params (string Name, Action Run)[] actions) => AddActions(Add("Line", ""), actions);

    /// <summary>As many buttons as there are, some of them side by side.</summary>
    public IReadOnlyList<Button> Menu(IEnumerable<(string Name, Action Run)> actions, int columns = 3)
    {
        var row = Add("Grid", "");
        var grid = row.GetComponent<Grid>()!;
        (grid.ConstraintCount, grid.CellSize) = (columns, grid.CellSize with { X = (Width + grid.Spacing.X) / columns - grid.Spacing.X });
        return AddActions(row, actions);
    }

    public Text Fact(string name, string value = "")
    {
        var text = Add("Fact", name).Find("Control")!.GetComponent<Text>()!;
        text.Value = value;
        return text;
    }

    /// <summary>Room for something to be looked at.</summary>
    public SceneNode Space(float height)
    {
        var space = Add("Space", "");
        space.Rect!.Size = space.Rect.Size with { Y = height };
        return space.Find("Control")!;
    }

    /// <summary>Puts a picture into such a room, whole, in place of what was there.</summary>
    public static void Show(Sprite sprite, SceneNode room)
    {
        room.DestroyChildren();
        var picture = new SceneNode("Picture");
        picture.SetParent(room, keepWorld: false);
        picture.AddRect().Size = sprite.Size * Math.Min(1, Math.Min(room.Rect!.Width / sprite.Size.X, room.Rect.Height / sprite.Size.Y));
        picture.AddComponent<Image>().Sprite = sprite;
    }

    /// <summary>Rows of any number; they are read anew whenever the list that comes back is reloaded.</summary>
    /// <param name="widths">All columns are as wide as each other without them.</param>
    public InfiniteScrollCustom Table(IReadOnlyList<string> columns, Func<int, IReadOnlyList<string>> row, IReadOnlyList<float>? widths = null)
    {
        var table = Add("Table", "");
        var list = table.GetInTree<InfiniteScrollCustom>()!;
        Write(table.Find("Head")!, columns, widths);
        list.Fill = (index, cell) => Write(cell, row(index), widths);
        return list;
    }

    /// <summary>Says what has happened; the first line makes the place for all of them. Whoever has left the page isn't told.</summary>
    public void Tell(string line)
    {
        if (!IsAwake)
            return;
        if (lines == null)
            lines = Add("Log", "").Find("Control")!.GetComponent<Text>()!;
        log.Add(line);
        if (log.Count > MostLines)
            log.RemoveAt(0);
        lines.Value = string.Join('\n', log);
        StartRoutine(ShowNewest());
    }

    /// <summary>Once the new line has its place.</summary>
    IEnumerator ShowNewest()
    {
        yield return null;
        lines!.Node.GetUpward<ScrollView>()!.Share = Vector2.Zero;
    }

    static void Write(SceneNode row, IReadOnlyList<string> values, IReadOnlyList<float>? widths)
    {
        while (row.Children.Count < values.Count)
            Live.Instantiate(row.Children[0], row);
        if (widths != null)
            row.GetComponent<Row>()!.Share = false;
        for (var i = 0; i < widths?.Count; i++)
            row.Children[i].Rect!.Size = row.Children[i].Rect!.Size with { X = widths[i] };
        for (var i = 0; i < values.Count; i++)
            row.Children[i].GetComponent<Text>()!.Value = values[i];
    }

    static List<Button> AddActions(SceneNode line, IEnumerable<(string Name, Action Run)> actions)
    {
        var model = Live.Resources.Load<SceneNode>("Tools/Action");
        return [.. actions.Select(action =>
        {
            var node = Live.Instantiate(model, line)!;
            node.Name = action.Name;
            node.GetInTree<Text>()!.Value = action.Name;
            var button = node.GetInTree<Button>()!;
            button.SetButtonOnClick(action.Run);
            return button;
        })];
    }

    /// <summary>Scripts find a control by the name of its row.</summary>
    T Add<T>(string row, string name) where T : Component
    {
        var control = Add(row, name).Find("Control")!;
        control.Name = name;
        return control.GetComponent<T>()!;
    }

    SceneNode Add(string row, string name)
    {
        var added = Live.Instantiate(Live.Resources.Load<SceneNode>("Tools/" + row), Node)!;
        if (added.Find("Name")?.GetComponent<Text>() is { } text)
            text.Value = name;
        return added;
    }
}
