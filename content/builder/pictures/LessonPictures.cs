/*
 * Lists the steps that make the pictures for the tutorial: an atlas of marks, whole fields of 480
 * by 800, and tips of 400 by 224 that show a part of the field from near. Boards are written as
 * strings, five rows of six squares parted by slashes, and LessonBoard turns them into drawing.
 * Tip and Whole only wrap such a call in a Picture, which runs it when it is made, not when All is
 * read.
 */
using Builder.Lessons;

namespace Builder.Pictures;

/// <summary>What the first day is taught with.</summary>
static class LessonPictures
{
    const string Tips = "UI/tutorial/textures/tips/tutorial_", Field = "UI/Tutorial/Textures/Lesson/";

    /// <summary>
    /// Given to each step here as its sources, since the lessons draw on the scenery as well as on
    /// their own code.
    /// </summary>
    static readonly string[] Everything = [.. Code.Scenery, "builder/lessons"];

    /// <summary>
    /// The squares of each page of tips about battles, and which part of the field it shows: left, top, scale. First comes what the
    /// lessons before said nothing of.
    /// </summary>
    static readonly (string Squares, float Left, float Top, float Scale)[] Pages =
    [
        (".mmm../mmmmm./mmomm./mmmmm./.mmm..", 100, 264, 1.4f),
        ("....../...v../..xov./...v../......", 100, 264, 1.4f),
        ("....../...v../..xov./...v../......", 100, 264, 1.4f),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../....../....../......", 40, 250, 1),
        ("....../....../.gxg../....../......", 100, 264, 1.4f),
    ];

    /// <summary>
    /// Tips take their number from their position in Pages, counted from 1: the ten entries become
    /// battle1 to battle10, so an entry put in between renames those after it. The five gimmick
    /// tips share one board and one view and differ only in name.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        new Atlas("UI/Tutorial/Atlas/TutorialAtlas", Everything, () =>
        [
            new("hand", 72, 84, LessonMarks.Hand, Room: 16),
            new("ring", 64, 64, LessonMarks.Ring, Room: 10),
            new("arrow", 44, 26, LessonMarks.Arrow, Room: 3),
            new("hole", 48, 48, (canvas, box) => LessonMarks.Hole(canvas, box, 12), [20, 20, 20, 20], 12),
        ]),
        Whole("field", (canvas, box) => LessonBoard.Field(canvas, box, "meadow", "....../....../....../....../......")),
        Whole("field-move", (canvas, box) => LessonBoard.Squares(canvas, box, "     m/    mm/   mmm/  mmmo/   mmm")),
        Whole("field-aim", (canvas, box) => LessonBoard.Squares(canvas, box, "      /   v  /  xov /   v  /      ")),
        Whole("field-chain", (canvas, box) => LessonBoard.Squares(canvas, box, "      /      / gxg  /      /      ")),
        .. Pages.Select((page, i) => Tip($"battle{i + 1}", page.Squares, page.Left, page.Top, page.Scale)),
        .. Enumerable.Range(1, 5).Select(page => Tip($"gimmick{page}", "....../....../....../....../......", 100, 264, 1.4f)),
    ];

    /// <summary>
    /// The prefix ends within the file's name, so "battle1" becomes tutorial_battle1.
    /// </summary>
    static Picture Tip(string name, string squares, float left, float top, float scale) =>
        new(Tips + name, 400, 224, Everything, (canvas, box) => LessonBoard.Near(canvas, box, "meadow", squares, left, top, scale));

    static Picture Whole(string name, Action<SKCanvas, SKRect> draw) => new(Field + name, 480, 800, Everything, draw);
}
