namespace Engine;

/// <summary>
/// Written words. Tags in the text colour, enlarge and embolden parts of it (see <see cref="TextTags"/>). Its preferred
/// size is right as soon as the text is set.
/// </summary>
public sealed class Text : Graphic, IPreferred
{
    readonly TextLayout layout = new();
    string value = "";
    float size = 18;
    FontWeight weight = FontWeight.Bold;
    FontFace? font;
    Alignment align = Alignment.Center;
    float lineSpacing = 1;
    bool wrap = true;
    bool truncate;
    bool hasTags = true;
    bool bestFit;
    float minSize = 10;
    float maxSize;
    Color outline = new(0.114f, 0.133f, 0.22f);
    float outlineWidth;
    (Color Face, Color Outline)? shown;

    float slide;
    Vector2 laidOutIn = new(-1);
    float preferredWidth = -1;
    float pixelsPerUnit = 1;
    int generation;
    bool isMoving;

    [Setting]
    public string Value
    {
        get => value;
        set => Rewrite(ref this.value, value ?? "");
    }

    /// <summary>Height of the letters in canvas units.</summary>
    [Setting]
    public float Size
    {
        get => size;
        set => Rewrite(ref size, value);
    }

    [Setting]
    public FontWeight Weight
    {
        get => weight;
        set => Rewrite(ref weight, value);
    }

    /// <summary>Letters of its own in place of the game's; they have one weight.</summary>
    [Setting]
    public FontFace? Font
    {
        get => font;
        set => Rewrite(ref font, value);
    }

    [Setting]
    public Alignment Align
    {
        get => align;
        set => Change(ref align, value);
    }

    /// <summary>Distance of the lines as a multiple of the font's own.</summary>
    [Setting]
    public float LineSpacing
    {
        get => lineSpacing;
        set => Rewrite(ref lineSpacing, value);
    }

    /// <summary>Breaks lines that are too long; else they run out of the rectangle.</summary>
    [Setting]
    public bool Wrap
    {
        get => wrap;
        set => Rewrite(ref wrap, value);
    }

    /// <summary>Leaves out lines that have no room below; else they run out of the rectangle.</summary>
    [Setting]
    public bool Truncate
    {
        get => truncate;
        set => Change(ref truncate, value);
    }

    /// <summary>Without it, tags are ordinary letters.</summary>
    [Setting]
    public bool HasTags
    {
        get => hasTags;
        set => Rewrite(ref hasTags, value);
    }

    /// <summary>Chooses the largest size at which all of it fits, between <see cref="MinSize"/> and <see cref="MaxSize"/>.</summary>
    [Setting]
    public bool BestFit
    {
        get => bestFit;
        set => Rewrite(ref bestFit, value);
    }

    [Setting]
    public float MinSize
    {
        get => minSize;
        set => Rewrite(ref minSize, value);
    }

    /// <summary>0: the text's own size.</summary>
    [Setting]
    public float MaxSize
    {
        get => maxSize;
        set => Rewrite(ref maxSize, value);
    }

    /// <summary>Colour of the line around the letters.</summary>
    [Setting]
    public Color Outline
    {
        get => outline;
        set => Change(ref outline, value);
    }

    /// <summary>How far the line around the letters reaches beyond them, in canvas units; 0 for none.</summary>
    [Setting]
    public float OutlineWidth
    {
        get => outlineWidth;
        set => Change(ref outlineWidth, value);
    }

    /// <summary>Colours that a control shows in place of the text's own.</summary>
    internal (Color Face, Color Outline)? Shown
    {
        get => shown;
        set => Change(ref shown, value);
    }

    /// <summary>Width of the text if no line is broken but by the text itself.</summary>
    public float PreferredWidth
    {
        get
        {
            if (preferredWidth < 0)
                preferredWidth = Live.Stage.Fonts.Setter.Measure(value, StyleOf(size)).X;
            return preferredWidth;
        }
    }

    /// <summary>Height of all lines at the present width.</summary>
    public float PreferredHeight => Layout.Height;

    /// <summary>The letters in their places, for the present rectangle.</summary>
    internal TextLayout Layout
    {
        get
        {
            var room = Node.AddRect().Size;
            if (laidOutIn != room)
            {
                var lineWidth = wrap ? room.X : float.MaxValue;
                var setter = Live.Stage.Fonts.Setter;
                setter.Set(value, StyleOf(bestFit ? setter.FindSize(value, StyleOf(size), minSize, maxSize > 0 ? maxSize : size, room, wrap) : size), lineWidth, layout);
                laidOutIn = room;
            }
            return layout;
        }
    }

    /// <summary>How far the letters are moved to the left, to show another part of a line that is too long.</summary>
    internal float Slide
    {
        get => slide;
        set => Change(ref slide, value);
    }

    /// <summary>Letters keep their pixels while the text moves or grows a little, and are drawn anew when it stands still.</summary>
    internal override Vector3 FitToPixels(Canvas canvas, bool isMoving)
    {
        const float coarse = 1.5f;
        this.isMoving = isMoving;
        var needed = canvas.PixelsPerUnit * MathF.Abs(Transform.WorldScale.Y / canvas.Transform.WorldScale.Y);
        if (needed > 0 && needed != pixelsPerUnit && (!isMoving || needed / pixelsPerUnit is > coarse or < 1 / coarse))
        {
            pixelsPerUnit = needed;
            MarkStale();
        }
        if (generation != Live.Stage.Fonts.Atlas.Generation)
            MarkStale();
        return isMoving ? Vector3.Zero : canvas.StepToPixel(Transform.Position);
    }

    internal override bool IsAtRest => !isMoving && generation == Live.Stage.Fonts.Atlas.Generation;

    protected override void Build(UiMesh mesh, Vector2 min, Vector2 max)
    {
        generation = Live.Stage.Fonts.Atlas.Generation;
        Live.Stage.Fonts.Writer.Write(mesh, this, min, max, pixelsPerUnit);
    }

    TextStyle StyleOf(float letterSize) => new(letterSize, weight, lineSpacing, hasTags, font);

    /// <summary>Takes a value that changes the letters' places.</summary>
    void Rewrite<T>(ref T field, T newValue)
    {
        if (EqualityComparer<T>.Default.Equals(field, newValue))
            return;
        field = newValue;
        laidOutIn = new Vector2(-1);
        preferredWidth = -1;
        MarkStale();
    }
}
