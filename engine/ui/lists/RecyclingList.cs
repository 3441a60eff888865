namespace Engine;

/// <summary>
/// Shows any number of things in a scroll view with no more cells than can be seen. It lies beside the scroll view, and
/// the layout on the view's content says how the cells stand. What has scrolled out of sight comes back at the other end
/// with something else on it, filled before it is drawn.
/// </summary>
public class RecyclingList : LayoutStep
{
    /// <summary>Lines before and behind those in view that are filled ahead, so that what they load is there in time.</summary>
    const int Ahead = 2;

    readonly List<SceneNode> cells = [];
    ScrollView? scroll;
    CellPlan plan;
    int first;
    int lines;
    bool isStale;
    bool keepsPosition;
    int? awaited;

    /// <summary>What all cells are copies of.</summary>
    [Setting]
    public SceneNode? Cell { get; set; }

    /// <summary>After the last comes the first again, in both directions.</summary>
    [Setting]
    public bool IsEndless { get; set; }

    /// <summary>How many things there are. Counts from the next <see cref="Reload"/> on.</summary>
    public int Count { get; set; }

    /// <summary>Puts the thing of a number, from 0 to the count, on a cell that may have shown another one.</summary>
    public Action<int, SceneNode>? Fill { get; set; }

    public ScrollView Scroll => scroll == null ? scroll = GetComponent<ScrollView>()! : scroll;

    /// <summary>The cells that show something now, with its number.</summary>
    public IEnumerable<(int Index, SceneNode Cell)> Shown
    {
        get
        {
            for (var line = first; line < first + lines; line++)
                for (var lane = 0; lane < plan.Lanes; lane++)
                    if (IndexAt(line, lane) is >= 0 and var index)
                        yield return (index, CellAt(line, lane));
        }
    }

    /// <summary>Fills cells by a component that each of them has, on its top node or below.</summary>
    public void Bind<T>(Action<int, T> fill) where T : class
    {
        var parts = new Dictionary<SceneNode, T>();
        Fill = (index, cell) =>
        {
            if (!parts.TryGetValue(cell, out var part))
                parts[cell] = part = cell.GetInTree<T>(includeInactive: true)!;
            fill(index, part);
        };
    }

    /// <summary>The distance from one line to the next on the way that the list scrolls.</summary>
    public float Pitch => Scroll.Vertical ? plan.Pitch.Y : plan.Pitch.X;

    /// <summary>Shows the things anew after they, or their number, have changed.</summary>
    /// <param name="keepPosition">Stays where it is, as far as there still is something; else it begins at the start.</param>
    public void Reload(bool keepPosition = false)
    {
        keepsPosition = keepPosition && (!isStale || keepsPosition);
        isStale = true;
        // Cells of a page that is switched off can't be filled yet.
        if (IsAwake)
            Load();
    }

    /// <summary>Fills the cells in view again; everything stays where it is.</summary>
    public void Refill()
    {
        if (!isStale)
            FillLines(first, first + lines);
    }

    /// <summary>Moves the line with this thing to the start of the view, or as near as the list's end lets it come.</summary>
    public void ScrollTo(int index)
    {
        if (isStale || plan.Lanes == 0)
        {
            awaited = index;
            return;
        }
        Scroll.Stop();
        var line = Math.Clamp(index, 0, Math.Max(0, Count - 1)) / plan.Lanes;
        Scroll.Scrolled = IsEndless ? line * Pitch : Math.Clamp(line * Pitch, 0, FurthestScroll);
        Run();
    }

    public override void Run()
    {
        if (isStale)
        {
            Load();
            return;
        }
        if (plan.Lanes == 0)
            return;
        if (lines < LinesInView)
        {
            AddCells();
            first = FirstLine;
            FillLines(first, first + lines);
            return;
        }
        var (before, now) = (first, FirstLine);
        if (now == before)
            return;
        first = now;
        if (now > before)
            FillLines(Math.Max(now, before + lines), now + lines);
        else
            FillLines(now, Math.Min(before, now + lines));
    }

    /// <summary>Puts a cell where it belongs; told for every cell that changes its place.</summary>
    protected virtual void Place(SceneNode cell, Vector2 corner) => Layout.Put(cell.AddRect(), corner.X, corner.Y);

