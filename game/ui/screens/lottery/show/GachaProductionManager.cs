using Game.Production;
using Game.UI.Screens.Items;
using static Game.Data.ItemData;

namespace Game.UI.Screens.Lottery.Show;

/// <summary>
/// Shows who has answered to a draw, over any screen: it grows dark, the lanterns are lit, and when all has been seen the
/// screen is there again. Another draw can begin beside the answers and takes the place of the one before. A routine can
/// wait for the end.
/// </summary>
public sealed class GachaProductionManager : BaseBehaviour, IPending
{
    const string Script = "Gacha/GachaProduction", FaderName = "backfaderCanvas";

    /// <summary>Where the script looks for the buttons for another draw, and their layer: over the answers.</summary>
    const ObjectListID ButtonPlace = ObjectListID.OTHER + 30;
    const int ButtonLayer = SortingOrderList.UI_006 + 40;
    const double FadeSeconds = 1 / 6.0;

    FaderCanvas fader = null!;
    SceneNode? buttons;
    Action? ended;
    ScreenProduction? screen;
    bool isClosing, isOver;

    bool IPending.IsDone => isOver;

    /// <param name="buttons">What the screen offers beside the answers.</param>
    /// <param name="ended">Puts the screen in order behind the dark, before it is seen again.</param>
    public static GachaProductionManager Create(SceneNode? buttons = null, Action? ended = null)
    {
        var show = new SceneNode(nameof(GachaProductionManager)).AddComponent<GachaProductionManager>();
        (show.buttons, show.ended) = (buttons, ended);
        return show;
    }

    /// <summary>Shows a draw. The one before makes room for it.</summary>
    /// <param name="addExtraItem">Called when all have been seen, for what comes on top.</param>
    /// <param name="showedResult">Called then, too.</param>
    public GachaProductionManager PlayProduction(
        IReadOnlyList<GachaResults> results, Action? addExtraItem = null, Action? showedResult = null, bool isTutorial = false)
    {
        StartRoutine(Show(WriteData(results, addExtraItem, showedResult, isTutorial)));
        return this;
    }

    /// <summary>There is no other draw to be had.</summary>
    public void HideGachaButtons()
    {
        if (buttons != null)
            buttons.Active = false;
    }

    /// <summary>Ends it early, or when it has been seen.</summary>
    public void EndProduction()
    {
        if (isClosing || !Node.ActiveInHierarchy)
            return;
        isClosing = true;
        Clear();
        if (buttons != null)
            buttons.Active = true;
        StartRoutine(Close());
    }

    protected override void OnCreated()
    {
        fader = Live.Find(FaderName)?.GetComponent<FaderCanvas>() ?? FaderCanvas.Create();
        fader.Name = FaderName;
        fader.Node.SetParent(Node, keepWorld: false);
        fader.ChangeSortingOrder(SortingOrderList.UI_007);
    }

    protected override void OnDestroyed() => isOver = true;

    IEnumerator Show(OtherData[] data)
    {
        // Nobody leaves while it grows dark, and the draw before can't end the whole of it any more.
        ChangeScenePrefabController.Instance?.DisableSceneControl();
        if (screen != null)
            screen.Ended = null;
        yield return Cover(Color.Clear, Color.Black);
        Clear();
        // Its end has opened the ways to other pages.
        ChangeScenePrefabController.Instance?.DisableSceneControl();
        // What it stood on goes with this frame.
        yield return null;
        screen = ScreenProduction.Play(Node, Script, screen =>
        {
            screen.AddCanvas();
            if (buttons != null)
            {
                var layer = new SceneNode("Layer");
                layer.SetParent(screen.Node, keepWorld: false);
                layer.AddComponent<Canvas>().Order = ButtonLayer;
                screen.Put(ButtonPlace, buttons);
                screen.Lift(buttons, layer);
            }
            screen.Stage.OtherDataList = data;
        });
        screen.Ended = EndProduction;
    }

    /// <summary>Takes the draw that is shown away; it stays dark.</summary>
    void Clear()
    {
        if (screen != null)
        {
            screen.Ended = null;
            screen.End();
        }
        screen = null;
        Cover(Color.Black, Color.Black);
    }

    IEnumerator Close()
    {
        ended?.Invoke();
        yield return Cover(Color.Black, Color.Clear);
        Node.Destroy();
    }

    Delay Cover(Color from, Color to)
    {
        fader.FadeStop();
        fader.StartFadeColor(from, to, FadeSeconds, Ease.Linear);
        return Delay.Until(() => fader.IsFadeEnd);
    }

    static OtherData[] WriteData(IReadOnlyList<GachaResults> results, Action? addExtraItem, Action? showedResult, bool isTutorial)
    {
        var known = results.Select(result => (Result: result, Unit: DataBaseManagerUtility.GetData<Unit>(result.m_card_id)!)).Where(draw => draw.Unit != null).ToList();
        return
        [
            new(known.Count, flag: isTutorial),
            .. known.SelectMany(draw => WriteAnswer(draw.Result, draw.Unit)),
            new(addExtraItem ?? Nothing), new(showedResult ?? Nothing),
            .. known.Select(draw => WriteThing(draw.Result.replace)),
        ];

        static void Nothing() { }
    }

    /// <summary>Whoever brings a piece of equipment tells of it.</summary>
    static OtherData[] WriteAnswer(GachaResults result, Unit unit)
    {
        var piece = result.replace.item_type == (int)ItemType.Equipment ? DataBaseManagerUtility.GetData<Data.Model.Equipment>(result.replace.item_id) : null;
        var rare = result.replace.rare > 0 ? result.replace.rare : piece?.rare ?? unit.rare;
        return
        [
            new(unit.id, rare * 10, piece?.name ?? unit.nickname + unit.name, result.is_new == 1),
            new(result.limit_break_num, text: NumberText.Times(result.replace.item_num), flag: result.replace.item_id > 0),
        ];
    }

    /// <summary>What isn't called by its name is known by its picture: equipment, and whatever else isn't there for somebody who is there already.</summary>
    static OtherData WriteThing(GachaResults.Replace thing) => (ItemType)thing.item_type switch
    {
        _ when thing.item_id == 0 => new(),
        ItemType.SummonStone => new(FindPicture(thing), text: TextManager.Get(TextId.ITEMLIST_TAG_SUMMON_STONE)),
        ItemType.TradingPoint => new(FindPicture(thing), text: TextManager.Get(TextId.ITEM_TYPE_MEDAL)),
        _ => new(text: ItemTransition.FindIcon(thing.item_type, thing.item_id) ?? ""),
    };

    static int FindPicture(GachaResults.Replace thing) => DataBaseManagerUtility.GetData<Item>(thing.item_id)?.pic_id ?? 0;
}
