/*
 * Keeps the items in a plain list that the table reads by row number. The buttons parse their
 * field through With; those that change the items then call Show, which gives the table its new
 * count.
 */
namespace Game.Tools;

/// <summary>Adds to a long list, takes from it and leads through it: what screens rely on when their lists change under a finger.</summary>
public sealed class ListPage() : ToolPage(ToolGroup.Checks, "列表")
{
    const int Rows = 20, MostRows = 1_000_000;

    /// <summary>
    /// The row function reads this field at each call, so the list may also be replaced as a whole.
    /// </summary>
    List<string> items = [.. MakeItems(Rows)];
    InfiniteScrollCustom list = null!;
    InputField count = null!;

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        list = Form.Table(["項目"], row => [items[row]]);
        count = Form.Field("筆數");
        var index = Form.Field("位置", "3");
        Form.Actions(("從頭開始", () => list.Reload()), ("換成這麼多筆", () => With(count, number =>
        {
            items = [.. MakeItems(Math.Min(number, MostRows))];
            Show();
        })));
        Form.Actions(("捲到", () => With(index, list.ScrollTo)), ("刪除", () => With(index, number =>
        {
            // Rows count from 0: of 20 items, 19 is the last to remove, while adding also takes
            // 20, which puts the new one at the end.
            if (number >= items.Count)
                return;
            items.RemoveAt(number);
            Show();
        })), ("加入", () => With(index, number =>
        {
            if (number > items.Count)
                return;
            items.Insert(number, $"{number} (+)");
            Show();
        })));
        Show();
    }

    static IEnumerable<string> MakeItems(int number) => Enumerable.Range(0, number).Select(item => $"{item}");

    /// <summary>What isn't a number does nothing.</summary>
    static void With(InputField field, Action<int> act)
    {
        if (int.TryParse(field.Value, out var number) && number >= 0)
            act(number);
    }

    /// <summary>
    /// The count must match the items before the reload, or the table could ask for a row past the
    /// end.
    /// </summary>
    void Show()
    {
        (list.Count, count.Value) = (items.Count, $"{items.Count}");
        list.Reload(keepPosition: true);
    }
}
