using Game.Data.DataGroup;
using Game.Network;
using Game.Network.Api.Questj;
using Game.UI.Extensions;
using Event = Game.Data.Model.Event;

namespace Game.UI;

/// <summary>Lets an event be played more often, for keys. Some can't be opened so; then it only says that.</summary>
public sealed class QuestPlayCountIncreaseCanvas : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/Parts/PlayCountIncreaseCanvas";
    const int MostAtOnce = 10;

    Event game = null!;
    int plays;

    public Text Messsage = null!;
    public SceneNode DetailGroup = null!;
    public Text CountResultText = null!;
    public PictureSlot ItemImage = null!;
    public Text ItemResultText = null!;
    public SceneNode AttentionText = null!;
    public SceneNode UseNumGroup = null!;
    public ActPointNumberChanger Number = null!;
    public Text UseLimitText = null!;
    public Text ItemEmptyText = null!;
    public Button OkButton = null!;
    public Button PurchaseButton = null!;
    public Button CancelButton = null!;

    public bool HasIncreased { get; private set; }

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static ItemData? Key => Home.Item.SelectById(ServerConst.ITEM_ID_KEY);

    /// <param name="plays">How often it may still be played.</param>
    public static QuestPlayCountIncreaseCanvas Open(Event game, int plays)
    {
        var window = Open<QuestPlayCountIncreaseCanvas>(TemplatePath);
        (window.game, window.plays) = (game, plays);
        return window;
    }

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() => StartRoutine(Use()));
        PurchaseButton.SetButtonOnClick(ComingSoon.Tell);
        Show();
    }

    void Show()
    {
        var key = game.IsEnabledCountIncreaseItem() ? Key : null;
        var held = key?.GetHaveNum() ?? 0;
        (DetailGroup.Active, UseNumGroup.Active, AttentionText.Active) = (key != null, key != null, key == null);
        (OkButton.Node.Active, PurchaseButton.Node.Active) = (held > 0, key != null && held == 0);
        Messsage.Value = TextManager.GetFormat(TextId.QUEST_PLAY_COUNT_INC_DESC, TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, key?.GetName() ?? "開放之鑰"));
        if (key == null)
        {
            CancelButton.Node.AddRect().Anchored *= new Vector2(0, 1);
            return;
        }
        ItemImage.Show(key.IconPath);
        var most = Math.Min(MostAtOnce, held);
        UseLimitText.Value = held > 0 ? TextManager.GetFormat(TextId.AP_CHARGE_USE_LIMIT, most) : "";
        ItemEmptyText.Value = held > 0 ? "" : TextManager.GetFormat(TextId.QUEST_PLAY_COUNT_INC_ITEM_EMPTY, key.GetName());
        Number.Setup(1, min: Math.Min(1, most), most, ShowResult);
        ShowResult(Number.Num);
    }

    void ShowResult(int count)
    {
        var held = Key!.GetHaveNum();
        CountResultText.Value = CountChange.WriteBoth(plays, plays + count * game.GetIncrementByItem());
        ItemResultText.Value = CountChange.WriteBoth(held, held - count);
    }

    IEnumerator Use()
    {
        yield return Connection.Ask<UseKey.Response>(answer => UseKey.Request.Fetch(answer, game.id, Number.Num), out var used);
        if (!used.HasSucceeded)
            yield break;
        Home.Follow(used.Response!);
        yield return Connection.Ask<Sp.Response>(Sp.Request.Fetch, out var events);
        HasIncreased = events.HasSucceeded;
        // The plays are there; then home brings the news.
        if (!HasIncreased)
            HomeAPIChecker.Instance!.InitializeLastAPITime();
        Close();
    }
}
