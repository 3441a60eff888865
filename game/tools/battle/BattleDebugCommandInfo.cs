/*
 * Lists how the running battle has changed the effects of each unit's commands. At start it walks
 * both sides and their command slots, and Compare sets each command against a fresh one of the
 * same model and level. The rows gathered that way are all there before the table is told their
 * count and reads them by index.
 */
using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>What everybody's commands are worth in the running battle, beside what they would be without it.</summary>
public sealed class BattleDebugCommandInfo() : ToolPage(ToolGroup.Battle, "技能數值")
{
    readonly List<string[]> rows = [];

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        if (BattleScene.Instance?.Battle is not { } battle)
        {
            Form.Tell("現在沒有戰鬥。請在戰鬥中打開這一頁。");
            return;
        }
        Form.Fact("ATK-RATE", $"{battle.Data.GetSkillAttackValueRate()}");
        // Slots are walked until one is empty, and the same index finds the command's level.
        foreach (var faction in (FACTION[])[FACTION.PLAYER, FACTION.ENEMY])
            foreach (var unit in battle.GetCharaManager().GetByFaction(faction))
                for (var slot = 0; unit.Commands.getCommand(slot) is { } command; slot++)
                    Compare(unit, command, unit.Status.commandLevel.CommandLevelList[slot]);
        var table = Form.Table(["角色", "編號", "技能", "效果", "戰鬥／原本"], row => rows[row]);
        table.Node.Parent!.Rect!.Size = new Vector2(404, 560);
        table.Count = rows.Count;
        table.Reload();
    }

    /// <summary>An effect that only the battle has given isn't compared with anything.</summary>
    void Compare(Character unit, Character_command command, int level)
    {
        var plain = new Character_command(command.GetModel());
        plain.ApplyLevel(level);
        var origin = plain.GetEnhancedEffectList();
        var enhanced = command.GetEnhancedEffectList();
        var color = unit.Faction == FACTION.PLAYER ? "#2f7d3a" : "#b03a2e";
        // One row for each type: if a type occurs twice, with 100 and 120, the last one counts on
        // both sides.
        foreach (var type in origin.Select(effect => effect.Type).Distinct())
        {
            var before = origin.Last(effect => effect.Type == type).value;
            // A type missing from the battle's list counts as unchanged.
            var now = enhanced.LastOrDefault(effect => effect.Type == type)?.value ?? before;
            // 150 against 100 reads "150/100 (1.50)" in red; equal values get no ratio.
            rows.Add([$"<color={color}>{unit.Status.name}</color>", $"{command.GetModel().id} Lv{level}", command.GetName(), $"{type}", now == before
                ? $"{now}/{before}"
                : $"<color=#c0392b>{now}/{before} ({(float)now / before:0.00})</color>"]);
        }
    }
}
