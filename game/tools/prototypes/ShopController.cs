namespace Game.Tools;

/// <summary>How shops began: made-up goods under six tabs, a question before each purchase, and what is sold out turns grey.</summary>
public sealed class ShopController : PrototypeScene
{
    const int Goods = 10;

    readonly HashSet<int> sold = [];

    /// <summary>All of them show the same, fresh again.</summary>
    public List<Toggle> Tabs = [];
    public InfiniteScrollCustom Items = null!;

    protected override void Start()
    {
        Items.Bind<ShopSelectItem>((index, item) => item.UpdateItem(index, !sold.Contains(index), () => StartRoutine(Buy(index))));
        Items.Count = Goods;
        foreach (var tab in Tabs)
            tab.Changed.Add(_ => Fill());
        Fill();
    }

    void Fill()
    {
        sold.Clear();
        Items.Reload();
    }

    IEnumerator Buy(int item)
    {
        var question = MessageDialogCanvas.Ask($"D_要購買道具 {item} 嗎？");
        yield return question;
        if (!question.IsAccepted)
            yield break;
        sold.Add(item);
        Items.Refill();
    }
}
