/*
 * Supplies the equipment page, its template and a large stock of weapons to the measurement in
 * ListPageBenchmark. Own fills the user's data with pieces that differ in master, enhancement and
 * lock, the first of them worn.
 */
using Game.UI.Kit;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Benchmarks;

/// <summary>The weapons of somebody who owns 1,000, some of them worn.</summary>
public sealed class EquipmentBenchmark : ListPageBenchmark
{
    const int Pieces = 1000;

    public override string Name => "equipment";

    protected override ScenePrefab Page => ScenePrefab.Equip;

    protected override string Template => "UI/Equip/Prefabs/EquipBasePage";

    protected override void Own(DatabaseUser mine)
    {
        // What the page explains the first time would lie over it.
        MemberAchievement.Instance.FinishSubTutorial((int)TutorialTipsCanvas.Category.Equipment);
        var masters = mine.GetAll<Equipment>().Values.Where(piece => piece.eq_category == 1).ToList();
        var wearers = mine.GetAll<MemberCard>().Keys.ToList();
        // Piece 4 is locked because 4 % 5 / 4 is 1, and so is every fifth after it. Each card
        // wears one piece, starting with piece 1; the rest have no wearer and position 0.
        mine.Register(Enumerable.Range(1, Pieces).Select(id => new MemberEquip
        {
            id = id.ToString(), m_eq_id = masters[id % masters.Count].id, enh_num = id % 16, lock_flg = id % 5 / 4,
            t_member_card_id = id <= wearers.Count ? wearers[id - 1] : "", position = id <= wearers.Count ? 1 : 0,
            enchant_types = [4, 8, 0, 0], enchant_values = [5, 3, 0, 0], enchant_enh_nums = [1, 0, 0, 0],
        }).ToList());
    }
}
