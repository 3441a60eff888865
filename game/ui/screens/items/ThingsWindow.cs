namespace Game.UI.Screens.Items;

/// <summary>Things side by side with their names: what has come, or what one may find.</summary>
public sealed class ThingsWindow : GameWindow
{
    const string TemplatePath = "UI/Item/Prefabs/ThingsWindow";

    IReadOnlyList<MemberItem> things = [];

    public Text Title = null!;
    public InfiniteScrollCustom Things = null!;
    public Button CloseButton = null!;

    /// <param name="things">Those with a number show it.</param>
    public static ThingsWindow Open(TextId title, IReadOnlyList<MemberItem> things)
    {
        var window = Open<ThingsWindow>(TemplatePath);
        (window.Title.Value, window.things) = (TextManager.Get(title), things);
        return window;
    }

    /// <summary>Each thing once, with its number.</summary>
    public static List<MemberItem> Sum(IEnumerable<MemberItem> things) =>
        [.. things.GroupBy(thing => (thing.item_type, thing.item_id))
            .Select(same => new MemberItem { item_id = same.Key.item_id, item_type = same.Key.item_type, item_num = same.Sum(thing => thing.item_num) })];

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        Things.Bind<NamedThing>((index, thing) => thing.Show(things[index]));
        Things.Count = things.Count;
        Things.Reload(keepPosition: false);
    }
}
