using Game.UI;

namespace Game.Tools;

/// <summary>How shops began: made-up goods under six tabs, a question before each purchase, and what is sold out turns grey.</summary>
public sealed class ShopPrototype() : ToolPage(ToolGroup.Shows, "商店原型")
{
    const int Goods = 10, PriceStep = 100;

    static readonly string[] Tabs = ["特別", "紅寶石", "金幣", "魔力", "英雄", "其他"];

    IReadOnlyList<Button> buttons = [];

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        Form.Choice("分類", Tabs, _ =>
        {
            foreach (var button in buttons)
                button.Interactable = true;
        });
        buttons = Form.Menu(Enumerable.Range(0, Goods).Select(item => ($"道具{item}　{(item + 1) * PriceStep}元", (Action)(() => StartRoutine(Buy(item))))));
    }

    IEnumerator Buy(int item)
    {
        var question = MessageDialogCanvas.Ask($"D_要購買道具 {item} 嗎？");
        yield return question;
        if (question.IsAccepted)
            buttons[item].Interactable = false;
    }
}
