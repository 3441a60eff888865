/*
 * Lets the player switch automatic sale on or off for each rank and rarity. Start sets the toggles
 * from the stored configuration and remembers their states in before. The close button and the
 * back action both end in SaveAndClose, which compares the toggles with before and sends all three
 * lists only if something differs.
 */
using Game.Net.Api.Battlej;

namespace Game.UI.Screens.Quests;

/// <summary>Which finds are turned into mana at once: a switch for each rarity of each rank. What has changed is sent when it closes.</summary>
public sealed class AutoSaleWindow : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/Parts/AutoSaleWindow";

    public List<Toggle> Common = [], Rare = [], Legend = [];
    public Button CloseButton = null!;

    List<int> before = [];

    /// <summary>
    /// The order is the same at each reading, so two readings can be compared place by place.
    /// </summary>
    IEnumerable<Toggle> All => [.. Common, .. Rare, .. Legend];

    public static AutoSaleWindow Open() => Open<AutoSaleWindow>(TemplatePath);

    protected override void Start()
    {
        var config = DatabaseUser.CreateAsMyAccount().GetOrNull<AutoSaleConfig>(new AutoSaleConfig().GetKey());
        Show(Common, config?.common);
        Show(Rare, config?.rare);
        Show(Legend, config?.legend);
        // Read from the switches, not from the configuration: a stored [1] on three switches
        // becomes 1, 0, 0, and missing entries don't look like a change.
        before = Read(All);
        CloseButton.SetButtonOnClick(OnBack);
    }

    protected override void OnBack() => StartRoutine(SaveAndClose());

    IEnumerator SaveAndClose()
    {
        if (!Read(All).SequenceEqual(before))
        {
            yield return Connection.Ask<SettingAutoSale.Response>(
                answer => SettingAutoSale.Request.Fetch(answer, Read(Common), Read(Rare), Read(Legend)),
                out var saved);
        }
        // Reached with or without a request, and whatever its answer was.
        Close();
    }

    static void Show(List<Toggle> switches, List<int>? states)
    {
        // Only 1 means on. A missing configuration, or a list shorter than the switches, leaves
        // the rest off.
        for (var i = 0; i < switches.Count; i++)
            switches[i].IsOn = states?.ElementAtOrDefault(i) == 1;
    }

    static List<int> Read(IEnumerable<Toggle> switches) => [.. switches.Select(one => one.IsOn ? 1 : 0)];
}
