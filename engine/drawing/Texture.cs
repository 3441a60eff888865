namespace Engine;

/// <summary>A picture for drawing. Its pixels are RGBA with premultiplied alpha, the top row first.</summary>
public class Texture(int width, int height, byte[]? pixels = null) : EngineObject
{
    /// <summary>A single white pixel, for plain colours.</summary>
    public static readonly Texture White = new(1, 1, [255, 255, 255, 255]) { Name = "White" };

    public int Width => width;

    public int Height => height;

    /// <summary>Nothing once the graphics card has taken over a picture from a file; <see cref="CopyPixels"/> knows them even then.</summary>
    public byte[]? Pixels { get; private set; } = pixels;

    /// <summary>Enlarge in hard pixels in place of soft ones.</summary>
    public bool IsSharp { get; set; }

    /// <summary>Drawn much smaller at times: smaller copies of it keep fine lines calm then.</summary>
    public bool Shrinks { get; set; }

    /// <summary>The smaller copies of a picture from a file, until the graphics card has them.</summary>
    internal byte[][]? SmallerCopies { get; set; }

    /// <summary>Grows with every change of the pixels.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>The rows that the last change touched, from the top.</summary>
    internal (int First, int Count) ChangedRows { get; private set; }

    internal event Action? Died;

    public byte[] CopyPixels() =>
        [.. Pixels ?? Live.Stage.Cameras.Device?.Read(this).Pixels ?? throw new InvalidOperationException($"{this} has no pixels.")];

    /// <summary>Tells the drawing device that the pixels have changed.</summary>
    public void Update(byte[] newPixels) => Update(newPixels, 0, height);

    /// <summary>Tells the drawing device that some rows of the pixels have changed.</summary>
    public void Update(byte[] newPixels, int firstRow, int rowCount)
    {
        (Pixels, SmallerCopies) = (newPixels, null);
        ChangedRows = (firstRow, rowCount);
        Version++;
    }

    internal void LetGoOfPixels() => (Pixels, SmallerCopies) = (null, null);

    protected internal override void TakeApart()
    {
        LetGoOfPixels();
        Died?.Invoke();
    }
}
