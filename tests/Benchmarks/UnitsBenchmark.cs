using static Game.UI.Kit.ChangeScenePrefabController;

namespace Benchmarks;

/// <summary>The unit list of somebody who owns 300.</summary>
public sealed class UnitsBenchmark : ListPageBenchmark
{
    const int Units = 300;

    public override string Name => "units";

    protected override ScenePrefab Page => ScenePrefab.Char;

    protected override string Template => "UI/Unit/Prefabs/UnitListCanvas";

    /// <summary>Everybody whom the game knows, several times over.</summary>
    protected override void Own(DatabaseUser mine)
    {
        var masters = mine.GetAll<Unit>().Values.ToList();
        mine.Register(Enumerable.Range(1, Units).Select(id => new MemberCard
        {
            id = id, m_card_id = masters[id % masters.Count].id, rare = id % 6 + 1, lv = id % 100 + 1, lv_max = 100, limit_break_num = id % 4,
        }).ToList());
    }
}
