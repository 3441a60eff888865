/*
 * Makes up the results that a lottery draw would give and hands them to the game's own
 * productions. Start loads the units and the equipment that can be drawn, and the two choices give
 * an index and a kind of prize. Draw turns these into one GachaResults, for a single draw or for
 * ten. The box takes its equipment by the same index, while the older production takes no result.
 */
using Game.Production;
using Game.UI.Screens.Lottery.Show;
using static Game.Data.ItemData;

namespace Game.Tools;

/// <summary>Shows draws of the lottery with whoever is wanted, without a server: as the game shows them, as they were shown before, and out of a box.</summary>
public sealed class DrawPreview() : ToolPage(ToolGroup.Shows, "轉蛋")
{
    /// <summary>
    /// In the order of the labels in the second choice, whose index picks from here.
    /// </summary>
    static readonly Prize[] Prizes = [Prize.NEW, Prize.KNOWN, Prize.EQUIPMENT];

    List<Unit> units = [];
    List<Equipment> equipment = [];

    enum Prize
    {
        NEW,
        KNOWN,
        EQUIPMENT,
    }

    protected override void Start()
    {
        var master = DataBaseManagerUtility.GetDBUser();
        // The division drops the last three digits: id 12003 passes only with phylon 12. The
        // highest rarity comes first.
        units = [.. master.GetAll<Unit>().Values.Where(unit => unit.rare >= 2 && unit.piece_num > 0 && unit.phylon > 0 && unit.id / 1000 == unit.phylon).OrderByDescending(unit => unit.rare)];
        equipment = [.. master.GetAll<Equipment>().Values];
        var who = Form.Choice("誰", units.Select(unit => $"{new string('★', unit.rare)} {unit.name}"));
        var prize = Form.Choice("結果", ["新角色", "已有的角色", "裝備"]);
        // Ten draws go on from the chosen unit in steps of seven, and Draw wraps the index: of 50
        // units, choice 45 gives 45, 2, 9 and so on.
        Form.Actions(
            ("轉1次", () => ShowAlone(GachaProductionManager.Create().PlayProduction([Draw(who.Value, Prizes[prize.Value])]))),
            ("轉10次", () => ShowAlone(GachaProductionManager.Create().PlayProduction([.. Enumerable.Range(0, 10).Select(i => Draw(who.Value + 7 * i, Prizes[prize.Value]))]))));
        // The unit's index is wrapped to the equipment list: choice 45 of 20 gives 5.
        Form.Actions(
            ("箱子", () => ShowAlone(ItemGachaProductionManager.CreateForEquip(Equip.Create(equipment[who.Value % equipment.Count], new MemberEquip())))),
            ("舊版演出", () => ShowAlone(ScreenProduction.Play(null, "GachaProduction", screen => screen.AddCanvas()))));
    }

    GachaResults Draw(int index, Prize prize)
    {
        var unit = units[index % units.Count];
        // A known unit is replaced by summon stones, as many as its piece_num; a new one keeps an
        // empty replacement.
        return new GachaResults { m_card_id = unit.id, is_new = prize == Prize.NEW ? 1 : 0, replace = prize switch
        {
            Prize.KNOWN => new() { item_type = (int)ItemType.SummonStone, item_id = unit.id, item_num = unit.piece_num },
            Prize.EQUIPMENT => new() { item_type = (int)ItemType.Equipment, item_id = (int)Ids.Number(equipment[index % equipment.Count].id), item_num = 1 },
            _ => new(),
        } };
    }
}