    /// <summary>Told when everything has been filled anew.</summary>
    protected virtual void OnReloaded(bool hasKeptPosition) { }

    int FirstLine => (int)MathF.Floor(Scroll.Scrolled / Pitch) - Ahead;

    int LinesInView => (int)MathF.Ceiling(Scroll.ViewLength / Pitch) + 1 + 2 * Ahead;

    float FurthestScroll => Math.Max(0, (Scroll.Vertical ? Scroll.Content!.AddRect().Height : Scroll.Content!.AddRect().Width) - Scroll.ViewLength);

    void Load()
    {
        if (Cell == null || Scroll.Content == null)
            return;
        isStale = false;
        // The first time there is no place to keep.
        keepsPosition &= lines > 0;
        Scroll.Stop();
        if (IsEndless)
            Scroll.Movement = ScrollMovement.Unrestricted;
        var layout = TakeLayout(Scroll.Content);
        plan = layout.Plan(Cell.AddRect().Size);
        SetLength(layout);
        Scroll.Scrolled = keepsPosition ? IsEndless ? Scroll.Scrolled : Math.Clamp(Scroll.Scrolled, 0, FurthestScroll) : 0;
        AddCells();
        if (Scroll is PagedView pages)
            pages.SetPages(Count, Pitch, IsEndless);
        first = FirstLine;
        FillLines(first, first + lines);
        OnReloaded(keepsPosition);
        if (awaited is { } index)
            ScrollTo(index);
        awaited = null;
    }

    /// <summary>From now on the list places the cells; whatever sized the content must not do so any more.</summary>
    static Layout TakeLayout(SceneNode content)
    {
        var layout = content.GetComponent<Layout>() ?? throw new InvalidOperationException($"{content.Path} has no layout that says how its cells stand.");
        layout.Enabled = false;
        if (content.GetComponent<FitContent>() is { } fit)
            fit.Enabled = false;
        return layout;
    }

    void SetLength(Layout layout)
    {
        var length = plan.LinesOf(Count) * Pitch - (Pitch - (Scroll.Vertical ? plan.Size.Y : plan.Size.X));
        var rect = Scroll.Content!.AddRect();
        if (Scroll.Vertical)
            rect.Size = rect.Size with { Y = Math.Max(0, length) + layout.Padding.Y + layout.Padding.W };
        else
            rect.Size = rect.Size with { X = Math.Max(0, length) + layout.Padding.X + layout.Padding.Z };
    }

    void AddCells()
    {
        lines = Math.Max(lines, LinesInView);
        while (cells.Count < lines * plan.Lanes)
        {
            var cell = Live.Instantiate(Cell, Scroll.Content)!;
            cell.Name = $"{Cell!.Name}{cells.Count}";
            cells.Add(cell);
        }
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].AddRect().Size = plan.Size;
            cells[i].Active &= i < lines * plan.Lanes;
        }
    }

    void FillLines(int from, int to)
    {
        for (var line = from; line < to; line++)
            for (var lane = 0; lane < plan.Lanes; lane++)
            {
                var (index, cell) = (IndexAt(line, lane), CellAt(line, lane));
                cell.Active = index >= 0;
                if (index < 0)
                    continue;
                Place(cell, plan.CornerOf(line, lane, Scroll.Vertical));
                FillCell(index, cell);
            }
    }

    /// <summary>What fails on one cell doesn't keep the others from being filled.</summary>
    void FillCell(int index, SceneNode cell)
    {
        try
        {
            Fill?.Invoke(index, cell);
        }
        catch (Exception error)
        {
            Guard.Report(this, error);
        }
    }

    /// <summary>The thing at a place; -1 where there is none.</summary>
    int IndexAt(int line, int lane)
    {
        var index = line * plan.Lanes + lane;
        return IsEndless && Count > 0 ? Modulo(index, Count) : index >= 0 && index < Count ? index : -1;
    }

    SceneNode CellAt(int line, int lane) => cells[Modulo(line, lines) * plan.Lanes + lane];

    static int Modulo(int number, int divisor) => (number % divisor + divisor) % divisor;
}
