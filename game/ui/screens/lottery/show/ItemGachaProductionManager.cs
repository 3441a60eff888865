using Game.Production;
using Game.UI.Screens.Equipment;
using Game.UI.Screens.Items;

namespace Game.UI.Screens.Lottery.Show;

/// <summary>Somebody opens a box over the page, and what the player got is in it. A routine can wait for the end.</summary>
public sealed class ItemGachaProductionManager : BaseCanvas, IPending
{
    const string TemplatePath = "UI/Common/Prefabs/ItemGacha", Script = "Gacha/EquipGachaProduction", BoxPath = "Effect/3DEffect/Prefabs/E051_0030_02";
    const int BoxLayer = SortingOrderList.UI_007 + 10, StatusLayer = SortingOrderList.UI_007 + 50;

    SceneNode box = null!;
    bool isOver;

    public SceneNode SafeArea = null!;
    public SceneNode EquipStatusPrefab = null!, ItemStatusPrefab = null!;

    bool IPending.IsDone => isOver;

    public static ItemGachaProductionManager CreateForEquip(EquipData piece, string box = "")
    {
        var show = Template.Create<ItemGachaProductionManager>(TemplatePath);
        var status = Live.Instantiate(show.EquipStatusPrefab, show.SafeArea)!.GetComponent<EquipStatus>()!;
        status.SetData(piece);
        status.SetVisibleOfLockStatusSwitch(false);
        return show.Play(status.Node, box);
    }

    /// <param name="box">Another picture of the box, if it isn't the usual one.</param>
    public static ItemGachaProductionManager CreateForItem(ItemData item, string box = "")
    {
        var show = Template.Create<ItemGachaProductionManager>(TemplatePath);
        var status = Live.Instantiate(show.ItemStatusPrefab, show.SafeArea)!.GetComponent<ItemStatus>()!;
        status.SetData(item);
        return show.Play(status.Node, box);
    }

    protected override void OnDestroyed()
    {
        isOver = true;
        box.Destroy();
    }

    ItemGachaProductionManager Play(SceneNode status, string box)
    {
        StartRoutine(Steps(status, box));
        return this;
    }

    IEnumerator Steps(SceneNode status, string picture)
    {
        box = CreateBox(picture);
        yield return ScreenProduction.Play(Node, Script, screen =>
        {
            // The script unfolds it.
            status.Transform.LocalScale = new Vector3(1.1f, 0.01f, 1);
            status.AddComponentWithCheck<Canvas>().Order = StatusLayer;
            status.Active = false;
            screen.Put(ObjectListID.OTHER, status);
            screen.Put(ObjectListID.EFFECT, box);
        });
        Node.Destroy();
    }

    /// <summary>It stands in the world, not on the canvas: the script moves it by the world's measure.</summary>
    static SceneNode CreateBox(string picture)
    {
        var box = Live.Instantiate(Live.Resources.Load<SceneNode>(BoxPath))!;
        box.Transform.LocalScale = new Vector3(2);
        foreach (var part in box.GetAllInTree<SpriteRenderer>(includeInactive: true))
        {
            part.SortingOrder = BoxLayer;
            if (picture != "")
                part.Sprite = Live.Resources.Load<Sprite>(picture, part.Sprite!.Name) ?? part.Sprite;
        }
        return box;
    }
}
