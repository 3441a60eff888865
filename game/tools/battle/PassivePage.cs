/*
 * Lists the passive effects of one chosen unit with the verdict that the battle holds on each,
 * beside its HP and neighbours. Start takes the players' and enemies' units of the running battle
 * once and builds the form, or tells that there is no battle and stops. After that a new choice or
 * a change of HP leads to Show, which reads everything anew from the unit.
 */
using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>
/// Why the passive skills of somebody in the running battle have acted or not, and what many of them ask for: lost HP and
/// neighbours. Their plates can be seen without waiting for them.
/// </summary>
public sealed class PassivePage() : ToolPage(ToolGroup.Battle, "被動技能")
{
    const double PlateSeconds = 2;

    /// <summary>
    /// A verdict without an entry here would make the lookup in Show throw. An effect with no
    /// verdict yet gets its text there instead.
    /// </summary>
    static readonly Dictionary<PassiveVerdict, string> Verdicts = new()
    {
        [PassiveVerdict.Acts] = "<color=#2f7d3a>發動</color>",
        [PassiveVerdict.SkillRests] = "連鎖或被推開",
        [PassiveVerdict.Unlucky] = "機率未中",
        [PassiveVerdict.UsedUp] = "次數用完",
        [PassiveVerdict.NobodyInReach] = "沒有對象",
        [PassiveVerdict.OwnerCannotAct] = "無法行動",
        [PassiveVerdict.OtherCommand] = "別的技能",
        [PassiveVerdict.OwnerUnfit] = "自身條件",
        [PassiveVerdict.OpponentUnfit] = "對手條件",
        [PassiveVerdict.OtherResult] = "技能結果",
    };

    readonly List<string[]> rows = [];
    List<Character> units = [];
    DropDown who = null!;
    Text health = null!, neighbours = null!;
    InfiniteScrollCustom table = null!;

    public override bool NeedsPlayer => false;

    Character Unit => units[who.Value];

    protected override void Start()
    {
        units = BattleScene.Instance?.Battle?.GetCharaManager().GetByFaction(FACTION.PLAYER | FACTION.ENEMY) ?? [];
        if (units.Count == 0)
        {
            Form.Tell("現在沒有戰鬥。請在戰鬥中打開這一頁。");
            return;
        }
        who = Form.Choice("角色", units.Select(unit => unit.Status.name), _ => Show());
        health = Form.Fact("體力");
        neighbours = Form.Fact("相鄰");
        var share = Form.Amount("％", 1, 100, 30);
        Form.Actions(("體力變成這麼多", () => SetHealth((int)share.Value)), ("顯示名牌", ShowPlates));
        table = Form.Table(["技能", "效果", "時機", "上一次"], row => rows[row], [56, 140, 76, 60]);
        table.Node.Parent!.Rect!.Size = new Vector2(404, 400);
        // IndexOf gives -1 when whoever has control isn't in the list, and the first unit is
        // chosen then.
        who.Value = Math.Max(0, units.IndexOf(BattleScene.Instance!.Battle!.Param.ControlChara!));
        Show();
    }

    /// <summary>As if a passive effect had hurt or cured the unit; nobody falls by it.</summary>
    void SetHealth(int percent)
    {
        // At 30 percent of 250 the goal is 75: with 100 HP the change is -25 and goes out as
        // damage of 25, with 50 HP it is a cure of 25. The goal is at least 1, so a small share
        // never asks for 0.
        var change = Math.Max(1, Unit.Enhanced.TotalHpMax() * percent / 100) - Unit.Status.hp;
        if (change < 0)
            Unit.DamagePassive(-change);
        else
            Unit.CurePassive(change);
        ((IBattleStage)BattleScene.Instance!).Refresh(Shown.Units);
        Show();
    }

    void ShowPlates()
    {
        ((IBattleStage)BattleScene.Instance!).Say(PlateKind.Passive, [.. Unit.PassiveSkills.Select(skill => PassiveQueues.Describe(Unit, skill))]);
        ShowAlone(Delay.RealSeconds(PlateSeconds));
    }

    void Show()
    {
        health.Value = $"{Unit.Status.hp} / {Unit.Enhanced.TotalHpMax()}";
        neighbours.Value = string.Join('　', units.Where(unit => PassiveConditions.AreAdjacent(Unit, unit))
            .Select(unit => unit.Status.name + (unit.IsMyFaction(Unit.Faction) && unit.State.CanChainAttack() ? "（可連鎖）" : "")));
        // The table reads this same list by row number, so Count and Reload must follow once it is
        // refilled. A skill with three effects takes three rows, each with its name.
        rows.Clear();
        foreach (var skill in Unit.PassiveSkills)
            foreach (var effect in skill.effects)
                rows.Add([skill.name, InWords(effect.effectType), InWords(effect.executeTiming),
                    Unit.Battle.Passives.VerdictOf(Unit, effect) is { } verdict ? Verdicts[verdict] : "未到時機"]);
        table.Count = rows.Count;
        table.Reload();
    }

    /// <summary>Long names go on in a second line, which begins with a word.</summary>
    static string InWords(Enum code) => $"{code}".Replace('_', ' ');
}
