/*
 * Builds the screen that InterfaceBenchmark measures: a camera, a canvas, fifteen doubly masked
 * lists of a hundred pictures, and sixty texts. The constructor does all the building, and
 * afterwards only ChangeTexts alters the scene. ListAt is the inverse of the grid in AddList, so
 * the two must change together.
 */
using System.Numerics;

namespace Benchmarks;

/// <summary>A full screen: many pictures under nested masks, and texts of which some change every frame.</summary>
sealed class InterfaceScene
{
    const int Lists = 15, PicturesInList = 100, Texts = 60, ChangingTexts = 10;

    /// <summary>
    /// Formatted once, so changing a text costs no formatting here. The factor keeps all hundred
    /// values different: 72 gives 9864, and 73 wraps round to 1.
    /// </summary>
    static readonly string[] Numbers = [.. Enumerable.Range(0, 100).Select(i => $"體力 {i * 137 % 10000:N0} / 9,999")];

    readonly Text[] texts;
    int changes;

    public InterfaceScene(Engine.Stage stage)
    {
        Camera = new SceneNode("camera").AddComponent<Camera>();
        Camera.FlatWidth = Canvas.Width;
        stage.Interface.Camera = Camera;
        var canvas = new SceneNode("canvas").AddComponent<Canvas>().Node;
        for (var i = 0; i < Lists; i++)
            AddList(canvas, i);
        texts = [.. Enumerable.Range(0, Texts).Select(i => AddText(canvas, i))];
    }

    public Camera Camera { get; }

    /// <summary>
    /// Each call moves the window of strings on by one, so the changing texts all get a new value:
    /// text 0 gets Numbers[1] at the first call and Numbers[2] at the second.
    /// </summary>
    public void ChangeTexts()
    {
        changes++;
        for (var i = 0; i < ChangingTexts; i++)
            texts[i].Value = Numbers[(changes + i) % Numbers.Length];
    }

    /// <summary>The list that a place on the canvas belongs to.</summary>
    public static int ListAt(Vector2 place) => (int)((place.X + 225) / 90) + (int)((place.Y + 375) / 250) * 5;

    /// <summary>
    /// Number 7 is column 2, row 1 and lands at (0, 0), and ListAt gives 7 for that place.
    /// </summary>
    static void AddList(SceneNode canvas, int number)
    {
        var outer = Add(canvas, number % 5 * 90 - 180, number / 5 * 250 - 250, 88, 240);
        outer.AddComponent<Mask>();
        // Narrower but taller than the outer mask, so each of the two cuts the pictures along a
        // different axis.
        var inner = Add(outer, 0, 0, 70, 260);
        inner.AddComponent<Mask>();
        for (var i = 0; i < PicturesInList; i++)
            Add(inner, i % 10 * 9 - 40, i / 10 * 30 - 135, 8, 28).AddComponent<Image>().Color = new Color(i / 100f, 1, 1);
    }

    static Text AddText(SceneNode canvas, int number)
    {
        var text = Add(canvas, number % 3 * 160 - 160, number / 3 * 38 - 380, 150, 30).AddComponent<Text>();
        (text.Value, text.Size, text.OutlineWidth) = (Numbers[number], 14, 2);
        return text;
    }

    /// <summary>
    /// The tuple's left sides are evaluated first and in order, so AddRect has made the rectangle
    /// before node.Rect is read.
    /// </summary>
    static SceneNode Add(SceneNode parent, float x, float y, float width, float height)
    {
        var node = new SceneNode("node");
        node.SetParent(parent, keepWorld: false);
        (node.AddRect().Anchored, node.Rect!.Size) = (new Vector2(x, y), new Vector2(width, height));
        return node;
    }
}
