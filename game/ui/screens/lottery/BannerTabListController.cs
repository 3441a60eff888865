namespace Game.UI.Screens.Lottery;

/// <summary>All lotteries side by side, each with its picture.</summary>
public sealed class BannerTabListController : Component
{
    readonly List<BannerTab> tabs = [];

    public SceneNode BannerTabPrefab = null!;
    public ScrollView View = null!;

    /// <summary>Told the lottery whose picture was tapped.</summary>
    public Action<int>? Chosen { get; set; }

    /// <summary>Those that are there already stay.</summary>
    public void CreateList(List<Gachas> lotteries)
    {
        while (tabs.Count < lotteries.Count)
            tabs.Add(Live.Instantiate(BannerTabPrefab, View.Content)!.GetComponent<BannerTab>()!);
        for (var i = 0; i < tabs.Count; i++)
        {
            tabs[i].Node.Active = i < lotteries.Count;
            if (i < lotteries.Count)
                tabs[i].Show(lotteries[i], id => Chosen?.Invoke(id));
        }
    }

    /// <summary>Lights up the one that is shown, and brings it into sight.</summary>
    public void Mark(int id)
    {
        foreach (var tab in tabs)
            tab.Chosen.Active = tab.Id == id;
        var shown = tabs.FindAll(tab => tab.Node.Active);
        if (shown.Count > 1)
            View.Share = new Vector2((float)shown.FindIndex(tab => tab.Id == id) / (shown.Count - 1), 0);
    }
}
